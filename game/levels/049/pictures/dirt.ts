import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, blur, down, gradient, inside, lit, paint, relief, through, type Point } from '../../../../art/style';
import { dirtFor } from '../../../../art/dirt';
import { frost } from '../../../../art/textures';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { fridge, frozen, part, wall } from '../sizes';
import { hollows } from './fridge';
import { outline } from './parts';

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
const syrup = ['#ffd0de', '#f58aae', '#c04f7c'] as const;

const [width, height] = fridge;

/** One on each shelf and drawer, beside what has been forgotten there. */
const spills = paint(width, height,
  inside(hollows, spill(84, 176, 0.74, ketchup) + spill(354, 176, 0.74, jam, -1) + spill(78, 334, 0.74, slime) + spill(360, 334, 0.74, sauce, -1) +
    spill(92, 462, 0.7, yolk) + spill(350, 462, 0.7, syrup, -1)), 1);

/** Soft edges need few pixels. */
const filmed = (markup: string): Picture => paint(width, height, inside(hollows, markup), 0.6);
const grime = filmed(dirtFor(fridge, { kind: 'grease', colour: '#dcb474', covers: 0.34, seed: 5 }));
const stains = filmed(bar(0, 0, width, height, 0, '#e8dca6', 'opacity=".5"') + dirtFor(fridge, { kind: 'mould', colour: '#9dbd96', covers: 0.16, seed: 8 }));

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

/** The same in every build, and nowhere in rows. */
const strewn = (count: number): Point[] =>
  range(count).map((index) => [Math.abs(Math.sin(index * 12.9898) * 43758.5) % partWidth, Math.abs(Math.sin(index * 78.233) * 12543.7) % partHeight].map(Math.round) as [number, number]);
const partGrime = onPart(dirtFor(part, { kind: 'grease', colour: '#c9954f', covers: 0.5, seed: 14 }));
const crumbs = many(strewn(14), ([x, y], index) => oval(x, y, 4 + (index % 3), 3 + (index % 2), index % 2 ? '#a8a8a8' : '#dcdcdc'));
/** Each part has a spill of its own: the scene gives it the colour. */
const own = ['#ffffff', '#c4c4c4', '#7a7a7a'] as const;
const partSpills = onPart(spill(120, 84, 0.95, own) + spill(330, 96, 1.1, own, -1) + spill(226, 186, 0.7, own) + crumbs);
const streaks = many(range(9), (index) => stroke(`M${30 + index * 52} -10C${10 + index * 52} 90 ${60 + index * 52} 180 ${30 + index * 52} 300`, 15, '#ffffff', 'opacity=".55"'));
const partSuds = onPart(bar(0, 0, partWidth, partHeight, 0, '#cfe4ef', 'opacity=".5"') + streaks +
  many(strewn(70), ([x, y], index) => `<circle cx="${x}" cy="${y}" r="${4 + (index % 4) * 3}" fill="${lit('#ffffff', '#eaf7ff', '#b5d6ea')}"/>`));
const drops = many(strewn(130), ([x, y], index) => `<circle cx="${x}" cy="${y}" r="${5 + (index % 5) * 2}" fill="${lit('#ffffff', '#d9c4ff', '#9a78e0')}"/>`);
const partGel = onPart(bar(0, 0, partWidth, partHeight, 0, '#c9b2f5', 'opacity=".5"') + drops);

const web = place(emoji('spider-web', 150), 0, 0);
const stood = `M40 16H${wall[0] - 40}Q${wall[0] - 14} 18 ${wall[0] - 14} 46V${wall[1] - 20}Q${wall[0] / 2} ${wall[1]} 14 ${wall[1] - 20}V46Q14 18 40 16Z`;
/** It thins out towards the sides. */
const soft = `<g transform="translate(${wall[0] * 0.04} ${wall[1] * 0.04}) scale(0.92)" ${blur(14)}>${shape(stood, '#ffffff')}</g>`;
/** What gathers behind a fridge, on the kitchen's own tiles. */
const wallGrime = paint(wall[0], wall[1],
  `<g ${blur(7)}>${shape(stood, '#b59a72', 'opacity=".42"')}</g>${through(soft, dirtFor(wall, { kind: 'dust', colour: '#a8946f', covers: 0.56, seed: 31 }))}` +
  `<g opacity=".85"><g transform="translate(24 26)">${web}</g><g transform="translate(${wall[0] - 26} 300) scale(-1 1)">${web}</g></g>`, 0.5);

export const dirtPictures: Pictures = { spills, grime, stains, ice, partGrime, partSpills, partSuds, partGel, wallGrime };
