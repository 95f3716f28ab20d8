import { expect, it, vi } from 'vitest';
import type { gameEntry } from '../../core/game-entry';
import { publishLite } from '../../core/lite';
import { applySwitches } from './remote-switches';

it('takes real flags and level ids from the remote file, and nothing else', () => {
  const myGame: Record<string, unknown> = { isOpenRespawn: true };
  const setLevelIsOpen = vi.fn();
  publishLite({ myGame, data: { setLevelIsOpen } } as unknown as gameEntry);
  applySwitches({ isOpen: true, isShowNextBtn: 'no', closeLevelArr: [3, '4', null], power: 999 });
  expect(myGame).toMatchObject({ isOpenTTWwitch: true, isShowNextBtn: false, isOpenRespawn: false });
  expect(myGame).not.toHaveProperty('power');
  expect(setLevelIsOpen.mock.calls).toEqual([[3, false]]);
});
