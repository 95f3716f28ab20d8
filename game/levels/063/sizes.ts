/*
 * What the scene and its pictures must agree on, in units of the screen. Places are from the middle of the front, y up.
 */

/** The television from the front, and the box behind it. */
export const front = [500, 380] as const;
export const box = [560, 430] as const;
/** The hole in the front, and the tube that looks out of it. */
export const hole = { at: [-62, 20], size: [304, 256] } as const;
export const knob = [165, 98] as const;
export const tube = [344, 292] as const;

/** On the workbench all parts are large. */
export const bench = { front: [560, 426], tube: [500, 424], speaker: [420, 420], box: [590, 453], board: [540, 390] } as const;
/** How close one looks at the running television. */
export const CLOSE = 1.3;
