import type { Key } from '../../engine/armature/puppet';
import { blinks, breath, eyes, jumps, mouth, tail } from './cat-body';
import { falling, still, swing, twitch } from './motion';

export const idle = {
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

/** Something new has come there. */
const looksAside = (way: 1 | -1) => {
  const aside = (far: number): Key[] => [[0, 0], [0.12, far * way], [0.75, far * way], [0.95, 0]];
  return {
    seconds: 1,
    times: 1,
    bones: {
      ...tail(1, 1, 9),
      ...eyes([0, 'wide'], [0.8, 'open']),
      head: { x: aside(4), angle: aside(-5) },
      eyes: { ...eyes([0, 'wide'], [0.8, 'open']).eyes, x: aside(8) },
      pupils: { ...eyes([0, 'wide']).pupils, x: aside(6) },
      muzzle: { x: aside(11) },
      mouth: { x: aside(11) },
      cheeks: { x: aside(6) },
      earLeft: { angle: twitch(0.1, 10) },
      earRight: { angle: twitch(0.1, -10) },
    },
  } as const;
};
export const looksLeft = looksAside(-1);
export const looksRight = looksAside(1);

export const happy = {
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

export const waving = {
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

export const proud = {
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

export const cross = {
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

export const asleep = {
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

export const sad = {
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

export const walk = {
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

export const groom = {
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

export const eat = {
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
