import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 0.6, shows: ({ at, taps = [] }) => ![at, taps].flat().includes('右拖鞋') });
  await wait(2.6);
};

/** Water in an empty pot cooks no shoes. */
export const lose: Play = async ({ misuse, wait }) => {
  await wait(1.5);
  await misuse('水壶', '锅');
};
