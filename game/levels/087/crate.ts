import { Component, type Label, type Node } from '../../../engine';

/** Gives out its fruit, from the top of the heap. */
export class Crate extends Component {
  label!: Label;

  private get heap(): readonly Node[] {
    return this.node.need('heap').children;
  }

  get isEmpty(): boolean {
    return this.heap.length === 0;
  }

  /** The next one, which stays where it is until somebody moves it. */
  next(): Node | undefined {
    return this.heap[this.heap.length - 1];
  }

  count(): void {
    this.label.text = String(this.heap.length);
  }
}
