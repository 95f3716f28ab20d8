type Place = readonly [x: number, y: number];
/** The same in all steps, or by step. */
type BySteps<Value> = Value | Readonly<Record<number, Value>>;

/** When a layer counts as done, in percent. */
export interface Goal {
  /** Painted on: at least this much shows. */
  painted: number;
  /** Wiped off: at most this much is left. */
  wiped: number;
  /** Instead of both: at least this part of its cells was crossed. */
  cells?: number;
}

/** A loop that goes with the work. */
export interface ToolClip {
  name: string;
  /** Begins when the tool is lifted, not only near its layers. */
  fromStart?: boolean;
  /** Goes on when the tool leaves its layers. */
  staysOn?: boolean;
}

/** An effect entity that hangs on the tool: always while it is held, or only near its layers. */
export interface ToolEffect {
  name: string;
  /** From the tip, in the tool's own space. */
  at?: Place;
  angle?: number;
  scale?: number;
  behind?: boolean;
  onlyNear?: boolean;
}

/** Bubbles that it rubs up: entities of the class `levelBub`. */
export interface ToolFoam {
  name: string;
  /** The layer under whose mask they lie, so that water can wash them away. */
  on: string;
  /** Which of their pictures, from 0. */
  type?: BySteps<number>;
  scale?: BySteps<number>;
  /** From one to the next, in units of the layer. */
  room?: number;
}

/** What one tool does in a level of steps. Everything that it leaves out is as most tools have it. */
export interface ToolRow {
  /** The layers that it works, by step. */
  works: Readonly<Record<number, string | readonly string[]>>;
  /** Layers that it wipes along with them. */
  along?: Readonly<Record<number, readonly string[]>>;
  /** How it is turned in the hand. */
  held?: number;
  /** Children that only show at rest (a cap), and only in the hand. */
  atRest?: readonly string[];
  inHand?: readonly string[];
  /** The child that it works at; without one, "trigger". */
  tip?: string;
  /** From there to where it works, on screen: a shower head works below itself. */
  reach?: Place;
  goal?: Partial<Goal>;
  clip?: ToolClip;
  effect?: ToolEffect;
  foam?: ToolFoam;
  /** Tells at every move how far its layer is: "SHOW_LEVEL11_WATER". */
  feedsWater?: boolean;
}

/** What all tools of a level have in common. */
export interface ToolRules {
  goal: Goal;
  /** Shares of the tip's and the layer's size within which it counts as near, and as used. */
  near: Place;
  used: Place;
  /** Cells and brush of a layer that has been filled up. */
  cell: number;
  /** Seconds between two bubbles. */
  pause: number;
}

export const USUAL_RULES: ToolRules = { goal: { painted: 80, wiped: 10 }, near: [1, 1], used: [1, 0.5], cell: 80, pause: 0.05 };

export const inStep = <Value extends number>(value: BySteps<Value> | undefined, step: number, usual: Value): Value =>
  (typeof value === 'object' ? value[step] : value) ?? usual;
