import { over } from '../../../../art/dirt';
import { lint } from '../../../../art/dirt/lint';
import { plain } from '../../../../art/near';
import type { Picture, Pictures } from '../../../../art/picture';
import { bar, many, oval, range, stroke } from '../../../../art/shapes';
import { down, gloss, glow, inside, lit, paint, relief } from '../../../../art/style';
import { nearSensor, nearWheel } from '../sizes';

const thin = (picture: Picture): Picture => ({ ...picture, density: 0.5 });
const [width, height] = nearWheel;
const gap = `M10 ${width / 2}A${width / 2 - 10} ${width / 2 - 10} 0 0 1 ${width - 10} ${width / 2}V${height - width / 2}A${width / 2 - 10} ${width / 2 - 10} 0 0 1 10 ${height - width / 2}Z`;
/** A hill with terraces, and a ditch around it. */
const terraces = many(range(13), (index) => {
  const y = 14 + index * 43;
  const bend = (index - 6) * 3;
  return `<g ${relief({ depth: 5, light: '#ffd9d0 0.8', dark: '#8a2a3a 0.5' })}><path d="M44 ${y}Q${width / 2} ${y + bend} ${width - 44} ${y}V${y + 24}Q${width / 2} ${y + 24 + bend} 44 ` +
    `${y + 24}Z" fill="#ff8f86"/></g>`;
});
const hill = paint(width, height, `<g ${relief({ depth: 9, light: '#4a3a6a 0.55', dark: '#ffffff 0.9' })}><path d="${gap}" fill="#4a3a62"/></g>` +
  inside(gap, `<rect x="40" width="${width - 80}" height="${height}" fill="#d9564f"/>${terraces}` +
  `<rect width="${width}" height="${height}" fill="${down('#2e1a38 0.75', '#2e1a38 0', '#ffffff 0.16', '#2e1a38 0', '#2e1a38 0.75')}"/>`), 0.9);
const ditch = paint(width, height, `<path d="${gap}" fill="#fff"/>`);

const [size] = nearSensor;
const half = size / 2;
const well = (r: number, fill: string): string => oval(half, half, r, r, fill);
/** A red sun at the bottom of a crater. */
const crater = paint(size, size, `<g ${relief({ depth: 10, light: '#4a3a6a 0.55', dark: '#ffffff 0.9' })}>${well(250, lit('#cfc4de', '#a89cbe', '#7a6890'))}</g>` +
  `${well(214, down('#2a1f3a', '#4a3a62'))}<g ${relief({ depth: 7 })}>${bar(half - 130, half - 96, 260, 192, 40, '#5b4574')}</g>${well(84, '#2a1f3a')}` +
    `${well(74, lit('#ffd0c4', '#f2485c', '#8a1a3a'))}` +
  `${well(170, glow('#ff6a6a 0.5', '#ff6a6a 0.2', '#ff6a6a 0'))}${gloss(half - 26, half - 30, 20, 13)}${many(range(8), (index) => {
    const turn = (index * Math.PI) / 4;
    return stroke(`M${half + Math.cos(turn) * 184} ${half + Math.sin(turn) * 184}L${half + Math.cos(turn) * 204} ${half + Math.sin(turn) * 204}`, 10, '#8f82a8');
  })}`, 0.9);
const bottom = paint(size, size, well(212, '#fff'));

const { blueLint, greyLint, catLint, crumb, sesame } = lint;

export const nearPictures: Pictures = {
  land: plain(['#ffffff', '#f5f5f5', '#dedede', '#cacaca'], { half: [270, 400], hue: '#9a9a9a' }),
  hill, crater, blueLint: blueLint!, greyLint: greyLint!, catLint: catLint!, crumb: crumb!, sesame: sesame!,
  hillDust: thin(over(ditch, { kind: 'dust', colour: '#cbbfae', covers: 0.5, seed: 5, size: 0.9 }, { kind: 'crumbs', colour: '#f3dcae', covers: 0.2, seed: 8 })),
  craterDust: thin(over(bottom, { kind: 'dust', colour: '#cbbfae', covers: 0.5, seed: 3, size: 0.9 })),
  craterFilm: thin(over(bottom, { kind: 'grease', colour: '#d9b45a', covers: 0.3, seed: 7, size: 0.9 })),
};
