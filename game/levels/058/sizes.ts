import type { Place } from '../../../engine';

/** Of the pictures, in units; the game needs them for its layers. */
export const shell = [560, 486] as const;
export const pan = [212, 224] as const;
export const jar = [160, 180] as const;

/** How the powder of a pan broke: pieces that fit together, seen from the middle of the pan, y up. */
const cracks: readonly (readonly Place[])[] = [
  [
    [-98, 104],
    [-20, 104],
    [-32, 58],
    [-14, 10],
    [-60, -14],
    [-98, -26],
  ],
  [
    [-20, 104],
    [98, 104],
    [98, 38],
    [58, 16],
    [26, -22],
    [10, 4],
    [-14, 10],
    [-32, 58],
  ],
  [
    [98, 38],
    [98, -60],
    [66, -34],
    [26, -22],
    [58, 16],
  ],
  [
    [26, -22],
    [66, -34],
    [98, -60],
    [98, -104],
    [-6, -104],
    [6, -64],
  ],
  [
    [-98, -26],
    [-60, -14],
    [-14, 10],
    [10, 4],
    [26, -22],
    [6, -64],
    [-6, -104],
    [-98, -104],
  ],
];

/** Room for the shade around a piece. */
const MARGIN = 8;

/** Each with the box that it lies in. */
export const shards = cracks.map((outline) => {
  const [across, up] = [0, 1].map((axis) => outline.map((point) => point[axis]!)) as [number[], number[]];
  const [left, right, bottom, top] = [Math.min(...across), Math.max(...across), Math.min(...up), Math.max(...up)];
  const middle: Place = [(left + right) / 2, (bottom + top) / 2];
  return { outline, middle, size: [right - left + 2 * MARGIN, top - bottom + 2 * MARGIN] as Place };
});

/** Those of the left pan and of the right one. */
export const pieces = ['left', 'right'].flatMap((side) => shards.map((_, index) => `item${index + 1}_${side}`));
