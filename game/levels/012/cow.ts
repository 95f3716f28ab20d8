import { puppet } from '../../../engine';
import { eyes, mouth } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { cat } from '../../../art/puppets';
import { falling, rising, still, swing } from '../../../art/puppets/motion';

const EARS = [84, 90] as const;
/** She lowers her head this far. */
const WAY = 560;

/** She looks in from above, with her neck reaching beyond every screen. */
export const cow = puppet({
  bones: {
    cow: { pivot: [0, 300] },
    neck: { on: 'cow', pivot: [0, 285], shows: 'cow-neck' },
    head: { on: 'cow', pivot: [0, 60], shows: 'cow-head', middle: [0, 28] },
    earLeft: { on: 'head', pivot: [-EARS[0], EARS[1]], shows: 'cow-earLeft', middle: [-131, 99], z: -1 },
    earRight: { on: 'head', pivot: EARS, shows: 'cow-earRight', middle: [131, 99], z: -1 },
    eyes: { on: 'head', pivot: [0, 35], shows: 'cow-eyes-sad' },
    mouth: { on: 'head', pivot: [0, -125], shows: 'cow-mouth-calm' },
    tongue: { on: 'head', pivot: [0, -112], middle: [0, -175] },
  },
  animations: {
    // It hurts.
    newAnimation: {
      seconds: 2,
      times: 1,
      bones: {
        cow: {
          y: [
            [0, WAY],
            [0.3, -18, rising],
            [0.45, 0],
            [1.7, 0],
            [2, WAY, falling],
          ],
        },
        head: {
          angle: [
            [0.4, 0],
            [0.7, 5],
            [1.2, -4],
            [1.6, 0],
          ],
        },
        earLeft: { angle: swing(2, 16, 30, 3) },
        earRight: { angle: swing(2, -16, -30, 3) },
        mouth: {
          shows: [
            [0, 'cow-mouth-calm'],
            [0.4, 'cow-mouth-moo'],
            [1.45, 'cow-mouth-calm'],
          ],
          scaleY: [
            [0.4, 0.5],
            [0.7, 1.15],
            [1.3, 1],
            [1.45, 1],
          ],
        },
      },
    },
    // What a relief: the next best face is licked.
    licks: {
      seconds: 3,
      times: 1,
      bones: {
        cow: {
          y: [
            [0, WAY],
            [0.4, -14, rising],
            [0.55, 0],
            [0.8, -34],
            [1.25, 46],
            [1.6, 0],
          ],
        },
        head: {
          angle: [
            [0.8, 0],
            [1.25, 6],
            [1.7, 0],
            [2.3, -5],
            [3, 0],
          ],
        },
        earLeft: { angle: swing(3, -8, 10, 3) },
        earRight: { angle: swing(3, 8, -10, 3) },
        eyes: { shows: [[0, 'cow-eyes-happy']] },
        mouth: { shows: [[0, 'cow-mouth-glad']] },
        tongue: {
          shows: [
            [0.6, 'cow-tongue'],
            [1.4, null],
          ],
          scaleY: [
            [0.6, 0.2],
            [0.8, 1.2],
            [1.15, 0.9],
            [1.4, 0.2],
          ],
        },
      },
    },
  },
});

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
