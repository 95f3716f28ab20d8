import { lies, type Box } from '../../../art/face/places';
import type { Place } from '../../../engine';

/** Where the work lies on the face, as its parts do in art/face/places.ts: left, top, width and height, y down. */
export const boxes = {
  above: [-88, 96, 176, 44],
  corner: [-88, 134, 50, 50],
} satisfies Record<string, Box>;

/** Loose skin, from the middle of the lips. */
export const flakes: readonly (readonly [x: number, y: number, angle: number])[] = [
  [-38, 10, 0],
  [-18, 17, 20],
  [8, 16, -15],
  [34, 11, 160],
  [-30, -12, 40],
  [-8, -20, 190],
  [16, -17, 10],
  [36, -5, -30],
];

/** The whole face, when its lips are done, and where they are then. */
export const WHOLE = { x: -40, y: 36, scale: 1 };
const [across, up] = lies('mouth').at;
export const kissed: Place = [WHOLE.x + across, WHOLE.y + up];
