import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 0.5 });
  await wait(3);
  await follow();
  await wait(2.2);
};

/** The pen before the ball is clean: one such mistake is forgiven. */
export const lose: Play = async ({ follow, misuse, wait }) => {
  await follow({ until: ({ tool }) => tool === '漂白剂' });
  await wait(1.4);
  await misuse('笔', '浴室');
};
