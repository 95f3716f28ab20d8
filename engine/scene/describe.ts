import type { SpriteFrame } from '../assets/sprite-frame';
import type { LabelStyle, Overflow } from '../draw/label';
import type { PictureFont } from '../draw/glyph-row';
import type { FillShape } from '../draw/fill';
import type { Insets } from '../draw/sprite';
import type { ComponentClass, MakeableClass } from './classes';
import type { Component } from './component';
import type { Node, NodeValues } from './node';

/** A node of the same prefab, by its id, or by its name when that is the first of it; '#root' is the prefab's root. */
export type NodeRef = `#${string}`;

/** A component on a node of the same prefab. */
export interface ComponentRef<T extends Component> {
  of: ComponentClass<T>;
  on: NodeRef;
}

/** A picture by its name in the bundle. */
export interface PictureRef {
  picture: string;
}

/** A method of a component in the same prefab, as a handler. */
export interface HandlerRef {
  on: NodeRef;
  of: ComponentClass;
  calls: string;
}

/** What a scene writes for a property of a component: things of the scene are given by reference. */
export type Given<T> = T extends Node
  ? NodeRef
  : T extends SpriteFrame
    ? PictureRef
    : T extends Component
      ? ComponentRef<T>
      : T extends (...args: never[]) => unknown
        ? HandlerRef | T
        : T extends readonly (infer Item)[]
          ? readonly Given<Item>[]
          : T;

type OwnKey<C extends Component> = Exclude<keyof C, keyof Component>;
/** The key, unless it can only be read: then the component finds it out by itself. */
type Writable<C, Key extends keyof C> =
  (<T>() => T extends { [K in Key]: C[K] } ? 1 : 2) extends <T>() => T extends { -readonly [K in Key]: C[K] } ? 1 : 2 ? Key : never;

/** Declared as there from the start, without `null`: a scene that leaves one out would fail at its first use. */
type NeededKey<C extends Component> = { [Key in OwnKey<C>]-?: C[Key] extends Node | Component ? Writable<C, Key> : never }[OwnKey<C>];

export type Props<C extends Component> = { -readonly [Key in keyof C as Exclude<Key, keyof Component>]?: Given<C[Key]> } & {
  [Key in NeededKey<C>]: Given<C[Key]>;
};

export interface PartSpec {
  of: MakeableClass;
  props: Record<string, unknown>;
}

/** In units, y up; where it is counted from depends on who asks. */
export type Place = readonly [x: number, y: number];

/**
 * Where a thing stands and how it looks. Lengths are in design units: the screen is 750 high and as wide as its
 * shape makes it, 1334 at 16 : 9. The origin is the anchor of the parent, y points up, angles are in degrees and turn counter-clockwise.
 */
export interface NodeOptions {
  /** By this, references of the same prefab find it. */
  id?: string;
  /** The place of its anchor, seen from its parent's. */
  at?: Place;
  /** A picture has the size that it is drawn in, unless another is given. */
  size?: readonly [width: number, height: number];
  /** The point that stands at `at`, and around which it turns and grows: [0, 0] is the lower left corner, [0.5, 0.5] usual. */
  anchor?: readonly [x: number, y: number];
  /** A negative one mirrors. */
  scale?: number | readonly [x: number, y: number];
  angle?: number;
  /** From 0 to 255, for all that hangs on it as well. */
  opacity?: number;
  /** 0xrrggbb. Tints a picture, not its children; of a label, the letters' own colour. */
  color?: number;
  /** Siblings are drawn in their order; a higher number comes later, and so above the others. */
  z?: number;
  /** Not there until code sets `active`. */
  hidden?: boolean;
  /** Its components: `with: [part(Button, { … })]`. */
  with?: readonly PartSpec[];
  /** Fields that game code keeps on nodes. */
  values?: Partial<NodeValues>;
}

export interface PictureOptions extends NodeOptions {
  /** The picture's name, when the node is called something else. */
  shows?: string;
  /** Stretched to `size`, but for so much of its edges. */
  insets?: Insets;
  /** Repeated over `size`. */
  tiled?: boolean;
  /** Only a part of it shows, as of a bar or a pie. */
  fill?: FillShape;
}

export interface LabelOptions extends NodeOptions, Partial<LabelStyle> {
  text?: string;
  /** Without one, a label with a `size` shrinks its text to fit, and others grow with it. */
  overflow?: Overflow;
  /** Pictures in place of letters: the digits of countdowns. */
  font?: PictureFont;
}

export interface NodeSpec {
  name: string;
  options: NodeOptions;
  draws?: { kind: 'picture'; options: PictureOptions } | { kind: 'label'; options: LabelOptions };
  children: readonly NodeSpec[];
}

/** A thing without a look of its own: it holds others, or is only measured. */
export function node(name: string, options: NodeOptions = {}, children: readonly NodeSpec[] = []): NodeSpec {
  return { name, options, children };
}

/** A node that shows the picture of its name. */
export function picture(name: string, options: PictureOptions = {}, children: readonly NodeSpec[] = []): NodeSpec {
  return { name, options, children, draws: { kind: 'picture', options } };
}

/** A text; the game translates it when it is shown. */
export function label(name: string, options: LabelOptions, children: readonly NodeSpec[] = []): NodeSpec {
  return { name, options, children, draws: { kind: 'label', options } };
}

/** May be left out where nothing is needed. */
type PropsOf<C extends Component> = {} extends Props<C> ? [props?: Props<C>] : [props: Props<C>];

/** A component with its properties, for `with`. */
export function part<C extends Component>(of: MakeableClass<C>, ...[props]: PropsOf<C>): PartSpec {
  return { of, props: { ...props } };
}

/** A component on another node, where a property wants one: `labPower: the(Label, '#power')`. */
export function the<C extends Component>(of: ComponentClass<C>, on: NodeRef): ComponentRef<C> {
  return { of, on };
}

/** A picture, where a property wants one: `shut: frame('lid-closed')`. */
export function frame(name: string): PictureRef {
  return { picture: name };
}

/** A method of another component, where a property wants a function. */
export function handler<C extends Component>(on: NodeRef, of: ComponentClass<C>, calls: keyof C & string): HandlerRef {
  return { on, of, calls };
}

/** A scene that can be made any number of times. */
export interface Prefab {
  name: string;
  root: NodeSpec;
  /** The bundle whose pictures it shows; set when that is loaded. */
  bundle: string;
}

/** Its root has the component that drives it, whose references are given here: `{ view: '#view' }`. */
export function prefab<C extends Component>(
  name: string,
  of: MakeableClass<C>,
  props: Props<C>,
  children: readonly NodeSpec[],
  options: NodeOptions = {},
): Prefab {
  const parts = [part(of, props), ...(options.with ?? [])];
  return { name, root: node(name, { ...options, with: parts }, children), bundle: '' };
}
