import { emoji, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, gloss, lit, paint, relief } from '../../../../art/style';

const toothpaste = paint(50, 136, `<g ${relief({ depth: 3 })}>${shape('M6 4H44L38 108H12Z', across('#ffffff', '#f1f6fa', '#c5dbe8'))}${bar(14, 106, 22, 26, 5, down('#7fd6d0', '#23808c'))}</g>` +
  `${shape('M8 30H42L40 66H10Z', '#f2675c')}${oval(25, 48, 9, 9, '#ffffff')}${many(range(7), (index) => bar(8 + index * 5.2, 4, 2, 9, 1, '#b9cfdb'))}`);

/** A cup is a back, what stands in it, and a front. */
const glass = (more: string) => paint(104, 96, more);
/** The same with a handle: its middle stays that of the cup. */
const mug = (more: string) => paint(164, 96, `<g transform="translate(30 0)">${more}</g>`);
const glassCup = glass(`<g ${relief({ depth: 3 })}>${shape('M8 10H96L88 84Q86 92 76 92H28Q18 92 16 84Z', '#bfe7f5', 'opacity=".75"')}</g>${oval(52, 12, 44, 8, '#8fcbe2', 'opacity=".8"')}`);
const glassFront = glass(`${shape('M8 14Q52 26 96 14L88 84Q86 92 76 92H28Q18 92 16 84Z', across('#ffffff 0.5', '#c9eefb 0.3', '#7fc3de 0.55'))}${gloss(26, 50, 5, 26, { turn: -5 })}`);
const handle = stroke('M94 28C126 20 128 70 91 66', 10, '#ef9a34');
const washCup = mug(`<g ${relief({ depth: 3 })}>${handle}${shape('M8 10H96L92 84Q90 92 80 92H24Q14 92 12 84Z', '#f7a23b')}</g>${oval(52, 12, 44, 8, '#8a4a1e')}`);
/** Its place shows the paw: the other cup has none. */
const toe = (x: number, y: number, wide: number, high: number): string => `M${x - wide} ${y}a${wide} ${high} 0 1 0 ${2 * wide} 0a${wide} ${high} 0 1 0 ${-2 * wide} 0Z`;
const pawCup = mug(handle + shape(`M8 10H96L92 84Q90 92 80 92H24Q14 92 12 84Z${toe(52, 62, 17, 14)}${toe(31, 43, 6, 8)}${toe(45, 35, 6, 8)}${toe(60, 35, 6, 8)}${toe(74, 43, 6, 8)}`,
  '#f7a23b', 'fill-rule="evenodd"'));
const washFront = glass(`<g ${relief({ depth: 4 })}>${shape('M8 13Q52 27 96 13L92 84Q90 92 80 92H24Q14 92 12 84Z', lit('#ffe08a', '#f9b53f', '#e0862a'))}</g>` +
  `${oval(52, 60, 13, 11, '#fff7ea')}${many([[36, 44], [47, 38], [58, 38], [69, 44]], ([x, y]) => oval(x!, y!, 5, 6, '#fff7ea'))}`);

const rail = paint(226, 176, `<g ${relief({ depth: 5 })}>${bar(6, 6, 214, 162, 26, down('#fff7ea', '#f3d2ae'))}</g>${bar(24, 22, 178, 12, 6, '#d9955f')}` +
  many([66, 168], (x) => stroke(`M${x} 28V48Q${x} 60 ${x + 12} 56`, 7, '#b06c3f')));

const towel = paint(96, 120, `<g ${relief({ depth: 3 })}>${shape('M48 6Q58 20 84 28Q92 66 88 112Q66 118 48 112Q30 118 8 112Q4 66 12 28Q38 20 48 6Z', down('#a5e6df', '#5fbfba'))}</g>` +
  `${stroke('M10 84Q48 92 86 84', 9, '#fff7ea')}${stroke('M34 28Q30 60 33 76M62 28Q66 60 62 76', 3, '#3aa9ae', 'opacity=".5"')}`);

export const cupFronts: Pictures = { glassFront, washFront };

export const toiletries: Pictures = {
  lotion: emoji('lotion-bottle', 124),
  serum: art('serum', 0.64),
  creamJar: art('creamJar', 0.62),
  perfume: art('foundation', 0.64),
  soap: emoji('soap', 92),
  sponge: emoji('sponge', 92),
  glassCup,
  washCup,
  pawCup,
  rail,
  brushBig: art('brushBig', 0.72),
  comb: art('comb', 0.72),
  toothbrush: emoji('toothbrush', 128),
  toothpaste,
  towel,
  hairBand: art('hairBand', 0.5),
};
