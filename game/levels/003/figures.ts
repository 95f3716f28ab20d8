import { puppet, type Key } from '../../../engine';
import { rising, swing } from '../../../art/puppets/motion';

/** A scrap of film on its way out. */
const scrap = (x: number, y: number, turn: number) => ({
  x: [
    [0, x * 0.3],
    [0.34, x, rising],
  ] as Key[],
  y: [
    [0, y * 0.3],
    [0.34, y, rising],
  ] as Key[],
  angle: [
    [0, 0],
    [0.34, turn],
  ] as Key[],
  opacity: [
    [0, 1],
    [0.16, 1],
    [0.34, 0],
  ] as Key[],
});

/** A bubble bursts: a puff of air, a ring, scraps of film and sparks. */
export const burst = puppet({
  bones: {
    air: { pivot: [0, 0], shows: 'pop-air' },
    ring: { pivot: [0, 0], shows: 'pop-ring' },
    scrap1: { pivot: [0, 0], shows: 'scrap1' },
    scrap2: { pivot: [0, 0], shows: 'scrap2' },
    spark1: { pivot: [0, 0], shows: 'sparkle', scale: [0.5, 0.5], color: 0xffe27a },
    spark2: { pivot: [0, 0], shows: 'sparkle', scale: [0.34, 0.34], color: 0xffffff },
  },
  animations: {
    boom1: {
      seconds: 0.34,
      times: 1,
      bones: {
        air: {
          scaleX: [
            [0, 0.5],
            [0.22, 1.8, rising],
          ],
          scaleY: [
            [0, 0.5],
            [0.22, 1.8, rising],
          ],
          opacity: [
            [0, 1],
            [0.26, 0],
          ],
        },
        ring: {
          scaleX: [
            [0, 0.5],
            [0.24, 1.15, rising],
          ],
          scaleY: [
            [0, 0.5],
            [0.24, 1.15, rising],
          ],
          opacity: [
            [0, 1],
            [0.1, 0.9],
            [0.26, 0],
          ],
        },
        scrap1: scrap(44, 22, 160),
        scrap2: scrap(-40, 30, -200),
        spark1: scrap(8, -50, 90),
        spark2: scrap(-46, -26, -60),
      },
    },
  },
});

const SECONDS = 6;
const twinkle = (late: number) => ({
  scaleX: swing(SECONDS, 0, 1, 4, late),
  scaleY: swing(SECONDS, 0, 1, 4, late),
  angle: swing(SECONDS, -20, 20, 2, late),
});

/** The sun comes out over a picture that hangs where it belongs. */
export const sunlight = puppet({
  bones: {
    rays: { pivot: [0, 0], shows: 'rays' },
    gleam1: { pivot: [-150, 110], shows: 'sparkle' },
    gleam2: { pivot: [148, 60], shows: 'sparkle', scale: [0.8, 0.8] },
    gleam3: { pivot: [-140, -110], shows: 'sparkle', scale: [0.7, 0.7] },
    gleam4: { pivot: [130, -130], shows: 'sparkle', scale: [0.9, 0.9] },
  },
  animations: {
    light2: {
      seconds: SECONDS,
      bones: {
        rays: {
          angle: [
            [0, 0],
            [SECONDS, 30, (part) => part],
          ],
          scaleX: swing(SECONDS, 1, 1.08, 3),
          scaleY: swing(SECONDS, 1, 1.08, 3),
        },
        gleam1: twinkle(0),
        gleam2: twinkle(0.4),
        gleam3: twinkle(0.8),
        gleam4: twinkle(1.1),
      },
    },
  },
});
