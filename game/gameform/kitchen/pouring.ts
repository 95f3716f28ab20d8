import { to, type Component, type Node } from '../../../engine';
import { hush, playOn } from '../../core/audio/loop';
import { follow } from '../items/feedback';
import { rotate, seenOver } from '../items/geometry';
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

/** What a bottle does by itself: it comes over a vessel, tilts until a stream runs out of its mouth, and stands up again. */
export class Pouring {
  isUnderWay = false;

  constructor(
    private readonly bottle: Component,
    private readonly mouth: Node,
    private readonly stream: Stream,
  ) {}

  begin(
    { over, drop, tilt, seconds: [turns, flows, back], flow, colour, into, clip }: Pour,
    onFlow: (seconds: number) => void,
    done: () => void,
  ): void {
    const { node } = this.bottle;
    const mouth = rotate(this.mouth.position, tilt);
    const { x, y } = node.parent!.toLocal(over.worldPosition);
    this.isUnderWay = true;
    follow(node, () => (node.position = { x: x - mouth.x, y: y + drop - mouth.y }));
    if (tilt) node.run(to(turns, { angle: tilt }));
    this.later(turns, () => {
      playOn(this.bottle.node, clip);
      this.stream.begin(flow, colour, this.mouth, into);
      onFlow(flows);
    });
    this.later(turns + flows, () => {
      this.stopFlow();
      if (tilt) node.run(to(back, { angle: 0 }));
    });
    this.later(turns + flows + back, () => {
      this.isUnderWay = false;
      done();
    });
  }

  /** The level has ended meanwhile: nothing comes out any more. */
  stop(): void {
    if (!this.isUnderWay) return;
    this.isUnderWay = false;
    this.bottle.node.stopActions();
    this.stopFlow();
  }

  private stopFlow(): void {
    this.stream.stop();
    hush(this.bottle.node);
  }

  private later(seconds: number, then: () => void): void {
    this.bottle.scheduleOnce(() => this.isUnderWay && then(), seconds);
  }
}

/** With its mouth, or by the middle: whoever brings a bottle doesn't aim. */
export const touchesWith = (mouth: Node, look: Node, place: Node): boolean => seenOver(mouth, place) || place.holds(look.worldPosition);

/** The same, or held above it as one holds a bottle over a glass. */
export function isHeldOver(mouth: Node, look: Node, place: Node): boolean {
  const { x, y, width, height } = look.worldBox;
  const glass = place.worldBox;
  const aside = Math.abs(x + width / 2 - glass.x - glass.width / 2);
  const isAbove = y + height / 2 > glass.y && y < glass.y + glass.height + HEADROOM;
  return touchesWith(mouth, look, place) || (isAbove && aside < (glass.width + width) / 2 - GRAZE);
}
