import {
  backOut,
  by,
  call,
  change,
  easeIn,
  hide,
  repeat,
  screen,
  sineInOut,
  sineOut,
  to,
  together,
  wait,
  type Node,
} from '../../../engine';
import { likeness } from '../items/likeness';
import { outlineOf } from './outline';

/*
 * Words for what happens on screen between two steps. Each runs on the node's own actions and leaves it where a scene
 * would have put it.
 */
export type Side = 'left' | 'right' | 'top' | 'bottom';
const fast = easeIn(2);

/** Beyond the edge, so that nothing of a thing is left to be seen. */
const MARGIN = 120;

function beyond(node: Node, side: Side): { x: number } | { y: number } {
  const { x, y } = node.worldPosition;
  const box = outlineOf(node);
  const scale = Math.abs(node.parent?.worldMatrix.a ?? 0) || 1;
  const [across, up] = [screen.width / 2 / scale + MARGIN, screen.height / 2 / scale + MARGIN];
  if (side === 'left') return { x: -across - (box.x + box.width - x) / scale };
  if (side === 'right') return { x: across + (x - box.x) / scale };
  if (side === 'top') return { y: up + (y - box.y) / scale };
  return { y: -up - (box.y + box.height - y) / scale };
}

/** Appears where it is. */
export function reveal(node: Node, seconds = 1, opacity = 255): void {
  node.opacity = 0;
  node.active = true;
  node.run(to(seconds, { opacity }));
}

/** Vanishes where it is. */
export function fade(node: Node, seconds = 1): void {
  node.run(to(seconds, { opacity: 0 }), hide);
}

/** Gone at once for whoever counts or looks for it, while the player still sees it fade. */
export function vanish(node: Node, seconds = 0.2, parent = node.parent!): void {
  const picture = node.awake ? likeness(node, parent) : null;
  node.active = false;
  picture?.run(
    to(seconds, { opacity: 0 }),
    call(() => picture.destroy()),
  );
}

/** Slides off the screen. Its place is kept for `enter`. */
export function leave(node: Node, side: Side = 'left', { seconds = 1, after = 0 } = {}): void {
  const { position } = node;
  const away = () => Object.assign(node, { active: false, position });
  // What a hand still holds of it is back by then, and has to leave as well.
  const go = () => void node.run(to(seconds, beyond(node, side), backOut), call(away));
  if (after > 0) node.run(wait(after), call(go));
  else go();
}

/** Slides in from outside to where it belongs. */
export function enter(node: Node, side: Side = 'right', { seconds = 1, after = 0 } = {}): void {
  const { position } = node;
  node.active = true;
  Object.assign(node, beyond(node, side));
  node.run(wait(after), to(seconds, position, backOut));
}

/** Goes near to a thing, or away from it. */
export function zoom(node: Node, scale: number, place: Partial<Record<'x' | 'y', number>> = {}, seconds = 1): void {
  node.run(to(seconds, { scale, ...place }, backOut));
}

/** A long limb, which turns about a point far away, shrinks from a touch. */
export function twitch(node: Node): void {
  node.run(repeat(3, to(0.05, { angle: 1.5 }), to(0.05, { angle: -1.5 })), to(0.05, { angle: 0 }));
}

/** Comes down from above as if it hung on ropes, and sways a little. */
export function lower(node: Node, { seconds = 1, after = 0 } = {}): void {
  const { position, angle } = node;
  node.active = true;
  Object.assign(node, beyond(node, 'top'));
  const swaying = [2, -1.4, 0.7].map((turn) => to(0.16, { angle: angle + turn }, sineInOut));
  node.run(wait(after), to(seconds, position, sineOut), ...swaying, to(0.12, { angle }));
}

/** Springs off and is gone over the upper edge: a lid, a cap, a cover. */
export function liftOff(node: Node, { seconds = 0.5, after = 0 } = {}): void {
  const { position, angle, scaleX, scaleY } = node;
  const away = () => Object.assign(node, { active: false, position, angle });
  const crouch = together(to(0.1, { scaleY: scaleY * 0.86, scaleX: scaleX * 1.06 }), by(0.1, { y: -6 }));
  const flight = together(to(seconds, { ...beyond(node, 'top'), angle: angle + 30 }, fast), to(0.12, { scaleX, scaleY }));
  node.run(wait(after), crouch, flight, call(away));
}

/** Cloth, paper or a carpet that is rolled out from one of its edges. */
export function unroll(node: Node, from: Side = 'top', seconds = 0.6, easing = backOut): void {
  const { x, y, width, height, anchorX, anchorY, scaleX, scaleY } = node;
  const flat = from === 'top' || from === 'bottom';
  // How far the edge that lies still is from the point that the thing grows about.
  const edge = { left: -anchorX * width, right: (1 - anchorX) * width, top: (1 - anchorY) * height, bottom: -anchorY * height }[from];
  const roll = (part: number): void => {
    if (flat) Object.assign(node, { scaleY: scaleY * part, y: y + edge * scaleY * (1 - part) });
    else Object.assign(node, { scaleX: scaleX * part, x: x + edge * scaleX * (1 - part) });
  };
  roll(0);
  node.active = true;
  node.run(change(seconds, 0, 1, roll, easing));
}
