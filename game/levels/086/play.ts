import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, pointAt, wait }) => {
  await follow({ until: ({ taps }) => taps !== undefined });
  // A tap anywhere over the fan will do, but the hint shows the button.
  pointAt('紫光灯大/lamp/lamp');
  await follow({ shows: ({ taps }) => !taps });
  await wait(3);
};
