import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 1 });
  await wait(6);
  await follow({ rest: 1 });
  await wait(4.7);
};
