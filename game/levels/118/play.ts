import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The second board is washed as the first one was.
  await follow({ shows: (_, done) => done < 8 || done > 11 });
  await wait(3);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
