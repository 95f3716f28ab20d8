import type { TileRecord } from './layouts';

/** Where a tile is seen: its layer, and its middle in quarters of a tile. */
export type Spot = readonly [layer: number, x: number, y: number];

export interface Tile {
  readonly spot: Spot;
  /** Those that lie over it. */
  readonly above: readonly Tile[];
  kind: number;
  state: 'board' | 'bar' | 'aside' | 'gone';
  /** Where it was before it came into the bar. */
  from: 'board' | 'aside';
  /** Its place among those that were put aside. */
  place: number;
}

/** A quarter of a tile, in the files' pixels. */
const QUARTER = { x: 22, y: 25.5 };

const spotOf = ({ level, pos, realPos }: TileRecord): Spot =>
  realPos ? [level, realPos.x / QUARTER.x, realPos.y / QUARTER.y] : [level, pos.x, pos.y];

/** A board whose tiles have no kinds yet. */
export function layOut(records: readonly TileRecord[]): Tile[] {
  const tiles = new Map(
    records.map((record): [number, Tile & { above: Tile[] }] => [
      record.ID,
      { spot: spotOf(record), above: [], kind: -1, state: 'board', from: 'board', place: -1 },
    ]),
  );
  for (const { ID, lasts } of records) tiles.get(ID)!.above.push(...lasts.map((over) => tiles.get(over)!));
  return [...tiles.values()];
}

export const isCovered = (tile: Tile): boolean => tile.state === 'board' && tile.above.some(({ state }) => state === 'board');
