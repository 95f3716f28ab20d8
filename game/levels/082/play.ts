import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The pillows are washed as the sofa was.
  await follow({ shows: (_, done) => done < 10 || done > 13 });
  await wait(4);
};
