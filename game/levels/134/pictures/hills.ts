import type { Pictures } from '../../../../art/picture';
import { blob, cropped, down, glow, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const [width, height] = [1700, 750];
const at = (x: number, y: number, markup: string, scale = 1): string => `<g transform="translate(${x} ${y}) scale(${scale})">${markup}</g>`;

const house = `${bar(-60, -64, 120, 66, 5, '#fff3e0')}${shape('M-80 -58C-40 -74 -20 -100 0 -116C20 -100 40 -74 80 -58Z', '#d9907c')}${bar(-16, -36, 32, 38, 4, '#c98a6a')}` +
  `${bar(28, -40, 20, 18, 3, '#ffe6a0')}` +
  `${bar(-48, -40, 20, 18, 3, '#ffe6a0')}${many([[44, -130, 12], [58, -154, 17], [80, -182, 22]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.8, '#ffffff', 'opacity=".7"'))}`;
const tree = `${bar(-5, -10, 10, 40, 4, '#b98a62')}${oval(0, -36, 34, 38, '#9cc890')}${oval(-10, -46, 14, 14, '#b8dca8')}`;

const hills = paint(width, height,
  `<rect width="${width}" height="${height}" fill="${down('#bfe6f4', '#e4f4ee', '#fff6dc')}"/>${oval(1150, 150, 260, 260, glow('#fff8d0 0.9', '#fff8d0 0.3', '#fff8d0 0'))}` +
    `${oval(1150, 150, 54, 54, '#fffae0')}` +
  many([[420, 120, 1], [800, 80, 0.7], [1420, 220, 1.1]], ([x, y, scale]) => at(x!, y!, shape(blob([[-90, 10], [-40, -22], [20, -34], [80, -8], [100, 16], [0, 22]]), '#ffffff',
    'opacity=".8"'), scale)) +
  shape('M0 380C200 260 330 250 520 350C700 250 860 220 1060 340C1240 250 1480 240 1700 350V750H0Z', '#c4e2dc') +
  shape('M0 470C260 350 520 380 760 460C1000 380 1300 350 1700 450V750H0Z', '#b4daae') + at(1330, 412, house, 1.1) + at(1210, 410, tree, 1.2) + at(1460, 408, tree) + at(330, 410, tree,
    1.3) + at(410, 404, tree, 0.9) +
  stroke('M1330 416C1300 470 1120 500 1000 560', 22, '#f2e2b8', 'opacity=".8"') + shape('M0 560C400 470 900 520 1700 540V750H0Z', '#a4d094'), 0.5);

const blades = (x: number, y: number): string => stroke(`M${x - 10} ${y}Q${x - 14} ${y - 16} ${x - 20} ${y - 22}M${x} ${y}V${y - 28}M${x + 10} ${y}Q${x + 14} ${y - 16} ${x + 20} ${y - 22}`,
  6, '#6aa858');
/** Before her. */
const ridge = paint(width, 440, `<g ${relief({ depth: 8, light: '#f0ffd8 0.7', dark: '#3a6a2a 0.3' })}>` +
  `${shape('M-20 90C200 40 420 50 640 70C900 90 1200 30 1720 70V460H-20Z', down('#a8d47c', '#7fb860'))}</g>` +
  many([[130, 74], [420, 64], [700, 88], [930, 84], [1280, 60], [1560, 74], [300, 150], [560, 190], [1100, 160], [1420, 180]], ([x, y]) => blades(x!, y!)) +
  many([[230, 120], [500, 140], [860, 170], [1220, 130], [1480, 120], [1010, 230]], ([x, y]) => many(range(5), (index) => oval(x! + Math.cos(index * 1.257) * 8, y! +
    Math.sin(index * 1.257) * 8, 6, 6, '#ffffff')) +
    oval(x!, y!, 5, 5, '#ffd24a')), 0.5);

const leaf = (x: number, y: number, turn: number, size = 1): string => at(x, y, `<g transform="rotate(${turn})">` +
  `${shape('M0 2C-14 -6 -16 -30 0 -40C16 -30 14 -6 0 2Z', lit('#b4e88c', '#6fbf58', '#3f9048'))}` +
  `${oval(-4, -24, 4, 8, '#ffffff', 'opacity=".45"')}</g>`, size);
const leaves = [[-4, -40, 0], [-4, -36, -50], [-2, -36, 50], [-8, 0, -70], [-6, 0, 70], [-62, -8, -30], [-58, -2, -90], [-56, -4, 34], [64, -8, 30], [60, -2, 90],
  [56, -4, -34], [-78, 40, -64], [-70, 42, -130], [78, 40, 64], [70, 42, 130], [-34, 28, 10], [34, 28, -10]];
/** Purslane: fat leaves on red stems. */
const purslane = `<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#2a5a2a 0.35' })}>` +
  `${stroke('M0 66C-4 30 -10 0 -4 -40M0 66C-24 40 -50 26 -62 -8M0 66C24 40 50 26 64 -8M0 66C-30 56 -60 56 -78 40M0 66C30 56 60 56 78 40', 9, '#e0506a')}` +
  `${many(leaves, ([x, y, turn]) => leaf(x!, y!, turn!))}</g>` +
  many(range(5), (index) => oval(-4 + Math.cos(index * 1.257) * 8, -64 + Math.sin(index * 1.257) * 8, 7, 7, '#ffd83a')) + oval(-4, -64, 5, 5, '#f2a02a');

const jagged = 'M0 0C-8 -8 -18 -10 -20 -22L-10 -20C-20 -32 -18 -40 -14 -46L-8 -36C-10 -52 -4 -62 0 -70C4 -62 10 -52 8 -36L14 -46C18 -40 20 -32 10 -20L20 -22C18 -10 8 -8 0 0Z';
/** Shepherd's purse: thin, with little hearts. */
const shepherdsPurse = `<g ${relief({ depth: 3, light: '#ffffff 0.5', dark: '#2a5a2a 0.35' })}>` +
  `${many([-100, -64, 64, 100, -130, 130], (turn) => at(0, 66, `<g transform="rotate(${turn})">${shape(jagged, down('#8fc878', '#5a9c50'))}</g>`))}` +
  `${stroke('M0 66C4 20 -2 -30 0 -76M0 10L-26 -12M0 -6L28 -26M0 -28L-24 -46M0 -44L22 -60', 5, '#6aa858')}` +
  `${many([[-28, -14, -40], [30, -28, 40], [-26, -48, -40], [24, -62, 40]], ([x, y, turn]) => at(x!, y!,
      `<g transform="rotate(${turn})">${shape('M0 6C-14 -6 -14 -20 -6 -20Q-1 -20 0 -14Q1 -20 6 -20C14 -20 14 -6 0 6Z', '#a8d888')}</g>`))}</g>` +
  many([[-6, -84], [7, -86], [0, -94]], ([x, y]) => oval(x!, y!, 7, 7, '#ffffff')) + oval(0, -87, 4, 4, '#ffe27a');

const weave = many(range(3), (row) => many(range(8), (n) => bar(-84 + n * 21 + row * 2, -4 + row * 21, 14, 11, 5, '#a8703c', 'opacity=".35"')));
const basket = `<g ${relief({ depth: 6 })}>${shape('M-100 -18H100L82 66Q78 74 64 74H-64Q-78 74 -82 66Z', lit('#f3cf9c', '#d9a468', '#b47c44'))}</g>${weave}${bar(-106, -26, 212, 18, 9, '#e8bc84')}`;

const dumpling = (x: number, y: number, turn: number): string => at(x, y, `<g transform="rotate(${turn})"><g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#9a6a3a 0.35' })}>` +
  `${shape('M-50 14C-50 -24 -26 -38 0 -38C26 -38 50 -24 50 14C40 28 -40 28 -50 14Z', lit('#ffffff', '#f4f6dc', '#d4dca4'))}</g>` +
  `${stroke('M-44 6C-36 -14 -28 -10 -22 -22C-14 -14 -8 -18 0 -28C8 -18 14 -14 22 -22C28 -10 36 -14 44 6', 5, '#c8cc94', 'opacity=".8"')}${oval(-10, 8, 20, 8, '#8fc06a', 'opacity=".25"')}</g>`);
const plate = `<g ${relief({ depth: 6, dark: '#3a5a8a 0.35' })}>${oval(0, 34, 150, 40, lit('#ffffff', '#eef4fb', '#c4d4ea'))}</g>${oval(0, 30, 122, 28, '#dbe8f4')}` +
  dumpling(-70, 8, -6) + dumpling(70, 8, 6) + dumpling(0, 14, 0) + dumpling(-36, -24, -4) + dumpling(38, -24, 5) + dumpling(0, -54, 0);

export const countryside: Pictures = {
  hills,
  ridge,
  purslane: cropped([-124, -84, 248, 158], purslane),
  shepherdsPurse: cropped([-84, -104, 168, 200], shepherdsPurse),
  basket: cropped([-112, -34, 224, 114], basket),
  dumplings: cropped([-156, -100, 312, 180], plate, 1),
  soil: paint(22, 18, oval(11, 9, 9, 7, '#a8704a')),
};
