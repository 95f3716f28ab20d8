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
  burst: 24,
  duration: 0,
  life: [0.4, 0.8],
  speed: [160, 460],
  spread: 180,
  drag: 0.8,
  size: [0.4, 0.9],
  scale: [0.4, 1, 0],
  spin: [-120, 120],
  tint: [0xffe27a, 0xffffff, 0xffc93c],
};

/** Drops run down the window pane. */
export const rain: Emission = {
  shows: 'drop',
  rate: 5,
  life: [2, 2.6],
  speed: [40, 90],
  angle: 270,
  gravity: 40,
  area: [400, 60],
  size: [0.25, 0.5],
  opacity: [0, 0.55, 0.55, 0],
};
