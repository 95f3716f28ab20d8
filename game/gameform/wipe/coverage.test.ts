import { expect, it } from 'vitest';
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
