import { emoji, place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { across, down, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { slipPaper } from '../../../gameform/kitchen/pictures/slip';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const solid = relief({ depth: 4, light: '#ffffff 0.75', dark: '#4a1a2e 0.3' });
const fine = relief({ depth: 2 });

// ---- sauces

/** A pot of sauce: what is in it gets its colour in the scene. */
const tub = paint(150, 132, `<g ${softShadow({ y: 6, soft: 5 })}><g ${solid}>${shape('M8 34H142L130 108Q127 122 112 122H38Q23 122 20 108Z', across('#ffffff', '#f4ece4', '#d4c6ba'))}</g></g>` +
  `${oval(75, 34, 68, 22, '#ffffff')}${oval(75, 35, 60, 17, '#cdbfb2')}`, 1.5);
const surface = paint(120, 36, `${oval(60, 18, 58, 16, '#ffffff')}${stroke('M22 18Q40 8 60 16T98 17', 5, '#dcdcdc', 'opacity=".8"')}`, 1.5);
const spoon = paint(74, 176, `<g ${solid}>${shape('M37 104C20 104 12 120 14 140C16 160 26 172 37 172C48 172 58 160 60 140C62 120 54 104 37 104Z', lit('#ffe3bc', '#eab37a', '#b9783f'))}` +
  `${bar(29, 4, 16, 108, 8, across('#ffe3bc', '#eab37a', '#b9783f'))}</g>${gloss(34, 46, 2.5, 28, { turn: 0 })}`, 1.6);
const dab = paint(44, 60, `<g ${fine}>${shape('M22 4C36 4 42 18 40 32C38 48 30 58 22 56C12 54 5 46 4 32C3 16 10 4 22 4Z', '#ffffff')}</g>${gloss(15, 20, 4, 8, { turn: 20, opacity: 0.95 })}`, 1.6);

// ---- what is poured: all stand on the lower edge of their picture

const ground = softShadow({ y: 4, soft: 4 });
const carton = paint(104, 176, `<g ${ground}><g ${solid}>${shape('M12 50L30 18H76L92 50V160Q92 168 84 168H20Q12 168 12 160Z', across('#ffffff', '#eef6ff', '#c2d6ec'))}` +
  `${bar(28, 6, 50, 16, 5, '#7fc4ee')}</g></g>` +
  `${shape('M12 104Q32 88 52 104T92 104V160Q92 168 84 168H20Q12 168 12 160Z', down('#8fd0f4', '#4f9fd8'))}${stroke('M12 50H92', 3, '#b8cfe6')}${place(emoji('glass-of-milk', 48), 28, 50)}`);
const ricePot = paint(104, 166, `<g ${ground}><g ${solid}>${shape('M30 40H74C100 58 104 150 78 158H26C0 150 4 58 30 40Z', gradient(['#e9a56c', '#b96a3c', '#85431f'], { to: [0.7, 1] }))}</g></g>` +
  `<g ${solid}>${shape('M22 42Q18 12 52 10Q86 12 82 42Q68 50 52 48T22 42Z', lit('#ff9d8a', '#e2504c', '#b4303c'))}</g>${stroke('M24 43Q52 54 80 43', 5, '#ffe27a')}` +
  `<g transform="rotate(45 52 100)">${bar(29, 77, 46, 46, 5, '#fff1d8')}</g>${many([[44, 96, 20], [60, 92, -24], [52, 106, 80], [42, 110, -40], [62, 108, 30], [52, 86, 0]], ([x, y, turn]) =>
    oval(x!, y!, 3.4, 6.4, '#e0a94e', `transform="rotate(${turn} ${x} ${y})"`))}`);
const bottle = (liquid: readonly [string, string, string], cap: string, label: string): Picture =>
  paint(86, 186, `<g ${ground}><g ${solid}>${shape('M33 30H53C53 54 76 66 76 92V166Q76 178 64 178H22Q10 178 10 166V92C10 66 33 54 33 30Z', across(...liquid))}</g></g><g ${fine}>` +
    `${bar(29, 8, 28, 24, 6, cap)}</g>` +
    `${many([[26, 84], [58, 78], [46, 92], [62, 164], [24, 160]], ([x, y]) => `<circle cx="${x}" cy="${y}" r="3.6" fill="#ffffff" opacity=".5"/>`)}${label}` +
      `${gloss(21, 116, 4, 38, { turn: 0, opacity: 0.6 })}`);
const cola = bottle(['#a8603c', '#6b3420', '#42190f'], '#ffc247',
  `${bar(10, 100, 66, 50, 0, '#ffd979')}` +
    `${many([[26, 132, 8], [43, 116, 11], [60, 134, 9]], ([x, y, r]) => oval(x!, y!, r!, r!, lit('#b8764e', '#7a3f22')) + oval(x! - r! * 0.3, y! - r! * 0.3, r! * 0.3, r! * 0.25, '#ffffff'))}`);
const soda = bottle(['#e9fff2', '#b8ecc8', '#7fcf9c'], '#4fb36a', `${bar(10, 100, 66, 50, 0, '#ffffff')}${place(emoji('lemon', 44), 21, 103)}`);

// ---- toppings

const rainbow = ['#f2675c', '#ffb347', '#ffe066', '#6fcf7f', '#5bb8f2', '#b48cf2'];
const dark = ['#6b3a20', '#8a5230', '#5a2e18'];
const beans = (places: readonly (readonly number[])[], hues: readonly string[], size: number): string =>
  `<g ${relief({ depth: 1.6 })}>${many(places, ([x, y], index) => oval(x!, y!, size, size * 0.82, hues[index % hues.length]!, `transform="rotate(${index * 47} ${x} ${y})"`))}</g>`;
const heap = (left: number, top: number, columns: number, rows: number, gap: number) =>
  range(columns * rows).map((index) => [left + (index % columns) * gap + (Math.floor(index / columns) % 2) * (gap / 2), top + Math.floor(index / columns) * gap * 0.76] as const);
const jar = (hues: readonly string[]): Picture =>
  paint(116, 148, `<g ${ground}>${bar(8, 30, 100, 108, 24, across('#ffffff', '#e9f4fb', '#cfe2ef'))}</g>` +
    `${inside('M30 42H86Q98 42 98 54V116Q98 130 84 130H32Q18 130 18 116V54Q18 42 30 42Z', beans(heap(20, 62, 6, 8, 17), hues, 7.8))}` +
    `<g ${solid}>${bar(4, 20, 108, 20, 9, across('#ffd9a4', '#e2a166', '#a9673c'))}</g><rect x="8" y="40" width="100" height="98" rx="24" fill="#ffffff" opacity=".16"/>` +
      `${gloss(24, 84, 4, 30, { turn: 0, opacity: 0.8 })}`);
const scoop = (hues: readonly string[]): Picture =>
  paint(132, 84, `<g ${solid}>${shape('M70 30L124 6Q131 10 127 18L78 50Z', across('#ffffff', '#d3dcea', '#93a3bd'))}` +
    `${shape('M6 36H88Q86 78 47 78T6 36Z', across('#ffffff', '#d3dcea', '#93a3bd'))}</g>` +
    beans([[20, 34], [36, 32], [52, 33], [68, 33], [28, 22], [44, 20], [60, 22], [38, 10], [53, 11]], hues, 8.8));
const strewn = [
  [22, 44], [40, 22], [58, 46], [74, 20], [92, 40], [110, 16], [126, 44], [144, 22], [162, 46],
  [182, 24], [198, 46], [50, 62], [84, 60], [118, 62], [150, 62], [176, 64], [100, 28], [30, 58],
];
/** Lies over the rolls in the bowl. */
const sprinkled = (hues: readonly string[]): Picture =>
  paint(220, 76, beans(strewn, hues, 8));

// ---- the cat's bowl: 240 wide, its rim 60 below the upper edge

const bowlBack = paint(260, 90, `<g ${solid}>${shape('M26 56L34 8Q38 2 44 6L92 42Z', lit('#ffd28e', '#fdb562', '#e58a3a'))}` +
  `${shape('M234 56L226 8Q222 2 216 6L168 42Z', lit('#ffd28e', '#fdb562', '#e58a3a'))}</g>` +
  `${shape('M40 44L43 20L70 42Z', '#ffb9a8')}${shape('M220 44L217 20L190 42Z', '#ffb9a8')}${oval(130, 62, 122, 26, '#e9a45a')}${oval(130, 63, 112, 20, '#b8713a')}`, 1.6);
const front = 'M8 6C30 32 80 36 130 36S230 32 252 6C258 78 210 128 130 128S2 78 8 6Z';
const bowlFront = paint(260, 136, `<g ${softShadow({ y: 5, soft: 4 })}><g ${solid}>${shape(front, gradient(['#ffd28e', '#fdb562', '#e98d3c'], { to: [0.4, 1] }))}</g></g>` +
  `${inside(front, `${oval(130, 96, 52, 34, '#fff1da')}${many([114, 130, 146], (x) => stroke(`M${x} 34V50`, 8, '#dc7c34'))}`)}` +
    `${many([84, 176], (x) => oval(x, 68, 9, 11, '#4a2618') + oval(x - 3, 64, 3, 3.6, '#ffffff'))}` +
  `${shape('M122 80H138L130 89Z', '#ea6f70')}${stroke('M130 90Q130 100 118 100M130 90Q130 100 142 100', 4, '#7a4a2a')}${many([62, 198], (x) => oval(x, 86, 11, 7, '#ff9a92', 'opacity=".6"'))}`, 1.6);
const flag = paint(80, 96, `${bar(14, 6, 5, 86, 2.5, across('#ffe3bc', '#c98a4e'))}<g ${fine}>${shape('M19 8H74L60 28L74 48H19Z', lit('#ff9d7e', '#f2675c', '#d94a4a'))}</g>` +
  `${place(emoji('red-heart', 24), 28, 16)}`);

// ---- orders

/** Sauce, drink and topping, a line each. */
const paper = slipPaper(264, 284, many([104, 188], (y) =>
  `<path d="M28 ${y}H236" stroke="#ecd4b6" stroke-width="3" stroke-dasharray="2 9" stroke-linecap="round"/>`));
const fruit = { good1: 'strawberry', good2: 'chocolate-bar', good3: 'blueberries', good4: 'mango' };
const bowlOfBeans = (hues: readonly string[]): Picture => paint(66, 58, beans([[14, 40], [33, 42], [52, 40], [23, 26], [43, 26], [33, 12]], hues, 10.4));

/** The stall's counter, as wide as the widest screen. */
const counter = paint(600, 460, `<rect width="600" height="460" fill="${down('#f9d9ae', '#eab987', '#d99e6b')}"/><rect width="600" height="16" fill="#fff3dc"/>` +
  `<rect y="16" width="600" height="12" fill="#7a3b1e" opacity=".14"/>` +
  `${many(range(4), (index) => stroke(`M0 ${110 + index * 96}H600`, 3, '#c98a56', 'opacity=".3"'))}`, 0.6);

export const counterPictures: Pictures = {
  tub,
  surface,
  spoon,
  dab,
  酸奶_5: carton,
  酒酿_6: ricePot,
  可乐_7: cola,
  柠檬汽水_8: soda,
  巧克力豆_9: jar(dark),
  彩虹豆_10: jar(rainbow),
  scoop9: scoop(dark),
  scoop10: scoop(rainbow),
  巧克力豆: sprinkled(dark),
  彩虹豆: sprinkled(rainbow),
  bowlBack,
  喵家碗外: bowlFront,
  flag,
  paper,
  ...Object.fromEntries(Object.entries(fruit).map(([name, shows]) => [name, emoji(shows, 62)])),
  good6: resize(ricePot, 0.44),
  good7: resize(cola, 0.4),
  good8: resize(soda, 0.4),
  good9: bowlOfBeans(dark),
  good10: bowlOfBeans(rainbow),
  counter,
};
