import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { across, colour, down, glow, gloss, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { basketPictures } from '../../../gameform/storage/furniture';

const enamel = relief({ depth: 6, light: '#ffffff 0.8', dark: '#1f6f66 0.35' });
const fine = relief({ depth: 2.5, light: '#ffffff 0.85', dark: '#2f6f95 0.35' });
const soft = relief({ depth: 4, light: '#ffffff 0.6', dark: '#4a1a2e 0.28' });

/** Its hollow: 620 units wide, 30 from its left edge, 22 below its upper one. Shelves lie 150, 282 and 414 below that. */
const hollow = 'M54 22H626Q650 22 650 46V566Q650 590 626 590H54Q30 590 30 566V46Q30 22 54 22Z';
const glassShelf = (y: number): string =>
  `${bar(34, y + 10, 612, 20, 0, down('#2f5f85 0.3', '#2f5f85 0'))}<g ${fine}>${bar(30, y, 620, 12, 5, down('#f4fcff', '#a9d3e8'))}</g>`;
const fridge = paint(680, 626,
  `<g ${softShadow({ y: 4, soft: 6 })}><g ${enamel}>${bar(2, 2, 676, 616, 40, down('#b3ebe2', '#74c9c4', '#58b0b0'))}</g></g>` +
    inside(hollow, `${bar(30, 22, 620, 570, 0, down('#c3d9e8', '#d6e6ef'))}${bar(30, 22, 620, 60, 0, down('#2f5f85 0.35', '#2f5f85 0'))}` +
      `${bar(30, 22, 26, 570, 0, across('#2f5f85 0.25', '#2f5f85 0'))}${bar(624, 22, 26, 570, 0, across('#2f5f85 0', '#2f5f85 0.2'))}` +
      `${bar(30, 426, 620, 170, 0, down('#7fa6bf', '#9cbfd2'))}`) +
    `<g ${fine}>${bar(270, 26, 140, 13, 6.5, '#eef4f2')}</g>${many([150, 282, 414], glassShelf)}`, 1.4);

/** What the lamp does to it. */
const light = paint(680, 626, inside(hollow, bar(30, 22, 620, 392, 0, down('#ffffff 0.55', '#eafaff 0.5')) +
  oval(340, 30, 420, 330, glow('#fff7c4 0.95', '#fff7c4 0.5', '#fff7c4 0'))) + bar(270, 26, 140, 13, 6.5, '#ffffff'), 1);

const emblem = (icon: string, size: number, x: number, y: number): string => place(emoji(icon, size), x - size / 2, y - size / 2);

const plastic = gradient(['#e6f8ff', '#b5e0f2', '#8cc6e2'], { to: [0.4, 1] });
const handle = (width: number, y: number): string => `<g ${softShadow({ y: 3, soft: 2 })}><g ${fine}>${bar(width / 2 - 52, y, 104, 17, 8.5, '#ffffff')}</g></g>`;

/** Shut, one sees all of its front; pulled out, one looks down into it. */
const front = (width: number, icon: string): Picture =>
  paint(width, 146, `<g ${softShadow({ y: 3, soft: 3 })}><g ${soft}>${bar(3, 3, width - 6, 138, 18, plastic)}</g></g>` +
    `${bar(16, 42, width - 32, 86, 12, '#ffffff', 'opacity=".28"')}${handle(width, 16)}${emblem(icon, 66, width / 2, 86)}${gloss(24, 84, 5, 32, { turn: 0, opacity: 0.7 })}`);
const lip = (width: number, icon: string): Picture =>
  paint(width, 62, `<g ${softShadow({ y: 2, soft: 2 })}><g ${soft}>${bar(1, 2, width - 2, 56, 16, plastic)}</g></g>${handle(width, 12)}${emblem(icon, 32, 27, 31)}`);
const drawerInside = (width: number): Picture =>
  paint(width, 150, `<g ${soft}>${shape(`M14 4H${width - 14}L${width - 2} 146H2Z`, down('#9fcfe6', '#c9ebf8'))}</g>` +
    `${shape(`M26 12H${width - 26}L${width - 14} 142H14Z`, down('#b9dcec', '#e9f7fd'))}${shape(`M26 12H${width - 26}L${width - 24} 34H24Z`, '#2f5f85', 'opacity=".16"')}`, 1.4);

type Hues = readonly [light: string, middle: string, dark: string];
const coral: Hues = ['#ffc2ad', '#f78a76', '#dc5f5c'];
const gold: Hues = ['#ffeab0', '#fbc964', '#e29c3c'];
const teal: Hues = ['#aeeee2', '#62c8c2', '#32999f'];

/** An open box from above: a rim and a pale floor. */
const tray = (width: number, height: number, hues: Hues): Picture =>
  paint(width, height + 8, `<g ${softShadow({ y: 4, soft: 3 })}><g ${soft}>${bar(3, 2, width - 6, height - 2, 24, gradient([...hues], { to: [0.4, 1] }))}</g></g>` +
    `${bar(14, 12, width - 28, height - 24, 16, down('#f3e4da', '#fffaf3'))}${bar(14, 12, width - 28, 18, 9, down('#8a4a1e 0.25', '#8a4a1e 0'))}`);

/** The same with its lid on, from the side. */
const shut = (width: number, height: number, hues: Hues, icon: string): Picture =>
  paint(width, height, `<g ${soft}>${bar(8, 20, width - 16, height - 22, 16, down(hues[0], hues[1], hues[2]))}</g><g ${soft}>${bar(2, 4, width - 4, 26, 11, down('#ffffff', hues[0]))}</g>` +
    `${bar(16, 10, width * 0.4, 5, 2.5, '#ffffff', 'opacity=".8"')}${oval(width / 2, height / 2 + 14, 29, 27, '#fffaf0')}${emblem(icon, 44, width / 2, height / 2 + 14)}`);

export const containers: Pictures = {
  meatBox: shut(150, 90, coral, 'cut-of-meat'),
  fruitBox: shut(190, 98, teal, 'strawberry'),
  pastryBox: shut(150, 88, gold, 'doughnut'),
};

const shopping = paint(232, 96, `${place(emoji('leafy-green', 92), 4, 4)}${place(emoji('baguette-bread', 96), 124, -2)}${place(emoji('carrot', 74, { turn: -40 }), 64, 10)}` +
  place(emoji('red-apple', 62), 112, 34));

const flake = paint(30, 30, `${many(range(3), (index) => `<g transform="rotate(${index * 60} 15 15)">${stroke('M15 2V28M10 5L15 10L20 5M10 25L15 20L20 25', 2.6, '#ffffff')}</g>`)}` +
  `${oval(15, 15, 3, 3, colour.cream)}`);

export const fridgePictures: Pictures = {
  fridge, light, flake, shopping, ...basketPictures,
  meatTray: tray(170, 100, coral), pastryTray: tray(170, 100, gold), fruitTray: tray(262, 146, teal),
  liftFront: front(196, 'fish'), liftLip: lip(196, 'fish'), liftInside: drawerInside(196),
  rightFront: front(408, 'carrot'), rightLip: lip(408, 'carrot'), rightInside: drawerInside(408),
};
