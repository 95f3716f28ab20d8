import { puppet, type Key, type Tracks } from '../engine/armature/puppet';

/*
 * The figures that move. The game loads this file, so it holds names and numbers only; the cat's come from its
 * drawing, and a test holds them to it.
 */

/** The whole cat sits on (0, 0). The bust is what bends when the feet stay. */
const catBones = {
  shadow: { pivot: [0, 0], shows: 'cat-shadow', middle: [0, 4] },
  cat: { pivot: [0, 0] },
  tail1: { on: 'cat', pivot: [50, 26], shows: 'cat-tail1', middle: [92, 41] },
  tail2: { on: 'tail1', pivot: [124, 41], shows: 'cat-tail2', middle: [126, 68] },
  tail3: { on: 'tail2', pivot: [134, 92], shows: 'cat-tail3', middle: [143, 109] },
  body: { on: 'cat', pivot: [0, 5], shows: 'cat-body', middle: [0, 75] },
  pawLeft: { on: 'cat', pivot: [-25, 96], shows: 'cat-pawLeft', middle: [-24, 52] },
  pawRight: { on: 'cat', pivot: [25, 96], shows: 'cat-pawRight', middle: [24, 52] },
  bust: { on: 'cat', pivot: [0, 5] },
  chest: { on: 'bust', pivot: [0, 125], shows: 'cat-chest', middle: [0, 97] },
  collar: { on: 'bust', pivot: [0, 125], shows: 'cat-collar', middle: [0, 117] },
  bell: { on: 'collar', pivot: [0, 108], shows: 'cat-bell', middle: [0, 94] },
  head: { on: 'bust', pivot: [0, 135], shows: 'cat-head', middle: [0, 205] },
  earLeft: { on: 'head', pivot: [-62, 256], shows: 'cat-earLeft', middle: [-61, 269] },
  earRight: { on: 'head', pivot: [62, 256], shows: 'cat-earRight', middle: [61, 269] },
  whiskersLeft: { on: 'head', pivot: [-84, 162], shows: 'cat-whiskersLeft', middle: [-104, 161] },
  whiskersRight: { on: 'head', pivot: [84, 162], shows: 'cat-whiskersRight', middle: [104, 161] },
  cheeks: { on: 'head', pivot: [0, 170], shows: 'cat-cheeks', middle: [0, 170] },
  muzzle: { on: 'head', pivot: [0, 160], shows: 'cat-muzzle', middle: [0, 156] },
  eyes: { on: 'head', pivot: [0, 199], shows: 'cat-eyes-open', middle: [0, 199] },
  pupils: { on: 'eyes', pivot: [0, 199], shows: 'cat-pupils', middle: [0, 199] },
  mouth: { on: 'head', pivot: [0, 158], shows: 'cat-mouth-smile', middle: [0, 148] },
  /** The right paw again, before the face: for licking. */
  lickedPaw: { on: 'bust', pivot: [25, 96], middle: [24, 52] },
} as const;

// ---- how living things move ----

const wave = (part: number): number => (1 - Math.cos(part * Math.PI)) / 2;

/** To and fro, `beats` times in an animation of `seconds`, without a seam where it begins again. */
const swing = (seconds: number, from: number, to: number, beats = 1, late = 0): Key[] => {
  const half = seconds / beats / 2;
  return Array.from({ length: beats * 2 + 3 }, (_, index) => [(index - 2) * half + late, index % 2 ? to : from, wave]);
};

/** A tail is a whip: each joint follows the one before it, later and farther. */
const tail = (seconds: number, beats: number, reach: number, lift = 0): Record<'tail1' | 'tail2' | 'tail3', Tracks> => {
  const delay = seconds / beats / 7;
  return {
    tail1: { angle: swing(seconds, lift - reach / 3, lift + reach / 3, beats) },
    tail2: { angle: swing(seconds, lift - reach * 0.6, lift + reach * 0.6, beats, delay) },
    tail3: { angle: swing(seconds, lift - reach, lift + reach, beats, delay * 2) },
  };
};

/** The body swells and the bust rides on it. */
const breath = (seconds: number, beats: number, depth = 1): Record<'body' | 'bust', Tracks> => ({
  body: { scaleY: swing(seconds, 1, 1 + 0.02 * depth, beats), scaleX: swing(seconds, 1, 1 + 0.01 * depth, beats) },
  bust: { y: swing(seconds, 0, 2.6 * depth, beats, seconds / beats / 20) },
});

type Eyes = 'open' | 'half' | 'closed' | 'happy' | 'cross' | 'sad' | 'wide';
type Mouth = 'smile' | 'laugh' | 'proud' | 'cross' | 'sad' | 'meow';

/** Only open and wide eyes have loose pupils. */
const eyes = (...looks: (readonly [at: number, eyes: Eyes])[]): { eyes: Tracks; pupils: Tracks } => ({
  eyes: { shows: looks.map(([at, look]) => [at, `cat-eyes-${look}`]) },
  pupils: { shows: looks.map(([at, look]) => [at, look === 'open' || look === 'wide' ? 'cat-pupils' : null]) },
});
const blinks = (...times: number[]): ReturnType<typeof eyes> =>
  eyes([0, 'open'], ...times.flatMap((at) => [[at, 'half'], [at + 0.05, 'closed'], [at + 0.14, 'half'], [at + 0.19, 'open']] as const));
const mouth = (...looks: (readonly [at: number, mouth: Mouth])[]): { mouth: Tracks } => ({ mouth: { shows: looks.map(([at, look]) => [at, `cat-mouth-${look}`]) } });

const still = (value: number): Key[] => [[0, value]];
const twitch = (at: number, angle: number): Key[] => [[at, 0], [at + 0.07, angle], [at + 0.16, -angle / 3], [at + 0.26, angle / 2], [at + 0.4, 0]];

const rising = (part: number): number => 1 - (1 - part) ** 2;
const falling = (part: number): number => part * part;

/** Crouch, leap, land: the shadow stays below. */
const jumps = (height: number, ...times: number[]): Record<'cat' | 'shadow', Tracks> => {
  const each = (...keys: Key[]): Key[] => times.flatMap((at) => keys.map(([after, value, ease]) => [at + after, value, ease] as const));
  return {
    cat: {
      y: each([0, 0], [0.12, 0], [0.3, height, rising], [0.48, 0, falling]),
      scaleX: each([0, 1], [0.12, 1.06], [0.22, 0.96], [0.46, 0.98], [0.55, 1.06], [0.7, 1]),
      scaleY: each([0, 1], [0.12, 0.9], [0.22, 1.06], [0.46, 1.03], [0.55, 0.91], [0.7, 1]),
    },
    shadow: {
      scaleX: each([0.12, 1], [0.3, 0.75, rising], [0.48, 1, falling]),
      opacity: each([0.12, 1], [0.3, 0.6, rising], [0.48, 1, falling]),
    },
  };
};

const idle = {
  seconds: 8,
  bones: {
    ...breath(8, 3),
    ...tail(8, 3, 9),
    ...blinks(1.4, 4.9, 5.2),
    pupils: { ...blinks(1.4, 4.9, 5.2).pupils, x: [[2.6, 0], [2.75, -5], [3.7, -5], [3.85, 4], [4.6, 4], [4.75, 0]] },
    head: { angle: [[0, 0], [2.5, 0], [3, 2.5], [3.7, 2.5], [4.2, -2], [5.4, -2], [6.2, 0]] },
    earLeft: { angle: twitch(2.2, 12) },
    earRight: { angle: [...twitch(6.4, -12), ...twitch(6.9, -9)] },
    bell: { angle: swing(8, -2, 2, 3) },
  },
} as const;

const happy = {
  seconds: 2,
  bones: {
    ...jumps(46, 0.1, 0.8),
    ...tail(2, 3, 20, 4),
    ...eyes([0, 'happy']),
    ...mouth([0, 'laugh']),
    head: { angle: swing(2, -4, 4) },
    pawLeft: { angle: [[0.2, 0], [0.38, -28], [0.58, 0], [0.9, 0], [1.08, -28], [1.28, 0]] },
    pawRight: { angle: [[0.2, 0], [0.38, 28], [0.58, 0], [0.9, 0], [1.08, 28], [1.28, 0]] },
    earLeft: { angle: [[0.2, 0], [0.35, 10], [0.6, -8], [0.8, 0], [1.05, 10], [1.3, -8], [1.5, 0]] },
    earRight: { angle: [[0.2, 0], [0.35, -10], [0.6, 8], [0.8, 0], [1.05, -10], [1.3, 8], [1.5, 0]] },
    bell: { angle: swing(2, -10, 10, 3) },
  },
} as const;

const waving = {
  seconds: 2.4,
  bones: {
    ...breath(2.4, 2),
    ...tail(2.4, 2, 16, 4),
    ...eyes([0, 'happy'], [1.9, 'open'], [2.3, 'happy']),
    ...mouth([0, 'laugh']),
    cat: { angle: swing(2.4, -2.5, 2.5) },
    head: { angle: swing(2.4, 6, -2) },
    pawRight: { angle: swing(2.4, 104, 128, 4) },
  },
} as const;

const proud = {
  seconds: 4,
  bones: {
    ...breath(4, 2, 1.6),
    ...tail(4, 2, 8, 6),
    ...eyes([0, 'closed']),
    ...mouth([0, 'proud']),
    head: { y: still(5), angle: swing(4, 3, 6) },
    earLeft: { angle: still(-4) },
    earRight: { angle: still(4) },
  },
} as const;

const cross = {
  seconds: 2.4,
  bones: {
    ...breath(2.4, 3, 1.4),
    ...tail(2.4, 4, 22, -7),
    ...eyes([0, 'cross']),
    ...mouth([0, 'cross']),
    head: { y: still(-4), angle: [[0, -2], [0.8, -2], [0.95, 3], [1.1, -4], [1.25, 2], [1.45, -2]] },
    earLeft: { angle: swing(2.4, 18, 23, 4) },
    earRight: { angle: swing(2.4, -18, -23, 4) },
    pawLeft: { y: [[1.6, 0], [1.72, 9], [1.8, 0, falling], [1.9, 0], [2.02, 9], [2.1, 0, falling]] },
  },
} as const;

const asleep = {
  seconds: 8,
  bones: {
    ...breath(8, 2, 2),
    ...tail(8, 1, 4, -15),
    ...eyes([0, 'closed']),
    head: { x: still(2), y: swing(8, -12, -7, 2), angle: swing(8, -10, -7, 2) },
    earLeft: { angle: [[0, 8], [5.2, 8], [5.27, 20], [5.4, 4], [5.6, 8]] },
    earRight: { angle: still(-10) },
  },
} as const;

const sad = {
  seconds: 5,
  bones: {
    ...breath(5, 2, 0.8),
    ...tail(5, 1, 4, -13),
    ...eyes([0, 'sad'], [3, 'closed'], [3.2, 'sad']),
    ...mouth([0, 'sad']),
    head: { y: [[0, -7], [1.2, -4], [2.2, -10], [4, -7]], angle: swing(5, -6, -3) },
    earLeft: { angle: swing(5, 22, 26, 2) },
    earRight: { angle: swing(5, -22, -26, 2) },
  },
} as const;

const walk = {
  seconds: 0.8,
  bones: {
    ...tail(0.8, 1, 12),
    ...eyes([0, 'open']),
    cat: { angle: swing(0.8, -4, 4), y: swing(0.8, 0, 7, 2) },
    head: { angle: swing(0.8, 3, -3, 1, 0.05) },
    pawLeft: { y: [[0, 0], [0.2, 16], [0.4, 0]], angle: [[0, 0], [0.2, -8], [0.4, 0]] },
    pawRight: { y: [[0.4, 0], [0.6, 16], [0.8, 0]], angle: [[0.4, 0], [0.6, 8], [0.8, 0]] },
    bell: { angle: swing(0.8, 8, -8) },
  },
} as const;

const groom = {
  seconds: 3.2,
  bones: {
    ...breath(3.2, 1),
    ...tail(3.2, 1, 7),
    ...eyes([0, 'closed']),
    ...mouth([0, 'meow'], [0.3, 'smile'], [0.6, 'meow'], [0.9, 'smile'], [1.2, 'meow'], [1.5, 'smile'], [1.8, 'meow'], [2.1, 'smile']),
    head: { x: still(-6), angle: swing(3.2, -8, -6, 2), y: [[0, -6], [0.3, 1], [0.6, -6], [0.9, 1], [1.2, -6], [1.5, 1], [1.8, -6], [2.1, 0], [3.2, -6]] },
    pawRight: { shows: [[0, null]] },
    lickedPaw: { shows: [[0, 'cat-pawRight']], x: still(16), angle: swing(3.2, 186, 193, 5) },
  },
} as const;

const eat = {
  seconds: 3,
  bones: {
    ...breath(3, 1),
    ...tail(3, 2, 12, 4),
    ...eyes([0, 'open'], [1.3, 'happy'], [2.8, 'open']),
    ...mouth([0, 'meow'], [0.25, 'smile'], [0.5, 'meow'], [0.75, 'smile'], [1, 'meow'], [1.25, 'smile']),
    bust: { y: [[0, -18], [0.25, -24], [0.5, -18], [0.75, -24], [1, -18], [1.3, 0], [2.7, 0], [3, -18]] },
    head: { y: [[0, -14], [1, -14], [1.3, 0], [2.7, 0], [3, -14]], angle: swing(3, -2, 2, 4) },
    pupils: { ...eyes([0, 'open'], [1.3, 'happy'], [2.8, 'open']).pupils, y: still(-5) },
    cheeks: { scaleX: swing(3, 1, 1.12, 8) },
    muzzle: { scaleX: swing(3, 1, 1.06, 8), scaleY: swing(3, 1, 0.94, 8) },
  },
} as const;

export const cat = puppet({ bones: catBones, animations: { idle, happy, waving, proud, cross, asleep, sad, walk, groom, eat } });
