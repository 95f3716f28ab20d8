import type { Play } from '../../../player/player';

/** After the photographs. */
export const win: Play = async ({ follow, moment, sweep, wait }) => {
  await wait(6);
  await follow({ until: ({ tool, paints }) => !tool && paints !== undefined });
  await sweep('精油ticket', '精油ticket', { halfway: moment });
  await wait(0.3);
  await follow();
  await wait(4);
};

export const lose: Play = async ({ letTimeRunOut, wait }) => {
  await wait(6);
  await letTimeRunOut();
};
