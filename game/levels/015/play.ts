import type { Play } from '../../../player/player';
import { tidyUp } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, drag, moment, pointAt, tap, wait } = player;
  const [flowers, cakes] = ['flower', 'cake'].map((kind) => childrenOf('showItemNode').filter(({ name }) => name === kind));
  await tidyUp(player, flowers);
  for (const [index, flower] of flowers!.entries()) await drag(flower).onto(cakes![index]!);
  await wait(0.5);
  moment();
  pointAt('pot');
  await tap('pot');
  await wait(1.9);
  await tap('pot');
  await wait(1.7);
};
