import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The second part is washed as the first one was.
  await follow({ shows: (_, done) => done < 17 || done > 19 });
  await wait(4);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
