import { backOut, by, easeIn, hide, later, to, together, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { appear } from '../../gameform/items/appear';
import { showPicture } from '../../gameform/level/changes';
import { WipeLayer } from '../../gameform/wipe/wipe-layer';
import { Laser } from './laser';
import type { levelMap101 } from './map';

/** Seconds for which the laser shines. */
const SHOT = 0.5;

/** Honey and hair that stick out from under a strip go with it. */
const AROUND = 130;

/** With the strip go the honey and the hair under it; the skin is not amused, and takes a second. */
export function rip(strip: Node, _: Node, map: levelMap101): number {
  const { width, height, scale } = strip;
  for (const layer of map.named('ticket3', 'ticket4', 'ticket6')) {
    const { x, y } = layer.toLocal(strip.worldPosition);
    layer.getComponent(WipeLayer)!.mask!.strokes.rectangle(x, y, width * scale + AROUND, height * scale + AROUND);
  }
  map.kick();
  return 1;
}

export function squeezeOut(spot: Node, bottle: Node): void {
  Lite.audio?.playAudio('挤沐浴露');
  appear(spot.need('dot'));
  bottle.need('look').run(to(0.1, { scaleY: 0.88 }), to(0.2, { scaleY: 1 }, backOut));
}

/** It wakes up, and moves out. */
export function zap(mole: Node, laser: Node): void {
  const beam = laser.need('spr1');
  Lite.audio?.playAudio('激光');
  showPicture(mole, 'woken');
  beam.active = true;
  laser.getComponent(Laser)!.shine(SHOT);
  beam.run(by(SHOT, { angle: 90 }), hide);
  mole.run(
    ...[-4, 4, -4, 4].map((x) => by(SHOT / 8, { x })),
    wait(SHOT / 4),
    together(by(0.5, { y: 90, angle: 40 }, easeIn(2)), to(0.5, { opacity: 0, scale: 0.5 })),
    hide,
  );
  later(SHOT, () => mole.isValid && Lite.entity.showEntity('particle', mole.parent!, mole.position));
}
