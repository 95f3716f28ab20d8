import { Armature, Component, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';

/** A toy that counts for nothing: it hums as long as a finger is on it. */
export class razorItem extends Component {
  /** The razor at rest. */
  node1!: Node;
  /** The running one. */
  node2!: Node;

  override onLoad(): void {
    const { events } = this.node;
    events.on('touchstart', this.onClick, this);
    events.on(['touchend', 'touchcancel'], this.onEnd, this);
    this.showRunning(false);
  }

  onClick(): void {
    this.showRunning(true);
    this.node2.getComponent(Armature)?.play('newAnimation');
    loop(this.node, '震动');
  }

  onEnd(): void {
    this.showRunning(false);
    hush(this.node);
  }

  private showRunning(isRunning: boolean): void {
    this.node1.active = !isRunning;
    this.node2.active = isRunning;
  }
}
