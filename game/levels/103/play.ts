import type { Play } from '../../../player/player';

const TWEEZERS = '镊子';

export const win: Play = async ({ follow, sweep, moment, wait }) => {
  await follow({ until: ({ tool }) => tool === TWEEZERS });
  // In rows, as a hand does: from key to key it would run after those that are flying off already.
  await sweep(TWEEZERS, 'roleNode', { rows: 22, halfway: moment });
  await follow({ shows: ({ tool }) => tool !== TWEEZERS });
  await wait(4.4);
};
