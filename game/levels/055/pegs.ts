/** Of the board for ladles and the like, from its middle. */
export const pegs = [-104, -52, 0, 52, 104];
