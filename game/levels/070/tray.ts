import { Component, type Node } from '../../../engine';
import { land } from '../../gameform/items/feedback';
import type { Snack } from './snack';

const COLOURS = { free: 0xffffff, shown: 0xecedad, taken: 0x98d3b8 };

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

  /** The free cells in which the middles of its own lie, if there is one for each. */
  private under(snack: Snack, taps = 0): Node[] | null {
    const blocks = snack.blocks(taps);
    const covered = blocks.flatMap((block) => this.node.children.find((cell) => cell.holds(block) && !this.taken.has(cell)) ?? []);
    return new Set(covered).size === blocks.length ? covered : null;
  }

  private paint(shown: readonly Node[]): void {
    for (const cell of this.node.children)
      cell.color = this.taken.has(cell) ? COLOURS.taken : shown.includes(cell) ? COLOURS.shown : COLOURS.free;
  }
}
