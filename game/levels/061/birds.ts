import { puppet } from '../../../engine';
import { swing } from '../../../art/puppets/motion';
import type { Hue } from './places';

/** Stands on its feet, 70 units high, and looks to the left. */
export const songbird = (hue: Hue) =>
  puppet({
    bones: {
      bird: { pivot: [0, 0], shows: `${hue}Bird`, middle: [16, 45] },
      beakLow: { on: 'bird', pivot: [-31, 33], shows: 'beakLow', middle: [-40, 31] },
      beakUp: { on: 'bird', pivot: [-31, 38], shows: 'beakUp', middle: [-42, 39] },
      eye: { on: 'bird', pivot: [-19, 46], shows: 'birdEye' },
      wing: { on: 'bird', pivot: [2, 36], shows: `${hue}Wing`, middle: [22, 30] },
    },
    animations: {
      sleeps: {
        seconds: 3,
        bones: {
          bird: { scaleY: swing(3, 0.94, 0.98), scaleX: swing(3, 1.04, 1.01) },
          eye: { shows: [[0, 'birdEyeShut']] },
        },
      },
      flies: {
        seconds: 0.22,
        bones: {
          bird: { angle: swing(0.22, -12, -8) },
          wing: { angle: swing(0.22, 78, -34), scaleY: swing(0.22, 1.1, -0.9) },
        },
      },
      sings: {
        seconds: 1.8,
        bones: {
          bird: { angle: swing(1.8, -5, -17, 1), scaleY: swing(1.8, 1, 1.06, 6) },
          beakLow: { angle: swing(1.8, 4, 34, 6) },
          beakUp: { angle: swing(1.8, 0, -16, 6) },
          eye: {
            shows: [
              [0, 'birdEye'],
              [0.7, 'birdEyeShut'],
              [1.6, 'birdEye'],
            ],
          },
          wing: { angle: swing(1.8, 0, 12, 3) },
        },
      },
    },
  });
