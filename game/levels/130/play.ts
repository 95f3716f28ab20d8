import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 0.5 });
  await wait(3);
  await follow();
  await wait(2.2);
};

/** The pen before the ball is clean: one such mistake is forgiven. */
export const lose: Play = async ({ drag, follow, giveUp, wait }) => {
  await follow({ until: ({ tool }) => tool === '漂白剂' });
  await wait(1.4);
  for (let times = 0; times < 2; times++) {
    await drag('笔').onto('浴室');
    await wait(0.4);
  }
  await giveUp();
};
