/*
 * How the pool is seen, which its scene and its pictures must agree on. One looks down into it from the near edge: whatever is
 * level in it is the picture of its mouth, drawn out from the horizon the farther the deeper it lies.
 */
export const mouth = { at: [-50, -84], size: [830, 440] } as const;

/** Above the middle of the mouth. */
export const horizon = 985;

/** Where the cat floats, from there. */
export const bath = [212, -150] as const;

/** How much farther from the horizon the floor lies than the mouth. */
export const depth = 0.18;
