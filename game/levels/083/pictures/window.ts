import { emoji, place, resize, silhouette, type Picture, type Pictures } from '../../../../art/picture';
import { across, blur, down, gloss, glow, gradient, groundShadow, inside, paint, relief, softShadow, through } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { over, type Dirt } from '../../../../art/dirt';
import { pawPrint } from '../../../../art/ui';
import { coat } from '../../../../art/coats';
import { curtain, hole, near, pot, sash, valance } from '../sizes';

const wood = relief({ depth: 4, light: '#ffffff 0.9', dark: '#9a6a4a 0.4' });
const white = gradient(['#fffdf8', '#f3e6d6'], { to: [0.4, 1] });
type Size = readonly [width: number, height: number];

const box = (x: number, y: number, w: number, h: number): string => `M${x} ${y}h${w}v${h}h${-w}z`;
/** The rails of a frame around its panes. */
const rails = ([w, h]: Size, rail: number, rows: number, fill: string): string => {
  const pane = (h - rail * (rows + 1)) / rows;
  const holes = range(rows).map((row) => box(rail, rail + row * (pane + rail), w - 2 * rail, pane)).join('');
  return `<path d="${box(0, 0, w, h)}${holes}" fill="${fill}" fill-rule="evenodd" ${wood}/>`;
};
const glint = ([w, h]: Size, opacity = 0.5): string =>
  shape(`M${w * 0.2} ${h * 0.34}L${w * 0.56} ${h * 0.08}H${w * 0.74}L${w * 0.2} ${h * 0.46}Z`, '#ffffff', `opacity="${opacity}"`) +
  shape(`M${w * 0.34} ${h * 0.9}L${w * 0.84} ${h * 0.56}V${h * 0.62}L${w * 0.44} ${h * 0.9}Z`, '#ffffff', `opacity="${opacity * 0.7}"`);

const sashMarkup = (size: Size, rail: number): string =>
  `<rect width="${size[0]}" height="${size[1]}" fill="#cfeefa" opacity=".2"/>${glint(size)}${rails(size, rail, 2, white)}` +
  `<g ${wood}>${bar(size[0] - rail * 0.8, size[1] * 0.44, rail * 0.6, 44, 6, down('#ffe27a', '#e0a02e'))}</g>`;

const mesh = ([w, h]: Size, gap: number): string =>
  `<path d="${range(Math.floor(w / gap)).map((at) => `M${at * gap + 4} 0V${h}`).join('')}` +
    `${range(Math.floor(h / gap)).map((at) => `M0 ${at * gap + 4}H${w}`).join('')}" stroke="#5a7a80" stroke-width="1.4" opacity=".4"/>`;
/** Somebody has been through it once. */
const patch = (x: number, y: number, scale: number): string =>
  `<g transform="translate(${x} ${y}) rotate(-10) scale(${scale})"><g ${relief({ depth: 2 })}>${bar(-30, -28, 60, 56, 12, '#ff9d7e')}</g>` +
  `<rect x="-24" y="-22" width="48" height="44" rx="8" fill="none" stroke="#fff3e0" stroke-width="3" stroke-dasharray="7 5"/>${pawPrint(0, 1, '#fff3e0', 0.7)}</g>`;
const screenMarkup = (size: Size, rail: number, scale: number): string =>
  `<rect width="${size[0]}" height="${size[1]}" fill="#e6f4f2" opacity=".14"/>${mesh(size, 10 * scale)}${patch(size[0] * 0.66, size[1] * 0.72, scale)}` +
    `${rails(size, rail, 1, gradient(['#8fdcd3', '#4fb3b3']))}`;

// ---- cloth with little suns

const sun = (x: number, y: number, scale = 1): string =>
  `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${scale})">${oval(0, 0, 13, 13, '#ffe28a')}` +
    `${many(range(8), (ray) => `<rect x="-3" y="-28" width="6" height="10" rx="3" fill="#ffe28a" transform="rotate(${ray * 45})"/>`)}</g>`;
const cloth = gradient(['#6fd0cb', '#3aa3aa'], { to: [0.3, 1] });
const folds = (lines: readonly string[]): string => many(lines, (d) => stroke(d, 9, '#1f7580', 'opacity=".28"') + `<g transform="translate(8 0)">${stroke(d, 5, '#c9f5ee', 'opacity=".35"')}</g>`);

const gathered = 'M4 4H166C166 150 140 250 70 316C84 360 112 420 106 470Q54 482 6 472V4Z';
const [curtainWidth, curtainHeight] = curtain;
const hanging = `<g ${softShadow({ y: 4, soft: 5, opacity: 0.25 })}><g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#0d4a58 0.35' })}>${shape(gathered, cloth)}</g></g>` +
  inside(gathered, many([[40, 60], [110, 90], [60, 150], [130, 180], [34, 230], [40, 400], [84, 440]] as const, ([x, y]) => sun(x, y, 0.9)) +
    folds(['M44 0C44 140 40 240 26 316M86 0C86 150 78 250 42 316M128 0C128 150 108 250 58 316', 'M30 330C30 380 30 420 28 474M54 330C64 380 70 420 68 474'])) +
  `<g ${relief({ depth: 3 })}>${stroke('M4 318Q40 328 78 312', 18, '#ffc65c')}</g>`;

/** Both, spread out on a line. */
const [lineWidth, lineHeight] = near.cloth;
const leaf = (x: number): string => {
  const d = `M${x} 40H${x + 250}L${x + 254} 420Q${x + 222} 432 ${x + 190} 420T${x + 126} 420T${x + 62} 420T${x - 4} 420Z`;
  const suns = range(20).map((index) => [x + 30 + (index % 4) * 64 + (Math.floor(index / 4) % 2) * 30, 84 + Math.floor(index / 4) * 76] as const);
  return `<g ${relief({ depth: 5, light: '#ffffff 0.5', dark: '#0d4a58 0.35' })}>${shape(d, cloth)}</g>` +
    `${inside(d, many(suns, ([sx, sy]) => sun(sx, sy, 1.1)) + folds([`M${x + 66} 40V430M${x + 186} 40V430`]))}`;
};
const peg = (x: number): string => `<g ${relief({ depth: 2 })}>${bar(x - 6, 16, 12, 44, 5, '#e2a166')}</g>`;
const leaves = leaf(20) + leaf(290);
const spread = leaves + many([36, 145, 256, 306, 415, 526], peg);

const [valanceWidth, valanceHeight] = valance;
const scallops = `M6 12H634V56${range(8).map((index) => `Q${634 - index * 78.5 - 39} 104 ${(634 - (index + 1) * 78.5).toFixed(1)} 56`).join('')}Z`;
const valanceMarkup = `<g ${softShadow({ y: 4, soft: 4, opacity: 0.25 })}><g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#a04a2a 0.3' })}>` +
  `${shape(scallops, down('#ffd27a', '#f7a94a'))}</g></g>` +
  many(range(8), (index) => `<g ${relief({ depth: 2 })}>${oval(45 + index * 78.5, 84, 9, 9, '#ff8d7a')}</g>`) + `<g ${relief({ depth: 3 })}>` +
    `${bar(2, 4, 636, 16, 8, across('#e2a166', '#f6c48e', '#d9955f'))}</g>`;

const potMarkup = `<g ${relief({ depth: 4 })}>${shape('M22 92H82L74 134Q52 140 30 134Z', down('#ff9d7e', '#e8625f'))}${bar(16, 82, 72, 16, 7, '#ffab8a')}</g>`;

// ---- pictures

const screenPart = paint(...near.screen, screenMarkup(near.screen, 20, 1.4), 0.8);
const clothPart = paint(lineWidth, lineHeight, spread, 0.72);
const [nearWidth, nearHeight] = near.window;
const nearSash = sashMarkup([nearWidth / 2, nearHeight], 26);
const windowPart = paint(nearWidth, nearHeight, `<g>${nearSash}</g><g transform="translate(${nearWidth} 0) scale(-1 1)">${nearSash}</g>`, 0.7);
const pane = (markup: string): Picture => paint(...sash, markup, 1.1);
const sashPicture = pane(sashMarkup(sash, 18));
const curtainPicture = paint(curtainWidth, curtainHeight, hanging, 1.1);
const valancePicture = paint(valanceWidth, valanceHeight, valanceMarkup, 1);
const potted = (flower: string): Picture => paint(...pot, `${place(emoji(flower, 92), 6, 0)}${potMarkup}`, 1.3);
const flower = potted('sunflower');

/** Dirt is soft enough to be drawn at two thirds of its size. */
const half = ([w, h]: Size): Size => [w * 0.66, h * 0.66];
const plain = ([w, h]: Size): Picture => paint(w, h, bar(0, 0, w, h, 4, '#ffffff'), 0.3);
const dusty: Dirt = { kind: 'dust', covers: 0.55, seed: 2, colour: '#b5a48e' };

export const windowPictures: Pictures = {
  纱窗: screenPart, clothPart, windowPart,
  /** Stretched from one side of the screen to the other. */
  rope: paint(40, 10, bar(0, 1, 40, 8, 0, down('#fffaf0', '#e0c09a')), 1),
  shade: paint(600, 60, groundShadow(300, 30, 290, 28, 0.6), 0.3),
  screenDirt: over(plain(half(near.screen)), { ...dusty, covers: 0.4, size: 0.6 }, { kind: 'mud', covers: 0.2, seed: 7, size: 0.4 }, { kind: 'cobweb', covers: 0.6, size: 0.6 }),
  clothDirt: over(resize(clothPart, 0.66), { kind: 'smears', covers: 0.25, seed: 3, size: 0.66 }, { kind: 'drips', covers: 0.26, seed: 4, colour: '#a9764c', size: 0.66 }),
  clothWet: paint(lineWidth, lineHeight, through(place(silhouette(clothPart, '#ffffff', 1), 0, 0), `<rect width="${lineWidth}" height="${lineHeight}" fill="#14606e" opacity=".42"/>` +
    many(range(26), (index) => gloss(30 + ((index * 97) % 500), 60 + ((index * 61) % 350), 5, 9, { turn: 0, opacity: 0.8 }))), 0.6),
  soap: coat(plain(near.window), 'foam', { density: 0.28 }),
  suds: coat(paint(lineWidth, lineHeight, leaves), 'foam', { density: 0.28 }),
  windowDirt: over(plain(half(near.window)), { kind: 'haze', covers: 0.3, colour: '#a39684' }, { kind: 'drips', covers: 0.28, seed: 5, size: 0.6 }, { ...dusty, covers: 0.35, size: 0.6 }),

  窗户: sashPicture,
  窗帘: curtainPicture,
  帘头: valancePicture,
  花盆: flower,
  sashDirt: over(plain(half(sash)), { kind: 'haze', covers: 0.4, colour: '#a39684' }, { kind: 'drips', covers: 0.26, seed: 5, size: 0.45 }, { ...dusty, covers: 0.4, size: 0.5 }),
  curtainDirt: over(resize(curtainPicture, 0.66), { kind: 'drips', covers: 0.25, seed: 4, colour: '#a9764c', size: 0.45 }, { ...dusty, covers: 0.25, size: 0.5 }),
  valanceDirt: over(resize(valancePicture, 0.66), { ...dusty, covers: 0.35, size: 0.5 }, { kind: 'cobweb', covers: 0.6, size: 0.4 }),
  wilted: potted('wilted-flower'),
  sashPlace: silhouette(sashPicture),
  curtainPlace: silhouette(curtainPicture),
  valancePlace: silhouette(valancePicture),
  potPlace: silhouette(flower),
  /** Over a sash that is in already: only its rim. */
  screenPlace: paint(...sash, `<rect x="8" y="8" width="${sash[0] - 16}" height="${sash[1] - 16}" rx="8" fill="none" stroke="#3a8f96" stroke-width="7" stroke-dasharray="18 12" opacity=".8"/>`, 0.8),
};

// ---- the wall, and what lies behind it

const [holeWidth, holeHeight] = hole;
const hills = shape('M0 190Q110 120 230 176T440 150V336H0Z', down('#bfe39a', '#8cc87a')) + shape('M0 250Q150 190 300 240T440 226V336H0Z', down('#9ed489', '#6fb46a')) +
  many([[70, 196, 0.5], [372, 172, 0.6]] as const, ([x, y, scale]) => `<g transform="translate(${x} ${y}) scale(${scale})">${bar(-8, 0, 16, 70, 6, '#b98a5c')}` +
    `${oval(0, -16, 52, 54, '#5fae5a')}${oval(-14, -30, 24, 22, '#8ccf7a', 'opacity=".7"')}</g>`) +
  many(range(11), (index) => oval(20 + ((index * 116) % 410), 268 + ((index * 54) % 60), 5, 5, index % 2 ? '#fff7ea' : '#ffc9bd'));
const sunPicture = paint(190, 190, oval(95, 95, 95, 95, glow('#fff3b0 0.9', '#ffe27a 0.4', '#ffe27a 0')) +
  `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#e08a1e 0.4' })}>${oval(95, 95, 42, 42, glow('#ffe98a', '#ffcf4a'))}</g>` +
  many(range(10), (ray) => `<rect x="90" y="18" width="10" height="24" rx="5" fill="#ffd75e" transform="rotate(${ray * 36} 95 95)"/>`), 1);

const trim = ([w, h]: Size, rim: number): string => `<path d="${box(0, 0, w + rim * 2, h + rim * 2)}${box(rim, rim, w, h)}" fill="${white}" fill-rule="evenodd" ${wood}/>`;

const wall: Picture = paint(1700, 750, `<rect width="1700" height="750" fill="${down('#fff0d8', '#ffe2c4')}"/>` +
  `${many(range(17), (index) => `<rect x="${index * 104}" width="52" height="750" fill="#ffffff" opacity=".35"/>`)}` +
  `<rect y="640" width="1700" height="110" fill="${down('#e9bd92', '#d8a677')}"/><rect y="620" width="1700" height="24" fill="#fffaf0"/>` +
    `<rect y="644" width="1700" height="12" fill="#7a3b1e" opacity=".08"/>` +
  many([[190, 150, '#ffc9bd'], [1420, 170, '#bfe3dc']] as const, ([x, y, hue]) => bar(x + 5, y + 9, 130, 160, 12, '#7a3b1e', 'opacity=".08"') + bar(x, y, 130, 160, 12, '#f3cba0') + bar(x +
    14, y + 14, 102, 132, 6, '#fffaf0') + oval(x + 65, y + 80, 34, 34, hue)), 0.6);

/** Light on the floor, through four panes. */
const sunbeam = paint(900, 620, shape('M200 60H560L880 600H240Z', gradient(['#fff2b8 0', '#fff2b8 0.28', '#fff2b8 0.5'])) +
  many(['M262 520H520L540 596H250Z', 'M546 520H800L862 596H568Z'], (d) => shape(d, '#fff8d4', `opacity=".8" ${blur(3)}`)), 0.4);

export const roomPictures: Pictures = {
  wall,
  sky: paint(holeWidth, holeHeight, `<rect width="440" height="336" fill="${down('#9fdcf7', '#e6f7f2')}"/>${many([[110, 70, 1], [330, 50, 0.8]] as const, ([x, y, scale]) =>
    `<g transform="translate(${x} ${y}) scale(${scale})" opacity=".9">${oval(0, 0, 50, 18, '#fff')}${oval(-18, -12, 22, 18, '#fff')}${oval(16, -14, 26, 20, '#fff')}</g>`)}`, 0.8),
  sun: sunPicture,
  hills: paint(holeWidth, holeHeight, inside(box(0, 0, 440, 336), hills), 0.9),
  trim: paint(holeWidth + 48, holeHeight + 48, trim(hole, 24), 1),
  sill: paint(560, 44, `<g ${softShadow({ y: 5, soft: 4 })}><g ${wood}>${bar(6, 4, 548, 26, 9, white)}</g></g>`, 1),
  wallDirt: over(paint(500, 300, `<path d="${box(40, 30, 420, 240)}${box(128, 54, 244, 192)}" fill="#fff" fill-rule="evenodd" ${blur(14)}/>`, 0.3),
    { kind: 'dust', covers: 0.35, seed: 9, size: 0.6 }, { kind: 'soot', covers: 0.14, seed: 6, colour: '#8a7a6a', size: 0.6 }),
  gloom: paint(40, 20, '<rect width="40" height="20" fill="#4a3a5a"/>', 1),
  sunbeam,
  butterfly: emoji('butterfly', 64),
};
