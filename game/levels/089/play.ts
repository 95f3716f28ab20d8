import type { Play } from '../../../player/player';

/** The last picture of the hint is taken before the spoon comes near: then nothing else is to be seen. */
export const win: Play = async ({ follow, lift, look, moment, take, wait }) => {
  await follow({ rest: 1, until: ({ dips }) => dips !== undefined });
  await wait(1);
  const moveTip = await take('勺');
  await moveTip(look('layer5').need('肉'));
  moment();
  await moveTip('调料');
  await lift();
  await wait(4.6);
};

/** Nothing can go wrong here but the time. */
export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
