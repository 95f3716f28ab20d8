import type { Point } from '../../../engine';

/** Rise to width: flatter than this, a stroke is a bar. */
const FLAT = 0.4;
/** Of the first stroke's height: strokes of one digit are never so far apart. */
const APART = 0.12;

function extent(points: readonly Point[], axis: 'x' | 'y'): { low: number; high: number; length: number } {
  const values = points.map((point) => point[axis]);
  const [low, high] = [Math.min(...values), Math.max(...values)];
  return { low, high, length: high - low };
}

/** A level line, such as people draw through a 7 or under a 1. */
export function isDash(points: readonly Point[]): boolean {
  return extent(points, 'y').length < extent(points, 'x').length * FLAT;
}

/** Whether a stroke begins a digit of its own, to the right or left of another one. */
export function isNextTo(one: readonly Point[], other: readonly Point[]): boolean {
  const [a, b] = [extent(one, 'x'), extent(other, 'x')];
  return Math.max(b.low - a.high, a.low - b.high) > Math.max(extent(one, 'y').length, extent(other, 'y').length) * APART;
}
