import { readPixels, scenes, screen, touchedNode, type Node, type Point } from '../engine';
import { WipeLayer } from '../game/gameform/wipe/wipe-layer';

/** A node, or its name, or its path of names. */
export type Thing = Node | string;

export function look(thing: Thing): Node {
  const node = typeof thing === 'string' ? scenes.root.find(thing) : thing;
  if (!node) throw new Error(`there is no "${String(thing)}" to be seen`);
  return node;
}

export function childrenOf(thing: Thing): Node[] {
  return [...look(thing).children];
}

/** The middle of a thing on screen. */
export const middleOf = (node: Node): Point => node.pointIn();

/** A point at which a finger reaches the thing itself, the middle first; null when something covers all of it. */
export function touchPoint(node: Node): Point | null {
  const shares = [0.5, 0.35, 0.65, 0.2, 0.8, 0.08, 0.92];
  for (const across of shares) {
    for (const up of shares) {
      const point = node.pointIn(across, up);
      const isOnScreen = point.x >= 0 && point.y >= 0 && point.x <= screen.width && point.y <= screen.height;
      if (isOnScreen && reaches(node, point)) return point;
    }
  }
  return null;
}

function reaches(node: Node, point: Point): boolean {
  const touched = touchedNode(scenes.root, point);
  return touched !== null && (touched === node || touched.isBelow(node));
}

/** Units from one point that is looked at to the next. */
const APART = 6;

/** Points on screen at which a layer has something to show while it is whole; those of its box when that can't be seen. */
export function shapeOf(layer: Node): readonly Point[] {
  const { x, y, width, height } = layer.box;
  const columns = Math.ceil(Math.floor(width) / APART);
  const rows = Math.ceil(Math.floor(height) / APART);
  const mask = layer.getComponent(WipeLayer)?.mask;
  const { opacity } = layer;
  if (mask) mask.enabled = false;
  layer.opacity = 255;
  const pixels = mask && readPixels(layer, APART);
  if (mask) mask.enabled = true;
  layer.opacity = opacity;
  const shows = (index: number): boolean => !pixels || pixels[index * 4 + 3]! > 0;
  const all = Array.from({ length: columns * rows }, (_, index) => index);
  const seen = all.filter(shows);
  return (seen.length > 0 ? seen : all).map((index) =>
    layer.toWorld({ x: x + (index % columns) * APART, y: y + height - Math.floor(index / columns) * APART }),
  );
}
