import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(3);
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ follow, drag, wait, giveUp }) => {
  await follow({ until: ({ tool }) => tool === '镊子_2' });
  await wait(1);
  for (let times = 0; times < 2; times++) await drag('梳子_3').onto('ticket6');
  await giveUp();
};
