import { facePictures, portrait, type Person } from '../../../../art/face';
import { skinOf } from '../../../../art/face/look';
import { coat } from '../../../../art/coats';
import { dice } from '../../../../art/dice';
import { over } from '../../../../art/dirt';
import { locks } from '../../../../art/locks';
import { armpit, outlines } from '../../../../art/people';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { blur, cropped, down, gradient, inside, lit, paint, relief, tube, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pit } from '../sizes';

/** Strong, and ticklish. */
const rider: Person = { age: 'grown', build: 'broad', hair: 'quiff', hairColour: 'brown', brows: 'full', lashes: 'none', wears: ['tee', '#ffd46a', '#efa63a', '#fff3cf'] };

const [width, height] = pit.size;
const corner = [600 + pit.at[0] - width / 2, 500 - pit.at[1] - height / 2] as const;
/** Along the fold, and nowhere else: [half width, half height]. */
const hollow = (half: Point, fill = '#ffffff', more = ''): string => oval(478, 472, ...half, fill, `transform="rotate(-34 478 472)" ${more}`);
const onSkin = (markup: string, density = 1): Picture => cropped([...corner, width, height], inside(outlines.armpit, markup), density);

/** Without an edge. */
const softly = onSkin(`<g ${blur(16)}>${hollow([92, 142])}</g>`, 0.5);
const turn = (34 * Math.PI) / 180;
/** How far a place is from the middle of the hollow, 1 at the end of the hair. */
const away = (x: number, y: number, [halfWidth, halfHeight]: Point): number => {
  const [dx, dy] = [x - 478, y - 472];
  return Math.hypot((dx * Math.cos(turn) + dy * Math.sin(turn)) / halfWidth, (dy * Math.cos(turn) - dx * Math.sin(turn)) / halfHeight);
};

const [left, top] = corner;
const jungle = onSkin(
  `<g transform="translate(${left} ${top})">${locks({
    width, height, size: 0.62, grows: (x, y) => away(x + left, y + top + 18, [86, 136]) < 1,
    shaded: lit('#8a5a3c', '#6d4028', '#4d2a1c'), sunny: lit('#a8714c', '#7c4a2e', '#5a3220'), strand: '#3a1e14',
  })}</g>`, 1.3);

const roll = dice(5);
const stubble = onSkin(`<g ${blur(6)}>${hollow([84, 134], '#7a5a4a', 'opacity=".22"')}</g>` + many(range(460), () => {
  const [x, y] = [roll(350, 610), roll(320, 630)];
  return away(x, y, [88, 140]) < 1 ? stroke(`M${x.toFixed(0)} ${y.toFixed(0)}l${roll(-3, 1).toFixed(1)} ${roll(4, 9).toFixed(1)}`, 2.4, '#4d2a1c', 'opacity=".8"') : '';
}), 1.3);

// ---- on the bus

const { tones, line } = skinOf(rider);
const skin = lit(...tones);
const soft = relief({ depth: 6, light: '#fff6e8 0.6', dark: `${line} 0.34` });
const finger = (x: number, y: number): string => `<g ${relief({ depth: 3, light: '#ffffff 0.5', dark: `${line} 0.4` })}>${bar(x - 11, y - 10, 22, 40, 11, skin)}</g>`;
const knuckles = [[88, 124], [110, 114], [132, 114], [154, 124]] as const;
const fist = `<g ${soft}>${oval(120, 150, 46, 40, skin)}${many(knuckles, ([x, y]) => finger(x, y))}</g>`;
const upperArm = tube([[290, 800], [196, 660], [142, 440], [122, 180]], 84, 74, 56, 38);
const sleeve = tube([[320, 850], [262, 770], [206, 684]], 104, 96, 88);
/** He holds on, and has nothing to hide. */
const holdingOn = paint(860, 900, place(portrait(rider, 'laugh'), 140, 100) + `<g ${soft}>${shape(upperArm, skin)}</g>` +
  `<g ${relief({ depth: 6, light: '#ffffff 0.5', dark: '#8a4a1e 0.3' })}>${shape(sleeve, lit('#ffe08a', '#fcc455', '#eda238'))}</g>${fist}`, 1);

const strap = paint(110, 940, `<g ${relief({ depth: 3 })}>${bar(46, 0, 18, 840, 6, down('#f2675c', '#d94a4a'))}</g><g ${relief({ depth: 4 })}>` +
  `<path d="M55 830L100 916Q102 930 88 930H22Q8 930 10 916Z" fill="none" stroke="#fffaf0" stroke-width="17" stroke-linejoin="round"/></g>`, 1.1);

const pane = (x: number): string => bar(x, 150, 400, 330, 34, '#fffdf7') + bar(x + 16, 166, 368, 298, 24, down('#aee2f7', '#eaf7f2')) +
  inside(`M${x + 16} 166h368v298h-368z`, many([[30, 150, 90], [130, 210, 70], [210, 120, 86], [306, 180, 80]] as const, ([at, high, wide], index) =>
    bar(x + at, 464 - high, wide, high, 8, ['#f7c9b8', '#bfe0d6', '#f9dfae', '#cfd6f0'][index]!) + many(range(4), (row) => bar(x + at + 14, 480 - high + row * 34, wide - 28, 12, 4,
      '#ffffff', 'opacity=".6"'))));
const bus = paint(1700, 750, `<rect width="1700" height="750" fill="${down('#fff0d8', '#ffe2c4')}"/>${many([60, 460, 860, 1260], pane)}<rect y="520" width="1700" height="230" fill="` +
  `${down('#8fd6d0', '#5fb8b6')}"/>` +
  `<rect y="508" width="1700" height="18" fill="#fffaf0"/>${many(range(6), (index) => bar(30 + index * 290, 560, 250, 260, 46, gradient(['#ff9d7e', '#f2675c'])))}` +
    `<rect y="60" width="1700" height="20" rx="10" fill="#f7b733"/>` +
  '<rect y="64" width="1700" height="6" fill="#fff3b0" opacity=".8"/>', 0.6);

/** Only high screens show the row in front of him. */
const frontRow = paint(1700, 180, bar(0, 40, 1700, 140, 0, '#cf5450') + `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#8a2f2a 0.35' })}>` +
  `${many(range(5), (index) => bar(20 + index * 340, 6, 310, 260, 54, down('#ff8f76', '#e85f55')))}</g>`, 0.6);

export const armpitPictures: Pictures = {
  ...facePictures(rider, { near: 0.7, also: ['mouthWorried'] }),
  armpit: { ...armpit(rider), density: 0.9 },
  jungle,
  stubble,
  dull: over(softly, { kind: 'haze', covers: 0.5, colour: '#a98a6a' }, { kind: 'crumbs', covers: 0.25, colour: '#fff3e0', size: 0.5 }),
  lodgings: over(jungle, { kind: 'dust', covers: 0.5, colour: '#c9b08a', size: 0.5 }, { kind: 'crumbs', covers: 0.3, colour: '#fff3e0', size: 0.5 }, { kind: 'cobweb', covers: 0.5, size: 0.4 }),
  gel: coat(jungle, 'gloss', { colour: '#ff9cc4', size: 0.5, density: 0.9 }),
  lather: coat(jungle, 'foam', { size: 0.5, density: 0.8 }),
  balm: coat(softly, 'cream', { colour: '#fdfbff', size: 1.1, density: 0.8 }),
  mist: coat(softly, 'spray', { size: 0.7, density: 0.8 }),
  ladybird: emoji('lady-beetle', 44),
  blossom: emoji('blossom', 50),
  holdingOn, strap, bus, frontRow,
};
