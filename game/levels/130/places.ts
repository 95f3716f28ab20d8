import type { Place } from '../../../engine';

export const RADIUS = 168;
/** The box of the ball in all its states. */
export const size = [RADIUS * 2 + 24, RADIUS * 2 + 24] as const;

/** Where strips of tape are pressed on, beside the lines that will be drawn. */
export const strips: readonly Place[] = [[-96, 30], [-40, 20], [96, 30], [20, -100]]; // prettier-ignore

/** On the court: the middle of the hoop's ring, and the ball before the throw. */
export const ring = { x: 200, y: 96 } as const;
export const start = { x: -300, y: -50 } as const;
