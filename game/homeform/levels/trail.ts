import { Component, type Node } from '../../../engine';
import { ScrollView } from '../../../engine/widgets/scroll-view';

/** Moves the marks along with the cards: both rows show their beginning, their end and all between at the same time. */
export class Trail extends Component {
  bar!: Node;

  override onEnable(): void {
    this.node.events.on('scrolling', this.follow, this);
    this.bar.events.on('size', this.follow, this);
  }

  override onDisable(): void {
    this.node.events.off('scrolling', undefined, this);
    this.bar.events.off('size', undefined, this);
  }

  private follow(): void {
    const spare = Math.max(0, this.bar.width - this.node.width);
    this.bar.x = spare * (0.5 - this.node.getComponent(ScrollView)!.fraction);
  }
}
