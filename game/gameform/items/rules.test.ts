import { expect, it } from 'vitest';
import { node, part, type Node, type NodeSpec, type Place, type Props } from '../../../engine';
import { box, drag, openLevel, pass } from '../storage/little-level';
import type { StorageMap } from '../storage/storage-map';
import { AreaCounter } from './area-counter';
import { Cover } from './cover';
import { centreIn, within } from './fits';
import { levelPutItem } from './level-put-item';

const thing = (name: string, at: Place, rules: Props<levelPutItem> = {}): NodeSpec =>
  node(name, { id: name, at, size: [100, 100], with: [part(levelPutItem, rules)] });

const look = (map: StorageMap, name: string): Node => map.view.find(name)!;

it.each([
  ['anywhere on its place', {}, 99, 100],
  ['with its middle in it', { fits: centreIn() }, 49, 51],
  ['in the middle of it', { fits: centreIn(0.5) }, 24, 26],
  ['close to its middle', { fits: within(30) }, 29, 31],
  ['anywhere on a tray', { anywhereOn: '#tray' }, 149, 151],
] as const)('has to be let go %s', (_, rules, near, far) => {
  const map = openLevel({
    things: [thing('cup', [-300, 0], rules)],
    places: [box('cup', [200, 0]), node('tray', { id: 'tray', at: [200, 0], size: [300, 100] })],
  });
  const cup = look(map, 'cup');
  drag(cup, [200 + far, 0]);
  expect(map.itemNumCur).toBe(0);
  drag(cup, [200 + near, 0]);
  expect([map.itemNumCur, cup.x]).toEqual([1, 200]);
});

it('completes a plate, which is garnished once everything is there', () => {
  const plate = node('plate', { id: 'plate', at: [200, 0], size: [300, 200], with: [part(AreaCounter)] }, [node('garnish')]);
  const map = openLevel({
    things: [thing('prawn', [-500, 0], { anywhereOn: '#plate' }), thing('lemon', [-500, 200], { anywhereOn: '#plate' })],
    places: [plate, box('prawn', [130, 0]), box('lemon', [270, 0])],
  });
  const garnish = look(map, 'garnish');
  drag(look(map, 'prawn'), [340, 90]);
  // Put there twice, it is still one thing.
  drag(look(map, 'prawn'), [60, 0]);
  expect([map.itemNumCur, garnish.active]).toEqual([1, false]);
  drag(look(map, 'lemon'), [340, 0]);
  expect([map.itemNumCur, garnish.active]).toEqual([2, true]);
});

it('waits for what comes before it, and until it may', () => {
  let isOpen = false;
  const map = openLevel({
    things: [
      thing('sheet', [-300, 0], { before: ['#blanket'] }),
      thing('blanket', [-300, 150]),
      thing('cat', [-300, -150], { after: ['#sheet', '#blanket'], when: () => isOpen }),
    ],
    places: ['sheet', 'blanket', 'cat'].map((name, index) => box(name, [200, index * 120 - 120])),
  });
  const tryToPlace = (name: string): number => {
    drag(look(map, name), [200, ['sheet', 'blanket', 'cat'].indexOf(name) * 120 - 120]);
    return map.itemNumCur;
  };
  expect([tryToPlace('blanket'), tryToPlace('sheet')]).toEqual([1, 1]);
  drag(look(map, 'blanket'), [-300, 150]);
  expect([tryToPlace('sheet'), tryToPlace('cat'), tryToPlace('blanket'), tryToPlace('cat')]).toEqual([1, 1, 2, 2]);
  isOpen = true;
  expect(tryToPlace('cat')).toBe(3);
});

it('goes back to where it was taken from when a shut door is in its way', () => {
  const door = node('door', { id: 'door', at: [200, 0], size: [120, 300], with: [part(Cover)] });
  const map = openLevel({
    things: [thing('cup', [-300, 0], { behind: ['#door'] })],
    places: [box('cup', [200, 0]), door],
  });
  const cup = look(map, 'cup');
  drag(cup, [-100, 50]);
  drag(cup, [200, 0]);
  expect([map.itemNumCur, cup.x, cup.y]).toEqual([0, -100, 50]);
  look(map, 'door').getComponent(Cover)!.isOpen = true;
  drag(cup, [200, 0]);
  expect(map.itemNumCur).toBe(1);
});

it('goes home from anywhere but where it may lie', () => {
  const map = openLevel({
    things: [thing('pillow', [-300, 0], { goesHome: true, rests: ['#rug'] })],
    places: [node('rug', { at: [0, -200], size: [600, 100] })],
  });
  const pillow = look(map, 'pillow');
  // It lies on its lower edge.
  drag(pillow, [100, -150]);
  expect([pillow.x, pillow.y]).toEqual([100, -150]);
  drag(pillow, [100, -90]);
  expect([pillow.x, pillow.y]).toEqual([-300, 0]);
});

it('stays the mirror image that it is', () => {
  const map = openLevel({ things: [thing('sock', [-300, 0], { goesHome: true })], places: [box('sock', [200, 0])] });
  const sock = look(map, 'sock');
  sock.scaleX = -1;
  drag(sock, [0, 200]);
  pass(1);
  expect([sock.x, sock.scaleX, sock.scaleY]).toEqual([-300, -1, 1]);
});

it('is carried along by what it moves into', () => {
  const map = openLevel({
    things: [thing('bag', [0, 0]), thing('key', [-300, 0], { into: '#bag', fixed: true })],
    places: [box('key', [30, 0])],
  });
  const key = look(map, 'key');
  drag(key, [30, 0]);
  drag(look(map, 'bag'), [0, 200]);
  expect([key.worldPosition.x - 667, key.worldPosition.y - 375]).toEqual([30, 200]);
});

it('is shown by its place, or gone in a bin that takes more', () => {
  const placed: string[] = [];
  const then = (place: Node) => void placed.push(place.name);
  const map = openLevel({
    things: [
      thing('dress', [-300, 0], { swaps: true, then }),
      thing('peel', [-300, 150], { bin: '#bin', then }),
      thing('peel', [-300, -150], { bin: '#bin', then }),
    ],
    places: [box('dress', [200, 0]), node('bin', { id: 'bin', at: [200, 150], size: [100, 100] })],
  });
  const places = map.hideItemNode.children;
  const things = map.showItemNode.children;
  drag(things[0]!, [200, 0]);
  drag(things[1]!, [200, 150]);
  drag(things[2]!, [200, 150]);
  pass(0.4);
  expect([placed, places[0]!.active, things.some(({ active }) => active)]).toEqual([['dress', 'bin', 'bin'], true, false]);
});

it('stays under what stands on it', () => {
  const map = openLevel({
    things: [thing('plate', [-300, 0], { under: ['#cake'] }), thing('cake', [-300, 150])],
    places: [box('plate', [200, 0]), box('cake', [200, 100])],
  });
  const plate = look(map, 'plate');
  for (const [name, y] of [
    ['plate', 0],
    ['cake', 100],
    ['plate', -200],
  ] as const)
    drag(look(map, name), [200, y]);
  expect([plate.y, map.itemNumCur]).toEqual([0, 2]);
  drag(look(map, 'cake'), [-300, 150]);
  drag(plate, [200, -200]);
  expect([plate.y, map.itemNumCur]).toEqual([-200, 0]);
});
