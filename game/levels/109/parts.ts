import { picture } from '../../../engine';
import type { Fitting } from '../../gameform/machine/fittings';
import { pipeAt, PIPES, sizes } from './sizes';

const off = { by: 'either', goes: 'left' } as const;

const pipes = Array.from({ length: PIPES }, (_, index): Fitting => ({
  name: '水管斜',
  shows: 'pipe',
  at: pipeAt(index),
  size: sizes.pipe,
  off,
  dirt: 'pipeDirt',
  waits: [348 + index * 35, -130],
  small: 0.74,
  after: ['水箱'],
  holds: [picture('heat', { hidden: true })],
}));

/** From the wall to the sun. */
export const stand: Fitting = { name: '支架', shows: 'stand', at: [0, -40], size: sizes.stand, off, dirt: 'standDirt', waits: [0, 0] };
export const fittings: readonly Fitting[] = [
  { name: '水箱', shows: 'tank', at: [0, 168], size: sizes.tank, off, dirt: 'tankDirt', waits: [474, 110], small: 0.42 },
  ...pipes,
];
