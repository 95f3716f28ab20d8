import { call, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { flyOff } from '../../gameform/care/fly-off';

/** A strip that held her cheek back comes off, end by end. */
export function peel(strip: Node): number {
  const aside = strip.x < 0 ? -1 : 1;
  Lite.audio?.playAudio('撕');
  strip.run(
    to(0.2, { angle: strip.angle + aside * 8, scaleY: 0.9 }),
    to(0.2, { angle: strip.angle - aside * 8, scaleY: 0.7 }),
    call(() => {
      flyOff(strip, aside * 90);
      strip.active = false;
    }),
  );
  return 0.5;
}
