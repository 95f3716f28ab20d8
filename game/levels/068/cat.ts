import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing } from '../../../art/puppets/motion';

/** Doesn't trust vacuum cleaners, but likes what they leave. */
export const shyCat = puppet({
  bones: catBones,
  animations: {
    ...cat.animations,
    startled: {
      seconds: 0.8,
      bones: {
        ...breath(0.8, 2, 2),
        ...tail(0.8, 4, 6, 26),
        ...eyes([0, 'wide']),
        ...mouth([0, 'cross']),
        cat: { x: swing(0.8, -1.6, 1.6, 8), scaleY: still(0.94) },
        head: { y: still(-9), angle: still(4) },
        earLeft: { angle: swing(0.8, 24, 30, 4) },
        earRight: { angle: swing(0.8, -24, -30, 4) },
      },
    },
    kneads: {
      seconds: 1.4,
      bones: {
        ...breath(1.4, 1, 1.6),
        ...tail(1.4, 1, 12, 6),
        ...eyes([0, 'happy']),
        ...mouth([0, 'proud']),
        cat: { angle: swing(1.4, -2, 2) },
        head: { y: swing(1.4, -5, -1, 2), angle: swing(1.4, 5, -5) },
        pawLeft: {
          y: [
            [0, 0],
            [0.35, 15],
            [0.7, 0],
            [1.4, 0],
          ],
        },
        pawRight: {
          y: [
            [0, 0],
            [0.7, 0],
            [1.05, 15],
            [1.4, 0],
          ],
        },
      },
    },
  },
});
