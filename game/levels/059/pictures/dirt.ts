import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { inside, lit, paint, through } from '../../../../art/style';
import { dirtFor } from '../../../../art/dirt';
import { many, oval, range, stroke } from '../../../../art/shapes';
import { body, coat, disc } from '../sizes';
import { frontWires, petals, rearWires, rim, standing } from './fan';

const middle = disc / 2;
const whole = [disc, disc] as const;
const round = `M${middle - 195} ${middle}a195 195 0 1 0 390 0a195 195 0 1 0 -390 0Z`;

/** Crusts are a little thicker than the wires that they sit on. */
const wire = (d: string): string => stroke(d, 13, '#ffffff') + stroke(rim, 21, '#ffffff');
const rusted = (stencil: string, covers: number, seed: number): Picture =>
  paint(disc, disc, through(stencil, dirtFor(whole, { kind: 'rust', covers, seed, size: 0.8 })), 0.52);

const web = place(emoji('spider-web', 170), 0, 0);
const cobwebs = paint(disc, disc,
  inside(round, dirtFor(whole, { kind: 'dust', colour: '#a89b8e', covers: 0.6, seed: 9 })) +
    `<g transform="translate(30 34)">${web}</g><g transform="translate(372 210) scale(-0.9 0.9)">${web}</g>`, 0.7);

/** The neck of a fan is thin: what lies on it follows its outline. */
const onBody = (markup: string): string => {
  const [left, top] = [(body[0] - coat.size[0]) / 2, body[1] / 2 - coat.at[1] - coat.size[1] / 2];
  return `<g transform="translate(${-left} ${-top})">${inside(standing, markup)}</g>`;
};
const covered = (markup: string, density: number): Picture => paint(coat.size[0], coat.size[1], onBody(markup), density);

/** White, so that the scene can give it the colour of what is sprayed. */
const bubbles = (width: number, height: number): string =>
  `<rect width="${width}" height="${height}" fill="#ffffff" opacity=".62"/>` +
  many(range(Math.round((width * height) / 1300)), (index) => {
    const [x, y] = [Math.abs(Math.sin(index * 12.9898) * 43758.5) % width, Math.abs(Math.sin(index * 78.233) * 12543.7) % height];
    const radius = 7 + (index % 5) * 4;
    return oval(Math.round(x), Math.round(y), radius, radius, lit('#ffffff', '#f4f4f4', '#bcbcbc'));
  });

export const dirtPictures: Pictures = {
  cobwebs,
  grilleRust: rusted(wire(frontWires), 0.66, 11),
  cageRust: rusted(wire(rearWires), 0.62, 23),
  bladesRust: rusted(petals, 0.42, 31),
  bladesGrime: paint(disc, disc, through(petals, dirtFor(whole, { kind: 'grease', colour: '#957648', covers: 0.5, seed: 12 })), 0.5),
  discFoam: paint(disc, disc, inside(round, bubbles(disc, disc)), 0.4),
  bladesFoam: paint(disc, disc, through(petals, bubbles(disc, disc)), 0.4),
  bodyRust: covered(dirtFor(body, { kind: 'rust', covers: 0.4, seed: 5 }), 0.7),
  bodyGrime: covered(dirtFor(body, { kind: 'grease', colour: '#957648', covers: 0.5, seed: 21 }), 0.6),
  bodyFoam: covered(bubbles(...body), 0.5),
};
