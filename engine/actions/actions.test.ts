import { beforeEach, expect, it } from 'vitest';
import { advance } from '../frame';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { frames } from '../../tests/frames';
import { by, call, to, wait } from './basic';
import { forever, repeat, together } from './combined';
import { backIn, backInOut, backOut, easeIn, linear, sineOut } from './easing';
import { actions } from './runner';

let node: Node;

beforeEach(() => {
  scenes.root.destroyChildren();
  node = new Node('thing');
  scenes.root.addChild(node);
});

it('reaches exact end values, and loses no time between steps', () => {
  const done: number[] = [];
  let count = 0;
  node.run(
    to(0.1, { x: 0.3 }),
    to(0.1, { x: 0.7, scale: 1.1 }),
    wait(0.05),
    call(() => done.push(count)),
  );
  for (; count < 30; count++) advance(1 / 60);
  expect([node.x, node.scaleX, node.scaleY]).toEqual([0.7, 1.1, 1.1]);
  expect(done).toEqual([14]);
});

it('adds up relative moves, also when the place is set meanwhile', () => {
  node.run(by(0.5, { x: 100 }));
  node.run(by(0.5, { x: 10 }));
  frames(15);
  node.x = 1000;
  frames(20);
  expect(node.x).toBeCloseTo(1055);
});

it('repeats, runs together and stops', () => {
  let rounds = 0;
  node.run(
    repeat(
      3,
      to(0.1, { angle: 10 }),
      to(0.1, { angle: 0 }),
      call(() => (rounds += 1)),
    ),
  );
  node.run(together(to(0.1, { opacity: 0 }), to(0.3, { y: 5 })), to(0.1, { opacity: 127.5 }));
  frames(60);
  expect([rounds, node.angle, node.y, node.opacity]).toEqual([3, 0, 5, 127.5]);
  node.run(forever(by(1, { x: 60 })));
  frames(90);
  node.stopActions();
  const { x } = node;
  frames(10);
  expect(node.x).toBe(x);
  expect(x).toBeCloseTo(90);
});

it('stands still while paused, and starts anew after a stop', () => {
  node.run(to(1, { x: 60 }));
  actions.pause(node);
  frames(30);
  expect(node.x).toBe(0);
  actions.resume(node);
  frames(30);
  expect(node.x).toBeCloseTo(30);
  actions.pause(node);
  node.stopActions();
  node.run(to(0.5, { x: 0 }));
  frames(30);
  expect(node.x).toBe(0);
});

it('scales each direction from where it is', () => {
  node.scaleX = -1;
  node.run(to(1, { scale: 1 }));
  frames(30);
  expect([node.scaleX, node.scaleY]).toEqual([expect.closeTo(0), 1]);
});

it('does not hang on an endless loop that takes no time', () => {
  let rounds = 0;
  node.run(forever(call(() => (rounds += 1))));
  frames(3);
  expect(rounds).toBe(3);
});

it.each([linear, backIn, backOut, backInOut, sineOut, easeIn(3)])('begins and ends where it should (%#)', (ease) => {
  expect(ease(0)).toBeCloseTo(0);
  expect(ease(1)).toBeCloseTo(1);
});
