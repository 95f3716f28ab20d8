import { expect, it } from 'vitest';
import { touches, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { openScene, pass } from '../../gameform/storage/little-level';
import { levelMap24 } from './map';
import { level24 } from './scene';

function enter() {
  const map = openScene(level24, levelMap24, 24);
  // Pictures, and with them their sizes, are not there.
  for (const thing of map.showItemNode.children) thing.setSize(40, 40);
  for (const bin of map.bins) bin.setSize(160, 200);
  map.tailNode.setSize(60, 60);
  map.willShow({});
  map.onShow();
  pass(2);
  const drag = (thing: Node, onto: Node): void => {
    touches.press(1, thing.worldPosition);
    touches.move(1, onto.worldPosition);
    touches.lift(1, onto.worldPosition);
    pass(0.5);
  };
  const tap = (thing: Node, times: number): void => {
    for (; times > 0; times--) drag(thing, thing);
  };
  const [recycling, toxic, , other] = map.bins as [Node, Node, Node, Node];
  return {
    map,
    drag,
    tap,
    carton: map.showItemNode.need('carton'),
    lunchBox: map.showItemNode.need('lunchBox'),
    fish: map.showItemNode.need('fish'),
    recycling,
    toxic,
    other,
  };
}

type Room = ReturnType<typeof enter>;

it.each<[string, (room: Room) => void, number]>([
  ['an emptied carton', ({ drag, tap, carton, recycling }) => (tap(carton, 7), drag(carton, recycling)), 1],
  ['a carton that still holds something', ({ drag, tap, carton, recycling }) => (tap(carton, 5), drag(carton, recycling)), 0],
  ['a lunch box at its second touch', ({ drag, tap, lunchBox, other }) => (tap(lunchBox, 1), drag(lunchBox, other)), 1],
  ['a full lunch box', ({ drag, lunchBox, other }) => drag(lunchBox, other), 0],
  ['a fish', ({ drag, fish, toxic }) => drag(fish, toxic), 0],
])('%s in a bin', (_, play, right) => {
  const room = enter();
  play(room);
  pass(1);
  expect([room.map.itemNumCur, Lite.myGame.isLevelOver]).toEqual([right, right === 0]);
});

it('the cat comes at the second tap, goes when nobody feeds it, and can be called again for its fish', () => {
  const { map, tap, drag, fish } = enter();
  const lair = map.animNode.position;
  tap(map.tailNode, 2);
  pass(2.5);
  const out = map.animNode.position;
  expect(out.x).toBeGreaterThan(lair.x);
  pass(8);
  expect(map.animNode.position).toEqual(lair);
  tap(map.tailNode, 2);
  pass(2.5);
  drag(fish, map.animNode);
  expect([map.animNode.position, map.itemNumCur]).toEqual([out, 1]);
  pass(5);
  tap(map.tailNode, 2);
  pass(3);
  expect(map.animNode.position).toEqual(lair);
});

it('the cat takes its fish also where it hides, and eats it in the open', () => {
  const { map, drag, fish } = enter();
  const lair = map.animNode.position;
  drag(fish, map.animNode);
  pass(2);
  expect([map.itemNumCur, map.animNode.x > lair.x]).toEqual([1, true]);
  pass(5);
  expect([map.animNode.position, map.isCatOut]).toEqual([lair, false]);
});
