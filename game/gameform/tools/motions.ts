import { forever, sineInOut, to } from '../../../engine';

/** For the `moves` of a tool: it goes to and fro in the hand, as a brush or a sponge does. */
export const rubs = forever(to(0.12, { angle: 8 }, sineInOut), to(0.12, { angle: -8 }, sineInOut));
