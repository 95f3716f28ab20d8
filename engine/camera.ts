/** Looks at the middle of the screen; levels zoom in on their work and back to 1. */
export const camera = { zoomRatio: 1 };
