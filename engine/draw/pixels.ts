import { Matrix, RenderTexture, UPDATE_BLEND, UPDATE_COLOR, UPDATE_VISIBLE, type Container } from 'pixi.js';
import type { Node } from '../scene/node';
import { clock } from '../time/clock';
import { later } from '../time/later';
import { display } from './display';
import { MaskEffect } from './mask-effect';

const CLEAR = [0, 0, 0, 0];
const matrix = new Matrix();
/** One for all calls, as large as the largest node read so far. */
let target: RenderTexture | null = null;

/**
 * A node as it looks by itself, with all below it: four bytes for each unit of its rectangle, top row first, colours
 * multiplied by their opacity, so that where nothing is drawn all four are 0. What its parents do to it (opacity,
 * scale, masks, being off screen) doesn't count; strokes end where they were drawn, however rough their edge looks.
 * Null when it or its parent is hidden, or it is gone.
 *
 * `every` 2 gives every second column and row, from the first: the very same values for a quarter of the work.
 */
export function readPixels(node: Node, every = 1): Uint8Array | null {
  const size = drawAlone(node, every);
  if (!size) return null;
  const pixels = new Uint8Array(size.width * size.height * 4);
  const { gl } = display.renderer;
  if (size.hasContent) gl.readPixels(0, 0, size.width, size.height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  return pixels;
}

/** The graphics chip is asked from then on whether it has drawn what is to be read; in the end it is waited for. */
const PATIENCE = { first: 0.05, last: 0.3 };

/** The same, but the answer comes a few frames later: reading at once waits for all that is still to be drawn. */
export function readPixelsLater(node: Node, every: number, then: (pixels: Uint8Array | null) => void): void {
  const { gl } = display.renderer;
  // Old devices have WebGL 1 only, and no such buffers.
  if (gl.PIXEL_PACK_BUFFER === undefined) {
    then(readPixels(node, every));
    return;
  }
  const size = drawAlone(node, every);
  const buffer = size?.hasContent ? gl.createBuffer() : null;
  if (!size || !buffer) {
    then(size && new Uint8Array(size.width * size.height * 4));
    return;
  }
  const pixels = new Uint8Array(size.width * size.height * 4);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
  gl.bufferData(gl.PIXEL_PACK_BUFFER, pixels.length, gl.STREAM_READ);
  gl.readPixels(0, 0, size.width, size.height, gl.RGBA, gl.UNSIGNED_BYTE, 0);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
  const drawn = gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0);
  gl.flush();
  const look = (since: number): void => {
    const state: unknown = drawn && !gl.isContextLost() ? gl.getSyncParameter(drawn, gl.SYNC_STATUS) : null;
    // Whoever runs the clock wants the same answer in the same frame each time.
    if (state === gl.UNSIGNALED && since < PATIENCE.last && !clock.isTakenOver) {
      later(0, () => look(since + 1 / 60));
      return;
    }
    // Lost with the graphics context, even if that is back already.
    if (state === null) {
      then(null);
      return;
    }
    gl.deleteSync(drawn);
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
    gl.getBufferSubData(gl.PIXEL_PACK_BUFFER, 0, pixels);
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
    gl.deleteBuffer(buffer);
    then(pixels);
  };
  later(PATIENCE.first, () => look(PATIENCE.first));
}

interface Drawn {
  width: number;
  height: number;
  hasContent: boolean;
}

function drawAlone(node: Node, every: number): Drawn | null {
  const { renderer } = display;
  if (!node.isValid || !node.active || node.parent?.active === false || renderer.gl.isContextLost()) return null;
  const { box, view } = node;
  const width = Math.ceil(Math.floor(box.width) / every);
  const height = Math.ceil(Math.floor(box.height) / every);
  // A mask without any strokes hides its node by this flag, which a render of the node itself would pass over.
  const hasContent = width * height > 0 && view.renderable;
  if (!hasContent) return { width, height, hasContent };
  // The middle of each pixel lies where it lies when all are read.
  const shift = (1 - 1 / every) / 2;
  matrix.set(1 / every, 0, 0, 1 / every, shift - box.x / every, shift + (box.y + box.height) / every);
  const wasGroup = view.isRenderGroup;
  MaskEffect.isExact = true;
  renderer.render({ container: view, target: roomFor(width, height), transform: matrix, clearColor: CLEAR });
  MaskEffect.isExact = false;
  if (!wasGroup) rejoin(view);
  return { width, height, hasContent };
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
