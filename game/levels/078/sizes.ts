/** The lipstick without its colour, and its mouth from the middle of that. */
export const tube = { size: [300, 460], mouth: [0, 196] } as const;
/** The colour itself, from its tip to where the mouth hides it. */
export const stick = [140, 218] as const;
/** The soft mould around it. */
export const sleeve = [200, 262] as const;
export const cup = [170, 180] as const;
export const beaker = [230, 240] as const;
export const freezer = [470, 500] as const;
/** The inside of the freezer, which its door closes. */
export const chamber = { at: [0, -34], size: [400, 390] } as const;
