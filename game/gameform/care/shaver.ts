import { puppet } from '../../../engine';

const BEATS = 6;
const shake = (size: number) => Array.from({ length: BEATS + 1 }, (_, index) => [index * 0.03, index % 2 ? size : -size] as const);
const blink = [
  [0, 1],
  [0.06, 0.2],
  [0.12, 1],
  [0.18, 1],
] as const;

/** It hums in the hand, its head to the lower left. */
export const runningShaver = puppet({
  bones: {
    shaver: { pivot: [0, 0], shows: 'shaver' },
    above: { pivot: [-74, -16], shows: 'buzz', angle: -45 },
    below: { pivot: [-16, -74], shows: 'buzz', angle: 135 },
  },
  animations: {
    zjd: {
      seconds: BEATS * 0.03,
      bones: { shaver: { y: shake(2), angle: shake(1.4) }, above: { opacity: blink }, below: { opacity: blink } },
    },
  },
});
