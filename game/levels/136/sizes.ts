/** The mouse, seen from above. */
export const mouse = [400, 580] as const;
/** What its shell covers. */
export const inside = [300, 268] as const;
/** The middle of that, from the middle of the mouse. */
export const heart = -106;
/** The wheel, and how it looks from near. */
export const wheel = [58, 106] as const;
export const nearWheel = [312, 570] as const;
/** What sees where it goes. */
export const sensor = [92, 92] as const;
export const nearSensor = [520, 520] as const;
