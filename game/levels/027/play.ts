import type { Play } from '../../../player/player';
import { putAway, tidyUp } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, lift, look, middleOf, moment, press, slide, sweep, wait } = player;
  const towel = look('ticket19');
  await tidyUp(player, [towel]);
  moment();
  // The hint shows a drawing that is half gone.
  const { x, y } = middleOf(look('ticket3'));
  await press(middleOf(towel));
  await slide({ x: x - 80, y });
  moment();
  await lift();
  for (const stain of childrenOf('ticketNode')) await sweep(towel, stain, { tip: towel, rows: 25 });
  await putAway(player, towel);
  await wait(0.3);
  moment();
};
