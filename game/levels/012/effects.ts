import { particleEffect } from '../../gameform/effects/particle-effect';

/** Horn dust flies off the disc. */
export const ef_shalunji = particleEffect('ef_shalunji', {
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
export const ef_zhijia = particleEffect('ef_zhijia', {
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
