import { dice } from '../../../../art/dice';
import type { Picture, Pictures } from '../../../../art/picture';
import { blur, cropped, gloss, glow, gradient, groundShadow, inside, lit, paint, relief, rounded, through, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { hooks, RADIUS } from '../places';

// All of it is drawn around the middle of the fan.
const disc = (r: number): string => `M${-r} 0A${r} ${r} 0 1 1 ${r} 0A${r} ${r} 0 1 1 ${-r} 0Z`;
const face = disc(RADIUS);
const onFace = (markup: string, density = 1.2): Picture => cropped([-RADIUS, -RADIUS, RADIUS * 2, RADIUS * 2], inside(face, markup), density);

/** A carp from above, its head to the left, about 150 long. */
const body = 'M-74 0C-66 -20 -34 -27 0 -20C28 -15 46 -8 58 -3C72 -16 92 -24 104 -20C98 -8 96 8 104 20C90 24 72 14 58 3C44 9 28 16 0 21C-34 27 -66 20 -74 0Z';
const fins = 'M-26 -22C-22 -44 -6 -52 8 -48C4 -36 -2 -24 -8 -20ZM-26 22C-22 44 -6 52 8 48C4 36 -2 24 -8 20Z';
const koi = (fill: string, fin: string, marks: string): string =>
  `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#a83a10 0.4' })}>${shape(fins, fin)}${shape(body, fill)}</g>${marks}`;
const painted = koi(lit('#ffc07a', '#ff8a3c', '#f0601e'), '#ffab62',
  inside(body, `${oval(-40, -6, 20, 22, '#fff6ea')}${oval(18, 6, 20, 15, '#fff6ea')}` +
    `${many(range(4), (index) => stroke(`M${-10 + index * 16} -14Q${-2 + index * 16} 0 ${-10 + index * 16} 14`, 2.4, '#d9480f', 'opacity=".4"'))}`) +
  `${oval(-56, -13, 4, 4.6, '#4a2412')}${oval(-56, 13, 4, 4.6, '#4a2412')}`);
const outline = (hue: string, width: number): string =>
  `${stroke(fins, width, hue)}${stroke(body, width, hue)}${oval(-56, -13, 4, 4, hue)}${oval(-56, 13, 4, 4, hue)}`;
/** They swim round after each other. */
const pair = (fish: string): string => `<g transform="translate(-14 -66) rotate(-8)">${fish}</g><g transform="translate(14 66) rotate(172)">${fish}</g>`;

const leaf = (r: number): string => `M0 0L${r * 0.94} ${-r * 0.34}A${r} ${r} 0 1 0 ${r * 0.94} ${r * 0.34}Z`;
const leaves: readonly (readonly [x: number, y: number, r: number, turn: number])[] = [
  [-112, -52, 34, 30], [-128, 22, 22, -50], [112, 50, 36, 200], [126, -24, 24, 140], [40, -132, 26, 80], [-46, 134, 28, -100],
];
const reed = 'M-96 132C-110 96 -104 70 -88 44M-84 140C-84 104 -76 86 -58 66M96 -132C110 -96 104 -70 88 -44M84 -140C84 -104 76 -86 58 -66';
const green = (markup: (r: number) => string): string => many(leaves, ([x, y, r, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${markup(r)}</g>`);
const plants = `<g ${relief({ depth: 3, light: '#eaffc8 0.8', dark: '#0f5a3a 0.5' })}>${stroke(reed, 8, '#5fb85a')}${green((r) => shape(leaf(r), lit('#b8ec82', '#5fb85a', '#2f8a55')))}</g>` +
  green((r) => stroke(`M0 0L${-r * 0.8} 0M0 0L${-r * 0.4} ${r * 0.66}M0 0L${-r * 0.4} ${-r * 0.66}`, 2, '#e4ffc8', 'opacity=".6"'));
const sketch = (hue: string, width: number): string => `${pair(outline(hue, width))}${green((r) => stroke(leaf(r), width, hue))}${stroke(reed, width, hue)}`;

const roll = dice(86);
/** What lies nearer to a site than to any other one. */
const cellOf = (site: Point, sites: readonly Point[]): readonly Point[] => sites.reduce<readonly Point[]>((cell, other) => {
  const [dx, dy] = [other[0] - site[0], other[1] - site[1]];
  if (!dx && !dy) return cell;
  const beyond = ([x, y]: Point): number => (x - (site[0] + other[0]) / 2) * dx + (y - (site[1] + other[1]) / 2) * dy;
  return cell.flatMap((corner, index) => {
    const next = cell[(index + 1) % cell.length]!;
    const [here, there] = [beyond(corner), beyond(next)];
    const cut = here / (here - there);
    const crossing: Point[] = here * there < 0 ? [[corner[0] + (next[0] - corner[0]) * cut, corner[1] + (next[1] - corner[1]) * cut]] : [];
    return here <= 0 ? [corner, ...crossing] : crossing;
  });
}, [[-900, -900], [900, -900], [900, 900], [-900, 900]]);

/** The net of light on the ground of a pool: thick where three waves meet. */
function caustics(across: number, down: number, cell: number): string {
  const columns = Math.ceil(across / cell) + 2;
  const sites = range(columns * (Math.ceil(down / cell) + 2)).map((index): Point =>
    [((index % columns) + roll(-0.42, 0.42)) * cell - across / 2 - cell / 2, (Math.floor(index / columns) + roll(-0.42, 0.42)) * cell - down / 2 - cell / 2]);
  const holes = sites.map((site) => rounded(cellOf(site, sites).map(([x, y]): Point => [site[0] + (x - site[0]) * 0.95, site[1] + (y - site[1]) * 0.95]), 0.42));
  return shape(`M${-across / 2} ${-down / 2}H${across / 2}V${down / 2}H${-across / 2}Z${holes.join('')}`, '#ffffff', 'fill-rule="evenodd"');
}

const water = shape(face, glow('#8eeee6', '#3cc4d6 1', '#1f8fc4 1'));
const swirls = many(range(9), (index) => {
  const r = 22 + index * 18;
  return stroke(`M${-r} ${index * 3}C${-r} ${-r * 1.1} ${r} ${-r * 1.2} ${r} ${index * 2}`, 8 - (index % 3) * 2, index % 2 ? '#ffffff' : '#bff6f2', `opacity=".6" transform="rotate(${index * 67})"`);
});

const bamboo = lit('#ffe6b0', '#e8b468', '#b97a3a');
const rim = `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#6a3a10 0.5' })}><path d="${disc(178)}" fill="none" stroke="${bamboo}" stroke-width="24"/></g>` +
  many(range(10), (index) => `<g transform="rotate(${index * 36 + 18})">${bar(-3, -190, 6, 24, 3, '#a9673c', 'opacity=".45"')}</g>`);
const loop = ([x, y]: Point): string => `<g ${relief({ depth: 1.5 })}>${stroke(`M${x} ${-y - 8}a8 8 0 1 0 0.1 0`, 5, '#f9c84a')}</g>`;
const frame = cropped([-212, -200, 424, 520], many(hooks, loop) +
  `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#6a3a10 0.5' })}>${bar(-13, 184, 26, 126, 13, gradient(['#b97a3a', '#f2c888', '#c98a48'], { to: [1, 0] }))}</g>` +
    `${many([232, 276], (y) => bar(-13, y, 26, 5, 2, '#a9673c', 'opacity=".5"'))}` +
  rim + `<g ${relief({ depth: 3 })}>${shape('M-22 176Q0 166 22 176L18 214Q0 224 -18 214Z', lit('#ff9d7e', '#f2675c', '#d94a4a'))}</g>${loop(hooks[2]!)}`, 1.4);

const drops = range(46).map((index): readonly [number, number, number] => {
  const far = Math.sqrt((index + 0.5) / 46) * 158;
  return [Math.cos(index * 2.4) * far, Math.sin(index * 2.4) * far, 13 + roll() * 13];
});

export const fanPictures: Pictures = {
  frame,
  ground: onFace(`${shape(face, glow('#fffdf4', '#f4efe0 1', '#e2d9c4 1'))}<g opacity=".55">${sketch('#7a9ab0', 2.6)}</g>`, 1.4),
  glue1: onFace(`${shape(face, '#a8e8ee', 'opacity=".5"')}` +
    `${many(range(6), (index) => stroke(`M-150 ${-110 + index * 46}Q-40 ${-140 + index * 46} 130 ${-122 + index * 46}`, 9, '#ffffff', 'opacity=".5"'))}`, 0.9),
  glue2: onFace(`${shape(face, '#7fdbe6', 'opacity=".35"')}<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#1f7a9a 0.5' })}>` +
    `${many(drops, ([x, y, r]) => oval(x, y, r * 1.15, r, '#8fe2ea', 'opacity=".9"'))}</g>`, 1),
  waves: onFace(`<g opacity=".8">${water}</g>${swirls}`, 1),
  glue3: onFace(`${shape(face, '#e8ffff', 'opacity=".28"')}${gloss(-70, -90, 70, 30, { turn: -38, opacity: 0.95 })}${gloss(90, 96, 44, 16, { turn: -38, opacity: 0.6 })}` +
    many(range(5), (index) => stroke(`M${-130 + index * 30} ${120 - index * 54}Q${-20 + index * 20} ${80 - index * 50} ${110 - index * 8} ${100 - index * 50}`, 7, '#ffffff', 'opacity=".45"')), 0.9),
  water: onFace(water, 1),
  ripples: onFace(`<g ${blur(1.2)}>${caustics(340, 340, 58)}</g>`, 1.1),
  lines: onFace(`<g opacity=".5" ${blur(2)}>${sketch('#0f5a90', 9)}</g>${sketch('#ffffff', 5)}`, 1.3),
  koi: onFace(pair(painted), 1.5),
  plants: onFace(plants, 1.4),
  shine: onFace(`${gloss(-84, -96, 58, 20, { turn: -42, opacity: 0.7 })}${gloss(-126, -36, 14, 8, { turn: -60, opacity: 0.6 })}`, 0.8),
  light: paint(1100, 700, through(oval(550, 350, 540, 340, glow('#ffffff', '#ffffff', '#ffffff 0')), `<g ${blur(3)} transform="translate(550 350)">${caustics(1100, 700, 150)}</g>`), 0.4),
  stand: paint(360, 90, `${groundShadow(180, 70, 170, 18, 0.5)}<g ${relief({ depth: 5 })}>${bar(30, 30, 300, 38, 18, lit('#e2a070', '#b0683c', '#8a4a28'))}` +
    `${bar(140, 8, 80, 34, 12, lit('#e2a070', '#b0683c', '#8a4a28'))}</g>`, 1.2),
};
