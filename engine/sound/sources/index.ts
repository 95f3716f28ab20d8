import type { Chance } from '../chance';
import type { Instrument } from '../recipe';
import { bell } from './bell';
import { noise } from './noise';
import { pluck } from './pluck';
import type { Source } from './source';
import { tone } from './tone';
import { voice } from './voice';

export type { Source };

export function sourceOf(instrument: Instrument, chance: Chance): Source {
  if ('tone' in instrument) return tone(instrument);
  if ('noise' in instrument) return noise(instrument, chance);
  if ('bell' in instrument) return bell(instrument);
  if ('pluck' in instrument) return pluck(instrument, chance);
  return voice(instrument, chance);
}
