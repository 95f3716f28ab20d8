import { emoji, place, type Pictures } from './picture';
import { across, blur, colour, down, fadeOut, glow, gradient, groundShadow, inside, line, lit, mirrored, paint, quiet, relief, softShadow, tube, type Point } from './style';
import { bar, oval, shape, stroke } from './shapes';
import { pawPrint, sparkle } from './ui';

/*
 * Rooms are 1700 × 750 units; a 16:9 screen shows the middle 1334. They are quiet: whatever can be touched stands out.
 */
const width = 1700;
const height = 750;
const middle = width / 2;

const steps = (from: number, to: number, step: number): number[] => Array.from({ length: Math.ceil((to - from) / step) }, (_, index) => from + index * step);

const floorY = 566;

/** Striped wallpaper with small paw prints between the stripes. */
function wallpaper(top: string, bottom: string): string {
  const stripes = steps(25, width, 100).map((x) => bar(x, 0, 50, floorY, 0, down('#ffffff 0.3', '#ffffff 0.1')));
  const prints = steps(0, width, 100).flatMap((x, column) => steps(column % 2 ? 50 : 110, 440, 120).map((y) => pawPrint(x, y, '#fff', 0.42, column % 2 ? 14 : -14)));
  return bar(0, 0, width, floorY, 0, down(top, bottom)) + stripes.join('') + `<g opacity=".38">${prints.join('')}</g>`;
}

/** Low panelling along the wall, and the skirting board. */
function panelling(hue: string, shade: string): string {
  const panels = steps(10, width, 170).map((x) => bar(x, 462, 150, 76, 10, hue, relief({ depth: 2, light: `${shade} 0.55`, dark: '#ffffff 0.7' })));
  return bar(0, 440, width, floorY - 440, 0, hue) + panels.join('') + bar(0, 434, width, 12, 4, '#fffaf0') +
    bar(0, 446, width, 5, 0, shade, 'opacity=".3"') + bar(0, 548, width, 18, 0, down('#fffdf6', '#f9e4cb'));
}

/** Floor boards, wider towards the player. */
function boards(top: string, bottom: string, joint: string): string {
  const rows = [566, 592, 626, 672, 750];
  const seams = rows.slice(0, -1).map((y, row) => {
    const next = rows[row + 1]!;
    const length = 190 + row * 60;
    return bar(0, y, width, 2, 0, joint, 'opacity=".5"') +
      steps(((row * 137) % length) - length / 2, width, length).map((x) => shape(`M${x} ${y}L${x + (x - middle) * 0.03} ${next}h2.5L${x + 2} ${y}Z`, joint, 'opacity=".45"')).join('');
  });
  return bar(0, floorY, width, height - floorY, 0, down(top, bottom)) + seams.join('') + bar(0, floorY, width, 26, 0, down(`${colour.shadow} 0.28`, `${colour.shadow} 0`));
}

/** Daylight falls in from the upper left; the far corners are a little darker. */
const daylight = oval(420, 190, 760, 520, glow('#fffdf0 0.65', '#fffdf0 0')) + bar(0, 0, width, height, 0, gradient(['#b5603a 0', '#b5603a 0', '#b5603a 0.16'], { from: [0.3, 0], to: [1, 1] }));

// Home

/** Where the wall of the home room is open, from its upper left corner: the landscape lies behind it. */
export const opening = { x: 303, y: 132, width: 260, height: 206 };

const homeRoom = (() => {
  const { x, y, width: w, height: h } = opening;
  const wall = `M0 0H${width}V${height}H0ZM${x} ${y}V${y + h}H${x + w}V${y}Z`;
  const patch = shape(`M470 610L690 610L640 740L380 740Z`, '#fff3cf', `opacity=".3" ${blur(7)}`);
  return inside(wall, wallpaper('#ffeed8', '#ffd9ba') + panelling('#ffe9d2', '#d99a6c') + boards('#eab387', '#d8936a', '#b96f48') + daylight + patch);
})();

const { width: paneWidth, height: paneHeight } = opening;
const frameRoom = 60;
const windowFrame = (() => {
  const hole = `M0 0V${paneHeight}H${paneWidth}V0Z`;
  const outer = `M-4 -22H${paneWidth + 4}A18 18 0 0 1 ${paneWidth + 22} -4V${paneHeight + 22}H-22V-4A18 18 0 0 1 -4 -22Z`;
  const bars = bar(paneWidth / 2 - 5, 0, 10, paneHeight, 0, '#fff7ea') + bar(0, 88, paneWidth, 10, 0, '#fff7ea');
  const sill = bar(-40, paneHeight + 14, paneWidth + 80, 22, 11, down('#fffdf6', '#f6dcc0'), softShadow({ y: 5, soft: 4 }));
  const glass = shape(`M20 0H70L0 90V26ZM96 0H112L0 144V122Z`, '#fff', 'opacity=".22"');
  const fold = 'M-46 -34H52C50 30 30 90 -6 132C-4 160 -8 190 -10 216H-50C-56 130 -50 50 -46 -34Z';
  const cloth = shape(fold, down('#a9ddd4', '#7cc4c0'), relief({ depth: 4, light: '#ffffff 0.5', dark: '#2a7078 0.3' }));
  const creases = stroke('M-22 -34C-22 40 -32 110 -38 216M6 -34C4 30 -10 90 -26 134M30 -34C24 20 10 70 -10 120', 5, '#4f9fa2', `opacity=".35" ${blur(1.5)}`);
  const band = bar(-54, 126, 52, 13, 6.5, down('#ffe9a8', '#f6bd55'), 'transform="rotate(-6 -28 132)"');
  const curtain = `<g ${softShadow({ y: 3, soft: 4, opacity: 0.22 })}>${cloth}</g>${inside(fold, creases)}${band}`;
  const rail =
    bar(-62, -46, paneWidth + 124, 13, 6.5, down(colour.woodLight, colour.wood), softShadow({ y: 3, soft: 3 })) +
    [-64, paneWidth + 64].map((x) => `<circle cx="${x}" cy="-39.5" r="10" fill="${lit('#ffd9a8', colour.wood)}"/>`).join('');
  return (
    glass +
    `<g ${softShadow({ y: 4, soft: 5, opacity: 0.25 })}>${bars}${shape(outer + hole, down('#fffdf6', '#ffeeda'), relief({ depth: 3, light: '#ffffff 0.9', dark: '#d99a6a 0.4' }))}</g>${sill}` +
    curtain + `<g transform="translate(${paneWidth} 0) scale(-1 1)">${curtain}</g>${rail}`
  );
})();

const cloud = (w: number, puffs: [number, number, number][]): string =>
  `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#8fc4e8 0.4' })}>${puffs.map(([x, y, r]) => oval(x, y, r, r, '#fdfeff')).join('')}${bar(6, 30, w - 12, 20, 10, '#fdfeff')}</g>`;

const hill = (d: string, top: string, bottom: string): string => shape(d, down(top, bottom), relief({ depth: 3, light: '#ffffff 0.4', dark: '#3a7a4a 0.15' }));
const tree = (x: number, y: number, size: number, hue: string): string =>
  bar(x - 2, y - size * 0.3, 4, size * 0.6, 2, '#a9774f') + oval(x, y - size * 0.7, size * 0.42, size * 0.52, hue, relief({ depth: 3, dark: '#2f6a3a 0.35' }));

const view: Pictures = {
  /** As large as the opening and 10 units more on every side. */
  'view-sky': paint(280, 226, bar(0, 0, 280, 226, 0, down('#9fdcfb', '#d6f2fd', '#fdf6dc')) + oval(210, 52, 70, 70, glow('#fffbe0 0.95', '#fff6c8 0')) + oval(210, 52, 19, 19, '#fff3b8'), 1),
  'view-cloud-big': paint(120, 56, cloud(120, [[34, 32, 18], [62, 24, 22], [88, 34, 15]])),
  'view-cloud-small': paint(80, 52, cloud(80, [[28, 34, 13], [48, 30, 16]])),
  /** Wider than the opening, so that it can shift a little as the cat looks around. */
  'view-hills': paint(
    340,
    120,
    hill('M0 60C50 14 110 20 160 44C220 8 290 10 340 40V120H0Z', '#b9e3b4', '#a5d79c') +
      tree(70, 50, 30, '#8fcb86') + tree(92, 54, 22, '#9fd392') + tree(262, 42, 28, '#8fcb86') +
      hill('M0 84C70 50 130 62 190 84C240 64 300 60 340 74V120H0Z', '#9ad588', '#7fc274') +
      `<g ${relief({ depth: 2 })}>${bar(206, 62, 26, 22, 2, '#fff2df')}${shape('M201 65L219 47L237 65Z', '#ef8672')}</g>` + tree(246, 86, 26, '#6fb868') + tree(40, 84, 30, '#6fb868'),
  ),
  /** The frame with its curtains, around the opening's middle. */
  'home-window': paint(paneWidth + 2 * (frameRoom + 20), paneHeight + 2 * frameRoom, `<g transform="translate(${frameRoom + 20} ${frameRoom})">${windowFrame}</g>`),
};

const lampShade = mirrored([0, 8], [10, 8, 14, 10, 15, 20], [44, 26, 70, 50, 74, 82], [74, 90, 40, 94, 0, 94]);
const lamp: Pictures = {
  /** 600 units of cord; its lower end goes into the shade's top. */
  'lamp-cord': paint(8, 600, bar(1.5, 0, 5, 600, 0, across('#a9765a', '#7a4a35')), 1),
  'lamp-shade': paint(
    164,
    112,
    `<g transform="translate(82 2)">${oval(0, 84, 74, 13, '#c87c1e')}${oval(0, 88, 26, 15, glow('#ffffff', '#fff3b0', '#ffe27a 0'))}` +
    `${shape(lampShade, lit('#fff0a0', '#ffd257', '#f4a52e'), relief({ depth: 6, light: '#ffffff 0.6', dark: '#c8660e 0.35' }))}` +
      `${oval(0, 86, 68, 9, down('#fff8d0', '#fff1a8'))}${bar(-8, 0, 16, 14, 6, down('#b07a5a', '#7a4a35'))}${oval(-34, 46, 9, 18, '#fff', 'opacity=".45" transform="rotate(38 -34 46)"')}</g>`,
  ),
  /** Hangs from the shade's lower edge; additive or normal blending. */
  'lamp-light': paint(560, 520, fadeOut(shape('M212 0H348L540 560H20Z', '#fff4c2', `opacity=".5" ${blur(16)}`) +
    shape('M226 0H334L440 560H120Z', '#fffbe2', `opacity=".45" ${blur(18)}`), [0, 40], [0, 500]), 0.25),
};

const rug = (x: number, y: number, rx: number, ry: number): string => {
  const rings = ['#fff0dc', '#f9b9a0', '#ffe3cd', '#f6c9b4'].map((hue, index) => oval(x, y, rx * (1 - index * 0.14), ry * (1 - index * 0.17), hue));
  const fringe = steps(0, 360, 4).map((angle) => {
    const [dx, dy] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
    return `M${(x + dx * rx * 0.98).toFixed(1)} ${(y + dy * ry * 0.98).toFixed(1)}L${(x + dx * (rx + 9)).toFixed(1)} ${(y + dy * (ry + 5)).toFixed(1)}`;
  });
  return stroke(fringe.join(''), 5, '#fff0dc') + rings.join('');
};

// Furniture

const leaf = (x: number, y: number, length: number, turn: number, hues: [string, string]): string => {
  const half = length * 0.27;
  const blade = `M0 0C${-half * 1.5} ${-length * 0.3} ${-half} ${-length * 0.8} 0 ${-length}C${half} ${-length * 0.8} ${half * 1.5} ${-length * 0.3} 0 0Z`;
  const filled = shape(blade, down(...hues), relief({ depth: 2.5, light: '#ffffff 0.45', dark: '#1f6a4a 0.3' }));
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${filled}${stroke(`M0 0V${-length * 0.82}`, 1.6, '#ffffff', 'opacity=".35"')}</g>`;
};
const greens: [string, string][] = [['#a8dba0', '#74b98a'], ['#8fcf9b', '#5fa982'], ['#bfe3a4', '#86c48c']];
const pot = (x: number, y: number, w: number, h: number, hues: [string, string]): string =>
  shape(`M${x - w / 2} ${y}H${x + w / 2}L${x + w * 0.38} ${y + h - 6}Q${x + w * 0.36} ${y + h} ${x + w * 0.3} ${y + h}H${x - w * 0.3}` +
    `Q${x - w * 0.36} ${y + h} ${x - w * 0.38} ${y + h - 6}Z`, across(...hues), relief({ depth: 3 })) +
  bar(x - w / 2 - 4, y - 6, w + 8, 14, 6, across(...hues), relief({ depth: 2 }));

/** Where each stem leans, and how long it is. */
const stems: Point[] = [[-50, 118], [-32, 150], [-15, 172], [3, 184], [19, 168], [35, 146], [54, 112]];
/** x, y, length and turn of each leaf. */
const leaves = [[34, 142, 72, -64], [58, 118, 84, -36], [80, 104, 92, -14], [104, 98, 94, 5], [125, 108, 86, 22], [146, 122, 80, 42],
  [170, 144, 70, 66], [72, 176, 56, -50], [128, 178, 56, 48]] as const;
const tallPlant =
  groundShadow(100, 288, 74, 12) +
  stems.map(([turn, length]) => stroke(`M100 214Q${100 + turn * 0.4} ${214 - length * 0.4} ${100 + turn * 1.3} ${214 - length * 0.62}`, 4, '#7cb08a')).join('') +
  leaves.map(([x, y, length, turn], index) => leaf(x, y, length, turn, greens[index % 3]!)).join('') +
  pot(100, 214, 92, 76, ['#fff0dc', '#e9c6a2']) + pawPrint(100, 252, '#e3a98a', 0.8);

const vine = (points: Point[]): string =>
  shape(tube(points, 2.5), '#7cb08a') + points.slice(1).map(([x, y], index) =>
    leaf(x, y, 19, index % 2 ? 118 : -118, greens[index % 3]!) + leaf(x, y, 17, index % 2 ? -150 : 150, greens[(index + 1) % 3]!)).join('');
const trailingPlant =
  [[30, -70], [46, -38], [56, -12], [66, 12], [78, 40], [90, 70]].map(([x = 0, turn = 0]) => leaf(60 + (x - 60) * 0.4, 38, 32, turn, greens[x % 3]!)).join('') +
  pot(60, 38, 54, 42, ['#ffd2c0', '#eda08c']) + vine([[38, 34], [26, 52], [24, 76], [28, 100], [22, 124]]) + vine([[82, 34], [94, 50], [98, 70], [93, 92]]);

const book = (x: number, w: number, h: number, hues: [string, string], turn = 0): string =>
  `<g transform="rotate(${turn} ${x + w} 80)">${bar(x, 80 - h, w, h, 4, across(...hues), relief({ depth: 2 }))}` +
  `${bar(x + 3, 80 - h + 9, w - 6, 5, 2, '#fff', 'opacity=".55"')}${bar(x + 3, 66, w - 6, 3, 1.5, '#fff', 'opacity=".4"')}</g>`;
const books =
  book(4, 19, 66, ['#a9dcd5', '#7fbfbe']) + book(24, 15, 56, ['#ffd9a0', '#f0b878']) + book(40, 21, 72, ['#f9b9a6', '#e8927f']) +
  book(62, 15, 60, ['#cfc0ee', '#aa9ad2']) + book(82, 18, 64, ['#bfe0ac', '#93c389'], -14);

const bracket = (x: number): string => shape(`M${x} 14H${x + 12}V40Q${x + 12} 46 ${x + 6} 46T${x} 40Z`, across('#e9b27c', '#c98a58'));
const shelf = `<g ${softShadow({ y: 6, soft: 5, opacity: 0.26 })}>${bracket(50)}${bracket(238)}${bar(0, 0, 300, 20, 9, down('#fbd0a0', '#e2a36d'), relief({ depth: 2.5 }))}</g>`;

const biscuits = ([[42, 18], [54, 14], [66, 15], [78, 19], [60, 21]] as const).map(([x, y]) => oval(x, y, 8, 6, lit('#c98a58', '#9a5f38')));
const bowl =
  groundShadow(60, 54, 56, 9) + oval(60, 22, 40, 11, '#d98a5a') + biscuits.join('') +
  shape('M18 22C24 34 96 34 102 22L110 48Q111 56 102 56H18Q9 56 10 48Z', down('#a9e0da', '#6dbab8'), relief({ depth: 3 })) + pawPrint(60, 43, '#fff7ea', 0.6);

/** Ready-made things for the shelves and the floor, with their sizes. */
const trinkets = [['yarn', 76], ['teapot', 80], ['basket', 88], ['potted-plant', 84], ['teddy-bear', 110]] as const;

const furniture: Pictures = {
  rug: paint(700, 170, rug(350, 82, 326, 68)),
  /** By itself: dark between bright fringes, it would cost as much again as the rug. */
  'rug-shadow': paint(720, 180, oval(360, 90, 352, 84, glow(`${colour.shadow} 0.4`, `${colour.shadow} 0.4`, `${colour.shadow} 0.4`, `${colour.shadow} 0.36`, `${colour.shadow} 0`)), 0.25),
  shelf: paint(324, 64, `<g transform="translate(12 8)">${shelf}</g>`),
  'plant-tall': paint(276, 304, `<g transform="translate(38 0)">${tallPlant}</g>`),
  'plant-trailing': paint(120, 150, trailingPlant),
  books: paint(116, 84, books),
  bowl: paint(120, 66, bowl),
  ...Object.fromEntries(trinkets.map(([name, size]) => [name, paint(size + 8, size + 8, `<g ${quiet()}>${place(emoji(name, size), 4, 4)}</g>`)])),
};

// Rooms behind the level lists

/** Ready-made things as furniture, their feet at (x, y). */
const onShelf = (name: string, x: number, y: number, size: number): string => place(emoji(name, size), x - size / 2, y - size);
const onFloor = (name: string, x: number, y: number, size: number): string => groundShadow(x, y - 3, size * 0.5, size * 0.09) + onShelf(name, x, y, size);

function bunting(y: number, sag: number, hues: string[]): string {
  const at = (x: number): number => Math.round(y + Math.sin(((x % 850) / 850) * Math.PI) * sag);
  const flags = steps(20, width, 79).map((x, index) => shape(`M${x} ${at(x)}L${x + 48} ${at(x + 48)}L${x + 24} ${at(x + 24) + 50}Z`, hues[index % hues.length]!));
  return flags.join('') + stroke(line(steps(0, width + 85, 85).map((x): Point => [x, at(x)])), 5, '#fff');
}

const rainbow = (x: number, y: number, r: number): string =>
  ['#f9b3a2', '#fbd49a', '#fbeeb0', '#b9e2b6', '#a9d8e6'].map((hue, index) =>
    `<path d="M${x - r + index * 20} ${y}A${r - index * 20} ${r - index * 20} 0 0 1 ${x + r - index * 20} ${y}" fill="none" stroke="${hue}" stroke-width="21"/>`).join('');

/** Wooden blocks and a ball, drawn plainly: a room has no need of ready-made things with twenty filters each. */
const block = (x: number, y: number, size: number, hue: string, turn = 0): string =>
  `<g transform="rotate(${turn} ${x} ${y})">${bar(x - size / 2, y - size, size, size, 9, hue, relief())}${pawPrint(x, y - size * 0.46, '#fff', size / 60)}</g>`;
const ball = (x: number, y: number, r: number): string => {
  const round = `M${x - r} ${y - r}A${r} ${r} 0 0 1 ${x + r} ${y - r}A${r} ${r} 0 0 1 ${x - r} ${y - r}Z`;
  const stripe = stroke(`M${x - r} ${y - r * 0.7}Q${x} ${y - r * 1.9} ${x + r} ${y - r * 1.1}`, r * 0.5, '#fff3e0');
  return groundShadow(x, y - 2, r * 1.1, r * 0.2) + `<g ${relief({ depth: 6 })}>${inside(round, bar(x - r, y - 2 * r, 2 * r, 2 * r, 0, '#f7937f') + stripe)}</g>`;
};

const playRoom =
  wallpaper('#e3f5ec', '#cdebe0') + panelling('#dcf1e8', '#6fae9c') + boards('#efcfa9', '#dfb488', '#c59468') +
  `<g ${quiet({ saturation: 0.7, lift: 0.42 })}>${bunting(6, 44, ['#f7937f', '#f9c766', '#6cbfb8', '#b49be0'])}${rainbow(310, 434, 140)}` +
  `${bar(1270, 286, 240, 20, 8, colour.wood, softShadow())}${onShelf('teddy-bear', 1330, 290, 96)}${onShelf('kite', 1440, 284, 84)}` +
  `${groundShadow(300, 648, 90, 12)}${block(262, 650, 66, '#6cbfb8')}${block(334, 650, 66, '#f9c766')}${block(298, 584, 60, '#b49be0', 4)}` +
  `${ball(450, 690, 34)}${ball(1290, 694, 38)}${onFloor('wrapped-gift', 1420, 650, 116)}</g>` +
  daylight;

/** What stands on the storage shelves: boxes with a lid and a label, as wide as 70 units. */
const storageBox = (x: number, y: number, tall: number, hue: string): string =>
  bar(x - 31, y - tall, 62, tall, 5, hue) + bar(x - 35, y - tall - 4, 70, 15, 6, hue) +
  bar(x - 35, y - tall + 9, 70, 3, 0, colour.shadow, 'opacity=".18"') + bar(x - 14, y - tall * 0.56, 28, 15, 4, '#fff8ec');

/** A tall shelf that stands on the floor, its left side at x. */
function storageShelf(x: number, hues: string[]): string {
  const y = 190;
  const boxes = [62, 80, 50, 74, 56, 84, 84, 60, 70].map((tall, index) => {
    const [column, row] = [index % 3, Math.floor(index / 3)];
    return storageBox(x + 52 + column * 78, y + 118 + row * 126, tall, hues[(index * 2 + row) % hues.length]!);
  });
  const planks = [0, 126, 252, 378].map((dy) => bar(x, y + dy - 8, 260, 16, 5, colour.wood));
  const sides = [x - 6, x + 252].map((side) => bar(side, y - 14, 14, 416, 6, colour.wood));
  return groundShadow(x + 130, y + 400, 160, 14) + bar(x, y - 8, 260, 394, 8, '#f2d3b6') +
    `<g ${relief({ depth: 3 })}>${boxes.join('')}</g><g ${relief({ depth: 2.5 })}>${planks.join('')}${sides.join('')}</g>`;
}

const storageRoom =
  wallpaper('#fdeaf0', '#f8d9e2') + panelling('#fbe3ea', '#c98aa2') + boards('#eccab4', '#dcae96', '#c08c78') +
  `<g ${quiet({ saturation: 0.65, lift: 0.42 })}>${storageShelf(200, ['#f2a08e', '#e9c08c', '#8cc5bd', '#b7a3dc'])}${storageShelf(1240, ['#8cc5bd', '#b7a3dc', '#e9c08c', '#f2a08e'])}` +
  `${onFloor('broom', 530, 650, 130)}${onFloor('bucket', 1170, 656, 92)}</g>` + daylight;

const printPattern = (hue: string, opacity: number): string =>
  `<g opacity="${opacity}">${steps(40, width - 40, 150).flatMap((x, column) =>
    steps(column % 2 ? 50 : 125, height, 150).map((y, row) => pawPrint(x, y, hue, 1.3, ((column * 37 + row * 53) % 60) - 30))).join('')}</g>`;
const rooms: Pictures = {
  'room-play': paint(width, height, playRoom, 1),
  'room-storage': paint(width, height, storageRoom, 1),
};

// Results

const rays = steps(0, 360, 30).map((angle) => shape('M0 0L-56 -440Q0 -462 56 -440Z', '#fff', `transform="rotate(${angle})"`)).join('');
const fade = `<mask id="fade" maskUnits="userSpaceOnUse" x="-460" y="-460" width="920" height="920"><circle r="455" fill="${glow('#ffffff 0.9', '#ffffff 0.5', '#ffffff 0')}"/></mask>`;
const ribbonTail = 'M14 52Q10 44 20 44H112V116H20Q10 116 15 108L36 84Q40 80 36 76Z';
const bow = `<g ${relief({ depth: 4 })}>${shape(ribbonTail, '#dd564e')}<g transform="translate(560 0) scale(-1 1)">${shape(ribbonTail, '#dd564e')}` +
  `</g></g>${shape('M78 100H112V116ZM482 100H448V116Z', '#a33634')}`;
const banner = 'M78 20Q280 -14 482 20Q492 22 492 32V92Q492 104 480 101Q280 70 80 101Q68 104 68 92V32Q68 22 78 20Z';

const podium =
  groundShadow(190, 104, 186, 16) +
  `<g transform="translate(190 0)">${shape(mirrored([0, 16], [90, 14, 140, 20, 160, 30], [182, 40, 182, 80, 158, 92], [110, 108, 50, 108, 0, 108]),
    down('#ff9f88', '#e8645c'), relief({ depth: 8, dark: '#9a2a3a 0.35' }))}` +
  `${oval(0, 38, 128, 18, '#c9484a', `opacity=".3" ${blur(5)}`)}${stroke('M-158 66Q0 94 158 66', 5, colour.goldLight, 'stroke-dasharray="1 11"')}</g>` +
  [22, 358].map((x) => oval(x, 62, 11, 11, lit('#fff0a8', colour.goldLight, colour.gold))).join('');

const results: Pictures = {
  /** Turns slowly behind the winner; white, for any tint. */
  rays: paint(920, 920, `${fade}<g transform="translate(460 460)"><g mask="url(#fade)">${rays}</g></g>`, 1),
  /** A curved banner for the word of the day. */
  banner: paint(560, 130, `<g ${softShadow({ y: 5, soft: 4 })}>${bow}${shape(banner, down('#ffa88c', '#f2675c'), relief({ depth: 4 }))}</g>` +
    `${stroke('M88 30Q280 -2 472 30', 5, '#fff', 'opacity=".45"')}`),
  podium: paint(380, 124, podium),
};

// Loading, logo

/** The tail of the cat under the game's name, from its first letter to a curl behind its last. */
const logoTail = (() => {
  const spine = tube([[44, 178], [130, 196], [240, 200], [350, 196], [440, 184], [500, 158], [516, 118], [500, 84]], 9, 16, 22, 24, 25, 25, 26, 26);
  const rings = [190, 290, 390].map((x) => bar(x, 170, 15, 60, 7, '#dc7c34', `transform="rotate(-8 ${x} 196)"`)).join('') + bar(480, 132, 60, 13, 6, '#dc7c34', 'transform="rotate(-24 510 138)"');
  const rim = `<g ${softShadow({ y: 5, soft: 4, opacity: 0.3 })}>${shape(spine, '#fffaf0', 'stroke="#fffaf0" stroke-width="12" stroke-linejoin="round"')}</g>`;
  const tail = `<g ${relief({ depth: 5, light: '#fff3cf 0.6', dark: '#b4501c 0.35' })}>${shape(spine, '#fbb261')}${inside(spine, rings + oval(496, 84, 26, 24, '#fff1dc'))}</g>`;
  const gleams = [[40, 60, 15], [66, 34, 9], [470, 30, 12]].map(([x = 0, y = 0, r = 0]) => shape(sparkle(x, y, r), colour.gold)).join('');
  return rim + tail + gleams;
})();
/** A pair for the top of a letter, which stands elsewhere in each language. */
const logoEars = (x: number, y: number, apart: number): string => {
  const rim = 'stroke="#fffaf0" stroke-width="7" stroke-linejoin="round"';
  const outer = shape('M-21 24C-26 10 -26 -4 -19 -11Q-14 -15 -8 -11C4 -4 16 10 21 24Z', '#fdb562', rim);
  const ear = `<g ${softShadow({ y: 3, soft: 2.5, opacity: 0.25 })}>${outer}</g>${shape('M-13 20C-17 10 -16 2 -13 -2C-4 3 4 12 8 20Z', '#ff9f97')}`;
  return [-1, 1].map((side) => `<g transform="translate(${x + (side * apart) / 2} ${y}) scale(${-side} 1) rotate(-8)">${ear}</g>`).join('');
};

const welcome: Pictures = {
  /** So soft that half a pixel for each unit does: it is the first picture that a phone has to unpack. */
  loading: paint(
    width,
    height,
    bar(0, 0, width, height, 0, down('#ffeed6', '#ffd6bd')) +
    `<g transform="translate(850 380)" opacity=".3">${rays.replaceAll('L-56 -440Q0 -462 56 -440Z', 'L-150 -1100H150Z')}</g>` + printPattern('#ffffff', 0.35) +
      oval(850, 380, 520, 420, glow('#fffdf2 0.95', '#fffdf2 0')) + shape('M0 640Q425 560 850 600T1700 620V750H0Z', down('#fbc3a6', '#f5a98c')) +
      shape('M0 690Q500 620 950 670T1700 680V750H0Z', down('#f7ae92', '#ee9480')),
    0.5,
  ),
  /** Goes under the game's name, which is written at run time and stands around (280, 124). */
  logo: paint(560, 236, logoTail),
  'logo-ears-en': paint(180, 90, logoEars(90, 48, 54)),
  'logo-ears-ft': paint(180, 90, logoEars(67, 39, 64)),
};

export const home: Pictures = {
  /** Opaque but for the window's opening. */
  'home-room': paint(width, height, homeRoom, 1),
  ...view,
  ...lamp,
  ...furniture,
  ...rooms,
  ...results,
  ...welcome,
};
