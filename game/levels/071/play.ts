import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The pencil is what is left then.
  await follow({ shows: ({ tool }) => tool !== '铅笔' });
  await wait(3);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
