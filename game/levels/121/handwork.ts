import { backOut, by, call, hide, later, to, wait, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { showPicture } from '../../gameform/level/changes';
import { fade, reveal } from '../../gameform/level/moves';
import { complete } from '../../gameform/tools/layer';
import type { levelMap121 } from './map';

/** The towel comes, presses and goes. */
const PRESS = { comes: 0.25, holds: 0.9, goes: 0.3 };

export function prick(stye: Node): void {
  Lite.audio?.playAudio('挤染发膏');
  reveal(stye.need('针孔'), 0.2);
  stye.run(to(0.08, { scaleY: 0.42 }), to(0.3, { scaleY: 0.5 }, backOut));
}

/** From both sides, until it gives in. */
export function press(map: levelMap121): void {
  const { pus, roleNode } = map;
  const { comes, holds, goes } = PRESS;
  const stye = roleNode.need('麦粒肿');
  map.keepBusy(comes + holds + goes);
  for (const [name, way] of [
    ['毛巾1', 1],
    ['毛巾2', -1],
  ] as const) {
    const half = roleNode.need(name);
    const { x } = half;
    Object.assign(half, { active: true, x: x - way * 120 });
    half.run(to(comes, { x }, backOut), by(holds, { x: way * 14 }), by(goes, { x: -way * 140 }), hide);
  }
  later(comes, () => stye.isValid && squeeze(stye, pus));
}

function squeeze(stye: Node, pus: Node): void {
  Lite.audio?.playAudio('挤大黑头');
  stye.run(
    to(PRESS.holds * 0.8, { scaleX: 0.36, scaleY: 0.6 }),
    call(() => showPicture(stye, 'healed')),
    to(0.25, { scaleX: 0.5, scaleY: 0.5 }, backOut),
  );
  stye.need('针孔').active = false;
  // Only upwards: the pad may be in the hand already, and how its way is shown depends on how broad this is.
  Object.assign(pus, { active: true, scaleY: 0.02 });
  pus.run(wait(0.1), to(PRESS.holds * 0.6, { scaleY: 0.5 }), to(0.3, { scaleY: 1 }, backOut));
}

/** Cream soaks in, and nobody would say that anything had ever been there. */
export const soothe = (cream: Node, from: Point): void =>
  complete(cream, from, () => {
    for (const name of ['麦粒肿', '药霜ticket', '眼贴']) fade(cream.parent!.need(name), 0.8);
  });
