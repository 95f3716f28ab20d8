import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, look, tap, press, slide, lift, middleOf, wait, moment }) => {
  /** Holds it beside its place for a moment, for the hint picture. */
  const putAway = async (name: string, isShown: boolean): Promise<void> => {
    const place = middleOf(look(`hideItemNode/${name}`));
    await press(middleOf(look(`showItemNode/${name}`)));
    await slide({ x: place.x + 110, y: place.y - 20 });
    if (isShown) moment();
    await slide(place);
    await lift();
  };
  await putAway('tulip', false);
  await putAway('sunflower', true);
  await tap('showItemNode/bubble1');
  await wait(1.4);
  moment();
  // Along each row of the wrap, cell by cell.
  const cells = childrenOf('layout');
  await press(middleOf(cells[0]!));
  for (const [index, cell] of cells.entries()) {
    await slide(middleOf(cell));
    if (index === cells.length / 2) moment();
  }
  await lift();
  await wait(1);
  await putAway('bubble1', true);
};
