import type { Picture } from '../../../../art/picture';
import { blob, down, glow, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const [width, height] = [1700, 750];
const at = (x: number, y: number, markup: string, scale = 1): string => `<g transform="translate(${x} ${y}) scale(${scale})">${markup}</g>`;

const lighthouse = `<g ${relief({ depth: 5, dark: '#7a3b1e 0.2' })}>${shape('M-34 0L-24 -170H24L34 0Z', '#fffaf0')}` +
  `${shape('M-31 -50L-28 -90H28L31 -50ZM-26 -130L-24 -166H24L26 -130Z', '#f2948a')}</g>` +
  `${bar(-30, -180, 60, 12, 5, '#d9776c')}${bar(-18, -212, 36, 34, 5, '#fff0b8')}${shape('M-26 -210L0 -238L26 -210Z', '#d9776c')}`;
const house = (wall: string, roof: string): string => `${bar(0, -70, 90, 72, 4, wall)}${shape('M-10 -66L45 -108L100 -66Z', roof)}${bar(16, -46, 22, 24, 4, '#fff0b8')}` +
  `${bar(54, -46, 22, 24, 4, '#fff0b8')}`;
const village = many([['#ffe9d2', '#e8988a'], ['#fff6e6', '#8fb4c8'], ['#ffdccb', '#d98a7a'], ['#fff3da', '#9cc0a8']], ([wall, roof], index) =>
  at(index * 104, (index % 2) * 8, house(wall!, roof!), 1 + (index % 2) * 0.12));

// ---- below deck: through the porthole one sees how near home is

const port = `<g ${relief({ depth: 8, light: '#fff6cc 0.8', dark: '#7a4a1e 0.4' })}><circle r="106" fill="${lit('#ffe6a8', '#e8bf76', '#c9964c')}"/></g>` +
  many(range(8), (index) => oval(Math.cos(index * 0.785) * 92, Math.sin(index * 0.785) * 92, 6, 6, '#a87838')) +
  `<clipPath id="glass"><circle r="78"/></clipPath><g clip-path="url(#glass)"><rect x="-80" y="-80" width="160" height="160" fill="${down('#bfe8f7', '#eaf8f6')}"/>` +
  `${at(-56, 22, village, 0.3)}${at(60, 24, lighthouse, 0.34)}<rect x="-80" y="22" width="160" height="60" fill="${down('#8fd0dc', '#6cb8cc')}"/>` +
    `${stroke('M-60 40H-30M0 52H40M-40 62H-4', 4, '#ffffff', 'opacity=".7"')}</g>`;
const planks = many(range(9), (index) => `<rect y="${index * 70}" width="${width}" height="66" fill="${index % 2 ? '#f3dcc0' : '#f6e2c8'}"/>`) +
  many(range(20), (index) => bar(((index * 397) % 1600) + 30, (index % 9) * 70 + 24, 90, 4, 2, '#dfbf9c', 'opacity=".6"'));
const ring = `<g ${relief({ depth: 5 })}><circle r="66" fill="none" stroke="#fffaf4" stroke-width="34"/>` +
  many(range(4), (index) => {
    const [from, to] = [0.4, 1.1].map((turn) => `${(Math.cos(index * 1.571 + turn) * 66).toFixed(1)} ${(Math.sin(index * 1.571 + turn) * 66).toFixed(1)}`);
    return `<path d="M${from}A66 66 0 0 1 ${to}" fill="none" stroke="#f5b0a4" stroke-width="34"/>`;
  }) + '</g>';

export const cabin: Picture = paint(width, height,
  `<rect width="${width}" height="${height}" fill="#e6c8a4"/>${planks}${at(296, 336, port)}${at(1032, 210, ring, 0.7)}` +
  `<rect y="620" width="${width}" height="130" fill="${down('#e0b88e', '#d3a577')}"/><rect y="612" width="${width}" height="14" fill="#fff3e0" opacity=".7"/>`, 1);

// ---- the pier, in the evening

const boat = `${shape('M-110 0H110L80 44H-84Z', down('#f2948a', '#d9705f'))}${bar(-100, -6, 210, 12, 6, '#fffaf0')}${bar(-40, -50, 70, 46, 8, '#fff3e0')}` +
  `${bar(-26, -38, 20, 18, 5, '#a8dcec')}${stroke('M60 -6V-110', 6, '#c99a6a')}${shape('M64 -108L104 -94L64 -80Z', '#ffd27a')}`;
export const harbour: Picture = paint(width, height,
  `<rect width="${width}" height="470" fill="${down('#f7b8a8', '#ffd4b0', '#fff0cc')}"/>${oval(850, 410, 420, 300, glow('#fffbe0 0.95', '#ffe9b0 0.6', '#ffe9b0 0'))}` +
    `${oval(850, 420, 84, 84, '#fffbe6')}` +
  many([[320, 120, 1.1], [1290, 90, 1.3], [1010, 190, 0.7]], ([x, y, scale]) => at(x!, y!, shape(blob([[-90, 10], [-40, -22], [20, -34], [80, -8], [100, 16], [0, 22]]), '#fff3e6',
    'opacity=".7"'), scale)) +
  at(1330, 436, village, 0.9) + at(250, 440, lighthouse, 1.3) +
  `<rect y="436" width="${width}" height="110" fill="${down('#f2b8a4', '#9cc4cc', '#74b4c4')}"/>` +
  many(range(8), (index) => bar(850 - 70 - (index % 4) * 16, 448 + index * 10, 140 + (index % 4) * 32, 4, 2, '#fffbe0', 'opacity=".7"')) +
  many(range(24), (index) => bar((index * 331) % 1660, 450 + ((index * 47) % 70), 60, 4, 2, '#ffffff', 'opacity=".4"')) +
  at(1090, 466, boat, 0.76) +
  `<rect y="536" width="${width}" height="214" fill="${down('#e0b58c', '#cf9c70')}"/>` +
  many(range(18), (index) => stroke(`M${850 + (index - 8.5) * 92} 538L${850 + (index - 8.5) * 150} 752`, 4, '#b98658', 'opacity=".5"')) +
  `<rect y="530" width="${width}" height="12" fill="#f6d9b4"/>` +
  many([120, 560, 1140, 1580], (x) => `<g ${relief({ depth: 5 })}>${bar(x - 22, 466, 44, 84, 12, '#b98a62')}${bar(x - 27, 458, 54, 18, 9, '#d3a67a')}</g>`),
  1);
