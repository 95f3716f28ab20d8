import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await wait(2);
  await follow({ rest: 0.5 });
  await wait(3);
};

/** The dryer on a dirty sheep: one such mistake is forgiven. */
export const lose: Play = async ({ misuse, wait }) => {
  await wait(3.5);
  await misuse('吹风机', 'sheepNode1');
};
