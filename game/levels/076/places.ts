import type { Place } from '../../../engine';

/*
 * Where the parts of the face lie, for the scene and for those who draw them: left, top, width and height, from the
 * middle of the head, y down as it is drawn.
 */
type Box = readonly [left: number, top: number, width: number, height: number];

export const boxes = {
  bust: [-260, 166, 520, 214],
  head: [-244, -208, 488, 440],
  skin: [-212, -208, 424, 440],
  cheeks: [-206, 46, 412, 100],
  eyeBags: [-158, 52, 316, 52],
  eye: [-158, -44, 118, 110],
  iris: [-140, -37, 84, 100],
  lidLine: [-166, -70, 132, 92],
  lashes: [-190, -90, 156, 114],
  closedEye: [-188, -50, 156, 134],
  lidColours: [-192, -96, 384, 112],
  brows: [-168, -118, 336, 46],
  nose: [-26, 36, 52, 78],
  lips: [-66, 128, 132, 68],
  hair: [-250, -256, 500, 306],
  headband: [-250, -262, 500, 280],
  styledBack: [-336, -252, 672, 640],
  styledFront: [-264, -270, 528, 340],
  earring: [-246, 64, 46, 112],
  eyeMask: [-164, 56, 134, 70],
} satisfies Record<string, Box>;

export type Part = keyof typeof boxes;

/** The middle of a part as a scene places it, y up, and its size. */
export function lies(part: Part): { at: Place; size: readonly [width: number, height: number] } {
  const [left, top, width, height] = boxes[part];
  return { at: [left + width / 2, -(top + height / 2)], size: [width, height] };
}

/** The same on the other side of the face. */
export function liesOpposite(part: Part): ReturnType<typeof lies> {
  const {
    at: [x, y],
    size,
  } = lies(part);
  return { at: [-x, y], size };
}
