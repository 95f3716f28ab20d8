import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { Basket } from '../../gameform/storage/basket';

const isLoose = ({ active, tss }: Node): boolean => active && !tss!.isPutOver;

/** All that has come out of the basket, and boxes that have been shut meanwhile. */
async function store({ childrenOf, drag, look }: Player): Promise<void> {
  for (let next; (next = childrenOf('showItemNode').filter(isLoose).pop());) await drag(next).onto(look(`hideItemNode/${next.name}`));
}

export const win: Play = async (player) => {
  const { look, pointAt, press, slide, lift, middleOf, tap, wait } = player;
  const basket = look('basketNode');
  await tap('liftFront');
  await tap('rightFront');
  await wait(0.4);
  for (let taps = 0; !basket.getComponent(Basket)!.isEmpty; taps++) {
    if (taps === 0) pointAt(basket);
    await tap(basket);
    await wait(1);
    await store(player);
  }
  await wait(0.5);
  pointAt('liftFront', null, 'rightFront');
  await tap('liftFront');
  await tap('rightFront');
  await wait(0.4);
  const plug = look('插头');
  await tap(plug);
  await wait(0.4);
  pointAt(plug, '插头2');
  await press(middleOf(plug));
  await slide(middleOf(look('插头2')));
  await lift();
  // Photographs show the cat in the cold.
  await wait(1.8);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
