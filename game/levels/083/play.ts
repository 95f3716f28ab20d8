import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(2);
};

/** The sponge before the spray: one such mistake is forgiven. */
export const lose: Play = async ({ follow, misuse, wait }) => {
  await follow({ until: ({ tool }) => tool === '清洁液_2' });
  await wait(1.5);
  await misuse('海绵擦_3', '纱窗part');
};
