import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, pointAt, tap, wait }) => {
  await follow({ rest: 1, until: ({ taps }) => taps !== undefined });
  await wait(1);
  pointAt('btnClose', null, 'map6/view');
  await tap('btnClose');
  await follow({ rest: 1 });
  await wait(5);
};

/** Whoever insists on opening the jar on its first day has no sauce. */
export const lose: Play = async ({ follow, tap, wait }) => {
  await follow({ rest: 1, until: ({ taps }) => taps !== undefined });
  await wait(1.5);
  await tap('btnOK');
};
