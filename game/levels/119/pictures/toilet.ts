import { coat } from '../../../../art/coats';
import { dirtFor, over } from '../../../../art/dirt';
import { balls } from '../../../../art/foam';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, cropped, down, glow, inside, lit, paint, relief, tube, type Point } from '../../../../art/style';
import { inside as near, rubbish, toilet as size } from '../places';

const [w, h] = size;
const white = { light: '#ffffff 1', dark: '#4a6a8a 0.42' };
const china = (): string => down('#ffffff', '#f3f8fc', '#d3e2ee');

const foot = 'M150 372C156 470 214 500 222 566C226 596 206 606 196 628H424C414 606 394 596 398 566C406 500 464 470 470 372Z';
const hole = 'M310 234C392 234 452 270 452 322C452 376 392 420 310 420C228 420 168 376 168 322C168 270 228 234 310 234Z';
const cistern = bar(128, 44, 364, 168, 26, china());
const body = `<g ${relief({ depth: 9, ...white })}>${cistern}${shape(foot, china())}</g>` +
  `<g ${relief({ depth: 9, ...white })}>${oval(310, 324, 200, 138, lit('#ffffff', '#f6fafd', '#dbe8f2'))}</g>` + shape(hole, down('#b7cbdc', '#dfebf3', '#ffffff')) +
  inside(hole, oval(310, 356, 92, 46, down('#8fd0ea', '#c3ecf7')) + stroke('M250 350Q310 326 370 350', 5, '#ffffff', 'opacity=".7"'));
const toilet = paint(w, h, body, 1.1);

const lid = paint(420, 72, `<g ${relief({ depth: 7, ...white })}>${bar(6, 10, 408, 54, 22, down('#ffffff', '#f0f6fb', '#ccdde9'))}</g>` + bar(40, 18, 250, 8, 4, '#ffffff'), 1.2);
const button = paint(92, 92, `<g ${relief({ depth: 5, light: '#ffffff 1', dark: '#2a4a6a 0.5' })}>${oval(46, 46, 42, 42, lit('#ffffff', '#c9d6e4', '#93a6ba'))}</g>` +
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#1a4a7a 0.5' })}>${oval(46, 46, 31, 31, lit('#8fe0ff', '#3fa8e0', '#2379b8'))}</g>` +
  shape('M46 24C58 40 62 46 62 52C62 62 55 68 46 68C37 68 30 62 30 52C30 46 34 40 46 24Z', '#ffffff'));

const bare: Picture = { width: w, height: h, markup: `${bar(128, 44, 364, 168, 26, '#ffffff')}${shape(foot, '#ffffff')}${oval(310, 324, 200, 138, '#ffffff')}`, density: 1 } as Picture;
/** They have had a good time here. */
const germ = ([x, y, size, hue]: readonly [number, number, number, string]): string => `<g transform="translate(${x} ${y}) scale(${size})">` +
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#2a3a1a 0.4' })}>` +
    `${shape('M0 -24C8 -32 14 -22 20 -18C32 -18 28 -4 26 2C34 12 22 18 16 20C10 30 0 24 -4 22C-14 28 -20 18 -20 12C-32 8 -26 -6 -22 -8C-24 -22 -10 -20 0 -24Z', hue)}</g>` +
  oval(-8, -4, 5.5, 6.5, '#ffffff') + oval(8, -4, 5.5, 6.5, '#ffffff') + oval(-7, -3, 2.6, 3.4, '#2a2a3a') + oval(9, -3, 2.6, 3.4, '#2a2a3a') + stroke('M-6 8Q1 14 8 7', 3, '#2a3a2a') + '</g>';
const [green, violet, lemon] = ['#8fc94f', '#b48ae6', '#e3cf4a'];

/** The way into the bowl stays free: that comes later. */
const spares = [[310, 326, 150, 100], [310, 122, 60, 56]] as const;
const upper = (picture: Picture, density = 0.5): Picture => paint(w, h, inside(`M0 0H${w}V${h}H0Z${hole}`.replace('Z' + hole, 'Z'), place(picture, 0, 0)), density);
const filth = over(bare, { kind: 'mould', covers: 0.2, seed: 5, spares }, { kind: 'drips', covers: 0.12, colour: '#9cc45a', seed: 9, spares });
const dirt = paint(w, h, place(filth, 0, 0) + many([[186, 170, 1, green], [440, 92, 0.9, violet], [146, 330, 0.8, lemon], [468, 372, 0.9, green], [256, 520, 0.9, violet]] as const, germ), 0.7);
const suds = upper(coat(bare, 'spray', { size: 0.9 }), 0.45);

// ---- the bowl

const inBowl = (markup: string, density = 0.7): Picture => cropped([160, 226, 300, 196], inside(hole, markup), density);
const grime = inBowl(`<g transform="translate(160 226)">` +
  `${dirtFor([300, 196], { kind: 'mould', covers: 0.34, seed: 3, size: 0.6 }, { kind: 'drips', covers: 0.2, colour: '#9cc45a', seed: 6, size: 0.7 })}</g>` +
  many([[214, 292, 0.8, violet], [392, 280, 0.9, green], [300, 262, 0.7, lemon], [404, 362, 0.7, violet], [226, 364, 0.7, green]] as const, germ), 0.9);
const murky = inBowl(oval(310, 356, 100, 52, down('#7fa04a', '#b5cc74')) + many(range(5), (index) => oval(262 + index * 24, 350 + (index % 3) * 10, 7, 5, '#dcecaa', 'opacity=".8"')));
/** It rises while the bowl is rinsed. */
const dirtyWater = (top: string, low: string, y: number, rx: number, ry: number, more = ''): Picture =>
  inBowl(oval(310, y, rx, ry, down(top, low)) + stroke(`M${310 - rx * 0.6} ${y}Q310 ${y - 16} ${310 + rx * 0.6} ${y}`, 5, '#ffffff', 'opacity=".4"') + more);
const froth = balls([[214, 300, 15], [236, 286, 19], [262, 278, 13], [228, 312, 12], [398, 344, 13], [384, 362, 18], [356, 376, 14], [408, 326, 9], [330, 384, 9]]);
const bowlSuds = inBowl(place(coat({ ...bare, markup: shape(hole, '#ffffff') }, 'foam', { size: 0.7 }), 0, 0));
const gel = inBowl(`<g opacity=".92" ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#1a4a9a 0.5' })}>` +
  `${shape('M168 300C196 244 260 234 310 234C366 234 430 246 452 300C440 318 430 300 418 316C410 344 396 340 388 312C374 296 364 320 356 338' +
    'C344 350 334 330 330 306C316 296 304 316 296 346C284 352 276 328 270 308C256 300 246 330 236 334C222 336 222 306 208 304C196 300 184 320 168 300Z', down('#7fc4ff', '#3f86e8'))}</g>`, 1);
/** Round and round. */
const spiral = (turn: number): readonly Point[] => range(15).map((index) => {
  const angle = turn + index * 0.36;
  return [150 + Math.cos(angle) * (14 + index * 8.4), 150 + Math.sin(angle) * (14 + index * 8.4)];
});
const arms = many(range(4), (index) => shape(tube(spiral((index * Math.PI) / 2), 3, 12, 20, 12, 2), index % 2 ? '#ffffff' : '#d3f3ff', 'opacity=".85"'));
const swirl = paint(300, 300, oval(150, 150, 138, 138, glow('#1f6fb0 1', '#4fb4e6 0.95', '#9fdcf4 0.9')) + arms + oval(150, 150, 22, 22, '#17517f', 'opacity=".8"'), 0.9);

/** Where nobody looks. */
const gum = ([x, y, size, hue]: readonly [number, number, number, string]): string => `<g transform="translate(${x} ${y}) scale(${size})" ` +
  `${relief({ depth: 4, light: '#ffffff 0.9', dark: '#7a2a4a 0.45' })}>` +
  `${shape('M-34 4C-38 -14 -20 -24 -6 -20C6 -30 30 -22 32 -6C42 6 30 20 14 18C2 26 -30 24 -34 4Z', hue)}${shape('M-18 -4C-10 -14 4 -12 10 -6C4 -4 -8 -2 -18 -4Z', '#ffffff', 'opacity=".7"')}</g>`;
const lime = cropped([140, 376, 340, 170], many([[190, 410, 0.9, '#f79bb4'], [428, 414, 1, '#8fdcc4'], [270, 500, 1, '#b9a0f0'], [352, 516, 0.9, '#f79bb4']] as const, gum), 1);

const smears = upper(over({ ...bare, markup: `${shape(foot, '#ffffff')}${oval(310, 324, 200, 138, '#ffffff')}` },
  { kind: 'smears', covers: 0.3, colour: '#b9cf93', seed: 2, spares: [[310, 326, 150, 100]] }), 0.6);
const mist = upper(coat({ ...bare, markup: `${shape(foot, '#ffffff')}${oval(310, 324, 200, 138, '#ffffff')}` }, 'spray', { size: 0.8, colour: '#c9f0d8' }), 0.45);

// ---- the cistern from near

const [nw, nh] = near;
const wall = bar(60, 56, nw - 120, nh - 112, 56, '#ffffff');
const cavity = `M116 56H${nw - 116}A56 56 0 0 1 ${nw - 60} 112V${nh - 112}A56 56 0 0 1 ${nw - 116} ${nh - 56}H116A56 56 0 0 1 60 ${nh - 112}V112A56 56 0 0 1 116 56Z`;
const float = `<g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#7a2a10 0.45' })}>${bar(392, 60, 26, 150, 10, down('#e3edf5', '#a9bccd'))}` +
  `${stroke('M405 190C470 196 520 190 560 170', 12, '#c3d0dc')}${oval(590, 158, 46, 42, lit('#ffc08a', '#ff8a4a', '#e0632a'))}</g>`;
const cisternIn = paint(nw, nh, `<g ${relief({ depth: 12, ...white })}>${bar(10, 8, nw - 20, nh - 16, 90, china())}</g>` + shape(cavity, down('#8fb0c6', '#c9dde9', '#e9f3f9')) +
  inside(cavity, `<g ${blur(8)}>${stroke(cavity, 26, '#3f6a8a', 'opacity=".35"')}</g>` + float), 0.8);
const inCistern = (markup: string, density = 0.6): Picture => paint(nw, nh, inside(cavity, markup), density);
const slime = inCistern(dirtFor([nw, nh], { kind: 'mould', covers: 0.3, seed: 8, size: 1.1 }, { kind: 'drips', covers: 0.18, colour: '#9cc45a', seed: 4 }) +
  many([[180, 150, 1.6, green], [690, 330, 1.5, violet], [300, 400, 1.4, lemon], [640, 110, 1.2, green]] as const, germ), 0.6);
const water = (top: string, low: string): string => shape(`M0 230C140 206 240 252 400 230C560 206 700 252 ${nw} 226V${nh}H0Z`, down(`${top} 0.72`, `${low} 0.86`)) +
  stroke(`M60 250C180 226 260 270 400 250C540 226 680 270 ${nw - 60} 246`, 6, '#ffffff', 'opacity=".5"');
const plainWall: Picture = { ...bare, width: nw, height: nh, markup: wall };

export const toiletPictures: Pictures = {
  toilet, lid, button, dirt, suds, grime, murky, gel, bowlSuds, swirl, lime, smears, mist, cisternIn, slime,
  dirtyWater1: dirtyWater('#b5c383', '#8c9a52', 358, 112, 56),
  dirtyWater2: dirtyWater('#9aa45e', '#74783a', 346, 130, 70),
  dirtyWater3: dirtyWater('#80804a', '#5c5630', 332, 150, 90, froth),
  foulWater: inCistern(water('#a9c46a', '#6f8f3a'), 0.5),
  clearWater: inCistern(water('#b5ecff', '#6cc4ea'), 0.5),
  blueWater: inCistern(water('#6fb4ff', '#2f6fe0'), 0.5),
  cisternSuds: inCistern(place(coat(plainWall, 'spray', { size: 1.1 }), 0, 0), 0.4),
  ...Object.fromEntries(rubbish.map(([, name]) => [name, emoji(name, 104)])),
  chick: emoji('baby-chick', 110),
  roll: emoji('roll-of-paper', 120),
};
