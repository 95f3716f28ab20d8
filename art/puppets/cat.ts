import { puppet } from '../../engine/armature/puppet';
import { blinks, breath, eyes, mouth, tail } from './cat-body';
import { catBones } from './cat-bones';
import { jokes } from './cat-jokes';
import { asleep, cross, eat, groom, happy, idle, looksLeft, looksRight, proud, sad, walk, waving } from './cat-moods';
import { falling, rising, still, swing } from './motion';

export const cat = puppet({ bones: catBones, animations: { idle, happy, waving, proud, cross, asleep, sad, walk, groom, eat, looksLeft, looksRight, ...jokes } });

/** How the cat takes the end of a level. */
export const catWins = puppet({ bones: catBones, animations: { newAnimation: { ...happy, times: 1, then: 'rejoices' }, rejoices: waving } });
/** Under a blanket, its chin on it. */
export const catLoses = puppet({
  bones: { ...catBones, head: { ...catBones.head, z: 2 }, blanket: { on: 'bust', z: 1, pivot: [0, 62], shows: 'blanket' } },
  animations: { newAnimation: { ...sad, times: 1, then: 'mopes' }, mopes: sad },
});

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

const { shadow, tail1, tail2, tail3, ...upperBones } = catBones;

/**
 * The cat hangs head down from the upper edge of the screen, says meow and is gone after two seconds. Its ears end at
 * (0, 0), and 205 units of it can be seen. What shines in its eyes stays on the upper side.
 */
export const catPeeks = puppet({
  bones: {
    ...upperBones,
    cat: { pivot: [0, 151], scale: [0.85, -0.85] },
    pupils: { ...catBones.pupils, scale: [1, -1] },
    pawLeft: { on: 'cat', pivot: [-100, 62], shows: 'cat-pawLeft', middle: [-99, 18], angle: 176 },
    pawRight: { on: 'cat', pivot: [100, 62], shows: 'cat-pawRight', middle: [99, 18], angle: -176 },
  },
  animations: {
    newAnimation: {
      seconds: 2,
      times: 1,
      bones: {
        cat: { y: [[0, 0], [0.2, -10], [0.34, 8], [0.5, 0], [1.72, 0], [1.82, -12], [2, 240, falling]], scaleY: [[0, 1.06], [0.2, 1.04], [0.34, 0.96], [0.5, 1]] },
        ...eyes([0, 'wide'], [1.3, 'closed'], [1.42, 'wide']),
        ...mouth([0, 'smile'], [0.22, 'meow'], [0.85, 'smile']),
        head: { angle: [[0.2, 0], [0.4, 5], [0.85, -3], [1.2, 0]] },
        earLeft: { angle: [[0, 14], [0.25, -10, rising], [0.45, 6], [0.65, 0]] },
        earRight: { angle: [[0, -14], [0.25, 10, rising], [0.45, -6], [0.65, 0]] },
        bell: { angle: swing(2, -12, 12, 3) },
      },
    },
  },
});
