import { beforeEach, expect, it, vi } from 'vitest';
import { EventBus } from './event-bus';

interface Events {
  knock: string;
  leave: void;
}

let bus: EventBus<Events>;
let heard: string[];
const hear = (name: string) => (payload: string | void) => void heard.push(`${name} ${payload}`);

beforeEach(() => {
  bus = new EventBus();
  heard = [];
});

it('runs every listener before a send returns, also in a send inside a send', () => {
  const owner = { name: 'cat' };
  bus.on('knock', owner, function (who) {
    bus.send('leave');
    heard.push(`${this.name} hears ${who}`);
  });
  bus.on('leave', owner, hear('left'));
  bus.send('knock', 'dog');
  expect(heard).toEqual(['left undefined', 'cat hears dog']);
});

it('binds the same handler of an owner once, and lets go of all that owner has', () => {
  const [cat, dog] = [{}, {}];
  const handler = hear('cat');
  bus.on('knock', cat, handler);
  bus.on('knock', cat, handler);
  bus.on('knock', dog, hear('dog'));
  bus.send('knock', 'a');
  bus.off('knock', cat);
  bus.send('knock', 'b');
  expect(heard).toEqual(['cat a', 'dog a', 'dog b']);
});

it('passes over listeners that go away or come during a send', () => {
  const [first, second, late] = [{}, {}, {}];
  bus.on('knock', first, () => {
    bus.off('knock', second);
    bus.on('knock', late, hear('late'));
  });
  bus.on('knock', second, hear('second'));
  bus.send('knock', 'a');
  expect(heard).toEqual([]);
  bus.send('knock', 'b');
  expect(heard).toEqual(['late b']);
});

it('forgets destroyed nodes and components', () => {
  const node = { isValid: true };
  const component = { node };
  bus.on('knock', node, hear('node'));
  bus.on('knock', component, hear('component'));
  node.isValid = false;
  bus.send('knock', 'a');
  node.isValid = true;
  bus.send('knock', 'b');
  expect(heard).toEqual([]);
});

it('goes on when a listener fails', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  bus.on('knock', {}, () => {
    throw new Error('broken');
  });
  bus.on('knock', {}, hear('next'));
  bus.send('knock', 'a');
  expect(heard).toEqual(['next a']);
  expect(log).toHaveBeenCalledOnce();
});
