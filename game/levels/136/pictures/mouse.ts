import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import type { Picture, Pictures } from '../../../../art/picture';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { centred, cropped, down, gloss, inside as within, lit, mirrored, paint, relief, softShadow, tube } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { heart, inside, mouse, wheel } from '../sizes';

const thin = (picture: Picture, density = 0.5): Picture => ({ ...picture, density });
const soft = relief({ depth: 8, light: '#ffffff 0.8', dark: '#4a3a6a 0.4' });

const body = mirrored([0, -250], [92, -250, 146, -212, 154, -116], [162, 0, 164, 130, 140, 192], [116, 248, 56, 266, 0, 266]);
const skin = lit('#ffffff', '#ece6f4', '#b9aecb');
const ears = both(`<g ${soft}>${oval(124, -206, 56, 58, skin)}</g>${oval(128, -212, 36, 38, '#ffb3ab')}`);

/** Its shell begins here, in an arch. */
const arch = 'M-200 -14Q0 -66 200 -14';
const lower = `${arch}V300H-200Z`;
const slot = bar(-34, -214, 68, 122, 34, '#4a3a62');
const face = `${both(oval(78, -140, 11, 14, '#3a2a50') + oval(74, -146, 4, 5, '#ffffff') + oval(106, -106, 17, 10, '#ff9d8e', 'opacity=".55"') +
  stroke('M52 -96L96 -88M52 -82L92 -66', 3.5, '#8f82a8', 'opacity=".7"'))}`;
const front = `${ears}<g ${soft}>${shape(body, skin)}</g>${within(body, `${stroke('M0 -260V-30', 5, '#8f82a8', 'opacity=".7"')}${stroke(arch, 6, '#8f82a8', 'opacity=".8"')}`)}` +
  `<g ${relief({ depth: 4, light: '#5a4a72 0.5', dark: '#ffffff 0.9' })}>${slot}</g>${face}${gloss(-96, -186, 12, 40, { turn: 12, opacity: 0.8 })}`;

const shell = `<g ${soft}>${within(lower, shape(body, skin))}</g>${gloss(-100, 40, 12, 64, { turn: 2, opacity: 0.7 })}${pawPrint(0, 150, '#c9bcdc', 2.1, 0)}`;

/** A green town, with a street of gold to every house. */
const [w, h] = inside;
const chip = (x: number, y: number, a: number, b: number, hue = '#3a2a50'): string => `` +
  `${many(range(Math.floor(a / 14)), (index) => bar(x - a / 2 + 6 + index * 14, y - b / 2 - 6, 6, b + 12, 2, '#d9d0e2'))}` +
  `<g ${relief({ depth: 3 })}>${bar(x - a / 2, y - b / 2, a, b, 5, hue)}</g>${bar(x - a / 4, y - 3, a / 2, 5, 2, '#ffffff', 'opacity=".35"')}`;
const board = `<g ${relief({ depth: 5, light: '#ffffff 0.4', dark: '#0e3a2a 0.5' })}>` +
  `${shape(`M-124 ${-h / 2 + 14}H124L116 70Q70 ${h / 2 - 8} 0 ${h / 2 - 8}Q-70 ${h / 2 - 8} -116 70Z`, down('#5fc08a', '#3a9a6e'))}</g>` +
  many(['M-100 -80V-20H-40', 'M-70 -90V-50H0V-20', 'M100 -70V0H40', 'M60 -90V-40', 'M0 30V96', 'M-60 20V60H-20', 'M70 30V70H24'], (d) => stroke(d, 5, '#ffd76a', 'opacity=".8"')) +
  chip(0, 0, 84, 64) + chip(-78, -50, 52, 34, '#5b4574') + chip(78, 34, 46, 40, '#5b4574') + chip(-66, 54, 40, 30, '#2b7fcb') +
  many([[84, -66, '#f2675c'], [40, -84, '#ffc93f'], [-24, 84, '#5bb8f2'], [34, 82, '#f2675c']] as const, ([x, y, hue]) => `<g ${relief({ depth: 3 })}>${oval(x, y, 14, 14, hue)}</g>` +
    `${oval(x - 4, y - 4, 5, 4, '#ffffff', 'opacity=".7"')}`);
const chassis = within(lower, `<g ${relief({ depth: 8, light: '#4a3a6a 0.5', dark: '#ffffff 0.9' })}>${shape(body, '#8f82a8')}</g>`) + `<g transform="translate(0 ${-heart})">${board}</g>`;
const floor = cropped([-w / 2, -h / 2, w, h], within(`M${-w / 2} ${-h / 2 + 34}Q0 ${-h / 2 - 8} ${w / 2} ${-h / 2 + 34}L${w / 2 - 14} 80Q90 ${h / 2} 0 ${h / 2}Q-90 ${h / 2} ${-w / 2 + 14} 80Z`,
  `<rect x="${-w / 2}" y="${-h / 2}" width="${w}" height="${h}" fill="#fff"/>`), 1);

// ---- from below

const feet = ['M-84 -206Q0 -246 84 -206L74 -178Q0 -212 -74 -178Z', 'M-92 186Q0 240 92 186L80 160Q0 204 -80 160Z'];
const under = `${both(`<g ${soft}>${oval(124, -206, 56, 58, lit('#efe9f6', '#cfc4de', '#9a8db2'))}</g>`)}<g ${soft}>${shape(body, lit('#efe9f6', '#cfc4de', '#9a8db2'))}</g>` +
  many(feet, (d) => `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#2e2440 0.5' })}>${shape(d, '#5b4574')}</g>`) +
  `<g ${relief({ depth: 3 })}>${bar(-64, 74, 128, 62, 8, '#fffaf0')}</g>${pawPrint(-38, 104, '#f2675c', 0.9, 0)}${many([88, 101, 114], (y) => bar(-14, y, 62, 6, 3, '#b9aecb'))}` +
  both(`<g ${relief({ depth: 2, light: '#4a3a6a 0.5', dark: '#ffffff 0.9' })}>${oval(112, -70, 13, 13, '#a89cbe')}</g>${stroke('M105 -70H119M112 -77V-63', 3, '#5b4574')}`) +
  `<g ${relief({ depth: 4, light: '#4a3a6a 0.6', dark: '#ffffff 0.9' })}>${oval(0, -30, 46, 46, '#5b4574')}</g>${oval(0, -30, 17, 17, lit('#ffd0c4', '#f2485c', '#8a1a3a'))}`;
const seams = `<g ${relief({ depth: 2, light: '#c9a878 0.6', dark: '#3a2410 0.5' })}>` +
  `${many(feet, (d) => `<path d="${d}" fill="none" stroke="#8a6a48" stroke-width="15" stroke-linejoin="round" stroke-dasharray="46 7 22 9"/>`)}</g>`;

const [wheelWidth, wheelHeight] = wheel;
const spares = [[200, 150, 120, 56]] as const;

/** Rows of six, five and six: none hangs over the edge. */
const paws = [0, 1, 2].flatMap((row) => range(6 - (row % 2)).map((column) => [90 + column * 146 + (row % 2) * 73, 110 + row * 210] as const));

export const mousePictures: Pictures = {
  mat: paint(900, 660, `<g ${softShadow({ y: 6, soft: 6 })}>${bar(10, 10, 880, 636, 56, down('#a5dcd8', '#7cc4c4'))}</g>` +
    `${many(paws, ([x, y], index) => pawPrint(x, y, '#ffffff', 1.4, (index * 37) % 60 - 30)).replaceAll('<g transform', '<g opacity=".25" transform')}`, 0.5),
  cry: paint(90, 110, stroke('M58 34Q40 54 58 76M36 20Q8 54 36 90', 13, '#ffffff') + stroke('M58 34Q40 54 58 76M36 20Q8 54 36 90', 7, '#ef6a62'), 1),
  tail: paint(330, 250, `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#a84a5a 0.4' })}>` +
    `${shape(tube([[16, 40], [70, 150], [190, 200], [270, 130], [230, 70], [186, 110]], 20, 17, 14, 10, 6), '#ffa59c')}</g>`, 0.8),
  front: centred(mouse, front), shell: centred(mouse, shell), chassis: centred(mouse, chassis, 0.9), under: centred(mouse, under),
  wheelMask: paint(wheelWidth, wheelHeight, bar(4, 4, wheelWidth - 8, wheelHeight - 8, 24, '#ffffff'), 1),
  ribs: paint(wheelWidth, wheelHeight + 40, `<rect width="${wheelWidth}" height="${wheelHeight + 40}" fill="#ff8f86"/>` +
    `${many(range(12), (index) => bar(0, 2 + index * 13, wheelWidth, 7, 3, '#d9564f'))}`, 1),
  wheelShade: paint(wheelWidth, wheelHeight, bar(4, 4, wheelWidth - 8, wheelHeight - 8, 24, down('#3a1a30 0.6', '#ffffff 0', '#ffffff 0.35', '#ffffff 0', '#3a1a30 0.6')), 1),
  mouseDirt: thin(over(centred(mouse, front), { kind: 'dust', colour: '#a3927f', covers: 0.34, seed: 5, spares }, { kind: 'smears', colour: '#a8865a', covers: 0.16, seed: 3, size: 0.8, spares })),
  mouseSpray: coat(centred(mouse, front), 'spray', { seed: 4, density: 0.45 }),
  innerDust: thin(over(floor, { kind: 'dust', colour: '#b3a899', covers: 0.45, seed: 8, size: 0.7 })),
  innerGrime: thin(over(floor, { kind: 'grease', colour: '#b98f4a', covers: 0.26, seed: 2, size: 0.6 })),
  innerFoam: coat(floor, 'foam', { seed: 4, density: 0.45 }), innerSuds: coat(floor, 'foam', { seed: 7, size: 0.5, density: 0.45 }),
  seams: centred(mouse, seams, 0.8),
  underDirt: thin(over(centred(mouse, under), { kind: 'dust', colour: '#8f8272', covers: 0.3, seed: 6 }, { kind: 'smears', colour: '#a8865a', covers: 0.2, seed: 9, size: 0.8 })),
  underFoam: coat(centred(mouse, under), 'foam', { seed: 3, density: 0.4 }), underSuds: coat(centred(mouse, under), 'foam', { seed: 9, size: 0.5, density: 0.4 }),
};
