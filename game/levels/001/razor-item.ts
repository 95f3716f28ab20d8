import { Component, type Node } from '../../../engine';
import { Armature } from '../../../engine/armature/armature';
import { Lite } from '../../core/lite';

/** A toy that counts for nothing: it hums as long as a finger is on it. */
export class razorItem extends Component {
  /** The razor at rest. */
  node1!: Node;
  /** The running one. */
  node2!: Node;
  private hum: number | undefined;

  override onEnable(): void {
    const { events } = this.node;
    events.on('touchstart', this.onClick, this);
    events.on('touchend', this.onEnd, this);
    events.on('touchcancel', this.onEnd, this);
    this.showRunning(false);
  }

  override onDisable(): void {
    for (const type of ['touchstart', 'touchend', 'touchcancel']) this.node.events.off(type, undefined, this);
    Lite.audio?.stopSound(this.hum);
  }

  onClick(): void {
    this.showRunning(true);
    this.node2.getComponent(Armature)?.play('newAnimation');
    Lite.audio?.stopSound(this.hum);
    this.hum = Lite.audio?.playAudio('震动', true);
  }

  onEnd(): void {
    this.showRunning(false);
    Lite.audio?.stopSound(this.hum);
  }

  private showRunning(isRunning: boolean): void {
    this.node1.active = !isRunning;
    this.node2.active = isRunning;
  }
}
