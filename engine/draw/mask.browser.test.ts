import { Texture } from 'pixi.js';
import { beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { SpriteFrame } from '../assets/sprite-frame';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { display } from './display';
import { Mask, type MaskKind } from './mask';
import { countOpaque, readPixels } from './pixels';
import { Sprite } from './sprite';

const white = new SpriteFrame('white', Texture.WHITE, 1, 1);

function square(size: number, parent: Node = scenes.root): Node {
  const node = new Node();
  node.setSize(size, size);
  const sprite = node.addComponent(Sprite);
  sprite.sizeMode = 'custom';
  sprite.frame = white;
  parent.addChild(node);
  return node;
}

function masked(kind: MaskKind, size = 100): { node: Node; mask: Mask } {
  const node = square(size);
  const mask = node.addComponent(Mask);
  mask.kind = kind;
  return { node, mask };
}

/** Opacity at a point of the node, from its middle. */
function at(pixels: Uint8Array, node: Node, x: number, y: number): number {
  return pixels[4 * (Math.floor(node.height / 2 - y) * Math.floor(node.width) + Math.floor(node.width / 2 + x)) + 3]!;
}

const share = (node: Node) => countOpaque(readPixels(node)) / (node.width * node.height);

beforeAll(async () => {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = 'width:667px;height:375px';
  document.body.append(canvas);
  await display.open(canvas, 0x000000);
});

beforeEach(() => scenes.root.destroyChildren());

it('strokes', () => {
  const { node, mask } = masked('strokes');
  expect(share(node)).toBe(0);
  mask.inverted = true;
  expect(share(node)).toBe(1);
  mask.strokes.disc(0, 0, 50);
  console.log(share(node), 1 - Math.PI * 625 / 10000);
  mask.inverted = false;
  console.log(share(node), Math.PI * 625 / 10000);
  mask.strokes.segment(-50, -50, 50, 50, 20);
  console.log(share(node));
  display.draw();
});
