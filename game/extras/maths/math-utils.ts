import type { Point } from '../../../engine';
import { Common } from '../../core/common/common';

interface Rectangle extends Point {
  width: number;
  height: number;
}

const perRadian = 180 / Math.PI;
const clamp = (value: number, from: number, to: number): number => Math.min(to, Math.max(from, value));

/** Geometry in the plane. Angles are in degrees, counted against the clock, unless a name says otherwise. */
export class MathUtils {
  static readonly randomNumBoth = Common.randomNumBoth;
  static readonly getRadianTwoPoint = MathUtils.getRadianByPoint;

  static getAngle(radians: number): number {
    return radians * perRadian;
  }

  static getRadian(degrees: number): number {
    return degrees / perRadian;
  }

  static getRadianByPoint(a: Point, b: Point): number {
    return Math.atan2(b.y - a.y, b.x - a.x);
  }

  static getAngleByPoint(a: Point, b: Point): number {
    return MathUtils.getAngle(MathUtils.getRadianByPoint(a, b));
  }

  /** From 0 up to 360. */
  static getAngleTwoPoint(a: Point, b: Point): number {
    return (MathUtils.getAngleByPoint(a, b) + 360) % 360;
  }

  static getAngleTwoVec(u: Point, v: Point): number {
    return MathUtils.getAngle(Math.atan2(v.y, v.x) - Math.atan2(u.y, u.x));
  }

  static getDistance(a: Point, b: Point): number {
    return Math.hypot(b.x - a.x, b.y - a.y);
  }

  static vecRotate({ x, y }: Point, degrees: number): Point {
    const radians = MathUtils.getRadian(degrees);
    const [sin, cos] = [Math.sin(radians), Math.cos(radians)];
    return { x: x * cos - y * sin, y: x * sin + y * cos };
  }

  static detectCollision({ x, y, w, h }: Point & { w: number; h: number }, circle: Point & { r: number }): boolean {
    const nearest = { x: clamp(circle.x, x, x + w), y: clamp(circle.y, y, y + h) };
    return MathUtils.getDistance(nearest, circle) < circle.r;
  }

  static rectCollision(a: Rectangle, b: Rectangle): boolean {
    return a.x < b.x + b.width && a.x + a.width > b.x && a.y < b.y + b.height && a.y + a.height > b.y;
  }

  /** Cut towards zero. */
  static exactCount(value: number, digits = 0): number {
    return Math.trunc(value * 10 ** digits) / 10 ** digits;
  }

  /** Which way a curve runs at `t`. */
  static getBezierCutAngle(p0: Point, p1: Point, p2: Point, t: number): number {
    const along = (axis: 'x' | 'y'): number => 2 * (p0[axis] * (t - 1) + p1[axis] * (1 - 2 * t) + p2[axis] * t);
    return MathUtils.getAngle(Math.atan2(along('y'), along('x')));
  }

  static probabilityCanHappen(percent: number): boolean {
    return Common.randomNumBoth(0, 100) <= percent;
  }
}
