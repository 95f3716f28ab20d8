import {
  forever,
  node,
  part,
  Particles,
  picture,
  sineInOut,
  to,
  type Emission,
  type NodeOptions,
  type NodeSpec,
  type Place,
} from '../../../engine';
import type { VesselSize } from '../../../art/kitchen/sizes';
import { Lively } from '../../core/widgets/lively';
import { NearView } from './near-view';

interface SlipOptions extends NodeOptions {
  shows: string;
  /** Where it is read. */
  near: Place;
}

/** An order or a recipe on the wall, held by a pin: small, but legible, and near after a tap. */
export const slip = (name: string, { near: [x, y], ...options }: SlipOptions, says: readonly NodeSpec[]): NodeSpec =>
  picture(name, { ...options, with: [part(NearView, { level: '#root', near: { x, y } })] }, says);

/** Where a spoon goes round in a vessel, above all that is in there: streaks of the one in the other turn with it. */
export const stirring = (name: string, { inside }: VesselSize, shows: string, fills = 0.86): NodeSpec => {
  const [a, b] = inside.half;
  const streaks = picture(shows, { size: [a * 2 * fills, a * 2 * fills] });
  return node(name, { at: inside.at, size: [a * 2, b * 2 + 40] }, [node('swirl', { scale: [1, b / a], hidden: true }, [streaks])]);
};

/** An induction stove: the pictures `stoves`, and `heat` turns it on. It is as large as its switch, for nobody taps the rest of it. */
export const stove = ([x, y]: Place): NodeSpec =>
  node('电磁炉', { at: [x, y - 44], size: [150, 100] }, [
    picture('stove', { at: [0, 44] }),
    picture('heat', { at: [0, 74], hidden: true }),
    picture('off', { shows: 'stoveOff' }),
    picture('on', { shows: 'stoveOn', hidden: true }),
  ]);

const steam: Emission = {
  shows: 'mist',
  rate: 12,
  life: [1, 1.7],
  speed: [50, 110],
  spread: 20,
  area: [260, 20],
  size: [0.6, 1.1],
  scale: [0.4, 1.6],
  opacity: [0, 0.8, 0],
};

interface SteamOptions extends NodeOptions {
  name?: string;
}

/** What rises from a hot pot or bowl, or in `own` ways from something larger or smaller. It needs the picture "mist". */
export const steaming = (at: Place, { name = 'reqi', ...options }: SteamOptions = {}, own: Partial<Emission> = {}): NodeSpec =>
  node(name, { at, ...options, with: [part(Particles, { emits: { ...steam, ...own } })] });

const sparks: Emission = {
  shows: 'ember',
  rate: 9,
  life: [0.7, 1.4],
  speed: [90, 190],
  spread: 16,
  area: [240, 20],
  size: [0.3, 0.9],
  opacity: [0, 1, 0],
};
/** No two tongues lick at the same pace. */
const licks = (index: number) => {
  const seconds = 0.13 + ((index * 7) % 5) * 0.02;
  return forever(to(seconds, { scaleY: 1.14, angle: 4 }, sineInOut), to(seconds * 1.3, { scaleY: 0.88, angle: -4 }, sineInOut));
};

/** A fire of `wide` units that burns from its place upwards: over logs, under a pot. It needs the pictures `fires`. */
export const fire = (name: string, { wide = 300, ...options }: NodeOptions & { wide?: number }): NodeSpec =>
  node(name, options, [
    picture('fireGlow', { at: [0, 30], size: [wide * 1.7, wide * 0.8] }),
    ...Array.from({ length: 5 }, (_, index) => {
      const [aside, size] = [(index - 2) / 4, 1 - Math.abs(index - 2) * 0.16];
      return node('tongue', { at: [aside * wide * 0.8, -8], scale: (size * wide) / 300 }, [
        picture('flame', { anchor: [0.5, 0.03], with: [part(Lively, { does: licks(index) })] }),
      ]);
    }),
    node('sparks', { at: [0, 40], with: [part(Particles, { emits: sparks })] }),
  ]);
