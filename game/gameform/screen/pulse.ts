import { repeat, sineInOut, to, type Action } from '../../../engine';

/** Grows and shrinks back, to call attention. */
export const pulse = (scale: number, times: number): Action =>
  repeat(times, to(0.1, { scale }, sineInOut), to(0.1, { scale: 1 }, sineInOut));
