import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, glow, inside, lit, paint, relief, softShadow, star } from '../../../../art/style';
import { tableTop } from '../../../gameform/storage/furniture';

const wood = relief({ depth: 4, light: '#ffffff 0.7', dark: '#8a4a5e 0.3' });
const soft = softShadow({ y: 5, soft: 6 });

/** Stars on lavender paper: all that furnishes the room stands in front of it. */
const wall = paint(1700, 750,
  `<rect width="1700" height="750" fill="${down('#efe8f8', '#e2d8f2')}"/>` +
    many(range(72), (index) => {
      const row = Math.floor(index / 12);
      return shape(star((index % 12) * 146 + (row % 2) * 73 + 40, row * 92 + 40, 9), '#ffffff', 'opacity=".6"');
    }) +
    oval(850, 260, 640, 300, glow('#ffffff 0.5', '#ffffff 0')), 1);

const rug = paint(560, 150,
  `<g ${softShadow({ y: 3, soft: 4, opacity: 0.16 })}>${oval(280, 72, 266, 62, '#f6d5e0')}${oval(280, 71, 236, 50, '#fdeff3')}${oval(280, 70, 196, 38, '#f9dfe7')}</g>`, 1);

const glass = 'M20 30Q20 20 30 20H260Q270 20 270 30V190H20Z';
const scenery = (sky: string, rest: string): string => inside(glass, bar(20, 20, 250, 172, 0, sky) + rest);
const cross = bar(138, 16, 14, 180, 0, '#fffdf7') + bar(16, 98, 258, 12, 0, '#fffdf7');
const hills = (far: string, near: string): string => shape('M20 150Q90 112 160 142T270 130V200H20Z', far) + shape('M20 172Q110 140 190 168T270 160V200H20Z', near);

/** Late afternoon. */
const pane = paint(290, 226,
  `<g ${soft}><g ${wood}>${bar(8, 8, 274, 196, 22, '#fffdf7')}</g></g>` +
    scenery(down('#ffd9b8', '#ffe9cf', '#fff3dc'), oval(214, 122, 24, 24, '#fff6d8') + oval(214, 122, 52, 52, glow('#fff3c8 0.8', '#fff3c8 0')) + hills('#e3cfd8', '#c9d8b9')) +
    cross + `<g ${wood}>${bar(0, 194, 290, 24, 10, down('#fffdf9', '#efe0d6'))}</g>`);

/** The same window, after bedtime. */
const night = paint(290, 226,
  scenery(down('#27305f', '#4a4f8c', '#7a6aa5'),
    oval(204, 62, 60, 60, glow('#fff3c8 0.5', '#fff3c8 0')) + oval(204, 62, 22, 22, lit('#fffbe6', '#ffe9a8')) + oval(213, 55, 19, 19, '#3a417a') +
    many([[52, 46, 6], [92, 74, 4], [120, 40, 4], [56, 120, 4], [172, 124, 4], [244, 104, 5]] as const, ([x, y, r]) => shape(star(x, y, r), '#fff6cf')) +
    hills('#3d4375', '#2e3563')) + cross.replaceAll('#fffdf7', '#d9cfe4'));

const chest = (width: number, height: number, rows: number): string =>
  `<g ${soft}><g ${wood}>${bar(14, height - 20, 14, 28, 6, '#d99a70')}${bar(width - 28, height - 20, 14, 28, 6, '#d99a70')}` +
  `${bar(6, 14, width - 12, height - 24, 16, down('#fff7f0', '#f3dccd'))}${bar(0, 4, width, 18, 9, down('#ffe2bf', '#eeb98c'))}</g></g>` +
  many(range(rows), (row) => {
    const tall = (height - 48) / rows;
    const y = 30 + row * tall;
    return `<g ${relief({ depth: 2.5, light: '#ffffff 0.9', dark: '#b06a5a 0.25' })}>${bar(20, y, width - 40, tall - 8, 10, '#fbe8e2')}</g>` +
      oval(width / 2, y + tall / 2 - 4, 8, 8, lit('#fff3c8', '#ffd35e', '#d98a2b'));
  });

const dresser = paint(310, 200, chest(310, 186, 2));
const nightstand = paint(124, 164, chest(124, 150, 2));

const slat = (x: number): string => bar(x, 34, 10, 56, 5, '#e9bd94');
/** Seen from its long side; the mattress is bare. */
const bed = paint(570, 262,
  `<g ${soft}><g ${wood}>${bar(66, 200, 22, 52, 8, '#cf8f63')}${bar(482, 200, 22, 52, 8, '#cf8f63')}${bar(34, 160, 520, 58, 18, down('#f6cda2', '#dfa173'))}` +
    `${bar(6, 6, 54, 236, 26, across('#ffdcb3', '#f3bf90', '#dc9e70'))}</g></g>${oval(33, 44, 11, 11, '#fff1de')}${slat(-40)}` +
    `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#7a6a9a 0.3' })}>${bar(52, 96, 496, 78, 26, down('#fbf7ff', '#dcd3ea'))}</g>` +
    many(range(12), (index) => bar(84 + index * 40, 104, 5, 62, 2.5, '#c7b9dd', 'opacity=".45"')));

const hook = paint(40, 44, `<g ${wood}>${oval(20, 14, 13, 13, lit('#fff3c8', '#ffd35e', '#d98a2b'))}</g>${stroke('M20 14V30Q20 38 28 36', 7, '#d98a2b')}`);

/** Dims the room, but for a pool of light in its middle. Large enough for any screen. */
const dusk = paint(3000, 1700,
  `<rect width="3000" height="1700" fill="${glow('#2a1a78 0.1', '#2a1a78 0.42', '#231668 0.6', '#1d1259 0.68', '#1d1259 0.7')}"/>`, 0.1);
const lamplight = paint(700, 700, oval(350, 350, 348, 348, glow('#ffe9b0 0.5', '#ffd589 0.34', '#ffb872 0.12', '#ffb872 0')), 0.5);

const bulbAt = range(9).map((index) => [26 + index * 41, 22 + Math.sin((index / 8) * Math.PI) * 34] as const);
const cord = `M${bulbAt.map(([x, y]) => `${x} ${y}`).join('L')}`;
/** Hangs over the bed, and is seen only when it is lit. */
const fairyLights = paint(380, 110,
  stroke(cord, 3, '#8a6a8a') + many(bulbAt, ([x, y], index) => {
    const hue = ['#ffd98a', '#ffb3a0', '#bfe9df'][index % 3]!;
    return oval(x, y + 10, 34, 34, glow(`${hue} 0.9`, `${hue} 0.3`, `${hue} 0`)) + oval(x, y + 10, 8, 10, lit('#ffffff', hue));
  }));

const chalk = (d: string, hue: string, width = 7): string => stroke(d, width, hue, 'opacity=".9"') + stroke(d, width * 0.35, '#ffffff', 'opacity=".35" stroke-dasharray="3 6"');
const coral = '#ee6a5c';
const blue = '#4f8fe0';
const green = '#3fa98c';

/** Somebody has drawn on the walls: a cat, a sun, a ball of wool, a fish. */
const doodles: Pictures = {
  doodleCat: paint(130, 120,
    chalk('M30 50L26 16L52 32H78L104 16L100 50Q112 92 65 100Q18 92 30 50Z', coral) +
      chalk('M50 58V64M80 58V64M56 76Q65 84 74 76M20 66L2 60M20 76L4 82M110 66L128 60M110 76L126 82', coral, 5)),
  doodleSun: paint(110, 104, chalk('M55 28A24 24 0 1 0 56 28ZM55 16V4M83 26L92 16M93 54H106M84 78L93 89M55 90V101M27 78L17 89M17 54H4M27 26L18 16', '#e2932c')),
  doodleWool: paint(250, 116, chalk('M66 18A40 40 0 1 0 68 18ZM34 38Q66 20 98 52M28 58Q62 42 92 78M38 80Q60 70 74 92M106 66Q130 96 154 62T200 62T244 40', blue, 8)),
  doodleFish: paint(96, 66, chalk('M8 34Q34 6 64 30L88 12Q82 34 88 54L64 38Q34 62 8 34ZM26 28V32', green, 6)),
};

/** What tells where the cat has been caught. */
export const room: Pictures = {
  wall, rug, pane, night, dresser, nightstand, bed, hook, dusk, lamplight, fairyLights, ...doodles,
  floor: tableTop(['#eccbb2', '#e2b898', '#d3a381'], '#7a4a3e'),
};
