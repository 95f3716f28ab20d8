import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await wait(7);
  await follow({ rest: 0.5 });
  await wait(4.2);
};

/** The dryer on a dirty sheep: one such mistake is forgiven. */
export const lose: Play = async ({ misuse, wait }) => {
  await wait(8);
  await misuse('吹风机', 'sheepNode1');
};
