import { beforeAll, expect, it, vi } from 'vitest';
import { player } from '../../../player/player';
import { expectNoComplaints } from '../../../tests/complaints';
import { openGame } from '../../../tests/open-game';
import { levelMap38 } from './map';

const { take, drag, lift, look, middleOf, wait, openLevel, level } = player;
const map = () => level() as levelMap38;

expectNoComplaints();

beforeAll(async () => {
  await openGame();
  await player.arriveHome();
});

async function open(sugar = 1, ice = 1): Promise<void> {
  const draws = [ice - 1, sugar - 1];
  vi.spyOn(levelMap38.prototype, 'randomNumber').mockImplementation(() => draws.pop()!);
  await openLevel(38);
  await wait(4.5);
}

/** Until whatever comes of it is over. */
async function bring(thing: string, place: string): Promise<void> {
  const moveTip = await take(thing);
  await moveTip(place);
  await wait(1.7);
  await lift();
  await wait(0.4);
}

const shaker = '雪克杯/trigger';
const cup = '茶杯2/trigger';
const acts: Readonly<Record<string, () => Promise<void>>> = {
  syrup: () => bring('葡萄糖', shaker),
  ice: () => bring('制冰机', shaker),
  black: () => bring('雪克杯', '红茶/open'),
  green: () => bring('雪克杯', '绿茶/open'),
  oolong: () => bring('雪克杯', '乌龙茶/open'),
  milk: () => bring('牛奶', shaker),
  shake: () => drag('雪克杯').onto('小票'),
  pour: () => bring('雪克杯', cup),
  cream: () => bring('奶油', cup),
  pecan: () => bring('碧根果', cup),
};

async function play(steps: string): Promise<void> {
  for (const step of steps.split(' ')) await acts[step]!();
}

it.each([
  ['syrup ice', 1, 1],
  ['syrup syrup ice', 2, 1],
  ['syrup ice ice', 1, 2],
  ['syrup syrup ice ice', 2, 2],
])('a drink begins with %s when so much was ordered', async (begins, sugar, ice) => {
  await open(sugar, ice);
  await play(begins);
  expect([map().isSettled, map().isTurnOf('红茶')]).toEqual([false, true]);
});

it.each(['ice', 'green', 'syrup syrup', 'syrup ice ice', 'syrup ice oolong', 'syrup ice black ice'])(
  '%s: the last of it spoils the drink',
  async (steps) => {
    await open();
    const [last, ...before] = steps.split(' ').reverse();
    for (const step of before.reverse()) await acts[step]!();
    expect(map().isSettled).toBe(false);
    await acts[last!]!();
    expect(await player.result()).toBe(false);
  },
);

it('pours what is held above a glass, as one holds a bottle', async () => {
  await open();
  const { x, y } = middleOf(look('雪克杯'));
  await drag('葡萄糖').to({ x, y: y + 95 });
  expect(map().isTurnOf('制冰机')).toBe(true);
});

it('fills a shaker that is let go under the tap', async () => {
  await open();
  await play('syrup ice');
  const moveTip = await take('雪克杯');
  await moveTip('红茶/open');
  await lift();
  await wait(1.5);
  expect(map().isTurnOf('牛奶')).toBe(true);
});

it('takes no harm from what is tried before its turn', async () => {
  await open();
  await play('black milk pour cream pecan syrup milk ice pour cream black green cream milk pecan shake cream pour oolong pecan cream');
  expect([map().isSettled, map().isTurnOf('碧根果')]).toEqual([false, true]);
});
