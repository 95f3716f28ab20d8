import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, gloss, groundShadow, lit, paint, relief, softShadow } from '../../../../art/style';

const soft = relief({ depth: 4, light: '#ffffff 0.6', dark: '#5a2a1a 0.35' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.7', dark: '#5a2a1a 0.35' });
const iron = relief({ depth: 6, light: '#b9b4cc 0.8', dark: '#100c18 0.6' });
const steel = across('#b9c4d6', '#ffffff', '#d0dae8', '#93a1ba');

const griddle = paint(440, 376, `${groundShadow(220, 330, 214, 40, 0.5)}<g ${iron}>${oval(220, 196, 212, 172, '#3a3544')}${oval(220, 180, 212, 172, lit('#6b6578', '#474254', '#2e2a38'))}</g>` +
  `${oval(220, 180, 192, 155, lit('#565164', '#3f3a4b', '#332f3e'))}${stroke('M70 110A180 146 0 0 1 190 42', 9, '#8a849c', 'opacity=".55"')}`, 0.7);
const oil = paint(344, 280, many([[172, 140, 160, 128]], ([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, lit('#ffe27a 0.7', '#f7b733 0.45', '#d98a1e 0.5'))) +
  many([[96, 80, 46, 12], [210, 66, 30, 8], [150, 200, 60, 12], [250, 160, 26, 9]], ([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, '#fff6c8', 'opacity=".75"')), 0.7);

/* What goes into the pancake, as it lies there. */
const strip = (hues: readonly [string, string, string], x: number, y: number, turn: number, long = 62, wide = 17): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><g ${thin}>${bar(-long / 2, -wide / 2, long, wide, wide / 2, lit(...hues))}</g></g>`;
const crumbs = (seed: number): string => many(range(12), (index) => oval(18 + ((index * 37 + seed) % 62), 22 + ((index * 23 + seed) % 52), 2.6, 2, '#ffe9a8', 'opacity=".9"'));
const food: Record<string, Picture> = {
  sausage: paint(96, 84, strip(['#ffb08a', '#e8674a', '#b83a2c'], 48, 30, -14, 84, 25) + strip(['#ffb08a', '#e8674a', '#b83a2c'], 48, 58, -14, 84, 25) +
    many([24, 40, 56, 72], (x) => stroke(`M${x} ${32 - x * 0.14}l7 9M${x} ${60 - x * 0.14}l7 9`, 4, '#8a2a1c', 'opacity=".6"'))),
  lettuce: emoji('leafy-green', 92),
  cracker: paint(92, 84, `<g ${soft}>${bar(8, 10, 76, 64, 9, lit('#ffe7a0', '#f7bd55', '#d98a2c'))}</g>${many(range(12), (index) =>
    oval(20 + (index % 4) * 17, 24 + Math.floor(index / 4) * 18, 6.5, 5.5, index % 2 ? '#fff2c4' : '#c9782a', 'opacity=".6"'))}`),
  meat: emoji('bacon', 94),
  radish: paint(92, 84, many([[28, 26, 20], [60, 22, -16], [44, 44, 50], [26, 60, -30], [64, 58, 12]] as const, ([x, y, turn]) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})"><g ${thin}>${bar(-17, -10, 34, 20, 6, lit('#fff0f6', '#ff9fc4', '#e0568a'))}</g></g>`)),
  chicken: paint(96, 88, strip(['#ffd98a', '#e9a03a', '#b8681e'], 44, 24, -22, 74, 27) + strip(['#ffd98a', '#e9a03a', '#b8681e'], 52, 46, 6, 78, 27) + strip(['#ffd98a', '#e9a03a',
    '#b8681e'], 44, 68, -10, 70, 25) + crumbs(5)),
  strips: paint(96, 84, many([[0, 16, -8], [4, 34, 10], [-2, 50, -6], [3, 67, 8]] as const, ([x, y, turn]) => strip(['#ff8a5c', '#d9342a', '#9c1f22'], 48 + x, y, turn, 84, 14)) +
    many(range(9), (index) => oval(16 + index * 8, 18 + ((index * 19) % 50), 2.4, 2, '#ffd98a'))),
  scallion: paint(88, 78, many(range(16), (index) => {
    const [way, angle] = [Math.sqrt((index + 0.4) / 16), index * 2.4];
    const [x, y] = [44 + Math.cos(angle) * way * 34, 39 + Math.sin(angle) * way * 29];
    return `<g ${relief({ depth: 1.6 })}>${oval(x, y, 9, 7.5, index % 3 ? '#6fbf4a' : '#a9dd7c')}</g>${oval(x, y, 3.6, 3, '#eaf8d2')}`;
  })),
};

/** Of steel, for one kind of topping. */
const dish = paint(116, 104, `<g ${softShadow({ y: 4, soft: 3 })}><g ${soft}>${bar(4, 6, 108, 92, 16, steel)}</g></g>${bar(12, 13, 92, 78, 11, '#7f8aa2')}${bar(12, 13, 92, 16, 8, '#5f6a84')}`, 1.2);

const pinned = paint(260, 306, `<g ${softShadow({ y: 5, soft: 5 })}>${bar(8, 8, 244, 288, 18, down('#fffdf6', '#fdf0d8'))}</g>` +
  `${many(range(11), (index) => oval(28 + index * 20.4, 296, 7, 7, '#fdf0d8'))}` +
  `<g ${thin}>${oval(130, 14, 11, 11, lit('#ff9d7e', '#f2675c', '#c9403f'))}</g>`, 0.8);

const brushHead = paint(120, 130, `<g ${soft}>${bar(52, 4, 16, 66, 8, lit('#ffd9a4', '#dc9c62', '#9c5f36'))}${bar(22, 62, 76, 20, 9, lit('#ffd9a4', '#dc9c62', '#9c5f36'))}</g>` +
  `<g ${thin}>${shape('M24 80H96L102 118Q60 130 18 118Z', lit('#fff6dc', '#ffe09a', '#e9b24a'))}</g>` +
    `${many([36, 50, 64, 78], (x) => stroke(`M${x} 86L${x - (60 - x) * 0.1} 116`, 3, '#d99a3a', 'opacity=".6"'))}`, 1.3);
/** A flat stick on a peg, seen from above. */
const spreader = paint(240, 60, `<g ${softShadow({ y: 5, soft: 3 })}><g ${soft}>${bar(6, 14, 228, 28, 13, lit('#ffe9b4', '#e9b866', '#b97f36'))}</g></g>` +
  `${many([[26, 23, 66], [150, 33, 62]], ([x, y, long]) => stroke(`M${x} ${y}h${long}`, 3, '#a86a2c', 'opacity=".35"'))}` +
  `<g ${softShadow({ y: 4, soft: 2 })}><g ${soft}>${oval(120, 26, 23, 21, lit('#fff3cc', '#f0c67a', '#b97f36'))}</g></g>${gloss(112, 18, 8, 5)}`, 1.2);
const pot = (content: string, hue: readonly [string, string, string]): string =>
  `<g ${softShadow({ y: 4, soft: 3 })}><g ${soft}>${shape('M10 54H126L116 112Q114 124 100 124H36Q22 124 20 112Z', lit(...hue))}</g></g>${oval(68, 54, 58, 17, hue[2])}${oval(68, 56, 50, 13, content)}`;
const shaker = paint(88, 124, `<g ${softShadow({ y: 4, soft: 3 })}><g ${soft}>${shape('M14 40H74L80 104Q80 118 66 118H22Q8 118 8 104Z', lit('#ffffff', '#e9f4f8', '#b4d0dc'))}` +
  `${shape('M12 40C12 16 28 8 44 8C60 8 76 16 76 40Z', steel)}</g></g>` +
  `${many([[32, 24], [44, 18], [56, 24], [38, 31], [50, 31]], ([x, y]) => oval(x!, y!, 3, 3, '#5f6a84'))}${bar(16, 58, 56, 46, 8, '#f7dca4')}${many(range(12), (index) =>
    oval(24 + (index % 4) * 13, 68 + Math.floor(index / 4) * 13, 4.4, 2.8, index % 3 ? '#fffaf0' : '#4a3a30'))}`, 1.3);
const shell = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})"><g ${thin}>${oval(0, 0, 22, 28, lit('#fffaf2', '#f6d3b4', '#d99a70'))}</g></g>`;
const eggBasket = paint(150, 116, `${shell(44, 44, -14)}${shell(76, 36, 6)}${shell(108, 46, 16)}<g ${softShadow({ y: 4, soft: 3 })}><g ${soft}>` +
  `${shape('M8 54Q75 78 142 54L128 102Q124 112 112 112H38Q26 112 22 102Z', lit('#ffe0b0', '#e0a060', '#a9673c'))}</g></g>` +
  many(range(10), (index) => bar(28 + (index % 5) * 20, 74 + Math.floor(index / 5) * 16, 15, 7, 3.5, '#ffe9c8', 'opacity=".7"')), 1.25);
const papers = paint(140, 120, many([8, 4, 0], (up, index) => `<g ${softShadow({ y: 2, soft: 2, opacity: 0.25 })}><g transform="rotate(${(index - 1) * 4} 70 60)">` +
  `${bar(12, 10 + up, 116, 98, 8, lit('#ffffff', '#fdf0dc', '#eed8bc'))}</g></g>`) + many([34, 58, 82], (y) => stroke(`M24 ${y + 8}L116 ${y}`, 7, '#f2675c', 'opacity=".75"')), 1.2);

/** What the dishes stand on. */
const rack = paint(512, 256, `<g ${softShadow({ y: 7, soft: 6 })}><g ${soft}>${bar(8, 6, 496, 238, 26, down('#ffe9c8', '#f2c99a'))}</g></g>` +
  `${bar(20, 18, 472, 214, 18, '#e9b986', 'opacity=".45"')}`, 0.6);

export const stall: Pictures = {
  rack, dish,
  griddle, oil, pinned, oilBrush: brushHead, spreader, eggBasket, papers,
  sesameShaker: shaker,
  ladlePot: paint(140, 132, pot('#fdeccb', ['#bff0e8', '#5cc3bd', '#2a8f96']), 1.2),
  saucePot: paint(140, 132, pot('#cf4326', ['#ffc9b4', '#f58a72', '#c9503f']), 1.2),
  eggAlone: paint(60, 74, `<g ${soft}>${oval(30, 38, 25, 32, lit('#fffaf2', '#f6d3b4', '#d99a70'))}</g>${gloss(21, 24, 6, 10, { turn: 20, opacity: 0.9 })}`, 1.6),
  chosen: paint(136, 124, `<rect x="7" y="7" width="122" height="110" rx="24" fill="none" stroke="#ffb52e" stroke-width="10"/>` +
    `<rect x="7" y="7" width="122" height="110" rx="24" fill="none" stroke="#fff3b0" stroke-width="4"/>`, 1.2),
  tick: emoji('check-mark-button', 40),
  ...Object.fromEntries(Object.entries(food).map(([name, picture]) => [name, { ...picture, density: 1.2 }])),
};
