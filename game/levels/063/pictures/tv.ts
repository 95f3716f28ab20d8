import type { Picture, Pictures } from '../../../../art/picture';
import { across, colour, down, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { box, front, hole, tube } from '../sizes';

const [width, height] = front;
const lacquer = relief({ depth: 7, light: '#ffffff 0.6', dark: '#7a1f2a 0.4' });
const plastic = relief({ depth: 4, light: '#ffffff 0.9', dark: '#8a4a2a 0.3' });
const metal = relief({ depth: 3, light: '#ffffff 0.85', dark: '#2a1d48 0.4' });

/** A rectangle whose sides swell a little, as glass and lacquer did then. */
const pillow = (x: number, y: number, w: number, h: number, r: number, swell = 8): string =>
  `M${x + r} ${y}Q${x + w / 2} ${y - swell} ${x + w - r} ${y}Q${x + w} ${y} ${x + w} ${y + r}Q${x + w + swell} ${y + h / 2} ${x + w} ${y + h - r}` +
  `Q${x + w} ${y + h} ${x + w - r} ${y + h}Q${x + w / 2} ${y + h + swell} ${x + r} ${y + h}Q${x} ${y + h} ${x} ${y + h - r}Q${x - swell} ${y + h / 2} ${x} ${y + r}Q${x} ${y} ${x + r} ${y}Z`;

// ---- the front

const [screenX, screenY] = [width / 2 + hole.at[0] - hole.size[0] / 2, height / 2 - hole.at[1] - hole.size[1] / 2];
const opening = pillow(screenX, screenY, ...hole.size, 44, 6);
export const caseOutline = `${pillow(10, 10, width - 20, height - 20, 62)}${opening}`;
const slots = many(range(5), (index) => bar(372, 246 + index * 18, 88, 9, 4.5, '#a3524a', 'opacity=".85"'));
const frontPicture = paint(width, height,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${lacquer}><path d="${caseOutline}" fill="${gradient(['#ff9c7c', '#f2675c', '#d3484c'], { to: [0.7, 1] })}" fill-rule="evenodd"/></g></g>` +
    `<g ${plastic}><path d="${pillow(screenX - 18, screenY - 18, hole.size[0] + 36, hole.size[1] + 36, 56, 7)}` +
      `${opening}" fill="${gradient(['#fffaf0', '#ffe9cc', '#f0c9a0'], { to: [0.7, 1] })}" fill-rule="evenodd"/></g>` +
    `<g ${plastic}>${shape(pillow(362, 34, 108, 312, 30, 3), gradient(['#fffaf0', '#ffe9cc', '#f3d0a8'], { to: [0.6, 1] }))}</g>${slots}` +
    `${oval(415, 92, 45, 45, '#e9c096')}${oval(415, 188, 35, 35, '#e9c096')}${gloss(70, 24, 34, 6, { turn: -8 })}` +
    `<g ${metal}>${bar(146, 334, 84, 24, 12, across('#ffe27a', '#f7b733', '#e08a1e'))}</g>${pawPrint(188, 346, '#8a4a1a', 0.62)}`, 1.25);

// ---- the box behind

const [boxWidth, boxHeight] = box;
export const boxOutline = pillow(12, 12, boxWidth - 24, boxHeight - 42, 66);
const hollow = pillow(42, 42, boxWidth - 84, boxHeight - 102, 46);
const ribs = many(range(9), (index) => stroke(`M${110 + index * 43} 62V${boxHeight - 82}`, 7, '#2a1d40', 'opacity=".3"'));
const boxPicture = paint(boxWidth, boxHeight,
  `<g ${softShadow({ y: 6, soft: 6 })}>${many([110, 450], (x) => `<g ${metal}>${shape(`M${x - 26} 384H${x + 26}L${x + 16} 426Q${x} 432 ${x - 16} 426Z`, down('#7a5a94', '#3a2a50'))}</g>`)}` +
    `<g ${lacquer}>${shape(boxOutline, gradient(['#e0705e', '#c04a4a', '#8f3040'], { to: [0.7, 1] }))}</g></g>` +
    `${shape(hollow, gradient(['#4a3763', '#5f4a7c'], { to: [0.3, 1] }))}${inside(hollow, `${ribs}<rect x="40" y="40" width="480" height="34" fill="#1d1230" opacity=".4"/>`)}` +
    many([[30, 60], [530, 60], [30, 340], [530, 340]] as const, ([x, y]) => `<g ${metal}>${oval(x, y, 8, 8, lit('#ffffff', '#c9bdd8', '#8a7fa0'))}</g>` +
      `${stroke(`M${x - 4} ${y}H${x + 4}`, 2.5, '#4a3763')}`), 1.1);

const rod = (d: string): string => stroke(d, 9, '#8f86a3') + stroke(d, 4, '#f4f0fa');
const ball = (x: number, y: number): string => `<g ${metal}>${oval(x, y, 11, 11, lit('#ffd0b8', colour.coral, colour.coralDark))}</g>`;
const foot = `<g ${metal}>${shape('M112 128Q112 92 150 92T188 128Z', down('#7a5a94', '#3a2a50'))}</g>`;
const antenna = paint(300, 130, `${rod('M140 100L50 22')}${rod('M160 100L250 22')}${ball(48, 20)}${ball(252, 20)}${foot}`, 1.1);
const bentAntenna = paint(300, 130, `${rod('M140 100L96 62L40 78')}${rod('M160 100L214 60L206 20L236 12')}${ball(36, 80)}${ball(240, 12)}${foot}`, 1.1);

// ---- what is in it

const [tubeWidth, tubeHeight] = tube;
export const tubeOutline = pillow(14, 14, tubeWidth - 28, tubeHeight - 28, 52, 7);
const ear = (x: number, y: number): string => `<g ${metal}>${oval(x, y, 19, 19, lit('#ffffff', '#cfc6dc', '#8f86a3'))}</g>${oval(x, y, 7, 7, '#4a3763')}`;
const tubePicture = paint(tubeWidth, tubeHeight,
  many([[26, 26], [318, 26], [26, 266], [318, 266]] as const, ([x, y]) => ear(x, y)) +
    `<g ${softShadow({ y: 4, soft: 4 })}><g ${metal}>${shape(tubeOutline, gradient(['#8d84a6', '#5d5480'], { to: [0.6, 1] }))}</g></g>` +
    `${shape(pillow(26, 26, tubeWidth - 52, tubeHeight - 52, 44, 6), lit('#8fb8b4', '#4f7c82', '#2b4d5c'))}` +
    `${shape('M62 60Q150 34 236 44Q120 72 74 168Q44 120 62 60Z', '#ffffff', 'opacity=".3"')}${gloss(282, 214, 12, 26, { turn: 20, opacity: 0.3 })}`, 1.35);

const cone = (r: number): string => `M${150 - r} 150a${r} ${r} 0 1 0 ${r * 2} 0a${r} ${r} 0 1 0 ${-r * 2} 0Z`;
export const speakerOutline = pillow(10, 10, 280, 280, 60, 4);
const speaker = paint(300, 300,
  `<g ${softShadow({ y: 4, soft: 4 })}><g ${metal}>${shape(speakerOutline, gradient(['#dcd4ea', '#a79cc8', '#7d7296'], { to: [0.7, 1] }))}</g></g>` +
    many([[44, 44], [256, 44], [44, 256], [256, 256]] as const, ([x, y]) => oval(x, y, 11, 11, '#4a3763')) +
    `<g ${metal}>${shape(cone(122), gradient(['#5b4574', '#33244a'], { to: [0.6, 1] }))}</g>${shape(cone(100), lit('#f6d9a8', '#dba66c', '#a9673c'))}` +
    many([84, 68, 52], (r) => `<path d="${cone(r)}" fill="none" stroke="#8a5030" stroke-width="4" opacity=".4"/>`) +
    `<g ${plastic}>${shape(cone(36), lit('#ffb59c', colour.coral, colour.coralDark))}</g>${gloss(136, 134, 11, 7)}`, 1.35);

// ---- circuit boards: each has its own colour and its own large part

const chip = (x: number, y: number, w: number, h: number, hue = '#3a2a50'): string =>
  many(range(Math.floor(w / 12)), (index) => bar(x + 4 + index * 12, y - 5, 5, h + 10, 2, '#d9d2e4')) + `<g ${metal}>${bar(x, y, w, h, 5, hue)}</g>`;
const can = (x: number, y: number, r: number, hue: string): string => `<g ${metal}>${oval(x, y, r, r, lit('#ffffff', hue, '#4a3763'))}</g>` +
  `${stroke(`M${x - r / 2} ${y}H${x + r / 2}M${x} ${y - r / 2}V${y + r / 2}`, 2.4, '#4a3763', 'opacity=".5"')}`;
const traces = (d: string): string => stroke(d, 3.4, '#ffe9a0', 'opacity=".75"');
const circuit = (w: number, h: number, hues: readonly [string, string], parts: string): Picture =>
  paint(w, h, `<g ${softShadow({ y: 3, soft: 3 })}><g ${metal}>${bar(5, 5, w - 10, h - 10, 12, down(...hues))}</g></g>` +
    `${many([[16, 16], [w - 16, 16], [16, h - 16], [w - 16, h - 16]] as const, ([x, y]) => oval(x, y, 4.5, 4.5, '#fff3c8'))}${parts}`, 1.5);

const boards = {
  board1: circuit(96, 130, ['#6fcf97', '#2f9a6a'], `${traces('M24 40H70V96H30M48 40V22')}${chip(28, 48, 42, 34)}${can(34, 104, 11, '#f7b733')}${can(64, 104, 11, '#5bb8f2')}`),
  board2: circuit(128, 96, ['#7cc0f2', '#3a80c8'], `${traces('M20 70H108M40 70V30H90')}${can(42, 42, 18, '#f2675c')}${chip(70, 34, 38, 26)}`),
  board3: circuit(128, 96, ['#f6cf6a', '#d9952f'], `${traces('M22 26H104V72H30')}${chip(26, 42, 50, 24, '#7a3b5e')}${can(98, 52, 14, '#7fd6d0')}`),
  board4: circuit(150, 96, ['#c9a0e8', '#8a5cc0'], `${traces('M20 48H130M74 20V76')}${can(40, 36, 13, '#f7b733')}${can(40, 66, 10, '#f7b733')}${chip(84, 34, 44, 30, '#2a5a6a')}`),
};

// ---- knobs

const knob = (size: number, hues: readonly [string, string, string], mark: string): Picture =>
  paint(size, size, `<g ${softShadow({ y: 3, soft: 3 })}><g ${lacquer}>${oval(size / 2, size / 2, size / 2 - 8, size / 2 - 8, lit(...hues))}</g></g>${mark}` +
    `${gloss(size * 0.36, size * 0.3, size * 0.1, size * 0.05)}`, 1.6);
const ridges = many(range(12), (index) => `<path d="M47 12V19" stroke="#2a1d40" stroke-width="4" stroke-linecap="round" opacity=".35" transform="rotate(${index * 30} 47 47)"/>`);

export const tvPictures: Pictures = {
  front: frontPicture,
  box: boxPicture,
  antenna,
  bentAntenna,
  tube: tubePicture,
  speaker,
  ...boards,
  switch: knob(94, ['#a58ac4', '#6d5490', '#3f2d5c'], `${ridges}${bar(42.5, 18, 9, 28, 4.5, '#ffe27a')}`),
  button: knob(76, ['#9fe4dc', '#3fb0b2', '#1f7a88'], `<circle cx="38" cy="38" r="13" fill="none" stroke="#ffffff" stroke-width="5" opacity=".85"/>`),
  glassShape: paint(...hole.size, shape(pillow(6, 6, hole.size[0] - 12, hole.size[1] - 12, 42, 5), '#ffffff'), 0.7),
  glassShine: paint(...hole.size, `${shape('M34 40Q120 10 214 24Q96 50 52 150Q18 96 34 40Z', down('#ffffff 0.34', '#ffffff 0.1'))}` +
    `<path d="${pillow(6, 6, hole.size[0] - 12, hole.size[1] - 12, 42, 5)}" fill="none" stroke="#2a1d40" stroke-width="10" opacity=".28"/>`, 0.8),
};
