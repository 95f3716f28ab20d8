import { Texture } from 'pixi.js';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import {
  advance,
  countOpaque,
  display,
  frames,
  instantiate,
  make,
  node,
  picture,
  prefab,
  readPixels,
  scenes,
  SpriteFrame,
  type Node,
} from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { fillUp, isOnThing, isWithin, setPixelsLen, shownShare, startAfresh, wipe } from './layer';
import { ticket } from './scene';

class Stage extends EntityLogic {}

/** 200 × 100 units, and a picture that covers their left half. */
const size = [200, 100] as const;
const half = picture('white', { at: [-50, 0], size: [100, 100] });
const stage = prefab('stage', Stage, {}, [
  node('thing', { at: [600, 300] }, [ticket('dirt', { size, wiped: true }, [half]), ticket('soap', { size }, [half])]),
]);

let layers: Node[];

beforeAll(async () => {
  await display.open(document.body.appendChild(document.createElement('canvas')), 0x203040);
  frames.add('', new SpriteFrame('white', Texture.WHITE, 1, 1));
});

beforeEach(() => {
  scenes.root.destroyChildren();
  const root = instantiate(stage);
  scenes.root.addChild(root);
  layers = root.child('thing')!.children as Node[];
  for (const layer of layers) setPixelsLen(layer, 50, 40);
});

const pass = (count: number) => {
  for (; count > 0; count--) advance(1 / 60);
};
const stroke = (layer: Node) => {
  for (const x of [-130, -40, -20, 130]) wipe(layer, layer.toWorld({ x, y: x / 5 }));
};

it('counts no dust that nobody can see', () => {
  const breath = picture('white', { at: [50, 0], size: [100, 100], opacity: 12 });
  const dusty = make(ticket('dusty', { size, wiped: true }, [half, breath]));
  layers[0]!.parent!.addChild(dusty);
  setPixelsLen(dusty, 50, 40);
  pass(10);
  for (const layer of [dusty, layers[0]!]) for (const x of [-100, -20]) wipe(layer, layer.toWorld({ x, y: 0 }));
  expect(shownShare(dusty)).toBeCloseTo(shownShare(layers[0]!), 5);
});

it.each([
  ['measured while the level came in', 10],
  ['let go before their turn to be measured', 0],
])('knows of layers %s how much of them shows', (_when, count) => {
  pass(count);
  for (const layer of layers) {
    expect(shownShare(layer)).toBe(layer.name === 'dirt' ? 100 : 0);
    stroke(layer);
    expect(shownShare(layer)).toBeCloseTo(countOpaque(readPixels(layer, 2)) / 25, 0);
  }
  fillUp(layers[1]!);
  expect(shownShare(layers[1]!)).toBe(100);
  expect([-50, 50].map((x) => isOnThing(layers[0]!, { x: 600 + x, y: 300 }))).toEqual([true, false]);
});

it('forgets what was wiped before a layer began anew', () => {
  const [dirt] = layers;
  pass(10);
  wipe(dirt!, dirt!.toWorld({ x: -80, y: 20 }));
  expect(shownShare(dirt!)).toBeLessThan(100);
  startAfresh(dirt!, 50, 40);
  expect(dirt!.coverage!.isBegun).toBe(false);
  wipe(dirt!, dirt!.toWorld({ x: 80, y: 20 }));
  expect(shownShare(dirt!)).toBe(100);
});

it('takes what lies between two parts of a thing for the thing, but not the corners around it', () => {
  const spots = [-80, 80].map((x) => picture('white', { at: [x, 0], size: [20, 20] }));
  const root = instantiate(prefab('stage', Stage, {}, [ticket('spots', { at: [600, 300], size, wiped: true }, spots)]));
  scenes.root.addChild(root);
  const layer = root.child('spots')!;
  const isHit = ([x, y]: readonly [number, number]): boolean => isWithin(layer, layer.toWorld({ x, y }));
  expect(
    (
      [
        [-80, 0],
        [0, 0],
        [0, 40],
        [99, 45],
        [110, 0],
      ] as const
    ).map(isHit),
  ).toEqual([true, true, false, false, false]);
});

it.each([
  ['hair', 75],
  ['mud', 80],
] as const)('lets fall what was cut off all around when it is %s', (edge, share) => {
  const whole = picture('white', { size });
  const root = instantiate(prefab('stage', Stage, {}, [ticket('fur', { at: [600, 300], size, wiped: true, edge }, [whole])]));
  scenes.root.addChild(root);
  const layer = root.child('fur')!;
  startAfresh(layer, 50, 40);
  expect(shownShare(layer)).toBe(100);
  for (let y = -75; y <= 125; y += 10) wipe(layer, layer.toWorld({ x: -70, y }));
  expect(Math.round(shownShare(layer))).toBe(share);
});
