import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(3.6);
};

/** One wrong action is forgiven, and with one tool at a time there is none. */
