import { backOut, sineInOut, to, type Node } from '../../../engine';

/** The part of its length from which hair falls. */
const SHORT = 0.7;
const SWING = 2.5;

/** Styled hair appears, falls to its length and swings. */
export function fallOut(hair: Node): void {
  const { y, height } = hair;
  hair.active = true;
  hair.scaleY = SHORT;
  hair.y = y + ((1 - SHORT) / 2) * height;
  hair.run(to(0.5, { scaleY: 1, y }, backOut));
  hair.run(to(0.3, { angle: SWING }, sineInOut), to(0.4, { angle: -SWING * 0.6 }, sineInOut), to(0.4, { angle: 0 }, sineInOut));
}
