import { beforeEach, expect, it, vi } from 'vitest';
import { call, to, wait } from '../actions/basic';
import { advance } from '../frame';
import { Component } from '../scene/component';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';

class Clock extends Component {}

let node: Node;
let clock: Clock;
let frame = 0;
let log: string[] = [];

const tell = (what: string) => () => void log.push(`${what} ${frame}`);
const frames = (count: number) => {
  for (; count > 0; count--) {
    frame += 1;
    advance(1 / 60);
  }
};

beforeEach(() => {
  scenes.root.destroyChildren();
  node = new Node('thing');
  clock = node.addComponent(Clock);
  scenes.root.addChild(node);
  frame = 0;
  log = [];
});

it('runs once, in the next frame, and as often as asked', () => {
  clock.scheduleOnce(tell('next'), 0);
  clock.scheduleOnce(tell('soon'), 0.001);
  clock.schedule(tell('twice'), 0.1, 2);
  clock.schedule(tell('late'), 0.1, 1, 0.2);
  frames(60);
  expect(log).toEqual(['next 1', 'soon 1', 'twice 6', 'twice 12', 'late 12']);
});

it('starts afresh when set again, and can be cancelled alone or with all others', () => {
  const [one, two, three] = ['one', 'two', 'three'].map(tell) as [() => void, () => void, () => void];
  for (const callback of [one, two, three]) clock.schedule(callback, 0.1);
  const another = node.addComponent(Clock);
  another.scheduleOnce(two, 0.1);
  frames(3);
  clock.schedule(one, 0.1);
  clock.unschedule(two);
  frames(6);
  clock.unscheduleAll();
  frames(20);
  expect(log).toEqual(['three 6', 'two 6', 'one 9']);
});

it('loses no time on a phone whose frames are long', () => {
  const tick = vi.fn();
  clock.schedule(tick, 1);
  for (let seconds = 0; seconds < 60; seconds += 0.08) advance(0.08);
  expect(tick).toHaveBeenCalledTimes(60);
});

it('keeps the order in which they were set when they fall due together', () => {
  clock.schedule(tell('ticks'), 0.1);
  clock.scheduleOnce(tell('ends'), 0.7);
  frames(42);
  expect(log.slice(-2)).toEqual(['ticks 42', 'ends 42']);
});

it('finds the way done that was begun with it, also when an action begins both', () => {
  let x = 0;
  const begin = () => {
    node.run(to(0.3, { x: 100 }));
    clock.scheduleOnce(() => (x = node.x), 0.3);
  };
  node.run(wait(0.1), call(begin));
  frames(30);
  expect(x).toBe(100);
});
