import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, pointAt, wait }) => {
  await follow({ rest: 1 });
  await wait(6);
  await follow({ rest: 1, until: ({ things }) => Boolean(things) });
  // The sheet would hide what it wraps.
  await wait(1);
  pointAt('papers/茶饼盖', 'map5/cake');
  await follow({ rest: 1, shows: () => false });
  await wait(4.7);
};
