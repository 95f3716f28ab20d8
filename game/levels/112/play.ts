import type { Play } from '../../../player/player';
import { ornaments, painted } from './places';

export const win: Play = async ({ follow, moment, sweep, wait }) => {
  await follow({ until: ({ tool }) => tool === '毛笔_3' });
  await wait(1);
  for (const [index, { name, pot }] of painted.entries()) {
    await sweep('毛笔_3', name, {
      by: pot,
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
