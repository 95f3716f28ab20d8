import type { Play } from '../../../player/player';
import { putAway } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, drag, look, wait } = player;
  for (const name of ['2', '3', '4', 'Recover1', 'premise1', 'premise2']) await putAway(player, look(`showItemNode/${name}`));
  for (const name of ['bind1', 'bind2', 'bind3']) await drag(name).onto('showItemNode/3');
  for (const book of childrenOf('bookItemNode')) await drag(book).onto('shelf');
  await wait(0.3);
};
