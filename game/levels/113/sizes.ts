/** The part of the armpit that tools work on: its middle and size, from the middle of the picture of it. */
export const pit = { at: [-120, 35], size: [320, 330] } as const;
