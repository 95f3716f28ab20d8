import type { Chance } from '../chance';
import { Filter } from '../filter';
import { RATE } from '../rate';
import type { Noise } from '../recipe';
import type { Source } from './source';

export function noise({ noise: side, narrow = 1, grit }: Noise, chance: Chance): Source {
  const filter = new Filter(side === 'band' ? 1 / narrow : 1.4);
  const grains = grit ? grainsOf(grit, chance) : null;
  return (hz) => {
    filter.tune(hz);
    const high = filter.pass(grains ? chance.next() * grains() : chance.next());
    return side === 'high' ? high : side === 'low' ? filter.low : filter.band;
  };
}

/** Grains of chance size that follow one another: mostly fine ones, now and then a coarse one. */
function grainsOf(perSecond: number, chance: Chance): () => number {
  const step = perSecond / RATE;
  let size = 0;
  let next = 0;
  let passed = 1;
  return () => {
    passed += step;
    if (passed >= 1) {
      passed -= 1;
      size = next;
      next = 1.7 * Math.abs(chance.next()) ** 1.5;
    }
    return size + (next - size) * passed;
  };
}
