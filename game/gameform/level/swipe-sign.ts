import { forever, part, picture, sineInOut, to, wait, type NodeSpec, type Place } from '../../../engine';
import { Lively } from '../../core/widgets/lively';

const WAY = 50;
const ways = { left: [-1, 0], right: [1, 0], up: [0, 1] } as const;

/** Arrows that run to one side, for whoever has not found out yet that something can be swiped there. Hidden at first. */
export function swipeSign(id: string, [x, y]: Place, towards: 'left' | 'right' | 'up'): NodeSpec {
  const [across, up] = ways[towards];
  const does = forever(
    to(0.01, { x: x - across * WAY, y: y - up * WAY, opacity: 0 }),
    to(0.3, { opacity: 255 }),
    to(0.7, { x: x + across * WAY, y: y + up * WAY }, sineInOut),
    to(0.3, { opacity: 0 }),
    wait(0.7),
  );
  return picture(id, {
    id,
    shows: 'swipe',
    at: [x, y],
    scale: [across > 0 ? -1 : 1, 1],
    angle: up * -90,
    opacity: 0,
    hidden: true,
    with: [part(Lively, { does })],
  });
}
