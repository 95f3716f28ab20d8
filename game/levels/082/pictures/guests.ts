import { over } from '../../../../art/dirt';
import { emoji, place, type Pictures } from '../../../../art/picture';
import { bar, both, many, oval, shape, stroke } from '../../../../art/shapes';
import { across, down, glow, gradient, lit, paint, relief, softShadow } from '../../../../art/style';

const eye = (x: number, y: number, r: number, look = 0): string => oval(x, y, r, r, '#ffffff') + oval(x + look, y + 1, r * 0.55, r * 0.62, '#2f2144') + oval(x + look - r * 0.2, y - r * 0.25,
  r * 0.2, r * 0.2, '#ffffff');

/** A fat one, that is at home here. */
const legs = both(stroke('M22 0C52 -34 66 -20 70 6M26 8C58 -8 72 8 72 34M24 16C50 14 60 32 54 54M16 22C34 34 36 50 26 64', 7, '#4a3763'));
const spider = paint(170, 150, `<g transform="translate(85 70)">${legs}<g ${relief({ depth: 5, light: '#ffffff 0.4', dark: '#1d1030 0.5' })}>` +
  `${oval(0, 6, 38, 36, lit('#b79be0', '#7a5aa8', '#4a3763'))}</g>` +
  `${eye(-13, -2, 13, 2)}${eye(13, -2, 13, -2)}${stroke('M-26 -20L-6 -13M26 -20L6 -13', 5, '#35224e')}${shape('M-10 20Q0 28 10 20L6 30L2 23H-2L-6 30Z', '#fff7ea')}</g>`, 1.2);
/** All that is left of it: a stain, and no longer anybody who could be carried away. */
const drops = many([[-66, -34, 6], [-72, 30, 4], [64, -40, 5], [72, 22, 7], [-30, 62, 5], [40, 60, 4], [8, -62, 4]] as const, ([x, y, r]) => oval(x, y, r, r * 0.8, '#7a5aa8'));
const blot = paint(170, 150, `<g transform="translate(85 74) scale(1 .8)" opacity=".72">${legs}${drops}` +
  `${shape('M-44 4C-52 -24 -20 -20 -12 -38C2 -52 12 -26 32 -30C56 -26 38 -4 48 12C50 36 22 28 10 44C-8 54 -14 32 -32 34C-54 30 -34 16 -44 4Z', '#7a5aa8')}` +
  `${stroke('M-20 -10L-8 2M-8 -10L-20 2M8 -10L20 2M20 -10L8 2M-10 18Q0 10 10 18', 5, '#fff7ea')}</g>`, 0.9);

const roachLegs = both(stroke('M16 -14L36 -24M18 4L40 6M16 22L36 34', 5, '#7a3f24'));
const roach = paint(110, 130, `<g transform="translate(55 72)">${stroke('M-7 -36C-14 -58 -30 -62 -44 -56M7 -36C14 -58 30 -62 44 -56', 4, '#7a3f24')}${roachLegs}` +
  `<g ${relief({ depth: 4, light: '#ffe2c4 0.6', dark: '#4a1d10 0.4' })}>${oval(0, 8, 25, 38, lit('#e2a06a', '#b56a3c', '#8a4526'))}${oval(0, -26, 19, 15, '#c98150')}</g>` +
    `${stroke('M0 -10V42', 3, '#7a3f24', 'opacity=".5"')}` +
  `${eye(-8, -30, 8, 1)}${eye(8, -30, 8, -1)}${stroke('M-5 -19Q0 -15 5 -19', 3, '#4a1d10')}</g>`, 1.1);

const web = `${many([0, 18, 36, 54, 72, 90], (turn) => `<g transform="rotate(${turn})">${stroke('M0 0H250', 3.5, '#ffffff')}</g>`)}` +
  many([60, 105, 150, 195, 235], (r) => stroke([0, 18, 36, 54, 72].map((turn) => {
    const at = (angle: number, far: number): string => `${(Math.cos((angle * Math.PI) / 180) * far).toFixed(1)} ${(Math.sin((angle * Math.PI) / 180) * far).toFixed(1)}`;
    return `M${at(turn, r)}Q${at(turn + 9, r * 0.86)} ${at(turn + 18, r)}`;
  }).join(''), 3, '#ffffff'));
const cobweb = paint(270, 270, `<g transform="translate(1.5 2)" opacity=".35"><g transform="translate(10 10)">${web.replaceAll('#ffffff', '#5b4574')}</g></g>` +
  `<g transform="translate(10 10)" opacity=".95">${web}</g>`, 1);

/** A mesh on a long handle. */
const swatter = paint(150, 150, `<g transform="translate(78 78) rotate(-45) scale(.86)"><g ${relief({ depth: 3 })}>${bar(-5, -16, 10, 106, 5, across('#8fd8f4', '#3b9fd6', '#2b7fb0'))}` +
  `${bar(-34, -96, 68, 82, 16, gradient(['#ffb199', '#f2675c']))}</g>` +
  `${many([0, 1, 2, 3], (row) => many([0, 1, 2, 3], (column) => bar(-26 + column * 14, -88 + row * 17, 9, 11, 3, '#ffe3da')))}</g>`, 1);

export const guestPictures: Pictures = {
  spider, blot, roach, cobweb, 苍蝇拍子: swatter,
  mouse: emoji('mouse', 130),
  toadstool: emoji('mushroom', 74),
  pizza: emoji('pizza', 84, { turn: 24 }),
  fishbone: emoji('bone', 78, { turn: -20 }),
};

// ---- what stands and hangs around it

const wood = down('#e9b27c', '#c98a55');
const portrait = paint(150, 130, `<g ${softShadow({ y: 3, soft: 3 })}><g ${relief({ depth: 5 })}>${bar(6, 4, 138, 118, 12, wood)}</g>${bar(20, 18, 110, 90, 6, '#dff3ee')}</g>` +
  `${place(emoji('mouse-face', 78), 36, 26)}`, 1);
const floor = paint(760, 84, oval(380, 42, 378, 40, '#ffffff'), 0.5);

export const roomPictures: Pictures = {
  portrait,
  portraitDust: over(portrait, { kind: 'dust', colour: '#a89684', covers: 0.5, seed: 4 }, { kind: 'cobweb', covers: 0.3, seed: 2 }),
  floorStains: over(floor, { kind: 'splashes', colour: '#b07a5a', covers: 0.16, seed: 5, size: 0.6 }, { kind: 'crumbs', covers: 0.15, seed: 3, size: 0.6 }),
  lamp: paint(190, 470, `<g ${softShadow({ y: 4, soft: 4 })}>${bar(88, 120, 12, 320, 6, across('#d9a05f', '#ffe0a8', '#c98a4a'))}${bar(48, 434, 94, 20, 10, wood)}` +
    `<g ${relief({ depth: 6 })}>${shape('M58 12H132Q140 12 143 22L172 126Q174 138 160 138H30Q16 138 18 126L47 22Q50 12 58 12Z', down('#ffe9c4', '#f9c98a'))}</g></g>`, 0.9),
  lampLight: paint(560, 560, oval(280, 280, 278, 278, glow('#fff0b4 0.75', '#ffe39a 0.4', '#ffd98a 0.12', '#ffd98a 0')), 0.4),
};
