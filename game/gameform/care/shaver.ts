import { puppet } from '../../../engine';
import { buzz } from './buzz';

const { seconds, shake, blink } = buzz;

/** It hums in the hand, its head to the lower left. */
export const runningShaver = puppet({
  bones: {
    shaver: { pivot: [0, 0], shows: 'shaver' },
    above: { pivot: [-74, -16], shows: 'buzz', angle: -45 },
    below: { pivot: [-16, -74], shows: 'buzz', angle: 135 },
  },
  animations: {
    zjd: {
      seconds,
      bones: { shaver: { y: shake(2), angle: shake(1.4) }, above: { opacity: blink }, below: { opacity: blink } },
    },
  },
});
