/**
 * How the border of strokes looks. Only the eye is meant: what can be touched, and what `readPixels` counts, ends where
 * the strokes do. All lengths are in units of the masked node.
 */
export interface MaskEdge {
  /** How far the border strays to either side of the strokes' own outline. */
  rough?: number;
  /** Width and height of its bays: tall and narrow ones are strands of hair. */
  bay?: number | readonly [width: number, height: number];
  /** Over how many units it fades. */
  soft?: number;
  /**
   * From 0 to 1, how thick what shows lies on what is below: it catches the light and throws a shadow. Below 0, what it
   * lies under is thick: a clean place in the mud.
   */
  thick?: number;
}

export const PLAIN_EDGE: MaskEdge = {};

/** Units to either side of the border for which the strokes' picture has room: as far as shadows and soft edges go. */
export const MARGIN = 12;
/** Over how many units a border fades when nothing is said. */
export const SOFT = 4;
/** Light comes from the upper left: so far to the lower right fall shadows. */
export const SHADOW = 5;
