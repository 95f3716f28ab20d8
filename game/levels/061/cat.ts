import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing, twitch } from '../../../art/puppets/motion';

/** Was there something? And then it can't sit still any more. */
export const listeningCat = puppet({
  bones: catBones,
  animations: {
    ...cat.animations,
    listens: {
      seconds: 2,
      times: 1,
      then: 'sways',
      bones: {
        ...breath(3, 1),
        ...eyes([0, 'wide']),
        head: {
          y: still(8),
          angle: [
            [0, 0],
            [0.3, 11],
            [1.2, 11],
            [1.5, -9],
            [2, -9],
          ],
        },
        earLeft: { angle: [...twitch(0.4, 16), ...twitch(1.1, 20)] },
        earRight: { angle: [...twitch(0.7, -18), ...twitch(1.5, -16)] },
      },
    },
    sways: {
      seconds: 2.4,
      bones: {
        ...breath(2.4, 2),
        ...tail(2.4, 2, 16, 6),
        ...eyes([0, 'happy']),
        ...mouth([0, 'laugh']),
        cat: { angle: swing(2.4, -3, 3) },
        head: { y: still(3), angle: swing(2.4, 7, -7) },
        earLeft: { angle: swing(2.4, -2, 6, 2) },
        earRight: { angle: swing(2.4, 2, -6, 2) },
        bell: { angle: swing(2.4, -12, 12) },
      },
    },
  },
});
