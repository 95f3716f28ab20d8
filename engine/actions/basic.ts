import type { Node } from '../scene/node';
import type { Action } from './action';
import { linear, type Easing } from './easing';

export interface Animated {
  x?: number;
  y?: number;
  angle?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  opacity?: number;
  width?: number;
  height?: number;
}

type Key = Exclude<keyof Animated, 'scale'>;
type Values = { [key in Key]?: number };

/** Sums of 1/60 s never meet a whole time exactly: what ends this soon ends now. */
const CLOSE = 1e-6;

/** Calls `step` with the eased part, the last time with exactly 1. */
function over(seconds: number, ease: Easing, begin: (node: Node) => (part: number) => void): Action {
  return (node) => {
    const step = begin(node);
    let time = 0;
    return (dt) => {
      time += dt;
      if (time < seconds - CLOSE) {
        step(ease(time / seconds));
        return null;
      }
      step(1);
      return Math.max(0, time - seconds);
    };
  };
}

/** Each direction starts from its own scale: a mirrored or squashed thing doesn't jump. */
function apart({ scale, ...values }: Animated): Values {
  return scale === undefined ? values : { scaleX: scale, scaleY: scale, ...values };
}

/** To the given values, whatever they are when it begins. */
export function to(seconds: number, { color, ...target }: Animated & { color?: number }, ease: Easing = linear): Action {
  const plain = apart(target);
  const keys = Object.keys(plain) as Key[];
  return over(seconds, ease, (node) => {
    const from = keys.map((key) => node[key]);
    const tint = color === undefined ? null : mix(node.color, color);
    return (part) => {
      for (let index = 0; index < keys.length; index++) {
        const key = keys[index]!;
        const end = plain[key]!;
        node[key] = part === 1 ? end : from[index]! + (end - from[index]!) * part;
      }
      if (tint) node.color = tint(part);
    };
  });
}

/** By the given amounts. Several add up, and a value set meanwhile is kept and moved on from. */
export function by(seconds: number, amounts: Animated, ease: Easing = linear): Action {
  const change = apart(amounts);
  const keys = Object.keys(change) as Key[];
  return over(seconds, ease, (node) => {
    const origin = keys.map((key) => node[key]);
    const written = [...origin];
    return (part) => {
      for (let index = 0; index < keys.length; index++) {
        const key = keys[index]!;
        origin[index]! += node[key] - written[index]!;
        node[key] = origin[index]! + change[key]! * part;
        written[index] = node[key];
      }
    };
  });
}

/** Along a cubic curve from where the node is, over two control points to the end. */
export function bezierTo(seconds: number, [one, two, end]: Record<'x' | 'y', number>[], ease: Easing = linear): Action {
  return over(seconds, ease, (node) => {
    const start = node.position;
    const at = (t: number, axis: 'x' | 'y') =>
      (1 - t) ** 3 * start[axis] + 3 * t * (1 - t) ** 2 * one![axis] + 3 * t * t * (1 - t) * two![axis] + t ** 3 * end![axis];
    return (part) => {
      node.x = part === 1 ? end!.x : at(part, 'x');
      node.y = part === 1 ? end!.y : at(part, 'y');
    };
  });
}

/** Any number that is not a node's own: a sprite's fill, the camera's zoom. */
export function change(
  seconds: number,
  from: number | (() => number),
  end: number,
  set: (value: number) => void,
  ease: Easing = linear,
): Action {
  return over(seconds, ease, () => {
    const start = typeof from === 'number' ? from : from();
    return (part) => set(part === 1 ? end : start + (end - start) * part);
  });
}

export function wait(seconds: number): Action {
  return over(seconds, linear, () => () => {});
}

export function call(callback: () => void): Action {
  return () => (dt) => {
    callback();
    return dt;
  };
}

export const hide: Action = (node) => call(() => (node.active = false))(node);

function mix(from: number, end: number): (part: number) => number {
  const channel = (value: number, shift: number) => (value >> shift) & 0xff;
  return (part) =>
    [16, 8, 0].reduce((color, shift) => {
      const start = channel(from, shift);
      return color | (Math.round(start + (channel(end, shift) - start) * Math.min(1, Math.max(0, part))) << shift);
    }, 0);
}
