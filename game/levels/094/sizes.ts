/** The table top, with the mould around it. */
export const top = [780, 390] as const;
export const rim = 26;
/** Resin covers half of the sea with it. */
export const puddleSize = 540;
