import { beforeEach, expect, it } from 'vitest';
import { Mask, Node, scenes, touches, type Point } from '../../../engine';
import { Scratch_ticket } from './scratch-ticket';

/** 300 × 200 units in cells of 50: six columns, four rows. */
function layer(width = 300, height = 200): Scratch_ticket {
  const node = new Node();
  node.setSize(width, height);
  node.position = { x: 500, y: 300 };
  const cover = new Node('ticket_mask');
  const mask = cover.addComponent(Mask);
  mask.kind = 'strokes';
  mask.inverted = true;
  node.addChild(cover);
  scenes.root.addChild(node);
  const ticket = node.addComponent(Scratch_ticket);
  ticket.onInit(50, 20);
  return ticket;
}

const strokesOf = (ticket: Scratch_ticket) => ticket.node.child('ticket_mask')!.getComponent(Mask)!.strokes;

function wipe(ticket: Scratch_ticket, ...points: [x: number, y: number][]): boolean[] {
  return points.map(([x, y]) => ticket.clearMask({ x, y }));
}

beforeEach(() => {
  scenes.root.destroyChildren();
  touches.setRoot(scenes.root);
});

it.each<[what: string, points: [number, number][], percent: number]>([
  ['a tap hits its cell', [[10, 10]], 5],
  ['a tap on a border hits none', [[50, 10]], 0],
  [
    'two points hit their cells, nothing between',
    [
      [-130, 10],
      [130, 10],
    ],
    9,
  ],
  [
    'the segment before the last hits both sides of the borders that it crosses',
    [
      [-130, 10],
      [130, 10],
      [130, 60],
    ],
    25,
  ],
  [
    'staying within a cell hits nothing more',
    [
      [10, 10],
      [20, 20],
      [30, 30],
      [15, 40],
      [12, 12],
    ],
    5,
  ],
  [
    'beside the layer there is nothing to hit',
    [
      [400, 10],
      [500, 10],
      [600, 10],
    ],
    0,
  ],
])('%s', (_what, points, percent) => {
  const ticket = layer();
  wipe(ticket, ...points);
  expect(ticket.touchEndEvent()).toBe(percent);
});

it('counts cells that stick out, rounds up, and tells when something new was hit', () => {
  const ticket = layer(310, 200);
  expect(wipe(ticket, [-130, -80], [-130, -80])).toEqual([true, false]);
  expect(ticket.calcProgress()).toBe(Math.ceil(100 / 28));
  for (let y = -100; y <= 100; y += 50) {
    ticket.touchEndEvent();
    wipe(ticket, [-160, y], [170, y], [170, y]);
  }
  expect(ticket.calcProgress()).toBe(100);
  ticket.onInit(50, 20);
  expect([ticket.calcProgress(), strokesOf(ticket).count]).toEqual([0, 0]);
});

it('draws up to the finger, and never from where the last drag ended', () => {
  const ticket = layer();
  const seen = (x: number, y: number) => strokesOf(ticket).holds(x, y);
  ticket.node.events.on('touchstart', () => {});
  const drag = (...points: Point[]) => {
    touches.press(1, { x: 500, y: 300 });
    for (const point of points) ticket.setClearMask(point);
    touches.lift(1, { x: 500, y: 300 });
  };
  drag({ x: 400, y: 380 }, { x: 450, y: 380 }, { x: 600, y: 380 });
  expect([seen(0, 80), seen(100, 80)]).toEqual([true, true]);
  drag({ x: 400, y: 220 }, { x: 600, y: 220 });
  expect([seen(0, -80), seen(0, 0)]).toEqual([true, false]);
});

it('wipes under the finger by itself until it is switched off', () => {
  const ticket = layer();
  ticket.onInit(80, 80, null, true);
  const sweep = () => {
    touches.press(1, { x: 400, y: 300 });
    for (let x = 400; x <= 600; x += 40) touches.move(1, { x, y: 300 });
    touches.lift(1, { x: 600, y: 300 });
    return ticket.calcProgress();
  };
  expect(sweep()).toBeGreaterThan(20);
  ticket.enabled = false;
  ticket.reset();
  expect(sweep()).toBe(0);
});
