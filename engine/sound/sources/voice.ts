import type { Chance } from '../chance';
import { Filter } from '../filter';
import type { Voice } from '../recipe';
import type { Source } from './source';
import { tone } from './tone';

/** What the mouth lets through: three pitches in hertz, and how wide it is open. */
type Mouth = readonly [number, number, number, number];

/** A small animal's throat is short, so everything lies higher than a person's. */
const MOUTHS: Record<string, Mouth> = {
  m: [450, 1400, 3200, 0.12],
  r: [520, 1250, 2800, 0.25],
  i: [750, 3000, 4200, 0.45],
  e: [1000, 2600, 4000, 0.7],
  a: [1500, 2300, 3900, 1],
  o: [1050, 1700, 3500, 0.7],
  u: [650, 1250, 3200, 0.35],
};

const MOUTH_SHARE = [1, 0.7, 0.3];

/** Lips let high tones out more easily than low ones. */
const LIPS = 0.85;

export function voice({ voice: letters, breath = 0.06, throat: size = 1 }: Voice, chance: Chance): Source {
  const mouths = [...letters].map((letter) => MOUTHS[letter]!);
  const throat = tone({ tone: 'buzz', hz: 0, dull: 3500 });
  const filters = MOUTH_SHARE.map(() => new Filter(0.25));
  let shownAt = -1;
  let open = 0;
  let before = 0;
  return (hz, progress) => {
    if (progress !== shownAt) {
      shownAt = progress;
      const place = Math.min(progress, 0.9999) * (mouths.length - 1);
      const from = mouths[Math.floor(place)]!;
      const to = mouths[Math.ceil(place)]!;
      const share = place % 1;
      const between = (part: number) => from[part]! + (to[part]! - from[part]!) * share;
      filters.forEach((filter, i) => filter.tune(between(i) / size));
      open = between(3);
    }
    const air = throat(hz, progress) + breath * chance.next();
    const out = air - LIPS * before;
    before = air;
    let sample = 0;
    for (let i = 0; i < filters.length; i++) {
      const filter = filters[i]!;
      filter.pass(out);
      sample += filter.band * MOUTH_SHARE[i]!;
    }
    return sample * open;
  };
}
