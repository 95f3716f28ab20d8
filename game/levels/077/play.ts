import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(3.2);
};

/** Pressed before it is stirred: one such mistake is forgiven. */
export const lose: Play = async ({ follow, misuse, wait }) => {
  await follow({ until: ({ tool }) => tool === 'shaozi' });
  await wait(1.4);
  await misuse('gaizi', '猫');
};
