import { coat } from '../../../../art/coats';
import { facePictures, onSkin, type Person } from '../../../../art/face';
import { stray } from '../../../../art/face/beards';
import { locks } from '../../../../art/locks';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blur, cropped, gradient, inside, paint, relief } from '../../../../art/style';
import { lather } from '../../../../art/textures';
import { bar, range, shape, stroke } from '../../../../art/shapes';
import { HEAD, SIZE } from '../size';

/*
 * A man from the shoulders up, and all that has grown in his face. That is drawn around the middle of his nose, y down, in
 * units of the screen.
 */
const man: Person = {
  age: 'grown', shape: 'square', build: 'broad', hair: 'tousled', lashes: 'none', lips: 'bare', brows: 'full', wears: ['cape', '#e4f4fc', '#b4daee', '#f2675c'],
};
const dark = '#4a2a20';

const onFace = (markup: string): string => `<g transform="translate(0 ${-HEAD}) scale(${SIZE})">` +
  `${onSkin(man, `<g transform="scale(${1 / SIZE}) translate(0 ${HEAD})">${markup}</g>`)}</g>`;

// ---- the beard

/** From the sideburns to under the nose. */
const begins = (x: number): number => 70 - Math.max(0, Math.abs(x) - 64) * 0.5;
const box = { left: -280, top: -90, width: 560, height: 470 };
const beard = (isIn: (x: number, y: number) => boolean, size: number): Picture =>
  paint(box.width, box.height, locks({
    width: box.width, height: box.height, size, strand: '#c48a66', top: 20 * size,
    shaded: gradient(['#3d2119', '#6b4130', '#8f5d44', '#a8735a'], { at: [0.15, 0.42, 0.75, 1] }),
    sunny: gradient(['#6b4130', '#7f4f3a', '#94624a', '#a8735a']),
    grows: (x, y) => y + box.top > begins(x + box.left) && isIn(x + box.left, y + box.top),
  }), 1);
const wild = beard((x, y) => Math.abs(x) < (y < 60 ? 234 : 234 - ((y - 60) / 290) ** 2 * 130) && y < 318 - Math.abs(x) * 0.3, 1);
const short = beard((x, y) => y < 20 ? Math.abs(x) < 222 : Math.abs(x) < 222 * Math.sqrt(Math.max(0, 1 - ((y - 20) / 180) ** 2)), 0.52);

const lowerFace = 'M-260 -30L-222 4L-64 62Q0 76 64 62L222 4L260 -30V260H-260Z';
const dots = range(1100).map((index) => [Math.round(stray(index, 12.9898) * 240), Math.round(80 + stray(index, 78.233) * 170)] as const);
const stubble = cropped([-240, -100, 480, 320], onFace(`<g ${blur(5)}>${shape(lowerFace, '#7d5a50', 'opacity=".42"')}</g>` +
  inside(lowerFace, stroke(dots.map(([x, y]) => `M${x} ${y}l${x > 0 ? 2 : -2} 6`).join(''), 2.6, dark, 'opacity=".6"'))));

// ---- what is lathered on

/** Round puffs all along a border. */
const puffs = (places: readonly (readonly [number, number, number])[]): string =>
  places.map(([x, y, r]) => `M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`).join('');
const ring = (count: number, place: (turn: number) => readonly [number, number], radius: number) =>
  range(count).map((index) => [...place((index / count) * Math.PI * 2), radius + (index % 3) * 5] as const);
const foamOn = (outline: string, colours: readonly [string, string], seed: number): Picture =>
  cropped([-260, -300, 520, 560], `<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#5a8cb0 0.35' })}>` +
    `${inside(outline, `<g transform="translate(-260 -300)">${place(lather(520, 560, { colours, seed }), 0, 0)}</g>`)}</g>`, 0.8);

const jaw = ring(26, (turn) => [Math.cos(turn) * 196, 66 + Math.sin(turn) * (turn < Math.PI ? 142 : 60)], 30);
const shaving = foamOn(`M-200 10L-70 84H70L200 10V70C190 180 90 210 0 210C-90 210 -190 180 -200 70Z${puffs(jaw.filter(([x, y]) => y > begins(x) + 16))}` +
  puffs([[-110, 70, 36], [-62, 92, 30], [0, 96, 30], [62, 92, 30], [110, 70, 36], [-160, 26, 36], [160, 26, 36], [-196, -14, 28], [196, -14, 28]]), ['#ffffff', '#cfe8fa'], 41);
const round = ring(30, (turn) => [Math.cos(turn) * 190, -16 + Math.sin(turn) * 190], 26);
const washed = foamOn(`M-190 -16A190 190 0 1 1 190 -16A190 190 0 1 1 -190 -16Z${puffs(round)}`, ['#ffffff', '#ffd9e2'], 43);

/** Fine drops of lotion all over the skin. */
const dew = cropped([-200, -200, 400, 400], onFace(place(coat(paint(400, 400, bar(0, 0, 400, 400, 0, '#ffffff')), 'spray', { size: 0.75, seed: 5 }), -200, -200)), 0.8);

export const manPictures: Pictures = { ...facePictures(man), wild, short, stubble, shaving, washed, dew };
