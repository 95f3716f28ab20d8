import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  // Three prints, and the one that the cat takes.
  await wait(9);
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ drag, giveUp }) => {
  for (let times = 0; times < 2; times++) await drag('梳子').onto('头发1ticket');
  await giveUp();
};
