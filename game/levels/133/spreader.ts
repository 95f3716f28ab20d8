import type { TouchEvent } from '../../../engine';
import { twist } from '../../gameform/items/feedback';
import type { RowData } from '../../gameform/tools/row-tool';
import { WorkTool } from '../../gameform/tools/work-tool';

/** It shows how it goes: first when it has come, and then again and again. */
const SHOWS = { first: 1.3, every: 2.6 };
/** It can be taken anywhere on the pancake. */
const REACH = 150;

/** Stands in the middle of the pancake, and is turned there like a wheel. */
export class Spreader extends WorkTool {
  /** Where the finger is, seen from its middle, in degrees. */
  private bearing = 0;

  override setData(data: RowData): void {
    super.setData(data);
    this.node.touchShape = ({ x, y }) => Math.hypot(x, y) < REACH;
    this.schedule(this.showHow, SHOWS.every, Infinity, SHOWS.first);
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.bearing = this.bearingOf(event);
  }

  override onTouchMove(event: TouchEvent): void {
    const { node } = this;
    const bearing = this.bearingOf(event);
    if (this.isHeld) node.angle += bearing - this.bearing;
    this.bearing = bearing;
    super.onTouchMove(event);
    // Steam rises, however the stick is turned.
    if (this.anim?.isValid) this.anim.node.angle = -node.angle;
  }

  private readonly showHow = (): void => {
    if (!this.isHeld && !this.isFrozen) twist(this.node);
  };

  private bearingOf({ location }: TouchEvent): number {
    const { x, y } = this.node.worldPosition;
    this.grip = { x: location.x - x, y: location.y - y };
    return (Math.atan2(this.grip.y, this.grip.x) * 180) / Math.PI;
  }

  /** As it was left. */
  protected override rest(): void {
    this.initAngle = this.node.angle;
    super.rest();
  }
}
