import type { Play } from '../../../player/player';
import { putAway } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  for (const rubbish of player.childrenOf('dropItemNode')) await player.drag(rubbish).off();
  for (const thing of player.childrenOf('showItemNode')) await putAway(player, thing);
  // Photographs show the last thing at rest.
  await player.wait(0.3);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
