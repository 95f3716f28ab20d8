import { Component } from '../../../engine';
import { Lite } from '../../core/lite';
import { hop } from '../../gameform/items/feedback';

/** Whoever rings for the shop's cat gets an answer. */
export class Bell extends Component {
  override onLoad(): void {
    this.node.events.on('touchstart', this.ring, this);
  }

  private ring(): void {
    Lite.audio?.playAudio('喵');
    hop(this.node, 10);
  }
}
