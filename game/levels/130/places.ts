export const RADIUS = 168;
/** The box of the ball in all its states. */
export const size = [RADIUS * 2 + 24, RADIUS * 2 + 24] as const;

/** Of tape, beside the lines that will be drawn. */
export const STRIPS = 4;

/** On the court: the middle of the hoop's ring, and the ball before the throw. */
export const ring = { x: 272, y: 96 } as const;
export const start = { x: -300, y: -50 } as const;
/** How it flies there, below the clock. */
export const arch = [
  { x: start.x + 60, y: 250 },
  { x: ring.x - 90, y: 330 },
  { x: ring.x, y: ring.y + 40 },
] as const;
/** Which part of that lies before the first dot on it, and between two of them. */
export const DOTS = { first: 0.22, apart: 0.085 } as const;
/** Taps until it flies. */
export const TAPS = 3;
