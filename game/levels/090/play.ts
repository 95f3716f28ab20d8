import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 1.4 });
  await wait(2.2);
};

/** Flour comes after the whisk: one such mistake is forgiven. */
export const lose: Play = async ({ misuse, wait }) => {
  await wait(0.5);
  await misuse('面粉_2', '碗');
};
