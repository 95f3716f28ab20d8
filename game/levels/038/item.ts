import { to, type Node, type Point, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { follow, refuse } from '../../gameform/items/feedback';
import { seenOver } from '../../gameform/items/geometry';
import { bringIntoReach } from '../../gameform/items/reach';
import { PouringItem } from '../../gameform/kitchen/pouring-item';
import type { Flow } from '../../gameform/kitchen/stream';
import type { levelMap38 } from './map';

/** What stands on the counter is held no higher than here. */
const COUNTER = -90;

/** How something comes out, and where it ends. */
interface Pour {
  /** Over this its mouth is held. */
  over: Node;
  /** So far above it. */
  drop: number;
  tilt: number;
  /** Seconds until it is tilted, while it flows, and until it is upright again. */
  seconds: readonly [turns: number, flows: number, back: number];
  flow: Flow;
  colour: number;
  into: Node;
  clip: string;
}

/** Whatever is taken in hand in the shop. */
export abstract class level38PutItem extends PouringItem {
  protected sound: number | undefined;

  /** What is not needed yet stays where it is. */
  protected get isFree(): boolean {
    return true;
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFree) super.onTouchStart(event);
    else if (!this.isFrozen) refuse(this.node);
  }

  protected get map(): levelMap38 {
    return this.levelMap as levelMap38;
  }

  /** With its mouth, or by the middle: who brings a bottle doesn't aim. */
  protected isAt(place: Node): boolean {
    return seenOver(this.mTriggerNode, place) || place.holds(this.node.need('look').worldPosition);
  }

  protected pour({ over, drop, tilt, seconds: [turns, flows, back], flow, colour, into, clip }: Pour): void {
    const { node, map, mTriggerNode } = this;
    const mouth = turned(mTriggerNode.position, tilt);
    this.pourAt(over, { x: -mouth.x, y: drop - mouth.y }, turns + flows + back);
    if (tilt) node.run(to(turns, { angle: tilt }));
    const begin = (): void => {
      this.sound = Lite.audio?.playAudio(clip);
      map.stream.begin(flow, colour, mTriggerNode, into);
      this.flows(flows);
    };
    const end = (): void => {
      this.stopFlow();
      if (tilt) node.run(to(back, { angle: 0 }));
    };
    const whilePouring = (does: () => void) => () => void (this.isPouring && does());
    this.scheduleOnce(whilePouring(begin), turns);
    this.scheduleOnce(whilePouring(end), turns + flows);
  }

  /** It comes out now, for so many seconds. */
  protected flows(_seconds: number): void {}

  protected override stopFlow(): void {
    this.map.stream.stop();
    Lite.audio?.stopSound(this.sound);
    this.sound = undefined;
  }

  /** From now on it stands where it is let go: on the counter, not in the air. */
  protected stay(): void {
    const { node, map } = this;
    bringIntoReach(node, map.view);
    node.y = Math.min(node.y, COUNTER);
    this.onInitPos();
  }

  protected turnOver(): void {
    follow(this.node, () => (this.node.angle = 180));
  }
}

function turned({ x, y }: Point, degrees: number): Point {
  const radians = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}
