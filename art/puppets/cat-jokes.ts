import type { Key, Tracks } from '../../engine/armature/puppet';
import { breath, eyes, jumps, mouth, tail } from './cat-body';
import { catBones } from './cat-bones';
import { falling, rising, still, swing, twitch } from './motion';

/*
 * What the cat does when a level is won: each a joke that is told in a second and a half, with or without a thing. What
 * it does afterwards goes on until the result.
 */

/** Both paws before the body and the face, at these angles. */
const paws = (left: readonly Key[], right: readonly Key[]): Record<'pawLeft' | 'pawRight' | 'otherPaw' | 'lickedPaw', Tracks> => ({
  pawLeft: { shows: [[0, null]] },
  pawRight: { shows: [[0, null]] },
  otherPaw: { shows: [[0, 'cat-pawLeft']], angle: left },
  lickedPaw: { shows: [[0, 'cat-pawRight']], angle: right },
});

/** Once around its own middle, on its way to one side and back. */
const MIDDLE = 110;
const roll = (from: number, seconds: number): Record<'x' | 'y' | 'angle', Key[]> => {
  const steps = Array.from({ length: 13 }, (_, index) => ({ at: from + (index / 12) * seconds, turn: (index / 12) * Math.PI * 2 }));
  return {
    // What comes next turns from here, the short way.
    angle: [...steps.map(({ at, turn }) => [at, (-turn * 180) / Math.PI] as const), [from + seconds, 0]],
    x: steps.map(({ at, turn }) => [at, -MIDDLE * Math.sin(turn) + 60 * Math.sin(turn / 2)]),
    y: steps.map(({ at, turn }) => [at, MIDDLE * (1 - Math.cos(turn)) * 0.8]),
  };
};

/** Holds a thing up for all to see. */
const cheers = {
  seconds: 1.5,
  bones: {
    ...jumps(52, 0, 0.75),
    ...tail(1.5, 2, 20, 4),
    ...eyes([0, 'happy']),
    ...mouth([0, 'laugh']),
    pawLeft: { x: still(-46), y: still(70), angle: swing(1.5, -138, -154, 2) },
    pawRight: { x: still(46), y: still(70), angle: swing(1.5, 138, 154, 2) },
    head: { angle: swing(1.5, -4, 4) },
    held: { y: still(196), angle: swing(1.5, -8, 8, 2) },
    bell: { angle: swing(1.5, -10, 10, 2) },
  },
} as const;

const feasts = {
  seconds: 1.5,
  bones: {
    ...breath(1.5, 1),
    ...tail(1.5, 1, 14, 4),
    ...eyes([0, 'wide'], [0.3, 'happy']),
    ...mouth([0, 'meow'], [0.16, 'smile'], [0.3, 'meow'], [0.46, 'smile'], [0.62, 'meow'], [0.78, 'smile'], [1.1, 'laugh']),
    bust: { y: [[0, -26], [0.16, -36], [0.3, -26], [0.46, -36], [0.62, -26], [0.9, 0], [1.3, 0], [1.5, -26]] },
    head: { y: [[0, -18], [0.62, -18], [0.9, 4], [1.3, 4], [1.5, -18]], angle: swing(1.5, -4, 4, 2) },
    cheeks: { scaleX: swing(1.5, 1, 1.16, 5) },
    muzzle: { scaleX: swing(1.5, 1, 1.08, 5), scaleY: swing(1.5, 1, 0.92, 5) },
    before: { angle: swing(1.5, -2, 2, 3) },
  },
} as const;

/** Sniffs at a thing three times, and is in heaven. */
const sniffs = {
  seconds: 1.5,
  times: 1,
  then: 'proud',
  bones: {
    ...tail(1.5, 1, 10, 4),
    ...eyes([0, 'wide'], [0.85, 'happy']),
    ...mouth([0, 'smile'], [0.85, 'laugh']),
    bust: { y: [[0, 0], [0.14, -24], [0.8, -30], [1.05, 8, rising], [1.5, 0]] },
    head: { y: [[0, 0], [0.14, -16], [0.26, -8], [0.38, -18], [0.5, -9], [0.62, -20], [0.8, -20], [1.05, 12], [1.5, 6]] },
    pupils: { shows: [[0, 'cat-pupils'], [0.85, null]], y: still(-6) },
    muzzle: { scaleY: swing(0.8, 1, 1.14, 3), scaleX: swing(0.8, 1, 0.9, 3) },
    earLeft: { angle: twitch(0.85, 14) },
    earRight: { angle: twitch(0.85, -14) },
  },
} as const;

/** From a straw that ends at its mouth: cheeks in, cheeks out, and a deep breath. */
const sips = {
  seconds: 2,
  times: 1,
  then: 'proud',
  bones: {
    ...tail(2, 1, 10, 4),
    ...eyes([0, 'wide'], [0.3, 'closed'], [1.3, 'happy']),
    ...mouth([0, 'smile'], [0.2, 'meow'], [1.3, 'laugh']),
    bust: { y: [[0.2, 0], [0.35, -10], [1.2, 4], [1.4, 10, rising], [1.7, 0]] },
    head: { angle: [[0.1, 0], [0.3, 5], [1.2, 5], [1.4, -4], [1.8, 0]], y: [[1.2, 0], [1.4, 10], [1.7, 0]] },
    cheeks: { scaleX: [[0.2, 1], [0.35, 0.86], [0.6, 1.14], [0.75, 0.86], [1, 1.16], [1.3, 1]] },
    body: { scaleX: [[0.4, 1], [1.2, 1.05], [2, 1.03]] },
    earLeft: { angle: twitch(1.3, 14) },
    earRight: { angle: twitch(1.4, -14) },
  },
} as const;

/** Nobody knows whether one can eat that. It shuts its eyes, bites, waits, and wants more. */
const dares = {
  seconds: 2,
  times: 1,
  then: 'feasts',
  bones: {
    ...tail(2, 1, 8, -6),
    ...eyes([0, 'wide'], [0.5, 'closed'], [1.2, 'wide'], [1.55, 'happy']),
    ...mouth([0, 'sad'], [0.56, 'meow'], [0.68, 'cross'], [0.8, 'meow'], [0.92, 'cross'], [1.2, 'smile'], [1.55, 'laugh']),
    bust: { angle: [[0, 0], [0.16, 9], [0.44, 9], [0.58, -5], [1, 0]], y: [[0.44, 0], [0.58, -22], [1.1, -10], [1.3, 6], [1.6, 0]] },
    head: { angle: [[0, 0], [0.16, 12], [0.44, 12], [0.58, -6], [1, 0]], y: [[0.5, 0], [0.58, -16], [1.1, -6], [1.28, 14], [1.6, 0]] },
    earLeft: { angle: [[0, 0], [0.16, 20], [1.15, 20], [1.25, -6], [1.4, 0]] },
    earRight: { angle: [[0, 0], [0.16, -20], [1.15, -20], [1.25, 6], [1.4, 0]] },
    cheeks: { scaleX: [[0.6, 1], [0.7, 1.2], [0.82, 1], [0.92, 1.2], [1.1, 1]] },
  },
} as const;

/** Something falls onto its head. It suits it. */
const wears = {
  seconds: 1.5,
  times: 1,
  then: 'proud',
  bones: {
    ...tail(1.5, 1, 9, 4),
    ...eyes([0, 'wide'], [0.3, 'closed'], [0.62, 'open'], [1.15, 'half'], [1.2, 'closed']),
    ...mouth([0, 'smile'], [0.3, 'cross'], [0.62, 'smile'], [1.15, 'proud']),
    worn: { y: [[0, 130], [0.3, 0, falling], [0.4, 12, rising], [0.5, 0, falling]], angle: [[0, -30], [0.3, 8], [0.5, 0]] },
    bust: { y: [[0.28, 0], [0.38, -16], [0.6, 0]] },
    head: { y: [[0.28, 0], [0.38, -18], [0.6, 0], [1.1, 0], [1.35, 6]], angle: [[0.6, 0], [0.75, 8], [0.95, -8], [1.2, 4]] },
    pupils: { shows: [[0, 'cat-pupils'], [0.3, null], [0.62, 'cat-pupils'], [1.15, null]], y: still(7) },
    earLeft: { angle: [[0.28, 0], [0.36, 26], [0.7, 12]] },
    earRight: { angle: [[0.28, 0], [0.36, -26], [0.7, -12]] },
  },
} as const;

/** Rolls itself up in what it holds. */
const rollsUp = {
  seconds: 1.5,
  times: 1,
  then: 'proud',
  bones: {
    ...eyes([0, 'wide'], [0.95, 'happy']),
    ...mouth([0, 'laugh']),
    cat: { ...roll(0.1, 0.8), scaleY: [[0.88, 1], [0.96, 0.86], [1.15, 1.03], [1.3, 1]], scaleX: [[0.88, 1], [0.96, 1.08], [1.15, 0.99], [1.3, 1]] },
    shadow: { scaleX: [[0.1, 1], [0.5, 0.8], [0.9, 1]] },
    held: { y: still(-14), scaleX: [[0, 1], [0.5, 1.15], [0.9, 1]] },
    earLeft: { angle: twitch(1, 14) },
    earRight: { angle: twitch(1.1, -14) },
  },
} as const;

/** From below an edge: ears, a look to both sides, and there it is. */
const peeksOut = {
  seconds: 1.5,
  times: 1,
  then: 'waving',
  bones: {
    ...eyes([0, 'wide'], [1.1, 'happy']),
    ...mouth([0, 'smile'], [1.05, 'laugh']),
    cat: {
      y: [[0, 0], [0.18, -305, falling], [0.3, -305], [0.42, -176], [0.92, -176], [1.02, -196], [1.18, 16, rising], [1.34, 0, falling]],
      scaleY: [[0.9, 1], [1.02, 0.94], [1.16, 1.08], [1.36, 0.95], [1.5, 1]],
    },
    shadow: { opacity: [[0, 1], [0.1, 0], [1.02, 0], [1.2, 1]] },
    pupils: { shows: [[0, 'cat-pupils'], [1.1, null]], x: [[0.42, 0], [0.48, -7], [0.64, -7], [0.7, 7], [0.86, 7], [0.94, 0]] },
    earLeft: { angle: twitch(0.42, 12) },
    earRight: { angle: twitch(0.6, -12) },
  },
} as const;

/** Pushes a thing to the edge, and over it. Nobody has seen that. */
const pushes = {
  seconds: 1.6,
  times: 1,
  then: 'proud',
  bones: {
    ...tail(1.6, 1, 14, 4),
    ...eyes([0, 'half'], [1.02, 'open']),
    ...mouth([0, 'smile'], [1.3, 'proud']),
    ...paws(still(0), [[0, 0], [0.16, 74], [0.28, 50], [0.42, 78], [0.54, 50], [0.72, 40], [0.84, 96], [1.1, 20], [1.25, 0]]),
    bust: { angle: [[0, 0], [0.16, -5], [0.7, -4], [0.84, -11], [1.15, 0]] },
    head: { angle: [[0, 0], [0.2, -6], [0.84, -10], [1.15, -8], [1.35, 4]] },
    pupils: { shows: [[0, null], [1.02, 'cat-pupils']], x: [[1.02, 7], [1.28, 7], [1.36, 0]], y: [[1.02, -6], [1.28, -6], [1.36, 0]] },
    before: {
      x: [[0, 150], [0.12, 150], [0.2, 172], [0.38, 172], [0.46, 196], [0.78, 196], [0.92, 270], [1.3, 350]],
      y: [[0, 10], [0.9, 10], [0.96, 18], [1.4, -760, falling]],
      angle: [[0.12, 0], [0.18, -7], [0.3, 0], [0.38, 0], [0.44, -9], [0.58, 0], [0.84, -6], [1.4, -230]],
    },
  },
} as const;

/** It lifts a paw, thinks, and presses it onto whatever is beside it; then it looks at its work. */
const signs = {
  seconds: 2,
  times: 1,
  then: 'proud',
  bones: {
    ...tail(2, 1, 12, 4),
    ...eyes([0, 'half'], [0.9, 'wide'], [1.5, 'happy']),
    ...mouth([0, 'smile'], [0.9, 'meow'], [1.4, 'laugh']),
    ...paws([[0, 0], [0.3, -128], [0.66, -136], [0.82, -92], [1.14, -92], [1.4, 0]], still(0)),
    bust: { angle: [[0, 0], [0.3, -5], [0.66, -6], [0.82, 10], [1.14, 9], [1.4, 0]] },
    head: { angle: [[0, 0], [0.3, -6], [0.66, -8], [0.82, 8], [1.14, 8], [1.45, -5]] },
    earLeft: { angle: twitch(1, 14) },
    earRight: { angle: twitch(0.95, -14) },
  },
} as const;

const dances = {
  seconds: 1.6,
  bones: {
    ...tail(1.6, 2, 22, 4),
    ...eyes([0, 'happy']),
    ...mouth([0, 'laugh']),
    ...paws(swing(1.6, -24, -136, 2), swing(1.6, 136, 24, 2)),
    cat: { y: swing(1.6, 0, 20, 4), angle: swing(1.6, -9, 9, 2), x: swing(1.6, 16, -16, 2) },
    shadow: { x: swing(1.6, 16, -16, 2) },
    head: { angle: swing(1.6, 9, -9, 2, 0.06) },
    held: { y: still(-4), angle: swing(1.6, 14, -14, 2) },
    bell: { angle: swing(1.6, 12, -12, 4) },
  },
} as const;

/** Nobody can see it, for it sees nobody. Or does it? */
const hides = {
  seconds: 1.6,
  bones: {
    ...tail(1.6, 1, 5, -12),
    ...eyes([0, 'closed'], [0.8, 'open'], [1.35, 'closed']),
    ...paws([[0, -156], [1.6, -156]], [[0, 156], [0.72, 156], [0.86, 122], [1.3, 122], [1.42, 156], [1.6, 156]]),
    cat: { scaleY: still(0.94), x: [...swing(0.7, -2, 2, 6).filter(([at]) => at >= 0 && at <= 0.7), [0.75, 0]] },
    head: { y: still(-14), angle: [[0.72, 0], [0.9, 5], [1.3, 5], [1.45, 0]] },
    earLeft: { angle: still(18) },
    earRight: { angle: [[0, -18], [0.76, -18], [0.9, 0], [1.3, 0], [1.45, -18]] },
    pupils: { shows: [[0, null], [0.8, 'cat-pupils'], [1.35, null]], x: [[0.85, 4], [1, 4], [1.06, -4], [1.3, -4]] },
  },
} as const;

/** This is going to hurt. It looks away, jumps, and is rather pleased. */
const braces = {
  seconds: 2.1,
  times: 1,
  then: 'proud',
  bones: {
    ...tail(2.1, 1, 6, -12),
    ...eyes([0, 'closed'], [1.15, 'wide'], [1.6, 'happy']),
    ...mouth([0, 'cross'], [1.05, 'meow'], [1.6, 'laugh']),
    ...paws([[0, -60], [0.2, -156], [1.1, -156], [1.35, -40], [2.1, -30]], [[0, 60], [0.2, 156], [1.1, 156], [1.35, 40], [2.1, 30]]),
    cat: { y: [[1.04, 0], [1.2, 80, rising], [1.36, 0, falling]], x: [...swing(1, -2, 2, 8).filter(([at]) => at >= 0 && at <= 1), [1.04, 0]] },
    head: { y: [[0, -10], [1.04, -14], [1.2, 14], [1.5, 0]], angle: [[1.4, 0], [1.6, 7], [2.1, -4]] },
    earLeft: { angle: [[0, 20], [1.04, 24], [1.14, -10], [1.5, 0]] },
    earRight: { angle: [[0, -20], [1.04, -24], [1.14, 10], [1.5, 0]] },
  },
} as const;

/** So clean that it hurts. */
const dazzled = {
  seconds: 1.5,
  times: 1,
  then: 'waving',
  bones: {
    ...tail(1.5, 1, 12, 4),
    ...eyes([0, 'wide'], [0.16, 'closed'], [0.9, 'half'], [1.2, 'happy']),
    ...mouth([0, 'smile'], [0.16, 'meow'], [0.9, 'smile'], [1.2, 'laugh']),
    ...paws(still(0), [[0.14, 0], [0.28, 158], [0.85, 158], [1.1, 120], [1.35, 0]]),
    bust: { angle: [[0.12, 0], [0.24, 12], [0.9, 9], [1.3, 0]] },
    head: { angle: [[0.12, 0], [0.24, 12], [0.9, 8], [1.3, 0]], y: [[0.12, 0], [0.24, -8], [1.2, 0]] },
    earLeft: { angle: [[0.12, 0], [0.24, 20], [1, 0]] },
    earRight: { angle: [[0.12, 0], [0.24, -20], [1, 0]] },
    before: { x: still(-150), scaleX: [[0, 1], [0.12, 1.12], [0.3, 1]], scaleY: [[0, 1], [0.12, 1.12], [0.3, 1]] },
  },
} as const;

/** It tries the seat, wiggles until that fits, and stays. */
const sitsDown = {
  seconds: 1.5,
  times: 1,
  then: 'proud',
  bones: {
    ...tail(1.5, 3, 22, 4),
    ...eyes([0, 'open'], [0.5, 'happy']),
    ...mouth([0, 'smile'], [1.1, 'proud']),
    cat: {
      y: [[0, 0], [0.16, 34, rising], [0.32, 0, falling]],
      angle: [[0.36, 0], [0.46, 6], [0.58, -6], [0.7, 6], [0.82, -6], [0.94, 4], [1.04, 0]],
      scaleY: [[0.3, 1], [0.4, 0.86], [0.55, 0.95], [1.04, 0.95], [1.16, 0.9], [1.4, 1]],
      scaleX: [[0.3, 1], [0.4, 1.1], [0.55, 1.02], [1.04, 1.02], [1.16, 1.07], [1.4, 1]],
    },
    head: { y: [[1.04, 0], [1.16, -10], [1.4, 0]] },
  },
} as const;

/** Both paws, up with the camera and down again. */
const lifts = (angle: number): Key[] => [[0, 0], [0.24, angle], [1.05, angle], [1.3, 0]];

/** A picture for the album. */
const photographs = {
  seconds: 1.5,
  times: 1,
  then: 'waving',
  bones: {
    ...tail(1.5, 1, 10, 4),
    ...eyes([0, 'open'], [1.15, 'happy']),
    ...mouth([0, 'smile'], [1.15, 'laugh']),
    // Down, they are behind the camera, and before it once they have lifted it.
    pawLeft: { shows: [[0, 'cat-pawLeft'], [0.16, null], [1.12, 'cat-pawLeft']], angle: lifts(-138) },
    pawRight: { shows: [[0, 'cat-pawRight'], [0.16, null], [1.12, 'cat-pawRight']], angle: lifts(138) },
    otherPaw: { shows: [[0, null], [0.16, 'cat-pawLeft'], [1.12, null]], angle: lifts(-138) },
    lickedPaw: { shows: [[0, null], [0.16, 'cat-pawRight'], [1.12, null]], angle: lifts(138) },
    held: { y: [[0, 0], [0.24, 126], [1.05, 126], [1.3, 0]], scaleY: [[0.56, 1], [0.62, 0.93], [0.72, 1]] },
    head: { angle: [[0.24, 0], [0.4, -4], [1.05, -4], [1.3, 0]] },
    cat: { scaleY: [[0.24, 1], [0.5, 0.95], [0.62, 0.95], [0.8, 1]] },
    before: {
      shows: [[0, null], [0.6, 'glow'], [0.95, null]],
      y: still(196),
      scaleX: [[0.6, 2], [0.68, 14], [0.95, 16]],
      scaleY: [[0.6, 2], [0.68, 14], [0.95, 16]],
      opacity: [[0.6, 0.4], [0.66, 1], [0.95, 0]],
    },
  },
} as const;

/** All of it was music. */
const conducts = {
  seconds: 1.6,
  bones: {
    ...tail(1.6, 2, 16, 4),
    ...eyes([0, 'closed']),
    ...mouth([0, 'proud'], [0.8, 'meow'], [1.2, 'proud']),
    ...paws([[0, -60], [0.4, -126], [0.8, -70], [1.2, -140], [1.6, -60]], [[0, 60], [0.2, 128], [0.4, 76], [0.6, 140], [0.8, 66], [1, 134], [1.2, 80], [1.4, 120], [1.6, 60]]),
    cat: { angle: swing(1.6, -4, 4), y: swing(1.6, 0, 8, 4) },
    head: { angle: swing(1.6, 8, -8), y: swing(1.6, 6, -6, 4) },
    inPaw: { angle: swing(1.6, -20, 20, 4) },
  },
} as const;

/** A long day. It yawns, nods, starts up once more, and is gone. */
const fallsAsleep = {
  seconds: 1.6,
  times: 1,
  then: 'asleep',
  bones: {
    ...tail(1.6, 1, 4, -8),
    ...eyes([0, 'half'], [0.12, 'closed'], [0.66, 'half'], [0.82, 'closed'], [1.06, 'wide'], [1.24, 'half'], [1.36, 'closed']),
    pupils: { shows: [[0, null], [1.06, 'cat-pupils'], [1.24, null]] },
    mouth: { shows: [[0, 'cat-mouth-smile'], [0.12, 'cat-mouth-meow'], [0.62, 'cat-mouth-smile']], scaleX: [[0.12, 1], [0.34, 1.5], [0.6, 1]], scaleY: [[0.12, 1], [0.34, 1.6], [0.6, 1]] },
    head: { y: [[0, 0], [0.34, 8], [0.62, 0], [1.02, -24], [1.1, 6, rising], [1.6, -12]], angle: [[0.62, 0], [1.02, -9], [1.1, 3], [1.6, -10]] },
    earLeft: { angle: [[0.62, 0], [1.02, 12], [1.1, -8], [1.5, 8]] },
    earRight: { angle: [[0.62, 0], [1.02, -12], [1.1, 8], [1.5, -10]] },
  },
} as const;

export const jokes = {
  cheers, feasts, sniffs, dares, sips, wears, rollsUp, peeksOut, pushes, signs, dances, hides, braces, dazzled, sitsDown, photographs, conducts, fallsAsleep,
} as const;

interface Prop {
  on: keyof typeof catBones;
  /** On its lower edge, not by its middle. */
  stands?: boolean;
  /** What the cat brings along itself when it is given none. */
  brings?: string;
}

/** Where the thing of a joke goes. */
export const propOf: { readonly [Name in keyof typeof jokes]?: Prop } = {
  cheers: { on: 'held', stands: true },
  feasts: { on: 'before' },
  sniffs: { on: 'before' },
  dares: { on: 'before' },
  wears: { on: 'worn' },
  rollsUp: { on: 'held' },
  pushes: { on: 'before' },
  dances: { on: 'held' },
  dazzled: { on: 'before' },
  photographs: { on: 'held', brings: 'cat-camera' },
  conducts: { on: 'inPaw', brings: 'cat-baton' },
};
