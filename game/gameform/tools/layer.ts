import { countOpaque, Mask, readPixels, type Node, type Point } from '../../../engine';
import { Scratch_ticket } from '../wipe/scratch-ticket';
import { flood, hurry } from './flood';

declare module '../../../engine/scene/node' {
  interface NodeValues {
    /** Of a layer: how much there is to see of it while it is whole. */
    pixelsLen?: number;
    /** Finished; of a tool: it has reported. */
    isOver?: boolean;
  }
}

const maskOf = (layer: Node): Mask | null => layer.child('ticket_mask')?.getComponent(Mask) ?? null;
const ticketOf = (layer: Node): Scratch_ticket | null => layer.getComponent(Scratch_ticket);

export const isLayer = (node: Node): boolean => ticketOf(node) !== null;

/** Every second column and row will do: the share is the same. */
export const countOpaquePixels = (layer: Node): number => countOpaque(readPixels(layer, 2));

/** Clean again: whole or empty, whichever it is without strokes. */
export function startAfresh(layer: Node, cell: number, brush = cell): void {
  hurry(layer);
  ticketOf(layer)?.onInit(cell, brush);
}

/** Cleans a layer, and measures the whole of it the first time. It must be shown by then, though maybe off screen. */
export function setPixelsLen(layer: Node, cell: number, brush = cell): void {
  startAfresh(layer, cell, brush);
  layer.pixelsLen ||= countWith(layer, true);
}

/** Shows only where tools have worked; the other kind shows everywhere else. */
export const isPaintedOn = (layer: Node): boolean => maskOf(layer)?.inverted === false;

/** How much of a layer shows, in percent of the whole. Not a number when it cannot be read, which passes no test. */
export function shownShare(layer: Node): number {
  hurry(layer);
  const shown = countOpaquePixels(layer);
  // Without a graphics context there was nothing to measure when it was laid. It shows what its other half hides.
  layer.pixelsLen ||= shown + countWith(layer, isPaintedOn(layer));
  return (shown / layer.pixelsLen) * 100;
}

function countWith(layer: Node, inverted: boolean): number {
  const mask = maskOf(layer);
  if (!mask) return NaN;
  const own = mask.inverted;
  mask.inverted = inverted;
  const count = countOpaquePixels(layer);
  mask.inverted = own;
  return count;
}

/** The share of its cells that tools have crossed, in percent. */
export const wipedShare = (layer: Node): number => ticketOf(layer)?.calcProgress() ?? NaN;

export function wipe(layer: Node, worldPoint: Point): void {
  hurry(layer);
  ticketOf(layer)?.setClearMask(worldPoint);
}

/** A painted layer shows whole, gaps and all. From here on it can be wiped off. */
export function fillUp(layer: Node, cell = 80): void {
  hurry(layer);
  const mask = maskOf(layer);
  if (mask) mask.inverted = true;
  startAfresh(layer, cell);
}

/** The tool has done enough, the rest of the layer follows from there: all of it is painted or wiped. */
export function complete(layer: Node, from: Point, done: () => void): void {
  const mask = maskOf(layer);
  if (mask && layer.active) flood(layer, mask, from, done);
  else done();
}
