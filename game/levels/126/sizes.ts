/** A slipper from above, its toes up. */
export const foot = [170, 340] as const;
/** The same with all that stands over its edge. */
export const cast = [196, 366] as const;
/** So many pieces are cut out of an old one, which lies on its side. */
export const SLICES = 12;
export const slice = [44, 252] as const;
/** So many scoops fill a mould. */
export const SCOOPS = 3;
