import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ until: ({ off }) => off === '画框脏' });
  // Until it has turned over.
  await wait(0.8);
  await follow();
  await wait(2);
};
