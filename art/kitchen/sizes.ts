/*
 * What scenes and drawings of the kitchen must agree on. The game loads this file, so it holds numbers only.
 *
 * Vessels are seen a little from above: their opening is an ellipse, and what is in them lies in that.
 */

export interface VesselSize {
  /** Of its picture. */
  size: readonly [width: number, height: number];
  /** The middle of the opening, from the middle of the picture, and its half width and height. */
  inside: { at: readonly [x: number, y: number]; half: readonly [x: number, y: number] };
}

const vessel = (width: number, height: number, half: readonly [number, number], down: number): VesselSize => ({
  size: [width, height],
  inside: { at: [0, height / 2 - down], half },
});

export const vessels = {
  pot: vessel(520, 300, [196, 70], 92),
  wok: vessel(600, 260, [236, 78], 92),
  pan: vessel(560, 170, [190, 52], 66),
  bowl: vessel(240, 160, [104, 36], 46),
  bigBowl: vessel(460, 300, [204, 78], 92),
  vat: vessel(620, 400, [226, 78], 100),
  saucer: vessel(210, 110, [92, 32], 42),
} as const;

/** Its window, and the knob beside the handle of its door. */
export const oven = { size: [760, 440], window: { at: [0, -28], size: [520, 236] }, knob: [290, 164] } as const;
