import { expect, it } from 'vitest';
import { Node, node, part, scenes, type NodeSpec } from '../../../engine';
import { box, drag, letGo, moveTo, openLevel, pass, press } from '../storage/little-level';
import type { StorageMap } from '../storage/storage-map';
import { nearest } from './fits';
import { callFor, levelDropItem } from './level-drop-item';
import { levelPutItem } from './level-put-item';
import { poseOf } from './pose';

const thing = (map: StorageMap, name: string): Node => map.showItemNode.child(name)!;
const placeOf = ({ x, y }: Node): number[] => [Math.round(x), Math.round(y)];

it.each([
  ['the first free place that it touches', [110, 0], [50, 0]],
  ['the next one when that is taken', [110, 0], [150, 0], true],
  ['none when it only meets the edge', [-50, 0], [-50, 0]],
] as const)('snaps onto %s', (_, letGoAt, endsAt, isTaken?: boolean) => {
  const map = openLevel({ things: [box('cup', [-300, 0])], places: [box('cup', [50, 0]), box('cup', [150, 0])] });
  map.hideItemNode.children[0]!.lock = isTaken ?? false;
  drag(thing(map, 'cup'), letGoAt);
  expect(placeOf(thing(map, 'cup'))).toEqual(endsAt);
  expect(map.itemNumCur).toBe(endsAt[0] === letGoAt[0] ? 0 : 1);
});

it('lies on its place also when the places hang elsewhere than the things', () => {
  const map = openLevel({ things: [box('cup', [-300, 0])], places: [box('cup', [50, 0])] });
  map.hideItemNode.x = 100;
  drag(thing(map, 'cup'), [150, 0]);
  expect(placeOf(thing(map, 'cup'))).toEqual([150, 0]);
});

it('takes the nearest free place where several are near enough', () => {
  const places = [box('cup', [0, 0]), box('cup', [60, 0]), box('cup', [120, 0])];
  const map = openLevel({ things: [box('cup', [-300, 0])], places });
  const cup = thing(map, 'cup');
  cup.getComponent(levelPutItem)!.fits = nearest(150);
  drag(cup, [70, 10]);
  expect(placeOf(cup)).toEqual([60, 0]);
  map.hideItemNode.children[1]!.lock = true;
  drag(cup, [110, 0]);
  expect(placeOf(cup)).toEqual([120, 0]);
});

it('gives its place free while it is lifted', () => {
  const map = openLevel({ things: [box('cup', [-300, 0])], places: [box('cup', [50, 0])] });
  drag(thing(map, 'cup'), [50, 0]);
  press(thing(map, 'cup'));
  expect([map.itemNumCur, map.hideItemNode.children[0]!.lock]).toEqual([0, false]);
  letGo([50, 0]);
  expect([map.itemNumCur, map.hideItemNode.children[0]!.lock]).toEqual([1, true]);
});

it('stands upright over the area, leans where nothing takes it, and lies as before elsewhere', () => {
  const map = openLevel({ things: [box('cup', [-300, 0], [], 40)], places: [box('cup', [150, 150])] });
  const cup = thing(map, 'cup');
  press(cup);
  moveTo([-100, -100]);
  expect([cup.angle, cup.scale]).toEqual([0, 1.2]);
  letGo([-100, -100]);
  expect([Math.abs(cup.angle), cup.scale]).toEqual([15, 1]);
  drag(cup, [-400, 0]);
  expect(cup.angle).toBe(40);
});

it('goes home when it must not lie about', () => {
  const map = openLevel({
    things: [box('cup', [-300, 0], [], 40)],
    places: [box('cup', [150, 150])],
    kinds: () => ({ cup: { item: levelPutItem, rules: { goesHome: true } } }),
  });
  drag(thing(map, 'cup'), [-100, -100]);
  expect([...placeOf(thing(map, 'cup')), thing(map, 'cup').angle]).toEqual([-300, 0, 40]);
});

it('shakes its head where it may not stand yet, as soon as it lies there', () => {
  const map = openLevel({
    things: [box('cup', [-300, 0])],
    places: [box('cup', [150, 0])],
    kinds: () => ({ cup: { item: levelPutItem, rules: { when: () => false } } }),
  });
  const cup = thing(map, 'cup');
  drag(cup, [150, 0]);
  pass(0.3);
  const leans = [1, 2, 3, 4].map(() => {
    pass(0.05);
    return Math.round(poseOf(cup).angle - cup.angle);
  });
  expect(new Set(leans).size).toBeGreaterThan(2);
});

it('comes back into reach from beyond the edge, from under a button and from behind what stays there', () => {
  const map = openLevel({ things: [box('cup', [-300, 0])], places: [box('cup', [150, 150])] });
  for (const [parent, x, y] of [
    [scenes.root, 60, 700],
    [map.view, 300, -200],
  ] as const) {
    const cover = new Node('cover');
    cover.setSize(100, 100);
    cover.position = { x, y };
    cover.events.on('touchstart', () => {});
    parent.addChild(cover);
  }
  const cup = thing(map, 'cup');
  for (const place of [
    [-607, 325],
    [900, 0],
    [0, -500],
    [300, -200],
  ] as const) {
    drag(cup, place);
    press(cup);
    expect(cup.scale).toBe(1.2);
    letGo([-300, 0]);
  }
});

it('goes home from behind something large, unless that can be taken away', () => {
  const map = openLevel({ things: [box('cup', [-300, 0])], places: [box('cup', [-300, 250])] });
  const [open, lid] = [new Node('open'), new Node('lid')];
  lid.setSize(700, 700);
  lid.events.on('touchstart', () => {});
  open.x = 400;
  open.addChild(lid);
  map.view.addChild(open);
  const cup = thing(map, 'cup');
  // From its place: there it would look as if it were in.
  drag(cup, [-300, 250]);
  drag(cup, [400, 0]);
  expect(placeOf(cup)).toEqual([-300, 0]);
  open.isDraggable = true;
  drag(cup, [400, 0]);
  expect(placeOf(cup)).toEqual([400, 0]);
});

it('lets a container in only with all its parts, and takes them along', () => {
  const holder = (name: string, children: NodeSpec[]) => node(name, {}, children);
  const inside = [
    holder('showItemNode', [box('pen', [0, -200]), box('pen', [0, 250])]),
    holder('hideItemNode', [box('pen', [-60, 0]), box('pen', [60, 0])]),
    node('areaNode', { size: [300, 100] }),
  ];
  const map = openLevel({ things: [box('comb1', [-300, 0], inside)], places: [box('comb1', [100, 0])] });
  const container = thing(map, 'comb1');
  const [pen, other] = map.view.children.filter(({ name }) => name === 'pen') as [Node, Node];

  drag(pen, [-360, 0]);
  drag(other, [-500, 200]);
  drag(container, [100, 0]);
  expect([map.itemNumCur, ...placeOf(other)]).toEqual([0, -500, 200]);

  const seat = container.child('hideItemNode')!.children[1]!;
  const { x, y } = seat.worldPosition;
  drag(other, [x - 667, y - 375]);
  drag(container, [100, 0]);
  expect(map.itemNumCur).toBe(1);
  expect(pen.isBelow(container) && other.isBelow(container)).toBe(true);
});

it.each([
  [[1, 2, 3], 3],
  [[2, 1], 1],
  [[2, 1, 2], 2],
  [[1, 2, 1], 2],
])('counts things in their order: %j gives %i', (order, count) => {
  const numbers = [1, 2, 3];
  const map = openLevel({
    things: numbers.map((n) => box(`order${n}`, [n * 120 - 500, -200])),
    places: numbers.map((n) => box(`order${n}`, [n * 120 - 240, 0])),
  });
  for (const n of order) drag(thing(map, `order${n}`), [n * 120 - 240, 0]);
  expect(map.itemNumCur).toBe(count);
});

it.each([
  ['the right edge', [617, 0], [717, 0]],
  ['the right edge when it is over two', [650, 350], [717, 350]],
  ['the left edge', [-660, 0], [-717, 0]],
  ['the bottom', [0, -340], [0, -425]],
  ['no edge', [600, 0], [600, 0]],
] as const)('is thrown over %s', (_, letGoAt, endsAt) => {
  const map = openLevel({ rubbish: [box('peel', [0, 0])] });
  const peel = map.dropItemNode.child('peel')!;
  drag(peel, letGoAt);
  pass(0.3);
  expect([...placeOf(peel), map.itemNumCur]).toEqual([...endsAt, endsAt[0] === letGoAt[0] && endsAt[1] === letGoAt[1] ? 0 : 1]);
});

it('lights up the nearer side for whoever has forgotten it, and both while it is held', () => {
  const map = openLevel({ rubbish: [box('peel', [300, 0])] });
  const peel = map.dropItemNode.child('peel')!;
  const lights = () => map.view.children.filter(({ name }) => name === 'wayOut').map(({ x }) => Math.sign(x));
  callFor(peel);
  expect(lights()).toEqual([1]);
  pass(1.3);
  expect(lights()).toEqual([]);
  press(peel);
  expect(lights()).toEqual([-1, 1]);
  letGo([300, 0]);
  expect(lights()).toEqual([]);
});

it('falls into a bin that stands well inside the screen', () => {
  const bin = node('bin', { id: 'bin', at: [400, 0], size: [100, 100] });
  const peel = node('peel', { size: [40, 40], with: [part(levelDropItem, { bin: '#bin' })] });
  const map = openLevel({ places: [bin], rubbish: [peel] });
  const [thrown] = map.dropItemNode.children;
  drag(thrown!, [440, 40]);
  pass(0.4);
  expect([map.itemNumCur, thrown!.active]).toEqual([1, false]);
});
