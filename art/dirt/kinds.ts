import { blob, blur, glow, inside, lit, relief } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { darker, type Lay, lighter, type Looks, mix, type Spot } from './lay';

interface Kind extends Looks {
  colour: string;
  draw(lay: Lay, colour: string): string;
}

const thick = (depth: number, hue: string): string => relief({ depth, light: `${lighter(hue, 0.75)} 0.75`, dark: `${darker(hue, 0.75)} 0.5` });
const put = ({ x, y }: Spot, turn: number, scale: number, markup: string): string =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)}) scale(${scale.toFixed(2)})">${markup}</g>`;
/** A speck, between `small` and `large`. */
const speck = (lay: Lay, small: number, large: number, fill: string, opacity = 0.75) => ({ x, y, roll }: Spot): string => {
  const r = roll(small, large) * lay.size;
  return oval(Math.round(x), Math.round(y), Math.round(r * 10) / 10, Math.round(r * 8) / 10, fill, `opacity="${opacity}"`);
};
const oneOf = <Choice>(choices: readonly Choice[], luck: number): Choice => choices[Math.floor(luck * choices.length)]!;

/** Lies thick and glossy, and runs down so many units. */
const liquid = (opacity: number, long: readonly [number, number]) => (lay: Lay, hue: string): string => {
  const edges = lay.edges();
  return `<g opacity="${opacity}"><g ${thick(4, hue)}>${shape(edges.map(blob).join(''), hue)}${lay.runs(edges, hue, long, 13)}${lay.drops(lay.beside(34, 0.5), hue, [3, 9])}</g>` +
    `${shape(lay.patches(0.4), lighter(hue, 0.3), 'opacity=".45"')}${lay.glints(edges, '#ffffff', { opacity: 0.75 })}</g>`;
};

/** From a thin edge to a thick middle, in steps. */
const veil = (lay: Lay, hue: string, soft: number, steps: readonly (readonly [part: number, opacity: number])[]): string =>
  `<g ${blur(soft * lay.size)}>${many(steps, ([part, opacity]) => shape(lay.patches(part), hue, `opacity="${opacity}"`))}</g>`;

/** Wet earth in lumps. */
function mud(lay: Lay, hue: string): string {
  const edges = lay.edges();
  return `<g ${thick(5, hue)}>${shape(edges.map(blob).join(''), hue)}${lay.runs(edges, hue, [12, 34], 16)}${lay.drops(lay.beside(38, 0.4), hue, [3, 8], lighter(hue))}</g>` +
    `<g ${thick(3, hue)}>${shape(lay.patches(0.5), darker(hue, 0.2))}</g>${lay.glints(edges, lighter(hue, 0.6), { opacity: 0.5 })}` +
    many(lay.upon(46, 0.3), speck(lay, 3, 5, darker(hue, 0.45), 0.5));
}

/** Wiped over by somebody who was in a hurry. */
function smears(lay: Lay, hue: string): string {
  const hues = [lighter(hue, 0.5), darker(hue, 0.25)];
  const streak = (spot: Spot): string => put(spot, spot.roll(-32, -24), lay.size, stroke('M-34 0Q0 4 34 0', 3, oneOf(hues, spot.roll()), 'opacity=".4"'));
  return `<g opacity=".78"><g ${thick(2, hue)}>${shape(lay.patches(), hue)}</g>${inside(lay.patches(), many(lay.spots(26), streak))}</g>`;
}

const crumbShapes = ['M-9 -3L-2 -8L8 -5L10 3L3 8L-7 6Z', 'M-6 -6L5 -7L8 1L2 7L-8 4Z', 'M-5 -2L2 -5L6 1L0 5Z'] as const;
function crumbs(lay: Lay, hue: string): string {
  const hues = [hue, lighter(hue), darker(hue, 0.25)];
  const crumb = (spot: Spot): string => put(spot, spot.roll(0, 360), lay.size * spot.roll(0.5, 1.25), shape(oneOf(crumbShapes, spot.roll()), oneOf(hues, spot.roll())));
  return `<g ${thick(2, hue)}>${many(lay.spots(30, lay.amount.covers * 1.6), crumb)}</g>`;
}

/** A veil with fluff and lint in it. */
const lintShapes = ['M-13 3C-6 -9 4 9 13 -4', 'M-9 6C-12 -6 2 -10 8 -3C12 4 2 8 -1 2'] as const;
function dust(lay: Lay, hue: string): string {
  const lint = (spot: Spot): string => put(spot, spot.roll(0, 360), lay.size * spot.roll(0.6, 1.1), stroke(oneOf(lintShapes, spot.roll()), 2.4, darker(hue, 0.4), 'opacity=".6"'));
  const tuft = (spot: Spot): string => put(spot, spot.roll(0, 360), lay.size * spot.roll(0.7, 1.2),
    oval(-6, 0, 11, 8, lighter(hue, 0.55)) + oval(6, 3, 9, 7, lighter(hue, 0.4)) + oval(1, -5, 8, 6, lighter(hue, 0.7)));
  return `${veil(lay, hue, 2, [[1, 0.45], [0.66, 0.35], [0.36, 0.35]])}<g opacity=".75">${many(lay.upon(80, 0.5), tuft)}</g>${many(lay.upon(40, 0.55), lint)}`;
}

const soot = (lay: Lay, hue: string): string =>
  veil(lay, hue, 1.5, [[1, 0.4], [0.76, 0.45], [0.5, 0.5], [0.25, 0.6]]) + many(lay.beside(20, 0.6), speck(lay, 1.5, 4, hue)) + many(lay.upon(30, 0.35, 0.6), speck(lay, 2, 4, lighter(hue, 0.3), 0.5));

/** A stain, the crust in it, and the holes in that. */
const rust = (lay: Lay, hue: string): string =>
  `${veil(lay, mix(hue, '#ffc070', 0.45), 2, [[1, 0.65]])}<g ${thick(3, hue)}>${shape(lay.patches(0.72), hue)}</g><g ${thick(2, darker(hue, 0.3))}>${shape(lay.patches(0.32), darker(hue, 0.3))}</g>` +
  many(lay.upon(17, 0.22), speck(lay, 1.5, 4, darker(hue, 0.55))) + many(lay.upon(23, 0.2), speck(lay, 1.5, 4, lighter(hue, 0.4)));

function moss(lay: Lay, hue: string): string {
  const cushion = (part: number, fill: string, r: number): string => {
    const tufts = many(lay.edges(part), (edge) => many(edge.filter((_, index) => index % 2 === 0), ([x, y], index) =>
      oval(Math.round(x), Math.round(y), (r + (index % 3)) * lay.size, (r + (index % 2)) * lay.size, fill)));
    return `<g ${thick(3, fill)}>${shape(lay.patches(part), fill)}${tufts}</g>`;
  };
  return cushion(1, hue, 6) + cushion(0.55, lighter(hue, 0.18), 5) + many(lay.upon(22, 0.45), speck(lay, 2, 3.4, lighter(hue, 0.55), 0.8));
}

/** Rings that grow into each other. */
function mould(lay: Lay, hue: string): string {
  const fur = glow(`${darker(hue, 0.3)} 0.9`, `${hue} 0.85`, `${lighter(hue, 0.6)} 0.9`, `${lighter(hue, 0.6)} 0`);
  return `${veil(lay, lighter(hue, 0.45), 2, [[1, 0.8]])}${many(lay.upon(40), speck(lay, 15, 27, fur, 0.95))}${many(lay.beside(24, 0.4), speck(lay, 3, 5, fur, 0.95))}`;
}

/** What hard water leaves: one line for each time that it has dried. */
const scale = (lay: Lay, hue: string): string =>
  many([1, 0.74, 0.5, 0.28], (part) => `<g ${relief({ depth: 2, light: '#ffffff 0.95', dark: '#8a7a70 0.45' })}>${shape(lay.patches(part), hue, 'fill-opacity=".5"')}</g>`) +
  many(lay.beside(22, 0.35), speck(lay, 2, 4, hue, 0.8));

function scratches(lay: Lay, hue: string): string {
  const lines = many(range(3), (index) => {
    const d = `M${-30 + index * 7} ${index * 9 - 8}Q${index * 3} ${index * 9 - 12} ${28 - index * 6} ${index * 9 - 7}`;
    return `<g transform="translate(.8 2)">${stroke(d, 2.6, '#ffffff', 'opacity=".8"')}</g>${stroke(d, 2.8, hue)}`;
  });
  return many(lay.spots(74, lay.amount.covers * 1.4), (spot) => put(spot, spot.roll(-54, -22), lay.size * spot.roll(0.6, 1.3), lines));
}

/** In the upper corners, where nobody dusts. */
function cobweb(lay: Lay, hue: string): string {
  const reach = Math.min(lay.width, lay.height) * (0.25 + lay.amount.covers * 0.5);
  const rays = range(6).map((index) => (index / 5) * (Math.PI / 2));
  const end = (turn: number, part: number): string => `${Math.round(Math.cos(turn) * reach * part)} ${Math.round(Math.sin(turn) * reach * part)}`;
  const threads = many(rays, (turn, index) => `M0 0L${end(turn, index % 2 ? 0.86 : 1)}`) +
    many([0.24, 0.42, 0.6, 0.78], (part) => many(rays.slice(1), (turn, index) => `M${end(rays[index]!, part)}Q${end((turn + rays[index]!) / 2, part * 0.86)} ${end(turn, part)}`));
  const web = `<g transform="translate(1 2)">${stroke(threads, 2.4, '#6b5a58', 'opacity=".35"')}</g>${stroke(threads, 2.2, hue, 'opacity=".92"')}`;
  return `${web}<g transform="translate(${lay.width} 0) scale(-.72 .72)">${web}</g>`;
}

/** Clear and wrinkled, with caught air. */
function glue(lay: Lay, hue: string): string {
  const air = `<circle r="6" fill="#fff" fill-opacity=".35" stroke="#a9853f" stroke-opacity=".55" stroke-width="1.5"/>${oval(-2, -2, 1.8, 1.4, '#fff')}`;
  return `<g opacity=".8"><g ${thick(4, hue)}>${shape(lay.patches(), hue, 'fill-opacity=".75"')}</g></g>${lay.glints(lay.edges(), '#ffffff', { opacity: 0.95 })}` +
    many(lay.upon(34, 0.5), (spot) => put(spot, 0, lay.size * spot.roll(0.5, 1.2), air));
}

/** Paper that came off in pieces, and what held it. */
function sticker(lay: Lay, hue: string): string {
  const torn = many(lay.edges(0.7), (edge) => `M${edge.filter((_, index) => index % 3 === 0)
    .map(([x, y], index) => `${Math.round(x) + ((index * 7) % 9) - 4} ${Math.round(y) + ((index * 5) % 9) - 4}`).join('L')}Z`);
  const print = many(range(Math.ceil(lay.height / 26)), (row) => bar(0, row * 26, lay.width, 9, 0, row % 3 ? '#8fc4e8' : '#f29a8a', 'opacity=".5"'));
  return `${shape(lay.patches(), '#e8cf94', 'opacity=".5"')}<g ${thick(2, '#c9b49a')}>${shape(torn, hue)}</g>${inside(torn, print)}`;
}

/** Red and sore, never open. */
function sores(lay: Lay, hue: string): string {
  const sore = oval(0, 0, 34, 28, glow(`${hue} 0.8`, `${hue} 0.5`, `${hue} 0`)) + `<g ${thick(2, hue)}>${oval(0, 0, 13, 10, lit(lighter(hue, 0.4), hue))}</g>` +
    stroke('M-24 -12L-17 -7M-25 3H-17M22 -11L16 -6M25 5H17', 3, hue, 'opacity=".6"');
  return many(lay.spots(96, lay.amount.covers * 1.4), (spot) => put(spot, spot.roll(-30, 30), lay.size * spot.roll(0.7, 1.2), sore));
}

/** Dull all over: the colours come back when it is gone. */
const haze = (lay: Lay, hue: string): string => bar(0, 0, lay.width, lay.height, 0, hue, `opacity="${lay.amount.covers}"`);

/*
 * What things can be dirty with. Each is drawn like everything else: an edge, a light from the upper left, and little else.
 */
export const kinds = {
  mud: { colour: '#9a6a46', size: 92, draw: mud },
  /** Sauce, paint, juice. */
  splashes: { colour: '#e0673f', size: 58, draw: liquid(0.94, [6, 18]) },
  drips: { colour: '#8a5a3c', size: 56, stretch: 1.9, draw: liquid(0.94, [30, 90]) },
  grease: { colour: '#dba03a', size: 84, draw: liquid(0.82, [20, 70]) },
  smears: { colour: '#b58a62', size: 46, stretch: 2.8, turn: 62, draw: smears },
  crumbs: { colour: '#d99a55', size: 60, draw: crumbs },
  dust: { colour: '#b7aa9e', size: 110, stretch: 0.7, draw: dust },
  soot: { colour: '#4c4048', size: 74, stretch: 1.5, draw: soot },
  rust: { colour: '#c8662c', size: 64, draw: rust },
  moss: { colour: '#6fa04a', size: 80, draw: moss },
  mould: { colour: '#7f9a86', size: 56, draw: mould },
  scale: { colour: '#f1ece0', size: 96, draw: scale },
  scratches: { colour: '#8a6a5a', size: 60, draw: scratches },
  cobweb: { colour: '#ffffff', size: 60, draw: cobweb },
  glue: { colour: '#f3dfa4', size: 84, draw: glue },
  sticker: { colour: '#fff9ee', size: 88, draw: sticker },
  sores: { colour: '#f0666a', size: 60, draw: sores },
  haze: { colour: '#a8957f', size: 200, draw: haze },
} satisfies Record<string, Kind>;
