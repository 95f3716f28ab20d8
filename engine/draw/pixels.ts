import { Matrix, RenderTexture, UPDATE_BLEND, UPDATE_COLOR, UPDATE_VISIBLE, type Container } from 'pixi.js';
import type { Node } from '../scene/node';
import { display } from './display';
import { MaskEffect } from './mask-effect';

const CLEAR = [0, 0, 0, 0];
const matrix = new Matrix();
/** One for all calls, as large as the largest node read so far. */
let target: RenderTexture | null = null;

/**
 * A node as it looks by itself, with all below it: four bytes for each unit of its rectangle, top row first, colours
 * multiplied by their opacity, so that where nothing is drawn all four are 0. What its parents do to it (opacity,
 * scale, masks, being off screen) doesn't count; strokes end where they were drawn, however rough their edge looks. Null when it or its parent is hidden, or it is gone.
 *
 * `every` 2 gives every second column and row, from the first: the very same values for a quarter of the work.
 */
export function readPixels(node: Node, every = 1): Uint8Array | null {
  const { renderer } = display;
  if (!node.isValid || !node.active || node.parent?.active === false || renderer.gl.isContextLost()) return null;
  const { box, view } = node;
  const width = Math.ceil(Math.floor(box.width) / every);
  const height = Math.ceil(Math.floor(box.height) / every);
  const pixels = new Uint8Array(width * height * 4);
  // A mask without any strokes hides its node by this flag, which a render of the node itself would pass over.
  if (pixels.length === 0 || !view.renderable) return pixels;
  // The middle of each pixel lies where it lies when all are read.
  const shift = (1 - 1 / every) / 2;
  matrix.set(1 / every, 0, 0, 1 / every, shift - box.x / every, shift + (box.y + box.height) / every);
  const wasGroup = view.isRenderGroup;
  MaskEffect.isExact = true;
  renderer.render({ container: view, target: roomFor(width, height), transform: matrix, clearColor: CLEAR });
  MaskEffect.isExact = false;
  if (!wasGroup) rejoin(view);
  renderer.gl.readPixels(0, 0, width, height, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, pixels);
  return pixels;
}

/** How many of them are not empty. Without pixels there is no answer: no share that is worked out from it passes a test. */
export function countOpaque(pixels: Uint8Array | null): number {
  if (!pixels) return NaN;
  const words = new Uint32Array(pixels.buffer);
  let count = 0;
  for (let index = 0; index < words.length; index++) if (words[index] !== 0) count += 1;
  return count;
}

/** Left as a render group, a node would cost a pass of its own in every frame from now on. */
function rejoin(view: Container): void {
  view.disableRenderGroup();
  // The renderer forgets that colours were worked out without the ancestors' opacity.
  view._updateFlags = UPDATE_COLOR | UPDATE_VISIBLE | UPDATE_BLEND;
}

function roomFor(width: number, height: number): RenderTexture {
  if (target && target.width >= width && target.height >= height) return target;
  const size = { width: Math.max(width, target?.width ?? 0), height: Math.max(height, target?.height ?? 0) };
  target?.destroy(true);
  target = RenderTexture.create({ ...size, resolution: 1 });
  return target;
}
