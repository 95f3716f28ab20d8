import type { Matrix } from './matrix';
import type { Placed } from './placed';

/**
 * Writes into `out` how `node`'s space lies within that of its ancestor `top`, or within the world without one.
 * For work on many nodes in every frame: it makes no objects.
 */
export function matrixWithin(node: Placed, top: Placed | null, out: Matrix): Matrix {
  out.a = out.d = 1;
  out.b = out.c = out.tx = out.ty = 0;
  for (let outer: Placed | null = node; outer && outer !== top; outer = outer.parent) {
    const { x, y, scaleX, scaleY, angle } = outer;
    const radians = (angle * Math.PI) / 180;
    const cos = angle === 0 ? 1 : Math.cos(radians);
    const sin = angle === 0 ? 0 : Math.sin(radians);
    const { a, b, c, d, tx, ty } = out;
    out.a = cos * scaleX * a - sin * scaleY * b;
    out.b = sin * scaleX * a + cos * scaleY * b;
    out.c = cos * scaleX * c - sin * scaleY * d;
    out.d = sin * scaleX * c + cos * scaleY * d;
    out.tx = cos * scaleX * tx - sin * scaleY * ty + x;
    out.ty = sin * scaleX * tx + cos * scaleY * ty + y;
  }
  return out;
}
