import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The lightning would be in the first picture.
  await wait(0.6);
  // The tank and the stand are washed as the pipes were.
  await follow({ shows: (_, done) => done < 9 || done > 14 });
  await wait(4);
};
