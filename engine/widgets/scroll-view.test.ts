import { beforeEach, expect, it } from 'vitest';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { touches } from '../touch/touches';
import { frames } from '../../tests/frames';
import { Button } from './button';
import { ScrollView } from './scroll-view';

let list: ScrollView;
let clicks = 0;

/** A finger at height 100 of a window that is 400 wide, over a row of cards. */
function swipe(from: number, to: number): void {
  touches.press(1, { x: from, y: 100 });
  for (let step = 1; step <= 10; step++) {
    touches.move(1, { x: from + ((to - from) * step) / 10, y: 100 });
    frames(1);
  }
  touches.lift(1, { x: to, y: 100 });
}

beforeEach(() => {
  touches.cancelAll();
  touches.setRoot(scenes.root);
  scenes.root.destroyChildren();
  clicks = 0;
  const window = new Node('list');
  window.setSize(400, 200);
  window.position = { x: 200, y: 100 };
  const content = new Node('content');
  content.setSize(1400, 200);
  window.addChild(content);
  const card = new Node('card');
  card.setSize(1400, 200);
  card.addComponent(Button).clicked = () => (clicks += 1);
  content.addChild(card);
  list = window.addComponent(ScrollView);
  list.content = content;
  list.direction = 'horizontal';
  scenes.root.addChild(window);
});

it('begins at its start, taps its cards, and scrolls instead once the finger has set out', () => {
  expect([list.content.x, list.fraction]).toEqual([500, 0]);
  swipe(200, 205);
  expect([clicks, list.fraction]).toEqual([1, 0]);
  swipe(300, 100);
  expect(clicks).toBe(1);
  expect(list.fraction).toBeGreaterThan(0.1);
});

it('runs on when let go, is stopped by a touch that opens no card, and comes to rest within its ends', () => {
  swipe(300, 100);
  const left = list.fraction;
  frames(5);
  expect(list.fraction).toBeGreaterThan(left + 0.05);
  touches.press(1, { x: 200, y: 100 });
  touches.lift(1, { x: 200, y: 100 });
  const { fraction } = list;
  frames(30);
  expect([clicks, list.fraction]).toEqual([0, fraction]);
  swipe(0, 390);
  swipe(0, 390);
  expect(list.fraction).toBeLessThan(0);
  frames(90);
  expect(list.fraction).toBe(0);
});

it('opens no card with the first swipe after it has gone from under a finger', () => {
  touches.press(1, { x: 300, y: 100 });
  touches.move(1, { x: 200, y: 100 });
  list.node.active = false;
  touches.lift(1, { x: 200, y: 100 });
  list.node.active = true;
  swipe(300, 100);
  expect(clicks).toBe(0);
});

it('glides to a fraction of a content that grows meanwhile', () => {
  list.scrollTo(0.5, 0.5);
  frames(15);
  list.content.width = 2400;
  frames(30);
  expect(list.fraction).toBeCloseTo(0.5);
  expect(list.content.worldBox.x).toBeCloseTo(-1000);
});
