import { Component, hide, sineInOut, sineOut, to, wait, type Node } from '../../../engine';

const SECONDS = { out: 0.06, taps: 0.14, back: 0.32 };
/** How much of the way the arm shows when it begins to reach out, and how far the paw goes beyond the sign's middle. */
const SHORT = 0.6;
const BEYOND = 1.07;

/** The arm of somebody who turns signs over. Its node's anchor is the shoulder. */
export class Prankster extends Component {
  /** Taps on a thing, which turns over under the paw. */
  turn(thing: Node): void {
    const { node } = this;
    const { x, y } = node.parent!.toLocal(thing.worldPosition);
    const [across, along] = [x - node.x, y - node.y];
    const length = (Math.hypot(across, along) / node.height) * BEYOND;
    node.active = true;
    node.stopActions();
    node.angle = (Math.atan2(across, -along) * 180) / Math.PI;
    node.scaleY = length * SHORT;
    node.run(
      to(SECONDS.out, { scaleY: length }, sineOut),
      wait(SECONDS.taps),
      to(SECONDS.back, { scaleY: length * SHORT }, sineInOut),
      hide,
    );
    thing.scaleX = 0;
    thing.run(wait(SECONDS.out), to(SECONDS.taps, { scaleX: 1 }, sineOut));
  }
}
