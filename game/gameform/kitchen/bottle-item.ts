import { to, type Node, type Point } from '../../../engine';
import { hush, playOn } from '../../core/audio/loop';
import { seenOver } from '../items/geometry';
import { PouringItem } from './pouring-item';
import type { Flow, Stream } from './stream';

/** So far above a glass something still pours into it, unless it only passes by with its edge. */
const HEADROOM = 70;
const GRAZE = 30;

/** How something comes out, and where it ends. */
export interface Pour {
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

/** A bottle, a carton, a shaker: it is tilted over what it fills, and a stream runs out of its mouth "trigger". */
export abstract class BottleItem extends PouringItem {
  protected abstract get stream(): Stream;

  /** With its mouth, or by the middle: who brings a bottle doesn't aim. */
  protected isAt(place: Node): boolean {
    return seenOver(this.mTriggerNode, place) || place.holds(this.node.need('look').worldPosition);
  }

  /** The same, or held above it as one holds a bottle over a glass. */
  protected isOver(place: Node): boolean {
    const { x, y, width, height } = this.node.need('look').worldBox;
    const glass = place.worldBox;
    const aside = Math.abs(x + width / 2 - glass.x - glass.width / 2);
    const isAbove = y + height / 2 > glass.y && y < glass.y + glass.height + HEADROOM;
    return this.isAt(place) || (isAbove && aside < (glass.width + width) / 2 - GRAZE);
  }

  protected pour({ over, drop, tilt, seconds: [turns, flows, back], flow, colour, into, clip }: Pour): void {
    const { node, mTriggerNode } = this;
    const mouth = turned(mTriggerNode.position, tilt);
    this.pourAt(over, { x: -mouth.x, y: drop - mouth.y }, turns + flows + back);
    if (tilt) node.run(to(turns, { angle: tilt }));
    const begin = (): void => {
      playOn(this.node, clip);
      this.stream.begin(flow, colour, mTriggerNode, into);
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
    this.stream.stop();
    hush(this.node);
  }
}

function turned({ x, y }: Point, degrees: number): Point {
  const radians = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}
