/** Upper sides of the worktops, and of the floor. */
export const worktop = -44;
export const floor = -245;
/** So much of the wall behind the stove has to be cleaned: between the larder and the fridge. */
export const dirt = [812, 384] as const;
/** Where ladles and the like hang, from the middle of their board. */
export const pegs = [-104, -52, 0, 52, 104];
