import type { Play } from '../../../player/player';
import { Basket } from '../../gameform/storage/basket';
import { tidyUp } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, look, moment, tap, wait } = player;
  const basket = look('basketNode');
  for (let round = 0; !basket.getComponent(Basket)!.isEmpty; round++) {
    for (let taps = 0; taps < 5; taps++) await tap(basket);
    await wait(0.8);
    if (round % 2 === 0) moment('basketNode', 'wineCabinet');
    await tidyUp(
      player,
      childrenOf('showItemNode').filter(({ tss }) => tss?.isPutOver),
    );
  }
  // Photographs show her with her glass.
  await wait(2);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
