import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { Basket } from '../../gameform/storage/basket';

const isLoose = ({ active, tss }: Node): boolean => active && !tss!.isPutOver;

/** All that has come out of the basket, and boxes that have been shut meanwhile. */
async function store({ childrenOf, drag, look }: Player): Promise<void> {
  for (let next; (next = childrenOf('showItemNode').filter(isLoose).pop());) await drag(next).onto(look(`hideItemNode/${next.name}`));
}

export const win: Play = async (player) => {
  const { look, moment, press, slide, lift, middleOf, tap, wait } = player;
  const basket = look('basketNode');
  await tap('liftFront');
  await tap('rightFront');
  await wait(0.4);
  for (let taps = 0; !basket.getComponent(Basket)!.isEmpty; taps++) {
    await tap(basket);
    await wait(1);
    if (taps === 0) moment();
    await store(player);
  }
  await wait(0.5);
  moment();
  await tap('liftFront');
  await tap('rightFront');
  await wait(0.4);
  const plug = look('插头');
  await tap(plug);
  await wait(0.4);
  await press(middleOf(plug));
  await slide({ x: middleOf(look('插头2')).x + 90, y: middleOf(look('插头2')).y });
  moment();
  await slide(middleOf(look('插头2')));
  await lift();
  // Photographs show the cat in the cold.
  await wait(1.8);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
