import { forever, node, part, picture, to, toAndFro, type NodeSpec } from '../../../engine';
import { Backdrop } from '../../core/widgets/backdrop';
import { Lively } from '../../core/widgets/lively';

/** The middle of the window's opening. What one sees through it lies behind the wall. */
const pane = [-417, 140] as const;
const SKY = { left: pane[0] - 210, right: pane[0] + 210 };

const cloud = (size: 'big' | 'small', x: number, y: number, seconds: number): NodeSpec =>
  picture(`view-cloud-${size}`, {
    at: [x, y],
    with: [part(Lively, { does: forever(to(seconds, { x: SKY.right }), to(0, { x: SKY.left })) })],
  });

export const room = node('room', { size: [1700, 750], with: [part(Backdrop)] }, [
  picture('view-sky', { at: pane }),
  cloud('small', -470, 205, 52),
  cloud('big', -560, 160, 34),
  picture('view-hills', { at: [pane[0], 84] }),
  picture('home-room'),
  picture('home-window', { at: pane }),
  picture('plant-tall', { at: [-742, -112] }),
  picture('plant-tall', { at: [742, -112], scale: [-1, 1] }),
]);

/** Hangs from the ceiling far above the screen, so that it sways and doesn't tilt. */
const CEILING = 600;
const sway = toAndFro(2.6, { angle: 0.9 }, { angle: -0.9 });

/** The node stands where the cord meets the shade. */
export const lamp = (): NodeSpec =>
  node('lampNode', { id: 'lampNode', at: [0, 360] }, [
    node('pendant', { at: [0, CEILING], with: [part(Lively, { does: sway })] }, [
      picture('lamp-cord', { at: [0, -CEILING + 290] }),
      picture('lamp-light', { at: [0, -CEILING - 366] }),
      picture('lamp-shade', { at: [0, -CEILING - 66] }),
    ]),
  ]);
