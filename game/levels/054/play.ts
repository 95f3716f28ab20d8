import type { Play, Player } from '../../../player/player';

/** Outside, inside, below: one arrow leads up, the other down. */
async function lookAt(view: number, { childrenOf, tap, wait }: Player): Promise<void> {
  const seen = childrenOf('carNode').findIndex(({ active }) => active);
  for (let turns = Math.abs(view - seen); turns > 0; turns--) {
    await tap(view > seen ? 'superiorNode' : 'downNode');
    await wait(0.6);
  }
}

export const win: Play = async (player) => {
  const { drag, follow, wait, childrenOf, moment, press, slide, lift, middleOf, look, pointAt } = player;
  await wait(1.6);
  // Whoever begins in the middle may have left it: the seats wait for it.
  const money = look('私房钱');
  if (money.awake && money.tss?.isPutOver === false) await drag(money).onto('moneyPos');
  await lookAt(0, player);
  await follow();
  await lookAt(1, player);
  for (const [index, piece] of childrenOf('propItemNode').entries()) {
    if (index === 2) pointAt(piece, 'bin');
    await drag(piece).onto('bin');
  }
  await wait(0.5);
  await follow();
  await wait(1);
  await press(middleOf(look('私房钱')));
  await slide({ x: 500, y: 500 });
  moment();
  await slide(middleOf(look('moneyPos')));
  await lift();
  for (const piece of childrenOf('propItem1Node')) if (piece.name === '垃圾') await drag(piece).onto('bin');
  await wait(0.5);
  await follow();
  await wait(0.6);
  await lookAt(2, player);
  // Below it is washed as it is outside.
  await follow({ shows: ({ wipes }) => wipes === 'ticket1' });
  // Photographs show who drives.
  await wait(1.6);
};

/** The cloth comes last: the first mistake is forgiven. */
export const lose: Play = async ({ misuse, wait }) => {
  await wait(2);
  await misuse('抹布擦_3', 'outside');
};
