import { Component, easeIn, sineOut, to, type TouchEvent } from '../../../engine';
import { hop } from '../../gameform/items/feedback';

/** So far the hand goes up, or down again, until the stone does. */
const WAY = 20;
const LIFT = { height: 130, up: 0.16, down: 0.08 };

/** Too heavy to be carried: it is lifted, and falls when the hand goes down or lets go. A tap only shows that it can be. */
export class Pestle extends Component {
  private rest = 0;
  /** How far up or down the hand has been since the last turn. */
  private turned = 0;
  private isUp = false;
  private hasMoved = false;
  /** How often it has fallen. */
  private strokes = 0;
  private landed = 0;
  private times = 0;
  private land: (stroke: number) => void = () => {};
  private done: () => void = () => {};
  private isHeld = false;

  /** After so many strokes it lies still, and is done when it is let go. */
  begin(times: number, land: (stroke: number) => void, done: () => void): void {
    const { node } = this;
    Object.assign(this, { times, land, done, rest: node.y });
    node.isDraggable = true;
    node.events.on('touchstart', this.take, this);
    node.events.on('touchmove', this.move, this);
    node.events.on(['touchend', 'touchcancel'], this.letGo, this);
  }

  private take(event: TouchEvent): void {
    event.stopPropagation();
    this.turned = event.location.y;
    this.hasMoved = false;
    this.isHeld = true;
  }

  private move({ location: { y } }: TouchEvent): void {
    this.turned = this.isUp ? Math.max(this.turned, y) : Math.min(this.turned, y);
    if (Math.abs(y - this.turned) < WAY) return;
    this.turned = y;
    this.hasMoved = true;
    if (this.isUp) this.fall();
    else this.lift();
  }

  private letGo(): void {
    this.isHeld = false;
    if (this.landed === this.times) this.done();
    else if (this.isUp) this.fall();
    else if (!this.hasMoved) hop(this.node, WAY);
  }

  private lift(): void {
    if (this.strokes === this.times) return;
    this.isUp = true;
    this.node.stopActions();
    this.node.run(to(LIFT.up, { y: this.rest + LIFT.height }, sineOut));
  }

  /** From as high as it goes, however quick the hand is. */
  private fall(): void {
    if (this.strokes === this.times) return;
    const { node, rest } = this;
    const stroke = ++this.strokes;
    const up = LIFT.up * (1 - (node.y - rest) / LIFT.height);
    this.isUp = false;
    node.stopActions();
    node.run(to(up, { y: rest + LIFT.height }, sineOut), to(LIFT.down, { y: rest }, easeIn(2)));
    this.scheduleOnce(() => {
      this.landed = stroke;
      this.land(stroke);
      if (stroke === this.times && !this.isHeld) this.done();
    }, up + LIFT.down);
  }
}
