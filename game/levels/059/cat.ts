import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing } from '../../../art/puppets/motion';

/** Whoever sits before a fan has to sing into it. */
export const singingCat = puppet({
  bones: catBones,
  animations: {
    ...cat.animations,
    sings: {
      seconds: 2.4,
      bones: {
        ...breath(2.4, 2, 1.6),
        ...tail(2.4, 6, 16, 8),
        ...eyes([0, 'happy']),
        ...mouth([0, 'meow'], [1.9, 'laugh'], [2.2, 'meow']),
        head: { y: still(5), angle: swing(2.4, -7, 7), scaleX: swing(2.4, 0.99, 1.015, 18) },
        earLeft: { angle: swing(2.4, 14, 32, 14) },
        earRight: { angle: swing(2.4, -14, -32, 14) },
        bell: { angle: swing(2.4, -16, 16, 7) },
      },
    },
  },
});
