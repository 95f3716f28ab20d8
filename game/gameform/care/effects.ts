import type { Emission, Prefab } from '../../../engine';
import { particleEffect } from '../effects/particle-effect';

/** Locks of hair fly off the shaver. */
export const flyingHair = (name: string, tint?: Emission['tint']): Prefab =>
  particleEffect(name, {
    shows: 'tuft',
    rate: 30,
    life: [0.6, 1],
    speed: [120, 330],
    angle: 90,
    spread: 85,
    gravity: 900,
    area: [60, 30],
    size: [0.5, 1.1],
    turn: [0, 360],
    spin: [-300, 300],
    opacity: [1, 1, 0],
    space: 'world',
    tint,
  });

/** Shampoo bubbles up around the spout. */
export const shampooBubbles = (name: string): Prefab =>
  particleEffect(name, {
    shows: ['bubble1', 'bubble2', 'bubble3', 'foam'],
    rate: 26,
    life: [0.5, 1],
    speed: [60, 190],
    angle: 90,
    spread: 180,
    drag: 0.6,
    area: [70, 50],
    size: [0.25, 0.6],
    scale: [0.3, 1, 1],
    opacity: [1, 0.9, 0],
  });
