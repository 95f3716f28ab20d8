import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  // The shell closes by itself.
  await wait(1.2);
  await follow();
  await wait(2.6);
};
