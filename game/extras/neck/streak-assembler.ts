import type { Node, Point } from '../../../engine';

/** What a ribbon is like. */
export interface Ribbon {
  node: Node;
  /** The longest way from one cross-section to the next. */
  _minSeg: number;
  /** Its width. */
  _stroke: number;
  /** Red, green, blue and opacity, each up to 255. */
  _color: readonly [number, number, number, number];
}

interface RenderPoint {
  point: Point;
  /** Where the ribbon comes from there, one unit long. */
  dir: Point;
}

/** Of a vertex: x, y, across the ribbon, along it, and a colour. */
const SLOTS = 5;
/** Without it, a step of nothing would never come to the end. */
const LEAST_STEP = 1;

/** Makes a ribbon of a line: two triangles from each cross-section to the next, for a graphics card. */
export class CustomMotionStreakAssembler {
  rendPoints: RenderPoint[] = [];
  vertices = new Float32Array();
  indices = new Uint16Array();

  /** Takes a line in the space of the ribbon's node, and cuts it into steps. */
  updateRenderPoints({ _minSeg }: Ribbon, line: readonly Point[]): void {
    const places = inSteps(line, Math.max(_minSeg, LEAST_STEP));
    this.rendPoints = places.map((point, index) => ({
      point,
      dir: direction(places[Math.max(index, 1) - 1]!, places[Math.max(index, 1)] ?? point),
    }));
  }

  /** Writes the vertices, in the space of the world. A single point is no ribbon: then the last one stays. */
  update({ node, _stroke, _color: [red, green, blue, opacity] }: Ribbon): void {
    const { rendPoints } = this;
    const pieces = rendPoints.length - 1;
    if (pieces < 1) return;
    this.vertices = new Float32Array(rendPoints.length * 2 * SLOTS);
    const colours = new Uint32Array(this.vertices.buffer);
    const colour = ((opacity << 24) | (blue << 16) | (green << 8) | red) >>> 0;
    for (const [index, { point, dir }] of rendPoints.entries()) {
      for (const side of [0, 1]) {
        const out = (_stroke / 2) * (side === 0 ? 1 : -1);
        const { x, y } = node.toWorld({ x: point.x - dir.y * out, y: point.y + dir.x * out });
        const slot = (index * 2 + side) * SLOTS;
        this.vertices.set([x, y, 1 - side, 1 - index / pieces], slot);
        colours[slot + 4] = colour;
      }
    }
    this.indices = Uint16Array.from({ length: pieces * 6 }, (_, index) => Math.floor(index / 6) * 2 + [0, 1, 2, 1, 3, 2][index % 6]!);
  }

  /** Around the ribbon: up its left edge, and back on the right. */
  get outline(): Point[] {
    const { vertices } = this;
    const edge = (side: number): Point[] =>
      Array.from({ length: vertices.length / SLOTS / 2 }, (_, index) => {
        const slot = (index * 2 + side) * SLOTS;
        return { x: vertices[slot]!, y: vertices[slot + 1]! };
      });
    return [...edge(0), ...edge(1).reverse()];
  }
}

function inSteps(line: readonly Point[], step: number): Point[] {
  const places = line.slice(1).flatMap((end, index) => {
    const start = line[index]!;
    const steps = Math.hypot(end.x - start.x, end.y - start.y) / step;
    return Array.from({ length: Math.ceil(steps) }, (_, taken) => ({
      x: start.x + ((end.x - start.x) * taken) / steps,
      y: start.y + ((end.y - start.y) * taken) / steps,
    }));
  });
  return [...places, ...line.slice(-1)];
}

function direction(from: Point, to: Point): Point {
  const [x, y] = [to.x - from.x, to.y - from.y];
  const length = Math.hypot(x, y) || 1;
  return { x: x / length, y: y / length };
}
