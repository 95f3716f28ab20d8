import type { Spot } from './layouts';

export interface Tile {
  readonly spot: Spot;
  /** Those of higher layers that lie over it, and those that it lies over itself. */
  readonly above: readonly Tile[];
  kind: number;
  state: 'board' | 'bar' | 'aside' | 'gone';
  /** Where it was before it came into the bar. */
  from: 'board' | 'aside';
  /** Its place among those that were put aside. */
  place: number;
}

/** So many quarters wide and high. */
const SIZE = 4;

const covers = ([over, x, y]: Spot, [under, otherX, otherY]: Spot): boolean =>
  over > under && Math.abs(x - otherX) < SIZE && Math.abs(y - otherY) < SIZE;

/** A board whose tiles have no kinds yet. */
export function layOut(spots: readonly Spot[]): Tile[] {
  const tiles = spots.map((spot): Tile & { above: Tile[] } => ({ spot, above: [], kind: -1, state: 'board', from: 'board', place: -1 }));
  for (const tile of tiles) tile.above.push(...tiles.filter(({ spot }) => covers(spot, tile.spot)));
  return tiles;
}

export const isCovered = (tile: Tile): boolean => tile.state === 'board' && tile.above.some(({ state }) => state === 'board');
