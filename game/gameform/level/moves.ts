import { backOut, call, hide, repeat, screen, to, wait, type Node } from '../../../engine';

/*
 * Words for what happens on screen between two steps. Each runs on the node's own actions and leaves it where a scene
 * would have put it.
 */
export type Side = 'left' | 'right' | 'top' | 'bottom';

/** Beyond the edge, whatever the size of the thing. */
const MARGIN = 200;

function beyond(node: Node, side: Side): { x: number } | { y: number } {
  const across = (screen.width + node.width) / 2 + MARGIN;
  const up = (screen.height + node.height) / 2 + MARGIN;
  return { left: { x: -across }, right: { x: across }, top: { y: up }, bottom: { y: -up } }[side];
}

/** Appears where it is. */
export function reveal(node: Node, seconds = 1): void {
  node.opacity = 0;
  node.active = true;
  node.run(to(seconds, { opacity: 255 }));
}

/** Vanishes where it is. */
export function fade(node: Node, seconds = 1): void {
  node.run(to(seconds, { opacity: 0 }), hide);
}

/** Slides off the screen. Its place is kept for `enter`. */
export function leave(node: Node, side: Side = 'left', { seconds = 1, after = 0 } = {}): void {
  const { position } = node;
  const away = () => Object.assign(node, { active: false, position });
  node.run(wait(after), to(seconds, beyond(node, side), backOut), call(away));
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
