import { expect, it, vi } from 'vitest';
import { BDictionary } from '../utilities/b-dictionary';
import { MathUtils } from './math-utils';
import { pathfinding } from './pathfinding';

it.each([
  [[1, 0], 0],
  [[1, 1], 45],
  [[0, 1], 90],
  [[-1, 1], 135],
  [[-1, 0], 180],
  [[-1, -1], 225],
  [[0, -1], 270],
  [[1, -1], 315],
])('sees %j in the direction of %i degrees', ([x, y], degrees) => {
  expect(MathUtils.getAngleTwoPoint({ x: 0, y: 0 }, { x: x!, y: y! })).toBeCloseTo(degrees);
});

it('cuts numbers towards zero, and lets things that only touch pass each other', () => {
  expect([MathUtils.exactCount(3.789, 2), MathUtils.exactCount(-3.789, 2)]).toEqual([3.78, -3.78]);
  const rect = { x: 0, y: 0, width: 10, height: 10, w: 10, h: 10 };
  expect(MathUtils.rectCollision(rect, { ...rect, x: 10 })).toBe(false);
  expect([15, 14].map((x) => MathUtils.detectCollision(rect, { x, y: 5, r: 5 }))).toEqual([false, true]);
});

it('finds the shortest way, of equal ones the first', () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const graph = new pathfinding(4, [
    [0, 1],
    [0, 2],
    [1, 3],
    [2, 3],
    [3, 9],
  ]);
  expect(graph.find_path(0, 3)).toEqual([0, 1, 3]);
  expect(graph.find_path(0, 9)).toEqual([0, 1, 3, 9]);
  expect(graph.find_path(2, 2)).toEqual([]);
  expect(new pathfinding(2, []).find_path(0, 1)).toBeUndefined();
});

it('lists whole numbers by size, and other keys in the order of their first coming', () => {
  const dictionary = new BDictionary<object>();
  for (const key of ['b', 'a', '10', 2, 'b']) dictionary.set(key, { key });
  expect([dictionary.size, dictionary.keys()]).toEqual([4, ['2', '10', 'b', 'a']]);
  expect([dictionary.remove('c'), dictionary.remove('b'), dictionary.has('toString')]).toEqual([false, true, false]);
  expect([dictionary.clone(), dictionary.depthClone()].map((copy) => copy.get('a') === dictionary.get('a'))).toEqual([true, false]);
});
