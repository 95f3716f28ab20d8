import { Filter } from '../filter';
import { RATE } from '../rate';
import type { Tone } from '../recipe';
import type { Source } from './source';

const WAVES = {
  sine: (turn: number) => Math.sin(2 * Math.PI * turn),
  triangle: (turn: number) => 4 * Math.abs(turn - 0.5) - 1,
  buzz: (turn: number, step: number) => 2 * turn - 1 - corner(turn, step),
};

/** Rounds the jump of a saw wave, which would otherwise ring with false pitches. */
function corner(turn: number, step: number): number {
  if (turn < step) return -((turn / step - 1) ** 2);
  if (turn > 1 - step) return ((turn - 1) / step + 1) ** 2;
  return 0;
}

export function tone({ tone: shape, dull }: Tone): Source {
  const wave = WAVES[shape];
  const filter = dull ? new Filter(1.4) : null;
  filter?.tune(dull!);
  let turn = 0;
  return (hz) => {
    const step = hz / RATE;
    turn = (turn + step) % 1;
    const sample = wave(turn, step);
    if (!filter) return sample;
    filter.pass(sample);
    return filter.low;
  };
}
