import { expect, it } from 'vitest';
import { node, type Node } from '../../../engine';
import { box, drag, openLevel } from '../storage/little-level';
import { AreaCounter } from './area-counter';
import { levelDetectPutItem } from './level-detect-put-item';

const placeOf = ({ x, y }: Node): number[] => [Math.round(x), Math.round(y)];

it.each([
  ['close to it', [199, 0], 1],
  ['not quite close enough', [200, 0], 0],
] as const)('finds its slot when it is let go %s', (_, letGoAt, count) => {
  const map = openLevel({
    things: [box('lid', [-300, 0])],
    places: [box('lid', [150, 0]), box('spare', [0, 300])],
    kinds: () => ({ lid: { item: levelDetectPutItem } }),
  });
  drag(map.showItemNode.child('lid')!, letGoAt);
  expect(map.itemNumCur).toBe(count);
});

it('finds its slot from anywhere on its plate, which is garnished once everything is there', () => {
  const map = openLevel({
    things: [box('prawn', [-500, 0]), box('lemon', [-500, 200])],
    places: [box('prawn', [130, 0]), box('lemon', [270, 0]), node('plate', { at: [200, 0], size: [300, 200] }, [node('garnish')])],
    kinds: ({ hideItemNode }) => {
      const plate = hideItemNode.child('plate')!;
      const counter = AreaCounter.on(plate);
      counter.onMaxNum();
      counter.onMaxNum();
      const kind = { item: levelDetectPutItem, data: { detectNode: plate } };
      return { prawn: kind, lemon: kind };
    },
  });
  const [prawn, lemon] = ['prawn', 'lemon'].map((name) => map.showItemNode.child(name)) as [Node, Node];
  const garnish = map.hideItemNode.find('plate/garnish')!;

  drag(prawn, [340, 90]);
  expect(placeOf(prawn)).toEqual([130, 0]);
  // Put there twice, it is still one thing.
  drag(prawn, [60, 0]);
  expect([map.itemNumCur, garnish.active]).toEqual([1, false]);
  drag(lemon, [351, 0]);
  expect([map.itemNumCur, garnish.active]).toEqual([1, false]);
  drag(lemon, [340, 0]);
  expect([map.itemNumCur, garnish.active]).toEqual([2, true]);
});
