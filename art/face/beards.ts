import { blur, inside, type Point } from '../style';
import { both, many, range, shape, stroke } from '../shapes';
import { combed, lock, type HairColour } from './strands';

/** Scattered, as hair grows. */
export const stray = (index: number, step: number): number => (Math.sin(index * step) * 43758.5) % 1;

/** Where it grows: from the sideburns over the cheeks to the throat. */
const grown = 'M-214 -10L-184 40C-150 96 -96 122 -44 118C-20 116 20 116 44 118C96 122 150 96 184 40L214 -10V240H-214Z';
const dots = range(620).map((index) => [Math.round(stray(index, 12.9898) * 200), Math.round(110 + stray(index, 78.233) * 118)] as const);

const moustache = (colour: HairColour): string => both(lock([[5, 127], [-26, 120], [-60, 130], [-92, 150]], [20, 32, 30, 16], colour, 3));

/** From the ears around the mouth to the chin, with round tips below. */
const full = (colour: HairColour, length: number): string => {
  const tips = many([-4, 4, -3, 3, -2, 2, -1, 1, 0], (n) => {
    const x = n * 38;
    const reach = length * (1 - (n / 5.4) ** 2);
    const from = 198 - n * n * 5;
    return lock([[x, from], [x * 1.04, from + 24], [x * 0.94, 232 + reach * 0.5 - n * n * 6], [x * 0.86 + 6, 240 + reach - n * n * 6]], [44, 64, 54, 34], colour, 4);
  });
  const side: readonly Point[][] = [[[-207, 0], [-212, 90], [-184, 176], [-112, 226]], [[-192, 30], [-150, 106], [-92, 142], [-70, 200]]];
  return tips + both(combed(side, colour, { strands: 5, shine: [0.3, 0.6], depth: 4 }));
};

export const beards = {
  stubble: ([, , dark], face) => inside(face, `<g ${blur(9)}>${shape(grown, dark, 'opacity=".22"')}</g>` +
    inside(grown, stroke(dots.map(([x, y]) => `M${x} ${y}l${x > 0 ? 1.5 : -1.5} 5`).join(''), 2.2, dark, 'opacity=".38"'))),
  moustache,
  goatee: (colour) => moustache(colour) + many([-1, 1, 0], (n) => lock([[n * 20, 196], [n * 26, 222], [n * 18, 250], [n * 8 + 4, 266]], [26, 40, 36, 18], colour, 3)),
  short: (colour) => full(colour, 14) + moustache(colour),
  long: (colour) => full(colour, 150) + moustache(colour),
} satisfies Record<string, (colour: HairColour, face: string) => string>;
