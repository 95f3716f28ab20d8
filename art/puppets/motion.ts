import { sineInOut } from '../../engine/actions/easing';
import type { Key } from '../../engine/armature/puppet';

/** To and fro, `beats` times in an animation of `seconds`, without a seam where it begins again. */
export const swing = (seconds: number, from: number, to: number, beats = 1, late = 0): Key[] => {
  const half = seconds / beats / 2;
  return Array.from({ length: beats * 2 + 3 }, (_, index) => [(index - 2) * half + late, index % 2 ? to : from, sineInOut]);
};

export const still = (value: number): Key[] => [[0, value]];

/** An ear that hears something. */
export const twitch = (at: number, angle: number): Key[] => [[at, 0], [at + 0.07, angle], [at + 0.16, -angle / 3], [at + 0.26, angle / 2], [at + 0.4, 0]];

/** Up against the ground's pull, and back down with it. */
export const rising = (part: number): number => 1 - (1 - part) ** 2;
export const falling = (part: number): number => part * part;
