import { expect, it } from 'vitest';
import type { Node } from '../../../engine';
import { drag, openScene, pass } from '../../gameform/storage/little-level';
import { levelMap55 } from './map';
import { level55 } from './scene';
import { FIRST_OUT } from './things';
import { WideView } from './wide-view';

/** With the wall clean already. */
function open() {
  const map = openScene(level55, levelMap55, 55);
  // Without pictures nothing has a size.
  for (const one of [...map.hideItemNode.children, ...map.showItemNode.children]) one.setSize(20, 20);
  map.willShow({});
  map.onShow();
  pass(1.1);
  for (let step = 0; step < 2; step++) map.report(map.progress.due[0]!, { x: 0, y: 0 });
  pass(1);
  const at = ({ worldPosition }: Node) => {
    const { x, y } = map.node.toLocal(worldPosition);
    return [x, y] as const;
  };
  const takeOut = (): Node => {
    drag(map.boxNode, at(map.boxNode));
    pass(0.4);
    return map.showItemNode.children.at(-1)!;
  };
  const putAway = (thing: Node): void => {
    drag(thing, at(map.hideItemNode.children.find(({ name, lock }) => name === thing.name && !lock)!));
    pass(0.4);
  };
  return { map, at, takeOut, putAway };
}

it('gives out what the kitchen is made of, and the rest only when that is fitted', () => {
  const { map, takeOut, putAway } = open();
  const parts = FIRST_OUT.map(takeOut);
  expect(parts.map(({ name }) => name)).toEqual(FIRST_OUT);
  pass(1);
  const { x } = map.boxNode;
  for (const part of parts) {
    expect(map.boxNode.x).toBe(x);
    putAway(part);
  }
  pass(1.1);
  expect(map.boxNode.x).toBeGreaterThan(x);
  expect(takeOut().tss!.isPutOver).toBe(false);
});

it('wants dishes washed, and then keeps them for good', () => {
  const { map, at, takeOut, putAway } = open();
  for (const part of FIRST_OUT.map(takeOut)) putAway(part);
  pass(1.1);
  let dish = takeOut();
  while (dish.name !== '盘子') dish = takeOut();
  putAway(dish);
  expect(dish.tss!.isPutOver).toBe(false);
  drag(dish, at(map.shuiLiuNode));
  putAway(dish);
  const { position } = dish;
  drag(dish, [0, 0]);
  expect([dish.tss!.isPutOver, dish.position]).toEqual([true, position]);
});

it('shows its other end after a swipe over free space or over what is in its place, not after a drag, and takes along what lies about', () => {
  const { map, at, takeOut, putAway } = open();
  const wide = map.node.getComponent(WideView)!;
  const part = takeOut();
  drag(part, [-200, 0]);
  expect(wide.isAway).toBe(false);
  putAway(part);
  const left = takeOut();
  drag(left, [-600, -250]);
  drag(part, [-600, 0]);
  pass(0.6);
  expect([wide.isAway, map.view.x]).toEqual([true, -300]);
  pass(0.4);
  expect(at(left)[0]).toBeGreaterThan(-667);
});
