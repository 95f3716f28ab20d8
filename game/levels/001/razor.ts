import { figure, node, part, picture, puppet, type NodeSpec } from '../../../engine';
import { razorItem } from './razor-item';

const BEATS = 6;
const shake = (size: number) => Array.from({ length: BEATS + 1 }, (_, index) => [index * 0.03, index % 2 ? size : -size] as const);
const blink = [
  [0, 1],
  [0.06, 0.2],
  [0.12, 1],
  [0.18, 1],
] as const;

const buzzing = puppet({
  bones: {
    razor: { pivot: [0, 0], shows: 'razor' },
    left: { pivot: [-44, 26], shows: 'buzz' },
    right: { pivot: [44, 26], shows: 'buzz', scale: [-1, 1] },
  },
  animations: {
    newAnimation: {
      seconds: BEATS * 0.03,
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
