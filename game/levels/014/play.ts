import type { Play, Player } from '../../../player/player';

/** A loose block of the shape that a place takes. */
function blockFor({ childrenOf }: Player, place: { name: string }) {
  return childrenOf('showItemNode').find(({ name, tss }) => name === place.name && !tss!.isPutOver)!;
}

export const win: Play = async (player) => {
  const { childrenOf, drag, press, slide, lift, middleOf, moment, wait } = player;
  for (const [index, place] of childrenOf('hideItemNode').entries()) {
    const block = blockFor(player, place);
    if (index === 5) {
      const { x, y } = middleOf(place);
      await press(middleOf(block));
      await slide({ x, y: y + 28 });
      moment();
      await slide({ x, y });
      await lift();
    } else await drag(block).onto(place);
  }
  // Photographs show that it holds.
  await wait(1.8);
};

/** A block in the second row, with nothing under it. */
export const lose: Play = async (player) => {
  const place = player.childrenOf('hideItemNode')[4]!;
  await player.drag(blockFor(player, place)).onto(place);
};
