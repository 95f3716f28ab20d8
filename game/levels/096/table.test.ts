import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { seedRandom } from '../../../engine';
import { layouts } from './layouts';
import { Table } from './table';
import { isCovered, type Tile } from './tiles';

const [first, second] = layouts;

beforeEach(() => seedRandom(7));
afterEach(() => seedRandom(null));

/** Tiles side by side, of these kinds. */
function row(...kinds: number[]): Table {
  const tiles = kinds.map((_, ID) => ({ ID, level: 1, pos: { x: ID * 4, y: 0 }, lasts: [] }));
  const table = new Table({ tiles, kinds: [kinds.length], middle: [0, 0] });
  table.tiles.forEach((tile, index) => (tile.kind = kinds[index]!));
  return table;
}
const kindsOf = (tiles: readonly Tile[]): number[] => tiles.map(({ kind }) => kind);
const takeAll = (table: Table): void => table.tiles.forEach((tile) => table.take(tile));

it('reads boards on which a tile is covered by all that overlap it from higher layers', () => {
  const SIZE = 4;
  for (const { tiles } of layouts) {
    for (const { ID, level, pos, lasts } of tiles) {
      const over = tiles.filter((one) => one.level > level && Math.abs(one.pos.x - pos.x) < SIZE && Math.abs(one.pos.y - pos.y) < SIZE);
      expect(new Set(lasts), `tile ${ID}`).toEqual(new Set(over.map((one) => one.ID)));
    }
  }
});

it('deals every board so that it can be cleared, with its number of each kind', () => {
  for (const layout of [first, second]) {
    const table = new Table(layout);
    expect(layout.kinds.map((_, kind) => table.tiles.filter((tile) => tile.kind === kind).length)).toEqual(layout.kinds);
    for (const tile of table.tiles) {
      expect(table.canTake(tile)).toBe(true);
      table.take(tile);
    }
    expect(table.left).toEqual([]);
  }
});

describe('the bar', () => {
  it('puts a tile beside its like', () => {
    const table = row(0, 1, 2, 0);
    takeAll(table);
    expect(kindsOf(table.bar)).toEqual([0, 0, 1, 2]);
  });

  it('lets three of a kind go before it counts as full', () => {
    const table = row(0, 0, 1, 1, 2, 3, 0);
    takeAll(table);
    expect(kindsOf(table.bar)).toEqual([1, 1, 2, 3]);
    expect(table.isFull).toBe(false);
  });

  it('is full with seven tiles, and takes one more in its eighth place', () => {
    const table = row(0, 1, 2, 3, 4, 5, 6, 7);
    table.tiles.slice(0, 7).forEach((tile) => table.take(tile));
    expect(table.canTake(table.tiles[7]!)).toBe(false);
    table.slots = 8;
    expect(table.canTake(table.tiles[7]!)).toBe(true);
  });
});

describe('the helpers', () => {
  it('undo covers again what the tile lay on, and needs a tile that is still there', () => {
    const table = new Table(first);
    const over = table.tiles.find(({ above }) => above.length === 0)!;
    const under = table.tiles.find(({ above }) => above.includes(over))!;
    table.take(over);
    expect(isCovered(under)).toBe(false);
    expect(table.undo()).toBe(over);
    expect(isCovered(under)).toBe(true);
    expect(table.undo()).toBeNull();
  });

  it('undo brings a tile back to the side, though others came there meanwhile', () => {
    const table = row(0, 1, 2, 3, 4, 5);
    takeAll(table);
    const [tile] = table.makeRoom();
    table.take(tile!);
    table.makeRoom();
    table.take(tile!);
    table.undo();
    expect(new Set(table.aside.map(({ place }) => place)).size).toBe(table.aside.length);
  });

  it('a shuffle keeps the numbers of each kind, and the board can still be cleared', () => {
    const table = new Table(second);
    for (const tile of table.tiles.slice(0, 40)) table.take(tile);
    table.makeRoom();
    const before = kindsOf(table.left).sort();
    table.shuffle();
    expect(kindsOf(table.left).sort()).toEqual(before);
    for (const tile of table.tiles) if (tile.state !== 'bar') table.take(tile);
    expect(table.left).toEqual([]);
  });

  it('find the third tile for two in the bar, also under others', () => {
    const table = row(0, 1, 1, 2, 1, 0);
    expect(table.missing()).toBeUndefined();
    table.tiles.slice(0, 4).forEach((tile) => table.take(tile));
    expect(table.missing()).toBe(table.tiles[4]);
  });
});
