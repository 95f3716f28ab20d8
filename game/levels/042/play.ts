import { tidyUp } from '../../gameform/storage/put-away';
import type { Play } from '../../../player/player';

export const win: Play = async (player) => {
  const { card, childrenOf, drag, look, moment, pointAt, press, slide, lift, wait, middleOf } = player;
  await tidyUp(player);
  moment();
  await wait(0.8);
  const screws = childrenOf('showItemNode').filter(({ name }) => name === '可换头');
  const holes = childrenOf('targetDingNode');
  pointAt(screws[0]!, holes[0]!);
  for (const [index, screw] of screws.entries()) await drag(screw).onto(holes[index]!);
  const driver = look('showItemNode/螺丝刀平');
  await press(middleOf(driver));
  await slide({ x: 600, y: 300 });
  for (const [index, hole] of holes.entries()) {
    const tip = driver.need('screw').worldPosition;
    const hand = driver.worldPosition;
    const goal = middleOf(hole);
    await slide({ x: goal.x + hand.x - tip.x, y: goal.y + hand.y - tip.y });
    await wait(0.6);
    if (index === 1) moment();
    await wait(0.6);
  }
  await lift();
  await wait(0.5);
  card('toolCase');
};
