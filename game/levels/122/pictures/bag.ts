import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { centred, gloss, inside, lit, mirrored, relief } from '../../../../art/style';
import { size } from '../rocks';

const [width, height] = size;

const body = mirrored([0, -64], [70, -66, 120, -64, 152, -54], [172, -46, 182, 0, 192, 90], [200, 160, 204, 186, 196, 204], [188, 222, 120, 224, 0, 224]);
const flap = mirrored([0, -72], [80, -74, 136, -72, 164, -60], [182, -50, 180, 0, 178, 30], [172, 74, 96, 92, 0, 96]);
const leather = lit('#ff9db4', '#ee4f7e', '#c22a5e');
const soft = relief({ depth: 7, light: '#ffffff 0.6', dark: '#6a0f34 0.45' });
const gold = lit('#fff3b0', '#f9c84a', '#d98a2b');
const metal = relief({ depth: 3, light: '#ffffff 0.9', dark: '#8a4a10 0.55' });

const quilted = (d: string): string => inside(d, many(range(17), (index) => {
  const x = -420 + index * 52;
  return stroke(`M${x} -90l330 330M${-x} -90l-330 330`, 5, '#a81d4e', 'opacity=".38"') + stroke(`M${x + 4} -92l330 330M${-x + 4} -92l-330 330`, 2, '#ffd0dc', 'opacity=".5"');
}));

/** A cat's head, which is turned to open it. */
const clasp = `<g ${metal}>${shape('M-34 88C-38 62 -36 46 -32 44C-28 42 -18 52 -14 56C-6 53 6 53 14 56C18 52 28 42 32 44C36 46 38 62 34 88C30 108 -30 108 -34 88Z', gold)}</g>` +
  `${both(oval(13, 77, 4, 5.5, '#8a4a10'))}${shape('M-5 88H5L0 94Z', '#8a4a10')}`;

const handle = `<g ${soft}>${stroke('M-118 -60C-124 -262 124 -262 118 -60', 25, '#e0447a')}</g>${stroke('M-119 -72C-118 -246 118 -246 119 -72', 3, '#ffd0dc', 'stroke-dasharray="10 9"')}` +
  both(`<g ${metal}><circle cx="118" cy="-58" r="19" fill="none" stroke="#f7b733" stroke-width="10"/></g>`);

const drawn = `${handle}<g ${soft}>${shape(body, leather)}</g>${quilted(body)}<g ${soft}>${shape(flap, leather)}</g>${quilted(flap)}` +
  `<path d="${flap}" transform="translate(0 1) scale(.94 .92)" fill="none" stroke="#ffe39a" stroke-width="3.5" stroke-dasharray="11 8" stroke-linecap="round"/>${clasp}` +
    `${gloss(-104, -36, 46, 9, { turn: -6 })}${gloss(-150, 130, 9, 44, { turn: 3, opacity: 0.5 })}`;
const bag = centred(size, drawn, 1.2);
/** The clasp, and the top of the handle: what one knows it by. */
const eyes = [[330, 310, 74, 62], [330, 50, 130, 50]] as const;
const thin = (picture: Picture): Picture => ({ ...picture, density: 0.55 });

export const bagPictures: Pictures = {
  bag,
  sand: thin(over(bag, { kind: 'dust', colour: '#e2bf8c', covers: 0.6, seed: 4, spares: eyes }, { kind: 'crumbs', colour: '#c9a070', covers: 0.35, seed: 2, size: 0.8, spares: eyes })),
  grime: thin(over(bag, { kind: 'haze', colour: '#b8a08a', covers: 0.3 }, { kind: 'mud', colour: '#a8805a', covers: 0.3, seed: 8, size: 0.7, spares: eyes })),
  drops: coat(bag, 'spray', { seed: 3 }),
  foam: coat(bag, 'foam', { seed: 5, size: 0.9 }),
};

export const bagIn = (markup: string): Picture => centred(size, `<g transform="translate(${-width / 2} ${-height / 2})">${place(bag, 0, 0)}</g>${markup}`);
