import { backOut, by, call, easeIn, sineOut, to, wait, type Action, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { follow } from '../../gameform/items/feedback';
import type { levelMap125 } from './map';

/** Then the battery is empty. */
const SONG = 3;

export function listen(_button: Node, _same: Node, map: levelMap125): number {
  map.startMusic();
  map.scheduleOnce(() => map.stopMusic(), SONG);
  return SONG + 0.6;
}

/** It knocks at the port twice, and somebody is in. */
export function bump(port: Node, charger: Node, map: levelMap125): number {
  const { x, y } = touching(port, charger);
  const { phone, peep } = map;
  follow(charger, () => (charger.position = { x: x + 90, y }));
  const hit = call(() => {
    Lite.audio?.playAudio('碰撞');
    peep.active = true;
    peep.run(by(0.08, { x: 7 }));
    phone.run(by(0.05, { x: -9 }), by(0.16, { x: 9 }, backOut));
  });
  const knock: Action[] = [to(0.18, { x }, easeIn(2)), hit, to(0.22, { x: x + 90 }, sineOut)];
  charger.run(wait(0.2), ...knock, wait(0.25), ...knock);
  return 1.5;
}

/** And now it slips in as if nothing had ever been. */
export function plugIn(port: Node, charger: Node, { plug }: levelMap125): number {
  const { x } = plug;
  charger.opacity = 0;
  Object.assign(plug, { active: true, x: x + Math.max(60, charger.worldPosition.x - port.worldPosition.x) });
  plug.run(
    to(0.35, { x }, easeIn(2)),
    call(() => Lite.audio?.playAudio('碰撞')),
    to(0.06, { x: x + 5 }),
    to(0.1, { x }),
  );
  return 0.7;
}

/** Where the charger is when its tip touches the port. */
function touching(port: Node, charger: Node): { x: number; y: number } {
  const { x, y } = charger.parent!.toLocal(port.worldPosition);
  const tip = charger.need('trigger');
  return { x: x - tip.x + 26, y: y - tip.y };
}
