import { balls } from '../../../../art/foam';
import type { Picture, Pictures } from '../../../../art/picture';
import { blob, blur, down, gloss, gradient, groundShadow, inside, lit, mirrored, paint, relief, type Point } from '../../../../art/style';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** The front of the bag: all its layers share this box. */
const width = 520;
const height = 360;

const centred = (markup: string): string => `<g transform="translate(${width / 2} 0)">${markup}</g>`;

const body = mirrored([0, 24], [90, 22, 150, 26, 186, 44], [214, 58, 226, 110, 236, 190], [246, 264, 252, 300, 244, 318], [236, 340, 160, 346, 0, 346]);
const flap = mirrored([0, 14], [96, 12, 166, 18, 198, 36], [216, 48, 222, 92, 224, 126], [224, 160, 186, 176, 150, 186], [96, 202, 60, 214, 0, 214]);
const outline = `${body}${flap}`;

const seam = (d: string, scale: number, hue: string, opacity: number): string =>
  `<g transform="translate(0 ${(1 - scale) * 150}) scale(${scale})">` +
  `<path d="${d}" fill="none" stroke="${hue}" stroke-width="4" stroke-dasharray="11 8" stroke-linecap="round" opacity="${opacity}"/></g>`;

interface Leather {
  light: string;
  middle: string;
  dark: string;
  thread: string;
}

const leather = ({ light, middle, dark, thread }: Leather, more = ''): string =>
  centred(`<g ${relief({ depth: 7, light: '#ffffff 0.5', dark: '#0d3a48 0.4' })}>${shape(body, lit(light, middle, dark))}</g>${seam(body, 0.93, thread, 0.7)}` +
    `<g ${relief({ depth: 6, light: '#ffffff 0.55', dark: '#0d3a48 0.45' })}>${shape(flap, lit(light, middle, dark))}</g>${seam(flap, 0.92, thread, 0.85)}${more}`);

const worn: Leather = { light: '#cfd9d6', middle: '#a9bcba', dark: '#86a09f', thread: '#e9eeea' };
const smooth: Leather = { light: '#a8d2ce', middle: '#74b3b1', dark: '#4f9295', thread: '#f1ead6' };
const shining: Leather = { light: '#5fd0cb', middle: '#1f9ea3', dark: '#0f6f7c', thread: '#ffe39a' };

/** Only where the leather is: strokes are seen from the middle of the bag. */
const onLeather = (markup: string): string => centred(inside(outline, markup));

const scratches: readonly (readonly Point[])[] = [
  [[-186, 96], [-150, 78], [-104, 84]], [[-170, 116], [-128, 104], [-96, 112]], [[70, 60], [118, 74], [160, 66]], [[96, 96], [140, 112], [186, 104]],
  [[-200, 240], [-150, 262], [-96, 250]], [[-180, 286], [-120, 300], [-70, 288]], [[60, 250], [120, 268], [190, 246]], [[90, 300], [150, 292], [206, 304]], [[-30, 274], [10, 290], [40, 272]],
];
const along = (points: readonly Point[]): string => `M${points[0]!.join(' ')}Q${points[1]!.join(' ')} ${points[2]!.join(' ')}`;

const cracks = many(scratches, (points) =>
  stroke(along(points), 9, '#5e7674', 'opacity=".75"') + `<g transform="translate(1 3)">${stroke(along(points), 3, '#eef4f1', 'opacity=".8"')}</g>`);
const corners = both(shape(blob([[250, 350], [250, 286], [214, 316], [190, 350]]), '#c9b79a', `opacity=".7" ${blur(3)}`));

/** Filled with paste, thick and pale; then sanded down, until only a trace of it is left. */
const filled = onLeather(`<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#9a6a3a 0.5' })}>${many(scratches, (points) => stroke(along(points), 22, '#f6e3c0'))}</g>`);
const rough = onLeather(many(range(150), (index) => {
  const [x, y] = [((index * 97.3) % 470) - 235, 30 + ((index * 61.7) % 300)];
  return stroke(`M${x.toFixed(0)} ${y.toFixed(0)}l${(8 + (index % 5) * 3)} ${(index % 3) * 3 - 3}`, 3 + (index % 2), index % 3 ? '#f4efe4' : '#7f9896', 'opacity=".5"');
}));
const sandDust = onLeather(`<g ${blur(4)}>${many(range(26), (index) => oval(((index * 83) % 460) - 230, 50 + ((index * 57) % 280), 34, 15, '#f3e6cd', 'opacity=".5"'))}</g>` +
  many(range(70), (index) => oval(((index * 47.7) % 460) - 230, 36 + ((index * 71.3) % 300), 2.4, 2, '#fff8e6', 'opacity=".8"')));

const smear = (x: number, y: number, scale: number, turn: number, hue: string): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})" ${relief({ depth: 3, light: '#ffffff 0.35', dark: '#4a2a10 0.35' })}>` +
  `${shape(blob([[-78, 4], [-50, -24], [-8, -20], [20, -34], [64, -18], [82, 10], [50, 18], [34, 36], [0, 22], [-30, 34], [-56, 20]]), lit(hue, '#9c7048'), 'opacity=".9"')}` +
  `${many([[-92, -22, 9], [92, -26, 7], [74, 42, 10], [-64, 46, 7], [10, 52, 5]], ([dx, dy, r]) => oval(dx!, dy!, r!, r! * 0.9, '#a97b50'))}</g>`;
const dirt = onLeather(smear(-160, 150, 0.95, 14, '#c99a68') + smear(150, 130, 0.8, -20, '#b98a5c') + smear(30, 300, 1.05, 4, '#c99a68') +
  smear(-190, 290, 0.7, -8, '#b98a5c') + smear(206, 256, 0.75, 70, '#c99a68') + smear(-70, 60, 0.6, -30, '#b98a5c'));

const spot = ([x, y]: Point, index: number): string =>
  oval(x, y, 17, 15, '#7b8f4e', 'opacity=".35"') + many(range(6), (dot) =>
    oval(x + Math.cos(dot * 1.05 + index) * (6 + (dot % 3) * 5), y + Math.sin(dot * 1.05 + index) * (5 + (dot % 3) * 4), 4.4, 4, dot % 2 ? '#56693a' : '#8aa05c', 'opacity=".85"'));
/** Mould has settled where the flap ends. */
const mould = onLeather(many<Point>([[-196, 172], [-158, 192], [-114, 204], [-66, 218], [62, 220], [112, 206], [160, 190], [198, 168]], spot));

/** No two puffs in a row. */
const suds = onLeather(balls(range(100).map((index) => [((index * 0.755) % 1) * 480 - 240, 24 + ((index * 0.57) % 1) * 310, 15 + (index % 4) * 5])));

const shine = centred(inside(body, gloss(-130, 250, 70, 22, { turn: -12, opacity: 0.5 }))) +
  centred(inside(flap, gloss(-110, 66, 100, 24, { turn: -8, opacity: 0.75 }) + gloss(120, 50, 40, 10, { turn: 8, opacity: 0.5 })));

const gold = lit('#fff3b0', '#f9c84a', '#d98a2b');
const dull = lit('#e9dcc0', '#c9b48a', '#a08a66');
const clasp = (metal: string): Picture => paint(110, 110,
  `<g ${relief({ depth: 4 })}>${bar(21, 26, 68, 62, 20, metal)}</g>${bar(34, 39, 42, 36, 12, '#0f6f7c', 'opacity=".45"')}<g ${relief({ depth: 3 })}>` +
    `${shape('M38 58L42 38L51 46H59L68 38L72 58C72 72 64 78 55 78C46 78 38 72 38 58Z', metal)}</g>`, 1.6);

/** Behind the bag, up to where a hand takes it. */
const handle = (hue: Leather): Picture => paint(330, 210,
  `<g ${relief({ depth: 5, light: '#ffffff 0.5', dark: '#0d3a48 0.4' })}>${stroke('M34 204C34 50 92 24 165 24C238 24 296 50 296 204', 26, hue.middle)}</g>` +
    `<path d="M34 200C34 54 94 25 165 25C236 25 296 54 296 200" fill="none" stroke="${hue.thread}" stroke-width="3.5" stroke-dasharray="10 8" opacity=".8"/>`, 1.2);

const state = (hue: Leather, more = ''): Picture => paint(width, height, leather(hue, more), 1.3);
const coat = (markup: string, density = 1.1): Picture => paint(width, height, markup, density);

export const bagPictures: Pictures = {
  wornBag: state(worn, inside(outline, corners)),
  cracks: coat(onLeather(cracks)),
  smoothBag: state(smooth),
  newBag: paint(width, height, leather(shining) + shine, 1.5),
  dirt: coat(dirt),
  mould: coat(mould),
  suds: coat(suds, 0.8),
  paste: coat(filled),
  rough: coat(rough, 0.9),
  sandDust: coat(sandDust, 0.7),
  wornHandle: handle(worn),
  newHandle: handle(shining),
  dullClasp: clasp(dull),
  goldClasp: clasp(gold),
  bagShadow: paint(620, 90, groundShadow(310, 45, 300, 40, 0.4), 0.6),
  bench: paint(900, 150, `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#8a4a1e 0.35' })}>${bar(10, 10, 880, 44, 18, down('#f9d3a2', '#e2aa74'))}</g>` +
    `${both(bar(330, 52, 44, 98, 8, gradient(['#e2aa74', '#c98d58']))).replace(/^/, '<g transform="translate(450 0)">')}</g>`, 1),
};
