import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { across, blur, colour, down, glow, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const body = relief({ depth: 6, light: '#ffffff 0.9', dark: '#2f7f9a 0.35' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#3a7a96 0.4' });
const soft = relief({ depth: 5, light: '#ffffff 0.6', dark: '#8a4a1e 0.3' });

const arm = 'M0 0V-30M0 -12L-8 -20M0 -12L8 -20M0 -21L-6 -27M0 -21L6 -27';
const flake = (x: number, y: number, size: number, opacity: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size})" opacity="${opacity}">${many(range(6), (index) => stroke(arm, 4, '#ffffff', `transform="rotate(${index * 60})"`))}</g>`;

/** Rime that has grown from the walls, a little uneven. */
const rime = (width: number, height: number): string =>
  many(range(56), (index) => {
    const along = (index * 0.618034) % 1;
    const side = index % 4;
    const [x, y] = [[along * width, 0], [along * width, height], [0, along * height], [width, along * height]][side]!;
    return oval(Math.round(x!), Math.round(y!), 26 + (index % 5) * 9, 14 + (index % 3) * 8, '#ffffff', 'opacity=".6"');
  });

const inner = 'M52 26H748Q774 26 774 52V460Q774 486 748 486H52Q26 486 26 460V52Q26 26 52 26Z';
const rail = (y: number): string => `${bar(40, y + 6, 720, 12, 6, '#2f7fb0', 'opacity=".18"')}<g ${thin}>${bar(34, y, 732, 10, 5, down('#ffffff', '#d5ecf5'))}</g>`;

/** A chest freezer, seen from above and a little from the front: three rows, and room for what it needs. */
const freezer = paint(800, 596,
  `<g ${softShadow({ y: 8, soft: 10, opacity: 0.25 })}><g ${body}>${bar(10, 440, 780, 146, 34, down('#ff9d8a', '#f2675c', '#d94a4a'))}</g></g>` +
    inside('M10 500H790V552Q790 586 756 586H44Q10 586 10 552Z',
      many(range(10), (index) => bar(34 + index * 80, 490, 36, 110, 0, '#fff7ea', 'opacity=".92"')) + bar(0, 500, 800, 30, 0, down('#7a2a2a 0.3', '#7a2a2a 0'))) +
    `<g ${body}>${bar(0, 0, 800, 512, 46, gradient(['#f2fdff', '#bfe9f0', '#8fd3de'], { to: [0.6, 1] }))}</g>` +
    `${shape(inner, down('#9fd0ee', '#c4e6f7', '#dcf3fb'))}` +
    `${inside(inner, `<g ${blur(7)}>${rime(800, 512)}</g>${bar(0, 20, 800, 46, 0, down('#2a6a96 0.4', '#2a6a96 0'))}${flake(92, 180, 0.5, 0.5)}` +
      `${flake(716, 330, 0.6, 0.5)}${flake(420, 206, 0.36, 0.5)}${flake(120, 440, 0.6, 0.5)}${flake(690, 470, 0.4, 0.5)}`)}` +
    rail(186) + rail(338), 1.5);

/** A delivery, open: light cardboard that leaves the show to what lies in it. */
function crate(width: number, height: number): Picture {
  return paint(width, height,
    `<g ${softShadow({ y: 6, soft: 6, opacity: 0.22 })}><g ${soft}>${bar(6, 4, width - 12, height - 16, 22, gradient(['#f9dcb8', '#f0c797'], { to: [0.5, 1] }))}</g></g>` +
      bar(22, 20, width - 44, height - 48, 14, down('#e9c7a0', '#f6e0c6')) + bar(22, 20, width - 44, 34, 14, down('#9a5a2a 0.3', '#9a5a2a 0')), 1);
}

const tiles = many(range(15 * 7), (index) => {
  const [column, row] = [index % 15, Math.floor(index / 15)];
  return bar(column * 120 - 34, row * 120 - 34, 112, 112, 10, (column + row) % 2 ? '#fbeeda' : '#f6e2ca');
});
/** The floor of the shop. */
const floor = paint(1700, 750, `<rect width="1700" height="750" fill="#f1d8bc"/>${tiles}${oval(850, 330, 760, 420, glow('#ffffff 0.5', '#ffffff 0.25', '#ffffff 0'))}`, 1);

const backArrow = shape('M-34 -4L-8 -28V-14H10C28 -14 38 -2 38 12C38 28 26 38 10 38H-18V22H8C16 22 21 18 21 12C21 6 16 2 8 2H-8V18Z', '#ffffff');
/** What the shop does not want goes back in it. */
const returns = (isOpen: boolean): Picture =>
  paint(190, 170,
    `<g ${softShadow({ y: 5, soft: 6, opacity: 0.3 })}>` +
    `${isOpen ? `<g ${soft}>${shape('M26 50L4 24L40 8L62 44ZM164 50L186 24L150 8L128 44Z', down('#ffd9a4', '#e9ab6c'))}</g>` +
      `${shape('M22 44H168L158 84H32Z', down('#7a4422', '#a8683a'))}` : ''}<g ${soft}>` +
      `${isOpen ? shape('M16 64H174L168 148Q167 158 156 158H34Q23 158 22 148Z', down('#f7c58c', '#dd9a58'))
        : shape('M26 40H164L176 66L168 148Q167 158 156 158H34Q23 158 22 148L14 66Z', down('#fbd2a0', '#dd9a58'))}</g></g>` +
      (isOpen ? '' : stroke('M14 66H176', 3, '#b06c3f', 'opacity=".5"') + bar(80, 40, 30, 44, 0, '#fff6e2', 'opacity=".85"')) +
      `<g transform="translate(94 108) scale(.8)">${shape('M-58 -40H58Q66 -40 66 -32V42Q66 50 58 50H-58Q-66 50 -66 42V-32Q-66 -40 -58 -40Z', colour.coral)}${backArrow}</g>`);

const gold = across('#c9781c', '#ffe27a', '#fff6cf', '#f7b733', '#c9781c');
const yen = stroke('M-8 -12L0 0L8 -12M0 0V12M-8 3H8', 4, '#ffffff');
/** Far too dear: the tag gives it away. */
const bowl = 'M14 70H126L112 136Q110 146 98 146H42Q30 146 28 136Z';
const premium = paint(170, 150,
  `<g ${relief({ depth: 4 })}>${oval(44, 62, 27, 24, lit('#ffffff', '#fff0d0', '#e9c98a'))}` +
  `${oval(96, 62, 27, 24, lit('#ffffff', '#fff0d0', '#e9c98a'))}${oval(70, 52, 32, 30, lit('#ffffff', '#fff6e0', '#f0d49a'))}</g>` +
  `${many([[58, 42], [78, 36], [70, 58], [40, 62], [98, 62]], ([x, y]) => shape(`M${x! - 5} ${y}L${x} ${y! - 6}L${x! + 5} ${y}L${x} ${y! + 6}Z`, '#f7b733'))}` +
  `<g ${relief({ depth: 5 })}>${shape(bowl, gradient(['#8a6ad8', '#5a3aa8', '#3c2480'], { to: [0.6, 1] }))}</g><g ${relief({ depth: 2.5 })}>` +
  `${bar(8, 66, 124, 14, 7, gold)}${bar(28, 132, 84, 14, 7, gold)}</g><g transform="translate(48 84)">${place(emoji('gem-stone', 44), 0, 0)}</g>` +
  `${stroke('M124 78Q140 80 146 92', 3, '#b06c3f')}<g ${relief({ depth: 2.5 })} transform="rotate(14 146 112)">` +
  `${shape('M130 98L146 86L162 98V136Q162 140 158 140H134Q130 140 130 136Z', down('#ff8a7a', '#d94a4a'))}</g>${oval(148, 98, 3.5, 3.5, '#fff3e4')}` +
  `<g transform="rotate(14 146 112) translate(146 118) scale(.8)">${yen}</g>`);
const lid = paint(132, 92,
  `<g ${relief({ depth: 5 })}>${shape('M10 84C8 44 30 22 66 22C102 22 124 44 122 84Z',
    gradient(['#a58ae8', '#6f4cc4', '#46298f'], { to: [0.6, 1] }))}</g>${gloss(36, 50, 7, 18, { turn: 34 })}<g ${relief({ depth: 2.5 })}>` +
    `${bar(2, 78, 128, 13, 6, gold)}</g><g transform="translate(42 -8)">${place(emoji('crown', 48), 0, 0)}</g>`);
/** Nobody overlooks this one. */
const price = paint(150, 84, `<g ${relief({ depth: 4 })}>${shape('M12 6H138Q146 6 146 14V54Q146 62 138 62H88L75 78L62 62H12Q4 62 4 54V14Q4 6 12 6Z', down('#ff8a7a', '#d94a4a'))}</g>` +
  many([34, 75, 116], (x) => `<g transform="translate(${x} 34) scale(1.35)">${yen}</g>`));

export const shop: Pictures = { floor, freezer, crateLeft: crate(250, 606), crateRight: crate(250, 446), returnsOpen: returns(true), returnsClosed: returns(false), premium, lid, price };
