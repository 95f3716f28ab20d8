import { catExtras } from '../../../art/cat';
import { resize, type Picture, type Pictures } from '../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../art/shapes';
import { across, colour, down, glow, gloss, inside, lit, paint, relief, softShadow, star } from '../../../art/style';
import { pawPrint } from '../../../art/ui';

const body = relief({ depth: 6, light: '#ffffff 0.6', dark: '#8a3a1e 0.28' });
const thin = relief({ depth: 3, light: '#ffffff 0.6', dark: '#8a3a1e 0.3' });
const turned = (angle: number, x: number, y: number, markup: string): string => `<g transform="rotate(${angle} ${x} ${y})">${markup}</g>`;

// Presents: nobody knows what is inside.

const bow = (x: number, y: number, hues: readonly [string, string]): string =>
  `<g ${thin}>${many([-1, 1], (side) => `<g transform="translate(${x} ${y}) scale(${side} 1)">` +
    `${shape('M0 0C14 -30 52 -34 50 -12C50 8 20 8 0 0Z', down(...hues))}${shape('M2 0L30 26L20 30L0 8Z', hues[1])}</g>`)}${oval(x, y - 2, 11, 10, hues[0])}</g>`;
const question = `<path d="M-17 -14C-17 -34 17 -34 17 -13C17 2 0 2 0 16M0 31V31.500" fill="none" stroke-linecap="round" stroke-linejoin="round"`;
const sign = (x: number, y: number, hue: string): string => `<g transform="translate(${x} ${y})">${question} stroke="${hue}" stroke-width="19"/>${question} stroke="#fffaf0" stroke-width="11"/></g>`;

interface Wrapping {
  box: readonly [string, string];
  lid: readonly [string, string];
  bow: readonly [string, string];
  ink: string;
  pattern: string;
}
function present({ box, lid, bow: ribbon, ink, pattern }: Wrapping): Picture {
  const front = 'M16 66H124V126Q124 138 112 138H28Q16 138 16 126Z';
  return paint(140, 150, `<g ${softShadow({ y: 5, soft: 4 })}><g ${body}>${shape(front, down(...box))}</g>${inside(front, pattern)}<g ${body}>` +
    `${bar(8, 46, 124, 30, 10, down(...lid))}</g></g>${sign(70, 104, ink)}${bow(70, 42, ribbon)}`);
}
const dots = many(range(15), (index) => oval(22 + (index % 5) * 24 + (Math.floor(index / 5) % 2) * 12, 82 + Math.floor(index / 5) * 22, 5, 5, '#ffffff', 'opacity=".4"'));
const stripes = many(range(6), (index) => stroke(`M${10 + index * 26} 60V140`, 9, '#ffffff', 'opacity=".28"'));
const prints = many(range(8), (index) => pawPrint(28 + (index % 4) * 30, 84 + Math.floor(index / 4) * 36, '#ffffff', 0.45, index * 25)).replace(/^/, '<g opacity=".45">') + '</g>';

const GOLD = ['#fff0a8', '#f7b733'] as const;
const CORAL = ['#ffb59c', '#ee6c62'] as const;
const balloon = (x: number, y: number, hues: readonly [string, string, string]): string =>
  `<g ${body}>${shape(`M${x} ${y + 42}C${x - 44} ${y + 12} ${x - 40} ${y - 42} ${x} ${y - 42}S${x + 44} ${y + 12} ${x} ${y + 42}Z`, lit(...hues))}` +
  `${shape(`M${x - 6} ${y + 49}L${x} ${y + 40}L${x + 6} ${y + 49}Z`, hues[2])}</g>${gloss(x - 13, y - 20, 6, 11, { turn: 24, opacity: 0.8 })}`;
/** Three of them carry a box: their strings meet at the middle of the lower edge. */
const balloons = paint(170, 190, stroke('M48 98Q60 150 85 188M122 98Q110 150 85 188M85 76V188', 2.5, '#b98a66', 'opacity=".8"') +
  balloon(46, 56, ['#e3f7f4', '#9fe0d8', '#5fbcba']) + balloon(124, 56, ['#fff6cf', '#ffe08a', '#f7b733']) + balloon(85, 44, ['#ffe3da', '#ffa892', '#f2796c']));

// Tools: harmless, all of them.

const mallet = (() => {
  const head = `<g ${body}>${bar(34, 28, 92, 62, 20, down('#ffb09a', '#ee6c62'))}${bar(20, 22, 26, 74, 13, down(...GOLD))}` +
    `${bar(114, 22, 26, 74, 13, down(...GOLD))}</g>${stroke('M60 34V84M74 34V84M88 34V84M102 34V84', 4, '#c9484a', 'opacity=".35"')}${pawPrint(80, 58, '#fff7ea', 0.85)}`;
  return paint(170, 190, `<g transform="rotate(24 80 100)">` +
    `${`<g ${thin}>${bar(71, 84, 18, 92, 9, across('#a9e0da', '#5fb2b4'))}${bar(67, 150, 26, 28, 11, down('#fff3e0', '#f3cfa4'))}</g>`}${head}</g>`);
})();
const clippers = (() => {
  const teeth = range(7).map((index) => `M${52 + index * 9.5} 22V44`).join('');
  const tufts = many([[34, 34, -30], [128, 30, 24], [140, 62, 60]] as const, ([x, y, angle]) =>
    turned(angle, x, y, shape(`M${x - 12} ${y + 6}Q${x - 6} ${y - 16} ${x} ${y + 2}Q${x + 4} ${y - 14} ${x + 12} ${y + 6}Q${x} ${y + 12} ${x - 12} ${y + 6}Z`, '#fdb562', thin)));
  return paint(170, 190, `<g transform="rotate(16 80 100)">${stroke(teeth, 5, '#8a97a8')}<g ${body}>` +
    `${bar(42, 38, 76, 26, 9, lit('#ffffff', '#dfe5ee', '#aab4c4'))}` +
    `${shape('M44 62H116C122 92 112 108 112 138Q112 178 80 178T48 138C48 108 38 92 44 62Z', down('#d9ccf7', '#a796de'))}</g>` +
    `${bar(68, 84, 24, 38, 12, '#fff7ea', thin)}${oval(80, 96, 7, 7, colour.coral)}${pawPrint(80, 148, '#fff7ea', 0.85)}</g>${tufts}`);
})();

// Signs.

const coral = down(colour.coralLight, colour.coral);
/** In the manner of the signs on all cream buttons: a roller that paints a wall. */
const roller = paint(64, 64, `<g ${relief({ depth: 2, light: '#ffffff 0.4', dark: '#a82a2a 0.25' })}>${bar(6, 8, 42, 18, 6, coral)}` +
  `${stroke('M49 17H57V33H32V40', 5, '#f77f69')}${bar(26, 38, 12, 21, 5, coral)}</g>`);
const add = paint(124, 124, `${oval(62, 62, 62, 62, glow('#fff3b8 0.9', '#ffe27a 0.5', '#ffe27a 0'))}` +
  `<g ${softShadow({ y: 4, soft: 3.5, opacity: 0.3 })}>${oval(62, 62, 46, 46, colour.cream)}</g>${oval(62, 62, 39, 39, coral, body)}` +
  `${bar(40, 56, 44, 12, 6, colour.cream)}${bar(56, 40, 12, 44, 6, colour.cream)}`);
const dizzy = paint(48, 48, shape(star(24, 25, 22), down('#fff0a8', '#f9b02f'), thin) + oval(18, 24, 2.2, 3, '#a86414') + oval(30, 24, 2.2, 3, '#a86414'));

export const things: Pictures = {
  'texture/blindBox1': present({ box: ['#ffc3b3', '#f28a7c'], lid: ['#ffa892', '#e9685f'], bow: GOLD, ink: '#c9484a', pattern: dots }),
  'texture/blindBox2': present({ box: ['#a9e6df', '#5fbcba'], lid: ['#8adcd2', '#3fa5aa'], bow: CORAL, ink: '#258089', pattern: stripes }),
  'texture/blindBox3': present({ box: ['#d9ccf7', '#a796de'], lid: ['#c3b2f0', '#8f7bd0'], bow: ['#ffd9e4', '#f29ab4'], ink: '#6f5ab5', pattern: prints }),
  balloons,
  'texture/catTools1': mallet,
  'texture/catTools2': clippers,
  'texture/mood3001': resize(catExtras['cat-badge-happy']!, 0.82),
  'texture/mood3002': resize(catExtras['cat-badge-cross']!, 0.82),
  /** One enters through it. */
  door: paint(256, 256, shape('M128 34C150 34 170 38 186 46L222 12Q232 6 234 18L240 92C254 130 250 170 226 200C200 232 166 242 128 242' +
    'S56 232 30 200C6 170 2 130 16 92L22 18Q24 6 34 12L70 46C86 38 106 34 128 34Z', '#fff'), 1),
  'icon-theme': roller,
  add,
  dizzy,
};
