import { puppet, type Key } from '../../../engine';
import { blinks, eyes, mouth } from '../../../art/puppets/cat-body';
import { rising, swing } from '../../../art/puppets/motion';
import { sizes } from './sizes';

/** The face of the cat is painted a little smaller on a doll. */
const FACE = 0.84;

/** One doll, standing on (0, 0). Its measures are those of its drawing, which is 400 units high. */
export const doll = (number: number) => {
  const scale = sizes[number - 1]! / 400;
  const up = (y: number): [number, number] => [0, y * scale];
  const face = [FACE * scale, FACE * scale] as const;
  const open: Key[] = [
    [0, 0],
    [0.14, 118 * scale, rising],
    [0.24, 96 * scale],
  ];
  const own = (at: number) => (number * 1.7 + at) % 6;
  return puppet({
    bones: {
      shadow: { pivot: up(4), shows: 'cat-shadow', scale: [scale * 1.05, scale] },
      body: { pivot: up(0) },
      hollow: { on: 'body', pivot: up(132), shows: 'hollow', scale: [scale, scale] },
      /** Whoever is inside. */
      inside: { on: 'body', pivot: up(6) },
      lower: { on: 'body', pivot: up(0), shows: `doll${number}-lower`, middle: up(209) },
      upper: { on: 'body', pivot: up(116), shows: `doll${number}-upper`, middle: up(209) },
      eyes: { on: 'upper', pivot: up(278), shows: 'cat-eyes-open', scale: face },
      pupils: { on: 'eyes', pivot: up(278), shows: 'cat-pupils' },
      mouth: { on: 'upper', pivot: up(235), shows: 'cat-mouth-smile', scale: face },
    },
    animations: {
      idle: {
        seconds: 6,
        bones: {
          ...blinks(...[own(1), own(3.8)].sort((a, b) => a - b)),
          body: { scaleY: swing(6, 1, 1.014, 3, number * 0.3), angle: swing(6, -0.7, 0.7, 2, number * 0.5) },
        },
      },
      held: {
        seconds: 0.9,
        bones: { ...eyes([0, 'wide']), ...mouth([0, 'smile']), shadow: { opacity: [[0, 0]] }, body: { angle: swing(0.9, -3, 3) } },
      },
      /** Ready to take a smaller one in. */
      opens: {
        seconds: 0.24,
        times: 1,
        bones: {
          ...eyes([0, 'wide']),
          ...mouth([0, 'meow']),
          shadow: { opacity: [[0, 0]] },
          upper: {
            y: open,
            angle: [
              [0, 0],
              [0.2, 7],
            ],
          },
        },
      },
      closes: {
        seconds: 1.5,
        times: 1,
        then: 'idle',
        bones: {
          ...eyes([0, 'happy']),
          ...mouth([0, 'laugh']),
          body: {
            scaleX: [
              [0.08, 1],
              [0.16, 1.09],
              [0.3, 0.97],
              [0.42, 1],
            ],
            scaleY: [
              [0.08, 1],
              [0.16, 0.9],
              [0.3, 1.04],
              [0.42, 1],
            ],
            angle: [
              [0.3, 0],
              [0.5, 5],
              [0.75, -4],
              [1, 2],
              [1.25, 0],
            ],
          },
        },
      },
      lands: {
        seconds: 0.4,
        times: 1,
        then: 'idle',
        bones: {
          ...eyes([0, 'closed'], [0.25, 'open']),
          body: {
            scaleX: [
              [0, 1],
              [0.1, 1.06],
              [0.25, 0.98],
              [0.4, 1],
            ],
            scaleY: [
              [0, 1],
              [0.1, 0.93],
              [0.25, 1.03],
              [0.4, 1],
            ],
          },
        },
      },
    },
  });
};
