import { expect, it } from 'vitest';
import { node, touches, type Box, type Node } from '../../../engine';
import { openCourse } from '../course/little-course';
import { onScreen, pass } from '../storage/little-level';
import type { Coverage } from '../wipe/coverage';
import { startAfresh, wipe } from './layer';
import { ticket } from './scene';

/** Taken away from its work: all that is left of this is shown. */
function lift(tool: Node): void {
  touches.press(1, tool.worldPosition);
  touches.move(1, onScreen([420, 0]));
  pass(0.1);
}

it('rings a small thing as it lies, also one that is mirrored', () => {
  const lash = node('lash', { size: [120, 80], scale: [-1, 1], angle: 30 });
  const map = openCourse({ course: [{ tool: 'tweezers', touches: 'lash' }, {}], parts: [lash], tools: { tweezers: {} } });
  lift(map.showItemNode.need('tweezers'));
  const { width, height, angle } = map.roleNode.need('aim');
  expect([width, height, angle]).toEqual([150, 100, 30]);
  touches.cancelAll();
});

it('rings a large spot as well beside a small one: neither comes first', () => {
  const spots = [150, 240].map((width) => node('bark', { at: [-2 * width, 0], size: [width, 90] }));
  const map = openCourse({ course: [{ tool: 'knife', touches: 'bark' }, {}], parts: spots, tools: { knife: {} } });
  lift(map.showItemNode.need('knife'));
  expect(map.roleNode.children.filter(({ name }) => name === 'aim')).toHaveLength(2);
  touches.cancelAll();
});

it('rings a heap once, and what lies beside it apart', () => {
  const coals = [0, 30, 60, 300].map((x) => node('coal', { at: [x, 0], size: [80, 80] }));
  const map = openCourse({ course: [{ tool: 'tongs', touches: 'coal' }, {}], parts: coals, tools: { tongs: {} } });
  lift(map.showItemNode.need('tongs'));
  const rings = map.roleNode.children.filter(({ name }) => name === 'aim');
  expect(rings.map(({ x, width }) => [x, width])).toEqual([
    [30, 175],
    [300, 100],
  ]);
  touches.cancelAll();
});

const box = (width: number, height: number): Box => ({ x: -width / 2, y: -height / 2, width, height });

it.each([
  ['a small piece', box(60, 60), true, 1],
  ['a long strip that is left', box(300, 50), true, 1],
  ['a long strip that nobody has touched yet', box(300, 50), false, 0],
  ['a large piece', box(300, 200), true, 0],
])('rings %s', (_, piece, isBegun, rings) => {
  const parts = [ticket('dirt', { size: [400, 400], wiped: true }, [])];
  const map = openCourse({ course: [{ tool: 'cloth', wipes: 'dirt', left: 5 }], parts, tools: { cloth: {} } });
  map.roleNode.need('dirt').coverage = { pieces: [piece], isBegun, follow: () => {}, share: () => 0.5 } as unknown as Coverage;
  lift(map.showItemNode.need('cloth'));
  expect(map.roleNode.children.filter(({ name }) => name === 'aim')).toHaveLength(rings);
  touches.cancelAll();
});

it('rings a large piece as well beside another layer whose piece is ringed', () => {
  const pieces = { left: box(230, 110), right: box(60, 60) };
  const layers = ['left', 'right'] as const;
  const parts = layers.map((name) => ticket(name, { size: [400, 400], wiped: true }, []));
  const map = openCourse({ course: [{ tool: 'knife', wipes: layers, left: 5 }], parts, tools: { knife: {} } });
  for (const name of layers)
    map.roleNode.need(name).coverage = { pieces: [pieces[name]], isBegun: true, follow: () => {}, share: () => 0.5 } as unknown as Coverage;
  lift(map.showItemNode.need('knife'));
  expect(map.roleNode.children.filter(({ name }) => name === 'aim')).toHaveLength(2);
  touches.cancelAll();
});

it('rings the last cells of a layer that has nothing to show', () => {
  const parts = [ticket('measure', { size: [400, 400] }, [])];
  const map = openCourse({ course: [{ tool: 'brush', wipes: 'measure', cells: 90 }], parts, tools: { brush: {} } });
  const layer = map.roleNode.need('measure');
  layer.coverage = { whole: 0, pieces: [], isBegun: false, follow: () => {} } as unknown as Coverage;
  startAfresh(layer, 200);
  wipe(layer, layer.toWorld({ x: -100, y: -100 }));
  lift(map.showItemNode.need('brush'));
  const rings = map.roleNode.children.filter(({ name }) => name === 'aim');
  expect(rings.map(({ x, y }) => [x, y])).toEqual([
    [100, -100],
    [-100, 100],
    [100, 100],
  ]);
  touches.cancelAll();
});

it('leaves a layer that is clean, though another of its step is not', () => {
  const wiped = { dirt: 0, spot: 0 };
  const layers = ['dirt', 'spot'] as const;
  const parts = layers.map((name) => ticket(name, { size: [400, 400], wiped: true }, []));
  const map = openCourse({ course: [{ tool: 'cloth', wipes: layers, left: 5 }], parts, tools: { cloth: {} } });
  for (const name of layers)
    map.roleNode.need(name).coverage = {
      pieces: [box(60, 60)],
      isBegun: true,
      follow: () => {},
      share: () => wiped[name],
    } as unknown as Coverage;
  const rings = (): number => map.roleNode.children.filter(({ name }) => name === 'aim').length;
  lift(map.showItemNode.need('cloth'));
  expect(rings()).toBe(2);
  wiped.dirt = 1;
  touches.move(1, onScreen([400, 20]));
  pass(0.1);
  expect(rings()).toBe(1);
  touches.cancelAll();
});
