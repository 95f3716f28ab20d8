/** How much somebody who is stuck learns from a moment of a play. Hint pages with little room leave out the least. */
export const TELLS = { nothing: 0, little: 1, some: 2, much: 3 } as const;
export type Telling = (typeof TELLS)[keyof typeof TELLS];
