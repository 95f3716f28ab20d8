import type { Play } from '../../../player/player';
import { ornaments, pigments } from './places';

export const win: Play = async ({ follow, moment, sweep, wait }) => {
  await follow({ until: ({ tool }) => tool === '毛笔_3' });
  await wait(1);
  for (const [index, { name }] of pigments.entries()) {
    await sweep('毛笔_3', `ticket2_${index + 1}`, {
      by: name,
      rows: 24,
      halfway: index === 0 ? () => moment('颜料/红', '颜料/青') : undefined,
    });
    await wait(0.8);
  }
  await wait(1);
  // One ornament says how all of them are put on.
  await follow({ shows: ({ things }) => things === `showNode/${ornaments[0]!.name}` });
  await wait(3);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
