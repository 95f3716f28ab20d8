/*
 * What the scene and its pictures must agree on, in units of the screen.
 */

/** The crayfish before it is cooked, and where its back is opened: from its middle, y up. */
export const shell = 560;
export const back = { at: [0, -112], size: [92, 246] } as const;

/** The wok, and the middle of what is in it: from its own middle. */
export const wok = [520, 260] as const;
export const inside = { at: [0, 38], half: [186, 54] } as const;

/** The recipe card: how broad the place of each step is, and what lies between two of them. */
export const card = { size: [590, 116], places: [44, 40, 64, 96, 108, 40, 54, 44], between: 13 } as const;
/** Where the place of a step begins, from the left of the card. */
export const placeFrom = (index: number): number =>
  card.places.slice(0, index).reduce((left: number, wide) => left + wide + card.between, 5);
