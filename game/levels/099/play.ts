import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The second earbud is cleaned as the first one.
  await follow({ shows: (_, done) => done < 12 || done > 19 });
  await wait(3.2);
};
