import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The second board is washed as the first one was, warm air dries, and clean parts find their places: that needs no picture.
  await follow({ shows: ({ tool, things }, done) => tool !== '吹风机' && things !== 'cleanParts' && (done < 8 || done > 11) });
  await wait(3);
};

/** Water on cat hair: one such mistake is forgiven. */
export const lose: Play = ({ misuse }) => misuse('花洒', '灰尘ticket');
