import { figure, node, picture, puppet, type NodeSpec } from '../../../engine';
import { blinks, eyes, mouth } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { falling, rising, still, swing, twitch } from '../../../art/puppets/motion';
import { ticket } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { MIDDLE } from './bath';

const { head, earLeft, earRight, whiskersLeft, whiskersRight, cheeks, muzzle, eyes: eyePair, pupils, mouth: lips } = catBones;
/** The same before and after: whatever the coat looks like, its face looks out of it. */
const face = {
  cat: { pivot: [0, 0] },
  head: { on: 'cat', pivot: head.pivot },
  earLeft,
  earRight,
  whiskersLeft,
  whiskersRight,
  cheeks,
  muzzle,
  eyes: eyePair,
  pupils,
  mouth: lips,
} as const;
const ears = (angle: number) => ({ earLeft: { angle: still(angle) }, earRight: { angle: still(-angle) } });

const bathed = puppet({
  bones: face,
  animations: {
    idle: { seconds: 6, bones: { ...blinks(1.4, 4.2), earLeft: { angle: twitch(2.2, 12) }, earRight: { angle: twitch(4.8, -12) } } },
    happy: { seconds: 1.6, bones: { ...eyes([0, 'happy']), ...mouth([0, 'laugh']), ...ears(-4) } },
    cross: { seconds: 1.6, bones: { ...eyes([0, 'cross']), ...mouth([0, 'cross']), ...ears(20) } },
    // Wet to the bone.
    sulks: {
      seconds: 5,
      bones: {
        ...eyes([0, 'sad'], [2.6, 'closed'], [2.8, 'sad']),
        ...mouth([0, 'sad']),
        earLeft: { angle: swing(5, 26, 32, 2) },
        earRight: { angle: swing(5, -26, -32, 2) },
      },
    },
    enjoys: { seconds: 4, bones: { ...eyes([0, 'closed']), ...mouth([0, 'proud']), ...ears(-4) } },
    waving: { seconds: 2, bones: { ...eyes([0, 'happy']), ...mouth([0, 'laugh']) } },
    sad: { seconds: 4, bones: { ...eyes([0, 'sad']), ...mouth([0, 'sad']), ...ears(26) } },
  },
});

/** From between its feet. */
const whole = [0, 155] as const;
const clothes = { 衣服1_8: { at: [0, 316], angle: -8 }, 衣服2_8: { at: [4, 104], angle: 0 } } as const;

/** It shakes itself, and is twice as round. */
const ball = puppet({
  bones: {
    shadow: { pivot: [0, 0], shows: 'cat-shadow', middle: [0, 4], scale: [1.3, 1.2] },
    ...face,
    cat: { pivot: [0, 0], shows: 'fluffy', middle: whole },
    scarf: { on: 'cat', pivot: clothes.衣服2_8.at, shows: '衣服2_8' },
    hat: { on: 'head', pivot: clothes.衣服1_8.at, shows: '衣服1_8', angle: clothes.衣服1_8.angle, z: 2 },
  },
  animations: {
    shakes: {
      seconds: 1.3,
      times: 1,
      then: 'rejoices',
      bones: {
        ...eyes([0, 'closed'], [0.85, 'wide']),
        ...mouth([0, 'proud'], [0.85, 'meow']),
        cat: {
          angle: Array.from({ length: 13 }, (_, index) => [index * 0.06, index === 12 ? 0 : index % 2 ? 7 : -7] as const),
          scaleX: [
            [0.72, 0.94],
            [0.86, 1.2, rising],
            [1.02, 1.1],
            [1.3, 1.12],
          ],
          scaleY: [
            [0.72, 0.94],
            [0.86, 1.14, rising],
            [1.02, 1.05],
            [1.3, 1.07],
          ],
        },
        hat: {
          y: [
            [0.72, 0],
            [0.9, 60, rising],
            [1.15, 0, falling],
          ],
          angle: [
            [0.72, 0],
            [0.95, 20],
            [1.15, 0],
          ],
        },
      },
    },
    rejoices: {
      seconds: 1.8,
      bones: {
        ...eyes([0, 'happy']),
        ...mouth([0, 'laugh']),
        cat: {
          y: [
            [0, 0],
            [0.25, 34, rising],
            [0.5, 0, falling],
            [0.9, 0],
            [1.15, 34, rising],
            [1.4, 0, falling],
          ],
          scaleX: [
            [0, 1.16],
            [0.25, 1.07],
            [0.5, 1.18],
            [0.7, 1.12],
            [0.9, 1.16],
            [1.15, 1.07],
            [1.4, 1.18],
            [1.6, 1.12],
            [1.8, 1.16],
          ],
          scaleY: [
            [0, 1],
            [0.25, 1.12],
            [0.5, 0.98],
            [0.7, 1.07],
            [0.9, 1],
            [1.15, 1.12],
            [1.4, 0.98],
            [1.6, 1.07],
            [1.8, 1],
          ],
        },
        hat: {
          y: [
            [0, 0],
            [0.3, 16, rising],
            [0.55, 0, falling],
            [1.2, 16, rising],
            [1.45, 0, falling],
          ],
        },
        scarf: { angle: swing(1.8, -4, 4, 2) },
      },
    },
  },
});

const SCALE = 1.42;
const FLOOR = -285;
const coat = { at: whole, size: [210, 290] } as const;

/** The cat in its tub, from the skin outwards. */
export const bathedCat: NodeSpec = node('roleNode', { id: 'roleNode', at: [MIDDLE, FLOOR], scale: SCALE, hidden: true }, [
  picture('damp', { at: whole }),
  ticket('ticket2', { ...coat, wiped: true }, [picture('knots')]),
  ticket('ticket3', { ...coat, edge: 'foam' }, [picture('silk')]),
  ticket('ticket4', { ...coat, edge: 'clean' }, [picture('wet')]),
  ticket('ticket1', { ...coat, wiped: true }, [picture('dirty')]),
  ticket('ticket5', { at: whole, size: [300, 310], edge: 'hair' }, [picture('fluffy')]),
  ...Object.entries(clothes).map(([name, place]) => picture(name, { ...place, hidden: true })),
  watchingCat({}, bathed),
  figure('anim', ball, { hidden: true }),
]);

/** Foam lies on the water as well. */
export const foam: NodeSpec = ticket('ticket6', { at: [MIDDLE, FLOOR + whole[1] * SCALE], size: [240, 300], scale: SCALE, edge: 'foam' }, [
  picture('foamy'),
]);
