import type { Play, Player } from '../../../player/player';
import type { levelMap73 } from './map';

type Way = -1 | 1;

/** Holds an arrow until something has happened, or the cat has to begin again. */
async function walk(
  { level, look, middleOf, press, lift, waitUntil }: Player,
  way: Way,
  goal: string,
  isThere: () => boolean,
): Promise<void> {
  const { runner } = level() as levelMap73;
  const { x, y } = middleOf(look('pad'));
  await press({ x: x + way * 80, y });
  await waitUntil(goal, () => isThere() || runner.isHit);
  await lift();
}

/** Into the pit, and up the tree once the eagle has passed. */
async function climbTree(player: Player): Promise<void> {
  const { card, level, look, moment, wait, waitUntil } = player;
  const map = level() as levelMap73;
  const cat = map.runner.node;
  if (cat.x < -100) {
    await walk(player, 1, 'the pit', () => cat.y < -200 || cat.x > 0);
    moment('pit/signpost', 'pit/lift');
    card('pit/lift', cat);
    await wait(1.5);
  }
  await walk(player, 1, 'the foot of the tree', () => cat.x > 300);
  await waitUntil('the eagle to pass', () => look('pit/eagle').x < 200);
  await walk(player, 1, 'the hole in the tree', () => map.currentStep === 1);
}

/** The box gives out two houses, and at the second one has to knock. */
async function findHome(player: Player): Promise<void> {
  const { level, look, moment, tap, wait } = player;
  const map = level() as levelMap73;
  const cat = map.runner.node;
  const home = look('home');
  await wait(2);
  for (let hits = 0; hits < 4 && !home.active; hits++) {
    const way = cat.x < 0 ? 1 : -1;
    if (Math.abs(cat.x) > 30) await walk(player, way, 'the box', () => cat.x * way > -8);
    // Ears stand out of the box: there is another one.
    if (look('next').active) moment('next', 'houses/3', cat);
    await tap(look('jump'));
    await wait(2.45);
  }
  for (let knocks = 0; knocks < 2; knocks++) {
    await tap(home);
    await wait(0.3);
  }
  moment('box', 'home', 'says/paper');
  await walk(player, cat.x < home.x ? 1 : -1, 'the second house', () => map.currentStep === 2);
}

/** Nothing at all. */
async function sitStill({ level, moment, wait, waitUntil }: Player): Promise<void> {
  const map = level() as levelMap73;
  await wait(3);
  moment('handsOff/title', 'cat', 'fish');
  await waitUntil('the cat to be full', () => map.currentStep === 3);
}

export const win: Play = async (player) => {
  const { level, wait, waitUntil } = player;
  const map = level() as levelMap73;
  await wait(1.2);
  while (!map.isSettled) {
    await waitUntil('the cat to stand', () => !map.runner.isHit && map.runner.node.active);
    await [climbTree, findHome, sitStill][map.currentStep]!(player);
    await wait(0.6);
  }
  await wait(0.5);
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
