import { boxAround, type Point } from '../../../engine';

/** Rise to width: flatter than this, a stroke is a bar. */
const FLAT = 0.4;
/** Of the first stroke's height: strokes of one digit are never so far apart. */
const APART = 0.12;

/** A level line, such as people draw through a 7 or under a 1. */
export function isDash(points: readonly Point[]): boolean {
  const { width, height } = boxAround(points);
  return height < width * FLAT;
}

/** Whether a stroke begins a digit of its own, to the right or left of another one. */
export function isNextTo(one: readonly Point[], other: readonly Point[]): boolean {
  const [a, b] = [boxAround(one), boxAround(other)];
  return Math.max(b.x - a.x - a.width, a.x - b.x - b.width) > Math.max(a.height, b.height) * APART;
}
