import { picture } from '../../../engine';
import type { Fitting } from '../../gameform/machine/fittings';
import { fans, fansUp, sizes } from './sizes';

/** Each turns before a light that nobody has seen for long. */
const fansWithLights = fans.flatMap((x) => [
  picture('halo', { at: [x, fansUp], hidden: true }),
  picture('风扇', { shows: 'fan', at: [x, fansUp] }),
]);

/** From the board to the front. */
export const fittings: readonly Fitting[] = [
  { name: '卡3moveput', shows: 'pipes', at: [0, 8], size: sizes.pipes, dirt: 'pipesDust', waits: [484, -70], small: 0.48 },
  {
    name: '卡2moveput',
    shows: 'fins',
    at: [8, 6],
    size: sizes.fins,
    dirt: 'finsDust',
    waits: [484, 66],
    small: 0.48,
    after: ['卡3moveput'],
  },
  {
    name: '卡1moveput',
    shows: 'shroud',
    at: [0, 10],
    size: sizes.shroud,
    waits: [484, -226],
    small: 0.46,
    holds: fansWithLights,
    after: ['卡2moveput'],
  },
];
