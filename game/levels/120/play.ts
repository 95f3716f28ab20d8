import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The basket is on its way.
  await wait(5.3);
  await follow({ rest: 1 });
  await wait(2.8);
};
