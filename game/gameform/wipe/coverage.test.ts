import { expect, it } from 'vitest';
import { Strokes } from '../../../engine/draw/strokes';
import { Coverage } from './coverage';

it('shows nobody to a piece that tools must spare', () => {
  const [columns, rows] = [60, 10];
  const isThere = (column: number): boolean => column < 10 || column >= 50;
  const opacities = Array.from({ length: columns * rows }, (_, index) => (isThere(index % columns) ? 255 : 0));
  const pixels = Uint8Array.from(opacities.flatMap((opacity) => [0, 0, 0, opacity]));
  const coverage = new Coverage(pixels, { x: -60, y: -10, width: 120, height: 20 });
  const [left, right] = [-60, 40].map((x) => ({ x, y: -10, width: 20, height: 20 }));
  expect(coverage.pieces).toEqual([left, right]);
  coverage.spared = [right!];
  expect(coverage.pieces).toEqual([left]);
});

it('shows the border that a brush has left around a thing in parts', () => {
  const coverage = new Coverage(new Uint8Array(100 * 100 * 4).fill(255), { x: -100, y: -100, width: 200, height: 200 });
  const strokes = new Strokes();
  strokes.rectangle(0, 0, 164, 164);
  coverage.follow(strokes);
  const { pieces } = coverage;
  expect(pieces.length).toBeGreaterThan(1);
  for (const { width, height } of pieces) expect(Math.min(width, height)).toBeLessThan(100);
});
