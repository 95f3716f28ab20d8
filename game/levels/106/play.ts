import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 0.4 });
  await wait(2.2);
};

/** The egg before the oil: one such mistake is forgiven. */
export const lose: Play = async ({ drag, follow, giveUp, wait }) => {
  await follow({ until: ({ tool }) => tool === '油瓶' });
  for (let times = 0; times < 2; times++) {
    await drag('滤网').onto('锅');
    await wait(0.3);
  }
  await giveUp();
};
