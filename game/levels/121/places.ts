import type { Place } from '../../../engine';
import type { Box } from '../../../art/face/places';

/** On the face, as its parts lie in art/face/places.ts: left, top, width and height, y down. The sore eye is the left one. */
export const boxes = {
  lid: [-186, -90, 172, 92],
  colours: [-188, -94, 178, 176],
  tearStains: [-168, 58, 120, 108],
  pus: [-152, -66, 108, 74],
  /** Above the lashes: nobody would put it onto those. */
  cream: [-152, -72, 108, 62],
} satisfies Record<string, Box>;

export const stye: Place = [-98, 32];
/** The lashes that it has taken along, around it. */
export const lashes: readonly (readonly [x: number, y: number, angle: number])[] = [
  [-139, 34, 62],
  [-126, 58, 34],
  [-98, 70, 4],
  [-70, 59, -32],
  [-57, 35, -60],
];
