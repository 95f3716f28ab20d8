import type { Node } from '../scene/node';
import { isFlat, type Point } from '../scene/matrix';
import { clock } from '../time/clock';
import { TouchEvent, type TouchType } from './touch-event';

/**
 * What a node may listen to. 'touchpass' tells of every event on this node or below it before anyone else hears of
 * it, whoever stops it later: a list notices that it is being pulled by one of its cards.
 */
const AFTER_START = ['touchmove', 'touchend', 'touchcancel'];
const LISTENED = ['touchstart', ...AFTER_START, 'touchpass'];
/** A finger that has not moved for so many milliseconds only rests, unless it has carried something there. */
const RESTS = 700;
/** A finger that rests, or only taps, still moves so far. */
export const TREMBLE = 14;

interface Hold {
  target: Node;
  /** Where it last began to rest, and when. */
  still: Point;
  since: number;
  /** It has been elsewhere. */
  moved: boolean;
  last: Point;
  taken: boolean;
}

/**
 * Turns fingers into touch events. A touch belongs to the topmost node with a handler under the finger and stays
 * with it wherever the finger and the node go.
 */
class Touches {
  /** How many fingers may act at once. One is right for dragging; a level with two pads asks for more. */
  fingers = 1;
  /** Touches so far: tells one drag from the next. */
  count = 0;
  /** How far all fingers have moved so far, in units. */
  way = 0;
  /** What was held can go back first, so that its release changes nothing. */
  beforeInterrupt: (held: Node) => void = () => {};
  private root: Node | null = null;
  private holds = new Map<number, Hold>();

  get areHeld(): boolean {
    return this.holds.size > 0;
  }

  setRoot(root: Node): void {
    this.root = root;
  }

  /** `reach`: how far beside a thing that can be dragged a finger may land and still take it. */
  press(finger: number, location: Point, reach = 0): void {
    if (this.holds.has(finger)) this.cancel(finger);
    for (const [other, hold] of this.holds) if (!isActing(hold)) this.holds.delete(other);
    // Two thumbs that play at once are not in each other's way.
    if (this.holds.size >= this.fingers) for (const [other, hold] of this.holds) if (isResting(hold)) this.interrupt(other);
    if (this.holds.size >= this.fingers || !this.root) return;
    const touched = touchedNode(this.root, location);
    const target = touched && !touched.isBackground ? touched : (nearestDraggable(this.root, location, reach) ?? touched);
    if (!target || [...this.holds.values()].some((hold) => hold.target === target)) return;
    this.holds.set(finger, { target, still: location, since: clock.now(), moved: false, last: location, taken: false });
    this.count += 1;
    this.tell('touchstart', finger, target, location, location);
  }

  move(finger: number, location: Point): void {
    const hold = this.holds.get(finger);
    if (!hold) return;
    const { last } = hold;
    hold.last = location;
    if (distance(location, hold.still) > TREMBLE) Object.assign(hold, { still: location, since: clock.now(), moved: true });
    this.way += Math.hypot(location.x - last.x, location.y - last.y);
    this.tell('touchmove', finger, hold.target, location, last);
  }

  /** The window has changed: a finger that stayed where it was is elsewhere in the game now, and so is what it holds. */
  relocate(finger: number, location: Point): void {
    const hold = this.holds.get(finger);
    if (!hold) return;
    Object.assign(hold, { last: location, still: location });
    this.move(finger, location);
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

  /** Gives a running touch to an ancestor: what had it gets a cancel. Once only, so that two lists never fight for it. */
  takeOver(finger: number, taker: Node): boolean {
    const hold = this.holds.get(finger);
    if (!hold || hold.taken) return false;
    const { target, last } = hold;
    hold.taken = true;
    hold.target = taker;
    if (target !== taker) this.tell('touchcancel', finger, target, last, last, taker);
    return true;
  }

  cancelAll(): void {
    for (const finger of [...this.holds.keys()]) this.cancel(finger);
  }

  /** A call or a window takes a finger away, or all of them: nobody has let go. */
  interrupt(finger?: number): void {
    for (const [one, { target }] of [...this.holds]) {
      if (finger !== undefined && one !== finger) continue;
      if (target.isValid) this.beforeInterrupt(target);
      this.cancel(one);
    }
  }

  private tell(type: TouchType, finger: number, target: Node, location: Point, previous: Point, end: Node | null = null): void {
    if (!target.isValid || !target.awake) return;
    const event = new TouchEvent(type, finger, target, location, previous);
    const path = pathFrom(target, end);
    for (const listened of ['touchpass', type]) {
      // Who listens is settled before the first handler runs.
      for (const node of path.filter((one) => one.events.has(listened))) {
        if (event.stopped) return;
        if (!node.isValid || !node.awake) continue;
        event.currentTarget = node;
        node.events.emit(listened, event);
      }
    }
  }
}

/**
 * Phones are held in two hands, and a thumb may rest at the edge for minutes: where the thing below it has gone, or only
 * wanted to be touched, no other finger has to wait.
 */
function isActing({ target }: Hold): boolean {
  return target.isValid && target.awake && pathFrom(target).some(({ events }) => AFTER_START.some((type) => events.has(type)));
}

const distance = (one: Point, other: Point): number => Math.hypot(one.x - other.x, one.y - other.y);

const isResting = ({ target, since, moved }: Hold): boolean =>
  clock.now() - since > RESTS && !(moved && pathFrom(target).some(({ isDraggable }) => isDraggable));

function pathFrom(target: Node, end: Node | null = null): Node[] {
  const path: Node[] = [];
  for (let node: Node | null = target; node && node !== end; node = node.parent) path.push(node);
  return path;
}

/** The topmost node at a point that listens to touches; those without handlers let them through. */
export function touchedNode(node: Node, location: Point): Node | null {
  if (!node.active || (node.touchLimit && !node.touchLimit(node.toLocal(location)))) return null;
  for (let index = node.children.length - 1; index >= 0; index--) {
    const found = touchedNode(node.children[index]!, location);
    if (found) return found;
  }
  return LISTENED.some((type) => node.events.has(type)) && node.holds(location) ? node : null;
}

function nearestDraggable(root: Node, location: Point, reach: number): Node | null {
  let nearest: Node | null = null;
  let least = reach;
  const search = (node: Node): void => {
    if (!node.active || (node.touchLimit && !node.touchLimit(node.toLocal(location)))) return;
    const distance = node.isDraggable && !node.touchShape ? distanceTo(node, location) : Infinity;
    if (distance < least) {
      nearest = node;
      least = distance;
    }
    node.children.forEach(search);
  };
  search(root);
  return nearest;
}

function distanceTo(node: Node, location: Point): number {
  if (isFlat(node.worldMatrix)) return Infinity;
  const { x, y } = node.toLocal(location);
  const { box } = node;
  const edge = node.toWorld({
    x: Math.min(Math.max(x, box.x), box.x + box.width),
    y: Math.min(Math.max(y, box.y), box.y + box.height),
  });
  return Math.hypot(edge.x - location.x, edge.y - location.y);
}

export const touches = new Touches();
