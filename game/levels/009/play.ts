import type { Play } from '../../../player/player';
import { putAway } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  for (const thing of player.childrenOf('showItemNode')) await putAway(player, thing);
  await player.drag('dropItemNode/3').off();
};

/** Two quick taps open what nobody can pay for. */
export const lose: Play = async ({ look, tap }) => {
  const dear = look('dropItemNode/3');
  await tap(dear);
  await tap(dear);
};
