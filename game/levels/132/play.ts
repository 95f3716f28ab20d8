import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  // Three prints, and the one that the cat takes.
  await wait(11.5);
};

/** One wrong tool is forgiven. */
export const lose: Play = ({ misuse }) => misuse('梳子', '头发1ticket');
