import { cut, facePictures, type Person } from '../../../../art/face';
import { beards } from '../../../../art/face/beards';
import { builds, garments } from '../../../../art/face/clothes';
import { brow } from '../../../../art/face/eyes';
import { outline } from '../../../../art/face/head';
import { styles } from '../../../../art/face/hair';
import { tangled } from '../../../../art/face/long-hair';
import { evenSkin, light, patch } from '../../../../art/face/make-up';
import { mouth } from '../../../../art/face/mouths';
import { smears } from '../../../../art/face/smears';
import { hairColours } from '../../../../art/face/strands';
import type { Pictures } from '../../../../art/picture';
import { blur, cropped, down, inside, lit, paint, relief } from '../../../../art/style';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** He was on an island for two years. Nobody else was. */
const sailor: Person = {
  age: 'grown', shape: 'square', skin: 'tan', build: 'broad', lashes: 'none', lips: 'bare', brows: 'full', eyes: 'green', hair: 'crop', hairColour: 'chestnut',
  wears: ['rags', '#b8a68e', '#8d7a64', '#c98a5a'],
};
/** And she has baked bread every morning. */
const baker: Person = { shape: 'heart', hair: 'bun', hairColour: 'black', lashes: 'long', eyes: 'brown', wears: ['jumper', '#ffe2a0', '#eebb5a', '#ffffff'] };
const hair = hairColours.chestnut;

const sunburn = inside(outline(sailor), patch(0, 76, 60, 44, '#f0503c', 0.5) + both(patch(-118, 80, 84, 46, '#f0503c', 0.45)) + patch(0, -150, 120, 46, '#f0503c', 0.3)) +
  many([[-14, 62, 5], [8, 70, 4], [-70, 74, 4], [-96, 84, 4], [76, 76, 4], [100, 86, 5]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.8, '#c2583c', 'opacity=".5"'));
const tar = smears([['M-168 116C-140 128 -120 118 -96 130', 17], ['M100 62C124 54 144 62 164 52', 16], ['M-34 -100C-16 -110 8 -100 28 -108', 15], ['M104 150C120 140 130 146 142 134', 12]],
  [[-120, 146, 6], [-80, 140, 4], [86, 84, 5], [60, -126, 5], [30, 200, 5], [-40, 206, 4]]) +
  `<g transform="translate(96 108) rotate(-14)"><g ${relief({ depth: 2 })}>${shape('M-4 0C10 -16 34 -14 56 -2C36 8 14 10 -4 0Z', '#7fae6a')}</g></g>`;

/** Nobody can see whether there is powder under his hair, or has to put any there. */
const belowHair = 'M0 150C60 96 130 66 212 56C260 50 320 42 358 48C392 110 404 170 424 230V444H0Z';
const even = evenSkin(sailor, ['#fde2c2', '#f3c49c', '#dc9c70']);

const eyeBag = shape('M-152 62C-138 94 -66 96 -46 66C-66 78 -128 80 -152 62Z', '#7d5a86', `opacity=".5" ${blur(3)}`) + stroke('M-138 78C-118 90 -82 90 -64 80', 4, '#7a4a5a', 'opacity=".45"');
const hidden = `<g ${blur(4)}>${shape('M-160 58C-140 104 -62 106 -40 62C-66 76 -128 78 -160 58Z', '#f6cda4')}</g>${light(-98, 84, 40, 9, 0.5)}`;
const fold = stroke('M-62 108C-84 122 -96 144 -94 172M-150 120C-146 146 -132 166 -116 176', 5, '#9c5a38', 'opacity=".5"') + patch(-130, 150, 44, 34, '#9c5a38', 0.3);

/** He shows what coconuts have done to his teeth. */
const hole = 'M-66 138C-30 148 30 148 66 138C76 138 76 150 72 160C58 190 34 200 0 200C-34 200 -58 190 -72 160C-76 150 -76 138 -66 138Z';
const gaps = stroke(range(7).map((index) => `M${(index - 3) * 20} 136V198`).join(''), 2.5, '#c9b8b4', 'opacity=".8"') + stroke('M-74 168C-30 176 30 176 74 168', 3, '#b8a29c', 'opacity=".8"');
const teeth = (fill: string): string => shape(hole, fill) + inside(hole, gaps);
const coconut = teeth(down('#d9b46a', '#b98a48')) + inside(hole, stroke('M-50 150L-34 160M-20 186L-6 178M18 148L30 162M44 182L56 170M-2 152L4 166', 5, '#7a4f2a', 'opacity=".8"') +
  stroke('M-60 176Q-40 168 -24 178M10 190Q24 180 40 188', 4, '#6a9a4c', 'opacity=".8"'));
const grin = `<g ${relief({ depth: 3, light: '#ffffff 0.4', dark: '#7a3b1e 0.3' })}>` +
  `${shape('M-72 132C-30 142 30 142 72 132C84 132 86 150 80 164C64 198 36 208 0 208C-36 208 -64 198 -80 164C-86 150 -84 132 -72 132Z', '#b96a58')}</g>` +
  teeth(down('#ffffff', '#f0ece8'));

const flakes = oval(0, 160, 58, 20, '#e8a890', `opacity=".7" ${blur(3)}`) + stroke('M-46 152C-26 164 26 164 46 152', 7, '#8a3a30') +
  many([[-30, 150, 7], [-8, 166, 8], [22, 152, 7], [36, 162, 5], [-22, 170, 5]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.5, '#fff0e2', 'opacity=".9"'));
const shine = oval(0, 176, 34, 8, '#ffffff', `opacity=".55" ${blur(1.5)}`) + oval(-14, 145, 12, 3.5, '#ffffff', 'opacity=".6"');

const cap = `<g ${relief({ depth: 7, light: '#ffffff 0.8', dark: '#3a4a7c 0.35' })}>` +
  `${shape('M-190 -196C-230 -270 -150 -330 0 -330C150 -330 230 -270 190 -196C120 -226 -120 -226 -190 -196Z', lit('#ffffff', '#f3f6fc', '#cfd9ee'))}` +
  `${shape('M-196 -150C-200 -180 -196 -200 -186 -210C-110 -236 110 -236 186 -210C196 -200 200 -180 196 -150C110 -184 -110 -184 -196 -150Z', down('#4a68a8', '#2f477e'))}</g>` +
  `<g ${relief({ depth: 5, light: '#8fa8e0 0.6', dark: '#101a38 0.5' })}>${shape('M-170 -158C-100 -186 100 -186 170 -158C150 -124 90 -136 0 -136C-90 -136 -150 -124 -170 -158Z', '#24345e')}</g>` +
  `${stroke('M0 -216V-186M-11 -208H11M-18 -196C-14 -182 14 -182 18 -196', 5, '#ffd24a')}`;

const wild = `${tangled(hair, { fringe: false })}`;
const rough = styles.tousled.front(hair) + beards.short(hair);

const loaf = (x: number, turn: number): string => `<g transform="translate(${x} 0) rotate(${turn})"><g ${relief({ depth: 5, light: '#fff0c4 0.7', dark: '#7a3b1e 0.35' })}>` +
  `${bar(-22, -150, 44, 170, 22, lit('#ffd9a0', '#eda95c', '#c97a36'))}</g>${many([-116, -82, -48], (y) => stroke(`M-10 ${y}L12 ${y - 14}`, 7, '#fff0cc'))}</g>`;
const basket = loaf(-44, -16) + loaf(6, 4) + loaf(50, 18) + `<g ${relief({ depth: 6 })}>${shape('M-104 -30H104L84 70Q80 80 66 80H-66Q-80 80 -84 70Z', lit('#f3cf9c', '#d9a468', '#b47c44'))}</g>` +
  many(range(4), (row) => many(range(8), (n) => bar(-88 + n * 22 + row * 2, -18 + row * 23, 15, 12, 5, '#a8703c', 'opacity=".35"'))) + bar(-110, -38, 220, 18, 9, '#e8bc84');

export const people: Pictures = {
  ...facePictures(sailor, { also: ['mouthTalk', 'mouthWorried'] }),
  longHair: cut('hairFront', wild, 0.7),
  longBeard: cut('beard', beards.long(hair), 0.6),
  rough: cut('hairFront', rough, 0.8),
  sunburn: cut('skin', sunburn, 0.6),
  tar: cut('skin', inside(outline(sailor), tar), 0.6),
  even: paint(even.width, even.height, inside(belowHair, even.markup), even.density),
  eyeBags: cut('eyeBags', both(eyeBag), 0.6),
  concealed: cut('eyeBags', both(hidden), 0.6),
  sagging: cropped([-190, 90, 140, 110], fold, 1),
  browSinged: cut('brow', brow({ brows: 'thin' }, [hair[0], hair[1], hair[2]])),
  browFull: cut('brow', brow(sailor, [hair[1], hair[2], hair[0]])),
  grin: cut('mouth', grin),
  coconut: cut('mouth', coconut),
  chapped: cut('mouth', flakes, 1),
  balm: cut('mouth', mouth(sailor, 'calm') + shine),
  shirt: cut('body', garments.striped(builds.broad, ['#ffffff', '#dfe6f4', '#4b78c4']), 0.8),
  cap: cropped([-240, -340, 480, 220], cap, 2),
};

/** Whom he meets there. */
export const ashore: Pictures = {
  ...facePictures(baker, { of: 'baker', near: 0.65, also: ['mouthTalk'] }),
  basket: cropped([-116, -180, 232, 266], basket, 2),
};
