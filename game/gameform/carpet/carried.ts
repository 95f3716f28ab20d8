import { Component, type Point, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { follow, settle } from '../items/feedback';

/** A large thing that a finger moves by the place at which it was gripped. Where nothing takes it, it goes back. */
export class Carried extends Component {
  /** How it is while it is carried. */
  held: { scale?: number; angle?: number } = {};
  /** Let go by a finger at this place of the world: whether it stays there. */
  takes: (finger: Point) => boolean = () => false;
  private home: Point = { x: 0, y: 0 };
  private grip: Point | null = null;

  /** From here on it can be taken. */
  begin(): void {
    this.home = this.node.position;
    this.node.events.on('touchstart', this.onGrip, this);
    this.node.events.on('touchmove', this.onMove, this);
    this.node.events.on(['touchend', 'touchcancel'], this.onLetGo, this);
  }

  end(): void {
    this.node.events.offAll(this);
  }

  private onGrip({ location }: TouchEvent): void {
    if (Lite.myGame.isLevelOver) return;
    Lite.audio?.playAudio('拖动音效');
    const { node, held } = this;
    const { x, y } = node.parent!.toLocal(location);
    const seized = node.toLocal(location);
    follow(node, () => {
      Object.assign(node, held);
      // It turns and shrinks about the finger, not away from it.
      const turned = node.parent!.toLocal(node.toWorld(seized));
      this.grip = { x: turned.x - node.x, y: turned.y - node.y };
      node.position = { x: x - this.grip.x, y: y - this.grip.y };
    });
  }

  private onMove({ location }: TouchEvent): void {
    if (!this.grip) return;
    const { x, y } = this.node.parent!.toLocal(location);
    this.node.position = { x: x - this.grip.x, y: y - this.grip.y };
  }

  private onLetGo({ location }: TouchEvent): void {
    if (!this.grip) return;
    this.grip = null;
    const { node } = this;
    if (this.takes(location)) {
      this.end();
      return;
    }
    const from = node.worldPosition;
    Object.assign(node, { scale: 1, angle: 0, position: this.home });
    settle(node, from);
  }
}
