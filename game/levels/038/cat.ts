import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing } from '../../../art/puppets/motion';

/** It watches how the cream sinks, and dips its nose in. */
export const curiousCat = puppet({
  bones: { ...catBones, cream: { on: 'head', pivot: [0, 172], middle: [0, 184] } },
  animations: {
    ...cat.animations,
    tastes: {
      seconds: 2.6,
      times: 1,
      then: 'savours',
      bones: {
        ...breath(2.6, 1),
        ...tail(2.6, 3, 16, 4),
        ...eyes([0, 'wide'], [1.25, 'closed'], [1.7, 'wide'], [1.95, 'happy']),
        ...mouth([0, 'meow'], [1.2, 'smile'], [1.9, 'laugh']),
        pupils: {
          ...eyes([0, 'wide'], [1.25, 'closed'], [1.7, 'wide'], [1.95, 'happy']).pupils,
          x: still(7),
          y: [
            [0, 6],
            [1.2, -7],
          ],
        },
        bust: {
          ...breath(2.6, 1).bust,
          angle: [
            [0, -4],
            [1.1, -6],
            [1.35, -20],
            [1.5, -20],
            [1.75, 0],
          ],
        },
        head: {
          angle: [
            [0, -6],
            [1.1, -9],
            [1.35, -14],
            [1.5, -14],
            [1.75, 0],
          ],
        },
        cream: {
          shows: [
            [0, null],
            [1.45, 'dollop'],
          ],
        },
      },
    },
    savours: {
      seconds: 2,
      bones: {
        ...breath(2, 1),
        ...tail(2, 2, 18, 4),
        ...eyes([0, 'happy']),
        ...mouth([0, 'laugh']),
        head: { angle: swing(2, -5, 5) },
        cream: { shows: [[0, 'dollop']] },
      },
    },
  },
});
