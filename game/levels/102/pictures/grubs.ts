import { dice } from '../../../../art/dice';
import { place, silhouette, type Picture, type Pictures } from '../../../../art/picture';
import { coat } from '../../../../art/coats';
import { gradient, groundShadow, lit, paint, relief, through } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { onTile, skewers, threaded } from '../places';

/** Light, middle, dark of a body, its head, and the folds between its rings. */
type Hue = readonly [light: string, middle: string, dark: string, head: string, fold: string];
const hues = {
  pale: ['#fffbe6', '#f8e8bc', '#dcc088', '#d99a5c', '#c9a566'],
  crisp: ['#ffd98a', '#e59a3c', '#a8561f', '#7a3a18', '#7a3a14'],
} as const satisfies Record<string, Hue>;

const rings = [-34, -20, -6, 8, 22];
/** Round and content; what comes off the fire has no face any more. */
function grub([light, middle, dark, head, fold]: Hue, hasFace: boolean): string {
  const body = `${many(rings, (x, index) => oval(x, Math.abs(x) * 0.06, 15, 20 - (index === 0 ? 4 : 0), lit(light, middle, dark)))}${oval(38, 2, 15, 17, lit(light, head, head))}`;
  const folds = many([-27, -13, 1, 15], (x) => stroke(`M${x} -15Q${x + 4} 0 ${x} 16`, 2.5, fold, 'opacity=".55"'));
  const face = `${oval(37, -2, 3.4, 4.4, '#3a2018')}${oval(46, -2, 3.4, 4.4, '#3a2018')}${oval(36, -4, 1.2, 1.4, '#fff')}${oval(45, -4, 1.2, 1.4, '#fff')}` +
    `${stroke('M38 7Q42 11 46 7', 2.4, '#7a3a1e')}${oval(32, 5, 3.6, 2.4, '#ff9a8a', 'opacity=".8"')}`;
  const grilled = many([-30, -8, 14], (x) => stroke(`M${x} -14L${x + 8} 14`, 5, '#5a2410', 'opacity=".55"'));
  return `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#7a4a1a 0.45' })}>${body}</g>${folds}${hasFace ? face : grilled}`;
}
const [wide, high] = [112, 56];
const lying = (hue: Hue, hasFace: boolean): string => `<g transform="translate(54 25)">${grub(hue, hasFace)}</g>`;
const drawn = (markup: string): Picture => paint(wide, high, `${groundShadow(56, 46, 50, 8, 0.35)}${markup}`, 1.4);

const raw = drawn(lying(hues.pale, true));
const crisp = drawn(lying(hues.crisp, false));
const muddy = (seed: number): string => {
  const roll = dice(seed);
  return many(range(6), () => oval(roll(10, 84), roll(10, 42), roll(4, 10), roll(3, 7), '#8a5a34', 'opacity=".6"'));
};

/** Pointed at its far end, held by its near one. */
const stick = `<g ${relief({ depth: 3 })}>${shape('M60 4L66 26V336Q66 346 60 346Q54 346 54 336V26Z', gradient(['#8f5627', '#e2a866', '#a86a34'], { to: [1, 0] }))}</g>`;
const skewered = (food: Picture, places: readonly number[] = threaded): Picture =>
  paint(120, 350, stick + many(places, (y) => place(food, 4, 175 - y - high / 2)), 1.3);
const bare = paint(120, 350, stick, 1.3);

const all = (width: number, height: number, bits: readonly { at: readonly [number, number]; angle?: number }[]): Picture =>
  paint(width, height, many(bits, ({ at: [x, y], angle = 0 }) => `<g transform="translate(${width / 2 + x} ${height / 2 - y}) rotate(${-angle}) translate(${-wide / 2} ${-high / 2})">` +
    `${lying(hues.pale, false)}</g>`));
const spread = all(620, 260, onTile);
/** On the fire, from the middle of the four skewers. */
const grilling = all(520, 230, skewers.flatMap(([x]) => threaded.map((y) => ({ at: [x, y - 46] as const }))));

/** Ground spice lies only on the food. */
function spice({ width, height, ...thing }: Picture, grains: readonly string[], seed: number, count = 520): Picture {
  const roll = dice(seed);
  const strewn = many(range(count), (index) => bar(roll(0, width), roll(0, height), roll(7, 14), roll(5, 9), 3, grains[index % grains.length]!, `transform="rotate(${roll(-6, 6)})"`));
  return paint(width, height, through(place(silhouette({ width, height, ...thing }, '#ffffff', 1), 0, 0), strewn), 0.9);
}

const grains = { cumin: ['#fff3c0', '#5a3412', '#ffe9a0', '#7a4a1a'], chili: ['#e2321e', '#ff6a3a', '#b41a1a', '#ffb04a'] };
const seasoned = (food: Picture): Picture => paint(wide, high, place(food, 0, 0) + place(spice(food, [...grains.cumin, ...grains.chili], 7, 40), 0, 0), 1.4);
const done = seasoned(crisp);

export const grubPictures: Pictures = {
  grub: raw, dirtyGrub: drawn(lying(hues.pale, true) + through(lying(hues.pale, false).replaceAll(/fill="url[^"]*"/g, 'fill="#fff"'), muddy(3))),
  stick: bare, rawKebab: skewered(raw), crispKebab: skewered(crisp), doneKebab: skewered(done),
  // One bite is gone.
  tasted: skewered(done, threaded.slice(1)),
  salt: coat(spread, 'powder', { colour: '#d9cfc4', size: 0.6 }),
  cumin: spice(grilling, grains.cumin, 5),
  chili: spice(grilling, grains.chili, 9),
};
