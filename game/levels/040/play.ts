import { tidyUp } from '../../gameform/storage/put-away';
import type { Play } from '../../../player/player';

export const win: Play = async (player) => {
  const { drag, level, lift, look, middleOf, moment, press, slide, tap, wait } = player;
  for (const name of ['行李17', '行李15']) {
    const box = look(`showItemNode/${name}`);
    await tap(box);
    await wait(0.3);
    if (name === '行李17') await tap('pouch');
    const parts = level().view.children.filter(({ tss }) => tss?.data?.uuid === box.uuid);
    for (const [index, part] of parts.entries()) {
      if (index === parts.length - 1) moment();
      await drag(part).onto(box.need('hideItemNode').need(part.name));
    }
    await wait(0.8);
  }
  const knife = middleOf(look('违禁品1'));
  await press(knife);
  await slide({ x: 30, y: knife.y });
  moment();
  await lift();
  await wait(0.4);
  await tidyUp(player);
  moment();
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
