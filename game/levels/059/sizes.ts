/*
 * What the scene and its pictures must agree on, in units of the screen.
 */

/** The fan on its foot, and the middle of its head from the middle of all: y up. */
export const body = [400, 640] as const;
export const head = [0, 124] as const;
/** What lies on the foot, the neck and the motor. */
export const coat = { at: [0, -45], size: [340, 530] } as const;

/** Grilles and blades: as they are drawn, on the fan, and close to the player. */
export const disc = 400;
export const mounted = 372;
export const close = 460;

/** From the middle of the fan. */
export const keys = { y: -243, x: [-108, -36, 36, 108] } as const;
