import { Component, Shapes, type Node, type Point } from '../../../engine';

const INKS = [{ line: 0x3a2a50, width: 15 }, { line: 0x7a66a0, width: 6, opacity: 0.8 }];
const PIECES = 16;
/** How far it sags, and how it leaves the floor. */
const SLACK = 150;

/** Follows the water gun wherever that is taken, from where its node stands. */
export class HoseTube extends Component {
  /** The end of the gun at which it hangs. */
  grip!: Node;
  private drawnTo: Point = { x: NaN, y: NaN };

  override lateUpdate(): void {
    const { grip, drawnTo, node } = this;
    const end = grip.awake ? node.toLocal(grip.worldPosition) : { x: 0, y: 0 };
    if (end.x === drawnTo.x && end.y === drawnTo.y) return;
    this.drawnTo = end;
    const shapes = node.getComponent(Shapes)!;
    shapes.clear();
    if (grip.awake) for (const ink of INKS) shapes.line(curve(end), ink);
  }
}

/** Up from the floor, and from below into the grip. */
function curve({ x, y }: Point): Point[] {
  return Array.from({ length: PIECES + 1 }, (_, index) => {
    const part = index / PIECES;
    const [one, two, three] = [3 * (1 - part) ** 2 * part, 3 * (1 - part) * part ** 2, part ** 3];
    return { x: two * x + three * x, y: one * SLACK * 0.4 + two * (y - SLACK) + three * y };
  });
}
