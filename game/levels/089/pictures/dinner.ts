import type { Pictures } from '../../../../art/picture';
import { bigBowl, bowl, saucer, surface, utensils, vessels } from '../../../../art/kitchen';
import { art, props } from '../../../../art/props';
import { gloss, gradient, groundShadow, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, scattered, shape, stroke } from '../../../../art/shapes';

/** Flakes of white meat and lumps of roe, heaped up. */
const mound = (width: number, height: number, roeShare: number): string => {
  const body = shape(`M6 ${height - 8}C${width * 0.16} ${height * 0.7} ${width * 0.24} 6 ${width / 2} 6S${width * 0.84} ${height * 0.7} ${width - 6} ${height - 8}Q${width / 2} ` +
    `${height + 4} 6 ${height - 8}Z`, lit('#ffffff', '#fff0e4', '#ffcdb4'));
  const flakes = many(scattered(Math.round(width / 3.6)).sort((a, b) => b[1] - a[1]), ([along, up], index) => {
    const share = along * 2 - 1;
    const [x, y] = [width / 2 + share * width * 0.42, height - 12 - up * (1 - share * share) * height * 0.76];
    return index % 10 < roeShare * 10 ? oval(x, y, width * 0.045, height * 0.07, lit('#ffd873', '#ff9420', '#e2600f')) : stroke(`M${x - 11} ${y + 3}q10 -10 22 -2`, 7, ['#ffffff', '#ffeee4',
      '#ff9f80'][index % 3]!);
  });
  return `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#b85a30 0.4' })}>${body}${flakes}</g>`;
};
const ginger = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})">${bar(-24, -3, 48, 6, 3, '#f7dc8a')}</g>`;

/** A spoon of porcelain, as it comes towards one's mouth. */
const spoon = `${shape('M300 150C360 130 430 60 500 20C520 12 536 30 522 46C470 110 400 190 330 214Z', gradient(['#ffffff', '#d9dcee'], { to: [1, 1] }))}` +
  `${shape('M20 150C24 250 90 296 186 296S344 250 350 150Z', gradient(['#ffffff', '#f0eef8', '#bfc4dc']))}${oval(185, 150, 166, 42, lit('#ffffff', '#e2e4f0'))}` +
    `${stroke('M40 196Q186 262 332 196', 7, '#5a8fc9', 'opacity=".8"')}`;
const near = (load: string) => paint(540, 320, `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#3a3a6a 0.35' })}>${spoon}</g>${load}${gloss(74, 222, 9, 30, { turn: -24 })}`, 1.2);

export const dinnerPictures: Pictures = {
  bowl: bowl('white', '#5a8fc9'), feast: bigBowl('white', '#5a8fc9'), dish: saucer('teal'), vinegar: surface(vessels.saucer, ['#a85a34', '#5c2414', '#2f100c']),
  ginger: paint(110, 50, many([[30, 20, 10], [54, 28, -24], [70, 18, 34], [44, 34, 60], [80, 30, 0]], ([x, y, turn]) => ginger(x!, y!, turn!)), 1.2),
  roeHeap: paint(150, 84, mound(150, 84, 1), 1.3), meatHeap: paint(170, 104, mound(170, 104, 0.2), 1.3), bigHeap: paint(370, 190, mound(370, 190, 0.4), 1.2),
  leaf: paint(190, 110, `<g ${relief({ depth: 3 })}>${shape('M4 60C40 4 120 -4 186 40C150 104 50 116 4 60Z', lit('#b8e08a', '#5fa84a', '#2f7a3e'))}</g>` +
    `${stroke('M10 60Q90 40 176 42M60 52L80 24M90 48L116 20M70 54L84 88M106 48L128 76', 3.5, '#d9f0a8', 'opacity=".7"')}`, 1.1),
  lemon: paint(96, 96, `<g ${relief({ depth: 3 })}>${oval(48, 48, 43, 43, '#ffd23a')}</g>${oval(48, 48, 36, 36, '#fffbe0')}` +
    `${many(range(8), (index) => `<path d="M48 44L36 20Q48 10 60 20Z" fill="#f9d548" transform="rotate(${index * 45} 48 48)"/>`)}`, 1.1),
  bite: near(`${oval(186, 156, 146, 32, '#8f4a2a', 'opacity=".7"')}<g transform="translate(44 8)">${mound(284, 156, 0.4)}</g>${ginger(196, 44, -18)}${ginger(214, 60, 30)}`),
  licked: near(`${oval(186, 156, 130, 28, '#c9cce0', 'opacity=".5"')}${stroke('M120 160q30 12 60 6', 6, '#8f4a2a', 'opacity=".45"')}`),
  board: paint(1000, 540, `${groundShadow(500, 514, 470, 16, 0.35)}<g ${relief({ depth: 6 })}>${bar(10, 10, 980, 500, 46, gradient(['#f3cf9c', '#dca869'], { to: [1, 1] }))}</g>` +
    many(range(6), (index) => stroke(`M30 ${70 + index * 78}Q340 ${54 + index * 80} 640 ${72 + index * 78}T970 ${66 + index * 78}`, 4, '#b97f45', 'opacity=".28"')), 0.7),
  mark: paint(30, 150, many(range(5), (index) => bar(9, 4 + index * 30, 12, 20, 6, '#fff7ea') + bar(11.5, 6 + index * 30, 7, 16, 3.5, '#2f8f96')), 1.2),
  scissors: art('scissors', 0.9), needle: props['needle']!, hammer: art('sledge', 0.95), lifter: props['scraper']!, tweezers: props['tweezers']!,
  scoop: utensils['spoon']!, knife: art('knife', 0.86),
  spoonful: paint(76, 48, mound(76, 48, 0.4), 1.4), spoonfulOfRoe: paint(76, 48, mound(76, 48, 1), 1.4),
};
