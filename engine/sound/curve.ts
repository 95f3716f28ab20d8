import type { Curve } from './recipe';

export function valueAt(curve: Curve, progress: number): number {
  if (typeof curve === 'number') return curve;
  const place = Math.min(Math.max(progress, 0), 1) * (curve.length - 1);
  const before = Math.floor(place);
  const after = Math.min(before + 1, curve.length - 1);
  return curve[before]! + (curve[after]! - curve[before]!) * (place - before);
}

export function meanOf(curve: Curve): number {
  if (typeof curve === 'number') return curve;
  const inner = curve.reduce((sum, value) => sum + value, 0) - (curve[0]! + curve.at(-1)!) / 2;
  return inner / (curve.length - 1);
}
