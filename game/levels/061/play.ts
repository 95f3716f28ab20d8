import type { Play } from '../../../player/player';

export const win: Play = async (player) => {
  const { drag, follow, sweep, take, press, slide, lift, wait, moment, childrenOf, middleOf, look, workOn } = player;
  const onEar = (kind: string) => childrenOf('outer').filter(({ name }) => name === kind);
  const jewels = childrenOf('decorateNode');
  for (const jewel of jewels) {
    await press(middleOf(jewel));
    workOn(look('ear'));
    await slide(middleOf(look('工具_0')));
    if (jewel === jewels[1]) moment();
    await lift();
  }
  await wait(0.5);
  await follow({ until: ({ tool }) => tool === '工具_3', rest: 0.5 });
  const pluck = await take('工具_4');
  for (const [index, fluff] of onEar('fluff').entries()) {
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
  const velvet = childrenOf('工具_0');
  for (const piece of velvet) await drag(piece).onto(childrenOf('decorateNode').find(({ name }) => name === piece.name)!);
  // Photographs show who sings.
  await wait(4.4);
};

/** One tool out of its turn is forgiven. */
export const lose: Play = async ({ drag, giveUp, wait, childrenOf }) => {
  for (const jewel of childrenOf('decorateNode')) await drag(jewel).onto('工具_0');
  await wait(0.5);
  for (let times = 0; times < 2; times++) await drag('工具_2').onto('ticket1');
  await giveUp();
};
