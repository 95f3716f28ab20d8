export interface Point {
  x: number;
  y: number;
}

/** The four corners of a collider in the world, in order. */
export interface WorldCollider {
  world: { points: readonly [Point, Point, Point, Point] };
}

export interface Rectangle extends Point {
  width: number;
  height: number;
}

export function dist2DSqr(a: Point, b: Point): number {
  return (a.x - b.x) ** 2 + (a.y - b.y) ** 2;
}

/** The direction of a vector in degrees, from 0 to under 360. */
export function getAngle(x: number, y: number): number {
  return (degrees(Math.atan2(y, x)) + 360) % 360;
}

export function threeOrderBezier(t: number, p0: Point, p1: Point, p2: Point, p3: Point): Point {
  const rest = 1 - t;
  const at = (axis: 'x' | 'y') => rest ** 3 * p0[axis] + 3 * t * rest ** 2 * p1[axis] + 3 * t ** 2 * rest * p2[axis] + t ** 3 * p3[axis];
  return { x: at('x'), y: at('y') };
}

/** Rectangles that touch count as overlapping. */
export function rectRect(a: Rectangle, b: Rectangle): boolean {
  return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
}

/** Its edges hold nothing. */
export function pointInBox({ x, y }: Point, box: Rectangle): boolean {
  return x > box.x && x < box.x + box.width && y > box.y && y < box.y + box.height;
}

export function pointInPolygon(point: Point, polygon: readonly Point[]): boolean {
  let inside = false;
  for (const [from, to] of edges(polygon)) {
    const crosses = from.y > point.y !== to.y > point.y;
    if (crosses && point.x < from.x + ((point.y - from.y) / (to.y - from.y)) * (to.x - from.x)) inside = !inside;
  }
  return inside;
}

export function distanceToPolygon(point: Point, polygon: readonly Point[]): number {
  return Math.min(...edges(polygon).map(([from, to]) => distanceToSegment(point, from, to)));
}

/** The direction in which `mover` bounces off `wall`; `angle` when the two do not meet. */
export function getEjection(mover: WorldCollider, wall: WorldCollider, angle: number): number {
  const { 1: from, 3: to } = wall.world.points;
  const wallAngle = degrees(Math.atan2(to.y - from.y, to.x - from.x));
  const sideways = (wallAngle > 0 ? 180 : -180) - wallAngle;
  const edgesOfMover = [
    { ends: [2, 3], result: sideways },
    { ends: [0, 3], result: -wallAngle },
    { ends: [0, 1], result: sideways },
    { ends: [2, 1], result: -wallAngle },
  ] as const;
  const corners = mover.world.points;
  let ejection = angle;
  // No early end: the last edge that is hit decides.
  for (const { ends, result } of edgesOfMover) {
    if (segmentsCross(from, to, corners[ends[0]], corners[ends[1]])) ejection = result;
  }
  return ejection;
}

export function edges(polygon: readonly Point[]): [Point, Point][] {
  return polygon.map((point, i) => [point, polygon[(i + 1) % polygon.length]!]);
}

function distanceToSegment(point: Point, from: Point, to: Point): number {
  const along = (point.x - from.x) * (to.x - from.x) + (point.y - from.y) * (to.y - from.y);
  const share = Math.min(1, Math.max(0, along / (dist2DSqr(from, to) || 1)));
  const nearest = { x: from.x + share * (to.x - from.x), y: from.y + share * (to.y - from.y) };
  return Math.sqrt(dist2DSqr(point, nearest));
}

/** Parallel segments never count as crossing, even where they touch. */
export function segmentsCross(a: Point, b: Point, c: Point, d: Point): boolean {
  const cross = (p: Point, q: Point, r: Point, s: Point) => (q.x - p.x) * (s.y - r.y) - (q.y - p.y) * (s.x - r.x);
  const turn = cross(a, b, c, d);
  if (turn === 0) return false;
  const alongFirst = cross(a, c, c, d) / turn;
  const alongSecond = cross(a, c, a, b) / turn;
  return alongFirst >= 0 && alongFirst <= 1 && alongSecond >= 0 && alongSecond <= 1;
}

function degrees(radians: number): number {
  return (radians * 180) / Math.PI;
}
