/** The shoe, from its heel to its toe. */
export const size = [600, 410] as const;
