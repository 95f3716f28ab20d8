import { coat } from '../../../../art/coats';
import type { Picture, Pictures } from '../../../../art/picture';
import { glow, groundShadow, inside, lit, paint, relief, through } from '../../../../art/style';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';

/** Light, middle, dark, and the lines that the mould presses in. */
type Crust = readonly [light: string, middle: string, dark: string, line: string];

const [cx, cy, rx, ry] = [84, 62, 78, 54];
const LOBES = 12;
const on = (turn: number, reach: number): string => `${(cx + Math.cos(turn) * rx * reach).toFixed(1)} ${(cy + Math.sin(turn) * ry * reach).toFixed(1)}`;
const step = (Math.PI * 2) / LOBES;

/** A round edge in scallops. */
const scallops = (reach: number, bulge: number): string =>
  `M${on(0, reach)}${range(LOBES).map((index) => `Q${on((index + 0.5) * step, reach + bulge)} ${on((index + 1) * step, reach)}`).join('')}Z`;
const petal = (turn: number): string => `M${on(turn - 0.26, 0.3)}Q${on(turn - 0.34, 0.66)} ${on(turn, 0.72)}Q${on(turn + 0.34, 0.66)} ${on(turn + 0.26, 0.3)}Z`;

/** Out of the mould: a flower within a ring, and a fluted side. */
function cake([light, middle, dark, line]: Crust, isBaked = false): string {
  const edge = scallops(0.92, 0.18);
  const flutes = many(range(7), (index) => {
    const [x, y] = on((index + 0) * step, 0.95).split(' ').map(Number);
    return stroke(`M${x} ${y! + 2}V${y! + 24}`, 3, line, 'opacity=".5"');
  });
  const side = many([26, 20, 14, 8], (y) => `<g transform="translate(0 ${y})">${shape(edge, dark)}</g>`);
  const embossed = relief({ depth: 2.4, light: '#ffffff 0.75', dark: `${line} 0.8` });
  return `${groundShadow(cx, 112, 84, 22, 0.45)}${side}${flutes}<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: `${line} 0.4` })}>${shape(edge, lit(light, middle, dark))}</g>` +
    `<g ${embossed}>${shape(`${scallops(0.84, 0.14)}${scallops(0.75, 0.13)}`, middle, 'fill-rule="evenodd"')}${many(range(8), (index) => shape(petal(index * (Math.PI / 4)), light))}` +
    `${oval(cx, cy, 15, 10.5, middle)}</g>` + (isBaked ? `${oval(cx - 26, cy - 22, 30, 12, glow('#ffffff 0.7', '#ffffff 0'))}` : '');
}
const crusts = {
  lotus: { raw: ['#fff4d8', '#f8dfae', '#dcb47c', '#a8703a'], baked: ['#ffe09a', '#f2ac4a', '#c4672a', '#8a3c12'] },
  bean: { raw: ['#fbe6dc', '#eebfae', '#c98f80', '#8a4a40'], baked: ['#ffc9a0', '#dd8052', '#a04a30', '#6a2418'] },
  matcha: { raw: ['#eef5cf', '#cfe09a', '#a0b368', '#647a30'], baked: ['#e6ea9a', '#a9be52', '#74872c', '#46561a'] },
} as const satisfies Record<string, { raw: Crust; baked: Crust }>;
type Taste = keyof typeof crusts;
const tastes = Object.keys(crusts) as Taste[];

const drawn = (markup: string): Picture => paint(168, 150, markup, 1.4);
/** What is left when somebody has taken one or two bites at its right side; they are as large as a mooncake, or `scale` times that. */
const bites = ['M240 -20C150 24 128 30 132 44C112 48 112 66 126 72C116 88 136 98 146 116L240 170Z',
  'M240 -60C120 -16 104 2 106 18C82 22 80 44 92 54C72 66 82 90 96 94C92 114 116 124 130 150L240 200Z'];
const bitten = (markup: string, bite: number, place = ''): string =>
  through(`<g transform="${place}">${shape(`M-400 -400H600V600H-400Z${bites[bite]}`, '#ffffff', 'fill-rule="evenodd"')}</g>`, markup);
const paste = many([26, 18, 9, 0], (y) => `<g transform="translate(0 ${y})">${shape(scallops(0.9, 0.16), y ? '#6a2f22' : '#8a4630')}</g>`) +
  `<g ${relief({ depth: 3 })}>${oval(cx + 12, cy + 14, 24, 24, lit('#ffd98a', '#ff9f30', '#e26a1a'))}</g>`;
const bittenCake = (bite: number): Picture => drawn(bitten(paste, bite, 'translate(17 4)') + bitten(cake(crusts.lotus.baked, true), bite));
const moon = `${oval(150, 150, 148, 148, glow('#fff3c0 0.8', '#ffe9a0 0.5', '#ffe9a0 0'))}`;
const disc = `${oval(150, 150, 104, 104, lit('#fffdf0', '#ffefb4', '#f6d67e'))}` +
  `${oval(118, 120, 22, 17, '#e8c670', 'opacity=".45"')}${oval(158, 186, 30, 22, '#e8c670', 'opacity=".4"')}${oval(170, 102, 12, 9, '#e8c670', 'opacity=".4"')}`;
const moonAt = 'translate(38 64) scale(1.34)';

/** One that has been cut: the bean paste, and the yolk of a salted egg. */
const half = (() => {
  const wall = 'M10 62H158V96Q84 112 10 96Z';
  return `${groundShadow(cx, 100, 84, 18, 0.45)}<g ${relief({ depth: 2, dark: '#8a3c12 0.4' })}>${inside('M0 0H168V63H0Z', cake(crusts.lotus.baked, true))}</g>` +
    `<g ${relief({ depth: 3, light: '#ffffff 0.6', dark: '#6a2a10 0.5' })}>${shape(wall, lit('#f7bd62', '#d98a3c', '#b45f26'))}</g>` +
    `${shape('M20 70H148V90Q84 103 20 90Z', lit('#9a5540', '#74352a', '#4a1c14'))}<g ${relief({ depth: 3 })}>${oval(86, 83, 27, 13, lit('#ffe08a', '#ffa52e', '#e8701a'))}</g>`;
})();

const ball = (colours: readonly [string, string, string], more = ''): Picture => paint(84, 80,
  `${groundShadow(42, 68, 38, 10, 0.4)}<g ${relief({ depth: 4, light: '#ffffff 0.55', dark: '#3a1810 0.4' })}>${oval(42, 38, 34, 31, lit(...colours))}</g>${more}`, 1.4);

/** In three columns, as they lie on their tray. */
const six = (draw: (index: number) => string): string => many(range(6), (index) => `<g transform="translate(${(index % 3) * 190} ${index < 3 ? 0 : 140})">${draw(index)}</g>`);
const glazed = paint(548, 290, six(() => cake(crusts.lotus.raw)));

export const cakePictures: Pictures = {
  ...Object.fromEntries(tastes.flatMap((taste) => [[`${taste}Raw`, drawn(cake(crusts[taste].raw))], [`${taste}Baked`, drawn(cake(crusts[taste].baked, true))]])),
  bitten1: bittenCake(0),
  bitten2: bittenCake(1),
  half: drawn(half),
  lotusFilling: ball(['#ffe3a0', '#eab456', '#b97a2c'], `<g ${relief({ depth: 3 })}>${oval(46, 30, 15, 12, lit('#ffc46a', '#ff8f2a', '#dd5f16'))}</g>`),
  beanFilling: ball(['#b06a58', '#7a352c', '#4a1a18']),
  matchaFilling: ball(['#cfe08a', '#8fae42', '#5a7420']),
  glaze: coat(glazed, 'gloss', { colour: '#ffb52e', size: 0.5 }),
  /** Dough, flattened by hand: a filling goes onto it. */
  round: paint(132, 92, `${groundShadow(66, 74, 64, 14, 0.35)}<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#a8703a 0.35' })}>` +
    `${oval(66, 42, 60, 36, lit('#fff8e4', '#f9e2b6', '#e6c08a'))}</g>` +
    `${oval(66, 44, 34, 18, glow('#d9a868 0.4', '#d9a868 0'))}`, 1.3),
  moon: paint(300, 300, moon + disc, 1),
  moon1: paint(300, 300, moon + bitten(disc, 0, moonAt), 1),
  moon2: paint(300, 300, moon + bitten(disc, 1, moonAt), 1),
};
