import { by, together, wait, type Action, type Point, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { nudge, twist } from '../../gameform/items/feedback';
import { TearDown1 } from '../../gameform/stage/tear-down';

const NUDGE = 54;

/** A screw: a tap turns it out. */
export class Tear59Down1 extends TearDown1 {
  protected override readonly clip = '螺丝刀';

  override start(): void {
    this.onTearDown();
  }

  protected override beckon(): void {
    twist(this.node);
  }

  protected override comesOff(): Action {
    return together(super.comesOff(), by(0.3, { angle: 360 }));
  }

  protected override isIn(): void {
    Lite.audio?.playAudio('物品吸附音效');
    super.isIn();
  }
}

/** A part of the fan: it is swiped off, to whichever side. */
export class Tear59Down2 extends TearDown1 {
  private home: Point = { x: 0, y: 0 };
  private grip: Point = { x: 0, y: 0 };
  private isPulledRight = false;

  override onTearDown(): void {
    super.onTearDown();
    const { node } = this;
    this.home = node.position;
    node.isDraggable = true;
    node.events.on('touchstart', this.onHold, this);
    node.events.on('touchmove', this.onPull, this);
  }

  override onClick(): void {
    const { node, home } = this;
    for (const type of ['touchstart', 'touchmove']) node.events.off(type, undefined, this);
    node.isDraggable = false;
    this.isPulledRight = node.x > home.x;
    super.onClick();
    this.statePos = home;
  }

  /** What lies behind others cannot be taken yet. */
  protected override beckon(): void {
    const { node } = this;
    if (node.parent!.children.filter(({ active }) => active).at(-1) === node) nudge(node, NUDGE);
  }

  protected override get side(): number {
    return this.isPulledRight ? -1 : 1;
  }

  protected override comesOff(): Action {
    return wait(0);
  }

  protected override isIn(): void {
    Lite.audio?.playAudio('物品吸附音效');
    super.isIn();
  }

  private onHold({ location }: TouchEvent): void {
    const { x, y } = this.node.parent!.toLocal(location);
    this.grip = { x: x - this.node.x, y: y - this.node.y };
  }

  private onPull({ location }: TouchEvent): void {
    const { x, y } = this.node.parent!.toLocal(location);
    this.node.position = { x: x - this.grip.x, y: y - this.grip.y };
  }
}
