import first from '../../resources/data/level96/level1.json';
import second from '../../resources/data/level96/level2.json';

/** A tile as a file describes it. */
export interface TileRecord {
  ID: number;
  /** 1 lies at the bottom. */
  level: number;
  /** Its middle, in quarters of a tile. */
  pos: { x: number; y: number };
  /** Where it is drawn instead, in the files' pixels: piles are lower than the rules make them. */
  realPos?: { x: number; y: number } | null;
  /** The tiles that lie over it. */
  lasts: readonly number[];
}

/** A board, and how many tiles it has of each kind. */
export interface Layout {
  tiles: readonly TileRecord[];
  kinds: readonly number[];
  /** The middle of all, in quarters of a tile. */
  middle: readonly [x: number, y: number];
}

export const layouts: readonly [Layout, Layout] = [
  { tiles: Object.values(first), kinds: [6, 6, 6], middle: [0, 1] },
  { tiles: Object.values(second), kinds: [12, 12, 12, 12, 12, 12, 12, 12, 12, 12, 12, 15], middle: [1, 3] },
];
