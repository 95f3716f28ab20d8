import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The second board is washed as the first one was, warm air dries, and clean parts find their places: that needs no picture.
  await follow({ shows: ({ tool, things }, done) => tool !== '吹风机' && things !== 'cleanParts' && (done < 8 || done > 11) });
  await wait(3);
};

/** Water on cat hair: one such mistake is forgiven. */
export const lose: Play = async ({ drag, giveUp }) => {
  for (let times = 0; times < 2; times++) await drag('花洒').onto('灰尘ticket');
  await giveUp();
};
