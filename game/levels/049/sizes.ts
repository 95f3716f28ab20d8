/*
 * What the scene and its pictures must agree on, in units of the screen.
 */
type Size = readonly [width: number, height: number];

/** The fridge without its doors, and the two hollows in it: x and y of their middles from that of the fridge, y up. */
export const fridge: Size = [440, 612];
export const cold = { at: [0, 92], size: [392, 384] } as const;
export const frozen = { at: [0, -195], size: [392, 150] } as const;

/** Everything that is washed has the same outline, so that the same dirt fits on all of it. */
export const part: Size = [480, 280];
export const wall: Size = [524, 600];

/** Where the fridge stands, on screen. */
export const middle = [-80, -46] as const;

/** From there: the tub stands at the tray, and its parts lie on the side of the tools. */
export const tubAt = [204, 0] as const;
export const pileTop = [292, 36] as const;
