import type { Place } from '../scene/describe';
import type { Easing } from '../actions/easing';

/*
 * A puppet is plain data. Places are in the space of the whole figure, y up, so that they can be read off a drawing.
 */
export interface Bone<Name extends string = string> {
  /** The bone that carries it along; later bones lie above earlier ones. */
  on?: Name;
  /** What it turns and grows about. */
  pivot: Place;
  /** Its picture, which a track may change, and where the middle of that lies: on the pivot unless told. */
  shows?: string;
  middle?: Place;
  /** For the few that don't lie as the table runs. */
  z?: number;
  angle?: number;
  scale?: Place;
  color?: number;
}

/** At `at` seconds the value is reached, in the manner of `ease`. */
export type Key = readonly [at: number, value: number, ease?: Easing];

/** Turns and shifts add to the bone's rest, scale and opacity multiply it. */
export interface Tracks {
  x?: readonly Key[];
  y?: readonly Key[];
  angle?: readonly Key[];
  scaleX?: readonly Key[];
  scaleY?: readonly Key[];
  opacity?: readonly Key[];
  /** Another picture from a time on; null shows none. */
  shows?: readonly (readonly [at: number, picture: string | null])[];
}

export interface Animation<BoneName extends string = string, Name extends string = string> {
  seconds: number;
  /** How often it plays when the one who plays it doesn't say: for ever unless told. */
  times?: number;
  /** What goes on after the last time; without it the figure keeps its last pose. */
  then?: Name;
  bones: { readonly [Bone in BoneName]?: Tracks };
}

export interface Puppet<BoneName extends string = string, Name extends string = string> {
  bones: { readonly [Key in BoneName]: Bone<BoneName> };
  animations: { readonly [Key in Name]: Animation<BoneName, Name> };
}

/** Checks the names that bones and animations use of each other. */
export function puppet<BoneName extends string, Name extends string>(data: {
  bones: { readonly [Key in BoneName]: Bone<NoInfer<BoneName>> };
  animations: { readonly [Key in Name]: Animation<NoInfer<BoneName>, NoInfer<Name>> };
}): Puppet<BoneName, Name> {
  return data;
}
