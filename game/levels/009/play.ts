import type { Play } from '../../../player/player';
import { putAway } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, lift, look, middleOf, moment, press, slide } = player;
  for (const thing of childrenOf('showItemNode')) await putAway(player, thing);
  const box = middleOf(look('returns'));
  await press(middleOf(look('dropItemNode/3')));
  // The hint shows everything in its place, and where the last thing goes.
  await slide({ x: box.x - 40, y: box.y + 70 });
  moment();
  await slide(box);
  await lift();
};

/** Two quick taps open what nobody can pay for. */
export const lose: Play = async ({ look, tap }) => {
  const dear = look('dropItemNode/3');
  await tap(dear);
  await tap(dear);
};
