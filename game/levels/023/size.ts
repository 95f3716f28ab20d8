/** The whole of the face is to be seen: 1 is one from so near that it fills the screen. */
export const SIZE = 0.62;
