import { makeUp } from '../../gameform/care/dressing-table/play';
import type { Play } from '../../../player/player';

export { lose } from '../../gameform/care/dressing-table/play';

export const win: Play = async (player) => {
  await makeUp(player);
  // Until he is there.
  await player.wait(1);
};
