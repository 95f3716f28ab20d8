import type { Point, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { UIToggle } from '../../core/widgets/ui-toggle';
import { Cover } from '../../gameform/items/cover';

/** A finger that only taps still moves so far, and a pull along the zip is never quite level. */
const UP = 20;

/** Its lower edge, where the slider hangs while it is open: what lies in it can be taken. */
const EDGE = -58;

/** The zip pouch of the vanity case, however that lies: a pull upwards shuts it, any other one and a tap open it. */
export class level40PutItem6 extends Cover {
  private touchedAt: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { events } = this.node;
    events.on('touchstart', this.begin, this);
    events.on(['touchend', 'touchcancel'], this.end, this);
  }

  setState(isOpen: boolean): void {
    if (isOpen !== this.isOpen) Lite.audio?.playAudio('拉链');
    this.isOpen = isOpen;
    this.getComponent(UIToggle)!.setToggle(isOpen ? 1 : 0);
    const { width, height } = this.node;
    this.node.touchShape = isOpen ? ({ x, y }) => Math.abs(x) < width / 2 && y < EDGE && y > -height / 2 : null;
  }

  /** The case stays where it is. */
  private begin(event: TouchEvent): void {
    event.stopPropagation();
    this.touchedAt = this.node.parent!.toLocal(event.location);
  }

  private end({ location }: TouchEvent): void {
    const { x, y } = this.node.parent!.toLocal(location);
    const up = y - this.touchedAt.y;
    this.setState(up < UP || up < Math.abs(x - this.touchedAt.x));
  }
}
