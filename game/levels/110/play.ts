import type { Play } from '../../../player/player';

/** What nobody guesses: a dry brush does nothing. */
export const win: Play = async ({ follow, lift, moment, take, wait }) => {
  await follow({ until: ({ dips }) => dips !== undefined });
  await wait(1);
  const moveTip = await take('刷子');
  await moveTip('boxBowl');
  moment('boxBowl');
  await lift();
  await follow();
  await wait(3.4);
};
