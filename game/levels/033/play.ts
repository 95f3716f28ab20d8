import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { Basket } from '../../gameform/storage/basket';

/** All that has come out of the basket, and boxes that have been shut meanwhile. */
const loose = ({ childrenOf }: Player): Node[] => childrenOf('showItemNode').filter(({ active, tss }) => active && !tss!.isPutOver);

async function store(player: Player): Promise<void> {
  for (let next; (next = loose(player).pop());) await player.drag(next).onto(`hideItemNode/${next.name}`);
}

export const win: Play = async (player) => {
  const { card, drag, look, pointAt, tap, wait } = player;
  const basket = look('basketNode');
  pointAt('liftFront', null, 'rightFront');
  await tap('liftFront');
  await tap('rightFront');
  await wait(0.4);
  for (let taps = 0; !basket.getComponent(Basket)!.isEmpty; taps++) {
    if (taps === 0) pointAt(basket);
    await tap(basket);
    await wait(1);
    const [first] = loose(player);
    if (taps === 0) pointAt(first!, `hideItemNode/${first!.name}`);
    await store(player);
  }
  await wait(0.5);
  pointAt('rightFront', null, 'liftFront');
  await tap('liftFront');
  await tap('rightFront');
  await wait(0.4);
  const plug = look('插头');
  await tap(plug);
  await wait(0.4);
  pointAt(plug, '插头2');
  await drag(plug).onto('插头2');
  // The cat likes it in the cold.
  await wait(1.8);
  card('fridge');
};
