import type { Node } from '../scene/node';
import type { Point } from '../scene/matrix';
import { TouchEvent, type TouchType } from './touch-event';

const TYPES: readonly TouchType[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];

interface Hold {
  target: Node;
  last: Point;
}

/**
 * Turns fingers into touch events. A touch belongs to the topmost node with a handler under the finger and stays
 * with it wherever the finger and the node go.
 */
class Touches {
  /** How many fingers may act at once. One is right for dragging; a level with two pads asks for more. */
  fingers = 1;
  private root: Node | null = null;
  private holds = new Map<number, Hold>();

  setRoot(root: Node): void {
    this.root = root;
  }

  press(finger: number, location: Point): void {
    if (this.holds.has(finger)) this.cancel(finger);
    if (this.holds.size >= this.fingers || !this.root) return;
    const target = touchedNode(this.root, location);
    if (!target || [...this.holds.values()].some((hold) => hold.target === target)) return;
    this.holds.set(finger, { target, last: location });
    this.tell('touchstart', finger, target, location, location);
  }

  move(finger: number, location: Point): void {
    const hold = this.holds.get(finger);
    if (!hold) return;
    const { last } = hold;
    hold.last = location;
    this.tell('touchmove', finger, hold.target, location, last);
  }

  lift(finger: number, location: Point): void {
    const hold = this.holds.get(finger);
    if (!hold) return;
    this.holds.delete(finger);
    const inside = hold.target.isValid && hold.target.holds(location);
    this.tell(inside ? 'touchend' : 'touchcancel', finger, hold.target, location, hold.last);
  }

  cancel(finger: number): void {
    const hold = this.holds.get(finger);
    if (!hold) return;
    this.holds.delete(finger);
    this.tell('touchcancel', finger, hold.target, hold.last, hold.last);
  }

  cancelAll(): void {
    for (const finger of [...this.holds.keys()]) this.cancel(finger);
  }

  private tell(type: TouchType, finger: number, target: Node, location: Point, previous: Point): void {
    if (!target.isValid || !target.awake) return;
    const event = new TouchEvent(type, finger, target, location, previous);
    const path: Node[] = [];
    for (let node: Node | null = target; node; node = node.parent) if (node.events.has(type)) path.push(node);
    for (const node of path) {
      if (event.stopped) return;
      if (!node.isValid || !node.awake) continue;
      event.currentTarget = node;
      node.events.emit(type, event);
    }
  }
}

/** The topmost node at a point that listens to touches; those without handlers let them through. */
export function touchedNode(node: Node, location: Point): Node | null {
  if (!node.active || (node.touchLimit && !node.touchLimit(node.toLocal(location)))) return null;
  for (let index = node.children.length - 1; index >= 0; index--) {
    const found = touchedNode(node.children[index]!, location);
    if (found) return found;
  }
  return TYPES.some((type) => node.events.has(type)) && node.holds(location) ? node : null;
}

export const touches = new Touches();
