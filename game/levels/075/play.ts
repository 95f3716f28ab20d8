import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow();
  await wait(3);
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ follow, misuse, wait }) => {
  await follow({ until: ({ tool }) => tool === '镊子_2' });
  await wait(1);
  await misuse('梳子_3', 'ticket6');
};
