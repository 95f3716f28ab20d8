import type { Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import type { courseMap } from '../course/course-map';
import { fade, reveal } from '../level/moves';

/** Its lamp, and the glow of its plate. */
export function switchStove(stove: Node, isOn: boolean): void {
  stove.need('off').active = !isOn;
  stove.need('on').active = isOn;
  (isOn ? reveal : fade)(stove.need('heat'), 0.4);
}

/** The stove is on for so long, and what is in the pot above it bubbles. */
export function heat(stove: Node, map: courseMap, clip: string, seconds: number, switched = '滴'): Node {
  const pot = map.roleNode.need('锅');
  Lite.audio?.playAudio(switched);
  loop(stove, clip);
  switchStove(stove, true);
  reveal(pot.need('paopao'), 0.4);
  map.scheduleOnce(() => {
    hush(stove);
    switchStove(stove, false);
    fade(pot.need('paopao'), 0.3);
  }, seconds);
  return pot;
}
