import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, drag, look, pointAt, tap, wait }) => {
  for (const [index, piece] of childrenOf('showItemNode').entries()) {
    const plate = look('detectNode').children[Number(piece.name.split('_')[1]) - 1]!;
    if (index === 0) pointAt(piece, plate);
    await drag(piece).onto(plate);
  }
  pointAt('bakewareBtn');
  await tap('bakewareBtn');
  // Photographs show the grill hot and the table laid.
  await wait(2.8);
};
