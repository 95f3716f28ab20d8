export const RADIUS = 168;
/** The box of the ball in all its states. */
export const size = [RADIUS * 2 + 24, RADIUS * 2 + 24] as const;

/** Of tape, beside the lines that will be drawn. */
export const STRIPS = 4;

/** On the court: the middle of the hoop's ring, and the ball before the throw. */
export const ring = { x: 272, y: 96 } as const;
export const start = { x: -300, y: -50 } as const;
