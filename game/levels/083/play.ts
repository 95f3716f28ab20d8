import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(2);
};

/** The sponge before the spray: one such mistake is forgiven. */
export const lose: Play = async ({ drag, follow, giveUp, wait }) => {
  await follow({ until: ({ tool }) => tool === '清洁液_2' });
  await wait(1.5);
  for (let times = 0; times < 2; times++) {
    await drag('海绵擦_3').onto('纱窗part');
    await wait(0.3);
  }
  await giveUp();
};
