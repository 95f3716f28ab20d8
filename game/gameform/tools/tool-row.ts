import type { Action, MakeableClass, Node, Place, Point } from '../../../engine';
import type { Names } from '../course/step';
import type { Flow } from '../kitchen/stream';
import type { levelToolItem } from './level-tool-item';

/** A loop that goes with the work. */
export interface ToolClip {
  name: string;
  /** Begins when the tool is lifted, not only near its work. */
  fromStart?: boolean;
  /** Goes on when the tool leaves its work. So does one that began with an effect which is seen all the time. */
  staysOn?: boolean;
}

/** An effect entity that hangs on the tool: always while it is held, or only near its work. */
export interface ToolEffect {
  name: string;
  /** From the tip, in the tool's own space. */
  at?: Place;
  angle?: number;
  scale?: number;
  behind?: boolean;
  onlyNear?: boolean;
}

/** Bubbles that it rubs up: entities of the class `levelBub`. Which of them, the step says. */
export interface ToolFoam {
  name: string;
  /** The layer under whose mask they lie, so that water can wash them away; one for each thing that the tool works on. */
  on: Names;
  /** From one to the next, in units of the layer. */
  room?: number;
  /** No foam in the air: where it rises, when that is not the whole box of the layer. */
  within?(point: Point, layer: Node): boolean;
}

/** What comes out of it, by itself, where it is brought. */
export interface Pours {
  colour: number;
  flow?: Flow;
  /** How far it tilts; negative when its mouth is on the right. */
  tilt?: number;
  /** How far above what it fills. */
  drop?: number;
  /** Until it is tilted, while it flows, and until it is upright again. */
  seconds?: readonly [turns: number, flows: number, back: number];
  clip?: string;
}

/**
 * What a tool is like, whenever it is due; what it does then, the level's course says. Everything that a row leaves out is
 * as most tools have it.
 */
export interface ToolRow {
  /** A tool with a way of its own. */
  is?: MakeableClass<levelToolItem>;
  /** How it is turned in the hand. */
  heldAngle?: number;
  /** Upside down in the hand: bottles and tubes. */
  turnsOver?: boolean;
  /** Children that only show at rest (a cap), and only in the hand. */
  atRest?: readonly string[];
  inHand?: readonly string[];
  /** Children that only show near its work: what runs out of a jug. */
  atWork?: readonly string[];
  /** How its picture moves in the hand. */
  moves?: Action;
  /** A child that spins at its work. */
  spins?: string;
  /** From there to where it works, on screen: a shower head works below itself. */
  reach?: Place;
  clip?: ToolClip;
  effect?: ToolEffect;
  foam?: ToolFoam;
  /** Drops of this name are rubbed in where it goes. */
  melts?: string;
  /** Entities of this name fly off whatever it works on for the first time. */
  sheds?: { name: string; type: number; at?: Place };
  /** Held by its picture, and shown from its first stroke on: what sticks to it. */
  stain?: string;
  /** How it sounds when it takes or touches something, or is dipped. */
  grips?: string;
  pours?: Pours;
  /** Brought while something still runs by itself, it does nothing until that has ended. */
  waits?: boolean;
  /** Until it has done its work, it lies where it is let go. */
  staysPut?: boolean;
  /** What it has scooped or taken stays with it when it is let go. */
  keepsLoad?: boolean;
  /** There is always more in it: it can be taken again, and be the wrong one. */
  lasts?: boolean;
  /** To work dry, or with the colour of another pot, is a mistake. */
  needsColour?: boolean;
  /** It stays where it lies, and this child goes with the finger: a pad, a cap, a nozzle. */
  draws?: string;
  /** Tells at every move how far its layer is: "SHOW_LEVEL11_WATER". */
  feedsWater?: boolean;
  /** What it costs out of its turn, when that is not as with the others. */
  misuse?: ToolRules['misuse'];
}

export type ToolRows = Readonly<Record<string, ToolRow>>;

/** What all tools of a level have in common. */
export interface ToolRules {
  /** When a layer counts as done, in percent: painted ones by what shows, wiped ones by what is left. */
  shown: number;
  left: number;
  /** Width of the brush, and of the cells that are counted. */
  brush: number;
  cell: number;
  /** Shares of the tip's and the layer's size within which it counts as near, and as used. */
  near: Place;
  used: Place;
  /** Those boxes are measured as the tool is turned, not as the screen is. */
  turned: boolean;
  /**
   * What costs a wrong action out of its turn: to touch its work, to be let go there, to have done a little of it (a tool that
   * has done all of it must not come back once another one works), to be moved at all, to be let go anywhere, or nothing.
   */
  misuse: 'touched' | 'laid' | 'worked' | 'moved' | 'released' | 'never';
  /** What it must leave alone then: its own work, or all that is worked on. */
  spares: 'own' | 'all';
  /** The tool that has worked last may go on where it has something to do, until another one works. */
  lingers: boolean;
  /** Nothing in the picture tells which of several tools is next: the due one lies in the light from the start. */
  lit: boolean;
}

export const USUAL_RULES: ToolRules = {
  shown: 80,
  left: 10,
  brush: 80,
  cell: 80,
  near: [1, 1],
  used: [1, 0.5],
  turned: false,
  misuse: 'touched',
  spares: 'own',
  lingers: false,
  lit: false,
};
