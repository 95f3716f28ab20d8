import type { Play } from '../../../player/player';
import { emptyBasket } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  await emptyBasket(player);
  // Photographs show the cat with its tin.
  await player.wait(2);
};
