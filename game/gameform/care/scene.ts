import {
  node,
  part,
  Particles,
  picture,
  Sprite,
  the,
  type Emission,
  type NodeOptions,
  type NodeRef,
  type NodeSpec,
  type PartSpec,
  type PictureOptions,
  type Place,
} from '../../../engine';
import { lies, liesOpposite, type Part } from '../../../art/face/places';
import { Words } from '../../core/widgets/words';
import { ticket } from '../tools/scene';
import { Face } from './face';
import { Gaze } from './gaze';
import { Lids } from './lids';
import type { Mood } from './moods';
import { Speech, type Voice } from './speech';

/** From the back to the front. The eyes, closed or open, and the brows are groups: what lies on them comes and goes with them. */
const ORDER = ['hairBack', 'body', 'head', 'flush', 'beard', 'nose', 'eyes', 'eyesShut', 'brows', 'mouth', 'hairFront'] as const;
export type FacePart = (typeof ORDER)[number];

interface FaceOptions {
  /** Whose pictures they are, where there are several people. */
  of?: string;
  /** Those that the level doesn't draw itself. */
  only?: readonly FacePart[];
  /** What the level adds, above which part; places are seen from the middle of the head. */
  over?: Partial<Record<FacePart | 'irises', readonly NodeSpec[]>>;
}

/** Pictures of one person in a scene with several, and references to their nodes. */
const named = (of: string, name: string): string => (of ? `${of}/${name}` : name);

/** What a face consists of, for a node that holds more than that: `feelings` bring it to life. */
export function faceParts({ of = '', only = ORDER, over = {} }: FaceOptions = {}): NodeSpec[] {
  const one = (name: string, where: Part, options: NodeOptions = {}, id = name): NodeSpec =>
    picture(name, { ...lies(where), ...options, shows: named(of, name), id: named(of, id) });
  const pair = (name: string, where: Part, options: NodeOptions = {}): NodeSpec[] => [
    one(name, where, options, `${name}Left`),
    one(name, where, { ...options, ...liesOpposite(where), scale: [-1, 1] }, `${name}Right`),
  ];
  // The light in an eye comes from the same side in both.
  const irises = [one('iris', 'iris', {}, 'irisLeft'), one('iris', 'iris', liesOpposite('iris'), 'irisRight')];
  const parts: Record<FacePart, () => NodeSpec> = {
    hairBack: () => one('hairBack', 'hairBack'),
    body: () => one('body', 'body'),
    head: () => one('head', 'head'),
    flush: () => one('flush', 'cheeks', { opacity: 0 }),
    beard: () => one('beard', 'beard'),
    nose: () => one('nose', 'nose'),
    eyes: () =>
      group('eyes', [
        ...pair('eyeWhite', 'eye'),
        ...irises,
        ...(over.irises ?? []),
        ...pair('upperLid', 'upperLid'),
        ...pair('heavyLid', 'heavyLid', { hidden: true }),
      ]),
    eyesShut: () =>
      group('eyesShut', [one('eyesShut', 'eyesShut', {}, 'shut')], { hidden: true, with: [part(Lids, { open: `#${named(of, 'eyes')}` })] }),
    brows: () => group('brows', pair('brow', 'brow')),
    mouth: () => one('mouth', 'mouth'),
    hairFront: () => one('hairFront', 'hairFront'),
  };
  const group = (name: FacePart, children: readonly NodeSpec[], options: NodeOptions = {}): NodeSpec =>
    node(name, { ...options, id: named(of, name) }, [...children, ...(over[name] ?? [])]);
  const isGroup = (name: FacePart): boolean => ['eyes', 'eyesShut', 'brows'].includes(name);
  return ORDER.filter((name) => only.includes(name)).flatMap((name) => [parts[name](), ...(isGroup(name) ? [] : (over[name] ?? []))]);
}

/** A picture on the left of a face, and turned over on its right; `at` is the left one's place. */
export function onBothSides(
  name: string | readonly [left: string, right: string],
  { at: [x, y], angle = 0, ...look }: PictureOptions & { at: Place },
): NodeSpec[] {
  const [left, right] = typeof name === 'string' ? [name, name] : name;
  return [picture(left, { ...look, at: [x, y], angle }), picture(right, { ...look, at: [-x, y], angle: -angle, scale: [-1, 1] })];
}

interface Feelings {
  of?: string;
  /** So far the eyes can turn. */
  reach?: number;
  eyes?: readonly NodeRef[];
  lids?: NodeRef;
  feels?: Mood;
}

/** The eyes follow what the player does, and the face shows how that feels. Unless told, it finds the parts of `faceParts`. */
export const feelings = ({ of = '', reach = 11, eyes, lids = `#${named(of, 'eyesShut')}`, feels = 'calm' }: Feelings = {}): PartSpec[] => [
  part(Face, { of, feels, lids: the(Lids, lids), mouth: `#${named(of, 'mouth')}` }),
  part(Gaze, { view: '#view', reach, eyes: [...(eyes ?? ([`#${named(of, 'irisLeft')}`, `#${named(of, 'irisRight')}`] as const))] }),
];

/** Somebody who looks, blinks and feels. Their pictures are `facePictures()` of art/face. */
export const face = (
  name: string,
  { of, only, over, feels, ...options }: FaceOptions & Pick<Feelings, 'feels'> & NodeOptions = {},
  children: readonly NodeSpec[] = [],
): NodeSpec =>
  node(name, { ...options, with: [...feelings({ of, feels }), ...(options.with ?? [])] }, [...faceParts({ of, only, over }), ...children]);

const weeps: Emission = {
  shows: 'tear', rate: 9, life: [0.6, 0.9], speed: [120, 200], angle: -90, spread: 26, gravity: 620, size: [0.6, 1], opacity: [1, 1, 0],
}; // prettier-ignore

/** They run as long as the node is shown, and need the picture `tear`. */
export const tears = (name: string): NodeSpec =>
  node(
    name,
    { hidden: true },
    [-98, 98].map((x) => node('tears', { at: [x, -24], with: [part(Particles, { emits: weeps })] })),
  );

/** Lips with a layer of lipstick (`lipsBare` and `lipsRed`): it is painted on, or wiped off. */
export const paintedLips = (layer: string, { wiped = false, ...options }: NodeOptions & { wiped?: boolean } = {}): NodeSpec =>
  node('lips', { ...options, at: lies('mouth').at }, [
    picture('lipsBare'),
    ticket(layer, { size: lies('mouth').size, wiped }, [picture('lipsRed')]),
  ]);

interface SpeechOptions {
  /** Who talks: a face of the scene, by its reference. */
  face: NodeRef;
  /** The tip of its tail, near the mouth. */
  at: Place;
  /** On which side of the face it hangs. */
  side?: 'left' | 'right';
  voice?: Voice;
}

/** The bubble of somebody who talks: `node.getComponent(Speech).says('hello')` shows a text of the level's bundle. */
export const speech = (name: string, { face: who, at, side = 'right', voice }: SpeechOptions): NodeSpec =>
  node(
    name,
    {
      id: name,
      at,
      hidden: true,
      with: [part(Speech, { face: the(Face, who), words: the(Words, `#${name}Words`), paper: `#${name}Paper`, ...(voice && { voice }) })],
    },
    [
      picture('paper', {
        shows: 'bubble-speech',
        id: `${name}Paper`,
        size: [180, 150],
        insets: [92, 52, 52, 76],
        anchor: [0, 0],
        scale: [side === 'left' ? -1 : 1, 1],
      }),
      node('words', { id: `${name}Words`, with: [part(Sprite), part(Words)] }),
    ],
  );
