import { Component, type Place, type Point } from '../../../engine';
import { threeOrderBezier } from '../../core/common/geometry';

/** A place on a curve, with the handles before and behind it. */
type CurvePoint = readonly [x: number, y: number, inX: number, inY: number, outX: number, outY: number];

/** One key of a clip's position: where the node is, and the curve on which it goes on from there. */
export interface RoadKey {
  value: Place;
  motionPath: readonly CurvePoint[];
}

/** The clip that leads a node through the room. */
export class Road extends Component {
  keys: readonly RoadKey[] = [];
}

type Curve = readonly [start: Point, handle: Point, nextHandle: Point, end: Point];

/** Units between two points of the path. */
const SPACING = 16;
const CHORDS = 20;

/** The road as points, about evenly spaced. */
export function pathAlong(keys: readonly RoadKey[]): Point[] {
  const curves = curvesOf(keys);
  const path = [curves[0]![0]];
  for (const curve of curves) {
    const steps = Math.floor(lengthOf(curve) / SPACING);
    for (let step = 1; step <= steps; step++) path.push(threeOrderBezier(step / steps, ...curve));
  }
  return [...path, point(keys[1]!.value)];
}

/** Where a key has no handle of its own, its neighbour's serves for both. */
function curvesOf(keys: readonly RoadKey[]): Curve[] {
  const curves: Curve[] = [];
  let end: Point | null = null;
  let handle: Point | null = null;
  for (const { value, motionPath } of keys) {
    if (end && handle) curves.push([end, handle, handle, point(value)]);
    end = point(value);
    for (const [x, y, inX, inY, outX, outY] of motionPath) {
      const before = { x: inX, y: inY };
      curves.push([end, handle ?? before, before, { x, y }]);
      handle = { x: outX, y: outY };
      end = { x, y };
    }
  }
  return curves;
}

function lengthOf(curve: Curve): number {
  let length = 0;
  let [from] = curve;
  for (let chord = 1; chord <= CHORDS; chord++) {
    const to = threeOrderBezier(chord / CHORDS, ...curve);
    length += Math.hypot(to.x - from.x, to.y - from.y);
    from = to;
  }
  return length;
}

const point = ([x, y]: readonly [number, number]): Point => ({ x, y });
