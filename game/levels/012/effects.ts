import { part, Particles, prefab, type Emission, type Prefab } from '../../../engine';
import { levelEf } from '../../gameform/effects/level-ef';

const effect = (name: string, emits: Emission): Prefab => prefab(name, levelEf, {}, [], { with: [part(Particles, { emits })] });

/** Horn dust flies off the disc. */
export const ef_shalunji = effect('ef_shalunji', {
  shows: ['dust', 'dust', 'sparkle'],
  rate: 34,
  life: [0.35, 0.7],
  speed: [140, 320],
  angle: 110,
  spread: 60,
  gravity: 500,
  area: [50, 40],
  size: [0.15, 0.4],
  opacity: [0.9, 0.7, 0],
  tint: [0xf3e2c4, 0xd9c3a4, 0xffffff],
});

/** Peels of horn fall from the knife. */
export const ef_zhijia = effect('ef_zhijia', {
  shows: 'peel',
  rate: 16,
  life: [0.6, 1],
  speed: [80, 240],
  angle: 90,
  spread: 70,
  gravity: 900,
  area: [40, 20],
  size: [0.6, 1.1],
  turn: [0, 360],
  spin: [-300, 300],
  opacity: [1, 1, 0],
  space: 'world',
});
