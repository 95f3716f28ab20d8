import { Component, Mask, Shapes, touches, type Box, type Node, type Point, type TouchEvent } from '../../../engine';
import { CellGrid } from './cell-grid';
import { edgeOf, type EdgeKind } from './edges';

export interface BrushSize {
  width: number;
  height: number;
}

const MARK = { fill: 0xd81212 };

/**
 * A layer that tools wipe off, or paint on: which of the two, the mask's `inverted` flag says. Beside the strokes, a
 * grid of cells remembers where the tool has been, and levels go on when enough of it is hit.
 *
 * The mask lies on a child at the layer's own place and scale, so both speak of the same points.
 */
export class WipeLayer extends Component {
  /** Without one, the child "ticket_mask". */
  maskNode: Node | null = null;
  /** What it is made of; unless told, that goes by what tools do to it. */
  edge: EdgeKind | undefined;
  /** Paints the hit cells on the layer's own `Shapes`, to see what counts. */
  calcDebugger = false;

  private cellSize = 50;
  private brush = 50;
  protected ellipse: BrushSize | null = null;
  private grid = new CellGrid(50, 0, 0);
  /** The current stroke: how many points it has, the last two, and the touch that it belongs to. */
  protected points = 0;
  protected last: Point = { x: 0, y: 0 };
  private beforeLast: Point = { x: 0, y: 0 };
  private touch = 0;

  /** Starts the layer afresh: whole again, or empty when it is painted on. */
  onInit(cellSize: number, brush: number, ellipse: BrushSize | null = null): void {
    this.cellSize = cellSize;
    this.brush = brush;
    this.ellipse = ellipse;
    this.reset();
  }

  reset(): void {
    const { mask } = this;
    mask?.strokes.clear();
    if (mask) mask.edge = edgeOf(this.edge ?? (mask.inverted ? 'mud' : 'film'), this.node.scale);
    this.points = 0;
    this.grid = new CellGrid(this.cellSize, this.node.width, this.node.height);
    this.getComponent(Shapes)?.clear();
  }

  /** Wipes at a point of the world. The answer is whether a cell was hit for the first time. */
  setClearMask(worldPoint: Point): boolean {
    return this.clearMask(this.node.toLocal(worldPoint));
  }

  /**
   * Wipes at a point of the layer. The drawing follows the finger; the cells are hit one point later, along the segment
   * before, and the levels' thresholds are tuned to that.
   */
  clearMask(point: Point): boolean {
    // A new touch is a new stroke, even when nobody ended the old one: no band from where the tool was let go.
    if (this.touch !== touches.count) this.points = 0;
    this.touch = touches.count;
    const { last, beforeLast, grid } = this;
    this.draw(point);
    const fresh = this.points < 2 ? grid.hitPoint(point.x, point.y) : grid.hitSegment(beforeLast.x, beforeLast.y, last.x, last.y);
    beforeLast.x = point.x;
    beforeLast.y = point.y;
    this.beforeLast = last;
    this.last = beforeLast;
    this.points += 1;
    return fresh;
  }

  touchStartEvent({ location }: TouchEvent): void {
    this.setClearMask(location);
  }

  touchMoveEvent({ location }: TouchEvent): void {
    this.setClearMask(location);
  }

  /** Ends the stroke. */
  touchEndEvent(): number {
    this.points = 0;
    return this.calcProgress();
  }

  /** The share of hit cells as a whole percentage. */
  calcProgress(): number {
    if (this.calcDebugger) this.showCells();
    return this.grid.progress;
  }

  /** Where no tool has been yet. */
  get missed(): readonly Box[] {
    return this.grid.missed;
  }

  get mask(): Mask | null {
    this.maskNode ??= this.node.child('ticket_mask');
    return this.maskNode?.getComponent(Mask) ?? null;
  }

  protected draw({ x, y }: Point): void {
    const strokes = this.mask?.strokes;
    const { ellipse, last } = this;
    if (ellipse) strokes?.ellipse(x, y, ellipse.width, ellipse.height);
    else if (this.points === 0) strokes?.disc(x, y, this.brush);
    else strokes?.segment(last.x, last.y, x, y, this.brush);
  }

  private showCells(): void {
    const shapes = this.getComponent(Shapes);
    shapes?.clear();
    this.grid.forEachHit((x, y, size) => shapes?.rectangle({ x, y, width: size, height: size }, MARK));
  }
}
