/** The glass, and where its middle stands. */
export const glass = [780, 430] as const;
export const place = [-78, -2] as const;
/** The water in it stands a little lower. */
export const water = [760, 370] as const;
/** The middle of the water, from the middle of the glass. */
export const deep = -22;
