import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, drag, look, tap, press, slide, lift, middleOf, wait, moment }) => {
  for (const flower of ['tulip', 'sunflower']) await drag(`showItemNode/${flower}`).onto(`hideItemNode/${flower}`);
  await tap('showItemNode/bubble1');
  await wait(1.4);
  // Along each row of the wrap, cell by cell.
  const cells = childrenOf('layout');
  await press(middleOf(cells[0]!));
  for (const [index, cell] of cells.entries()) {
    await slide(middleOf(cell));
    if (index === cells.length / 2) moment();
  }
  await lift();
  await wait(0.4);
  await press(middleOf(look('showItemNode/bubble1')));
  const place = middleOf(look('hideItemNode/bubble1'));
  await slide({ x: place.x + 90, y: place.y - 40 });
  moment();
  await slide(place);
  await lift();
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
