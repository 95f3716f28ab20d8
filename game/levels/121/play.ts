import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(4.2);
};

/** Mascara on an eye that is still open: one such mistake is forgiven. */
export const lose: Play = async ({ take, follow, giveUp, lift, wait }) => {
  await follow({ until: ({ tool }) => tool === '眼贴' });
  await wait(1.5);
  for (let times = 0; times < 2; times++) {
    const moveTip = await take('睫毛膏');
    await moveTip('睫毛ticket');
    await lift();
    await wait(0.6);
  }
  await giveUp();
};
