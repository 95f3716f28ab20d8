import { forever, part, picture, sineInOut, to, wait, type NodeSpec, type Place } from '../../../engine';
import { Lively } from '../../core/widgets/lively';

const WAY = 50;

/** Arrows that run to one side, for whoever has not found out yet that something can be swiped there. Hidden at first. */
export function swipeSign(id: string, [x, y]: Place, towards: 'left' | 'right'): NodeSpec {
  const side = towards === 'left' ? -1 : 1;
  const does = forever(
    to(0.01, { x: x - side * WAY, opacity: 0 }),
    to(0.3, { opacity: 255 }),
    to(0.7, { x: x + side * WAY }, sineInOut),
    to(0.3, { opacity: 0 }),
    wait(0.7),
  );
  return picture(id, { id, shows: 'swipe', at: [x, y], scale: [-side, 1], opacity: 0, hidden: true, with: [part(Lively, { does })] });
}
