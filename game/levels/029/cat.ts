import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { breath, eyes, jumps, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';

const seconds = 3.4;

/** It comes over and puts its head to that of a new friend. */
export const befriendingCat = puppet({
  bones: { ...catBones, love: { pivot: [84, 350] } },
  animations: {
    ...cat.animations,
    befriends: {
      seconds,
      times: 1,
      bones: {
        ...breath(seconds, 3),
        ...tail(seconds, 3, 14, 4),
        ...jumps(60, 0.1, 0.6),
        ...eyes([0, 'open'], [1.2, 'closed']),
        ...mouth([0, 'smile'], [1.2, 'proud']),
        head: {
          angle: [
            [1.1, 0],
            [1.5, -15],
            [2.1, -9],
            [2.7, -15],
            [seconds, -14],
          ],
          x: [
            [1.1, 0],
            [1.5, 16],
            [seconds, 16],
          ],
        },
        love: {
          shows: [
            [0, null],
            [1.5, 'love'],
          ],
          scaleX: [
            [1.5, 0],
            [1.75, 1.25],
            [1.95, 1],
            [2.4, 1.12],
            [2.8, 1],
            [seconds, 1.1],
          ],
          scaleY: [
            [1.5, 0],
            [1.75, 1.25],
            [1.95, 1],
            [2.4, 1.12],
            [2.8, 1],
            [seconds, 1.1],
          ],
          y: [
            [1.5, -30],
            [seconds, 16],
          ],
        },
      },
    },
  },
});
