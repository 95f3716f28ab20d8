import { furniture } from '../../../../art/furniture';
import { emoji, place, resize, type Pictures } from '../../../../art/picture';
import { steel } from '../../../../art/props/prop';
import { colour, down, glow, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { dirtFor } from '../../../../art/dirt';
import { tiles } from '../../../../art/textures';
import { tableTop } from '../../../gameform/storage/furniture';
import { dirt } from '../sizes';

const solid = relief({ depth: 5, light: '#ffffff 0.8', dark: '#a8642e 0.3' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.75', dark: '#8a4a1e 0.35' });
const glazed = relief({ depth: 6, light: '#ffffff 1', dark: '#5f8fa8 0.4' });

const front = down('#ffeedd', '#ffdfc6');
const knob = (x: number, y: number): string => `<g ${thin}>${bar(x - 5, y - 20, 10, 40, 5, colour.gold)}</g>`;
const door = (x: number, y: number, width: number, height: number): string =>
  `<g ${thin}>${bar(x, y, width, height, 12, front)}</g>${bar(x + 14, y + 14, width - 28, height - 28, 8, '#ffffff', 'opacity=".4"')}`;
const carcass = (width: number, height: number): string => `<g ${solid}>${bar(2, 0, width - 4, height, 14, down('#f9cfae', '#efb78f'))}</g>`;

const cupboard = paint(264, 168, carcass(264, 166) + door(12, 22, 116, 134) + door(136, 22, 116, 134) + knob(112, 60) + knob(152, 60), 1.4);
const larder = paint(196, 566, carcass(196, 564) + door(14, 16, 168, 250) + door(14, 278, 168, 272) + knob(30, 210) + knob(30, 330), 1);

const apron = 'M34 6H230V96Q230 116 210 116H54Q34 116 34 96Z';
const sink = paint(264, 208,
  carcass(264, 206) + door(12, 128, 116, 68) + door(136, 128, 116, 68) + `<g ${softShadow({ y: 4, soft: 4 })}><g ${thin}>${bar(0, 4, 264, 24, 9, down('#ffffff', '#e3dcec'))}</g></g>` +
    `<g ${softShadow({ y: 5, soft: 4 })}><g ${glazed}>${shape(apron, down('#ffffff', '#e9f3f8', '#d3e4ee'))}</g></g>${bar(46, 6, 172, 14, 7, down('#7fa3b8', '#b9d3e0'))}` +
    gloss(54, 70, 6, 26, { turn: 0, opacity: 0.9 }), 1.4);

const neck = 'M30 168V74C30 12 112 12 112 74V88';
const faucet = paint(140, 180,
  `<g ${softShadow({ y: 3, soft: 3 })}>${stroke(neck, 20, '#8f86a3')}${stroke(neck, 15, '#d5cfe0')}${stroke('M25 160V74C25 8 106 4 110 62', 4, '#ffffff')}` +
    `<g ${thin}>${bar(12, 150, 36, 28, 8, steel)}${bar(99, 78, 26, 18, 5, steel)}</g></g>`);
/** Turns about its lower end. */
const lever = paint(34, 66, `<g ${thin}>${bar(12, 10, 10, 54, 5, steel)}${oval(17, 13, 14, 12, lit('#ffc2ad', colour.coral, colour.coralDark))}</g>`);
const column = paint(26, 104, shape('M5 0H21C20 40 24 80 25 104H1C2 80 6 40 5 0Z', gradient(['#4fb0e0', '#a9e0f7', '#ffffff', '#8fd3f2', '#4fb0e0'], { to: [1, 0] })));

const oven = paint(238, 208,
  `<g ${solid}>${bar(2, 8, 234, 198, 14, down('#fff3ea', '#f3d7c6'))}</g><g ${thin}>${bar(0, 2, 238, 20, 8, down('#6a5f7e', '#3d3354'))}</g>` +
    many([36, 78, 160, 202], (x) => `<g ${thin}>${oval(x, 46, 12, 12, lit('#ffc2ad', colour.coral, colour.coralDark))}</g>${bar(x - 1.5, 36, 3, 10, 1.5, '#ffffff')}`) +
    `${oval(119, 46, 20, 12, '#3d3354')}${many([108, 116, 124], (x) => bar(x, 43, 5, 6, 1.5, '#a5ebe2'))}` +
    `<g ${thin}>${bar(20, 74, 198, 118, 16, down('#f9cfc2', '#efb3a4'))}${bar(48, 84, 142, 10, 5, steel)}</g>` +
    `${bar(40, 104, 158, 74, 12, down('#5a4a6e', '#8a6a6e'))}${inside('M40 104H198V178H40Z', shape('M60 178L110 104H134L84 178Z', '#ffffff', 'opacity=".2"'))}`, 1.4);

/** A moving box: its lid jumps up for all that comes out. */
const boxFront = paint(296, 178,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${solid}>${bar(8, 4, 280, 164, 14, down('#f7cf9c', '#e0a566'))}</g></g>${bar(8, 10, 280, 12, 0, '#a9683a', 'opacity=".25"')}` +
    `${bar(128, 4, 40, 46, 4, '#fff3dc', 'opacity=".7"')}${oval(148, 100, 56, 50, '#fff6e6', 'opacity=".9"')}${place(emoji('cooking', 78), 109, 62)}` +
    `<g ${thin}>${bar(30, 76, 44, 16, 8, '#a9683a')}${bar(222, 76, 44, 16, 8, '#a9683a')}</g>`, 1.5);
const boxBack = paint(284, 40, shape('M14 2H270L282 38H2Z', down('#8a5430', '#b57a48')), 1);
const boxLid = paint(304, 58, `<g ${softShadow({ y: 3, soft: 3 })}><g ${thin}>${bar(4, 4, 296, 44, 12, down('#fde0b6', '#efbd82'))}</g></g>${bar(132, 4, 40, 44, 2, '#fff3dc', 'opacity=".8"')}`, 1.5);

/** What the kitchen has seen: years of frying, and over that last night's. */
const [width, height] = dirt;
/** Towards the fridge it thins out in tongues. */
const tongues = [18, 64, 6, 48, 22, 76, 12, 40];
const everywhere = `M0 0H${width - 30}${tongues.map((gap, index) => `Q${width + 8 - gap / 3} ${(index + 0.5) * (height / 8)} ${width - gap} ${(index + 1) * (height / 8)}`).join('')}H0Z`;
const runs = many([[40, 150], [128, 90], [236, 210], [372, 120], [468, 250], [590, 140], [676, 190], [764, 100]] as const, ([x, length]) =>
  bar(x, -20, 16 + (length % 4) * 5, length, 12, down('#7d6238 0.15', '#7d6238 0.5')));
const stains = many([[120, 260, 90], [330, 300, 70], [520, 90, 80], [700, 280, 100], [300, 70, 60]] as const, ([x, y, r]) =>
  oval(x, y, r, r * 0.7, glow('#86683f 0.45', '#86683f 0.4', '#6f5230 0.55', '#86683f 0')));
const grime = paint(width, height,
  inside(everywhere, `<rect width="${width}" height="${height}" fill="${down('#a98d5f 0.62', '#b59a6c 0.5')}"/>` +
    `${dirtFor(dirt, { kind: 'dust', colour: '#bba274', covers: 0.6, seed: 8 })}${runs}${stains}`) +
    many([[90, 90], [430, 190], [560, 330], [650, 130]] as const, ([x, y]) => pawPrint(x, y)), 0.5);
function pawPrint(x: number, y: number): string {
  return `<g fill="#6f5230" opacity=".5">${oval(x, y, 13, 11, '#6f5230')}${many([[-15, -12], [-5, -20], [7, -20], [16, -11]] as const, ([dx, dy]) => oval(x + dx, y + dy, 5.5, 6.5, '#6f5230'))}</g>`;
}
const splashes = dirtFor(dirt, { kind: 'grease', covers: 0.5, seed: 12 });

const sun = oval(850, 60, 900, 330, lit('#ffffff 0.7', '#ffffff 0'));

export const kitchenPictures: Pictures = {
  wall: paint(1700, 750, `<rect width="1700" height="750" fill="${down('#fff0da', '#ffe4c6')}"/>${sun}`, 0.25),
  tiles: { ...tiles(512, 384, { colours: ['#f6fdfb', '#d3ebe6'], size: 64 }), density: 1 },
  ledge: paint(64, 22, bar(0, 0, 64, 14, 0, down('#fbd9b0', '#e6b07a')) + bar(0, 14, 64, 8, 0, down('#7a3b1e 0.22', '#7a3b1e 0')), 1),
  floor: tableTop(['#f4d6b6', '#e9c09a', '#d9a67c'], '#8a4a1e'),
  cupboard, larder, sink, faucet, lever, column, oven, boxFront, boxBack, boxLid, grime,
  fridge: { ...resize(furniture['fridgeClosed']!, 0.66), density: 1.4 },
  fat: paint(width, height, inside(everywhere, splashes), 0.6),
};
