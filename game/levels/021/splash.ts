import type { Emission } from '../../../engine';

/** Wet paint under a finger; its colour is given each time. */
export const splash = {
  shows: ['blot1', 'blot2'],
  burst: 16,
  rate: 0,
  duration: 0,
  life: [0.35, 0.7],
  speed: [160, 520],
  spread: 180,
  gravity: 900,
  drag: 0.4,
  size: [0.3, 0.95],
  scale: [1, 0.9, 0.4],
  opacity: [1, 1, 0],
  turn: [0, 360],
  spin: [-200, 200],
} satisfies Emission;
