import type { Play } from '../../../player/player';
import { tidyUp } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, drag, look, moment, tap, wait } = player;
  const flowers = childrenOf('showItemNode').filter(({ name }) => name === 'flower');
  await tidyUp(player, flowers);
  await drag(flowers[0]!).onto('roseCake');
  await drag(flowers[1]!).onto('cocoaCake');
  await wait(0.5);
  moment();
  await tap(look('pot'));
  await wait(0.9);
  moment();
  await wait(1);
  await tap('pot');
  await wait(1.7);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
