import { cut, facePictures, headOf, onSkin, type Person } from '../../../../art/face';
import { beards } from '../../../../art/face/beards';
import { brow } from '../../../../art/face/eyes';
import { styles } from '../../../../art/face/hair';
import { outline } from '../../../../art/face/head';
import { eyePieces, light, patch } from '../../../../art/face/make-up';
import { hairColours } from '../../../../art/face/strands';
import type { Pictures } from '../../../../art/picture';
import { cropped, down, glow, inside, lit, relief, star } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** Until last night he was the fifth of "Thunder Boys". */
const singer: Person = {
  shape: 'square', build: 'broad', lashes: 'none', lips: 'bare', brows: 'thin', eyes: 'hazel', hair: 'bald', hairColour: 'brown', wears: ['tee', '#5c5f8a', '#3a3c62', '#9fd0ff'],
};
/** Now they have three days and a tent. */
export const he: Person = { ...singer, brows: 'full', hair: 'quiff', beard: 'short', wears: ['shirt', '#f2877a', '#c9524e', '#fff0dc'] };
export const she: Person = { hair: 'ponytail', hairColour: 'ginger', eyes: 'green', wears: ['hoodie', '#ffd98a', '#eeae4a', '#ffffff'] };
const brown = hairColours.brown;

const bolt = 'M-74 -152L-138 -40H-104L-152 92L-40 -34H-80L-34 -152Z';
/** For the back row to see it, too. */
const makeUp = shape(outline(singer), lit('#ffffff', '#f4f0ff', '#d4ccf0'), 'opacity=".94"') + both(patch(-160, 90, 60, 60, '#8a7ad8', 0.45) + light(-124, 66, 44, 12, 0.9)) +
  `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#3a2a8a 0.5' })}>${shape(bolt, down('#5ad0ff', '#6a7af0', '#b46af0'))}</g>` +
  oval(98, 10, 84, 64, glow('#4a3a9c 0.75', '#6a5ac8 0.5', '#6a5ac8 0')) + many([[150, 74, 11], [120, 100, 7], [168, 44, 7], [60, 96, 6], [-20, -150, 8], [20, 200, 6]], ([x, y, r]) =>
    shape(star(x!, y!, r!, { tips: 4, waist: 0.3 }), '#ffffff'));

// ---- all of him, from the pit of his neck

const skin = '#f6bb95';
const wool = lit('#fffaf0', '#fbeed8', '#e4cfb0');
const soft = relief({ depth: 5, light: '#ffffff 0.7', dark: '#6a4a2a 0.3' });
const arm = 'M-60 2C-92 6 -104 40 -110 90C-116 140 -124 170 -128 204H-92C-88 170 -74 130 -70 90Z';
const trunk = 'M-64 0C-40 -8 40 -8 64 0C88 8 90 20 86 60L78 130L82 220H-82L-78 130L-86 60C-90 20 -88 8 -64 0Z';
const leg = 'M-82 210H2L-4 300L-20 428H-70L-84 300Z';
const body = `${shape('M-26 -40H26V14H-26Z', skin)}${both(`<g ${soft}>${oval(-110, 216, 19, 22, skin)}${shape('M-72 416H-22V444Q-22 462 -44 462H-78Q-96 462 -92 448Q-88 438 -72 436Z', skin)}</g>`)}` +
  `${both(`<g ${soft}>${shape(leg, wool)}</g>`)}<g ${soft}>${shape(trunk, wool)}</g>${both(`<g ${soft}>${shape(arm, wool)}</g>${stroke('M-124 190H-96M-68 414H-24', 5, '#e0a080')}`)}` +
  `${stroke('M-30 0C-20 20 20 20 30 0', 7, '#e0a080')}${stroke('M0 18V150', 3, '#dcc4a0')}${many([40, 76, 112], (y) => oval(0, y, 6, 6, '#e0a080'))}`;
const figure = `${oval(0, 466, 116, 12, '#5a3a5a', 'opacity=".18"')}${body}<g transform="translate(0 -112) scale(.44)">${headOf(he, 'glad')}</g>`;

const checks = many(range(9), (index) => stroke(`M${-140 + index * 34} -20V240M-150 ${-6 + index * 30}H150`, 9, '#a83a40', 'opacity=".45"')) +
  many(range(9), (index) => stroke(`M${-123 + index * 34} -20V240M-150 ${9 + index * 30}H150`, 3, '#fff0dc', 'opacity=".7"'));
const red = lit('#f78a78', '#e2605a', '#b83e46');
const sleeve = 'M-60 -2C-98 2 -112 40 -118 90C-122 130 -130 160 -134 192H-84C-80 160 -68 130 -66 90Z';
const chest = 'M-66 -4C-40 -10 40 -10 66 -4C94 6 96 20 92 60L84 130L88 214H-88L-84 130L-92 60C-96 20 -94 6 -66 -4Z';
const shirt = `<g ${soft}>${shape(chest, red)}</g>${inside(chest, checks)}${both(`<g ${soft}>${shape(sleeve, red)}</g>${inside(sleeve, checks)}`)}` +
  `${stroke('M0 14V212', 4, '#a83a40')}${many([50, 92, 134, 176], (y) => oval(0, y, 6, 6, '#fff0dc'))}${both(`<g ${soft}>${shape('M-4 16L-34 -14C-46 -8 -50 4 -48 14L-26 38Z', red)}</g>`)}`;

const cloth = lit('#a8b48a', '#869468', '#64724c');
const trousers = `<g ${soft}>${shape('M-86 186H86L92 300L78 436H16L4 268H-4L-16 436H-78L-92 300Z', cloth)}</g>${stroke('M0 190V262', 4, '#5c6a44')}` +
  both(`<g ${soft}>${shape('M-92 290H-50V346H-88Z', cloth)}</g>${stroke('M-90 302H-50', 4, '#5c6a44')}${stroke('M-76 194C-74 214 -64 224 -48 228', 4, '#5c6a44')}`);
const sock = `<g ${soft}>${shape('M-74 372H-20V444Q-20 466 -44 466H-80Q-100 466 -96 448Q-92 438 -74 434Z', lit('#ffffff', '#dfe6ee', '#b4c0d0'))}</g>` +
  stroke('M-72 384H-22M-72 400H-22', 7, '#f2877a');
const boot = `<g ${soft}>${shape('M-78 406H-14V448Q-14 462 -30 462H-92Q-110 460 -106 444Q-100 432 -78 430Z', lit('#d99a62', '#b4723e', '#8a5028'))}` +
  `${shape('M-110 456H-12V470Q-12 476 -18 476H-102Q-112 476 -110 456Z', '#5a4034')}</g>` +
  stroke('M-74 420L-50 428M-74 432L-52 440', 4, '#ffe0a0') + stroke('M-76 410H-16', 6, '#ffe6c4');
const belt = `<g ${relief({ depth: 3 })}>${shape('M-88 184H88V208H-88Z', down('#a8683c', '#7c4826'))}</g>` +
  `<rect x="-20" y="180" width="40" height="32" rx="7" fill="none" stroke="#f6c84a" stroke-width="7"/>${stroke('M0 196H14', 5, '#f6c84a')}`;
const key = (turn: number, hue: string): string => `<g transform="translate(58 218) rotate(${turn})"><g ${relief({ depth: 2 })}>${stroke('M0 16V62M0 50H11M0 60H9', 7, hue)}` +
  `<circle cy="12" r="10" fill="none" stroke="${hue}" stroke-width="7"/></g></g>`;
const keys = `<circle cx="58" cy="212" r="12" fill="none" stroke="#9aa0b4" stroke-width="5"/>${key(24, '#f2c24a')}${key(-16, '#b8c0d4')}`;
const flask = `<path d="M-126 250C-138 206 -84 206 -96 250" fill="none" stroke="#2f7f84" stroke-width="8"/><g ${soft}><rect x="-138" y="262" width="54" height="104" rx="14" fill="` +
  `${lit('#a8ece0', '#4fb8b4', '#2a868c')}"/>` +
  `<rect x="-132" y="240" width="42" height="28" rx="8" fill="${lit('#ffffff', '#e4e8f0', '#b4bccc')}"/></g>${stroke('M-126 284V340', 6, '#ffffff', 'opacity=".6"')}` + shape(star(-108, 316,
    14, { tips: 5 }), '#fff2b0');

export const people: Pictures = {
  ...facePictures(singer),
  makeUp: cut('skin', onSkin(singer, makeUp), 1),
  lensPiece: eyePieces('blue')['lensPiece']!,
  thinBrow: cut('brow', brow(singer, [brown[1], brown[2], brown[3]])),
  fullBrow: cut('brow', brow(he, [brown[1], brown[2], brown[3]])),
  wild: cut('hairFront', styles.tousled.front(hairColours.blue), 0.8),
  combed: cut('hairFront', styles.mop.front(brown), 0.8),
  quiff: cut('hairFront', styles.quiff.front(brown), 1),
  beard: cropped([-226, -20, 452, 300], beards.short(brown), 1.4),
  figure: cropped([-150, -250, 300, 730], figure, 1.2),
};

export const clothes: Pictures = {
  shirt: cropped([-140, -20, 280, 240], shirt, 1.3),
  trousers: cropped([-98, 180, 196, 264], trousers, 1.2),
  sock: cropped([-102, 366, 90, 106], sock, 1.4),
  boots: cropped([-116, 400, 232, 82], both(boot), 1.3),
  belt: cropped([-92, 174, 184, 44], belt, 1.4),
  keys: cropped([22, 194, 76, 96], keys, 1.4),
  flask: cropped([-146, 210, 70, 162], flask, 1.4),
};
