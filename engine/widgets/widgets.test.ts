import { beforeEach, expect, it, vi } from 'vitest';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { screen } from '../screen';
import { touches } from '../touch/touches';
import { Keys } from './keys';
import { Layout } from './layout';
import { Slider } from './slider';
import { Stretch } from './stretch';

function box(width: number, height: number, parent: Node): Node {
  const node = new Node();
  node.setSize(width, height);
  parent.addChild(node);
  return node;
}

beforeEach(() => {
  touches.cancelAll();
  touches.setRoot(scenes.root);
  scenes.root.destroyChildren();
});

it('keeps a row in order at every moment: when a child comes, hides, grows or goes', () => {
  const row = box(0, 50, scenes.root);
  row.setAnchor(0, 0.5);
  const layout = row.addComponent(Layout);
  layout.gap = 10;
  layout.padding = [5, 0, 5, 0];
  layout.fits = true;
  const [a, b, c] = [box(100, 20, row), box(100, 20, row), box(100, 20, row)];
  const lefts = () => [a, b, c].map((node) => node.x - 50);
  expect([...lefts(), row.width]).toEqual([5, 115, 225, 330]);
  a.active = false;
  expect([b.x - 50, c.x - 50, row.width]).toEqual([5, 115, 220]);
  b.width = 200;
  expect(c.x - 50).toBe(215);
  b.destroy();
  expect([c.x - 50, row.width]).toEqual([5, 110]);
});

it('fills the rows of a grid from the upper left, as many as its width holds', () => {
  const grid = box(250, 0, scenes.root);
  const layout = grid.addComponent(Layout);
  layout.kind = 'grid';
  layout.gap = [10, 20];
  layout.fits = true;
  const cells = [1, 2, 3].map(() => box(100, 40, grid));
  expect(grid.height).toBe(100);
  expect(cells.map(({ x, y }) => [x, y])).toEqual([
    [-75, 30],
    [35, 30],
    [-75, -30],
  ]);
});

it('follows a finger anywhere on a slider, within its ends', () => {
  const track = box(200, 6, scenes.root);
  track.position = { x: 300, y: 100 };
  const slider = track.addComponent(Slider);
  slider.handle = box(20, 20, track);
  const heard: number[] = [];
  slider.moved = (progress) => heard.push(progress);
  touches.press(1, { x: 250, y: 120 });
  touches.move(1, { x: 900, y: 400 });
  expect(heard).toEqual([0.25, 1]);
  expect(slider.handle.x).toBe(100);
});

it.each([
  { says: 'covers the screen', edges: {}, size: [1500, 750], at: [0, 0] },
  {
    says: 'keeps its distance from a corner and the notch there',
    edges: { left: 20, top: 10 },
    size: [100, 50],
    at: [-750 + 30 + 20 + 50, 375 - 10 - 25],
  },
  { says: 'stretches between two edges', edges: { left: 20, right: 50 }, size: [1400, 50], at: [0, 0] },
])('$says when the window changes', ({ edges, size, at }) => {
  const middle = new Node();
  const node = box(100, 50, middle);
  Object.assign(node.addComponent(Stretch), edges);
  scenes.root.addChild(middle);
  screen.setRatio(2, { left: 30, right: 0, top: 0, bottom: 0 });
  expect([node.width, node.height]).toEqual(size);
  expect([node.x, node.y]).toEqual(at);
  screen.setRatio(1334 / 750, { left: 0, right: 0, top: 0, bottom: 0 });
});

it('knows a key whatever it types, and lets go of all when the window loses the keyboard', () => {
  const window = new EventTarget();
  vi.stubGlobal('window', window);
  const type = (event: string, code = '') => window.dispatchEvent(Object.assign(new Event(event), { code }));
  const heard: string[] = [];
  const keys = box(0, 0, scenes.root).addComponent(Keys);
  keys.pressed = (key) => heard.push(`${key} down`);
  keys.released = (key) => heard.push(`${key} up`);
  type('keydown', 'KeyA');
  type('keyup', 'KeyA');
  type('keydown', 'ArrowLeft');
  type('blur');
  type('keyup', 'ArrowLeft');
  keys.node.active = false;
  type('keydown', 'KeyA');
  vi.unstubAllGlobals();
  expect(heard).toEqual(['a down', 'a up', 'ArrowLeft down', 'ArrowLeft up']);
});
