import {
  backOut,
  change,
  later,
  linear,
  scenes,
  screen,
  shine,
  sineOut,
  Sprite,
  type Easing,
  type Node,
  type Point,
} from '../../../engine';
import { lagBehind, poseOf, showAside, showAsIs, type Pose } from './pose';

/*
 * What a thing shows the player. Only its look moves, apart from the thing's own actions: for whoever counts, measures
 * or stops it, it is where it belongs at once.
 */

const HAND_SECONDS = 0.12;
const SETTLE_SECONDS = 0.28;
const DROP_SECONDS = 0.45;
const GLEAM_SECONDS = 0.55;
const gleam = shine({ seconds: GLEAM_SECONDS, pause: 0, times: 1, width: 0.3, strength: 0.45 });

/** What moves each thing's look now. */
const latest = new WeakMap<Node, object>();

/** Things that are just being let go, and how they refuse once they lie. */
const landing = new WeakMap<Node, (() => void) | undefined>();

/** Shows a thing beside where it is, by a measure that depends on the part of the time that has passed. */
function play(node: Node, seconds: number, lagAt: (part: number) => Pose, ease: Easing = linear, then?: () => void): void {
  const own = {};
  latest.set(node, own);
  const show = (part: number): void => {
    if (!node.isValid || latest.get(node) !== own) return;
    if (part !== 1) {
      showAside(node, lagAt(part));
      return;
    }
    showAsIs(node);
    then?.();
  };
  show(0);
  scenes.root.run(change(seconds, 0, 1, show, ease));
}

/** From how the player has just seen it, a thing comes to how it is now. */
function comeFrom(node: Node, seen: Pose, seconds: number, ease: Easing, then?: () => void): void {
  let lag = lagBehind(node, seen);
  let isUnderWay = false;
  const lagAt = (part: number): Pose => {
    // Until the next frame, whoever lifts it or lets it go may still do something to it.
    if (part !== 0 && !isUnderWay) lag = lagBehind(node, seen);
    isUnderWay = part !== 0;
    const { x, y, angle, scale } = lag;
    const rest = 1 - part;
    return { x: x * rest, y: y * rest, angle: angle * rest, scale: 1 + (scale - 1) * rest };
  };
  play(node, seconds, lagAt, ease, then);
}

/** Whatever is done to a thing in the hand, its look comes after in a moment: nothing jumps. */
export function follow(node: Node, change: () => void, seconds = HAND_SECONDS): void {
  const seen = poseOf(node);
  change();
  comeFrom(node, seen, seconds, sineOut);
}

/** Whatever is done to a thing that is let go, it comes to rest there with a small overshoot. */
export function land(node: Node, change: () => void, seconds = SETTLE_SECONDS): void {
  const seen = poseOf(node);
  landing.set(node, undefined);
  change();
  const then = landing.get(node);
  landing.delete(node);
  comeFrom(node, seen, seconds, backOut, then);
}

/** Grows from a part of its size to all of it: something that unfolds. */
export function unfold(node: Node, from: number): void {
  const seen = poseOf(node);
  comeFrom(node, { ...seen, scale: seen.scale * from }, HAND_SECONDS, sineOut);
}

/** Comes to rest from where something was let go, which was so many times as large. */
export function settle(node: Node, letGoAt: Point, grown = 1): void {
  showAsIs(node);
  const rest = poseOf(node);
  comeFrom(node, { ...rest, ...letGoAt, scale: rest.scale * grown }, SETTLE_SECONDS, backOut);
}

/** Flies in an arch from where it has been, and turns over once on its way. */
export function flyFrom(node: Node, start: Point, height: number, seconds = 0.45): void {
  showAsIs(node);
  const { x, y } = lagBehind(node, { ...poseOf(node), ...start });
  const turn = x < 0 ? 360 : -360;
  play(node, seconds, (part) => {
    const rest = 1 - part;
    return { x: x * rest, y: y * rest + 4 * part * rest * height, angle: turn * rest, scale: 1 };
  });
}

/** A light passes over it. */
export function gleamOver(node: Node): void {
  const sprite = node.getComponent(Sprite);
  if (!sprite || sprite.look) return;
  sprite.look = gleam;
  later(GLEAM_SECONDS, () => (sprite.look = null));
}

/** How high it still is at each part of the time of a fall. */
const dropAt = (part: number): number => {
  if (part < 0.55) return 1 - (Math.max(0, part) / 0.55) ** 2;
  return 0.12 * (1 - ((part - 0.775) / 0.225) ** 2);
};

/** Falls into its place from above, and bounces once. */
export function dropIn(node: Node, height: number, after = 0): void {
  const seconds = DROP_SECONDS + after;
  play(node, seconds, (part) => ({ x: 0, y: height * dropAt((part * seconds - after) / DROP_SECONDS), angle: 0, scale: 1 }));
}

/** Leaps over the upper edge of the screen, and drops back into its place so many seconds after it has left that. */
export function leapAway(node: Node, leap: number, away: number): void {
  const height = (screen.height - node.worldPosition.y) / poseOf(node.parent!).scale;
  const seconds = away + DROP_SECONDS;
  const heightAt = (time: number): number => Math.min(sineOut(Math.min(1, time / leap)), dropAt((time - away) / DROP_SECONDS));
  play(node, seconds, (part) => ({ x: 0, y: height * heightAt(part * seconds), angle: 0, scale: 1 }));
}

/** Comes from so far aside, and overshoots a little. */
export function slideFrom(node: Node, x: number, seconds = DROP_SECONDS): void {
  play(node, seconds, (part) => ({ x: x * (1 - backOut(part)), y: 0, angle: 0, scale: 1 }));
}

/** Jumps for joy. */
export function hop(node: Node, height: number): void {
  play(node, 0.36, (part) => ({ x: 0, y: Math.sin(part * Math.PI) * height, angle: 0, scale: 1 }));
}

/** Swells twice like a heart, small things more than large ones: it wants to be tapped. */
export function throb(node: Node): void {
  const { width, height } = node.worldBox;
  const swells = Math.min(0.3, 26 / Math.max(width, height, 1));
  play(node, 0.9, (part) => ({ x: 0, y: 0, angle: 0, scale: 1 + Math.sin(part * Math.PI * 2) ** 2 * swells }));
}

/** Jumps high: it has to be put away before what was just tried. */
export function callOut(node: Node): void {
  hop(node, 34);
}

/** Turns a little and back: it can be turned out. */
export function twist(node: Node): void {
  play(node, 0.7, (part) => ({ x: 0, y: 0, angle: Math.sin(part * Math.PI) * 70, scale: 1 + Math.sin(part * Math.PI) * 0.2 }));
}

/** Slips aside and back: it is loose, and can be pulled off. */
export function nudge(node: Node, x: number, y = 0): void {
  const wayAt = (part: number): number => Math.sin(part * Math.PI) ** 2;
  play(node, 0.8, (part) => ({ x: wayAt(part) * x, y: wayAt(part) * y, angle: 0, scale: 1 }));
}

/** Goes to and fro over what it lies on: that wants to be rubbed. */
export function rubToAndFro(node: Node): void {
  play(node, 0.9, (part) => ({ x: Math.sin(part * Math.PI * 6) * 26, y: 0, angle: 0, scale: 1 }));
}

/** Shakes its head: something is not right yet. What is just being let go first comes to rest. */
export function refuse(node: Node): void {
  // Of something round, no turn would be seen.
  const shake = (): void =>
    play(node, 0.5, (part) => {
      const swing = Math.sin(part * Math.PI * 6) * (1 - part);
      return { x: swing * 8, y: 0, angle: swing * 7, scale: 1 };
    });
  if (landing.has(node)) landing.set(node, shake);
  else shake();
}
