import { Component, type Box, type Mask, type Node, type Point } from '../../../engine';
import { edges, pointInBox, pointInPolygon, segmentsCross } from '../../core/common/geometry';

const SQUARE = 10;
/** A finger takes the squares that lie nearer to it than this. */
const REACH = 25;
const CORNER = 10;
/** So few left are done: nobody sees them. */
const REST = { circle: 10, rectangle: 50 };
/** Seconds until what is to be rubbed out has its place. */
const SETTLED = 0.1;

/** Rubs an area out of a mask, and knows how much of it is left. */
export class TouchChachu extends Component {
  mask!: Mask;
  /** What is to be rubbed out. */
  chachutag!: Node;
  /** Its outline, where it is no rectangle. */
  outline: readonly Point[] | null = null;
  /** What is left of it, on the screen. */
  rects: readonly Box[] = [];
  maxLen = 0;

  override start(): void {
    this.scheduleOnce(() => this.createRect(), SETTLED);
  }

  createRect(): void {
    const { chachutag: area, outline } = this;
    // The last one is what is left of the length.
    const middles = (length: number): number[] =>
      Array.from(
        { length: Math.ceil(length / SQUARE) },
        (_, index) => (SQUARE * index + Math.min(SQUARE * (index + 1), length) - length) / 2,
      );
    const places = middles(area.width).flatMap((x) => middles(area.height).map((y) => area.toWorld({ x, y })));
    const squares = places.map((place) => ({ ...place, width: SQUARE, height: SQUARE }));
    const edge = outline?.map((point) => area.toWorld(point));
    this.rects = edge ? squares.filter((square) => meet(cornersOf(square), edge)) : squares;
    this.maxLen = this.rects.length;
  }

  isRectCircle({ x, y }: Point): boolean {
    return this.take((square) => cornersOf(square).every((corner) => Math.hypot(corner.x - x, corner.y - y) < REACH));
  }

  isRectRect(box: Box): boolean {
    return this.take((square) => cornersOf(square).every((corner) => pointInBox(corner, box)));
  }

  /** With type 1 a disc as wide as `width`, with type 2 a rectangle. */
  startTouchMove(point: Point, type: number, width: number, height: number): void {
    const { strokes } = this.mask;
    const { x, y } = this.chachutag.toLocal(point);
    const isCircle = type === 1;
    const isNew = isCircle ? this.isRectCircle(point) : this.isRectRect({ x: point.x - width / 2, y: point.y - height / 2, width, height });
    if (!isNew) {
      if (this.rects.length <= (isCircle ? REST.circle : REST.rectangle)) console.log('擦除完毕');
    } else if (isCircle) strokes.disc(x, y, width);
    else strokes.rectangle(x, y, width, height, CORNER);
    console.log(this.rects.length / this.maxLen);
  }

  resetGra(): void {
    this.mask.strokes.clear();
    this.createRect();
  }

  private take(isGone: (square: Box) => boolean): boolean {
    const { length } = this.rects;
    this.rects = this.rects.filter((square) => !isGone(square));
    return this.rects.length < length;
  }
}

const cornersOf = ({ x, y, width, height }: Box): Point[] => {
  const [right, top] = [x + width, y + height];
  return [{ x, y }, { x: right, y }, { x: right, y: top }, { x, y: top }]; // prettier-ignore
};

/** Also where neither has a corner in the other. */
const meet = (one: readonly Point[], other: readonly Point[]): boolean =>
  one.some((corner) => pointInPolygon(corner, other)) ||
  other.some((corner) => pointInPolygon(corner, one)) ||
  edges(one).some(([from, to]) => edges(other).some((edge) => segmentsCross(from, to, ...edge)));
