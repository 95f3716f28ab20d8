import { backIn, call, to, wait, type Node } from '../../../engine';
import { hop } from './feedback';

/** It jumps up to here first, from the mouth of the bin. */
const RISE = 70;
const SECONDS = { rise: 0.16, fall: 0.18 };

/** A thing that was let go over a bin disappears in it: in its child "mouth", where it has one. */
export function fallInto(thing: Node, bin: Node, then = (): void => {}): void {
  const isGone = (): void => {
    thing.active = false;
    hop(bin, 10);
    then();
  };
  thing.moveInto(bin.child('mouth') ?? bin);
  thing.position = { x: 0, y: RISE };
  thing.run(wait(SECONDS.rise), to(SECONDS.fall, { y: 0, scale: 0.3 }, backIn), call(isGone));
}
