import { sineInOut, to, wait, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { soakIn } from '../../gameform/care/skin';
import { fade, leave, unroll } from '../../gameform/level/moves';
import type { levelMap108 } from './map';

/** The mask is put on, works, and is pulled off. */
const MASK = { on: 0.7, works: 3.3, off: 1 };
/** Up there it waits for the cat. */
const OUT_OF_SIGHT = 900;

/** Cream for a sore spot, as much as it has got so far. */
export function squeezeOut(spot: Node, share: number): void {
  const cream = spot.need('药霜');
  cream.active = true;
  cream.scale = 0.2 + share * 0.8;
}

/** What hurt is gone before the balm is. */
export const heal = (balm: Node, from: Point): void => soakIn('ticket3')(balm, from);

/** The hand slips into a warm glove, and comes out of it as soft as it was once. */
export function wear(_hand: Node, packet: Node, map: levelMap108): number {
  const { glove, dry, warmth } = map;
  const { on, works, off } = MASK;
  // It is empty now.
  packet.run(to(0.2, { opacity: 0 }));
  Lite.audio?.playAudio('物品吸附音效');
  unroll(glove, 'top', on);
  // It feels good, finger by finger.
  const snug = [{ scale: 1.05, angle: 2.5 }, { scale: 1, angle: -2.5 }]; // prettier-ignore
  glove.run(wait(on), ...Array.from({ length: 6 }, (_, turn) => to(works / 7, snug[turn % 2]!, sineInOut)), to(works / 7, { angle: 0 }));
  map.scheduleOnce(() => (warmth.active = true), on);
  map.scheduleOnce(() => fade(dry, 0.5), on + works / 2);
  map.scheduleOnce(() => fade(warmth, 0.4), on + works - 0.4);
  map.scheduleOnce(() => leave(glove, 'top', { seconds: off }), on + works);
  map.scheduleOnce(() => (glove.y = OUT_OF_SIGHT), on + works + off + 0.1);
  return on + works + off;
}
