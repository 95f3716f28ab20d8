import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, pointAt, tap, wait }) => {
  await follow({ until: ({ tool }) => tool === '水枪' });
  pointAt('水龙头');
  await tap('水龙头');
  // The second part is washed as the first one was.
  await follow({ shows: (_, done) => done < 17 || done > 19 });
  pointAt('水龙头');
  await tap('水龙头');
  await wait(4);
};

/** Without water the gun does nothing, and a brush on dry lids is forgiven once. */
export const lose: Play = async ({ drag, misuse, wait }) => {
  await drag('水枪').onto('盖泡沫ticket');
  await wait(0.5);
  await misuse('刷子', '盖泡沫ticket');
};
