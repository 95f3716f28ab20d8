import { cats } from '../../../art/cat';
import { emoji, place, type Picture, type Pictures } from '../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../art/shapes';
import { across, blur, colour, down, glow, gradient, groundShadow, inside, line, lit, paint, quiet, relief, softShadow, star, tube, type Point } from '../../../art/style';
import { pawPrint, sparkle } from '../../../art/ui';

/*
 * Three rooms for the same furniture: a wall to look at, and a deep floor on which everything stands. A phone shows the
 * middle 1334 units, a long one all 1700.
 */
const width = 1700;
const height = 750;
const middle = width / 2;
/** Where the wall meets the floor. */
const edge = 424;

const at = (x: number, y: number, markup: string, scale = 1): string => `<g transform="translate(${x} ${y}) scale(${scale})">${markup}</g>`;
const flip = (markup: string): string => `<g transform="translate(${width} 0) scale(-1 1)">${markup}</g>`;
const sides = (markup: string): string => markup + flip(markup);
const soft = relief({ depth: 4, light: '#ffffff 0.6', dark: '#8a4a2a 0.22' });

/** Lines that run away from the player, and rows that narrow with them. */
const ROWS = [edge, 446, 476, 516, 570, 642, 750];
const away = (x: number): string => `M${middle + (x - middle) * 0.62} ${edge}L${middle + (x - middle) * 1.5} ${height}`;
const tiles = (hues: readonly [string, string], joint: string): string => {
  const columns = range(17).map((index) => middle + (index - 8) * 170);
  const fills = many(ROWS.slice(0, -1), (top, row) => many(columns, (x, column) => {
    if ((row + column) % 2) return '';
    const on = (value: number, y: number): number => middle + (value - middle) * (0.62 + (0.88 * (y - edge)) / (height - edge));
    const next = ROWS[row + 1]!;
    return shape(`M${on(x, top)} ${top}H${on(x + 170, top)}L${on(x + 170, next)} ${next}H${on(x, next)}Z`, '#ffffff', 'opacity=".3"');
  }));
  return bar(0, edge, width, height - edge, 0, down(...hues)) + fills + stroke(columns.map(away).join('') + ROWS.slice(1, -1).map((y) => `M0 ${y}H${width}`).join(''), 2.5, joint, 'opacity=".5"');
};
const planks = (hues: readonly [string, string], joint: string): string =>
  bar(0, edge, width, height - edge, 0, down(...hues)) + stroke(range(23).map((index) => away(middle + (index - 11) * 122)).join(''), 3, joint, 'opacity=".45"') +
  many(range(22), (index) => {
    const y = ROWS[1 + ((index * 3) % 5)]!;
    const x = middle + (index - 11) * 122;
    const on = (value: number): number => middle + (value - middle) * (0.62 + (0.88 * (y - edge)) / (height - edge));
    return stroke(`M${on(x)} ${y}L${on(x + 122)} ${y + 0.1}`, 3, joint, 'opacity=".4"');
  });
const wallShade = bar(0, edge, width, 30, 0, down(`${colour.shadow} 0.2`, `${colour.shadow} 0`));

const rug = (hues: readonly string[], y = 628): string =>
  `<g ${softShadow({ y: 5, soft: 5, opacity: 0.22 })}>${many(hues, (hue, index) => oval(middle, y, 376 * (1 - index * 0.13), 98 * (1 - index * 0.16), hue))}</g>` +
  `<ellipse cx="${middle}" cy="${y}" rx="${376 * 0.93}" ry="${98 * 0.92}" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="12 12" opacity=".7"/>`;

const leaf = (x: number, y: number, length: number, turn: number, hues: readonly [string, string]): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">` +
  `${shape(`M0 0C${-length * 0.4} ${-length * 0.3} ${-length * 0.28} ${-length * 0.8} 0 ${-length}` +
    `C${length * 0.28} ${-length * 0.8} ${length * 0.4} ${-length * 0.3} 0 0Z`, down(...hues))}${stroke(`M0 -4V${-length * 0.8}`, 2, '#ffffff', 'opacity=".35"')}</g>`;
const GREENS = [['#b5dfb0', '#86c49a'], ['#9dd3a6', '#6fb58e'], ['#cbe8b2', '#98cd98']] as const;
const bush = (size: number, turns: readonly number[]): string => many(turns, (turn, index) => leaf(0, 0, size * (0.8 + ((index * 7) % 5) * 0.09), turn, GREENS[index % 3]!));
const pot = (w: number, h: number, hues: readonly [string, string] = ['#fff1df', '#eac7a6']): string =>
  `<g ${soft}>${shape(`M${-w / 2} 0H${w / 2}L${w * 0.36} ${h}H${-w * 0.36}Z`, across(...hues))}${bar(-w / 2 - 5, -8, w + 10, 17, 8, across(...hues))}</g>`;
const potted = (size: number): string => groundShadow(0, 74, 62, 9) + bush(size, [-70, -46, -24, -4, 18, 40, 64]) + pot(92, 72);
/** Hangs from the ceiling and trails. */
const hanging = (length: number): string =>
  stroke(`M0 ${-length}L-30 0M0 ${-length}L30 0`, 3, '#d9b48c') + bush(58, [-110, -80, -50, -22, 6, 34, 62, 92, 118]) +
  many([-34, -14, 16, 36], (x, index) =>
    stroke(`M${x} 10Q${x * 1.5} 40 ${x * 1.3} ${70 + index * 12}`, 3.5, '#86c49a') +
    many(range(4), (row) => leaf(x * (1.1 + row * 0.08), 26 + row * 18, 20, row % 2 ? 130 : -130, GREENS[row % 3]!))) + pot(70, 42, ['#ffd6c6', '#efaf9b']);

const cloud = (x: number, y: number, size: number, hue = '#ffffff'): string =>
  at(x, y, many([[-50, 6, 28], [-14, -12, 38], [30, -4, 32], [60, 10, 20]] as const, ([dx, dy, r]) => oval(dx, dy, r, r, hue)) + bar(-76, 8, 156, 26, 13, hue), size);
const hills = (y: number, hues: readonly [string, string]): string =>
  shape(`M0 ${y}C220 ${y - 90} 420 ${y - 60} 620 ${y - 8}C820 ${y - 80} 1040 ${y - 90} 1260 ${y - 20}C1420 ${y - 74} 1580 ${y - 60} 1700 ${y - 14}V${edge + 10}H0Z`, down(...hues));
const roundTree = (x: number, y: number, size: number, hue: string): string =>
  bar(x - 4 * size, y - 30 * size, 8 * size, 34 * size, 3, '#c39a76') + oval(x, y - 60 * size, 34 * size, 42 * size, hue) +
  oval(x - 10 * size, y - 72 * size, 16 * size, 18 * size, '#ffffff', 'opacity=".18"');

const daylight = oval(420, 150, 760, 460, glow('#fffdf0 0.6', '#fffdf0 0')) + bar(0, 0, width, height, 0, gradient(['#b5603a 0', '#b5603a 0', '#b5603a 0.12'], { from: [0.3, 0], to: [1, 1] }));
const beams = `<g opacity=".22" ${blur(14)}>${shape('M500 0H640L420 750H180ZM760 0H830L700 750H560Z', '#fffbe0')}</g>`;

// A house of glass, full of plants.

const bays = range(9).map((index) => 50 + index * 200);
const glassHouse = (() => {
  const view = bar(0, 0, width, edge, 0, down('#bfe8fb', '#e6f7f6')) + cloud(330, 170, 1.1) + cloud(1220, 120, 1.3) + cloud(820, 230, 0.7) + hills(360, ['#cdeac2', '#b3dcae']) +
    many([[120, 372, 1.3], [300, 382, 1], [560, 376, 1.2], [1130, 380, 1.1], [1380, 372, 1.4], [1590, 380, 1]] as const, ([x, y, size], index) =>
      roundTree(x, y, size, index % 2 ? '#a3d3a2' : '#b5dfae'));
  const panes = shape(bays.map((x) => `M${x + 20} 120L${x + 90} 40H${x + 130}L${x + 20} 170ZM${x + 20} 400L${x + 170} 220V260L${x + 50} 400Z`).join(''), '#ffffff', 'opacity=".32"');
  const posts = many(bays, (x) => bar(x - 9, 0, 18, edge, 6, across('#ffffff', '#e2efe9')));
  const arches = many(bays.slice(0, -1), (x) => shape(`M${x} 0H${x + 200}V112Q${x + 196} 62 ${x + 100} 40Q${x + 4} 62 ${x} 112Z`, '#fbfffc')) + bar(0, 0, width, 26, 0, '#f4fbf7');
  const frames = `<g ${softShadow({ y: 3, soft: 4, opacity: 0.16 })}>${arches}${posts}${bar(0, 248, width, 11, 5, '#fbfffc')}</g>` +
    `<g ${softShadow({ y: 4, soft: 4, opacity: 0.2 })}>${bar(0, 366, width, 60, 0, down('#f6fbf6', '#dcebe2'))}` +
    `${bar(0, 358, width, 16, 8, '#ffffff')}</g>` + many(bays, (x) => bar(x + 18, 384, 164, 30, 8, '#ffffff', 'opacity=".55"'));
  const plants = sides(at(60, 344, potted(170), 1.05) + at(238, 150, hanging(160), 0.95)) + at(640, 92, hanging(110), 0.7) + at(1060, 92, hanging(110), 0.7);
  return view + panes + frames + plants + tiles(['#e6f3ea', '#c6e0d4'], '#9cc7b6') + wallShade + rug(['#ffffff', '#ffd9cc', '#fff3e6', '#ffc8ba']) +
    beams + oval(420, 120, 700, 380, glow('#fffdf0 0.4', '#fffdf0 0'));
})();

// A cosy home, warm in the evening.

const lights = (y: number, sag: number): string => {
  const drop = (x: number): number => y + Math.sin(((x % 425) / 425) * Math.PI) * sag;
  const points = range(41).map((index): Point => [index * 42.5, drop(index * 42.5)]);
  return stroke(line(points), 3.5, '#c9895c') +
    many(points.filter((_, index) => index % 2), ([x, lampY], index) =>
      oval(x, lampY + 12, 30, 30, glow('#fff0b0 0.85', '#ffe08a 0')) + oval(x, lampY + 12, 8, 10, ['#ffe27a', '#ffb59c', '#a9e0da'][index % 3]!));
};
const fireplace =
  `<g ${softShadow({ y: 5, soft: 6, opacity: 0.25 })}>${bar(-130, -230, 260, 232, 14, down('#fff3e2', '#f3d4b6'), soft)}${bar(-150, -250, 300, 30, 12, down('#f6c795', '#dd9f69'), soft)}</g>` +
  shape('M-82 0V-110Q-82 -172 0 -172T82 -110V0Z', down('#8a4a3a', '#5f3230')) + oval(0, -30, 110, 76, glow('#ffb45a 0.9', '#ff8a4a 0.4', '#ff8a4a 0')) +
  shape('M-38 -12C-52 -52 -20 -60 -18 -96C6 -80 10 -66 12 -52Q20 -62 20 -74C46 -44 46 -26 34 -12Z', down('#ffd25e', '#ff8a4a')) +
  shape('M-18 -12C-24 -34 -4 -40 0 -62C18 -40 22 -26 16 -12Z', '#fff0a8') +
  `<g ${soft}>${bar(-54, -18, 108, 16, 8, '#a9683f')}${bar(-40, -28, 84, 14, 7, '#bf7a4c')}</g>`;
const evening = (x: number): string => {
  const hole = `M${x} 300V150A105 105 0 0 1 ${x + 210} 150V300Z`;
  const sky = bar(x, 40, 210, 270, 0, down('#8fb4e6', '#f5c3c6', '#ffe2b0')) + oval(x + 150, 120, 22, 22, '#fff8da') +
    many([[40, 110], [86, 74], [60, 170], [180, 190]] as const, ([dx, dy]) => shape(sparkle(x + dx, dy, 6), '#fff')) +
    shape(`M${x} 270Q${x + 70} 226 ${x + 130} 262T${x + 210} 252V310H${x}Z`, '#9fb7a8');
  return inside(hole, sky) + `<g ${softShadow({ y: 4, soft: 4, opacity: 0.25 })}>` +
    `<path d="${hole}" fill="none" stroke="#fff6e8" stroke-width="18" stroke-linejoin="round"/>` +
    `<path d="M${x + 105} 46V300M${x} 186H${x + 210}" stroke="#fff6e8" stroke-width="10"/>${bar(x - 26, 296, 262, 20, 10, '#fff6e8')}</g>`;
};
const picture = (w: number, h: number, ground: string, scene: string): string =>
  `<g ${softShadow({ y: 4, soft: 4, opacity: 0.22 })}>${bar(-w / 2, 0, w, h, 12, down('#f9d3a2', '#e2a56c'), soft)}</g>${bar(-w / 2 + 12, 12, w - 24, h - 24, 6, ground)}${scene}`;
const cosyHome = (() => {
  const stripes = many(range(17), (index) => bar(index * 100 + 25, 0, 50, edge, 0, '#ffffff', 'opacity=".22"')) +
    `<g opacity=".3">${many(range(34), (index) => pawPrint((index % 17) * 100, 110 + Math.floor(index / 17) * 150 + (index % 2) * 60, '#fff', 0.5, index % 2 ? 16 : -16))}</g>`;
  const panelling = bar(0, 330, width, edge - 330, 0, down('#fbe3cd', '#f3cfb0')) +
    many(range(11), (index) => bar(index * 160 + 14, 348, 132, 52, 9, '#f9dcc2', relief({ depth: 2, light: '#c98a5a 0.4', dark: '#ffffff 0.7' }))) +
    bar(0, 322, width, 14, 6, '#fff8ee') + bar(0, edge - 14, width, 16, 0, '#fff8ee');
  const shelf = `<g ${softShadow({ y: 4, soft: 3, opacity: 0.22 })}>${bar(-90, 0, 180, 15, 7, down('#f9d0a0', '#e0a268'))}</g>` +
    place(emoji('books', 56), -78, -54) + place(emoji('potted-plant', 58), 18, -58);
  return bar(0, 0, width, edge, 0, down('#ffe3cf', '#ffd0b4')) + stripes + panelling + evening(745) + at(340, edge + 6, fireplace, 1.02) +
    at(1210, 130, picture(120, 140, '#d5eee4', place(cats['cat-proud']!, -48, 26, 0.24))) +
    at(1370, 196, picture(96, 96, '#ffe9c9', place(emoji('fish', 52), -26, 22))) + `<g ${quiet()}>${at(1540, 250, shelf)}</g>` + at(136, 350, potted(150), 0.95) + at(1610, 352, potted(160), 0.95) +
    lights(34, 46) + planks(['#efbd92', '#d9976c'], '#b3704a') + wallShade + rug(['#fff1df', '#f7ab98', '#ffe3d0', '#f9c1b0']) + oval(330, 500, 330, 110, glow('#ffb45a 0.35', '#ffb45a 0')) + daylight;
})();

// A garden out of a dream.

const flower = (x: number, y: number, size: number, hue: string): string =>
  stroke(`M${x} ${y}V${y - 24 * size}`, 4 * size, '#8cc79a') +
  many(range(5), (petal) => oval(x + Math.cos(petal * 1.2566) * 9 * size,
    y - 30 * size + Math.sin(petal * 1.2566) * 9 * size, 8 * size, 8 * size, hue)) + oval(x, y - 30 * size, 6 * size, 6 * size, '#ffe58a');
const mushroom = (hue: readonly [string, string]): string =>
  groundShadow(0, 0, 54, 8) + `<g ${soft}>${shape('M-18 0C-24 -30 -18 -46 -16 -56H16C18 -46 24 -30 18 0Z', '#fff6e6')}` +
    `${shape('M-62 -50C-62 -104 -30 -122 0 -122S62 -104 62 -50Q0 -34 -62 -50Z', down(...hue))}</g>` +
    many([[-30, -76, 10], [4, -96, 11], [32, -70, 9], [-4, -64, 6]] as const, ([x, y, r]) => oval(x, y, r, r * 0.9, '#fffaf4', 'opacity=".9"'));
const blossom = (x: number, y: number, size: number): string => {
  const trunk = shape(tube([[0, 0], [-8, -70], [14, -140], [-6, -210]], 44, 30, 22, 16), across('#c99a8a', '#a97a78'), soft);
  const crown = many([[-96, -220, 66], [-30, -274, 84], [62, -254, 78], [112, -196, 56], [14, -196, 76]] as const, ([dx, dy, r], index) =>
    oval(dx, dy, r, r * 0.86, ['#f9c3d6', '#fbd3e0', '#f5b6cd'][index % 3]!));
  return at(x, y, groundShadow(0, 0, 80, 10) + trunk + `<g ${relief({ depth: 9, light: '#ffffff 0.55', dark: '#b5608a 0.22' })}>${crown}</g>` +
    many([[-70, -240], [10, -290], [70, -220], [-10, -210], [100, -210]] as const, ([dx, dy]) => shape(star(dx, dy, 9), '#ffffff', 'opacity=".7"')), size);
};
const lantern = (x: number, top: number, length: number, hue: readonly [string, string]): string =>
  stroke(`M${x} ${top}V${top + length}`, 3, '#b59ac2') + oval(x, top + length + 26, 74, 74, glow('#fff2b5 0.8', '#fff2b5 0')) +
  `<g ${soft}>${oval(x, top + length + 26, 25, 28, lit('#fff7d2', ...hue))}</g>${bar(x - 11, top + length - 5, 22, 8, 4, '#c98a8a')}${bar(x - 11, top + length + 50, 22, 8, 4, '#c98a8a')}`;
const dreamGarden = (() => {
  const sky = bar(0, 0, width, edge + 10, 0, down('#b8b2ee', '#e5c0ea', '#ffd8d6', '#fff0d2')) +
    oval(middle, 190, 240, 240, glow('#fffbe2 0.95', '#fffbe2 0.3', '#fffbe2 0')) + oval(middle, 180, 88, 88, lit('#fffef2', '#fff3c4')) +
    oval(middle - 26, 160, 14, 11, '#f7e3a8', 'opacity=".6"') + oval(middle + 30, 204, 18, 13, '#f7e3a8', 'opacity=".6"') +
    many([[120, 60], [330, 120], [470, 50], [610, 100], [1090, 70], [1240, 130], [1390, 50], [1560, 110], [700, 40], [1010, 150]] as const,
      ([x, y], index) => shape(sparkle(x, y, 7 + (index % 3) * 4), '#ffffff', 'opacity=".9"')) +
    cloud(520, 250, 1, '#fff4f4') + cloud(1180, 240, 1.2, '#fff4f4') + cloud(160, 200, 0.9, '#fbeaf6');
  const land = hills(372, ['#c9dcc6', '#b5d5b4']) + shape(`M0 396Q220 356 430 392T850 388T1290 390T1700 384V${edge + 12}H0Z`, '#b3d9ac');
  const meadow = bar(0, edge, width, height - edge, 0, down('#bfe2ae', '#93cb92')) + many(range(60), (index) => {
    const [x, y] = [(index * 617 + 90) % width, edge + 26 + ((index * index * 53) % 290)];
    return stroke(`M${x - 8} ${y}Q${x - 6} ${y - 10} ${x - 10} ${y - 14}M${x} ${y}V${y - 17}M${x + 8} ${y}Q${x + 6} ${y - 10} ${x + 11} ${y - 13}`, 3, '#7dbb84', 'opacity=".6"');
  });
  const fence = many(range(35), (index) =>
    shape(`M${index * 50 + 6} ${edge + 8}V350L${index * 50 + 20} 334L${index * 50 + 34} 350V${edge + 8}Z`, '#fffaf4')) + bar(0, 366, width, 11, 4, '#fffaf4') + bar(0, 398, width, 11, 4, '#fffaf4');
  const flowers = many([[70, 480, 1.1], [150, 470, 0.9], [236, 720, 1.5], [300, 736, 1.2], [60, 650, 1.4], [1640, 480, 1.1], [1560, 468, 0.9],
    [1440, 726, 1.4], [1520, 738, 1.2], [1640, 640, 1.4], [610, 452, 0.8], [1110, 454, 0.8]] as const, ([x, y, size], index) =>
    flower(x, y, size, ['#ffffff', '#ffc3d2', '#d9c9fa', '#ffd9a8'][index % 4]!));
  return sky + land + `<g ${softShadow({ y: 3, soft: 3, opacity: 0.16 })}>${fence}</g>` + meadow + blossom(200, 452, 1.25) +
    flip(blossom(170, 452, 1.3)) + at(60, 560, mushroom(['#ffb0a0', '#ee7f78'])) + at(1650, 570, mushroom(['#c9b8f2', '#a390dc']), 1.05) + flowers +
    lantern(470, -10, 70, ['#ffd9a0', '#f9b27a']) + lantern(640, -10, 30, ['#ffc9d6', '#f29ab4']) + lantern(1070, -10, 40, ['#cfe9e2', '#8fcfc6']) + lantern(1240, -10, 80, ['#ffd9a0', '#f9b27a']) +
    `<g ${blur(0.6)}>${rug(['#e3f2c9', '#fbdfe4', '#f2f7da', '#f7c9d6'])}</g>` + oval(middle, 330, 900, 420, glow('#fff6d8 0.35', '#fff6d8 0'));
})();

const scenes = [glassHouse, cosyHome, dreamGarden];
const preview = { width: 420, height: 236 };
/** What a phone sees of the room, with round corners. */
const small = (scene: Picture): Picture => {
  const { width: w, height: h } = preview;
  const scale = h / height;
  return paint(w, h, inside(`M28 0H${w - 28}Q${w} 0 ${w} 28V${h - 28}Q${w} ${h} ${w - 28} ${h}H28Q0 ${h} 0 ${h - 28}V28Q0 0 28 0Z`, place(scene, (w - width * scale) / 2, 0, scale)));
};

export const rooms: Pictures = Object.fromEntries(
  scenes.flatMap((scene, index) => {
    const room = paint(width, height, scene, 1);
    return [
      [`bg/bg${index + 1}`, room],
      [`bg/stoneBg${index + 1}`, small(room)],
    ];
  }),
);
