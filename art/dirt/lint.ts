import { dice } from '../dice';
import type { Picture, Pictures } from '../picture';
import { many, oval, range, stroke } from '../shapes';
import { centred, gloss, lit, relief } from '../style';

/** From so near, lint is a bush, and a crumb a boulder. */
const bush = (seed: number, hues: readonly string[]): Picture => {
  const roll = dice(seed);
  const hair = (index: number): string => {
    const turn = roll(0, Math.PI * 2);
    const [x, y] = [Math.cos(turn) * roll(40, 66), Math.sin(turn) * roll(34, 56)];
    return stroke(`M${(-x * 0.5).toFixed(0)} ${(-y * 0.5).toFixed(0)}C${roll(-50, 50).toFixed(0)} ${roll(-44, 44).toFixed(0)} ${roll(-50, 50).toFixed(0)} ${roll(-44, 44).toFixed(0)} ` +
      `${x.toFixed(0)} ${y.toFixed(0)}`, roll(2.5, 4.5), hues[index % hues.length]!);
  };
  return centred([150, 132], `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#3a2a4a 0.4' })}>` +
    `${many(range(7), () => oval(roll(-26, 26), roll(-20, 20), roll(18, 32), roll(16, 28), hues[0]!))}</g>${many(range(32), hair)}`);
};
const crumb = centred([120, 104], `<g ${relief({ depth: 6, light: '#fff3dc 0.8', dark: '#5a2a10 0.45' })}>` +
  `<path d="M-48 -8L-26 -40L16 -44L48 -18L44 24L12 44L-30 38Z" stroke-linejoin="round" stroke="#d99a55" stroke-width="8" fill="${lit('#ffdca0', '#d99a55', '#a8682c')}"/></g>` +
  `${many([[-18, -12, 7], [14, -20, 5], [22, 10, 8], [-8, 18, 6]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.8, '#a8682c', 'opacity=".5"'))}`);
const sesame = centred([96, 70], `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#8a5a2a 0.4' })}><path d="M-42 0C-30 -32 20 -32 42 -6C30 28 -24 32 -42 0Z" fill="` +
  `${lit('#fffaf0', '#f3e2c0', '#d9b98a')}"/></g>${gloss(-8, -12, 14, 5)}`);

/** What one finds in small things, from very near. */
export const lint: Pictures = {
  blueLint: bush(3, ['#8fa6d8', '#6a82bc', '#b9c9ee']),
  greyLint: bush(5, ['#bdb2c4', '#9488a0', '#ddd4e2']),
  catLint: bush(8, ['#f2a055', '#d9742f', '#ffd49a']),
  crumb,
  sesame,
};
