import type { Place } from '../scene/describe';
import { ImageSource, Texture } from 'pixi.js';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { SpriteFrame } from '../assets/sprite-frame';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { clock } from '../time/clock';
import { touchedNode } from '../touch/touches';
import { display } from './display';
import { Label } from './label';
import { Mask } from './mask';
import { countOpaque, readPixels } from './pixels';
import { cutOut } from './polygon';
import { Shapes } from './shapes';
import { gray, shine, type Look } from './shine';
import { Sprite } from './sprite';

/** 100 × 100 units, opaque in its right half. */
let halfPicture: SpriteFrame;

function thing(parent: Node, size: number, x = 0, y = 0, frame = new SpriteFrame('white', Texture.WHITE, 1, 1)): Node {
  const node = new Node();
  node.position = { x, y };
  node.setSize(size, size);
  const sprite = node.addComponent(Sprite);
  sprite.sizeMode = 'custom';
  sprite.frame = frame;
  parent.addChild(node);
  return node;
}

function masked(parent: Node, values: Partial<Mask> = {}): { node: Node; mask: Mask } {
  const node = thing(parent, 100);
  const mask = Object.assign(node.addComponent(Mask), values);
  return { node, mask };
}

/** Which of some points show, seen from a stage of 200 × 200 around them. */
function shown(stage: Node, points: Record<string, Place>): string[] {
  const pixels = readPixels(stage)!;
  return Object.keys(points).filter((name) => pixels[4 * (200 * (100 - points[name]![1]) + 100 + points[name]![0]) + 3]! > 0);
}

function screenPixels(): Uint8Array {
  display.draw();
  const { gl, canvas } = display.renderer;
  const pixels = new Uint8Array(canvas.width * canvas.height * 4);
  gl.readPixels(0, 0, canvas.width, canvas.height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  return pixels;
}

const changes = (one: Uint8Array, other: Uint8Array) => one.filter((value, index) => value !== other[index]).length;

function stage(): Node {
  const node = new Node('stage');
  node.setSize(200, 200);
  scenes.root.addChild(node);
  return node;
}

beforeAll(async () => {
  await display.open(document.body.appendChild(document.createElement('canvas')), 0x203040);
  display.fit(667, 375);
  const drawing = new OffscreenCanvas(100, 100);
  drawing.getContext('2d')!.fillRect(50, 0, 50, 100);
  halfPicture = new SpriteFrame('half', new Texture({ source: new ImageSource({ resource: drawing.transferToImageBitmap() }) }), 100, 100);
});

beforeEach(() => scenes.root.destroyChildren());

it('shows and lets touch what lies in its shape, in the node itself and below', () => {
  const points = { middle: [0, 0], left: [-40, 30], right: [40, 30], beyond: [70, 0] } as const;
  const shapes: [Partial<Mask>, string[]][] = [
    [{}, ['middle', 'left', 'right']],
    [{ enabled: false }, ['middle', 'left', 'right', 'beyond']],
    [{ kind: 'picture', picture: halfPicture }, ['middle', 'right']],
    [{ kind: 'strokes' }, []],
    [{ kind: 'strokes', inverted: true }, ['middle', 'left', 'right', 'beyond']],
  ];
  for (const [values, expected] of shapes) {
    const ground = stage();
    const { node } = masked(ground, values);
    const below = thing(node, 40, 70, 0);
    below.events.on('touchstart', () => {});
    expect(shown(ground, points), values.kind).toEqual(expected);
    expect(touchedNode(scenes.root, { x: 70, y: 0 }) === below).toBe(expected.includes('beyond'));
    ground.destroy();
  }
});

it('cuts holes by strokes or shows by them, and changes between the two without losing any', () => {
  const ground = stage();
  const { mask } = masked(ground, { kind: 'strokes', inverted: true });
  mask.strokes.disc(-30, 30, 20);
  mask.strokes.ellipse(25, 30, 40, 10);
  mask.strokes.rectangle(-30, -10, 20, 30);
  mask.strokes.segment(0, -40, 40, 0, 10);
  const points = {
    disc: [-30, 30],
    ellipse: [42, 30],
    box: [-38, 3],
    segment: [20, -20],
    end: [43, 3],
    corner: [42, 37],
    between: [0, 0],
  } as const;
  expect(shown(ground, points)).toEqual(['corner', 'between']);
  mask.inverted = false;
  expect(shown(ground, points)).toEqual(['disc', 'ellipse', 'box', 'segment', 'end']);
  expect(countOpaque(readPixels(ground)) / (Math.PI * 100 + Math.PI * 100 + 600 + Math.hypot(40, 40) * 10 + Math.PI * 25)).toBeCloseTo(
    1,
    1,
  );
  mask.strokes.clear();
  expect(shown(ground, points)).toEqual([]);
});

it('frays only what one sees: what is read of a layer ends where its strokes do', () => {
  const { node, mask } = masked(scenes.root, { kind: 'strokes', inverted: true });
  node.position = { x: 300, y: 300 };
  mask.strokes.segment(-60, 0, 60, 0, 40);
  const [plain, screen] = [readPixels(node)!, screenPixels()];
  mask.edge = { rough: 12, soft: 8, thick: 1 };
  expect(changes(readPixels(node)!, plain)).toBe(0);
  expect(changes(screenPixels(), screen)).toBeGreaterThan(500);
});

it('wipes pictures that are filled by half', () => {
  const ground = stage();
  const { node, mask } = masked(ground, { kind: 'strokes', inverted: true });
  const bar = node.getComponent(Sprite)!;
  bar.type = 'filled';
  bar.fillRange = 0.5;
  mask.strokes.disc(-25, 25, 20);
  expect(shown(ground, { hole: [-25, 25], full: [-25, -25], empty: [25, 0] })).toEqual(['full']);
});

it('masks within masks, polygons too', () => {
  const ground = stage();
  const outer = masked(ground, { kind: 'strokes', inverted: true });
  outer.mask.strokes.disc(0, 0, 40);
  const inner = masked(outer.node, { kind: 'strokes' });
  inner.node.x = 50;
  inner.mask.strokes.segment(-50, 0, 40, 0, 20);
  const triangle = thing(inner.node, 100);
  cutOut(triangle, [
    { x: 0, y: -50 },
    { x: 50, y: -50 },
    { x: 50, y: 50 },
  ]);
  const points = { hole: [0, 0], ground: [-40, 0], innerOnly: [80, 0], aboveInner: [80, 30] } as const;
  expect(shown(ground, points)).toEqual(['ground', 'innerOnly']);
  inner.node.getComponent(Sprite)!.enabled = false;
  expect(shown(ground, { ...points, cutOff: [70, 8] })).toEqual(['ground', 'innerOnly']);
});

it('reads a node by itself, whatever its ancestors do, and leaves the screen as it was', () => {
  const ancestor = thing(scenes.root, 50, -500, 0);
  Object.assign(ancestor, { opacity: 40, angle: 30, scaleX: -0.2 });
  ancestor.addComponent(Mask);
  const layer = thing(ancestor, 100, 900, 0, halfPicture);
  Object.assign(layer, { height: 60.8, angle: 45, opacity: 127.5 });
  thing(layer, 20, -50, 30).opacity = 127.5;
  const reference = thing(scenes.root, 100, 300, 300, halfPicture);
  reference.opacity = 100;
  const before = screenPixels();
  const pixels = readPixels(layer)!;
  const opacity = (column: number, row: number) => pixels[4 * (row * 100 + column) + 3]!;
  expect(pixels.length).toBe(100 * 60 * 4);
  expect([opacity(2, 2), opacity(2, 57), opacity(97, 2), opacity(97, 57)]).toEqual([63, 0, 127, 127]);
  readPixels(reference);
  expect(changes(before, screenPixels())).toBe(0);
});

it('reads every second column and row as they stand among all', () => {
  const { node, mask } = masked(scenes.root, { kind: 'strokes', inverted: true });
  node.setSize(101, 51);
  mask.strokes.segment(-50, -20, 30, 25, 12);
  const all = readPixels(node)!;
  const some = readPixels(node, 2)!;
  expect(some.length).toBe(51 * 26 * 4);
  const expected = some.map(
    (_, index) => all[4 * (101 * 2 * Math.floor(index / 4 / 51) + 2 * (Math.floor(index / 4) % 51)) + (index % 4)]!,
  );
  expect(changes(expected, some)).toBe(0);
});

it('has no pixels of what is hidden itself or by its parent, or gone', () => {
  const screen = thing(scenes.root, 100);
  const parent = thing(screen, 100);
  const node = thing(parent, 100);
  parent.active = false;
  expect(readPixels(node)).toBeNull();
  parent.active = true;
  screen.active = false;
  expect(countOpaque(readPixels(node))).toBe(10_000);
  node.active = false;
  expect(readPixels(node)).toBeNull();
  node.destroy();
  expect(readPixels(node)).toBeNull();
});

it('shows no picture that was switched off or taken away while its node slept', () => {
  const node = thing(scenes.root, 100);
  const sprite = node.getComponent(Sprite)!;
  for (const change of [{ enabled: false }, { enabled: true, frame: null }]) {
    node.active = false;
    Object.assign(sprite, change);
    node.active = true;
    expect(countOpaque(readPixels(node))).toBe(0);
  }
});

it('draws shapes upwards, and pictures gray or with a light passing over', () => {
  const ground = stage();
  const shapes = ground.addComponent(Shapes);
  shapes.circle({ x: 60, y: 60 }, 20, { fill: 0xff0000 });
  shapes.line(
    [
      { x: -80, y: -60 },
      { x: 0, y: -60 },
    ],
    { line: 0x00ff00, width: 10 },
  );
  expect(shown(ground, { circle: [60, 60], line: [-40, -60], mirrored: [60, -60] })).toEqual(['circle', 'line']);
  clock.takeOver();
  const picture = thing(scenes.root, 10);
  picture.color = 0x800000;
  const colors = (look: Look | null, seconds = 0) => {
    picture.getComponent(Sprite)!.look = look;
    clock.advance(seconds * 1000);
    return readPixels(picture)!.slice(4 * 55, 4 * 55 + 3);
  };
  expect([...colors(gray)]).toEqual([38, 38, 38]);
  const light = colors(shine({ seconds: 1, times: 1 }), 0.5);
  // Towards white, but not burnt out.
  expect([light[0]! < 230, light[1]! > 100]).toEqual([true, true]);
  expect([...colors(shine({ seconds: 1, times: 1 }), 5)]).toEqual([128, 0, 0]);
  clock.release();
});

it('brings back the same picture after the graphics context was lost', async () => {
  const layer = masked(scenes.root, { kind: 'strokes', inverted: true });
  layer.node.position = { x: 300, y: 300 };
  layer.mask.strokes.segment(-40, -40, 40, 40, 30);
  thing(scenes.root, 200, 700, 300, halfPicture);
  const words = new Node();
  words.position = { x: 600, y: 600 };
  words.addComponent(Label).text = '洗乾淨';
  scenes.root.addChild(words);
  const before = screenPixels();
  const left = countOpaque(readPixels(layer.node));
  const { gl, canvas } = display.renderer;
  // The browser takes the next command only after all listeners have heard of the event.
  const happens = (event: string) => new Promise((done) => canvas.addEventListener(event, () => setTimeout(done), { once: true }));
  const context = gl.getExtension('WEBGL_lose_context')!;
  const lost = happens('webglcontextlost');
  context.loseContext();
  await lost;
  display.draw();
  expect(readPixels(layer.node)).toBeNull();
  const restored = happens('webglcontextrestored');
  context.restoreContext();
  await restored;
  expect(countOpaque(readPixels(layer.node))).toBe(left);
  expect(changes(before, screenPixels())).toBe(0);
});
