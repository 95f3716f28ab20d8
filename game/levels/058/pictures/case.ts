import { place, type Picture, type Pictures } from '../../../../art/picture';
import { across, blur, down, gloss, gradient, inside, lit, mirrored, paint, relief, softShadow, star } from '../../../../art/style';
import { dirtFor, type Dirt } from '../../../../art/dirt';
import { lather, water } from '../../../../art/textures';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { shell } from '../sizes';

const [width, height] = shell;

/** A cat's head, around x = 0. */
const head = mirrored([0, 86], [30, 82, 58, 84, 88, 92], [118, 62, 160, 26, 190, 14], [208, 8, 224, 18, 227, 38], [238, 92, 250, 150, 256, 204],
  [274, 262, 266, 344, 214, 398], [160, 450, 84, 472, 0, 472]);
const centred = (markup: string): string => `<g transform="translate(${width / 2} 4)">${markup}</g>`;

const gold = gradient(['#fff3c0', '#f7c34a', '#d98a2b', '#ffe27a'], { to: [1, 1] });
const enamel = lit('#efe8ff', '#bda8f5', '#7a5fc8');
const thick = relief({ depth: 7, light: '#ffffff 0.8', dark: '#3b2484 0.4' });
const raised = relief({ depth: 3, light: '#ffffff 0.9', dark: '#8a4a1e 0.5' });

/** The lid and the bottom: a body of enamel with a golden line along its edge. */
const side = (markup: string): Picture =>
  paint(width, height, centred(
    `<g ${softShadow({ y: 4, soft: 4 })}><g ${thick}>${shape(head, enamel)}</g></g>` +
      `<g ${raised}><g transform="translate(0 24) scale(.91)">${stroke(head, 8, gold)}</g></g>${markup}`), 1.4);

const face = both(
  shape('M132 100C152 74 172 58 188 52C194 74 200 104 202 128C184 112 158 102 132 100Z', down('#ffc6d8', '#f59bb9')) +
  `<g ${raised}>${stroke('M66 254Q104 208 142 254', 14, gold)}${stroke('M144 300L210 290M146 322L206 330', 7, gold)}</g>` +
  oval(138, 318, 42, 26, '#ff8fae', `opacity=".55" ${blur(7)}`)) +
  `<g ${raised}>${shape('M-17 286Q0 278 17 286Q20 292 0 308Q-20 292 -17 286Z', gold)}${stroke('M0 306V318M0 318Q-18 344 -44 328M0 318Q18 344 44 328', 9, gold)}` +
  `${stroke('M0 132V176M-40 138L-34 172M40 138L34 172', 12, gold)}</g>`;
const front = side(face + gloss(-150, 150, 40, 15, { turn: -38, opacity: 0.6 }));

const back = side(
  `<g ${raised}>${pawPrint(0, 300, gold, 7.4)}${many(range(9), (index) => {
    const turn = ((index - 4) * 21 - 90) * (Math.PI / 180);
    return index === 4 ? '' : shape(star(Math.round(Math.cos(turn) * 186), Math.round(290 + Math.sin(turn) * 150), 12), gold);
  })}</g>` + gloss(-150, 150, 40, 15, { turn: -38, opacity: 0.6 }));

// ---- what lies on it: both sides have the same outline

const covered = (texture: Picture, density: number): Picture => paint(width, height, centred(inside(head, place(texture, -width / 2, 0))), density);

const soiled = (dirt: Dirt): Picture => paint(width, height, centred(inside(head, `<g transform="translate(${-width / 2} 0)">${dirtFor([width, height], dirt)}</g>`)), 0.6);

// ---- open

const lidHead = `<g transform="translate(280 4) scale(.85 .56)">`;
/** The lid stands upright: a mirror in a rim. */
const lid = paint(width, 278,
  `${lidHead}<g ${softShadow({ y: 4, soft: 4 })}><g ${thick}>${shape(head, enamel)}</g></g></g>` +
    `<g ${raised}>${oval(280, 160, 192, 92, gold)}</g>${oval(280, 160, 183, 84, gradient(['#f6fdff', '#cdebfa', '#9fd0f2'], { to: [0.7, 1] }))}` +
    shape('M150 190L250 84L292 78L178 222Z', '#ffffff', 'opacity=".5"') + shape('M204 232L330 78L344 80L222 238Z', '#ffffff', 'opacity=".4"'), 1.3);
/** White where a picture in the mirror shows. */
const glass = paint(366, 168, oval(183, 84, 183, 84, '#ffffff'), 1);

const body = 'M130 10H430C520 10 552 70 552 164C552 262 512 322 420 322H140C48 322 8 262 8 164C8 70 40 10 130 10Z';
const well = (x: number): string =>
  `<g transform="translate(${x} 164)">${shape('M-50 -118H50Q112 -118 112 -56V56Q112 118 50 118H-50Q-112 118 -112 56V-56Q-112 -118 -50 -118Z', down('#5c449c', '#8a70cc'))}` +
  `${shape('M-48 -108H48Q104 -108 104 -52V58Q104 112 48 112H-48Q-104 112 -104 58V-52Q-104 -108 -48 -108Z', down('#7358b8', '#a48ce0'))}</g>`;
const base = paint(560, 340,
  `<g ${softShadow({ y: 6, soft: 5 })}><g ${thick}>${shape(body, enamel)}</g></g>` +
    `<g ${raised}><g transform="translate(14 8) scale(.95)">${stroke(body, 5, gold)}</g></g>${well(162)}${well(398)}` +
    `<g ${raised}>${shape('M250 320Q280 312 310 320L304 334Q280 342 256 334Z', across('#d98a2b', '#fff3c0', '#f7c34a', '#d98a2b'))}</g>`, 1.3);

export const casePictures: Pictures = {
  front,
  back,
  frontDirt: soiled({ kind: 'grease', colour: '#d9a878', covers: 0.42, seed: 4, spares: [[width / 2, 280, 168, 66]] }),
  backDirt: soiled({ kind: 'mud', covers: 0.46, seed: 8, spares: [[width / 2, 306, 84, 74]] }),
  shellFoam: covered(lather(width, height), 0.5),
  shellWater: covered(water(width, height), 0.6),
  lid,
  glass,
  base,
};
