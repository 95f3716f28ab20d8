import type { Play } from '../../../player/player';

const SWIPES = [
  { x: 0, y: -90 },
  { x: 0, y: 90 },
  { x: -90, y: 0 },
  { x: 90, y: 0 },
  { x: -90, y: 0 },
];

const fluff: Play = async ({ drag, pointAt, tap, wait }) => {
  await wait(1);
  for (let times = 0; times < 50; times++) {
    await tap('hammerNode');
    await wait(0.05);
    if (times === 20) pointAt('malletHead', null, 'hammerNode', 'title');
  }
  await wait(2);
  pointAt('亿', 'malletHead', 'title');
  await drag('亿').onto('malletHead');
  await wait(0.5);
  await tap('hammerNode');
  await wait(1.3);
  await tap('hammerNode');
  await wait(3);
};

export const win: Play = async (player) => {
  const { follow, look, moment, press, slide, lift, wait } = player;
  await fluff(player);
  await follow();
  await wait(1.6);
  for (const [index, { x, y }] of SWIPES.entries()) {
    const middle = look('折叠').worldPosition;
    await press({ x: middle.x - x, y: middle.y - y });
    await slide(middle);
    await lift();
    await wait(0.5);
    if (index === 1) moment('折叠');
  }
  await wait(1.6);
  await follow();
  await wait(2.6);
};

/** The cover before the net: one such mistake is forgiven. */
export const lose: Play = async (player) => {
  await fluff(player);
  await player.misuse('被套', 'floor');
};
