import { backOut, change, later, scenes, shine, Sprite, type Easing, type Node, type Point } from '../../../engine';

/*
 * What a thing shows the player. Only its look moves, apart from the thing's own actions: for whoever counts, measures
 * or stops it, it is where it belongs at once.
 */

const GLEAM_SECONDS = 0.55;
const gleam = shine({ seconds: GLEAM_SECONDS, pause: 0, times: 1, width: 0.3, strength: 0.45 });

/** What moves each thing's look now. */
const latest = new WeakMap<Node, object>();

/** Ends what it shows: who catches a thing on its way has it in the hand. */
export function calmDown(node: Node): void {
  const { art, view } = node;
  latest.delete(node);
  view.pivot.set(0);
  art.scale.set(1);
  art.angle = 0;
}

function play(node: Node, seconds: number, show: (part: number) => void, ease?: Easing): void {
  const own = {};
  calmDown(node);
  latest.set(node, own);
  const guarded = (part: number) => {
    if (node.isValid && latest.get(node) === own) show(part);
  };
  guarded(0);
  scenes.root.run(change(seconds, 0, 1, guarded, ease));
}

/** Comes after from where it just was. */
export function glide(node: Node, from: Point, seconds: number, ease?: Easing): void {
  const { x, y } = node.toLocal(from);
  play(node, seconds, (part) => node.view.pivot.set(-x * (1 - part), y * (1 - part)), ease);
}

/** Glides from where it was let go to where it is now, and comes to rest with a small overshoot. */
export function settle(node: Node, letGoAt: Point, heldScale = 1): void {
  const { x, y } = node.toLocal(letGoAt);
  const show = (part: number) => {
    node.view.pivot.set(-x * (1 - part), y * (1 - part));
    node.art.scale.set(1 + (heldScale - 1) * (1 - part));
  };
  play(node, 0.28, show, backOut);
}

/** A light passes over it. */
export function gleamOver(node: Node): void {
  const sprite = node.getComponent(Sprite);
  if (!sprite || sprite.look) return;
  sprite.look = gleam;
  later(GLEAM_SECONDS, () => (sprite.look = null));
}

/** Jumps for joy. */
export function hop(node: Node, height: number): void {
  const radians = (node.angle * Math.PI) / 180;
  const [up, aside] = [Math.cos(radians) * height, Math.sin(radians) * height];
  play(node, 0.36, (part) => {
    const arc = Math.sin(part * Math.PI);
    node.view.pivot.set(-aside * arc, up * arc);
  });
}

/** Jumps high: it has to be put away before what was just tried. */
export function callOut(node: Node): void {
  hop(node, 34);
}

/** Shakes its head: something is not right yet. */
export function refuse(node: Node): void {
  play(node, 0.5, (part) => (node.art.angle = part === 1 ? 0 : Math.sin(part * Math.PI * 6) * 7 * (1 - part)));
}
