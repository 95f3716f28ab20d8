import { Component, ScrollView, type Node } from '../../../engine';

/** Moves the marks along with the cards: both rows show their beginning, their end and all between at the same time. */
export class Trail extends Component {
  bar!: Node;

  override onEnable(): void {
    this.node.events.on('scrolling', this.follow, this);
    this.bar.events.on('size', this.follow, this);
  }

  override onDisable(): void {
    this.node.events.offAll(this);
    this.bar.events.offAll(this);
  }

  private follow(): void {
    const spare = Math.max(0, this.bar.width - this.node.width);
    this.bar.x = spare * (0.5 - this.node.getComponent(ScrollView)!.fraction);
  }
}
