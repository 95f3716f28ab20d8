import type { Play } from '../../../player/player';
import { emptyBasket } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  await emptyBasket(player);
  // Photographs show her with her glass.
  await player.wait(2);
};
