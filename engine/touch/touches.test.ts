import { beforeEach, expect, it } from 'vitest';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { clock } from '../time/clock';
import type { TouchEvent } from './touch-event';
import { touches } from './touches';

let log: string[] = [];

function pad(name: string, x: number, parent: Node = scenes.root, listens = true): Node {
  const node = new Node(name);
  node.setSize(100, 100);
  node.position = { x, y: 100 };
  if (listens) {
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel']) {
      node.events.on(type, ((event: TouchEvent) => log.push(`${name} ${event.type}`)) as never);
    }
  }
  parent.addChild(node);
  return node;
}

beforeEach(() => {
  touches.cancelAll();
  touches.setRoot(scenes.root);
  scenes.root.destroyChildren();
  log = [];
});

it('goes to the topmost thing that listens, transparent ones too, and climbs to its parents only', () => {
  pad('behind', 100);
  const parent = pad('parent', 100);
  const child = pad('child', 0, parent);
  child.y = 0;
  child.opacity = 0;
  pad('deaf', 100, scenes.root, false);
  touches.press(1, { x: 100, y: 100 });
  expect(log).toEqual(['child touchstart', 'parent touchstart']);
});

it('passes over what is still growing out of nothing, wherever the finger lands', () => {
  pad('button', 100);
  const thing = pad('thing', 100);
  thing.isDraggable = true;
  thing.scale = 0;
  for (const x of [100, 155]) touches.press(1, { x, y: 100 }, 120);
  expect(log).toEqual(['button touchstart', 'button touchcancel']);
});

it('takes the nearest thing to drag when it lands beside it, and never one under another', () => {
  const pin = (name: string, x: number) => Object.assign(pad(name, x), { isDraggable: true, width: 4 });
  pin('left', 100);
  pin('right', 130);
  pad('button', 200);
  for (const x of [112, 119, 143, 151, 85]) {
    touches.press(1, { x, y: 100 }, 12);
    touches.cancelAll();
  }
  expect(log.filter((line) => line.endsWith('start'))).toEqual([
    'left touchstart',
    'right touchstart',
    'right touchstart',
    'button touchstart',
  ]);
});

it('leaves what lies beside the finger to the finger, though the ground listens as well', () => {
  const ground = Object.assign(pad('ground', 100), { isBackground: true, width: 400 });
  Object.assign(pad('pin', 0, ground), { isDraggable: true, width: 4, y: 0 });
  for (const x of [110, 140]) {
    touches.press(1, { x, y: 100 }, 12);
    touches.cancelAll();
  }
  expect(log.filter((line) => line.endsWith('start'))).toEqual(['pin touchstart', 'ground touchstart', 'ground touchstart']);
});

it('stays with a thing that is moved to another parent, and tells inside from outside', () => {
  const thing = pad('thing', 100);
  const other = pad('other', 600);
  touches.press(1, { x: 100, y: 100 });
  thing.moveInto(other);
  touches.move(1, { x: 900, y: 600 });
  touches.lift(1, { x: 900, y: 600 });
  expect(log).toEqual(['thing touchstart', 'thing touchmove', 'other touchmove', 'thing touchcancel', 'other touchcancel']);
  log = [];
  touches.press(1, { x: 100, y: 100 });
  touches.lift(1, { x: 120, y: 100 });
  expect(log).toEqual(['thing touchstart', 'other touchstart', 'thing touchend', 'other touchend']);
});

it('binds a handler once, and lets handlers come and go during a touch', () => {
  const thing = pad('thing', 100, scenes.root, false);
  const owner = {};
  const move = () => log.push('moved');
  const start = () => {
    thing.events.off('touchstart', start, owner);
    for (const _ of [1, 2]) thing.events.on('touchmove', move, owner);
  };
  thing.events.on('touchstart', start, owner);
  touches.press(1, { x: 100, y: 100 });
  touches.move(1, { x: 110, y: 100 });
  expect(log).toEqual(['moved']);
});

it('lets no second finger disturb a drag, and no more news reach what has gone', () => {
  const thing = pad('thing', 100);
  pad('second', 400);
  touches.press(1, { x: 100, y: 100 });
  touches.press(2, { x: 400, y: 100 });
  touches.lift(2, { x: 400, y: 100 });
  touches.move(1, { x: 110, y: 100 });
  thing.active = false;
  touches.lift(1, { x: 110, y: 100 });
  expect(log).toEqual(['thing touchstart', 'thing touchmove']);
  touches.press(2, { x: 400, y: 100 });
  expect(log.at(-1)).toBe('second touchstart');
});

it('lets another finger act while one rests where nothing more comes of it', () => {
  const dim = pad('dim', 100, scenes.root, false);
  dim.events.on('touchstart', () => log.push('dim touched'));
  pad('button', 400);
  touches.press(1, { x: 100, y: 100 });
  touches.press(2, { x: 400, y: 100 });
  touches.lift(2, { x: 400, y: 100 });
  expect(log).toEqual(['dim touched', 'button touchstart', 'button touchend']);
});

it('stops climbing when told to, and honours limits above the touched thing', () => {
  const parent = pad('parent', 100);
  const child = pad('child', 0, parent);
  child.y = 0;
  child.events.on('touchstart', ((event: TouchEvent) => event.stopPropagation()) as never);
  touches.press(1, { x: 100, y: 100 });
  expect(log).toEqual(['child touchstart']);
  touches.cancelAll();
  log = [];
  parent.touchLimit = (point) => point.x > 0;
  touches.press(1, { x: 90, y: 100 });
  expect(log).toEqual([]);
});

it('lets an ancestor see every touch first and take it over once', () => {
  const list = pad('list', 100);
  const card = pad('card', 0, list);
  card.y = 0;
  card.events.on('touchstart', (event) => event.stopPropagation());
  list.events.on('touchpass', (event) => {
    if (event.type === 'touchmove') log.push(`taken ${touches.takeOver(1, list)}`);
  });
  touches.press(1, { x: 100, y: 100 });
  touches.move(1, { x: 120, y: 100 });
  touches.move(1, { x: 130, y: 100 });
  touches.lift(1, { x: 900, y: 100 });
  expect(log).toEqual([
    'card touchstart',
    'card touchcancel',
    'taken true',
    'card touchmove',
    'list touchmove',
    'taken false',
    'list touchmove',
    'list touchcancel',
  ]);
});

it('lets another finger play while a thumb rests on something, unless that has carried a thing there', () => {
  clock.takeOver(0);
  const card = pad('card', 100);
  card.isDraggable = true;
  pad('board', 300);
  for (const carriesIt of [false, true]) {
    touches.press(1, { x: 100, y: 100 });
    if (carriesIt) touches.move(1, { x: 130, y: 100 });
    clock.advance(1000);
    touches.press(2, { x: 300, y: 100 });
    touches.cancelAll();
  }
  clock.release();
  expect(log.filter((line) => line === 'board touchstart')).toHaveLength(1);
});
