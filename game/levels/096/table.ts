import { deal } from './deal';
import type { Layout } from './layouts';
import { isCovered, layOut, type Tile } from './tiles';

const SLOTS = 7;
const SET = 3;

/** The rules: what lies on the board, what stands in the bar, and what was put aside. */
export class Table {
  /** How many tiles the bar holds. */
  slots = SLOTS;
  bar: readonly Tile[] = [];
  aside: readonly Tile[] = [];
  /** All tiles, in an order in which the board can be cleared. */
  tiles: readonly Tile[];
  private last: Tile | null = null;

  constructor({ tiles, kinds }: Layout) {
    this.tiles = deal(layOut(tiles), kinds);
  }

  get left(): readonly Tile[] {
    return this.tiles.filter(({ state }) => state !== 'gone');
  }

  get isFull(): boolean {
    return this.bar.length >= this.slots;
  }

  canTake(tile: Tile): boolean {
    return !this.isFull && (tile.state === 'board' || tile.state === 'aside') && !isCovered(tile);
  }

  /** Into the bar, beside its like. The answer is the three that leave it together, if there are three now. */
  take(tile: Tile): readonly Tile[] {
    this.aside = this.aside.filter((one) => one !== tile);
    tile.from = tile.state === 'aside' ? 'aside' : 'board';
    tile.state = 'bar';
    this.last = tile;
    const like = this.bar.filter(({ kind }) => kind === tile.kind);
    const behind = this.bar.indexOf(like[like.length - 1] ?? this.bar[this.bar.length - 1]!) + 1;
    this.bar = [...this.bar.slice(0, behind), tile, ...this.bar.slice(behind)];
    const alike = [...like, tile];
    if (alike.length < SET) return [];
    for (const one of alike) one.state = 'gone';
    this.bar = this.bar.filter(({ state }) => state === 'bar');
    return alike;
  }

  /** The last tile goes back to where it came from, unless it has left the bar meanwhile. */
  undo(): Tile | null {
    const { last } = this;
    if (last?.state !== 'bar') return null;
    this.bar = this.bar.filter((tile) => tile !== last);
    if (last.from === 'aside') this.putAside(last);
    else last.state = 'board';
    return last;
  }

  /** The first three make room. */
  makeRoom(): readonly Tile[] {
    const moved = this.bar.slice(0, SET);
    this.bar = this.bar.slice(SET);
    for (const tile of moved) this.putAside(tile);
    return moved;
  }

  /** The kinds on the board change places, and again there is a way to clear it. */
  shuffle(): readonly Tile[] {
    const board = this.tiles.filter(({ state }) => state === 'board');
    const elsewhere = [...this.bar, ...this.aside];
    const counts = (tiles: readonly Tile[]): number[] => {
      const kinds = Array.from({ length: Math.max(...this.tiles.map(({ kind }) => kind)) + 1 }, () => 0);
      for (const { kind } of tiles) kinds[kind]! += 1;
      return kinds;
    };
    const way = deal(board, counts(board), counts(elsewhere));
    this.tiles = [...elsewhere, ...way];
    return way;
  }

  /** The third one for two that wait in the bar, wherever it lies. */
  missing(): Tile | undefined {
    const pair = this.bar.find((tile, index) => this.bar[index + 1]?.kind === tile.kind);
    return pair && this.tiles.find(({ kind, state }) => kind === pair.kind && (state === 'board' || state === 'aside'));
  }

  /** Tiles that can be taken now and make three of a kind, with those that wait in the bar. */
  ready(): readonly Tile[] {
    const free = this.left.filter((tile) => this.canTake(tile));
    const sets = free.map(({ kind }) => {
      const missing = SET - this.bar.filter((tile) => tile.kind === kind).length;
      const alike = free.filter((tile) => tile.kind === kind);
      return alike.length < missing || this.bar.length + missing > this.slots ? [] : alike.slice(0, missing);
    });
    return sets.filter(({ length }) => length > 0).sort((a, b) => a.length - b.length)[0] ?? [];
  }

  private putAside(tile: Tile): void {
    tile.place = 0;
    while (this.aside.some(({ place }) => place === tile.place)) tile.place += 1;
    tile.state = 'aside';
    this.aside = [...this.aside, tile];
  }
}
