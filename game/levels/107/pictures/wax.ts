import type { Picture, Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, blur, down, inside, lit, paint, relief, star, type Point } from '../../../../art/style';

const SIZE = 250;
const M = SIZE / 2;
const edge = (radius: number, wave: number): Point[] => range(16).map((index) => {
  const turn = (index / 16) * Math.PI * 2;
  const r = radius + Math.sin(index * 2.3) * wave + Math.cos(index * 1.1) * wave;
  return [M + Math.cos(turn) * r, M + Math.sin(turn) * r];
});
const rim = blob(edge(112, 4));
const white = { light: '#ffffff 1', dark: '#3a1420 0.5' };

/** All of it is white here: the scene gives it the colours that were melted. */
const wax = paint(SIZE, SIZE, `<g ${relief({ depth: 9, ...white })}>${shape(rim, lit('#ffffff', '#f4f0f0', '#d9cfd0'))}</g>`, 1.4);
const swirl = (turn: number, ...ways: string[]): Picture =>
  paint(SIZE, SIZE, inside(rim, `<g transform="rotate(${turn} ${M} ${M})" ${blur(1.2)}>${many(ways, (d) => shape(d, '#ffffff', 'opacity=".88"'))}</g>`), 1);
const veins1 = swirl(0, 'M10 96C50 50 110 70 132 100C150 126 190 120 244 84C220 150 160 160 130 138C96 112 60 96 10 150Z', 'M70 214C104 190 150 206 190 180C180 220 120 240 70 214Z');
const veins2 = swirl(24, 'M40 40C90 20 120 44 150 40C180 36 200 50 214 70C180 66 160 70 130 66C100 62 70 66 40 40Z', 'M22 150C60 160 80 190 124 182C100 210 50 200 22 150Z');
const veins3 = swirl(-40, ...range(11).map((index) => star(46 + ((index * 0.7548777 + 0.1) % 1) * 160, 46 + ((index * 0.5698403 + 0.4) % 1) * 160, 10 + (index % 3) * 4, { tips: 4, waist: 0.35 })));
const shine = paint(SIZE, SIZE, stroke('M40 92C52 58 78 38 108 32', 9, '#ffffff', 'opacity=".85"') + oval(128, 29, 7, 5, '#ffffff', 'opacity=".85"') +
  stroke('M206 176C196 194 184 204 172 211', 6, '#ffffff', 'opacity=".4"'), 1);

const paw = oval(125, 146, 33, 27, '#ffffff') + many([[78, 122, -24], [104, 92, -8], [146, 92, 8], [172, 122, 24]], ([x, y, turn]) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${oval(0, 0, 14, 19, '#ffffff')}</g>`);
const moon = shape('M142 62C94 62 68 96 72 132C76 170 112 192 148 180C118 172 102 148 104 120C106 94 120 74 142 62Z', '#ffffff') +
  shape(star(156, 116, 30), '#ffffff') + shape(star(126, 152, 11, { tips: 4 }), '#ffffff') + shape(star(176, 160, 9, { tips: 4 }), '#ffffff');
const clover = many([0, 90, 180, 270], (turn) => `<g transform="rotate(${turn + 45} 125 116)">` +
  `${shape('M125 110C100 90 98 62 112 58C120 56 125 62 125 68C125 62 130 56 138 58C152 62 150 90 125 110Z', '#ffffff')}</g>`) +
  stroke('M126 122C130 150 140 172 156 182', 9, '#ffffff');
const rose = `<g fill="none" stroke="#ffffff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round">` +
  `<path d="M125 112C116 104 126 92 138 98C152 106 146 128 128 130C106 130 98 106 112 90C130 72 164 84 164 112C164 142 136 154 116 148C90 140 82 110 94 88"/>` +
  `<path d="M122 152V188M122 174C108 160 92 160 84 166C92 180 108 182 122 174ZM122 182C136 166 152 166 162 172C152 188 136 190 122 182Z"/></g>`;
const heart = `<g transform="translate(125 126) scale(.86) translate(-125 -116)">` +
  `${shape('M125 186C66 146 62 86 98 80C112 78 122 86 125 98C128 86 138 78 152 80C188 86 184 146 125 186Z', '#ffffff') + shape('M96 68L92 38L110 52L125 32L140 52L158 38L154 68Z', '#ffffff')}</g>`;
const figures = [paw, moon, clover, rose, heart];

/** Pressed in: a ring, and what stands up inside it. */
const ring = `<circle cx="125" cy="122" r="88" fill="none" stroke="#ffffff" stroke-width="7"/>`;
const pattern = (figure: string): Picture => paint(SIZE, SIZE, oval(125, 122, 88, 88, '#3a1420', 'opacity=".2"') +
  `<g ${relief({ depth: 4.5, light: '#ffffff 1', dark: '#200810 0.75' })}>${ring}${figure}</g>`, 1.5);
const painted = (figure: string, hue: string): Picture =>
  paint(SIZE, SIZE, `<g ${relief({ depth: 4, light: '#ffffff 0.95', dark: '#5a2a00 0.6' })}>${(ring + figure).replaceAll('#ffffff', hue)}</g>`, 1.5);

// ---- around it

const cube = paint(66, 66, `<g ${relief({ depth: 3, ...white })}>${bar(8, 14, 50, 46, 11, '#e6dede')}${bar(8, 6, 50, 40, 11, '#ffffff')}</g>` + bar(16, 12, 20, 6, 3, '#ffffff'), 1.6);
const cell = paint(74, 72, `<g ${relief({ depth: 3, light: '#ffffff 0.5', dark: '#5a2f14 0.5' })}>${bar(2, 2, 70, 68, 12, '#b9804e')}</g>` + bar(8, 8, 58, 56, 9, down('#7a4a2a', '#93603a')));
const shelf = paint(336, 262, `<g ${relief({ depth: 6, light: '#ffe3b8 0.8', dark: '#5a2f14 0.45' })}>${bar(4, 4, 328, 254, 24, down('#dba66e', '#c78c54'))}</g>`, 1);

const knobs = ['#f2675c', '#4f86d9', '#4fae6a', '#f58fb0', '#a678d8'];
/** Its sign is on the handle, for who can't read what is written backwards. */
const stampOf = (figure: string, index: number): Picture => paint(72, 132, `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#5a2f14 0.45' })}>` +
  `${shape('M24 72C28 58 24 50 18 42C4 22 18 4 36 4C54 4 68 22 54 42C48 50 44 58 48 72Z', lit('#ffffff', knobs[index]!, knobs[index]!))}${bar(14, 70, 44, 20, 7, '#f4cf72')}` +
    `${bar(4, 88, 64, 38, 10, down('#ffe08a', '#e0a63a', '#b97a20'))}</g>` +
  `<g transform="translate(36 27) scale(.21) translate(-125 -122)">${figure}</g>`, 1.8);

const mat = paint(300, 300, `<g ${relief({ depth: 6, light: '#ffffff 0.8', dark: '#4a3a6a 0.35' })}>${oval(150, 150, 144, 142, down('#e9e2fa', '#cfc3ee'))}</g>` +
  `<circle cx="150" cy="150" r="128" fill="none" stroke="#ffffff" stroke-width="4" stroke-dasharray="3 12" stroke-linecap="round"/>`, 1);
const box = paint(590, 132, `<g ${relief({ depth: 6, light: '#ffe3b8 0.8', dark: '#3a1a0a 0.5' })}>${bar(4, 4, 582, 124, 26, down('#b06a3c', '#8f4f2a'))}</g>` + bar(14, 13, 562, 104, 20, '#5a1f35') +
  many(range(5), (index) => oval(75 + index * 110, 65, 47, 47, down('#3f1224', '#7a2f4a'))), 1.1);

const spoon = paint(250, 130, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#5a3a10 0.5' })}>` +
  `${shape('M120 62C160 60 190 40 236 14C246 10 250 22 242 28C200 62 164 84 120 86Z', down('#ffdf8a', '#d99a30'))}` +
  `${oval(74, 74, 70, 50, down('#ffe9a8', '#e3a83c', '#b97a20'))}</g>` + oval(74, 70, 58, 38, down('#8a5a18', '#c98f34')), 1.4);
const burner = paint(170, 150, `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#3a2a4a 0.45' })}>${stroke('M16 16L34 140M154 16L136 140', 10, '#b9a6c9')}` +
  `${stroke('M12 16H158', 10, '#d9cce6')}${bar(44, 92, 82, 50, 10, down('#ffffff', '#e3dcea'))}</g>` +
  shape('M85 44C102 66 106 82 85 92C64 82 68 66 85 44Z', down('#ffe27a', '#ff9a3c')) + shape('M85 62C94 74 94 84 85 90C76 84 76 74 85 62Z', '#fff6d0'), 1.2);

const card = paint(320, 236, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#6a4a8a 0.3' })}>${bar(4, 10, 312, 222, 18, '#fffaf0')}</g>` + bar(18, 24, 284, 194, 10, 'none',
  'stroke="#e9d3b0" stroke-width="3"') +
  `<g ${relief({ depth: 3 })}>${oval(160, 14, 12, 12, '#f2675c')}</g>`, 1);
const tick = paint(40, 36, stroke('M6 18L16 29L34 7', 9, '#ffffff') + stroke('M6 18L16 29L34 7', 5.5, '#3fa35c'));
const letter = paint(250, 176, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#8a6a4a 0.45' })}>${bar(4, 4, 242, 168, 12, down('#fffdf6', '#f3e6cf'))}</g>` +
  `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#8a6a4a 0.5' })}>${shape('M8 10H242C238 20 140 104 125 104C110 104 12 20 8 10Z', '#fffaf0')}</g>`, 1.2);

const pen = (hue: string, shade: string): Picture => paint(130, 130, `<g transform="translate(14 14) rotate(-45)"><g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#3a2a10 0.45' })}>` +
  `${shape('M-6 4Q0 -6 6 4L11 24H-11Z', hue)}${bar(-14, 22, 28, 108, 12, down('#fffdf6', '#e9dfd0'))}${bar(-14, 50, 28, 36, 4, shade)}${bar(-14, 112, 28, 22, 10, hue)}</g></g>`);

export const waxPictures: Pictures = {
  wax, veins1, veins2, veins3, shine, cube, cell, shelf, mat, box, spoon, burner, card, tick, letter,
  ...Object.fromEntries(figures.flatMap((figure, index) => [[`pattern${index + 1}`, pattern(figure)], [`stamp${index + 1}`, stampOf(figure, index)]])),
  paint2: painted(moon, '#ffd45a'),
  paint5: painted(heart, '#fff3f6'),
  笔1: pen('#f2b632', '#ffd45a'),
  笔2: pen('#cfd6e4', '#ffffff'),
};
