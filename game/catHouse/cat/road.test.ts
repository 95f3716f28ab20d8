import { expect, it } from 'vitest';
import { Node } from '../../../engine';
import { pathAlong } from './road';
import { Walk } from './walk';

/** A straight road of 320 units to the right, and back past a corner above it. */
const keys = [
  { value: [0, 0], motionPath: [[320, 0, 213, 0, 320, 0]] },
  { value: [320, 160], motionPath: [] },
] as const;

it('puts a point on every 16 units of road, from the first key to the second', () => {
  const path = pathAlong(keys);
  expect([path.length, path[0], path[20], path.at(-1)]).toEqual([1 + 20 + 10 + 1, { x: 0, y: 0 }, { x: 320, y: 0 }, { x: 320, y: 160 }]);
});

it('leads the cat along at an even pace, looking where it goes, and round again', () => {
  const node = new Node('cat');
  const walk = new Walk(node);
  const go = (seconds: number) => {
    for (let frame = 0; frame < seconds * 60; frame++) walk.update(1 / 60);
  };
  walk.begin(pathAlong(keys));
  go(2);
  expect([Math.round(node.x / 10), node.y, node.scaleX]).toEqual([20, 0, -1]);
  go(3.2);
  expect(node.y).toBeGreaterThan(100);
  go(2);
  expect([node.x < 250, node.scaleX]).toEqual([true, 1]);
});
