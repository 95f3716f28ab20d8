import { Component, type Node } from '../../../engine';
import { land } from '../../gameform/items/feedback';
import type { Snack } from './snack';
import { CELL } from './snacks';

const COLOURS = { free: 0xffffff, shown: 0xecedad, taken: 0x98d3b8 };

/** How far beside its cells a snack may be let go, in cells. */
const REACH = 0.9;

/** The cells of the lunch box, and who lies on them. */
export class Tray extends Component {
  private readonly taken = new Map<Node, Snack>();

  holds(snack: Snack): boolean {
    return [...this.taken.values()].includes(snack);
  }

  /** Whether it could be let go where it is: then its cells light up. */
  show(snack: Snack): void {
    this.paint(this.under(snack) ?? []);
  }

  /** It snaps onto its cells, if each of them is free. */
  take(snack: Snack): boolean {
    const cells = this.under(snack);
    if (cells) {
      const { node } = snack;
      const [first] = snack.blocks();
      const { x, y } = cells[0]!.worldPosition;
      const at = node.parent!.toLocal({ x: node.worldPosition.x + x - first!.x, y: node.worldPosition.y + y - first!.y });
      land(node, () => (node.position = at));
      for (const cell of cells) this.taken.set(cell, snack);
    }
    this.paint([]);
    return cells !== null;
  }

  /** Whether it would fit where it is after so many more taps. */
  hasRoom(snack: Snack, taps: number): boolean {
    return this.under(snack, taps) !== null;
  }

  free(snack: Snack): void {
    for (const [cell, one] of this.taken) if (one === snack) this.taken.delete(cell);
    this.paint([]);
  }

  /** The nearest free cells that it covers when it is shifted so that its first one lies exactly on one of them. */
  private under(snack: Snack, taps = 0): Node[] | null {
    const { children } = this.node;
    const blocks = snack.blocks(taps);
    const [first] = blocks;
    const reach = REACH * CELL * (this.node.worldMatrix.a || 1);
    const wayTo = ({ worldPosition: { x, y } }: Node): number => Math.hypot(x - first!.x, y - first!.y);
    const near = children.filter((cell) => wayTo(cell) < reach).sort((a, b) => wayTo(a) - wayTo(b));
    for (const { worldPosition } of near) {
      const [x, y] = [worldPosition.x - first!.x, worldPosition.y - first!.y];
      const covered = blocks.map((block) =>
        children.find((cell) => cell.holds({ x: block.x + x, y: block.y + y }) && !this.taken.has(cell)),
      );
      if (covered.every((cell) => cell !== undefined)) return covered;
    }
    return null;
  }

  private paint(shown: readonly Node[]): void {
    for (const cell of this.node.children)
      cell.color = this.taken.has(cell) ? COLOURS.taken : shown.includes(cell) ? COLOURS.shown : COLOURS.free;
  }
}
