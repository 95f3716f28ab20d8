import { Component, Shapes, type Ink, type Node, type Point } from '../../../engine';
import { pointOn } from './pose';

const PIECES = 28;

/** Lines are drawn with hard edges: a veil around each softens them. */
const VEIL = { width: 2.4, opacity: 0.4 };

/** A hose, a cable: it hangs from its own node to the end of a thing, wherever that is taken. Needs `Shapes` beside it. */
export class Cord extends Component {
  thing!: Node;
  /** Where it is fastened to the thing: a child of that. */
  grip!: Node;
  /** Drawn one over the other. */
  inks: readonly Ink[] = [];
  /** What bends it: where it heads when it leaves its own node, and from where it comes to the thing. */
  leaves: Point = { x: 0, y: 60 };
  arrives: Point = { x: 0, y: -150 };
  /** How the thing was when it was last drawn: who held it, where, and how far its look was from there. */
  private readonly seen = { holder: null as Node | null, x: 0, y: 0, angle: 0, pivotX: 0, pivotY: 0 };

  override lateUpdate(): void {
    const { thing, seen } = this;
    const { pivot } = thing.view;
    const { x, y, angle } = thing;
    const holder = thing.awake ? thing.parent : null;
    const hasMoved = x !== seen.x || y !== seen.y || angle !== seen.angle || pivot.x !== seen.pivotX || pivot.y !== seen.pivotY;
    if (holder === seen.holder && !hasMoved) return;
    Object.assign(seen, { holder, x, y, angle, pivotX: pivot.x, pivotY: pivot.y });
    this.redraw();
  }

  private redraw(): void {
    const { thing, grip, node, seen, inks } = this;
    const shapes = node.getComponent(Shapes)!;
    shapes.clear();
    if (!seen.holder) return;
    const curve = this.curveTo(node.toLocal(pointOn(thing, grip)));
    for (const ink of inks) {
      const { width = 0, opacity = 1 } = ink;
      shapes.line(curve, { ...ink, width: width + VEIL.width, opacity: opacity * VEIL.opacity });
      shapes.line(curve, ink);
    }
  }

  private curveTo({ x, y }: Point): Point[] {
    const { leaves, arrives } = this;
    return Array.from({ length: PIECES + 1 }, (_, index) => {
      const part = index / PIECES;
      const [one, two, three] = [3 * (1 - part) ** 2 * part, 3 * (1 - part) * part ** 2, part ** 3];
      return {
        x: one * leaves.x + two * (x + arrives.x) + three * x,
        y: one * leaves.y + two * (y + arrives.y) + three * y,
      };
    });
  }
}
