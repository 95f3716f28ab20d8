/*
 * What the scene and its pictures must agree on, in units of the screen.
 */

/** The crayfish before it is cooked, and where its back is opened: from its middle, y up. */
export const shell = 560;
export const back = { at: [0, -112], size: [92, 246] } as const;

/** The wok, and the middle of what is in it: from its own middle. */
export const wok = [520, 260] as const;
export const inside = { at: [0, 38], half: [186, 54] } as const;
