/** Of his face, and how high its middle lies above that of his nose. */
export const SIZE = 1.1;
export const HEAD = 62;
/** Of what is done to his skin, against a face that fills the screen. */
export const DABS = 0.62;
