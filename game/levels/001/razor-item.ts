import { Component, type Node } from '../../../engine';
import { Armature } from '../../../engine/armature/armature';
import { hush, loop } from '../../core/audio/loop';

/** A toy that counts for nothing: it hums as long as a finger is on it. */
export class razorItem extends Component {
  /** The razor at rest. */
  node1!: Node;
  /** The running one. */
  node2!: Node;

  override onEnable(): void {
    const { events } = this.node;
    events.on('touchstart', this.onClick, this);
    events.on('touchend', this.onEnd, this);
    events.on('touchcancel', this.onEnd, this);
    this.showRunning(false);
  }

  override onDisable(): void {
    for (const type of ['touchstart', 'touchend', 'touchcancel']) this.node.events.off(type, undefined, this);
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
