import { tidyUp } from '../../gameform/storage/put-away';
import type { Play } from '../../../player/player';

export const win: Play = async (player) => {
  const { drag, level, look, moment, pointAt, tap, wait } = player;
  for (const name of ['行李17', '行李15']) {
    const box = look(`showItemNode/${name}`);
    pointAt(box);
    await tap(box);
    await wait(0.3);
    if (name === '行李17') {
      pointAt('pouch', 'down');
      await tap('pouch');
    }
    const parts = level().view.children.filter(({ tss }) => tss?.data?.uuid === box.uuid);
    for (const [index, part] of parts.entries()) {
      if (index === parts.length - 1) moment();
      await drag(part).onto(box.need('hideItemNode').need(part.name));
    }
    await wait(0.8);
  }
  pointAt('违禁品3', 'right');
  await drag('违禁品3').off();
  await wait(0.4);
  await tidyUp(player);
  moment();
};
