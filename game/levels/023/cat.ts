import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing } from '../../../art/puppets/motion';

/** It has found what was cut off, and finds that it suits it. */
export const beardedCat = puppet({
  bones: { ...catBones, beard: { on: 'head', pivot: [0, 146], middle: [0, 116] } },
  animations: {
    ...cat.animations,
    bearded: {
      seconds: 3,
      bones: {
        ...breath(3, 2, 1.6),
        ...tail(3, 2, 14, 6),
        ...eyes([0, 'closed'], [1.4, 'open'], [2.4, 'closed']),
        ...mouth([0, 'proud']),
        head: { y: still(6), angle: swing(3, 2, 8) },
        beard: {
          shows: [[0, 'catBeard']],
          angle: swing(3, -3, 3, 2),
          scaleY: [
            [0, 0.4],
            [0.2, 1.15],
            [0.35, 1],
          ],
        },
      },
    },
  },
});
