import type { Emission } from '../../../engine';

/** Notes from whoever sings: a level that has it ships `note`. */
export const song: Emission = {
  shows: 'note',
  rate: 4,
  life: [1, 1.6],
  speed: [90, 170],
  angle: 120,
  spread: 34,
  gravity: -30,
  size: [0.7, 1.2],
  scale: [0.3, 1, 1],
  opacity: [1, 1, 0],
  turn: [-16, 16],
  spin: [-40, 40],
  tint: [0xffffff, 0xffd0a8, 0xc8f0ff],
};
