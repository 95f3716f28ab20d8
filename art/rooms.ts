import { choice, draw, place, type Picture } from './picture';
import { blob, down, glow, gradient, paint, star, type Point } from './style';
import { bar, many, oval, range, shape, stroke } from './shapes';

/*
 * Rooms are what things lie in front of: pale, soft, with everything of interest at the sides. A phone shows the
 * middle 1334 units, a long one all 1700.
 */
const width = 1700;
const height = 750;

interface Walls {
  wall: readonly [string, string];
  floor: readonly [string, string];
  /** Where the floor or the table top begins. */
  edge: number;
  skirting?: string;
}

const sunlight = shape('M-40 -20H760C700 120 640 250 470 330C300 400 120 380 -40 470Z', gradient(['#ffffff 0.5', '#ffffff 0.12'], { to: [1, 1] })) +
  oval(850, 320, 620, 330, glow('#ffffff 0.4', '#ffffff 0.25', '#ffffff 0'));

function room({ wall, floor, edge, skirting = '#ffffff' }: Walls, ...things: string[]): Picture {
  const [behind = '', ...inFront] = things;
  return paint(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${down(...wall)}"/>${behind}${sunlight}<rect y="${edge}" width="${width}" height="${height - edge}" fill="${down(...floor)}"/>` +
      `<rect y="${edge - 8}" width="${width}" height="14" fill="${skirting}" opacity=".75"/><rect y="${edge + 6}" width="${width}" height="16" fill="#7a3b1e" opacity=".06"/>${inFront.join('')}`,
    1,
  );
}

// Patterns on walls.

const stripes = (hue: string, step = 100): string => many(range(Math.ceil(width / step)), (index) => `<rect x="${index * step}" width="${step / 2}" height="${height}" fill="${hue}" opacity=".35"/>`);
const grid = (left: number, top: number, columns: number, rows: number, tileWidth: number, tileHeight: number, hue: string): string =>
  `<path d="${range(columns * rows).map((index) =>
    roundTile(left + (index % columns) * tileWidth, top + Math.floor(index / columns) * tileHeight, tileWidth - 10, tileHeight - 10)).join('')}" fill="${hue}" opacity=".4"/>`;
const roundTile = (x: number, y: number, w: number, h: number): string => `M${x + 10} ${y}h${w - 20}q10 0 10 10v${h - 20}q0 10 -10 10h${20 - w}q-10 0 -10 -10v${20 - h}q0 -10 10 -10z`;
const dots = (hue: string, gap = 100): string =>
  `<g fill="${hue}" opacity=".5">${many(range(Math.ceil(width / gap) * 6), (index) => {
    const row = Math.floor(index / Math.ceil(width / gap));
    return `<circle cx="${(index % Math.ceil(width / gap)) * gap + (row % 2) * (gap / 2) + 20}" cy="${row * gap + 40}" r="7"/>`;
  })}</g>`;

// Furnishings, all pale.

const at = (x: number, y: number, markup: string): string => `<g transform="translate(${x} ${y})">${markup}</g>`;
const shade = (x: number, y: number, w: number, h: number, radius: number): string => bar(x + 6, y + 12, w, h, radius, '#7a3b1e', 'opacity=".07"');

interface Outside {
  sky: readonly [string, string];
  hills: string;
  /** Stands behind the hills. */
  behind?: (w: number, h: number) => string;
  /** Comes down before them. */
  falls?: (w: number, h: number, index: number) => string;
}

const sun = (x: number, hue: string) => (w: number, h: number): string => oval(w * x, h * 0.5, 25, 25, hue);
const trees = (w: number, h: number): string => many([0.2, 0.7, 0.84], (x, index) => oval(w * x, h * (0.62 - (index % 2) * 0.04), 20, 22, '#eba06c'));
const drop = (w: number, h: number, index: number): string =>
  stroke(`M${((index * 53) % (w - 60)) + 34} ${((index * 71) % (h - 90)) + 28}l-7 24`, 4, '#ffffff', 'opacity=".8"');
const flake = (w: number, h: number, index: number): string => oval(((index * 47) % (w - 60)) + 30, ((index * 67) % (h - 80)) + 34, 5, 5, '#ffffff');

/** What one sees through a window. */
const outside = {
  day: { sky: ['#cfeafa', '#eef9fb'], hills: '#cfe6bb' },
  morning: { sky: ['#ffe3c4', '#fff6e2'], hills: '#dbe7b4', behind: sun(0.3, '#ffd98c') },
  rain: { sky: ['#b9cbd9', '#d8e4ea'], hills: '#b4cdb4', falls: drop },
  snow: { sky: ['#cfdcf0', '#eef3fb'], hills: '#ffffff', falls: flake },
  autumn: { sky: ['#d6ebf3', '#fbf4e4'], hills: '#f3c795', behind: trees },
  dusk: { sky: ['#c9b3e0', '#ffd3bd'], hills: '#b5a5c6', behind: sun(0.72, '#fff0c2') },
} satisfies Record<string, Outside>;
type Weather = keyof typeof outside;

const window = (w: number, h: number, weather: Weather = 'day'): string => {
  const { sky, hills, behind, falls }: Outside = outside[weather];
  return shade(0, 0, w, h, 26) + bar(0, 0, w, h, 26, '#fffdf7') + bar(18, 18, w - 36, h - 36, 14, down(...sky)) + (behind?.(w, h) ?? '') +
    shape(`M18 ${h * 0.68}Q${w * 0.3} ${h * 0.5} ${w * 0.55} ${h * 0.66}T${w - 18} ${h * 0.62}V${h - 32}Q${w - 18} ${h - 18} ${w - 32} ${h - 18}H32Q18 ${h - 18} 18 ${h - 32}Z`, hills) +
    (falls ? many(range(17), (index) => falls(w, h, index)) : '') + bar(w / 2 - 6, 14, 12, h - 28, 0, '#fffdf7') + bar(14, h / 2 - 6, w - 28, 12, 0, '#fffdf7');
};

const curtain = (w: number, h: number, hues: readonly [string, string]): string =>
  shape(`M0 0H${w}C${w * 0.9} ${h * 0.4} ${w * 0.55} ${h * 0.6} ${w * 0.62} ${h}Q${w * 0.3} ${h + 16} 0 ${h}Z`, gradient([...hues], { to: [1, 0.2] })) +
  many([0.25, 0.5, 0.75], (part) => stroke(`M${w * part} 6C${w * part * 0.95} ${h * 0.4} ${w * part * 0.65} ${h * 0.6} ${w * part * 0.68} ${h - 6}`, 6, hues[1], 'opacity=".5"'));

const plant = (leaf = '#b9dcae', pot = '#f3cdb4'): string =>
  many([-58, -34, -10, 16, 40, 62], (turn, index) =>
    `<path d="M0 0C-26 -40 -22 -104 0 -${120 + (index % 3) * 24}C22 -104 26 -40 0 0Z" fill="${leaf}" transform="rotate(${turn})" opacity="${index % 2 ? 0.95 : 0.75}"/>`) +
  shape('M-44 -10H44L34 64Q32 72 24 72H-24Q-32 72 -34 64Z', down(pot, '#e9bb9f')) + bar(-50, -18, 100, 20, 8, pot);

const board = (w: number, hue = '#f0cfae'): string => bar(4, 14, w - 8, 14, 7, '#7a3b1e', 'opacity=".08"') + bar(0, 0, w, 18, 9, hue);
/** Things that stand on y = 0: width, height and colour of each. */
const row = (items: readonly (readonly [number, number, string])[], gap = 6): string => {
  let x = 0;
  return items.map(([w, h, hue]) => {
    x += w + gap;
    return bar(x - w - gap, -h, w, h, Math.min(9, w / 3), hue) + bar(x - w - gap + w * 0.2, -h * 0.7, w * 0.6, h * 0.14, 2, '#ffffff', 'opacity=".45"');
  }).join('');
};
const books = row([[24, 96, '#f5c6b8'], [20, 84, '#c5e0d2'], [28, 104, '#f7dfae'], [22, 90, '#c9d8ee'], [24, 80, '#edc9d9'], [20, 98, '#d9cfe8']], 2);
const bottles = row([[34, 72, '#f9cfd2'], [26, 96, '#cfe6e2'], [40, 56, '#fbe3bc'], [28, 84, '#dcd3ec']], 12);

const pendant = (length: number, hue: string): string =>
  `<path d="M0 0V${length}" stroke="#d9b79c" stroke-width="6"/>${oval(0, length + 66, 170, 120, glow('#fff6cf 0.6', '#fff6cf 0.25', '#fff6cf 0'))}` +
  `<path d="M-58 ${length + 56}C-58 ${length + 10} -30 ${length} 0 ${length}C30 ${length} 58 ${length + 10} 58 ${length + 56}Z" fill="${hue}"/>${oval(0, length + 56, 58, 9, '#fffbe2')}`;

const cabinet = (w: number, h: number, doors: number, hues: readonly [string, string]): string =>
  shade(0, 0, w, h, 16) + bar(0, 0, w, h, 16, down(...hues)) +
  many(range(doors), (index) => bar(12 + (index * (w - 12)) / doors, 14, (w - 12) / doors - 12, h - 28, 10, '#ffffff', 'opacity=".38"') +
    bar((index * (w - 12)) / doors + (index % 2 ? 26 : (w - 12) / doors - 16), h * 0.5 - 16, 8, 36, 4, '#e2b48c', 'opacity=".7"'));

const frame = (w: number, h: number, hue: string, picture: string): string => shade(0, 0, w, h, 12) + bar(0, 0, w, h, 12, hue) + bar(14, 14, w - 28, h - 28, 6, '#fffaf0') + picture;
const rug = (hue: string): string => oval(850, 690, 520, 64, hue, 'opacity=".55"') + oval(850, 690, 440, 48, '#ffffff', 'opacity=".28"');
const boards = (edge: number, hue: string): string =>
  `<path d="${range(9).map((index) => `M${850 + (index - 4) * 190} ${edge + 22}L${850 + (index - 4) * 300} ${height}`).join('')}" stroke="${hue}" stroke-width="4" opacity=".35"/>`;

const arch = (w: number, h: number, hue: string): string => {
  const outline = (inset: number): string => `M${inset} ${h - inset}V${w / 2}A${w / 2 - inset} ${w / 2 - inset} 0 0 1 ${w - inset} ${w / 2}V${h - inset}Z`;
  return `<g transform="translate(6 12)">${shape(outline(0), '#7a3b1e', 'opacity=".07"')}</g>${shape(outline(0), hue)}` +
    `${shape(outline(16), gradient(['#f4fcff', '#d9eef5', '#eaf7fa'], { to: [1, 1] }))}` +
    `${shape(`M${w * 0.2} ${h * 0.7}L${w * 0.66} ${h * 0.2}L${w * 0.78} ${h * 0.26}L${w * 0.3} ${h * 0.8}Z`, '#fff', 'opacity=".5"')}`;
};

const garment = (hue: string, length: number): string =>
  `<path d="M0 -14V-24Q0 -34 8 -34" fill="none" stroke="#d9b79c" stroke-width="5" stroke-linecap="round"/>${shape(`M-16 -12Q0 -4 16 -12L46 8L38 40L28 34L34 ${length}H-34L-28 34L-38 40L-46 8Z`, hue)}`;

const bulbs = (points: readonly Point[]): string => many(points, ([x, y]) => oval(x, y, 34, 34, glow('#fff3c0 0.8', '#fff3c0 0')) + oval(x, y, 11, 11, '#fffbe6'));

const cloud = blob([[-80, 20], [-60, -10], [-20, -34], [30, -26], [74, -4], [86, 22], [0, 30]]);
const tree = (leaf: string): string => bar(-14, 0, 28, 130, 10, '#dcb894') + many([[0, -60, 92], [-62, -10, 62], [62, -10, 64], [0, 0, 74]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.92, leaf));

const lowerShelf = at(1270, 350, board(300)) + at(1294, 350, row([[70, 56, '#c9dfe9'], [26, 78, '#f5c6b8'], [22, 70, '#f7dfae']], 6)) +
  at(1490, 310, `<g transform="scale(.55)">${plant()}</g>`);

/** Two rooms in which many live: each has its weather, and walls that suit it. */
const study = (weather: Weather = 'day', wall: Walls['wall'] = ['#eaf3e8', '#dcebdd'], below = lowerShelf): Picture =>
  room({ wall, floor: ['#efd0ae', '#e3bd98'], edge: 610 }, dots('#ffffff', 120),
    at(140, 130, window(280, 270, weather)), at(1270, 190, board(300)), at(1300, 190, books), at(1490, 190, row([[50, 60, '#fbe0c0']])), below,
    at(260, 544, plant('#c3dcb4', '#f7dcb4')));

const livingRoom = (weather: Weather = 'day', wall: Walls['wall'] = ['#ffefd9', '#ffe1c6'], sofa = '#c4dfd8', [top, high] = [70, 240]): Picture =>
  room({ wall, floor: ['#ecc39e', '#deab84'], edge: 590 }, stripes('#ffffff'),
    boards(590, '#c98f66'), at(140, top, window(270, high, weather)),
    at(-70, 400, `${bar(0, 60, 420, 190, 44, sofa)}${bar(30, 0, 340, 160, 50, sofa)}${bar(30, 0, 340, 160, 50, '#ffffff', 'opacity=".3"')}` +
      `${bar(330, 90, 100, 166, 40, sofa)}${bar(330, 90, 100, 166, 40, '#7a5b6e', 'opacity=".06"')}${bar(220, 74, 90, 84, 24, '#fbe0b0')}`),
    at(1320, 96, frame(120, 150, '#f0cda8', oval(60, 74, 28, 28, '#fbd3c4'))), at(1460, 130, frame(110, 110, '#f0cda8', shape(star(55, 56, 30), '#fbe0a6'))),
    at(1450, 590, `<g transform="scale(1.5)">${plant()}</g>`), rug('#ffe9da'));

/** A plant, a cup and a notebook, as a bird sees them. */
const fromAbove = (hues: readonly [string, string]): string =>
  at(84, 330, oval(6, 12, 74, 74, '#7a3b1e', 'opacity=".07"') + oval(0, 0, 70, 70, '#f3cdb4') + oval(0, 0, 56, 56, '#dcb79c') +
    many(range(11), (index) => `<path d="M0 0C-26 -36 -18 -92 0 -${112 + (index % 3) * 14}C18 -92 26 -36 0 0Z" fill="${index % 2 ? '#b9dcae' : '#cbe7ba'}" transform="rotate(${index * 33})"/>`)) +
  at(1598, 290, oval(6, 12, 76, 76, '#7a3b1e', 'opacity=".07"') + oval(0, 0, 74, 74, '#fffaf0') + oval(0, 0, 50, 50, hues[0]) + oval(0, 0, 40, 40, '#e9c29c') +
    bar(42, -8, 40, 16, 8, hues[0])) +
  `<g transform="translate(1556 520) rotate(9)">${shade(0, 0, 190, 250, 14)}${bar(0, 0, 190, 250, 14, hues[1])}${bar(16, 0, 10, 250, 0, '#ffffff', 'opacity=".45"')}` +
    `${bar(60, 46, 96, 44, 10, '#fffaf0', 'opacity=".8"')}</g>`;

/** A table from above, on which something flat lies: no wall stands behind it. */
const tableTop = (wood: Walls['wall'], hues: readonly [string, string]): Picture =>
  paint(width, height, `<rect width="${width}" height="${height}" fill="${down(...wood)}"/>` +
    `${many([96, 250, 404, 558, 712], (y, index) => `<path d="M-10 ${y}Q420 ${y - 12 + index * 5} 850 ${y}T1710 ${y - 4}" fill="none" stroke="#b98458" stroke-width="4" opacity=".2"/>`)}` +
    sunlight + fromAbove(hues), 1);

export const rooms = choice('rooms', {
  dressingRoom: room({ wall: ['#ffeaea', '#ffdcd8'], floor: ['#f6cdbd', '#eebfae'], edge: 622 }, stripes('#ffffff', 120),
    at(130, 96, arch(250, 430, '#fff3e2')), bulbs(range(7).map((index): Point => [255 + Math.cos(Math.PI - (index * Math.PI) / 6) * 116, 221 - Math.sin((index * Math.PI) / 6) * 116])),
    at(1280, 0, `<path d="M-20 150H330" stroke="#ecc3a2" stroke-width="12" stroke-linecap="round"/>` +
      `${many(['#f9c3c0', '#fde2b8', '#c9e4dd', '#d9cdec'], (hue, index) => at(30 + index * 84, 186, garment(hue, 190 + (index % 2) * 60)))}`),
    at(1330, 596, row([[130, 66, '#fbe3cb'], [96, 46, '#f7c9c4']], 14)), rug('#ffe3dc')),

  study: study(),
  studyInMorning: study('morning', ['#f4f1dd', '#ebe6cb']),
  studyInRain: study('rain', ['#e4ecee', '#d3dfe3']),
  studyInSnow: study('snow', ['#e9edf6', '#d9e0ee']),
  studyInAutumn: study('autumn', ['#f7ecdc', '#f0dfc8']),
  /** The wall below its shelf is free for a socket. */
  studyWithSocket: study('dusk', ['#efe6f2', '#e4d6e8'], ''),

  kitchen: room({ wall: ['#fff6e0', '#feedd0'], floor: ['#f1dcc3', '#e6c9aa'], edge: 596 }, grid(0, 330, 20, 3, 86, 86, '#ffffff'),
    at(-20, -20, cabinet(400, 230, 3, ['#d5ebe2', '#c2dfd5'])), at(1320, -20, cabinet(400, 230, 3, ['#d5ebe2', '#c2dfd5'])),
    at(130, 588, bottles), at(360, 530, `<g transform="scale(.8)">${plant()}</g>`),
    at(1330, 588, `${bar(0, -120, 190, 120, 18, '#f3d9cc')}${bar(18, -102, 110, 84, 12, '#fff3e6')}${oval(158, -84, 13, 13, '#fff3e6')}` +
      `${oval(158, -46, 13, 13, '#fff3e6')}`), at(850, 0, pendant(40, '#f9d99a'))),

  /** A kitchen's table, seen more from above: flat things lie before the cook. */
  worktop: room({ wall: ['#fff6e0', '#feedd0'], floor: ['#f6e3ca', '#e9cba6'], edge: 296 }, grid(0, 30, 20, 3, 86, 86, '#ffffff'),
    at(-20, -30, cabinet(400, 190, 3, ['#d5ebe2', '#c2dfd5'])), at(1320, -30, cabinet(400, 190, 3, ['#d5ebe2', '#c2dfd5'])),
    at(40, 288, bottles), at(1560, 230, `<g transform="scale(.8)">${plant()}</g>`),
    many([392, 506, 640], (y, index) => `<path d="M-10 ${y}Q420 ${y - 14 + index * 6} 850 ${y}T1710 ${y - 4}" fill="none" stroke="#dcb78e" stroke-width="4" opacity=".3"/>`)),

  /** A table out in the bamboo, seen from above like the worktop. */
  grove: room({ wall: ['#eef8e2', '#d9eecb'], floor: ['#f3deba', '#e3c497'], edge: 296 }, many(range(22), (index) => {
    const [x, wide, hue] = [index * 84 + ((index * 37) % 50) - 40, 22 + ((index * 7) % 4) * 7, ['#bfe0a8', '#aed69a', '#cde8b4'][index % 3]!];
    return `<g opacity=".8">${bar(x, -10, wide, 320, 4, hue)}${many([30, 118, 206], (y) => bar(x - 2, y + ((index * 29) % 60), wide + 4, 5, 2, '#ffffff', 'opacity=".6"'))}</g>`;
  }) + many(range(16), (index) => `<g transform="translate(${(index * 271) % 1700} ${20 + ((index * 67) % 190)}) rotate(${(index * 47) % 120 - 60})">` +
      `${many([-24, 0, 24], (turn) => `<path d="M0 0Q30 -9 66 0Q30 9 0 0Z" fill="#9ccc84" opacity=".7" transform="rotate(${turn})"/>`)}</g>`),
    many([392, 506, 640], (y, index) => `<path d="M-10 ${y}Q420 ${y - 14 + index * 6} 850 ${y}T1710 ${y - 4}" fill="none" stroke="#cfa878" stroke-width="4" opacity=".35"/>`)),

  /** Where somebody plays all night: its table is seen from above, like the worktop. */
  desk: room({ wall: ['#eae4f8', '#dcd5f0'], floor: ['#f3dcc4', '#e6c3a0'], edge: 330 }, dots('#ffffff', 130),
    at(120, 60, `${frame(150, 190, '#f0cda8', shape(star(75, 92, 44), '#f9c3c0'))}`), at(320, 210, `${board(170)}` +
      `${at(14, 0, row([[34, 60, '#f7dfae'], [26, 76, '#c5e0d2'], [44, 44, '#f5c6b8']], 8))}`),
    at(1250, 120, board(330)), at(1280, 120, books), at(1460, 120, row([[60, 50, '#c9dfe9'], [30, 70, '#f7dfae']], 8)), at(1560, 262, `<g transform="scale(.8)">${plant()}</g>`),
    stroke('M-10 20Q430 96 850 26T1710 20', 4, '#cfc0dc'), bulbs(range(9).map((index): Point => [90 + index * 190, [46, 62, 62, 48, 32, 26, 28, 26, 26][index]!]))),

  deskTop: tableTop(['#f4ddc2', '#e8c8a4'], ['#c9d8ee', '#d9cfe8']),
  deskTopInMorning: tableTop(['#f8e6c4', '#eccd9c'], ['#f5c6b8', '#c5e0d2']),
  deskTopInRain: tableTop(['#ead9c8', '#d8bfa6'], ['#c9dfe9', '#f7dfae']),
  dressingTableTop: tableTop(['#fbdcd6', '#f1c3b8'], ['#f9c3c0', '#d9cdec']),

  /** Tea grows on every hill behind this table. */
  hills: room({ wall: ['#e2f5fb', '#e9f7e6'], floor: ['#f3deba', '#e3c497'], edge: 296 }, many([[240, 330, 520, 190, '#d3ebc0'], [1460, 340, 560, 210, '#cbe7ba'], [850, 380, 760, 200,
    '#bfe0ab']] as const, ([x, y, w, h, hue]) =>
    oval(x, y, w, h, hue) + many(range(4), (row) => `<path d="M${x - w * (0.5 + row * 0.1)} ${y - h * (0.72 - row * 0.16)}Q${x} ${y - h * (1.02 - row * 0.16)} ${x + w * (0.5 + row * 0.1)} ` +
      `${y - h * (0.72 - row * 0.16)}" fill="none" stroke="#9fcf8c" stroke-width="13" stroke-linecap="round" stroke-dasharray="26 13" opacity=".6"/>`)),
    many([392, 506, 640], (y, index) => `<path d="M-10 ${y}Q420 ${y - 14 + index * 6} 850 ${y}T1710 ${y - 4}" fill="none" stroke="#cfa878" stroke-width="4" opacity=".35"/>`)),

  bathroom: room({ wall: ['#daf2f4', '#c6e9ee'], floor: ['#b4dde4', '#a3d1da'], edge: 598 }, grid(-20, -16, 12, 5, 150, 126, '#ffffff'),
    at(160, 90, `${oval(136, 148, 130, 130, '#7a3b1e', 'opacity=".06"')}${oval(130, 136, 130, 130, '#fff6e8')}` +
      `${oval(130, 136, 110, 110, gradient(['#f6fdff', '#d3ecf4'], { to: [1, 1] }))}${shape('M70 170L150 60L172 72L94 188Z', '#fff', 'opacity=".6"')}`),
    at(130, 430, board(320, '#f7dcc0')), at(170, 430, bottles),
    at(1310, 250, `${stroke('M-10 0H290', 10, '#f2cfa6')}${shape('M20 -4H130V190Q75 200 20 190Z', '#fbd3cc')}` +
      `${shape('M20 140H130V156H20Z', '#fff', 'opacity=".7"')}${shape('M160 -4H270V150Q215 160 160 150Z', '#fbe6bf')}`)),

  laundry: room({ wall: ['#e6f1fb', '#d5e6f6'], floor: ['#d3dfeb', '#c2d1e0'], edge: 620 }, stripes('#ffffff', 140),
    at(120, 300, `${shade(0, 0, 270, 324, 26)}${bar(0, 0, 270, 324, 26, down('#fdfeff', '#e6eef6'))}${bar(22, 22, 90, 30, 10, '#cfe0f0')}` +
      `${oval(214, 38, 15, 15, '#f9cfc0')}${oval(135, 186, 98, 98, '#d3e2f0')}` +
      `${oval(135, 186, 74, 74, gradient(['#bfe0f5', '#e2f3fb'], { to: [1, 1] }))}${oval(110, 158, 22, 14, '#fff', 'opacity=".7"')}`),
    stroke('M1180 50Q1440 140 1720 60', 5, '#d9c2ac'),
    many([['#f9cfc8', 1270], ['#fbe6bf', 1400], ['#cde6da', 1530]] as const, ([hue, x]) => at(x, 92, shape('M-46 0Q0 12 46 0L52 150Q0 164 -52 150Z', hue))),
    at(1310, 616, `${shape('M0 -130H240L216 0H24Z', '#f0d3b2')}${stroke('M16 -90H224M22 -54H218M28 -20H212', 5, '#fff3e2', 'opacity=".7"')}${bar(-10, -144, 260, 24, 12, '#f6dfc2')}`)),

  bedroom: room({ wall: ['#efe8f8', '#e3daf1'], floor: ['#e9cfc0', '#dfbfae'], edge: 630 }, dots('#ffffff', 130),
    at(1260, 90, window(270, 290)), at(1220, 66, curtain(110, 380, ['#fbe0d6', '#f3cabd'])), at(1570, 66, `<g transform="scale(-1 1)">${curtain(110, 380, ['#fbe0d6', '#f3cabd'])}</g>`),
    at(-60, 380, `${bar(0, 0, 70, 270, 30, '#e9c9a8')}${bar(30, 130, 420, 120, 34, down('#fdf6ee', '#f2e2d6'))}` +
      `${bar(50, 84, 150, 74, 34, '#ffffff')}${shape('M190 120H420Q456 120 456 160V230Q330 250 170 230Q200 170 190 120Z', down('#f9cfd0', '#f0bcc0'))}`),
    at(190, 0, pendant(120, '#fbe0ae')), rug('#f6e4f0')),

  livingRoom: livingRoom(),
  livingRoomInMorning: livingRoom('morning', ['#fff3d6', '#ffe8bd'], '#f7e3a9'),
  livingRoomInRain: livingRoom('rain', ['#edf1ee', '#dde7e4'], '#c4dbe4'),
  livingRoomInSnow: livingRoom('snow', ['#f4eef6', '#e8ddee'], '#d8cdec'),
  livingRoomInAutumn: livingRoom('autumn', ['#fdeedd', '#fadfc4'], '#f6cfa4'),
  livingRoomAtDusk: livingRoom('dusk', ['#fbe9e6', '#f5d8d6'], '#eac3d2'),
  /** The wall below its window is free for a socket. */
  livingRoomWithSocket: livingRoom('dusk', ['#fbe9e6', '#f5d8d6'], '#eac3d2', [20, 206]),

  /** The living room's other wall: bare, so that a sofa can stand before it. */
  lounge: room({ wall: ['#fff1de', '#ffe4cc'], floor: ['#e9c29c', '#dbab82'], edge: 540 }, stripes('#ffffff', 110),
    boards(540, '#c98f66'), at(110, 70, window(250, 250)), at(1440, 120, frame(130, 160, '#f0cda8', shape(star(65, 78, 36), '#f9c3c0'))), at(1330, 200, frame(90, 90, '#f0cda8', oval(45, 45,
      20, 20, '#c5e0d2'))),
    at(120, 550, `<g transform="scale(1.4)">${plant()}</g>`), rug('#ffe3d2')),

  workshop: room({ wall: ['#eef0ea', '#dfe5de'], floor: ['#e6c29a', '#d5aa80'], edge: 600 }, '',
    `<g fill="#c3cdc4" opacity=".55">${many(range(72), (index) => `<circle cx="${(index % 6) * 56 + (index < 36 ? 60 : 1360)}" cy="${Math.floor((index % 36) / 6) * 56 + 110}" r="6"/>`)}</g>`,
    at(160, 140, `${stroke('M30 0V150', 22, '#e2b999')}${bar(-14, -16, 90, 40, 12, '#c6cfd4')}${stroke('M170 -4V150', 20, '#bcd5d6')}${stroke('M148 -14Q148 20 170 20T192 -14', 15, '#bcd5d6')}`),
    at(1330, 130, `${shape('M0 0H150L190 36L150 60H0Z', '#cdd5d9')}${bar(-70, -4, 84, 70, 22, '#eec2a2')}${bar(0, 130, 200, 20, 10, '#f3d48f')}${bar(0, 170, 150, 16, 8, '#d9b79c')}`),
    at(1330, 596, row([[110, 84, '#f3c5b8'], [70, 60, '#c9dfe0'], [60, 96, '#f6dca8']], 12)), at(130, 596, row([[150, 96, '#d3dde0'], [90, 60, '#f6dca8']], 14)), at(850, 0, pendant(30, '#c9dcdc'))),

  beautyParlour: room({ wall: ['#fff0f0', '#fde2e6'], floor: ['#f3d3cd', '#ecc3be'], edge: 616 }, grid(-10, 440, 18, 2, 100, 84, '#ffffff'),
    at(150, 90, arch(230, 330, '#f9dcae')), at(1320, 90, arch(230, 330, '#f9dcae')),
    at(130, 470, board(280, '#fff6ea')), at(166, 470, bottles), at(1300, 470, board(280, '#fff6ea')), at(1334, 470, bottles),
    bulbs(range(12).map((index): Point => [300 + index * 100, 34 + Math.sin((index / 11) * Math.PI) * 34])), at(1530, 600, `<g transform="scale(1.1)">${plant('#bfe0c6', '#fbe6d3')}</g>`)),

  garden: room({ wall: ['#cdeafa', '#edf8f4'], floor: ['#cbe6b0', '#b5d998'], edge: 560, skirting: '#d5ecbd' },
    `${many([[320, 120, 1], [1240, 90, 1.2], [820, 190, 0.7]], ([x, y, scale]) =>
      `<g transform="translate(${x} ${y}) scale(${scale})">${shape(cloud, '#fff', 'opacity=".85"')}</g>`)}${shape('M0 470Q260 360 560 450T1120 430T1700 450V600H0Z', '#d3eac2')}`,
    at(160, 330, tree('#b8dba0')), at(1540, 310, `<g transform="scale(1.15)">${tree('#b8dba0')}</g>`),
    `<path d="${range(23).map((index) => `M${index * 76 + 4} 566V466L${index * 76 + 30} 442L${index * 76 + 56} 466V566Z`).join('')}M0 484H1700V500H0ZM0 530H1700V546H0Z" fill="#fffaf0" opacity=".8"/>`,
    stroke('M-10 60Q430 170 850 70T1710 60', 4, '#c9b79c'), bulbs([[120, 87], [290, 111], [460, 116], [630, 103], [1070, 47], [1240, 40], [1410, 42], [1580, 50]]),
    // Pale: nobody shall take it for a thing to use.
    at(1260, 640, `${stroke('M-40 -60L-70 60M40 -60L70 60', 9, '#cfd6c8')}` +
      `${shape('M-92 -130H92C92 -70 50 -46 0 -46C-50 -46 -92 -70 -92 -130Z', down('#eee0d4', '#e2cfc0'))}${bar(-100, -142, 200, 16, 8, '#dcdcd6')}`),
    many([[150, 650], [480, 700], [1130, 710], [1560, 690], [300, 610]], ([x, y]) =>
      many(range(5), (index) => oval(x! + Math.cos(index * 1.257) * 9, y! + Math.sin(index * 1.257) * 9, 7, 7, '#fff')) + oval(x!, y!, 6, 6, '#fbdc8a'))),

  /** Where one digs for what others have lost. */
  desert: room({ wall: ['#cfeaf6', '#fdf3dc'], floor: ['#f7dfb0', '#edcb92'], edge: 540, skirting: '#fdf0cf' },
    `${oval(1240, 130, 150, 150, glow('#fff6c8 0.95', '#fff0b0 0.4', '#fff0b0 0'))}${oval(1240, 130, 52, 52, '#fff6cf')}` +
      `${many([[360, 110, 0.9], [900, 70, 0.7]], ([x, y, scale]) => `<g transform="translate(${x} ${y}) scale(${scale})">${shape(cloud, '#fff', 'opacity=".85"')}</g>`)}` +
      many([[1330, 300, 250], [1520, 380, 170]], ([x, y, half]) =>
        shape(`M${x} ${y}L${x! + half!} 546H${x! - half!}Z`, '#f6dcb0') + shape(`M${x} ${y}L${x! + half!} 546H${x! + half! * 0.2}Z`, '#ecc994')) +
      shape('M0 500Q260 430 560 500T1120 490T1700 500V560H0Z', '#f9e4ba'),
    at(170, 560, `${stroke('M0 0C10 -90 -4 -160 18 -240', 22, '#e2bd90')}${many([-150, -112, -66, -20, 26, 62], (turn) =>
      `<path d="M18 -240C50 -286 110 -290 150 -250C104 -262 60 -246 18 -240Z" fill="#b9dba4" transform="rotate(${turn} 18 -240)"/>`)}`),
    many([[260, 640], [620, 700], [1100, 676], [1480, 640], [1300, 716]], ([x, y]) => stroke(`M${x! - 70} ${y}q35 -16 70 0t70 0`, 6, '#fff3d6', 'opacity=".7"'))),

  poolside: room({ wall: ['#bfe6fa', '#e6f7f6'], floor: ['#fbe6c8', '#f3d3aa'], edge: 212, skirting: '#fffaf0' },
    `${many([[330, 60, 0.9], [1130, 40, 1], [760, 90, 0.6]], ([x, y, scale]) => `<g transform="translate(${x} ${y}) scale(${scale})">${shape(cloud, '#fff', 'opacity=".85"')}</g>`)}` +
      many(range(18), (index) => oval(index * 100, 196 - (index % 3) * 12, 74, 62, index % 2 ? '#b9dfa6' : '#a9d598')) +
      many(range(30), (index) => oval(24 + index * 58, 172 + ((index * 37) % 34), 7, 7, ['#ffffff', '#f9c3c0', '#fbe0a0'][index % 3]!)),
    `<path d="${range(15).map((index) => `M${800 + (index - 7) * 66} 226L${800 + (index - 7) * 118} ${height}`).join('')}M0 300H${width}M0 396H${width}M0 520H${width}M0 676H${width}"` +
      ' stroke="#e8bf92" stroke-width="4" opacity=".4"/>',
    at(1420, 300, `${oval(10, 62, 190, 26, '#7a3b1e', 'opacity=".1"')}${stroke('M20 60L-6 -210', 10, '#f2d9bb')}` +
      `${shape('M-190 -140C-170 -240 -60 -282 -14 -270C60 -262 150 -210 166 -112Q130 -138 96 -116Q62 -146 28 -126Q-10 -158 -44 -136Q-80 -164 -112 -140Q-150 -166 -190 -140Z', '#fbc4b8')}` +
      `${shape('M-14 -270C-70 -240 -100 -190 -112 -140Q-80 -164 -44 -136C-44 -190 -34 -240 -14 -270ZM-14 -270C20 -230 30 -180 28 -126Q62 -146 96 -116C90 -180 50 -240 -14 -270Z', '#fff6ea')}` +
      `${stroke('M-110 66L-96 20M90 66L84 20', 9, '#eac7a0')}${shape('M-130 8H110L176 -58L192 -46L124 34H-130Q-142 22 -130 8Z', '#bfe3e2')}${bar(-120, 0, 60, 16, 8, '#fffaf0')}`),
    at(196, 300, `<g transform="scale(1.3)">${plant('#b5dba4', '#f3c7ac')}</g>`)),

  /** High above the other houses. */
  roof: room({ wall: ['#bfe6fa', '#fdf1dc'], floor: ['#ecd2bc', '#dcbba2'], edge: 560, skirting: '#fff6ea' },
    `${many([[300, 130, 1], [1230, 90, 1.1], [800, 210, 0.6]], ([x, y, scale]) => `<g transform="translate(${x} ${y}) scale(${scale})">${shape(cloud, '#fff', 'opacity=".85"')}</g>`)}` +
      many(range(15), (index) => {
        const [x, high] = [index * 120 - 30, 90 + ((index * 53) % 130)];
        return bar(x, 560 - high, 112, high + 20, 8, ['#f3cdbb', '#dfd3e8', '#cfe0e4', '#f6dcb8'][index % 4]!, 'opacity=".8"') +
          many(range(4), (pane) => bar(x + 18 + (pane % 2) * 44, 578 - high + Math.floor(pane / 2) * 38, 26, 22, 4, '#fffaf0', 'opacity=".6"'));
      }),
    `${bar(-10, 520, 1720, 34, 6, '#f3dcc8')}${many(range(18), (index) => bar(index * 100 + 10, 474, 18, 54, 6, '#f3dcc8'))}${bar(-10, 462, 1720, 18, 8, '#fbeadb')}`,
    `<path d="M0 640H${width}M0 700H${width}` +
      `${range(12).map((index) => `M${850 + (index - 6) * 160} 566L${850 + (index - 6) * 230} ${height}`).join('')}" stroke="#c9a488" stroke-width="4" opacity=".3"/>`),

  barn: room({ wall: ['#fdeccb', '#f6d9ae'], floor: ['#f4dc9c', '#e9c67c'], edge: 606, skirting: '#fff3da' },
    `<path d="${range(18).map((index) => `M${index * 100 + 6} 0V606`).join('')}" stroke="#d9ac78" stroke-width="5" opacity=".3"/>${bar(-10, 92, 1720, 34, 0, '#edc795', 'opacity=".6"')}`,
    at(150, 160, `${window(250, 220)}${stroke('M125 18V202M18 110H232', 8, '#fffdf7')}`),
    at(1330, 170, `${stroke('M0 0V70', 6, '#d9b48c')}${stroke('M-44 90C-60 150 -40 196 0 196C40 196 60 150 44 90', 24, '#d9c3b4')}`),
    at(1420, 604, `${bar(0, -112, 250, 112, 20, down('#fbe3a0', '#efc870'))}${stroke('M70 -110V-4M180 -110V-4', 8, '#e2a86c', 'opacity=".6"')}` +
      `${bar(60, -206, 210, 98, 20, down('#fdeab4', '#f2d084'))}`),
    at(-70, 604, `${bar(0, -112, 250, 112, 20, down('#fbe3a0', '#efc870'))}${stroke('M70 -110V-4M180 -110V-4', 8, '#e2a86c', 'opacity=".6"')}`),
    many([[520, 690], [900, 716], [1180, 676], [330, 726]], ([x, y]) => stroke(`M${x! - 40} ${y}l70 -12M${x! - 10} ${y! + 10}l56 6`, 6, '#fbeab8', 'opacity=".8"'))),

  /** In the morning, when people are hungry. */
  street: room({ wall: ['#d5ecf8', '#fdf1dc'], floor: ['#e9d5c6', '#dcc2b0'], edge: 470, skirting: '#f6e8dc' },
    many([[230, 90, 0.9], [980, 60, 0.7], [1420, 110, 1]], ([x, y, scale]) => `<g transform="translate(${x} ${y}) scale(${scale})">${shape(cloud, '#fff', 'opacity=".85"')}</g>`) +
      many([['#f9d3c6', 210, 250], ['#fbe6bf', 170, 190], ['#cfe4dc', 220, 290], ['#e3d6ee', 180, 220], ['#f7cfc4', 210, 270], ['#fbe6bf', 190, 200], ['#cfe0ee', 220, 280], ['#f9d3c6', 200,
        230]] as const,
        ([hue, wide, tall], index) => at(index * 214 - 6, 470 - tall, `${bar(0, 0, wide, tall + 10, 10, hue)}${shape(`M-8 12L${wide / 2} -46L${wide + 8} 12Z`, '#e9b7a4', 'opacity=".7"')}` +
          `${many([0.2, 0.6], (part) => bar(wide * part, 36, wide * 0.22, 52, 8, '#fffaf0', 'opacity=".8"'))}` +
          `${bar(wide * 0.12, 122, wide * 0.76, 22, 6, index % 2 ? '#f9b9a8' : '#9fd0c8', 'opacity=".7"')}` +
          `${bar(wide * 0.2, 150, wide * 0.6, tall, 6, '#fffaf0', 'opacity=".55"')}`))),

  /** In the evening, before the guests come. */
  bar: room({ wall: ['#ecdfec', '#e3cfdc'], floor: ['#dcb9a4', '#cfa68f'], edge: 610, skirting: '#f6e6e4' }, many(range(6), (row) =>
    many(range(14), (index) => bar(index * 130 + (row % 2) * 65 - 50, row * 62 + 20, 116, 50, 10, '#ffffff', `opacity="${(index * 7 + row * 5) % 4 ? 0.14 : 0.3}"`))),
    many([[70, 60], [1630, 60]] as const, ([x, length]) => at(x, 0, pendant(length, '#e9b9c4')))),

  shop: room({ wall: ['#fff3e0', '#fee6cf'], floor: ['#eecba6', '#e0b68e'], edge: 600 }, '',
    many([130, 1260], (x) => many([200, 340, 480], (y, index) => at(x, y, board(310) + at(20, 0, [bottles, row([[70, 60, '#f7d9a8'], [50, 84, '#cfe3ea'], [84, 50, '#f5c9bd']], 12), books][index]!)))),
    `${many(range(17), (index) => shape(`M${index * 100} 0H${index * 100 + 100}V70A50 44 0 0 1 ${index * 100} 70Z`,
      index % 2 ? '#fffaf0' : '#f9cabd'))}<rect width="${width}" height="12" fill="#7a3b1e" opacity=".08"/>`),
});

/** A room with more of a level's own in it. Places are those of upper left corners, from the middle of the screen. */
export function furnished(name: string, things: readonly (readonly [thing: Picture, x: number, y: number])[]): Picture {
  const { markup, density } = rooms[name]!;
  return draw(width, height, markup + many(things, ([thing, x, y]) => place(thing, width / 2 + x, height / 2 - y)), density);
}
