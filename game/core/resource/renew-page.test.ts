import { afterEach, expect, it, vi } from 'vitest';
import type { gameEntry } from '../game-entry';
import { publishLite } from '../lite';
import { renewPage } from './renew-page';

afterEach(() => vi.unstubAllGlobals());

it('loads the page anew once for each reason, also from a result, but not from a level in play', () => {
  const reload = vi.fn();
  const history = { state: null, replaceState: (state: null) => void (history.state = state) };
  vi.stubGlobal('history', history);
  vi.stubGlobal('location', { reload });
  const myGame = { isPlaying: true };
  publishLite({ ui: { hasUIForm: () => true }, myGame } as unknown as gameEntry);
  renewPage('one is missing');
  expect(reload).not.toHaveBeenCalled();
  myGame.isPlaying = false;
  for (const reason of ['one is missing', 'another one', 'one is missing']) renewPage(reason);
  expect(reload).toHaveBeenCalledTimes(2);
});
