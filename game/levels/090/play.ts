import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 1.4 });
  await wait(2.2);
};

/** Flour comes after the whisk: one such mistake is forgiven. */
export const lose: Play = async ({ drag, giveUp, wait }) => {
  await wait(0.5);
  for (let times = 0; times < 2; times++) {
    await drag('面粉_2').onto('碗');
    await wait(0.3);
  }
  await giveUp();
};
