import { backOut, call, sineInOut, to, together, wait, type Node } from '../../../engine';
import { appear } from '../../gameform/items/appear';
import { follow, hop } from '../../gameform/items/feedback';
import { showPicture } from '../../gameform/level/changes';

/** They know that they are the last ones. */
export function callLast(tiles: readonly Node[]): void {
  for (const tile of tiles) {
    tile.run(to(0.4, { scale: tile.scale * 1.2 }, backOut));
    hop(tile, 40);
  }
}

/** They fly up, whirl around each other, and are the real thing. */
export function unite(tiles: readonly Node[], prize: Node, kind: number): void {
  const { x, y } = prize;
  tiles.forEach((tile, index) => {
    const place = { x: x + (index - 1) * 190, y, scale: 1.5 };
    follow(tile, () => (tile.moveInto(prize.parent!), Object.assign(tile, place)), 0.5);
    const meet = together(to(0.35, { x, y, scale: 0.7 }, sineInOut), to(0.35, { angle: 360 }));
    tile.run(
      wait(0.75),
      meet,
      call(() => tile.destroy()),
    );
  });
  showPicture(prize.need('prize'), `thing${kind}`);
  appear(prize, 1.05);
}
