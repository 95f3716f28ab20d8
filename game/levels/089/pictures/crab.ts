import type { Picture, Pictures } from '../../../../art/picture';
import { blob, gloss, gradient, groundShadow, inside, line, lit, mirrored, paint, relief, tube, type Point } from '../../../../art/style';
import { both, many, oval, range, scattered, shape, stroke } from '../../../../art/shapes';

const hot = lit('#ffc48c', '#f57a3a', '#cf4420');
const limb = gradient(['#ff9a58', '#ee6a32', '#c8431f']);
const soft = relief({ depth: 5, light: '#ffe6c4 0.75', dark: '#6a1a08 0.45' });
const fine = relief({ depth: 3, light: '#ffe6c4 0.75', dark: '#6a1a08 0.4' });

const back = mirrored([0, -100], [40, -106, 76, -104, 100, -92], [136, -74, 160, -38, 154, 0], [148, 54, 104, 92, 52, 104]);
const thorns = both(many([[104, -92, 40], [134, -66, 56], [152, -34, 74]], ([x, y, turn]) => `<path d="M-12 6L0 -20L12 6Z" fill="#d9532a" transform="translate(${x} ${y}) rotate(${turn})"/>`));
/** Lines that every crab has on its back. */
const grooves = `${both(stroke('M22 -50Q34 -18 26 12Q20 40 42 62M60 -64Q76 -40 104 -36M74 10Q100 10 116 -8', 5, '#b8401c', 'opacity=".5"'))}` +
  `${both(stroke('M26 -50Q38 -18 30 12', 3, '#ffd2a0', 'opacity=".6"'))}` +
    `${many(scattered(26), ([x, y], index) => oval(-112 + x * 224, -70 + y * 140, 2.6 + (index % 3), 2 + (index % 2), '#ffe0ba', 'opacity=".55"'))}`;
const stalks = both(`${stroke('M30 -96L36 -116', 9, '#d9532a')}${oval(37, -122, 10, 12, '#2a1a1e')}${oval(34, -126, 3, 4, '#ffffff')}`);
const body = `<g ${soft}>${thorns}${shape(back, hot)}</g>${grooves}${gloss(-62, -62, 34, 11, { turn: -26 })}`;
const shell = stalks + body;
const centred = (width: number, height: number, markup: string, density: number, scale = 1): Picture =>
  paint(width, height, `<g transform="translate(${width / 2} ${height / 2}) scale(${scale})">${markup}</g>`, density);

/** The left ones; they grow out of the right edge. */
const legs = (([[0, 160, -30, 60, 0], [1, 196, -50, 16, 0], [2, 232, -46, -4, 0], [3, 262, -24, -30, 0]] as const).map(([index, y, rise, drop]) => {
  const points: Point[] = [[292, y], [210 - index * 4, y + rise], [120 + index * 12, y - 6 + index * 22], [74 + index * 26, y + 60 + index * 18 - drop * 0.2]];
  return `<g ${fine}>${shape(tube(points, 34, 30, 22, 5), limb)}</g>${stroke(line(points.slice(0, 3)), 3, '#ffd2a0', 'opacity=".5"')}`;
}).join(''));
const claw = `<g ${soft}>${shape(tube([[290, 140], [226, 116], [190, 64], [150, 44]], 34, 40, 34, 28), limb)}` +
  `${shape('M168 66C120 84 66 62 34 20C26 6 40 2 52 12C78 34 104 38 124 30L72 -2C66 -14 82 -18 96 -12C140 2 186 20 168 66Z', hot)}</g>` +
  `${many([0, 1, 2, 3], (index) => oval(74 + index * 14, 26 + index * 3, 4, 3, '#fff0d8'))}${gloss(140, 36, 16, 5, { turn: 20 })}`;
const flip = ({ width, height, markup, density }: Picture): Picture => paint(width, height, `<g transform="translate(${width} 0) scale(-1 1)">${markup}</g>`, density);
const leftLegs = paint(310, 400, `<g transform="translate(0 30)">${legs}${claw}</g>`, 1);

// ---- one leg, seen from near

const tubeShape = 'M14 22Q50 6 86 22L80 228Q50 244 20 228Z';
const leg = paint(100, 250, `<g ${soft}>${shape(tubeShape, gradient(['#c8431f', '#ff9a58', '#ffb47a', '#ee6a32', '#b83a1a'], { to: [1, 0] }))}</g>${many(scattered(12), ([x, y]) =>
  oval(30 + x * 42, 44 + y * 160, 2.6, 3, '#ffe0ba', 'opacity=".6"'))}${oval(50, 22, 34, 9, '#fff0de')}${oval(50, 22, 25, 6, '#f7c9a8')}`, 1.1);
/** The joint bends, and has thorns; the toe is a dark claw. */
const knuckle = paint(96, 74, `<g ${fine}>${shape('M20 34L2 22L16 52ZM78 20L94 8L84 44Z', '#d9532a')}${shape('M12 66L10 42L28 16L58 4L80 14L88 40L84 66Q48 78 12 66Z', hot)}</g>` +
  `${stroke('M16 48Q48 34 84 46', 4, '#b8401c', 'opacity=".55"')}${stroke('M34 26L58 14', 5, '#ffe0ba', 'opacity=".75"')}`, 1.1);
const toe = paint(96, 100, `<g ${fine}>${shape('M16 10Q48 -2 80 10C86 46 70 80 30 97C36 74 18 50 16 10Z', hot)}</g>` +
  `${shape('M66 62C58 78 46 90 30 97C34 84 32 74 29 62Q46 70 66 62Z', '#5c2a20', 'opacity=".85"')}` +
  stroke('M30 20Q30 40 38 56', 4, '#ffe0ba', 'opacity=".6"'), 1.1);
const fibres = (width: number, height: number, count: number, hue = '#fffdf8'): string => many(range(count), (index) =>
  stroke(`M${8 + ((index * 37) % (width - 16))} ${10 + ((index * 23) % (height * 0.4))}q${(index % 5) - 2} ${height * 0.25} 0 ${height * 0.44}`, 3, index % 3 ? hue : '#f3d2c0', 'opacity=".8"'));
const legMeat = paint(60, 200, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#c9806a 0.4' })}>` +
  `${shape('M10 16Q30 2 50 16L46 184Q30 198 14 184Z', gradient(['#ffb49a', '#fff6ee', '#ffffff', '#ffd9c8'], { to: [1, 0] }))}</g>${fibres(60, 180, 12)}`, 1.1);

// ---- what is under the shell: the left half; all of it lies in the same box

const box = [230, 320] as const;
const rim = 'M230 10C110 2 12 66 10 160C12 256 110 318 230 310Z';
const hollow = 'M230 34C130 28 40 82 38 160C40 240 130 292 230 288Z';
const half = paint(...box, `<g ${soft}>${shape(rim, hot)}</g>${shape(hollow, gradient(['#f7c9a0', '#ffe9d2', '#fff3e4']))}` +
  `${many([90, 140, 190, 240], (y) => stroke(`M60 ${y}Q140 ${y + (y > 160 ? 14 : -14)} 230 ${y > 160 ? y + 6 : y - 6}`, 4, '#eaa97a', 'opacity=".5"'))}`, 1);
const low = 'M230 136C150 132 60 130 44 168C52 236 140 284 230 280Z';
const meat = paint(...box, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#d98a70 0.4' })}>${shape(low, lit('#ffffff', '#fff3ea', '#ffd6c4'))}</g>` +
  `${inside(low, many(scattered(50), ([right, down], index) => {
  const [x, y] = [50 + right * 170, 138 + down * 136];
  return stroke(`M${x.toFixed(0)} ${y.toFixed(0)}q16 ${(index % 5) - 2} 34 ${8 - (index % 3) * 6}`, 4, index % 4 ? '#ffffff' : '#f9c2ae', 'opacity=".85"');
}))}`, 1);
/** Thin walls like paper, with the meat in their chambers. */
const walls = paint(...box, `<g ${fine}>${shape(low, gradient(['#ffe4c4 0.96', '#f9bd8c 0.96']))}</g>` +
  `${inside(low, many(range(5), (index) => stroke(`M${70 + index * 36} 130Q${60 + index * 38} 200 ${96 + index * 32} 290`, 6, '#e08a54', 'opacity=".6"') +
  oval(64 + index * 36, 186, 11, 30, '#fff6ea', 'opacity=".6"')))}`, 1);
const high = 'M230 30C150 26 60 62 50 128C90 160 170 150 230 158Z';
const roe = paint(...box, `<g ${relief({ depth: 5, light: '#fff0b0 0.9', dark: '#a83a08 0.45' })}>${shape(high, lit('#ffc24a', '#ff8a1e', '#e0590f'))}</g>` +
  `${inside(high, many(scattered(44), ([x, y], index) =>
  oval(52 + x * 180, 34 + y * 124, 9 + (index % 4) * 3, 7 + (index % 3) * 2, lit('#ffd873', '#ff9c2a', '#ec6a12'), 'opacity=".9"')))}${gloss(150, 60, 24, 7)}`, 1);

const gill = paint(110, 56, `<g ${relief({ depth: 3 })}>${shape('M6 30C20 4 84 2 104 20C96 50 30 56 6 30Z', lit('#f4f0ee', '#c9bfc0', '#8f8488'))}</g>` +
  `${many(range(8), (index) => stroke(`M${18 + index * 11} 14q4 14 -2 28`, 3, '#7d7276', 'opacity=".55"'))}`, 1.3);
const stomach = paint(90, 74, `<g ${relief({ depth: 4 })}>${shape(blob([[10, 30], [30, 8], [64, 10], [82, 34], [60, 64], [24, 60]]), lit('#d9c6b0', '#9c8670', '#6b5848'))}</g>` +
  `${gloss(34, 24, 12, 5)}`, 1.3);

/** From near it looks at nobody. */
const lid = centred(480, 420, body, 1, 1.5);
const cracks = centred(480, 420, both(stroke('M8 -60L30 -30L20 0L54 26L44 60M30 -30L70 -44L96 -30M54 26L92 30L120 12', 4.5, '#5c1608')) + both(stroke('M11 -59L33 -29', 2, '#ffe0ba')), 1, 1.5);
/** The same shell from within. */
const cup = centred(480, 420, `<g ${soft}>${thorns}${shape(back, hot)}</g><g transform="scale(.86)">${shape(back, gradient(['#e89a68', '#ffdcbc', '#fff0e0']))}</g>`, 1, 1.5);
const inCup = centred(480, 420, `<g transform="scale(.74)"><g ${relief({ depth: 4, light: '#fff0c0 0.9', dark: '#a83a08 0.4' })}>${shape(back, lit('#fff6ea', '#ffc46a', '#f08a2a'))}</g>` +
  `${inside(back, many(scattered(70), ([x, y], index) =>
  oval(-146 + x * 292, -98 + y * 200, 13 + (index % 4) * 4, 9 + (index % 3) * 3, index % 3 ? lit('#ffd873', '#ff9c2a', '#ec6a12') : '#fff8f0', 'opacity=".85"')))}</g>`, 1, 1.5);

export const crabPictures: Pictures = {
  back: centred(330, 270, shell, 1.1), leftLegs, rightLegs: flip(leftLegs),
  leg, legMeat, knuckle, toe,
  half, rightHalf: flip(half), meat, rightMeat: flip(meat), walls, rightWalls: flip(walls), roe, rightRoe: flip(roe),
  gill, stomach, lid, cracks, cup, inCup,
  shred: paint(34, 20, stroke('M5 14Q16 2 29 9', 9, '#e9a48c') + stroke('M5 13Q16 1 29 8', 7, '#fff6ee')),
  platter: paint(960, 470, `${groundShadow(480, 440, 420, 20, 0.4)}<g ${relief({ depth: 6 })}>${oval(480, 226, 468, 212, lit('#ffffff', '#f4f0f4', '#d5d0de'))}</g>` +
    `<ellipse cx="480" cy="224" rx="424" ry="184" fill="none" stroke="#5a8fc9" stroke-width="9" opacity=".75"/>` +
    oval(480, 228, 380, 156, '#e9e4ee', 'opacity=".6"'), 0.8),
};
