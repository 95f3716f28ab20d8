import type { Place } from '../../engine';

/*
 * Where the parts of a face lie, for scenes and for those who draw them: left, top, width and height, from the middle of the
 * head, y down as it is drawn. The game loads this file, so it holds numbers only.
 */
export type Box = readonly [left: number, top: number, width: number, height: number];

export const boxes = {
  hairBack: [-380, -330, 760, 950],
  body: [-420, 120, 840, 560],
  head: [-250, -214, 500, 450],
  skin: [-212, -212, 424, 444],
  cheeks: [-206, 40, 412, 110],
  eye: [-160, -50, 124, 116],
  iris: [-142, -40, 88, 100],
  upperLid: [-186, -82, 156, 110],
  heavyLid: [-190, -72, 166, 100],
  lashes: [-190, -90, 156, 114],
  eyesShut: [-190, -60, 380, 144],
  lidColours: [-192, -96, 384, 112],
  eyeBags: [-158, 52, 316, 52],
  brow: [-178, -130, 140, 70],
  brows: [-178, -130, 356, 70],
  nose: [-60, 0, 120, 130],
  mouth: [-84, 108, 168, 108],
  beard: [-260, -60, 520, 480],
  hairFront: [-330, -330, 660, 790],
  headband: [-260, -300, 520, 330],
  earring: [-246, 64, 46, 112],
  eyeMask: [-164, 56, 134, 70],
} satisfies Record<string, Box>;

export type Part = keyof typeof boxes;

/** The middle of a box as a scene places it, y up, and its size. */
export function placeOf([left, top, width, height]: Box): { at: Place; size: Place } {
  return { at: [left + width / 2, -(top + height / 2)], size: [width, height] };
}

export function lies(part: Part): ReturnType<typeof placeOf> {
  return placeOf(boxes[part]);
}

/** The same on the other side of the face. */
export function liesOpposite(part: Part): ReturnType<typeof lies> {
  const {
    at: [x, y],
    size,
  } = lies(part);
  return { at: [-x, y], size };
}
