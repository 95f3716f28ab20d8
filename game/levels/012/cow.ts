import { puppet, type Tracks } from '../../../engine';
import { falling, rising, swing, twitch } from '../../../art/puppets/motion';

const EARS = [84, 90] as const;
/** She lowers her head this far. */
const WAY = 560;

const glad = (seconds: number): Partial<Record<'head' | 'earLeft' | 'earRight' | 'eyes' | 'mouth', Tracks>> => ({
  head: { angle: swing(seconds, -4, 4) },
  earLeft: { angle: swing(seconds, -8, 10, 2) },
  earRight: { angle: swing(seconds, 8, -10, 2) },
  eyes: { shows: [[0, 'cow-eyes-happy']] },
  mouth: { shows: [[0, 'cow-mouth-glad']] },
});

/** She looks in from above, with her neck reaching beyond every screen. */
export const cow = puppet({
  bones: {
    cow: { pivot: [0, 300] },
    neck: { on: 'cow', pivot: [0, 345], shows: 'cow-neck' },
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
    // Beside her hoof, and not quite sure that this goes well.
    idle: {
      seconds: 6,
      bones: {
        cow: { y: swing(6, 0, -9, 2) },
        head: { angle: swing(6, -2, 4) },
        earLeft: { angle: twitch(1.2, 16) },
        earRight: { angle: twitch(3.9, -16) },
      },
    },
    happy: {
      seconds: 1.2,
      times: 1,
      bones: {
        head: { angle: swing(1.2, -5, 5) },
        earLeft: { angle: swing(1.2, -6, 12, 2) },
        earRight: { angle: swing(1.2, 6, -12, 2) },
        eyes: { shows: [[0, 'cow-eyes-happy']] },
        mouth: { shows: [[0, 'cow-mouth-glad']] },
      },
    },
    cross: {
      seconds: 1.2,
      times: 1,
      bones: {
        cow: { y: swing(1.2, 0, 24) },
        head: { angle: swing(1.2, 6, -6, 2) },
        mouth: { shows: [[0, 'cow-mouth-moo']], scaleY: swing(1.2, 0.8, 1.15) },
      },
    },
    sad: { seconds: 2, bones: { head: { angle: swing(2, -7, 7) } } },
    waving: { seconds: 2, bones: glad(2) },
    // What a relief: the next best face is licked.
    licks: {
      seconds: 2,
      times: 1,
      then: 'waving',
      bones: {
        ...glad(2),
        cow: {
          y: [
            [0.55, 0],
            [0.8, -44],
            [1.25, 46],
            [1.6, 0],
          ],
        },
        head: {
          angle: [
            [0.8, 0],
            [1.25, 6],
            [1.7, 0],
          ],
        },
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
