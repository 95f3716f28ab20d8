import { Container } from 'pixi.js';
import { apply, applyInverse, boxAround, isFlat, type Box, type Matrix, type Point } from './matrix';
import { matrixWithin } from './matrix-within';
import { NodeEvents } from './node-events';

/**
 * The part of a node that one sees: its place, size and look. y points up, angles are in degrees and turn
 * counter-clockwise, opacity runs from 0 to 255 and may be a fraction.
 */
export class Placed {
  /** Beside touches: 'size', and 'children' when one came, went, was shown, hidden, reordered or resized. */
  readonly events = new NodeEvents();
  /** What draws this node; `art` holds its own picture, below the children. */
  readonly view = new Container();
  readonly art = new Container();
  parent: Placed | null = null;
  /** Replaces the rectangle as the shape that takes touches; the point is in this node's space. */
  touchShape: ((point: Point) => boolean) | null = null;
  /** A finger that lands on nothing takes the nearest of these within its reach: thin things are hard to hit. */
  isDraggable = false;
  /** Behind everything else: a finger that lands on it takes what can be dragged within its reach all the same. */
  isBackground = false;
  /** Limits the touches of everything below this node, as its mask limits what is drawn. */
  touchLimit: ((point: Point) => boolean) | null = null;

  private readonly place = { x: 0, y: 0, width: 0, height: 0, anchorX: 0.5, anchorY: 0.5, scaleX: 1, scaleY: 1, angle: 0 };
  private readonly look = { opacity: 255, color: 0xffffff };

  constructor() {
    this.view.addChild(this.art);
  }

  get x(): number {
    return this.place.x;
  }
  set x(value: number) {
    this.place.x = value;
    this.view.x = value;
  }

  get y(): number {
    return this.place.y;
  }
  set y(value: number) {
    this.place.y = value;
    this.view.y = -value;
  }

  get position(): Point {
    return { x: this.place.x, y: this.place.y };
  }
  set position({ x, y }: Point) {
    this.x = x;
    this.y = y;
  }

  get width(): number {
    return this.place.width;
  }
  set width(value: number) {
    if (value === this.place.width) return;
    this.place.width = value;
    this.resized();
  }

  get height(): number {
    return this.place.height;
  }
  set height(value: number) {
    if (value === this.place.height) return;
    this.place.height = value;
    this.resized();
  }

  setSize(width: number, height: number): void {
    if (width === this.place.width && height === this.place.height) return;
    this.place.width = width;
    this.place.height = height;
    this.resized();
  }

  get anchorX(): number {
    return this.place.anchorX;
  }
  get anchorY(): number {
    return this.place.anchorY;
  }
  setAnchor(x: number, y: number): void {
    this.place.anchorX = x;
    this.place.anchorY = y;
    this.resized();
  }

  get scaleX(): number {
    return this.place.scaleX;
  }
  set scaleX(value: number) {
    this.place.scaleX = value;
    this.view.scale.x = value;
  }

  get scaleY(): number {
    return this.place.scaleY;
  }
  set scaleY(value: number) {
    this.place.scaleY = value;
    this.view.scale.y = value;
  }

  /** Reads the horizontal scale, sets both. */
  get scale(): number {
    return this.place.scaleX;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }

  get angle(): number {
    return this.place.angle;
  }
  set angle(value: number) {
    this.place.angle = value;
    this.view.angle = -value;
  }

  get opacity(): number {
    return this.look.opacity;
  }
  set opacity(value: number) {
    const opacity = Math.min(255, Math.max(0, value));
    this.look.opacity = opacity;
    this.view.alpha = opacity / 255;
  }

  /** 0xrrggbb; tints this node's own picture, not its children. */
  get color(): number {
    return this.look.color;
  }
  set color(value: number) {
    this.look.color = value;
    this.art.tint = value;
  }

  get worldMatrix(): Matrix {
    return matrixWithin(this, null, { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 });
  }

  /** Where the anchor stands, from the screen's lower left corner. */
  get worldPosition(): Point {
    return this.parent ? this.parent.toWorld(this.place) : this.position;
  }

  toWorld(point: Point): Point {
    return apply(this.worldMatrix, point.x, point.y);
  }

  /** A world point as this node's children see it: (0, 0) is this node's anchor. */
  toLocal(point: Point): Point {
    return applyInverse(this.worldMatrix, point.x, point.y);
  }

  /** This node's own rectangle in its own space. */
  get box(): Box {
    const { width, height, anchorX, anchorY } = this.place;
    return { x: -anchorX * width, y: -anchorY * height, width, height };
  }

  /** A point of that rectangle in the world, in parts of its width and height: the middle unless told. */
  pointIn(across = 0.5, up = 0.5): Point {
    const { x, y, width, height } = this.box;
    return this.toWorld({ x: x + width * across, y: y + height * up });
  }

  /** The upright rectangle around this node on screen, children not counted. */
  get worldBox(): Box {
    const { x, y, width, height } = this.box;
    const m = this.worldMatrix;
    return boxAround([apply(m, x, y), apply(m, x + width, y), apply(m, x, y + height), apply(m, x + width, y + height)]);
  }

  /** Whether a world point lies in this node's touch shape. What is still growing out of nothing holds none. */
  holds(worldPoint: Point): boolean {
    const matrix = this.worldMatrix;
    if (isFlat(matrix)) return false;
    const point = applyInverse(matrix, worldPoint.x, worldPoint.y);
    if (this.touchShape) return this.touchShape(point);
    const { x, y, width, height } = this.box;
    return point.x >= x && point.x <= x + width && point.y >= y && point.y <= y + height;
  }

  private resized(): void {
    this.events.emit('size');
    this.parent?.events.emit('children');
  }
}
