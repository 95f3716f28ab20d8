import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, sweep, take, lift, wait, moment, childrenOf }) => {
  await follow({ until: ({ tool }) => tool === '工具_3', rest: 0.5 });
  const pluck = await take('工具_4');
  const fluffs = childrenOf('outer').filter(({ name }) => name === 'fluff');
  for (const [index, fluff] of fluffs.entries()) {
    await pluck(fluff);
    if (index === 2) moment();
  }
  await lift();
  await follow({ until: ({ tool }) => tool === '工具_7', rest: 0.6 });
  // Past the snail.
  for (const [tool, layer] of [
    ['工具_7', 'ticket4'],
    ['工具_5', 'ticket5'],
  ] as const) {
    await sweep(tool, layer, { rows: 55, spares: ['cochleaNode'], halfway: moment });
    await wait(0.8);
  }
  await wait(1.6);
  await follow();
  // Photographs show who sings.
  await wait(4.4);
};

/** One tool out of its turn is forgiven. */
export const lose: Play = async ({ follow, misuse }) => {
  await follow({ until: ({ tool }) => tool !== undefined });
  await misuse('工具_2', 'ticket1');
};
