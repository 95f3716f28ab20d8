import type { Box } from '../engine';
import { DESIGN } from '../engine/screen';

/** Part of the screen around something, in this shape: no narrower than `least` units, and not beyond the edges. */
export function partAround({ x, y, width, height }: Box, ratio: number, least: number, margin: number): Box {
  const wide = Math.min(DESIGN.width, DESIGN.height * ratio, Math.max(least, width + 2 * margin, (height + 2 * margin) * ratio));
  const tall = wide / ratio;
  const start = (middle: number, length: number, all: number): number => Math.min(Math.max(0, middle - length / 2), all - length);
  return { x: start(x + width / 2, wide, DESIGN.width), y: start(y + height / 2, tall, DESIGN.height), width: wide, height: tall };
}
