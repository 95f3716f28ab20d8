import { later, Mask, readPixels, readPixelsLater, type Box, type Node, type Point } from '../../../engine';
import { Coverage, EVERY } from '../wipe/coverage';
import { WipeLayer, type BrushSize } from '../wipe/wipe-layer';
import { flood, hurry } from './flood';
import { washOff } from './foam';

declare module '../../../engine/scene/node' {
  interface NodeValues {
    /** Of a layer: how much there is to see of it while it is whole. */
    pixelsLen?: number;
    /** The same, point by point. */
    coverage?: Coverage;
  }
}

/** Wide enough for one that sticks out of its cell. */
const CRUMB = 76;
/** Looking for them takes a moment: so many strokes lie between. */
const OFTEN = 5;
/** Of a layer that only measures: more of them are most of it. */
const LAST_CELLS = 3;

const ticketOf = (layer: Node): WipeLayer | null => layer.getComponent(WipeLayer);
const maskOf = (layer: Node): Mask | null => ticketOf(layer)?.mask ?? null;

export const isLayer = (node: Node): boolean => ticketOf(node) !== null;

/** Clean again: whole or empty, whichever it is without strokes. */
export function startAfresh(layer: Node, cell: number, brush = cell, stamp: BrushSize | null = null): void {
  hurry(layer);
  ticketOf(layer)?.onInit(cell, brush, stamp);
  const mask = maskOf(layer);
  // Whoever lifts the next tool sees what is left before anything is wiped.
  if (mask) layer.coverage?.follow(mask.strokes);
}

/** Tools will paint it in, or wipe it off; either begins with `startAfresh`. */
export const paintOn = (layer: Node): void => void invert(layer, false);
export const wipeOff = (layer: Node): void => void invert(layer, true);

function invert(layer: Node, inverted: boolean): void {
  const mask = maskOf(layer);
  if (mask) mask.inverted = inverted;
}

/** Cleans a layer, and measures the whole of it the first time: what lies in it must not change any more. */
export function setPixelsLen(layer: Node, cell: number, brush = cell): void {
  startAfresh(layer, cell, brush);
  measure(layer);
}

/** What is asked of its shape will be known in a moment. Things that are no layers need no measure. */
export function measure(layer: Node): void {
  if (layer.pixelsLen === undefined && maskOf(layer)) measureSoon(layer);
}

/** Hidden ones wait until they are shown. */
const unmeasured = new Set<Node>();
let isMeasuring = false;

/** One layer a frame, while the level comes in: together they would hold it up. */
function measureSoon(layer: Node): void {
  unmeasured.add(layer);
  if (!isMeasuring) later(0, measureNext);
  isMeasuring = true;
}

function measureNext(): void {
  for (const layer of unmeasured) {
    if (layer.isValid && !(layer.active && layer.parent?.active)) continue;
    unmeasured.delete(layer);
    if (!layer.isValid || layer.coverage) continue;
    // Without a graphics context there are no pixels: it is measured when that is back.
    asWhole(layer, () => readPixelsLater(layer, EVERY, (pixels) => (pixels ? keep(layer, pixels) : measureSoon(layer))));
    break;
  }
  isMeasuring = unmeasured.size > 0;
  if (isMeasuring) later(0, measureNext);
}

function keep(layer: Node, pixels: Uint8Array | null): void {
  if (!pixels || !layer.isValid || layer.pixelsLen !== undefined) return;
  layer.coverage = new Coverage(pixels, layer.box);
  layer.pixelsLen = layer.coverage.whole;
}

/** As if no tool had ever touched it, and turned to the player. */
function asWhole(layer: Node, look: () => void): void {
  const mask = maskOf(layer)!;
  const { opacity } = layer;
  mask.enabled = false;
  layer.opacity = 255;
  look();
  mask.enabled = true;
  layer.opacity = opacity;
}

/** Shows only where tools have worked; the other kind shows everywhere else. */
export const isPaintedOn = (layer: Node): boolean => maskOf(layer)?.inverted === false;

/** How much of a layer shows, in percent of the whole. Not a number when it cannot be read, which passes no test. */
export function shownShare(layer: Node): number {
  hurry(layer);
  const mask = maskOf(layer);
  if (!mask) return NaN;
  const crossed = (coverageOf(layer)?.share(mask.strokes) ?? NaN) * 100;
  return mask.inverted ? 100 - crossed : crossed;
}

/** Also when it is asked for before the layer's turn to be measured has come. Hidden ones can't be. */
function coverageOf(layer: Node): Coverage | undefined {
  const isShown = layer.active && layer.parent?.active !== false;
  if (layer.pixelsLen === undefined && isShown && maskOf(layer)) asWhole(layer, () => keep(layer, readPixels(layer, EVERY)));
  return layer.coverage;
}

/** Whether a point of the world lies within the outline of a thing. In the corners of a layer's box there often is nothing. */
export const isWithin = (thing: Node, worldPoint: Point): boolean =>
  thing.holds(worldPoint) && (!isLayer(thing) || (coverageOf(thing)?.spans(thing.toLocal(worldPoint)) ?? true));

/** Whether there is something of the thing under a point of the world, as far as a layer can tell. */
export const isOnThing = (layer: Node, worldPoint: Point): boolean => layer.coverage?.holds(layer.toLocal(worldPoint)) ?? true;

/** The share of its cells that tools have crossed, in percent. */
export const wipedShare = (layer: Node): number => ticketOf(layer)?.calcProgress() ?? NaN;

/** What is left to do at a layer, piece by piece. Of one that has nothing to show, the last cells that no tool has crossed. */
export function piecesLeft(layer: Node): readonly Box[] {
  const { coverage } = layer;
  if (coverage?.whole !== 0) return coverage?.pieces ?? [];
  const missed = ticketOf(layer)?.missed ?? [];
  return missed.length <= LAST_CELLS ? missed.map(heartOf) : [];
}

/** Neighbours are told apart by that. */
function heartOf({ x, y, width, height }: Box): Box {
  const rim = 0.22;
  return { x: x + width * rim, y: y + height * rim, width: width * (1 - 2 * rim), height: height * (1 - 2 * rim) };
}

/** When a layer counts as done, in percent: by the cells that tools have crossed, or else by what shows of it. */
interface Goal {
  cells?: number;
  /** Of one that is painted, and of one that is wiped. */
  shown: number;
  left: number;
}

/** Whether so much of the work at a layer is done. */
export function isWorked(layer: Node, { cells, shown, left }: Goal, share = 1): boolean {
  // Before it has turned, a layer that was just painted looks wiped.
  hurry(layer);
  if (cells !== undefined) return wipedShare(layer) >= cells * share;
  if (!layer.active) return false;
  return isPaintedOn(layer) ? shownShare(layer) >= shown * share : 100 - shownShare(layer) >= (100 - left) * share;
}

/** The answer is whether a tool has come there for the first time. */
export function wipe(layer: Node, worldPoint: Point): boolean {
  hurry(layer);
  const mask = maskOf(layer);
  const drawn = mask?.strokes.count ?? 0;
  const isNew = ticketOf(layer)?.setClearMask(worldPoint) ?? false;
  if (!mask) return isNew;
  layer.coverage?.follow(mask.strokes);
  if (mask.inverted && mask.strokes.count % OFTEN === 0 && ticketOf(layer)?.edge === 'hair') dropCrumbs(layer, mask);
  washOff(layer, mask, drawn);
  return isNew;
}

/** Hair that is cut off all around doesn't hang in the air. */
function dropCrumbs({ coverage }: Node, { strokes }: Mask): void {
  for (const { x, y } of coverage?.crumbs ?? []) strokes.disc(x, y, CRUMB);
}

/** A painted layer shows whole, gaps and all. From here on it can be wiped off. */
export function fillUp(layer: Node, cell = 80, brush = cell): void {
  hurry(layer);
  wipeOff(layer);
  startAfresh(layer, cell, brush);
}

/** The tool has done enough, the rest of the layer follows from there: all of it is painted or wiped. */
export function complete(layer: Node, from: Point, done: () => void): void {
  const mask = maskOf(layer);
  if (mask && layer.active) flood(layer, mask, from, done);
  else done();
}
