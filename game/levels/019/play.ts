import type { Play } from '../../../player/player';
import { tidyUp } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, lift, look, middleOf, moment, press, slide, wait } = player;
  const brush = look('画笔');
  await tidyUp(player, [brush]);
  moment();
  await press(middleOf(brush));
  await slide({ x: 900, y: 200 });
  const tip = look('written').worldPosition;
  const finger = { x: 900 - tip.x, y: 200 - tip.y };
  for (const [index, mark] of childrenOf('marks').entries()) {
    const { x, y } = middleOf(mark);
    await slide({ x: x + finger.x, y: y + finger.y });
    await wait(0.6);
    if (index === 2) moment();
  }
  await lift();
  await wait(5.4);
};
