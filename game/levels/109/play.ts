import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The tank and the stand are washed as the pipes were.
  await follow({ shows: (_, done) => done < 9 || done > 14 });
  await wait(4);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
