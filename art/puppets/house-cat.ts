import { puppet, type Key, type Tracks } from '../../engine/armature/puppet';
import { breath, eyes, mouth, tail } from './cat-body';
import { catBones } from './cat-bones';
import { cross, eat, groom, happy, idle, proud, waving } from './cat-moods';
import { still, swing } from './motion';

/** Of the cat as it is drawn: it shares its room with furniture. */
const SIZE = 0.62;

const curled = {
  curl: { on: 'cat', pivot: [40, 0], middle: [41, 60], z: 2 },
  curlTail: { on: 'cat', pivot: [146, 30], middle: [75, 28], z: 3 },
} as const;

/** The cat of the cat house: it also walks and curls up, with bodies seen from the side. */
const bones = {
  /** No animation moves it: the cat leaves its node with it, for a leap onto something. */
  place: { pivot: [0, 0], scale: [SIZE, SIZE] },
  ...catBones,
  shadow: { ...catBones.shadow, on: 'place' },
  cat: { ...catBones.cat, on: 'place' },
  bust: { ...catBones.bust, z: 4 },
  legFar1: { on: 'cat', pivot: [-30, 84], middle: [-32, 54], z: 1 },
  legFar2: { on: 'cat', pivot: [78, 84], middle: [76, 54], z: 1 },
  torso: { on: 'cat', pivot: [24, 60], middle: [24, 99], z: 2 },
  legNear1: { on: 'cat', pivot: [-56, 78], middle: [-58, 48], z: 3 },
  legNear2: { on: 'cat', pivot: [102, 78], middle: [100, 48], z: 3 },
  ...curled,
  /** What rises from its head: dreams, hearts. */
  mark1: { on: 'place', pivot: [60, 300] },
  mark2: { on: 'place', pivot: [60, 300] },
  /** Above its ears, and not smaller with the cat: what it says hangs here. */
  话: { on: 'place', pivot: [0, 376], scale: [1 / SIZE, 1 / SIZE] },
} as const;

const none: Tracks = { shows: [[0, null]] };
const sitting = { body: none, pawLeft: none, pawRight: none };

/** A leg swings forward in the air and back on the ground; the second half of the legs do it half a round later. */
function step(seconds: number, picture: string, late = false): Tracks {
  const half = seconds / 2;
  const from = late ? half : 0;
  const lift: Key[] = [[from, 0], [from + half * 0.45, 11], [from + half * 0.9, 0]];
  return { shows: [[0, picture]], angle: swing(seconds, 21, -21, 1, from), y: lift };
}

const STRIDE = 0.72;
const walk = {
  seconds: STRIDE,
  bones: {
    ...sitting,
    ...eyes([0, 'open']),
    shadow: { x: still(14), scaleX: still(1.05) },
    cat: { y: swing(STRIDE, 0, 5, 2) },
    torso: { shows: [[0, 'cat-torso']], angle: swing(STRIDE, -1.2, 1.2) },
    legNear1: step(STRIDE, 'cat-leg'),
    legFar2: step(STRIDE, 'cat-legFar'),
    legFar1: step(STRIDE, 'cat-legFar', true),
    legNear2: step(STRIDE, 'cat-leg', true),
    tail1: { x: still(64), y: still(98), angle: swing(STRIDE * 1, 24, 30) },
    tail2: { angle: swing(STRIDE, -4, 8, 1, 0.08) },
    tail3: { angle: swing(STRIDE, -10, 12, 1, 0.16) },
    bust: { x: still(-50), y: swing(STRIDE, -16, -12, 2, 0.06) },
    head: { angle: swing(STRIDE, 2.5, -1, 1, 0.05) },
    muzzle: { x: still(-5) },
    mouth: { x: still(-5) },
    pupils: { shows: [[0, 'cat-pupils']], x: still(-4) },
    bell: { angle: swing(STRIDE, 9, -9) },
    话: { x: still(-40) },
  },
} as const;

/** As long as it misses anything: it pouts, and its ears hang. */
const pouting = { ...mouth([0, 'cross']), earLeft: { angle: still(24) }, earRight: { angle: still(-24) } };
const sulks = { ...idle, bones: { ...idle.bones, ...tail(8, 2, 6, -10), ...pouting, head: { ...idle.bones.head, y: still(-6) } } };
const trudges = { ...walk, bones: { ...walk.bones, ...pouting, head: { ...walk.bones.head, y: still(-5) } } };

const NAP = 6;
const dream: Tracks = {
  shows: [[0, 'dream']],
  x: still(30),
  y: swing(NAP, -60, -48, 2),
  scaleX: [[0.5, 0.1], [1.1, 1.1], [1.3, 1], [5, 1], [5.5, 0.1]],
  scaleY: [[0.5, 0.1], [1.1, 1.1], [1.3, 1], [5, 1], [5.5, 0.1]],
  opacity: [[0.5, 0], [0.8, 1], [5.1, 1], [5.5, 0]],
};

const nap = {
  seconds: NAP,
  bones: {
    ...sitting,
    ...eyes([0, 'closed']),
    tail1: none,
    tail2: none,
    tail3: none,
    chest: none,
    collar: none,
    bell: none,
    shadow: { x: still(20), scaleX: still(1.1) },
    curl: { shows: [[0, 'cat-curl']], scaleY: swing(NAP, 1, 1.05, 2), scaleX: swing(NAP, 1, 1.012, 2) },
    curlTail: { shows: [[0, 'cat-curlTail']], angle: [[0, 0], [3.9, 0], [4.1, 5], [4.4, -2], [4.7, 0]] },
    bust: { x: still(-58), y: swing(NAP, -119, -114, 2, 0.2) },
    head: { angle: swing(NAP, 5, 8, 2) },
    earLeft: { angle: [[0, 8], [3.9, 8], [3.97, 20], [4.1, 4], [4.3, 8]] },
    earRight: { angle: still(-12) },
    mark1: dream,
    话: { y: still(-24) },
  },
} as const;

const { 话: _speech, ...napping } = nap.bones;
/** Asleep, and nothing else; its dream hangs over its back. */
export const catNaps = puppet({
  bones: { ...catBones, bust: { ...catBones.bust, z: 4 }, ...curled, mark1: { pivot: [162, 232] } },
  animations: { nap: { seconds: NAP, bones: napping } },
});

/** A heart rises on one side and is gone. */
const heart = (seconds: number, late: number, x: number): Tracks => ({
  shows: [[0, 'heart']],
  x: [[late, x], [late + 0.5, x + 16], [late + 1, x]],
  y: [[late, -30], [late + 1, 70]],
  scaleX: [[late, 0.2], [late + 0.25, 0.9], [late + 1, 0.7]],
  scaleY: [[late, 0.2], [late + 0.25, 0.9], [late + 1, 0.7]],
  opacity: [[late, 0], [late + 0.15, 1], [late + 0.7, 1], [Math.min(late + 1, seconds), 0]],
});

const glad = { ...happy, bones: { ...happy.bones, mark1: heart(2, 0.2, 44), mark2: heart(2, 0.95, -190) } };
const greeting = { ...waving, bones: { ...waving.bones, mark1: heart(2.4, 0.3, -190), mark2: heart(2.4, 1.3, -170) } };

const rides = {
  seconds: 1.2,
  bones: {
    ...tail(1.2, 2, 20, 4),
    ...eyes([0, 'happy']),
    ...mouth([0, 'laugh']),
    cat: { y: swing(1.2, 0, 7, 6), angle: swing(1.2, -4, 4, 2) },
    pawLeft: { angle: swing(1.2, -70, -84, 2) },
    pawRight: { angle: swing(1.2, 84, 70, 2) },
    earLeft: { angle: still(12) },
    earRight: { angle: still(-12) },
  },
} as const;

/** Under three blows, as fast as the tool swings. */
const BLOW = 0.4;
const ducks = {
  seconds: BLOW,
  bones: {
    ...eyes([0, 'closed']),
    ...mouth([0, 'cross']),
    cat: { scaleY: [[0, 1], [0.18, 1], [0.22, 0.86], [0.34, 1.03], [BLOW, 1]], scaleX: [[0, 1], [0.18, 1], [0.22, 1.06], [0.34, 0.99], [BLOW, 1]] },
    earLeft: { angle: still(34) },
    earRight: { angle: still(-34) },
  },
} as const;
const dizzy = {
  seconds: 1.6,
  bones: {
    ...breath(1.6, 1),
    ...tail(1.6, 1, 8, -12),
    ...mouth([0, 'meow']),
    eyes: { shows: [[0, 'cat-eyes-dizzy']] },
    pupils: none,
    cat: { angle: swing(1.6, -3, 3) },
    head: { angle: swing(1.6, -7, 7, 1, 0.1), x: swing(1.6, -5, 5), y: swing(1.6, -6, -2, 2) },
    earLeft: { angle: still(20) },
    earRight: { angle: still(-20) },
  },
} as const;

/** Animations by the names of the game's sheet. */
export const houseCat = puppet({
  bones,
  animations: {
    daiji: idle, zou: walk, shui: nap, qi: cross, tian: groom, chi: eat, kaixin: glad, kaixin1: greeting,
    sulks, trudges, rides, proud, ducks, dizzy,
  },
});
