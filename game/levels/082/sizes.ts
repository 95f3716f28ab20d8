/** What the scene and its drawings agree on. */
export const sizes = {
  sofa: [840, 410],
  pillow: [170, 156],
  blanket: [170, 230],
  /** All pillows, seen from near. */
  pile: [760, 430],
  tear: [150, 96],
} as const;

/** The pillows of the pile, from its middle, y up, and how much larger they are there. */
export const pile = [[-250, 98], [0, 104], [250, 98], [-128, -102], [128, -102]] as const; // prettier-ignore
export const NEAR = 1.36;
