import { place, type Picture, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { coral, flat, solid, steel, tool } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, gloss, gradient, inside, paint, relief, softShadow } from '../../../../art/style';

/** By number: black, purple, blue, green, yellow, white and red. */
const dyes = ['#3a3440', '#c02ed0', '#3a4ff0', '#3fcf4a', '#f7cf2a', '#ffffff', '#f0383a'];

const tube = (hue: string): Picture => paint(96, 170,
  `<g ${softShadow({ y: 3, soft: 3 })}><g ${relief({ depth: 4 })}>${shape('M30 30H66L80 158Q80 164 74 164H22Q16 164 16 158Z', down('#ffffff', '#ece4f0'))}${bar(32, 8, 32, 26, 7, '#5b4574')}</g>` +
    `${shape('M25 78H71L78 134H18Z', hue)}${shape('M48 90C56 102 62 109 62 116A14 14 0 0 1 34 116C34 109 40 102 48 90Z', '#ffffff', `opacity="${hue === '#ffffff' ? 0 : 0.6}"`)}` +
    `${hue === '#ffffff' ? `<path d="M25 78H71L78 134H18Z" fill="none" stroke="#b9a6c4" stroke-width="3"/>` : ''}${gloss(38, 52, 4, 14)}</g>`);

const bowl = paint(210, 140, `<g ${softShadow()}><g ${relief({ depth: 6 })}>` +
  `${shape('M12 46H198C198 100 160 130 105 130C50 130 12 100 12 46Z', gradient(['#fff7ea', '#ffe0c2', '#f0b894'], { to: [0.8, 1] }))}</g></g>` +
  `${oval(105, 46, 94, 26, '#fffaf0')}${oval(105, 48, 82, 19, '#e9cdb0')}`);
const dye = paint(164, 40, oval(82, 20, 80, 18, '#ffffff') + oval(60, 15, 26, 5, '#f3e9f3'));

const brush = tool(190, 190, { tip: [36, 36], turn: -45 },
  solid(bar(-13, 60, 26, 130, 12, coral), 5),
  solid(bar(-30, 40, 60, 28, 9, steel), 4),
  flat(many(range(9), (index) => stroke(`M${-24 + index * 6} 42L${-28 + index * 7} 0`, 6, index % 2 ? '#5b4574' : '#7a6496'))),
);
/** On its bristles. */
const blob = paint(70, 60, `<g ${relief({ depth: 3 })}>${shape('M8 34C4 14 26 2 40 8C58 6 70 22 62 38C56 54 14 56 8 34Z', '#ffaba6')}</g>`);

/** The hood of a salon's dryer, on its bent arm: its visor is seen through. */
const hood = paint(180, 170, `<g ${relief({ depth: 3 })}>${stroke('M96 34C104 6 150 2 168 26V80', 13, steel)}</g>` +
  `<g ${relief({ depth: 6 })}>${shape('M84 22C136 22 160 60 160 104V112H8V104C8 60 32 22 84 22Z', gradient(['#f4f0ff', '#c3b2ec', '#8f78cc'], { to: [1, 1] }))}</g>` +
  `${many(range(4), (index) => bar(42 + index * 24, 50, 12, 34, 6, '#6a54a8', 'opacity=".55"'))}${shape('M6 108H162L150 150Q84 162 18 150Z', '#bfeaff', 'opacity=".6"')}` +
  `${bar(2, 102, 164, 15, 7, '#ffd24a')}${stroke('M34 126L40 142M50 127L54 144', 5, '#ffffff', 'opacity=".9"')}`);
const cap = paint(170, 120, `<g ${relief({ depth: 6 })}>` +
  `${shape('M85 8C130 8 160 44 160 84Q160 108 132 108H38Q10 108 10 84C10 44 40 8 85 8Z', gradient(['#e6fbff', '#a9e4f0', '#62bcd2'], { to: [1, 1] }))}</g>` +
  `${many([[50, 46], [86, 34], [122, 50], [68, 74], [108, 78]], ([x, y]) => oval(x!, y!, 8, 8, '#ffffff', 'opacity=".75"'))}${bar(12, 92, 146, 16, 8, '#ff9d7e')}`);

/** What makes the colour that she wishes for. White has an edge. */
const drop = (x: number, hue: string): string => {
  const outline = `M${x} 18C${x + 16} 40 ${x + 24} 50 ${x + 24} 62A24 24 0 0 1 ${x - 24} 62C${x - 24} 50 ${x - 16} 40 ${x} 18Z`;
  return `<g ${relief({ depth: 3 })}>${shape(outline, hue)}</g>${hue === '#ffffff' ? stroke(outline, 4, '#c9b3a4') : ''}`;
};
const plus = (x: number): string => stroke(`M${x - 9} 56H${x + 9}M${x} 47V65`, 6, '#7a4a2a');
const recipe = paint(250, 104, `<g ${softShadow()}>${bar(6, 4, 238, 90, 40, '#fff7ea')}</g>${drop(48, dyes[4]!)}${plus(87)}${drop(125, '#ffffff')}${plus(163)}${drop(202, dyes[6]!)}`);

/** What she wishes for. */
const wish = (look: Picture): Picture => paint(360, 400, `<g ${softShadow({ y: 8, soft: 8 })}><g ${relief({ depth: 5 })}>${bar(14, 10, 332, 366, 34, '#fff7ea')}</g></g>` +
  `${bar(34, 30, 292, 266, 22, down('#cfeafa', '#fbe6f0'))}${inside('M34 52Q34 30 56 30H304Q326 30 326 52V274Q326 296 304 296H56' +
    'Q34 296 34 274Z', place(look, 40, 40, 0.39))}${place(recipe, 66, 296, 0.9)}`);

export const toolPictures = (look: Picture): Pictures => ({
  comb: art('comb', 0.95),
  dyeBrush: brush.picture,
  'brush-dye': blob,
  cap,
  hood,
  bowl,
  dye,
  recipe,
  wish: wish(look),
  ...Object.fromEntries(dyes.map((hue, index) => [`tube${index + 1}`, tube(hue)])),
});
