import type { Action, Run } from './action';
import { to, type Animated } from './basic';
import { sineInOut } from './easing';

/** One after the other, without losing the rest of a frame in between. A step may end the node, and all with it. */
export function sequence(...steps: Action[]): Action {
  return (node) => {
    let index = 0;
    let run: Run | null = null;
    return (dt) => {
      let left = dt;
      while (index < steps.length && node.isValid) {
        run ??= steps[index]!(node);
        const over = run(left);
        if (over === null) return null;
        left = over;
        run = null;
        index += 1;
      }
      return left;
    };
  };
}

/** Side by side; done when the longest is. */
export function together(...parts: Action[]): Action {
  return (node) => {
    const runs: (Run | null)[] = parts.map((part) => part(node));
    return (dt) => {
      let going = false;
      let left = dt;
      for (let index = 0; index < runs.length; index++) {
        const over = runs[index]?.(dt);
        if (over === null) going = true;
        else if (over !== undefined) {
          runs[index] = null;
          left = Math.min(left, over);
        }
      }
      return going ? null : left;
    };
  };
}

export function repeat(times: number, ...steps: Action[]): Action {
  const once = sequence(...steps);
  return (node) => {
    let done = 0;
    let run: Run | null = null;
    return (dt) => {
      let left = dt;
      while (done < times) {
        run ??= once(node);
        const over = run(left);
        if (over === null) return null;
        run = null;
        done += 1;
        // Steps that take no time would spin for ever within one frame.
        if (over === left && times === Infinity) return null;
        left = over;
      }
      return left;
    };
  };
}

export const forever = (...steps: Action[]): Action => repeat(Infinity, ...steps);

/** As things breathe, swing and call for attention: so many seconds each way, without end. */
export const toAndFro = (seconds: number, there: Animated, back: Animated): Action =>
  forever(to(seconds, there, sineInOut), to(seconds, back, sineInOut));
