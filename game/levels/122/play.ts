import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await wait(1);
  await follow();
  await wait(2.4);
};
