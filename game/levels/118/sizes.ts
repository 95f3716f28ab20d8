/** What the scene and its drawings agree on. Places are from the middle of the card, y up. */
export const sizes = {
  board: [700, 290],
  shroud: [700, 322],
  fins: [620, 226],
  pipes: [600, 190],
  chip: [118, 118],
  /** The chip with its joints. */
  joints: [160, 160],
  screen: [440, 250],
} as const;
/** Of the board, without its plate and its plug. */
export const boardBody = { at: [14, 8], size: [656, 242] } as const;
export const chipAt = [-20, 8] as const;
/** On the workbench the board is a little larger. */
export const NEAR = 1.06;
/** The middles of the three fans, and how high they lie. */
export const fans = [-228, 0, 228] as const;
export const fansUp = -14;
