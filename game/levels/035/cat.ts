import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing } from '../../../art/puppets/motion';

/** It has waited for this with its swim ring at hand. */
export const bathingCat = puppet({
  bones: {
    ...catBones,
    ringBack: { on: 'cat', pivot: [0, 38], z: -1, scale: [1.4, 1.4] },
    ringFront: { on: 'cat', pivot: [0, 14], z: 2, scale: [1.4, 1.4] },
    glasses: { on: 'head', pivot: [0, 196] },
  },
  animations: {
    ...cat.animations,
    floats: {
      seconds: 4,
      bones: {
        ...breath(4, 2),
        ...tail(4, 3, 16, 10),
        ...eyes([0, 'happy']),
        ...mouth([0, 'laugh']),
        shadow: { opacity: still(0) },
        cat: { y: swing(4, -5, 7, 2), angle: swing(4, -4, 4) },
        head: { angle: swing(4, 5, -5) },
        pawRight: { angle: swing(4, 92, 128, 4) },
        ringBack: { shows: [[0, 'ringBack']] },
        ringFront: { shows: [[0, 'ringFront']] },
        glasses: { shows: [[0, 'glasses']] },
      },
    },
  },
});
