import type { Pictures } from './picture';
import { glow, gloss, gradient, lit, paint } from './style';
import { many, oval } from './shapes';

export type Ball = readonly [x: number, y: number, radius: number];

/** White, so that a tint makes any soap of it. Light lies on each ball from the same side: puffs are never turned. */
const ballFill = lit('#ffffff', '#ffffff', '#f3faff', '#d6ebf7', '#b4d8ec');
const below = glow('#5f97bd 0.55', '#5f97bd 0.45', '#5f97bd 0');
const clear = gradient(['#ffffff 0.95', '#ffffff 0.25', '#bfe2f5 0.5'], { to: [0.8, 1] });

/** The last ones lie on top, each with a breath of shade on what is under it. */
export const balls = (places: readonly Ball[]): string =>
  many(places, ([x, y, r]) => oval(x + r * 0.08, y + r * 0.16, r * 1.14, r * 1.14, below) + `<circle cx="${x}" cy="${y}" r="${r}" fill="${ballFill}"/>`);

/** Air that is caught in the foam. */
const bubbles = (places: readonly Ball[]): string =>
  many(places, ([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${clear}" stroke="#9fcfe8" stroke-width=".8" stroke-opacity=".7"/>` +
    `${gloss(x - r * 0.35, y - r * 0.4, r * 0.3, r * 0.2, { opacity: 1 })}`);

const bubbleSkin = (size: number): string => {
  const rim = glow('#ffffff 0.05', '#e8f8ff 0.12', '#bfe9ff 0.35', '#e2c6ff 0.75', '#ffffff 0.95');
  return `<circle cx="${size}" cy="${size}" r="${size - 1}" fill="${rim}"/>` +
    `${gloss(size * 0.62, size * 0.56, size * 0.26, size * 0.15, { turn: -42, opacity: 1 })}${oval(size * 1.42, size * 1.5, size * 0.1, size * 0.07, '#fff', 'opacity=".8"')}`;
};

/** What rubbing leaves behind, and what flies off. */
export const foam: Pictures = {
  foam: paint(140, 112, balls([[104, 44, 22], [32, 50, 22], [66, 36, 27], [114, 70, 17], [24, 74, 15], [88, 68, 30], [50, 70, 32], [74, 96, 9]]) + bubbles([[96, 48, 6], [30, 84, 5]]), 1.5),
  foamLow: paint(128, 86, balls([[28, 40, 20], [94, 32, 20], [60, 32, 25], [108, 54, 14], [80, 54, 23], [40, 56, 22], [16, 60, 9]]) + bubbles([[64, 46, 6], [100, 70, 4]]), 1.5),
  foamSmall: paint(84, 76, balls([[54, 28, 19], [26, 36, 18], [58, 50, 18], [36, 50, 21], [66, 66, 6]]) + bubbles([[46, 32, 5]]), 1.5),
  bubble1: paint(80, 80, bubbleSkin(40)),
  bubble2: paint(52, 52, bubbleSkin(26)),
  bubble3: paint(30, 30, bubbleSkin(15)),
};
