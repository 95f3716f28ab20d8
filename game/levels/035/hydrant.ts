import { Component, type Node } from '../../../engine';
import { Lite } from '../../core/lite';

/** Full turns that open it, and degrees a second. */
const TURNS = 5;
const SPEED = 1400;

/** Its tap turns while it is held, and goes on by itself once the water runs. */
export class level35Item9 extends Component {
  tap!: Node;
  /** Shows how, until somebody does it. */
  arrows!: Node;
  opened = (): void => {};
  private turned = 0;
  private isHeld = false;

  override onLoad(): void {
    const { events } = this.node;
    events.on('touchstart', this.hold, this);
    events.on(['touchend', 'touchcancel'], this.letGo, this);
  }

  override update(dt: number): void {
    const isOpen = this.turned >= TURNS * 360;
    if (!isOpen && (!this.isHeld || Lite.myGame.isLevelOver)) return;
    this.tap.angle -= SPEED * dt;
    if (isOpen) return;
    this.turned += SPEED * dt;
    if (this.turned >= TURNS * 360) this.opened();
  }

  private hold(): void {
    Lite.audio?.playAudio('拖动音效');
    this.isHeld = true;
    this.arrows.active = false;
  }

  private letGo(): void {
    this.isHeld = false;
    this.arrows.active = this.turned < TURNS * 360;
  }
}
