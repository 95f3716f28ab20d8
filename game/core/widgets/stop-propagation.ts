import { Component, type TouchEvent } from '../../../engine';

/** Takes every touch that begins on its node, so that what lies behind gets none. */
export class StopPropagation extends Component {
  override start(): void {
    this.node.events.on('touchstart', (event: TouchEvent) => event.stopPropagation(), this);
  }
}
