import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(3.2);
};

/** Pressed before it is stirred: one such mistake is forgiven. */
export const lose: Play = async ({ drag, follow, giveUp, wait }) => {
  await follow({ until: ({ tool }) => tool === 'shaozi' });
  await wait(1.4);
  for (let times = 0; times < 2; times++) {
    await drag('gaizi').onto('猫');
    await wait(0.4);
  }
  await giveUp();
};
