import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { eyes, mouth } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing } from '../../../art/puppets/motion';

/** The cat gets a new hairdo from her. */
export const lickedCat = puppet({
  bones: { ...catBones, cowlick: { on: 'head', pivot: [0, 276], middle: [4, 304] } },
  animations: {
    ...cat.animations,
    licked: {
      seconds: 3.4,
      times: 1,
      bones: {
        ...eyes([0, 'wide'], [0.75, 'closed'], [1.45, 'wide'], [2, 'happy']),
        ...mouth([0, 'meow'], [0.75, 'cross'], [1.45, 'meow'], [2, 'laugh']),
        head: {
          angle: [
            [0.75, 0],
            [1, -8],
            [1.3, 7],
            [1.5, 0],
            [2, 0],
            [2.4, 6],
            [2.9, -4],
            [3.4, 0],
          ],
          y: [
            [0.75, 0],
            [0.85, -12],
            [1.25, 8],
            [1.5, 0],
          ],
        },
        earLeft: {
          angle: [
            [0.8, 0],
            [0.9, 20],
            [1.3, -12],
            [1.5, 0],
          ],
        },
        earRight: {
          angle: [
            [0.8, 0],
            [0.9, -20],
            [1.3, 12],
            [1.5, 0],
          ],
        },
        cowlick: {
          shows: [
            [0, null],
            [1.15, 'cowlick'],
          ],
          scaleY: [
            [1.15, 0.4],
            [1.35, 1.2],
            [1.5, 1],
          ],
          angle: swing(3.4, -5, 5, 4),
        },
        tail1: { angle: still(4) },
      },
    },
  },
});
