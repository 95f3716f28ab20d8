import { backOut, node, part, Particles, picture, sequence, to, wait, type Emission } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { middle } from './sizes';

/** What comes into a clean fridge, in this order. */
const food = [
  ['watermelon', -140, 162],
  ['cheese-wedge', -56, 160],
  ['leafy-green', 56, 160],
  ['shortcake', 140, 162],
  ['red-apple', -140, 4],
  ['tangerine', -60, 2],
  ['strawberry', 58, 2],
  ['grapes', 138, 4],
] as const;

const glitter: Emission = {
  shows: ['sparkle', 'sparkle', 'confetti-star'],
  burst: 14,
  rate: 22,
  duration: 2,
  life: [0.6, 1.2],
  speed: [20, 90],
  angle: 90,
  spread: 180,
  area: [660, 520],
  size: [0.5, 1.3],
  scale: [0, 1, 0.8, 0],
  tint: [0xffffff, 0xffe27a],
};

const appears = (turn: number) => sequence(wait(0.07 * turn), to(0.3, { scale: 1 }, backOut));

export const fresh = node('endNode', { at: middle, hidden: true }, [
  ...food.map(([name, x, y], turn) => picture(name, { at: [x, y], scale: 0, with: [part(Lively, { does: appears(turn) })] })),
  node('glitter', { with: [part(Particles, { emits: glitter })] }),
]);
