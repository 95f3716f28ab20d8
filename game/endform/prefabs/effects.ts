import type { Emission } from '../../../engine';
import { paper } from '../../resources/confetti';

/** Rains over the whole screen for a moment. */
export const confetti: Emission = {
  ...paper,
  burst: 40,
  rate: 34,
  duration: 2.4,
  life: [2.4, 3.6],
  speed: [60, 320],
  angle: 270,
  spread: 70,
  gravity: 150,
  drag: 0.35,
  area: [1500, 60],
  max: 130,
};

/** Bursts out of a star that lights up. */
export const starBurst: Emission = {
  shows: ['sparkle', 'confetti-star'],
  burst: 14,
  duration: 0,
  life: [0.4, 0.8],
  speed: [140, 340],
  spread: 180,
  drag: 0.8,
  size: [0.4, 0.9],
  scale: [0.4, 1, 0],
  spin: [-120, 120],
  tint: [0xffe27a, 0xffffff, 0xffc93c],
};

/** Falls from the small cloud over a sad cat. */
export const rain: Emission = {
  shows: 'drop',
  rate: 7,
  life: 0.8,
  speed: [160, 200],
  angle: 270,
  gravity: 260,
  area: [130, 6],
  size: [0.35, 0.55],
  opacity: [0, 0.8, 0.8, 0],
};
