import { beforeAll, expect, it, vi } from 'vitest';
import { player } from '../../../player/player';
import { openGame } from '../../../tests/open-game';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';

beforeAll(async () => {
  await openGame();
  await player.arriveHome();
});

it('goes home when its level cannot be shown', async () => {
  Lite.myGame.loadLevelBundle(2, false);
  await player.wait(0.5);
  vi.spyOn(Lite.entity, 'showEntity').mockReturnValue(null);
  events.send(FrameworkEvent.GAME_STATE_START, 2);
  expect(Lite.ui.hasUIForm('gameForm')).toBe(true);
  await player.wait(0.5);
  expect([Lite.ui.hasUIForm('gameForm'), Lite.ui.hasUIForm('homeForm')]).toEqual([false, true]);
});
