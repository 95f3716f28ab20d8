import type { Play, Player } from '../../../player/player';
import type { levelMap73 } from './map';

/** Holds the right or the left arrow until something has happened. */
async function walk({ look, middleOf, press, lift, waitUntil }: Player, way: number, goal: string, isThere: () => boolean): Promise<void> {
  const { x, y } = middleOf(look('pad'));
  await press({ x: x + way * 80, y });
  await waitUntil(goal, isThere);
  await lift();
}

export const win: Play = async (player) => {
  const { level, look, moment, tap, wait, waitUntil } = player;
  const map = level() as levelMap73;
  const cat = map.runner.node;
  await wait(1.2);

  // Into the pit, and up the tree once the eagle has passed.
  await walk(player, 1, 'the pit', () => cat.y < -200);
  moment('pit/signpost', 'pit/lift');
  await wait(1.5);
  await walk(player, 1, 'the foot of the tree', () => cat.x > 300);
  await waitUntil('the eagle to pass', () => look('pit/eagle').x < 200);
  await walk(player, 1, 'the hole in the tree', () => map.currentStep === 1);

  // The box gives out two houses.
  await wait(2);
  await walk(player, 1, 'the box', () => cat.x > -8);
  await tap(look('jump'));
  await wait(0.25);
  moment('box', 'pad');
  await wait(2.5);
  await tap(look('jump'));
  await wait(2);
  await tap(look('home'));
  await wait(0.3);
  await tap(look('home'));
  await wait(0.2);
  moment('box', 'home', 'says/paper');
  await wait(0.3);
  await walk(player, 1, 'the second house', () => map.currentStep === 2);

  // Nothing at all.
  await wait(3);
  moment('handsOff/title', 'bowl', 'fish');
  await waitUntil('the cat to be full', () => map.currentStep === 3);
  await wait(1);
};

/** Whoever does as the sign says is back at the start a moment later, as often as it takes: a loss can only be called. */
export const lose: Play = async ({ level, look, tap, wait, waitUntil }) => {
  const map = level() as levelMap73;
  await wait(1.2);
  await tap(look('jump'));
  await waitUntil('a stone', () => map.runner.isHit);
  await waitUntil('another try', () => !map.runner.isHit);
  map.onGameOver(false);
};
