import { backOut, by, call, clock, easeIn, hide, sineOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { reveal } from '../../gameform/level/moves';
import type { levelMap112 } from './map';

/** From one blade to the next, and how long one takes. */
const EVERY = 1;
const CHOP = 0.42;
/** Which way what is left over goes. */
const asunder = [[-1, 1], [1, 1], [-1, -1], [1, -1]] as const; // prettier-ignore

/** The lump gives way under the pin, and the slab spreads. */
export function rolled(share: number, { roleNode }: levelMap112): void {
  Object.assign(roleNode.need('泥团'), { scaleX: 1 + share * 0.8, scaleY: 1 + share * 0.2 });
  Object.assign(roleNode.need('泥板'), { scaleX: 0.5 + share * 0.5, scaleY: 0.55 + share * 0.45 });
}

/** Four blades, one after the other, cut a gown out of the slab, and two feet come up to it. */
export function cut(map: levelMap112): void {
  const { roleNode } = map;
  const [blades, offcuts, feet] = ['shovelNode', 'cutNode', 'raw/feet'].map((name) => roleNode.need(name)) as [Node, Node, Node];
  roleNode.need('泥板').active = false;
  for (const node of [blades, offcuts, roleNode.need('raw')]) node.active = true;
  feet.active = false;
  for (const [index, offcut] of offcuts.children.entries()) {
    const [x, y] = asunder[index]!;
    const blade = blades.children[index]!;
    const chop = call(() => Lite.audio?.playAudio('切'));
    blade.opacity = 0;
    const strikes = [to(CHOP * 0.4, { opacity: 255, y: blade.y + 40 }, sineOut), by(CHOP * 0.2, { y: -60 }, easeIn(2)), chop];
    blade.run(wait(index * EVERY), ...strikes, to(0.2, { opacity: 0 }), hide);
    offcut.run(
      wait(index * EVERY + CHOP * 0.6),
      by(0.6, { x: x * 90, y: y * 60, angle: -x * y * 20 }, sineOut),
      to(0.3, { opacity: 0 }),
      hide,
    );
  }
  const seconds = EVERY * 3 + CHOP + 0.5;
  map.scheduleOnce(() => join(feet), seconds);
  // What comes next waits for that, and whoever takes something up too early has spoilt nothing.
  map.keepBusy(seconds + 0.6);
  map.restsAt = clock.now() + (seconds + 1.6) * 1000;
}

function join(feet: Node): void {
  reveal(feet, 0.2);
  for (const foot of feet.children) {
    const { x } = foot;
    foot.x = x * 3.4;
    foot.run(to(0.45, { x }, backOut));
  }
  Lite.audio?.playAudio('物品吸附音效');
}
