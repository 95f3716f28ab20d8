import { Component, type Node } from '../../../engine';
import { levelSelectItem } from './level-select-item';

/** Beyond the edges, so that a quick swipe finds its cards ready. */
const MARGIN = 300;

/** Of a long row of cards only those in sight are drawn, and only they ask for their pictures. */
export class CardsInSight extends Component {
  cards!: Node;

  override onEnable(): void {
    this.node.events.on('scrolling', this.look, this);
  }

  override onDisable(): void {
    this.node.events.off('scrolling', undefined, this);
  }

  private look(): void {
    const reach = this.node.width / 2 + MARGIN;
    for (const card of this.cards.children) {
      const isSeen = Math.abs(this.cards.x + card.x) < reach;
      card.view.renderable = isSeen;
      if (isSeen) card.getComponent(levelSelectItem)?.showPictures();
    }
  }
}
