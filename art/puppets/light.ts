import { puppet, type Tracks } from '../../engine/armature/puppet';
import { swing } from './motion';

const SECONDS = 4;
const WARM = 0xffe6a0;

const pulse = (size: number, faintest: number): Tracks => ({
  scaleX: swing(SECONDS, 1, size, 2),
  scaleY: swing(SECONDS, 1, size, 2),
  opacity: swing(SECONDS, faintest, 1, 2),
});

const twinkle = (late: number): Tracks => {
  const gleam = swing(SECONDS, 0, 1, 2, late);
  return { scaleX: gleam, scaleY: gleam, opacity: gleam, angle: swing(SECONDS, -20, 20, 1, late) };
};

/** A lamp that goes on over a tidy desk; its light is 500 units wide. */
export const light = puppet({
  bones: {
    shine: { pivot: [0, 0], shows: 'glow', scale: [3.2, 3.2], color: WARM },
    core: { pivot: [0, 0], shows: 'glow', scale: [1.5, 1.5] },
    gleam1: { pivot: [-120, 60], shows: 'sparkle' },
    gleam2: { pivot: [95, 110], shows: 'sparkle', scale: [0.7, 0.7] },
    gleam3: { pivot: [140, -40], shows: 'sparkle', scale: [0.85, 0.85] },
  },
  animations: {
    light: { seconds: SECONDS, bones: { shine: pulse(1.08, 0.7), core: pulse(1.15, 0.5), gleam1: twinkle(0), gleam2: twinkle(0.7), gleam3: twinkle(1.3) } },
  },
});
