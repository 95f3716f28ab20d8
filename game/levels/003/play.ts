import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, drag, look, tap, press, slide, lift, middleOf, wait }) => {
  for (const flower of ['tulip', 'sunflower']) await drag(`showItemNode/${flower}`).onto(`hideItemNode/${flower}`);
  await tap('showItemNode/bubble1');
  await wait(0.7);
  // Along each row of the wrap, cell by cell.
  const cells = childrenOf('layout');
  await press(middleOf(cells[0]!));
  for (const cell of cells) await slide(middleOf(cell));
  await lift();
  await wait(0.4);
  await drag('showItemNode/bubble1').onto(look('hideItemNode/bubble1'));
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
