import { puppet } from '../../engine/armature/puppet';
import { blinks, breath, eyes, mouth, tail } from './cat-body';
import { catBones } from './cat-bones';
import { idle } from './cat-moods';
import { still, swing } from './motion';

/*
 * The cat of the home screen and of windows. The first screens take it from here: with this file alone, the game starts without
 * all that the cat does in levels.
 */

export const homeCat = puppet({ bones: catBones, animations: { idle } });

const { pawLeft, pawRight, head } = catBones;
const holds = { on: 'bust', z: 1 } as const;

/** Sits before the player with something in its arms, about 150 units wide and high. */
export const catWith = (thing: string) =>
  puppet({
    bones: {
      ...catBones,
      // Its forelegs are up: what shows of them lies over the thing, and the chin over all.
      pawLeft: { on: 'cat', pivot: pawLeft.pivot },
      pawRight: { on: 'cat', pivot: pawRight.pivot },
      head: { ...head, z: 2 },
      thing: { ...holds, pivot: [0, 58], shows: thing },
      armLeft: { ...holds, pivot: [-74, 86], shows: 'cat-arm', middle: [-74, 59], angle: 24 },
      armRight: { ...holds, pivot: [74, 86], shows: 'cat-arm', middle: [74, 59], angle: -24 },
    },
    animations: {
      offers: {
        seconds: 4,
        bones: {
          ...breath(4, 2),
          ...tail(4, 2, 12, 4),
          ...blinks(1.6, 3.4),
          head: { angle: [[0, 0], [0.6, 6], [2, 6], [2.4, -3], [3.4, -3], [4, 0]] },
          thing: { y: [[0, 0], [0.2, 9], [0.4, 0], [0.6, 5], [0.8, 0]], angle: swing(4, -3, 3, 2) },
          armLeft: { angle: [[0, 0], [0.2, 7], [0.4, 0], [0.6, 4], [0.8, 0]] },
          armRight: { angle: [[0, 0], [0.2, -7], [0.4, 0], [0.6, -4], [0.8, 0]] },
        },
      },
      hugs: {
        seconds: 3,
        bones: {
          ...breath(3, 2, 1.6),
          ...tail(3, 3, 18, 4),
          ...eyes([0, 'happy'], [2.2, 'open'], [2.8, 'happy']),
          ...mouth([0, 'laugh']),
          cat: { angle: swing(3, -3, 3) },
          head: { angle: swing(3, 7, -5), y: still(-4) },
          thing: { scaleX: swing(3, 1, 1.05, 2), scaleY: swing(3, 1, 0.97, 2), angle: swing(3, 4, -4) },
          armLeft: { angle: swing(3, 0, 6, 2) },
          armRight: { angle: swing(3, 0, -6, 2) },
        },
      },
      worries: {
        seconds: 3,
        bones: {
          ...breath(3, 3),
          ...tail(3, 1, 5, -10),
          ...eyes([0, 'sad'], [1.9, 'closed'], [2.05, 'sad']),
          ...mouth([0, 'sad']),
          head: { y: still(-5), angle: swing(3, -5, 2) },
          earLeft: { angle: swing(3, 20, 25, 2) },
          earRight: { angle: swing(3, -20, -25, 2) },
          thing: { angle: [[0, 0], [0.06, 7], [0.12, -7], [0.18, 7], [0.24, -7], [0.3, 5], [0.36, -5], [0.42, 0]] },
        },
      },
    },
  });
