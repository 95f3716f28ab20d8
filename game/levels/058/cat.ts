import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing } from '../../../art/puppets/motion';

/** It has put on rouge, and finds itself beautiful. */
export const vainCat = puppet({
  bones: { ...catBones, rouge: { on: 'head', pivot: [0, 170], middle: [0, 172] } },
  animations: {
    ...cat.animations,
    blushes: {
      seconds: 3,
      bones: {
        ...breath(3, 2, 1.6),
        ...tail(3, 3, 18, 6),
        ...eyes([0, 'happy'], [1.1, 'open'], [1.5, 'closed'], [1.62, 'open'], [2.2, 'happy']),
        ...mouth([0, 'proud'], [1.1, 'smile'], [2.2, 'laugh']),
        head: { y: still(3), angle: swing(3, -8, 8) },
        earLeft: { angle: swing(3, -4, 6, 3) },
        earRight: { angle: swing(3, 4, -6, 3) },
        bell: { angle: swing(3, -10, 10, 3) },
        rouge: { shows: [[0, 'rouge']] },
      },
    },
  },
});
