import { Component, Shapes, type Node, type Point } from '../../../engine';

const INKS = [
  { line: 0x3a2a50, width: 15 },
  { line: 0x7a66a0, width: 6, opacity: 0.8 },
];
const PIECES = 28;
/** How far it sags on its way into the grip, and how much it rises before. */
const SLACK = { end: 150, start: 60 };

/** Follows the water gun wherever that is taken, from where its own node stands. */
export class HoseTube extends Component {
  gun!: Node;
  /** The end of the gun, from where that is held. */
  grip!: Node;
  /** How the gun was when it was last drawn: who held it, where, and how far its look was from there. */
  private readonly seen = { holder: null as Node | null, x: 0, y: 0, pivotX: 0, pivotY: 0 };

  override lateUpdate(): void {
    const { gun, seen } = this;
    const { pivot } = gun.view;
    const holder = gun.awake ? gun.parent : null;
    if (holder === seen.holder && gun.x === seen.x && gun.y === seen.y && pivot.x === seen.pivotX && pivot.y === seen.pivotY) return;
    Object.assign(seen, { holder, x: gun.x, y: gun.y, pivotX: pivot.x, pivotY: pivot.y });
    this.redraw();
  }

  private redraw(): void {
    const { gun, grip, node, seen } = this;
    const shapes = node.getComponent(Shapes)!;
    shapes.clear();
    if (!seen.holder) return;
    const end = node.toLocal(gun.toWorld({ x: grip.x - seen.pivotX, y: grip.y + seen.pivotY }));
    for (const ink of INKS) shapes.line(curve(end), ink);
  }
}

function curve({ x, y }: Point): Point[] {
  return Array.from({ length: PIECES + 1 }, (_, index) => {
    const part = index / PIECES;
    const [one, two, three] = [3 * (1 - part) ** 2 * part, 3 * (1 - part) * part ** 2, part ** 3];
    return { x: (two + three) * x, y: one * SLACK.start + two * (y - SLACK.end) + three * y };
  });
}
