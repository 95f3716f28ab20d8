/** How far a movement has come at each part of its time, both from 0 to 1. */
export type Easing = (part: number) => number;

const OVERSHOOT = 1.70158;
const OVERSHOOT_BOTH = OVERSHOOT * 1.525;

export const linear: Easing = (t) => t;
export const sineOut: Easing = (t) => Math.sin((t * Math.PI) / 2);
export const sineInOut: Easing = (t) => (1 - Math.cos(t * Math.PI)) / 2;
export const backIn: Easing = (t) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT);
export const backOut: Easing = (t) => 1 - backIn(1 - t);
export const backInOut: Easing = (t) => {
  const half = (u: number) => (u * u * ((OVERSHOOT_BOTH + 1) * u - OVERSHOOT_BOTH)) / 2;
  return t < 0.5 ? half(t * 2) : 1 - half(2 - t * 2);
};

/** Slow start: the higher the rate, the slower. */
export const easeIn =
  (rate: number): Easing =>
  (t) =>
    Math.pow(t, rate);
