import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { screen } from '../../../engine';
import { platform, VIDEO_STATUS } from '../../../host/platform';
import { player } from '../../../player/player';
import { openGame } from '../../../tests/open-game';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { poseOf } from '../items/pose';

beforeAll(async () => {
  await openGame();
  await player.arriveHome();
});
afterEach(() => vi.restoreAllMocks());

it('goes home when its level cannot be shown', async () => {
  Lite.myGame.loadLevelBundle(2, false);
  await player.wait(0.5);
  vi.spyOn(Lite.entity, 'showEntity').mockReturnValue(null);
  events.send(FrameworkEvent.GAME_STATE_START, 2);
  expect(Lite.ui.hasUIForm('gameForm')).toBe(true);
  await player.wait(0.5);
  expect([Lite.ui.hasUIForm('gameForm'), Lite.ui.hasUIForm('homeForm')]).toEqual([false, true]);
});

it.each([
  { meanwhile: 'stays', opens: 2, hints: 1 },
  { meanwhile: 'opens another level', opens: 3, hints: 0 },
])('brings a hint that a late video has paid for, and is free from then on, when the player $meanwhile', async ({ opens, hints }) => {
  await player.openLevel(2);
  const showVideo = vi.spyOn(platform, 'showVideo').mockReturnValue();
  await player.tap('btnTips');
  if (opens !== 2) await player.openLevel(opens);
  showVideo.mock.lastCall![0](VIDEO_STATUS.END);
  expect(Lite.entity.getAllEntity('tipsNode')).toHaveLength(hints);
  expect(player.look('btnTips/video').active).toBe(hints === 0);
});

it('skips to the next level for one point of power', async () => {
  Lite.myGame.isShowNextBtn = true;
  await player.openLevel(2);
  const [next, power] = [Lite.data.getNextLevel(2), Lite.data.getPower()];
  await player.tap('btnNext');
  await player.wait(5);
  expect([player.level().node.name, Lite.data.getPower()]).toEqual([`level${next}`, power - 1]);
});

it('plays the level that was skipped to, also when the old one would have ended behind the curtain', async () => {
  await player.openLevel(16);
  await player.tap('btnNext');
  player.level().onGameOver(false);
  await player.wait(5);
  expect([Lite.myGame.isLevelOver, Lite.ui.hasUIForm('endForm')]).toEqual([false, false]);
});

it('never shows two cats while the one of the level looks in, and has it back at once when the level is won', async () => {
  await player.openLevel(2);
  const looksIn = player.look('miaoAnim');
  const cat = player.look('level2/view/cat');
  const isAway = (): boolean => poseOf(cat).y >= screen.height;
  player.level().countdownNum = 6;
  await player.waitUntil('the cat from above', () => looksIn.active);
  await player.wait(0.5);
  expect([looksIn.active, isAway()]).toEqual([true, true]);
  player.level().decide();
  await player.wait(0.4);
  expect([looksIn.active, isAway()]).toEqual([false, false]);
});
