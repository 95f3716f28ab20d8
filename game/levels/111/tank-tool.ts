import type { Node, Point, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Step } from '../../gameform/course/step';
import { Bath } from '../../gameform/tools/bath';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap111 } from './map';
import { glass, water } from './sizes';

/** Below the rim a tool is behind the glass. */
const DEEP = 20;

/** The rim is passed like a pot of paint: before that, a tool only knocks on the glass. */
class Rim extends Bath<TankTool> {
  protected override wear(): void {
    this.tool.dive();
  }

  leaveTank(): void {
    this.taken = null;
  }
}

/** What works inside of the tank: it comes in over the rim, for there is no other way. */
export class TankTool extends WorkTool<levelMap111> {
  protected override readonly bath: Rim = new Rim(this);

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.showRim();
  }

  override onItemMove(event: TouchEvent): void {
    if (this.bath.taken) this.keepInside();
    super.onItemMove(event);
  }

  dive(): void {
    const { clear, murky, shoal } = this.map;
    this.showRim();
    if (!clear.active && !murky.active) return;
    const side = water[0] / 2 - 40;
    const { x } = shoal.toLocal(this.tip.worldPosition);
    Lite.entity.showEntity('level111Splash', shoal, { x: Math.min(Math.max(x, -side), side), y: water[1] / 2 });
  }

  /** A net may leave the water on any side, and then has to come in again. */
  protected keepInside(): void {
    const { x, y } = this.inTank;
    if (Math.abs(x) < glass[0] / 2 && y > -glass[1] / 2) return;
    this.bath.leaveTank();
    this.showRim();
  }

  protected override rest(): void {
    super.rest();
    if (this.levelMap) this.levelMap.rim.need('sign').active = false;
  }

  private showRim(): void {
    this.map.rim.need('sign').active = this.isHeld && !this.bath.taken;
  }

  protected get inTank(): Point {
    return this.map.roleNode.toLocal(this.tip.worldPosition);
  }
}

/** What it is for is seen, and no ring goes along with a fish. Once it has all of them, the bowl waits. */
export class Net extends TankTool {
  override finish(step: Step, fish: Node, seconds?: number | void): void {
    super.finish(step, fish, seconds);
    this.showWay();
  }

  protected override get goals(): readonly Node[] {
    if (this.isFull) return [this.map.bowl];
    return this.bath.taken ? [] : super.goals;
  }

  /** Nothing calls it back into the water then. */
  protected override keepInside(): void {
    if (!this.isFull) super.keepInside();
  }

  private get isFull(): boolean {
    return this.due.length > 0 && this.due.every((step) => this.unfinished(step).length === 0);
  }
}

/** Once inside it stays there until its work is done: the glass holds it back, and it is taken again from where it lies. */
export class Scraper extends TankTool {
  private isDeep = false;

  override onHoming(): void {
    if (this.isDeep) this.onInitPos();
    super.onHoming();
  }

  protected override keepInside(): void {
    const { x, y } = this.inTank;
    const [across, up] = [glass[0] / 2, glass[1] / 2];
    this.isDeep ||= y < up - DEEP;
    if (!this.isDeep) return;
    const backInto = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most) - value;
    this.node.x += backInto(x, -across, across);
    this.node.y += backInto(y, -up, up - DEEP);
  }
}
