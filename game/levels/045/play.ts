import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, drag, look, tap, wait }) => {
  for (const piece of childrenOf('showItemNode')) {
    await drag(piece).onto(look('detectNode').children[Number(piece.name.split('_')[1]) - 1]!);
  }
  await tap('bakewareBtn');
  // Photographs show the grill hot and the table laid.
  await wait(2.8);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
