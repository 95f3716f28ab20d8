import { puppet } from '../../engine/armature/puppet';
import { eyes, mouth } from './cat-body';
import { catBones } from './cat-bones';
import { jokes } from './cat-jokes';
import { asleep, cross, eat, groom, happy, idle, looksLeft, looksRight, proud, sad, walk, waving } from './cat-moods';
import { falling, rising, swing } from './motion';

export const cat = puppet({ bones: catBones, animations: { idle, happy, waving, proud, cross, asleep, sad, walk, groom, eat, looksLeft, looksRight, ...jokes } });

/** How the cat takes the end of a level. */
export const catWins = puppet({ bones: catBones, animations: { newAnimation: { ...happy, times: 1, then: 'rejoices' }, rejoices: waving } });
/** Under a blanket, its chin on it. */
export const catLoses = puppet({
  bones: { ...catBones, head: { ...catBones.head, z: 2 }, blanket: { on: 'bust', z: 1, pivot: [0, 62], shows: 'blanket' } },
  animations: { newAnimation: { ...sad, times: 1, then: 'mopes' }, mopes: sad },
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
