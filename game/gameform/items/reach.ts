import { scenes, screen, touchedNode, type Node, type Point } from '../../../engine';

/** So much of a thing must stay on screen, from its middle to the edge. */
const EDGE = 36;
const STEP = 20;
const FARTHEST = 240;

/**
 * What was let go beyond the edge of the screen, under a button or behind something that stays there could never be picked
 * up again: it goes on towards the middle until a finger reaches it: at its middle, or where it is held from there. Where all
 * of that way is covered it goes home; under a window that covers everything it stays where it is.
 */
export function bringIntoReach(thing: Node, view: Node, held: Point = { x: 0, y: 0 }): void {
  const { x, y } = thing.worldPosition;
  const letGoAt = { x: x + held.x, y: y + held.y };
  const start = onScreen(letGoAt);
  const [dx, dy] = [screen.width / 2 - start.x, screen.height / 2 - start.y];
  const distance = Math.hypot(dx, dy) || 1;
  const lies = thing.position;
  /** Lays it there, and tells whether a finger reaches it. */
  const layAt = (place: Point): boolean => {
    const isThere = place.x === letGoAt.x && place.y === letGoAt.y;
    thing.position = isThere ? lies : thing.parent!.toLocal({ x: place.x - held.x, y: place.y - held.y });
    return !isCovered(thing, place, view);
  };
  for (let way = 0; way <= FARTHEST; way += STEP) {
    if (layAt({ x: start.x + (dx * way) / distance, y: start.y + (dy * way) / distance })) return;
  }
  const home = thing.parent!.toWorld(thing.tss!.initPos);
  if (!layAt(onScreen({ x: home.x + held.x, y: home.y + held.y }))) layAt(start);
}

/** All things of a level that a finger reached while its window was so wide, whatever they lie in. */
export function thingsWithin(width: number, level: Node): Node[] {
  const isWithin = (thing: Node): boolean => {
    const { x, y } = level.toLocal(thing.worldPosition);
    return Math.abs(x) <= width / 2 - EDGE + 1 && Math.abs(y) <= screen.height / 2;
  };
  const found: Node[] = [];
  const search = (node: Node): void => {
    if (node.tss && !node.tss.isPutOver && isWithin(node)) found.push(node);
    node.children.forEach(search);
  };
  search(level);
  return found;
}

/** The window has changed. What still lies where it was at first stays there, if it can be seen. */
export function keepInReach(thing: Node, view: Node): void {
  const { x, y } = thing.tss!.initPos;
  const isHome = thing.x === x && thing.y === y;
  const place = thing.worldPosition.x;
  if (isHome && place > 0 && place < screen.width) return;
  bringIntoReach(thing, view);
  if (isHome) thing.tss!.moveHome(thing.position);
}

const clamp = (value: number, size: number): number => Math.min(Math.max(value, EDGE), size - EDGE);
const onScreen = ({ x, y }: Point): Point => ({ x: clamp(x, screen.width), y: clamp(y, screen.height) });

/** It can be taken away, or what it belongs to. */
const isLoose = (node: Node | null): boolean => node !== null && (node.isDraggable || isLoose(node.parent));

/** Something takes the touches there that is no part of the level, or that lies over the thing and stays there. */
function isCovered(thing: Node, point: Point, view: Node): boolean {
  const touched = touchedNode(scenes.root, point);
  if (!touched || touched.isBelow(thing) || view.isBelow(touched)) return false;
  return !touched.isBelow(view) || (thing.holds(point) && !isLoose(touched));
}
