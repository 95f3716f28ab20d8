import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(4.2);
};

/** Mascara on an eye that is still open: one such mistake is forgiven. */
export const lose: Play = async ({ follow, misuse, wait }) => {
  await follow({ until: ({ tool }) => tool === '眼贴' });
  await wait(1.5);
  await misuse('睫毛膏', '睫毛ticket');
};
