import type { Play } from '../../../player/player';
import { tidyUp } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, drag, moment, pointAt, tap, wait } = player;
  const flowers = childrenOf('showItemNode').filter(({ name }) => name === 'flower');
  await tidyUp(player, flowers);
  await drag(flowers[0]!).onto('roseCake');
  await drag(flowers[1]!).onto('cocoaCake');
  await wait(0.5);
  moment();
  pointAt('pot');
  await tap('pot');
  await wait(1.9);
  await tap('pot');
  await wait(1.7);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
