import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(3.2);
};

/** With one tool at a time, nobody can take a wrong one. */
