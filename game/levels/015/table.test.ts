import { expect, it } from 'vitest';
import { touches, type Node } from '../../../engine';
import { openScene, pass } from '../../gameform/storage/little-level';
import { levelMap15 } from './map';
import { level15 } from './scene';

/** Two cups, a pot and two cakes: the rest is plain. */
function lay() {
  const map = openScene(level15, levelMap15, 15);
  // Pictures, and with them their sizes, are not there.
  for (const thing of [...map.showItemNode.children, ...map.hideItemNode.children]) thing.setSize(90, 90);
  map.willShow({});
  map.onShow();
  pass(1.2);
  const put = (thing: Node, onto: Node): void => {
    touches.press(1, thing.worldPosition);
    touches.move(1, onto.worldPosition);
    touches.lift(1, onto.worldPosition);
    pass(0.5);
  };
  const place = (name: string): Node => map.hideItemNode.children.find((slot) => slot.name === name && !slot.lock)!;
  return { map, put, place };
}

const isFull = (cup: Node): boolean => cup.need('tea').active;

it('pours when both cups and the pot stand, one cup after the other, the left one first', () => {
  const { map, put, place } = lay();
  const { pot, cups } = map;
  const touchPot = (): void => {
    touches.press(1, pot.worldPosition);
    touches.lift(1, pot.worldPosition);
  };
  put(cups[0]!, place('cup'));
  put(pot, place('pot'));
  touchPot();
  pass(2);
  expect(cups.map(isFull)).toEqual([false, false]);
  put(cups[1]!, place('cup'));
  const left = cups.findIndex((cup) => cup.x < 0);
  const count = map.itemNumCur;
  touchPot();
  pass(0.8);
  touchPot();
  pass(1.2);
  expect([cups.map(isFull)[left], cups.map(isFull)[1 - left], map.itemNumCur]).toEqual([true, false, count + 1]);
  touchPot();
  pass(2);
  expect([cups.every(isFull), map.itemNumCur]).toEqual([true, count + 2]);
});

it('decorates each cake with one flower, which goes along with it', () => {
  const { map, put, place } = lay();
  const [one, other] = map.showItemNode.children.filter(({ name }) => name === 'flower') as [Node, Node];
  const [cake, second] = map.cakes as [Node, Node];
  const home = other.position;
  put(one, cake);
  put(other, cake);
  expect([one.isBelow(cake), other.position, map.itemNumCur]).toEqual([true, home, 1]);
  put(cake, place(cake.name));
  put(other, second);
  expect([one.isBelow(cake), other.isBelow(second), map.itemNumCur]).toEqual([true, true, 3]);
});
