import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, down, gradient, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { frost, grease, mould } from '../../../../art/textures';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { fridge, frozen, part, wall } from '../sizes';
import { hollows } from './fridge';
import { outline } from './parts';
import { panel } from './room';

/** A spill with runs, wider than high; the light catches its edge. */
const spill = (x: number, y: number, scale: number, [light, middle, dark]: readonly [string, string, string], flip = 1): string =>
  `<g transform="translate(${x} ${y}) scale(${scale * flip} ${scale})" ${relief({ depth: 4, light: '#ffffff 0.75', dark: '#4a1e08 0.45' })}>` +
  shape(blob([[-62, -8], [-44, -26], [-14, -22], [10, -32], [40, -24], [64, -6], [58, 14], [50, 58], [40, 62], [34, 24], [14, 20], [6, 88], [-6, 90],
    [-10, 24], [-30, 22], [-36, 44], [-46, 44], [-48, 16]]), lit(light, middle, dark)) +
  many([[-78, 20, 7], [72, 34, 8], [22, 60, 6], [-24, 70, 5]], ([dx, dy, r]) => oval(dx!, dy!, r!, r! * 1.15, middle)) + oval(-22, -12, 16, 5, '#ffffff', 'opacity=".7"') + `</g>`;

const ketchup = ['#ff9a78', '#e2452f', '#a32014'] as const;
const yolk = ['#ffe98a', '#f5b52c', '#c77a12'] as const;
const jam = ['#d78ad0', '#9a3f97', '#5f2060'] as const;
const slime = ['#cfe27a', '#8aa832', '#566e1a'] as const;
const sauce = ['#c98a52', '#8a5226', '#57300f'] as const;

const [width, height] = fridge;

/** Dried up on shelves and walls. */
const spills = paint(width, height,
  inside(hollows, spill(118, 108, 0.95, ketchup) + spill(318, 130, 1, jam, -1) + spill(96, 262, 0.9, slime) + spill(300, 286, 1.05, ketchup, -1) +
    spill(212, 200, 0.8, sauce) + spill(120, 470, 0.85, yolk, -1) + spill(318, 462, 0.95, jam)), 1);

/** Soft edges need few pixels. */
const filmed = (markup: string): Picture => paint(width, height, inside(hollows, markup), 0.6);
const grime = filmed(place(grease(width, height, { colours: ['#ecc27c', '#b5803c'], cover: 0.46, seed: 5 }), 0, 0));
const stains = filmed(bar(0, 0, width, height, 0, '#e3d48f', 'opacity=".42"') + place(mould(width, height, { cover: 0.24, seed: 8 }), 0, 0));

const [iceWidth, iceHeight] = frozen.size;
const icicle = (x: number, index: number): string => {
  const [half, long] = [11 + (index % 3) * 5, 46 + ((index * 37) % 50)];
  return shape(`M${x - half} 0H${x + half}C${x + half * 0.8} ${long * 0.5} ${x + 4} ${long * 0.8} ${x} ${long}` +
    `C${x - 4} ${long * 0.8} ${x - half * 0.8} ${long * 0.5} ${x - half} 0Z`, down('#ffffff', '#d3edfb', '#9fd2f0'));
};
const drifts: Point[] = [[-20, 190], [-20, 96], [36, 70], [90, 92], [150, 66], [210, 88], [268, 62], [330, 86], [372, 66], [412, 92], [412, 190]];
/** Grown over a year: a thick coat with icicles. */
const ice = paint(iceWidth, iceHeight,
  inside(`M20 0H${iceWidth - 20}Q${iceWidth} 0 ${iceWidth} 20V${iceHeight - 20}Q${iceWidth} ${iceHeight} ${iceWidth - 20} ${iceHeight}H20Q0 ${iceHeight} 0 ${iceHeight - 20}V20Q0 0 20 0Z`,
    bar(0, 0, iceWidth, iceHeight, 0, '#d9effb', 'opacity=".94"') + place(frost(iceWidth, iceHeight, { cover: 0.9, seed: 4 }), 0, 0) +
      `<g ${relief({ depth: 5, light: '#ffffff 1', dark: '#3b8fcf 0.45' })}>${shape(blob(drifts), gradient(['#ffffff', '#dff2fd', '#b4dcf4']))}` +
      `${many(range(14), (index) => icicle(10 + index * 29, index))}</g>` +
      many(range(22), (index) => oval((index * 67) % iceWidth, 70 + ((index * 41) % 90), 3, 3, '#ffffff'))), 1);

// ---- what lies on a part, from the top

const [partWidth, partHeight] = part;
const onPart = (markup: string): Picture => paint(partWidth, partHeight, inside(outline, markup), 1);
const cover = (texture: (width: number, height: number, covering: object) => Picture, covering: object): string => place(texture(partWidth, partHeight, covering), 0, 0);

/** The same in every build, and nowhere in rows. */
const strewn = (count: number): Point[] =>
  range(count).map((index) => [Math.abs(Math.sin(index * 12.9898) * 43758.5) % partWidth, Math.abs(Math.sin(index * 78.233) * 12543.7) % partHeight].map(Math.round) as [number, number]);
const partGrime = onPart(cover(grease, { colours: ['#ecc27c', '#a8702e'], cover: 0.5, seed: 14 }));
const crumbs = many(strewn(14), ([x, y], index) => oval(x, y, 4 + (index % 3), 3 + (index % 2), index % 2 ? '#8a5226' : '#b8783c'));
const partSpills = onPart(spill(110, 80, 0.8, sauce) + spill(330, 96, 0.9, ketchup, -1) + spill(226, 190, 0.75, slime) + spill(410, 200, 0.6, yolk, -1) + spill(70, 200, 0.6, jam) + crumbs);
const streaks = many(range(9), (index) => stroke(`M${30 + index * 52} -10C${10 + index * 52} 90 ${60 + index * 52} 180 ${30 + index * 52} 300`, 15, '#ffffff', 'opacity=".55"'));
const partSuds = onPart(bar(0, 0, partWidth, partHeight, 0, '#cfe4ef', 'opacity=".5"') + streaks +
  many(strewn(70), ([x, y], index) => `<circle cx="${x}" cy="${y}" r="${4 + (index % 4) * 3}" fill="${lit('#ffffff', '#eaf7ff', '#b5d6ea')}"/>`));
const drops = many(strewn(130), ([x, y], index) => `<circle cx="${x}" cy="${y}" r="${5 + (index % 5) * 2}" fill="${lit('#ffffff', '#d9c4ff', '#9a78e0')}"/>`);
const partGel = onPart(bar(0, 0, partWidth, partHeight, 0, '#c9b2f5', 'opacity=".5"') + drops);

const web = place(emoji('spider-web', 150), 0, 0);
/** What gathers behind a fridge. */
const wallGrime = paint(wall[0], wall[1],
  inside(panel, place(grease(wall[0], wall[1], { colours: ['#d3c6a6', '#ab9a74'], cover: 0.42, seed: 31 }), 0, 0)) +
  `<g transform="translate(24 40)">${web}</g><g transform="translate(${wall[0] - 30} 330) scale(-1 1)">${web}</g>`, 0.6);

export const dirtPictures: Pictures = { spills, grime, stains, ice, partGrime, partSpills, partSuds, partGel, wallGrime };
