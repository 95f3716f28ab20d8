import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, drag, wait }) => {
  await follow();
  await wait(1.8);
  await drag('衣服').onto('衣服New');
  // The card shows how the cat likes its bow.
  await wait(1.9);
};

/** One wrong tool is forgiven. */
export const lose: Play = ({ misuse }) => misuse('花洒', 'ticket1');
