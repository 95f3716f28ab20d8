import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, lift, look, middleOf, moment, slide, take, wait }) => {
  await follow({ until: ({ tool }) => tool === '磁力刷内' });
  await wait(1.2);
  // The first of four that have to come in over the rim: arrows say so.
  await take('磁力刷内');
  const { x, y } = middleOf(look('缸口'));
  await slide({ x: x + 420, y });
  await wait(0.6);
  moment('缸口');
  await lift();
  await follow({ shows: ({ tool }) => tool !== '磁力刷内' });
  await wait(3);
};
