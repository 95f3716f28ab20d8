import { makeUp } from '../../gameform/care/dressing-table/play';
import type { Play } from '../../../player/player';

export { lose } from '../../gameform/care/dressing-table/play';

export const win: Play = async (player) => {
  await makeUp(player);
  // Until the flash is over.
  await player.wait(1);
};
