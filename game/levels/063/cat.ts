import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { still, swing } from '../../../art/puppets/motion';

/** Knows how one talks to old machines: twice, with the flat paw. */
export const wiseCat = puppet({
  bones: catBones,
  animations: {
    ...cat.animations,
    pats: {
      seconds: 1.5,
      bones: {
        ...breath(1.5, 1),
        ...tail(1.5, 2, 14, 6),
        ...eyes([0, 'half'], [1.2, 'open']),
        cat: {
          angle: [
            [0, 0],
            [0.25, -7],
            [1.1, -7],
            [1.4, 0],
          ],
        },
        pawRight: {
          angle: [
            [0, 0],
            [0.2, 118],
            [0.32, 62],
            [0.55, 118],
            [0.67, 62],
            [0.95, 100],
            [1.3, 0],
          ],
        },
      },
    },
  },
});

/** Reads the news, with all that belongs to that. */
export const newsCat = puppet({
  bones: { ...catBones, tie: { on: 'bust', pivot: [0, 98], shows: 'tie', z: 1 }, head: { ...catBones.head, z: 2 } },
  animations: {
    reads: {
      seconds: 3.2,
      bones: {
        ...breath(3.2, 2),
        ...eyes([0, 'open'], [2.5, 'closed'], [2.62, 'open']),
        ...mouth(...[0, 0.5, 1, 1.6, 2.1, 2.6].flatMap((at) => [[at, 'meow'] as const, [at + 0.25, 'smile'] as const])),
        head: { angle: swing(3.2, -4, 4, 2) },
        earLeft: { angle: swing(3.2, 0, 6, 2) },
        earRight: { angle: still(-2) },
      },
    },
  },
});
