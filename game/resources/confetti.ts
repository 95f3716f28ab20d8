import type { Emission } from '../../engine';

/** Paper in all colours; where, how much and how fast it flies is for each party to say. */
export const paper = {
  shows: ['confetti-strip', 'confetti-dot', 'confetti-curl', 'confetti-star'],
  size: [0.75, 1.45],
  turn: [0, 360],
  spin: [-320, 320],
  opacity: [1, 1, 1, 0],
  tint: [0xf2675c, 0xffc93c, 0x3aa9ae, 0xff9d7e, 0xa98bf0, 0x8fcf7a],
} satisfies Partial<Emission>;
