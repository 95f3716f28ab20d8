import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, take, moment, lift, wait }) => {
  await follow({ until: ({ brings }) => brings !== undefined });
  await wait(1);
  const moveTip = await take('镊子');
  await moveTip('loose');
  moment('shuzimian1');
  await lift();
  await follow();
  await wait(2.6);
};
