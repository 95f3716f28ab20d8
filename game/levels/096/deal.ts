import { anyOf } from '../../../engine/time/random';
import type { Tile } from './tiles';

/** Tiles that wait in the bar while a board is dealt. One more always finds room, and then the third of a kind. */
const MOST_WAITING = 4;

/**
 * Gives the tiles on a board their kinds, as if somebody had cleared it and it was filled backwards: whatever chance
 * brings, there is a way to win. `left` says how many of each kind there are, `waiting` how many of it wait in the bar.
 * The answer is that way.
 */
export function deal(board: readonly Tile[], left: readonly number[], waiting: readonly number[] = left.map(() => 0)): Tile[] {
  const pool = [...left];
  const bar = waiting.map((count) => count % 3);
  const way: Tile[] = [];
  const rest = new Set(board);
  while (rest.size > 0) {
    const free = [...rest].filter(({ above }) => !above.some((other) => rest.has(other)));
    const tile = anyOf(free);
    tile.kind = next(pool, bar);
    pool[tile.kind]! -= 1;
    bar[tile.kind] = (bar[tile.kind]! + 1) % 3;
    rest.delete(tile);
    way.push(tile);
  }
  return way;
}

function next(pool: readonly number[], bar: readonly number[]): number {
  const waiting = bar.reduce((sum, count) => sum + count, 0);
  const kinds = pool.flatMap((count, kind) => (count > 0 ? [kind] : []));
  const having = (count: number): number[] => kinds.filter((kind) => bar[kind] === count);
  const choices = waiting < MOST_WAITING ? kinds : waiting === MOST_WAITING ? [...having(1), ...having(2)] : having(2);
  return anyOf(choices.length > 0 ? choices : kinds);
}
