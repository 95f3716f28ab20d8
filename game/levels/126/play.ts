import type { Play } from '../../../player/player';

/** The second slipper is no other riddle than the first. */
const SECOND = [6, 7];

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 0.6, shows: (_, done) => !SECOND.includes(done) });
  await wait(2.6);
};

/** Water in an empty pot cooks no shoes. */
export const lose: Play = async ({ misuse, wait }) => {
  await wait(1.5);
  await misuse('水壶', '锅');
};
