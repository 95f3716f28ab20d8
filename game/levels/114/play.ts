import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await wait(2);
  await follow({ rest: 0.5 });
  await wait(3);
};

/** The dryer on a dirty sheep: one such mistake is forgiven. */
export const lose: Play = async ({ drag, giveUp, wait }) => {
  await wait(3.5);
  for (let times = 0; times < 2; times++) {
    await drag('吹风机').onto('sheepNode1');
    await wait(0.3);
  }
  await giveUp();
};
