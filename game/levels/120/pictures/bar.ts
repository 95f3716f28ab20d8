import { inCup } from '../../../../art/kitchen';
import type { Pictures } from '../../../../art/picture';
import { furnished } from '../../../../art/rooms';
import { blur, down, gloss, gradient, groundShadow, line, lit, paint, quiet, relief, type Point } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const bit = (x: number, y: number, index: number): string => bar(x - 10, y - 3, 20, 7, 3.5, ['#4a2418', '#6a3420', '#8a4a2a'][index % 3]!, `transform="rotate(${(index * 47) % 180} ${x} ${y})"`);
const heap = (x: number, y: number, halfWidth: number, halfHeight: number, count: number): string => many(range(count), (index) => {
  const [turn, far] = [index * 2.4, Math.sqrt((index + 0.5) / count)];
  return bit(x + Math.cos(turn) * far * halfWidth, y + Math.sin(turn) * far * halfHeight, index);
});

/** An open tin of black tea. */
const canister = paint(220, 230,
  `${groundShadow(110, 208, 100, 16, 0.45)}<g ${relief({ depth: 5, light: '#ffd9b4 0.6', dark: '#3a0f10 0.5' })}>` +
    `${shape('M14 46V186Q14 214 110 214Q206 214 206 186V46Z', gradient(['#8a1f24', '#e2574a', '#b8322e', '#7a1820'], { to: [1, 0] }))}` +
    `${oval(110, 46, 96, 32, gradient(['#f7d774', '#b98a2e']))}</g>${oval(110, 47, 84, 25, '#3a1a14')}${heap(110, 46, 72, 18, 60)}${oval(110, 138, 54, 48, '#fff7ea')}` +
    `${shape('M110 166C86 150 88 122 110 104C132 122 134 150 110 166Z', lit('#a9dc84', '#5fae5a', '#2f7a3e'))}${stroke('M110 170V120M110 148L98 138M110 148L122 138', 3.5, '#e4ffb0')}` +
      `${gloss(34, 120, 6, 40, { turn: 0, opacity: 0.5 })}`, 1.3);

const lemon = paint(130, 130, `<g ${relief({ depth: 4 })}>${oval(65, 65, 58, 58, '#ffd23a')}</g>${oval(65, 65, 49, 49, '#fffbe0')}` +
  many(range(8), (index) => `<g transform="rotate(${index * 45} 65 65)">${shape('M65 60L48 26Q65 12 82 26Z', lit('#fff3a0', '#ffdc4a', '#f7c02e'))}</g>`), 1.4);

/** Pearls of tapioca lie at the bottom of the cup, and more of them than it takes. */
const pearl = (x: number, y: number, index: number): string =>
  `${oval(x, y, 7.4, 7.4, lit(index % 3 ? '#8a5440' : '#a0674c', '#4a2418', '#27100c'))}${oval(x - 2.4, y - 2.8, 2, 1.5, '#ffffff', 'opacity=".75"')}`;
const pearls = many(range(5), (row) => many(range(7), (index) => pearl(28 + index * 14 + (row % 2) * 7, 176 - row * 12.5 - ((index * 5 + row * 3) % 4), index + row)));
const cube = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})" ${relief({ depth: 2.5, light: '#ffffff 0.9', dark: '#7fb4d0 0.5' })}>` +
  `${bar(-14, -14, 28, 28, 7, gradient(['#ffffff 0.85', '#e2f3fa 0.5', '#c2e2f0 0.7'], { to: [1, 1] }))}${bar(-8, -9, 10, 4, 2, '#ffffff', 'opacity=".9"')}</g>`;
/** Warm below, and creamier above. */
const milkTea = `${bar(0, 36, 140, 160, 0, down('#f2c48a', '#dc9a58', '#c0743a', '#9c5426'))}${oval(70, 36, 52, 8, '#fdebd0')}` +
  `<g ${blur(4)}>${many([[34, 66, 24, 9], [92, 78, 30, 8], [52, 98, 22, 6]], ([x, y, halfWidth, halfHeight]) => oval(x!, y!, halfWidth!, halfHeight!, '#ffe9c8', 'opacity=".4"'))}</g>` +
    many(range(16), (index) => oval(24 + ((index * 29) % 92), 34 + ((index * 7) % 8), 2.6 + (index % 3), 2 + (index % 2), lit('#fffdf6', '#f8e2c0')));

/** A straw, white with red rings. */
const striped = (points: readonly Point[]): string => `<g ${relief({ depth: 3 })}>${stroke(line(points), 18, '#ffffff')}` +
  `<path d="${line(points)}" fill="none" stroke="#f2675c" stroke-width="18" stroke-dasharray="11 15"/></g>`;

/** What else a tea shop has stands on the wall behind. */
const tin = (x: number, hue: string, lid: string): string => bar(x, 62, 54, 76, 8, hue) + bar(x - 3, 52, 60, 16, 7, lid) + oval(x + 27, 104, 15, 15, '#fff7ea');
const cups = (x: number, count: number): string => many(range(count), (index) => shape(`M${x} ${98 - index * 13}h46l-6 40h-34Z`, index % 2 ? '#ffe3cf' : '#fffaf2') + bar(x - 3,
  94 - index * 13, 52, 8, 4, '#f7b9a4'));
const shelf = paint(340, 190, `<g ${quiet()}>${bar(6, 138, 328, 20, 8, down('#e9bd8c', '#c98f5a'))}${bar(50, 156, 12, 26, 4, '#b97f4c')}${bar(278, 156, 12, 26, 4, '#b97f4c')}` +
  `<g ${relief({ depth: 3 })}>${tin(28, '#6fc3b4', '#4a9f94')}${tin(98, '#f28a78', '#cf5f54')}${cups(176, 5)}${bar(246, 58, 62, 80, 14, '#e6f3f4')}${bar(252, 46, 50, 16, 7, '#d9a468')}</g>` +
    `${many(range(15), (index) => oval(257 + (index % 5) * 10, 129 - Math.floor(index / 5) * 10, 5.4, 5.4, '#6a3a2a'))}</g>`);
const board = paint(300, 220, `<g ${quiet()}><g ${relief({ depth: 4 })}>${bar(8, 18, 284, 190, 16, down('#dba36c', '#b77a45'))}</g>${bar(22, 32, 256, 162, 8, '#4f7a70')}` +
  `${stroke('M58 76H128L118 164H68ZM54 76H132M104 76L114 48L132 44M66 104Q94 114 124 104', 5, '#fff7ea')}` +
    `${many([[78, 150], [93, 152], [108, 150], [85, 138], [101, 139]], ([x, y]) => oval(x!, y!, 5, 5, '#fff7ea'))}` +
    `${pawPrint(208, 88, '#ffd0b8', 1.5)}${stroke('M168 140H250M178 162H240', 6, '#fff7ea', 'opacity=".7"')}</g>`);

export const teaBar = furnished('worktop', [[board, -450, 300], [shelf, 140, 271]]);

export const barPictures: Pictures = {
  canister, lemon,
  leaves: paint(64, 40, heap(32, 20, 22, 11, 22), 1.4),
  coaster: paint(420, 130, `${groundShadow(210, 78, 206, 44, 0.4)}<g ${relief({ depth: 5 })}>${oval(210, 58, 196, 50, lit('#ffdca8', '#dda468', '#a96e3c'))}</g>` +
    `<ellipse cx="210" cy="56" rx="160" ry="38" fill="none" stroke="#fff0d0" stroke-width="5" opacity=".6"/>`, 1),
  pearls: inCup(pearls), milkTea: inCup(milkTea), ice: inCup(cube(60, 58, 30) + cube(42, 38, -14) + cube(72, 34, 18) + cube(100, 40, -8)),
  /** It bends towards whoever is to drink. */
  straw: paint(250, 330, striped([[34, 320], [50, 220], [64, 130], [76, 66], [104, 30], [150, 26], [198, 44], [230, 82]]), 1.2),
};
