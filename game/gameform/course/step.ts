import type { Node, Point } from '../../../engine';
import type { PutRules } from '../items/level-put-item';
import type { levelMap } from '../level/level-map';
import type { FoamKind } from '../tools/foam';
import type { BrushSize } from '../wipe/wipe-layer';

export type Names = string | readonly string[];

/** What has to be done: a step says one of these. */
interface Verbs {
  // With a tool, or layers with the finger:

  /** Layers that are painted in, all of them. */
  paints?: Names;
  /** Layers that are wiped off. */
  wipes?: Names;
  /** Spots of these names, each to be touched once. */
  touches?: Names;
  /** Places of these names, each to be filled with a piece or a drop. */
  puts?: Names;
  /** Liquids, powders, food, hidden until then: brought there, the tool pours by itself (`pours` in its row), and they come to light. */
  fills?: Names;
  /** Brought to one of these, the tool does the rest by itself: `does` tells how long that takes. It pumps, hammers, stamps. */
  at?: Names;
  /** Things of these names, taken one at a time, and carried to where `brings` or `into` says; without either, out of where they lie. */
  takes?: Names;
  /** A vessel that the tool scoops out of, as many `times` as that takes, and empties in `into`. */
  scoops?: string;
  /** It is moved about in there, over so many units in all (`way`), while what `from` names turns into `becomes`. */
  stirs?: string;

  // Without one:

  /** Switches, lids, bags: each is tapped, or `times` in all. */
  taps?: Names;
  /** Parts that come off: a tap, a pull or a swipe, as their `ComesOff` says. */
  off?: Names;
  /** A holder of things that come in now. Each belongs on a place of its name, among the children of `onto`. */
  things?: string;
  /** A thing of this name that belongs somewhere. */
  placed?: string;
  /** Something that the level's own code does, and tells with `finish`. */
  done?: string;
}

/**
 * One thing that the player has to do. It says who does it and to what; all numbers are read off its place in the
 * course. Layers, spots and places are children of the thing that is worked on, given by name or by path
 * ("shell/ticket_mask/rust"); "../stove" lies beside it. `things` and `onto` are looked for in the whole scene.
 */
export interface Step<Map extends levelMap = levelMap> extends Verbs {
  /** The tool whose turn it is. Layers without a tool are rubbed by the finger. */
  tool?: string;
  /** From here on this thing is worked on: it comes in while the one before leaves. */
  on?: string;
  /** It is a part of that one, seen from near: the view goes there, and back when the course does. */
  near?: string;
  /** Seconds for the way there, and back, when that is not as quick as usual. */
  zooms?: readonly [there: number, back: number];
  /** It opens behind this, instead of sliding in, or is the other side of the thing before, which turns over. */
  through?: 'steam' | 'gleam' | 'curtain' | 'turn';

  /** So many taps, scoops, things. */
  times?: number;
  timesIn?(map: Map): number;

  // Layers:

  /** When one counts as done, in percent: of its cells crossed, of its picture that shows, or of what is left of that. */
  cells?: number;
  shown?: number;
  left?: number;
  /** What follows for it then. Otherwise a painted layer shows whole, and a wiped one is gone. */
  ends?: 'stays' | ((layer: Node, workedAt: Point) => void);
  /** Layers that are worked along, however much is left of them: wiped ones go when the step is done. */
  along?: Names;
  /** A layer below, of which nothing can be seen any more when this one shows whole. */
  covers?: string;
  /** Widths of the brush and of the counted cells, and a stamp in place of a round brush. */
  brush?: number;
  cell?: number;
  stamp?: BrushSize;
  /** Nothing in the picture tells that it comes next: its tool lies in the light from the start. */
  lit?: boolean;
  /** Which foam its tool rubs up, and how large. */
  foam?: FoamKind;
  /** The pot that the tool has to be dipped into first. Its child "load" shows what is on it. */
  dips?: string;

  // Spots, things, places:

  /**
   * What happens to one that is touched, brought, tapped, taken off, and by what. Otherwise a touched one vanishes, a brought one lies in
   * its place. When it answers with seconds, all else waits for so long, and only then does it count.
   */
  does?(spot: Node, other: Node, map: Map): number | void;
  /** Whether one can be touched already, or a vessel still takes a scoop. */
  isRipe?(spot: Node): boolean;
  /** The share of its size that has to be hit, to either side of its middle: a half is all of it. */
  share?: number;
  /** Seconds from one to the next; otherwise all that are hit count at once. */
  pace?: number;
  /** Seconds for which the tool has to stay at each. */
  stay?: number;
  /** What one sees of that: `share` goes from 0 to 1. */
  during?(spot: Node, share: number, map: Map): void;
  /** A spot, or a thing that is taken, comes loose after so many touches, `pace` apart: until then it only shakes, or shows `during`. */
  strokes?: number;
  /** The step is done when the tool is let go, not with the last spot or scoop. */
  atRelease?: boolean;

  /** Of what is only taken out, one stroke takes many. Or each is held until it is out of where it lay, so far away, or let go. */
  heldUntil?: 'out' | number | 'letGo';
  /** Places of which each takes one thing. */
  brings?: Names;
  /** One after the other, as they stand in the scene: only the next one takes something. */
  inOrder?: boolean;
  /** Vessels that take any number of them. */
  into?: Names;
  /** What else happens as one is taken. */
  grabs?(thing: Node, map: Map): void;
  /** Whether a thing belongs there. One that is brought elsewhere is a mistake. */
  suits?(thing: Node, place: Node): boolean;

  /** Where things belong, when that is not "hideItemNode", and rules that all of them share. */
  onto?: string;
  as?: PutRules;
  /** Over this they turn as in their places. Let go on it, but not where they belong, they lean and shake their heads. */
  area?: string;

  /** Stirring: so many units in all. Let go after `shown` percent of them, 70 unless told, it counts as done. */
  way?: number;
  from?: Names;
  becomes?: Names;
  /** What else changes with it, from 0 to 1: dough that grows longer under a pin. */
  meanwhile?(share: number, map: Map): void;

  /** A tap out of its turn is a mistake, and so is a thing on its place: it can be taken from the start. */
  strict?: boolean;
  /** With `strict`: to tap it once more, when all is done, is one too. */
  once?: boolean;
  /** How a tap sounds, when that is not like a button, or how a thing does that is taken. */
  clip?: string;

  // Around it:

  /**
   * What lies on the tray from here on, from its first place; `null` leaves a place free. Without it, all tools lie there
   * that are due before the next change. Of a scene's own tools, these stand there.
   */
  lays?: readonly (string | null)[];
  /** The tray leaves and comes back with the tools that are due from here on. */
  swaps?: boolean;
  /** What its tool must not touch out of its turn, when that is not what it works on. */
  guards?: string;
  /** What hops when it is due, where that is neither its tool nor called as the step is. */
  calls?: string;
  /** How it shows that, when it neither hops nor swells: a door opens a crack. */
  beckons?(thing: Node): void;
  /** Tools that cost nothing here, though it is not their turn. */
  harmless?: readonly string[];
  /** Whether it may be worked at already while the step before is due. */
  early?(map: Map): boolean;
  before?(map: Map): void;
  after?(map: Map): void;
}

/** Courses that run side by side: the player goes from one to the other at will. */
export interface Together<Map extends levelMap = levelMap> {
  together: readonly Course<Map>[];
}

/** All that has to be done in a level, in playing order. */
export type Course<Map extends levelMap = levelMap> = readonly (Step<Map> | Together<Map>)[];

/** Only the tool that is due lies on the tray. */
export const oneByOne = <Map extends levelMap>(...steps: readonly Step<Map>[]): Step<Map>[] =>
  steps.map((step) => ({ lays: step.tool ? [step.tool] : [], ...step }));

/** These steps are done on another thing, with these tools on the tray. */
export const onThing = <Map extends levelMap>(on: string, steps: readonly Step<Map>[], lays?: Step['lays']): Step<Map>[] =>
  steps.map((step, index) => (index === 0 ? { ...step, on, lays: lays ?? step.lays } : step));

/** These steps are done on a part of the thing, seen from near: `on` is what one sees there. */
export const closeUp = <Map extends levelMap>(near: string, on: string, steps: readonly Step<Map>[], lays?: Step['lays']): Step<Map>[] =>
  onThing(on, steps, lays).map((step, index) => (index === 0 ? { ...step, near } : step));

/** What a step can ask for: one of these. */
const VERBS = [
  'paints', 'wipes', 'touches', 'puts', 'fills', 'at', 'takes', 'scoops', 'stirs', 'taps', 'off', 'things', 'placed', 'done',
] as const satisfies readonly (keyof Verbs)[]; // prettier-ignore

export const verbsOf = (step: Step): readonly string[] => VERBS.filter((verb) => step[verb] !== undefined);

export const layersIn = ({ paints = [], wipes = [] }: Step): readonly string[] => [paints, wipes].flat(2);

/** All that a step asks for, whatever is to be done to it. */
export const partsIn = (step: Step): readonly string[] => {
  const { touches = [], puts = [], fills = [], at = [], takes = [], scoops = [], stirs = [], taps = [], off = [] } = step;
  return [layersIn(step), touches, puts, fills, at, takes, scoops, stirs, taps, off].flat(2);
};

/** What the tray holds from a step on. */
export function toolsFrom(steps: readonly Step[], start: number): readonly (string | null)[] {
  const { lays } = steps[start] ?? {};
  if (lays) return lays;
  const change = steps.findIndex((step, index) => index > start && (step.lays ?? step.swaps));
  const coming = steps.slice(start, change < 0 ? undefined : change);
  return [...new Set(coming.flatMap(({ tool }) => tool ?? []))];
}
