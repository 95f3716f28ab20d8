import type { Point } from '../../../engine';

type Place = readonly [x: number, y: number];

/** When a layer counts as done, in percent. */
export interface Goal {
  /** Painted on: at least this much shows. */
  painted: number;
  /** Wiped off: at most this much is left. */
  wiped: number;
}

/** A loop that goes with the work. */
export interface ToolClip {
  name: string;
  /** From the moment it is lifted, or only near its layers. */
  plays?: 'held' | 'near';
  /** Goes on when the tool leaves its layers. */
  staysOn?: boolean;
}

/** An effect entity that hangs on the tool. */
export interface ToolEffect {
  name: string;
  /** From the trigger, in the tool's own space. */
  at?: Place;
  angle?: number;
  scale?: number;
  behind?: boolean;
  shows?: 'held' | 'near';
}

/** What one tool does in a level of steps. Everything that it leaves out is as most tools have it. */
export interface ToolRow {
  /** The layers that it works, by step. */
  works: Readonly<Record<number, string | readonly string[]>>;
  /** Layers that it wipes along with them. */
  along?: Readonly<Record<number, readonly string[]>>;
  /** How it is turned in the hand. */
  held?: number;
  /** The child that it works at. */
  tip?: string;
  /** From there to where it works, on screen: a shower head works below itself. */
  reach?: Place;
  goal?: Partial<Goal>;
  clip?: ToolClip;
  effect?: ToolEffect;
}

/** What all tools of a level have in common. */
export interface ToolRules {
  goal: Goal;
  /** Shares of the tip's and the layer's size within which it counts as near, and as used. */
  near: Place;
  used: Place;
  /** Cells and brush of a layer that has been filled up. */
  cell: number;
}

export const USUAL_RULES: ToolRules = { goal: { painted: 80, wiped: 10 }, near: [1, 1], used: [0.5, 0.5], cell: 80 };

export const pointOf = ([x, y]: Place): Point => ({ x, y });
