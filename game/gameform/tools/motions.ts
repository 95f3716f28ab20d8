import { by, forever, sineInOut, toAndFro, type Action } from '../../../engine';

/** For the `moves` of a tool: it goes to and fro in the hand, as a brush or a sponge does. */
export const rubs = toAndFro(0.12, { angle: 8 }, { angle: -8 });

/** As `toAndFro`, from wherever a thing is: what floats, or what water moves. */
export const drifts = (seconds: number, { x = 0, y = 0, angle = 0 }): Action =>
  forever(by(seconds, { x, y, angle }, sineInOut), by(seconds, { x: -x, y: -y, angle: -angle }, sineInOut));
