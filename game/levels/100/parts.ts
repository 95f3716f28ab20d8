import type { Place } from '../../../engine';
import type { Fitting } from '../../gameform/machine/fittings';
import { sizes } from './sizes';

/** Of its size on the workbench. */
const inHood = ([width, height]: Place, share: number): Place => [width * share, height * share];
const window: Place = [0, -22];

/** From the motor to the front. */
const parts: readonly Fitting[] = [
  { name: '冷凝板', shows: 'plate', at: window, size: inHood(sizes.plate, 0.73), dirt: 'plateGrease', waits: [-478, 168], small: 0.74 },
  {
    name: '风机叶轮',
    shows: 'impeller',
    at: [0, -24],
    size: inHood(sizes.impeller, 0.47),
    dirt: 'impellerGrease',
    waits: [420, 22],
    small: 0.9,
    after: ['冷凝板'],
  },
  {
    name: '滤网',
    shows: 'filter',
    at: window,
    size: inHood(sizes.filter, 0.76),
    dirt: 'filterGrease',
    waits: [470, 180],
    small: 0.74,
    after: ['风机叶轮'],
  },
  { name: '油杯', shows: 'cup', at: [0, -204], size: inHood(sizes.cup, 0.42), dirt: 'cupGrease', waits: [566, 12] },
  {
    name: '外壳',
    shows: 'shell',
    at: [0, 2],
    size: inHood(sizes.shell, 0.9),
    dirt: 'shellGrease',
    waits: [-478, 8],
    small: 0.56,
    after: ['滤网'],
  },
  {
    name: '面板',
    shows: 'controls',
    at: [0, -143],
    size: inHood(sizes.controls, 0.62),
    dirt: 'controlsGrease',
    waits: [480, -112],
    small: 0.8,
  },
];

/** Wherever they are pulled, they fly off over the duct. */
export const fittings: readonly Fitting[] = parts.map((one) => ({ ...one, off: { goes: 'up' } }));
