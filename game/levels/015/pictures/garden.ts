import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape } from '../../../../art/shapes';
import { across, blob, down, glow, gradient, inside, lit, paint, relief, softShadow, type Point } from '../../../../art/style';

const flowerheads = (points: readonly (readonly [x: number, y: number, radius: number])[], hue: string, dark: string): string =>
  many(points, ([x, y, radius]) => oval(x, y, radius, radius * 0.82, lit(hue, dark)));

const farTree = (x: number, y: number, scale: number): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${bar(-9, 0, 18, 90, 8, '#dcbfae')}` +
  `${flowerheads([[-46, -8, 46], [46, -6, 44], [0, -46, 60], [0, 4, 50]], '#fde3e6', '#fad3d9')}</g>`;

const blanketEdge = 'M250 520H1450L1640 750H60Z';
/** A spring meadow with a blanket on it. */
const park = paint(1700, 750,
  `<rect width="1700" height="750" fill="${down('#d3ecf8', '#f0f6ee', '#f6f5e4')}"/>` +
    many([[360, 130, 1], [1010, 90, 0.8]] as const, ([x, y, scale]) =>
      `<g transform="translate(${x} ${y}) scale(${scale})">${shape(blob([[-100, 20], [-64, -14], [-18, -36], [34, -28], [82, -6], [104, 22], [0, 30]]), '#ffffff', 'opacity=".85"')}</g>`) +
    shape('M0 380Q300 270 640 350T1240 320T1700 360V560H0Z', '#dcecc8') + farTree(230, 300, 0.9) + farTree(620, 318, 0.6) + farTree(930, 300, 0.75) +
    shape('M0 440Q420 370 860 420T1700 410V750H0Z', down('#cfe6b0', '#b7d996')) + oval(850, 330, 640, 280, glow('#ffffff 0.4', '#ffffff 0')) +
    `<g ${softShadow({ y: 6, soft: 6, opacity: 0.18 })}>${shape(blanketEdge, down('#fdf3e4', '#fbe9d6'))}</g>` +
    inside(blanketEdge, many(range(15), (index) => shape(`M${262 + index * 80} 520h40L${(262 + index * 80 - 850) * 1.32 + 905} 750h-53Z`, '#f9cfc4', 'opacity=".5"')) +
      many([[536, 22], [586, 27], [646, 33], [712, 38]] as const, ([y, height]) => bar(0, y, 1700, height, 0, '#f9cfc4', 'opacity=".5"'))) +
    many([[120, 560], [190, 690], [70, 650], [1610, 560], [1560, 500], [1660, 640]] as const, ([x, y]) =>
      many(range(5), (index) => oval(x + Math.cos(index * 1.257) * 8, y + Math.sin(index * 1.257) * 8, 6, 6, '#ffffff')) + oval(x, y, 5, 5, '#fbdc8a')), 1);

const solid = relief({ depth: 5, light: '#fff3dc 0.7', dark: '#8a4a2e 0.35' });
const top = 'M90 14H1030Q1044 14 1052 26L1106 104Q1112 116 1098 116H22Q8 116 14 104L68 26Q76 14 90 14Z';
const runner = 'M300 10H820L860 122H260Z';
/** Low, seen a little from above: things stand 24 to 106 units below its upper edge. */
const table = paint(1120, 190,
  `<g ${softShadow({ y: 10, soft: 8, opacity: 0.25 })}><g ${solid}>${shape('M60 118H126L118 176Q116 184 106 184H84Q74 184 72 176Z', across('#e2a878', '#c98a5c'))}` +
    `${shape('M1060 118H994L1002 176Q1004 184 1014 184H1036Q1046 184 1048 176Z', across('#e2a878', '#c98a5c'))}</g></g>` +
    `<g ${solid}>${bar(12, 96, 1096, 44, 16, down('#e8b184', '#cf9062'))}${shape(top, down('#fbd9b0', '#f3c090'))}</g>` +
    inside(top, many([38, 62, 88], (y) => bar(0, y, 1120, 2.5, 0, '#d99f6e', 'opacity=".4"')) + shape(runner, '#ffffff', 'opacity=".82"') + shape('M314 10H806L842 122H278Z', '#fdeef0')) +
    shape('M260 116H860L850 148Q834 158 818 148T786 148T754 148T722 148T690 148T658 148T626 148T594 148T562 148T530 148T498 148T466 148T434 148T402 148T370 148T338 148T306 148Q286 158 270 148Z',
      down('#ffffff', '#f6e3e6')) + many(range(16), (index) => oval(290 + index * 36, 134, 4, 4, '#f7b3c0')), 1.5);

const bark = relief({ depth: 5, light: '#f6d6bf 0.6', dark: '#5a2e1e 0.35' });
const trunk = paint(190, 520,
  `<g ${bark}>${shape('M66 520C84 420 72 330 78 250C80 190 40 150 10 110L34 96C60 128 84 140 92 168C98 120 110 70 140 10L166 22C140 84 132 150 136 250C140 350 146 440 176 520Z',
    across('#b98268', '#9a6650', '#7d4e3e'))}</g>`, 1);

const petalled = (x: number, y: number, radius: number, hue = '#ffe3e8', middle = '#f0849c'): string =>
  many(range(5), (index): string => {
    const angle = index * 1.2566 - 1.57;
    return oval(x + Math.cos(angle) * radius * 0.56, y + Math.sin(angle) * radius * 0.56, radius * 0.46, radius * 0.46, hue);
  }) + oval(x, y, radius * 0.22, radius * 0.22, middle);

/** Clumps of blossom, the lower ones in the shade of the upper ones. */
const clumps: readonly (readonly [number, number, number])[] = [
  [120, 190, 74], [250, 232, 78], [400, 244, 84], [550, 236, 80], [690, 200, 76],
  [70, 120, 66], [200, 130, 92], [350, 150, 100], [510, 150, 100], [650, 120, 92], [150, 66, 66], [290, 64, 82], [440, 66, 90], [590, 62, 82],
];
const scattered = range(46).map((index): Point => [60 + ((index * 137) % 660), 30 + ((index * 89) % 250)]);
const canopy = paint(780, 330,
  `<g ${softShadow({ y: 8, soft: 8, opacity: 0.16 })}>` +
    `${many(clumps, ([x, y, radius], index) => oval(x, y, radius, radius * 0.84, index < 5 ? lit('#fbc3ce', '#f3a2b4') : lit('#ffe0e5', '#fcc9d3', '#f6adbd')))}</g>` +
    many(scattered.filter(([x, y]) => clumps.some(([cx, cy, radius]) => Math.hypot(x - cx, y - cy) < radius * 0.7)), ([x, y], index) => petalled(x, y, 11 +
      (index % 3) * 3, index % 3 ? '#fff1f3' : '#ffd3dc')), 1);

/** One of them, for the cat. */
const loosest = paint(72, 72, `<g ${relief({ depth: 2, light: '#ffffff 0.8', dark: '#d9748c 0.35' })}>${petalled(36, 36, 33, '#fff1f3')}</g>`);

const petal = paint(20, 16, shape('M1 8C4 0 14 0 19 5L16 8L19 11C14 16 4 16 1 8Z', gradient(['#ffe9ed', '#f9a9bb'])), 2);

export const garden: Pictures = { park, table, trunk, canopy, loosest, petal };
