import { cut, facePictures, onSkin, portrait, type Person } from '../../../../art/face';
import { builds, garments } from '../../../../art/face/clothes';
import { styles } from '../../../../art/face/hair';
import { head, outline } from '../../../../art/face/head';
import { tangled, tangledBehind } from '../../../../art/face/long-hair';
import { eyeCorner, eyePieces, eyeShadow, glints, light, lips, lipstickOn, patch } from '../../../../art/face/make-up';
import { hairColours } from '../../../../art/face/strands';
import type { Pictures } from '../../../../art/picture';
import { cropped, down, inside, lit, relief } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** Everybody knows her from the posters. */
const star: Person = { shape: 'heart', hair: 'bun', hairColour: 'chestnut', eyes: 'brown', lips: 'bare', lashes: 'short', wears: ['dress', '#8fe0dc', '#2f9a9c', '#fff2b0'] };
/** Seen from far over a green hill, and in the golden light of a tool that is due. */
const wool = ['#8cbcf2', '#4a80c8', '#ffffff'] as const;
const zigzag = (y: number, wide: number, way: number): string => `M${-wide} ${y}` + range((wide * 2) / way).map((step) => `L${-wide + (step + 1) * way} ${step % 2 ? y : y - way * 0.75}`).join('');
/** And Grandma knows her since she was that small. */
const atHome: Person = { ...star, shape: 'round', hair: 'plaits', wears: ['jumper', ...wool] };
const granny: Person = { age: 'old', shape: 'round', hair: 'curls', hairColour: 'grey', brows: 'thin', eyes: 'brown', lips: 'bare', wears: ['jumper', '#cdbcf2', '#9a86d0', '#ffffff'] };
const hair = hairColours.chestnut;

const freckles = many([[-64, 78, 4.5], [-84, 90, 4], [-106, 80, 4.5], [-50, 94, 3.5], [-128, 94, 3.5], [62, 80, 4.5], [84, 92, 4], [104, 80, 4.5], [50, 96, 3.5], [126, 92, 3.5], [-18, 58,
  3.5], [16, 64, 3.5]],
  ([x, y, r]) => oval(x!, y!, r!, r!, '#b8603c', 'opacity=".55"'));

/** Another face on top of hers: paler, narrower, and with stars on it. */
const makeUp = shape(outline(star), lit('#fffaf6', '#ffeadd', '#f6c4ae'), 'opacity=".95"') + both(patch(-172, 110, 50, 96, '#b8604c', 0.5) + patch(-128, 74, 66, 34, '#ff5f8c', 0.75) +
  light(-136, 56, 34, 10, 0.9)) + light(0, 40, 12, 56, 0.9) + both(eyeShadow('#b89cf4', '#6a3fc4') + eyeCorner('#3f2a9c')) +
  glints([[-160, 40, 9], [-178, 10, 6], [-140, 96, 5], [160, 40, 9], [178, 10, 6], [140, 96, 5], [-120, -66, 6], [120, -66, 6]]);

/** A strip that pulls a cheek back. */
const strip = `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#5a6a8a 0.4' })}>` +
  `${shape('M-30 -50Q-30 -58 -22 -58H22Q30 -58 30 -50V50Q30 58 22 58H-22Q-30 58 -30 50Z', '#eaf6ff', 'opacity=".8"')}</g>` +
  stroke('M-14 -40V40M0 -40V40M14 -40V40', 3, '#8ab0d0', 'opacity=".7"');

/** Grandma's kerchief, with flowers. */
const cloth = 'M-238 6C-262 -160 -150 -282 0 -282C150 -282 262 -160 238 6C214 -84 130 -150 0 -154C-130 -150 -214 -84 -238 6Z';
const kerchief = `<g ${relief({ depth: 7, light: '#ffffff 0.5', dark: '#7a1c24 0.4' })}>${shape(cloth, lit('#ff9c88', '#ea5f58', '#c23f4a'))}</g>` +
  inside(cloth, many([[-150, -160], [-60, -226], [50, -190], [140, -150], [-196, -60], [204, -50], [-70, -160], [110, -236], [0, -262]], ([x, y]) => many(range(5), (index) =>
    oval(x! + Math.cos(index * 1.257) * 12, y! + Math.sin(index * 1.257) * 12, 9, 9, '#fff4e0')) + oval(x!, y!, 6, 6, '#ffc24a'))) +
  stroke('M-234 -8C-208 -90 -128 -152 0 -156C128 -152 208 -90 234 -8', 7, '#fff0d8', 'opacity=".8"');

const knit = 'M-24 -48C-14 -36 14 -36 24 -48L44 -40L66 12L44 24L36 8V50H-36V8L-44 24L-66 12L-44 -40Z';
const knitted = `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#1f3a6a 0.35' })}>${shape(knit, lit('#9ecaf8', '#64a0e4', '#3a6eb8'))}</g>` +
  inside(knit, many([2, 24, 46], (y) => stroke(zigzag(y, 48, 12), 4.5, '#fffaf0')) +
    stroke('M-68 4L-44 17M68 4L44 17', 5, '#fffaf0')) +
  stroke('M-24 -46C-14 -34 14 -34 24 -46', 8, '#dcebff');

export const people: Pictures = {
  ...facePictures(star, { also: ['mouthSad'] }),
  lensPiece: eyePieces('teal')['lensPiece']!,
  roundHead: cut('head', head(atHome), 1.2),
  freckles: cut('skin', freckles, 0.8),
  makeUp: cut('skin', onSkin(star, makeUp), 0.9),
  lipsBare: lips('#e97d76', down('#f0948a', '#f8b4a4'), '#b8685c', 0.3),
  lipsRed: lipstickOn('berry'),
  strip: cropped([-34, -62, 68, 124], strip, 1.5),
  messy: cut('hairFront', tangled(hair), 0.6),
  messyBehind: cut('hairBack', tangledBehind(hair), 0.4),
  plaits: cut('hairFront', styles.plaits.front(hair), 1),
  jumper: cut('body', garments.jumper(builds.slim, wool) + many(range(6), (row) => stroke(zigzag(412 + row * 46, 160, 32), 11, '#fffaf0')), 0.8),
  knitted: cropped([-68, -54, 136, 112], knitted),
  kerchief: cropped([-264, -290, 528, 304], kerchief, 1),
  granny: { ...portrait(granny, 'laugh'), density: 0.8 },
};
