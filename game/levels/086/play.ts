import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The lamp is switched on twice.
  await follow({ shows: ({ taps }, done) => !taps || done < 3 });
  await wait(3);
};
