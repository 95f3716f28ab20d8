import { figure, node, part, picture, puppet, type NodeSpec } from '../../../engine';
import { buzz } from '../../gameform/care/buzz';
import { razorItem } from './razor-item';

const { seconds, shake, blink } = buzz;

const buzzing = puppet({
  bones: {
    razor: { pivot: [0, 0], shows: 'razor' },
    left: { pivot: [-44, 26], shows: 'buzz' },
    right: { pivot: [44, 26], shows: 'buzz', scale: [-1, 1] },
  },
  animations: {
    newAnimation: {
      seconds,
      bones: { razor: { x: shake(2), angle: shake(1.4) }, left: { opacity: blink }, right: { opacity: blink } },
    },
  },
});

/** Stands in its charger, and hums when it is touched. */
export const razor = (at: readonly [number, number]): NodeSpec =>
  node('razor', { at, size: [100, 120], with: [part(razorItem, { node1: '#razorAtRest', node2: '#razorRunning' })] }, [
    picture('razorAtRest', { id: 'razorAtRest', shows: 'razor' }),
    figure('razorRunning', buzzing, { id: 'razorRunning' }),
    picture('charger', { at: [0, -44] }),
  ]);
