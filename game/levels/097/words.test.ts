import { expect, it } from 'vitest';
import { COLUMNS, extend } from './chain';
import { words } from './word-texts';
import { cells, wayOf } from './words';

/** All ways through neighbouring cells that read like this. */
function waysFor(text: string, chain: readonly number[] = []): (readonly number[])[] {
  if (chain.length === text.length) return [chain];
  return cells.flatMap(({ letter }, cell) => {
    const longer = extend(chain, cell);
    return letter === text[chain.length] && longer.length > chain.length ? waysFor(text, longer) : [];
  });
}

it('lays each word into the grid in exactly one way, and leaves no cell over', () => {
  for (const word of words) expect.soft(waysFor(word.ft), word.en).toEqual([wayOf(word)]);
  expect(new Set(words.flatMap(wayOf)).size).toBe(cells.length);
});

it.each([
  ['begins anywhere', [], 5, [5]],
  ['goes on to a neighbour', [5], 6, [5, 6]],
  ['goes on downwards', [5], 5 + COLUMNS, [5, 5 + COLUMNS]],
  ['takes no slanting way', [5], 6 + COLUMNS, [5]],
  ['ends at the edge', [COLUMNS - 1], COLUMNS, [COLUMNS - 1]],
  ['takes the last step back', [5, 6, 7], 6, [5, 6]],
  ['never crosses itself', [1, 2, 2 + COLUMNS, 1 + COLUMNS], 1, [1, 2, 2 + COLUMNS, 1 + COLUMNS]],
])('a line %s', (_, chain, cell, longer) => expect(extend(chain, cell)).toEqual(longer));
