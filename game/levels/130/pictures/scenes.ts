import { mud } from '../../../../art/mud';
import { dyed, emoji, resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { flat, solid, steel, teal, tool, white, wood } from '../../../../art/props/prop';
import { blob, blur, down, gloss, gradient, groundShadow, lit, paint, relief, type Point } from '../../../../art/style';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';

const cloud = (x: number, y: number, scale: number): string => `<g transform="translate(${x} ${y}) scale(${scale})" opacity=".85">${oval(0, 0, 70, 30, '#ffffff')}` +
  `${oval(-40, 10, 50, 24, '#ffffff')}${oval(50, 8, 56, 26, '#ffffff')}</g>`;
const tree = (x: number, scale: number): string => `<g transform="translate(${x} 470) scale(${scale})">${bar(-12, -70, 24, 90, 8, '#d9b08a')}${oval(0, -130, 88, 84, '#b9dfa0')}` +
  `${oval(-50, -90, 56, 50, '#aed694')}${oval(52, -94, 58, 52, '#c6e8ae')}</g>`;
/** A playground in the afternoon, quiet enough for a ball to stand out. */
const court = paint(1700, 750, `${shape('M0 0H1700V750H0Z', down('#cfeaf8', '#eef8f4'))}${cloud(260, 120, 1)}${cloud(900, 70, 0.8)}${cloud(1420, 150, 1.1)}${tree(120, 1)}${tree(420, 0.8)}` +
  `${tree(1340, 0.9)}${tree(1620, 1.1)}` +
  `${many(range(57), (index) => bar(index * 30, 350, 5, 130, 2, '#9fc0c8', 'opacity=".55"'))}${bar(0, 346, 1700, 8, 4, '#9fc0c8', 'opacity=".8"')}` +
  `${shape('M0 470H1700V750H0Z', down('#8fcfc0', '#6fb8ac'))}${shape('M0 500H1700V750H0Z', down('#f0b58c', '#e29a70'))}` +
  stroke('M0 500H1700M300 750L430 500M1400 750L1270 500M560 750A290 120 0 0 1 1140 750', 8, '#fff7ea', 'opacity=".75"'), 0.9);

const mesh = range(7).map((index) => {
  const [top, low] = [-72 + index * 24, -44 + index * 14.6];
  return `M${top} 0L${low + 12} 118M${top} 0L${low - 12} 118`;
}).join('');
const hoop = paint(420, 640, `${groundShadow(300, 616, 110, 18, 0.4)}<g ${relief({ depth: 5 })}>${bar(286, 120, 30, 496, 12, gradient(['#9fb0c8', '#e2eaf4', '#8a9ab4'], { to: [1, 0] }))}` +
  `${bar(262, 600, 80, 20, 8, '#8a9ab4')}</g>` +
  `<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#4a6a8a 0.35' })}>${bar(20, 14, 300, 206, 20, '#fffdf8')}</g>${stroke('M112 186V104H228V186', 8, '#f2675c')}` +
    `${bar(34, 28, 272, 178, 12, 'none', 'stroke="#7fb6d6" stroke-width="5"')}` +
  stroke('M92 216A78 20 0 0 1 248 216', 10, '#c23f2a'), 1);
const net = paint(180, 150, `<g transform="translate(90 20)">${stroke(mesh, 4, '#ffffff')}${stroke('M-66 34Q0 50 66 34M-58 64Q0 78 58 64M-50 92Q0 104 50 92', 3.4, '#ffffff')}<g ` +
  `${relief({ depth: 3 })}>${stroke('M-78 0A78 18 0 0 0 78 0', 11, '#f2675c')}</g></g>`, 1.5);

const pumpBody = paint(150, 300, `${groundShadow(75, 282, 70, 14, 0.5)}<g ${relief({ depth: 5 })}>${bar(18, 266, 114, 18, 8, '#5b4574')}${bar(50, 96, 50, 174, 14, teal)}` +
  `${bar(42, 88, 66, 20, 8, '#f9c84a')}</g>${stroke('M50 240C10 240 -4 210 4 170', 10, '#5b4574')}`, 1.3);
const pumpHandle = paint(150, 150, `<g ${relief({ depth: 4 })}>${bar(68, 20, 14, 126, 6, steel)}${bar(22, 6, 106, 26, 12, lit('#ff9d7e', '#f2675c', '#c23f4a'))}</g>`, 1.3);
const pump = tool(130, 170, { tip: [28, 148] }, solid(`<g transform="translate(38 -130)">${bar(-6, -8, 12, 60, 5, steel)}${bar(-36, -14, 72, 18, 9, '#f2675c')}` +
  `${bar(-18, 36, 36, 94, 10, teal)}${bar(-34, 126, 68, 12, 6, '#5b4574')}</g>`, 3), flat(stroke('M20 -14C0 -14 -6 -8 0 0', 7, '#5b4574'))).picture;

const spade = tool(190, 190, { tip: [30, 30], turn: -45 }, solid(bar(-9, 96, 18, 118, 9, wood), 4), solid(shape('M0 -10C24 8 34 40 30 84Q0 100 -30 84C-34 40 -24 8 0 -10Z', steel), 5),
  solid(bar(-28, 202, 56, 16, 8, wood), 3)).picture;
const roll = paint(130, 130, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#2a6a90 0.4' })}>${oval(62, 62, 54, 54, '#9fe0ee')}${bar(62, 98, 62, 18, 3, '#9fe0ee')}</g>` +
  `${oval(62, 62, 30, 30, '#fff3dc')}${oval(62, 62, 20, 20, '#e2c49a')}`, 1.5);
const pen = tool(160, 160, { tip: [20, 20], turn: -45 }, solid(shape('M-5 0H5L10 22H-10Z', '#3a2220'), 2), solid(bar(-16, 20, 32, 130, 12, white), 4), solid(bar(-17, 118, 34, 52, 12,
  '#3a2220'), 4), flat(bar(-16, 40, 32, 12, 2, '#3a2220'))).picture;

const frog = paint(120, 104, `<g ${relief({ depth: 4, light: '#eaffc8 0.8', dark: '#1f5a2a 0.4' })}>` +
  `${shape(blob([[60, 26], [98, 40], [108, 74], [88, 96], [32, 96], [12, 74], [22, 40]]), lit('#b8ec82', '#74c25a', '#3f8f48'))}` +
  `${both(oval(24, -24, 17, 17, '#8ad06a')).replace(/^/, '<g transform="translate(60 48)">')}</g></g>` +
    `${many([36, 84], (x) => `${oval(x, 22, 10, 11, '#ffffff')}${oval(x + 1, 23, 6, 8, '#2a3a1a')}${oval(x - 1, 20, 2.4, 2.6, '#ffffff')}`)}${stroke('M40 62Q60 78 80 62', 4, '#2f6a34')}` +
    `${oval(30, 60, 7, 5, '#ffb3a8', 'opacity=".8"')}${oval(90, 60, 7, 5, '#ffb3a8', 'opacity=".8"')}`, 1.5);

const dot = paint(34, 34, `<g ${relief({ depth: 2, light: '#ffffff 1', dark: '#5a7a9a 0.45' })}>${oval(17, 17, 12, 12, '#ffffff', 'stroke="#7f9fba" stroke-width="2"')}</g>`, 1.4);

const hole: readonly Point[] = [[30, 70], [120, 26], [300, 14], [470, 30], [560, 76], [500, 130], [300, 150], [100, 132]];

export const scenePictures: Pictures = {
  court, hoop, net, dot, finger: emoji('backhand-index-pointing-up-light', 150, { turn: -24 }), pumpBody, pumpHandle, frog,
  lump1: mud['lump1']!, lump2: mud['lump2']!, lump3: mud['lump3']!, lump4: mud['lump4']!,
  pit: paint(590, 165, `<g ${relief({ depth: 7, light: '#ffe2bd 0.45', dark: '#3a1a10 0.5' })}>${shape(blob(hole), down('#a9764c', '#845433'))}</g>` +
    `${oval(296, 76, 196, 44, '#5a3420', `opacity=".55" ${blur(6)}`)}${gloss(130, 66, 50, 7, { turn: -14, opacity: 0.35 })}`, 0.9),
  water: paint(700, 150, `${shape(blob([[30, 76], [150, 26], [350, 14], [560, 30], [668, 78], [560, 126], [340, 138], [130, 122]]), gradient(['#c9a47a 0.85', '#a87e58 0.8']))}` +
    `${gloss(180, 56, 70, 8, { turn: -8, opacity: 0.6 })}${gloss(500, 92, 60, 7, { turn: 4, opacity: 0.4 })}`, 0.7),
  mat: paint(560, 110, `${groundShadow(280, 70, 270, 34, 0.4)}<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#2a6a70 0.3' })}>` +
    `${oval(280, 52, 262, 40, lit('#d9f6ec', '#8fd6cf', '#5cb4b4'))}</g>${oval(280, 50, 220, 29, 'none', 'stroke="#ffffff" stroke-width="6" stroke-dasharray="18 12" opacity=".7"')}`, 0.9),
  铲子: spade,
  高压水枪: art('washerGun', 0.7),
  漂白剂: art('sprayBottle', 0.68),
  刷子: art('scrubbingBrush', 0.72),
  水龙头: art('shower', 0.62),
  吹风机: art('hairDryer', 0.66),
  打气筒: resize(pump, 0.84),
  喷枪: dyed(art('sprayBottle', 0.68), 200),
  胶带: resize(roll, 0.92),
  笔: resize(pen, 0.86),
};
