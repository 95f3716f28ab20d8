import { Component } from '../scene/component';
import type { Node } from '../scene/node';

/**
 * Puts the visible children in order, inside the call that adds, removes, shows or resizes one. A row leaves their
 * y alone, a column their x; a grid fills its rows from the left.
 */
export class Layout extends Component {
  kind: 'row' | 'column' | 'grid' = 'row';
  /** Between neighbours and, in a grid, between rows. */
  gap: number | readonly [across: number, down: number] = 0;
  padding: readonly [left: number, top: number, right: number, bottom: number] = [0, 0, 0, 0];
  /** Of a grid; 0 takes as many as the width holds. */
  columns = 0;
  /** Makes the node as long as its children need. */
  fits = false;
  /** A row in the middle of a node that keeps its own width. */
  centred = false;
  private arranging = false;

  override onLoad(): void {
    this.node.events.on('children', this.arrange, this);
    this.node.events.on('size', this.arrange, this);
  }

  override onEnable(): void {
    this.arrange();
  }

  override onDestroy(): void {
    this.node.events.off('children', this.arrange, this);
    this.node.events.off('size', this.arrange, this);
  }

  arrange(): void {
    if (this.arranging || !this.enabled) return;
    this.arranging = true;
    const { kind, node } = this;
    const { places, width, height } = this.measure(node.children.filter((child) => child.active));
    if (this.fits && (kind === 'row' || (kind === 'grid' && this.columns > 0))) node.width = width;
    if (this.fits && kind !== 'row') node.height = height;
    const { box } = node;
    const indent = this.centred ? (box.width - width) / 2 : 0;
    for (const { child, left, top } of places) {
      if (kind !== 'column') child.x = box.x + indent + left - child.box.x;
      if (kind !== 'row') child.y = box.y + box.height - top - (child.box.y + child.height);
    }
    this.arranging = false;
  }

  /** Where each child's upper left corner goes, from that of the node, and how large all that is. */
  private measure(children: readonly Node[]): { places: { child: Node; left: number; top: number }[]; width: number; height: number } {
    const [across, down] = typeof this.gap === 'number' ? [this.gap, this.gap] : this.gap;
    const [padLeft, padTop, padRight, padBottom] = this.padding;
    let [left, top, rowHeight, column, width] = [padLeft, padTop, 0, 0, padLeft + padRight];
    const places = children.map((child) => {
      if (column > 0 && this.isFull(column, left + child.width + padRight)) {
        top += rowHeight + down;
        [left, rowHeight, column] = [padLeft, 0, 0];
      }
      const place = { child, left, top };
      width = Math.max(width, left + child.width + padRight);
      left += child.width + across;
      rowHeight = Math.max(rowHeight, child.height);
      column += 1;
      return place;
    });
    return { places, width, height: top + rowHeight + padBottom };
  }

  private isFull(column: number, width: number): boolean {
    if (this.kind === 'row') return false;
    if (this.kind === 'column') return true;
    return this.columns > 0 ? column === this.columns : width > this.node.width;
  }
}
