import { emoji, place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { coral, wood } from '../../../../art/props/prop';
import { blob, colour, down, gloss, gradient, inside, lit, paint, relief, rounded, star, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { hanging } from '../../../../art/kitchen';
import { pegs } from '../sizes';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2.5 });

// ---- what the kitchen is fitted with

/** A worktop: what hangs from it or stands on it tells one from the other. */
const top = (fill: string, more = ''): string => `<g ${soft}>${bar(2, 8, 260, 36, 10, fill)}</g>${bar(12, 13, 240, 5, 2.5, '#ffffff', 'opacity=".7"')}${more}`;
const veins = stroke('M30 36C60 20 80 40 116 24M140 38C170 22 200 36 240 22', 3, '#b9aecb', 'opacity=".5"');
const marbleTop = paint(264, 46, top(down('#ffffff', '#ddd5e6'), veins + `<g ${fine}>${bar(10, 0, 30, 14, 6, '#ddd5e6')}${bar(224, 0, 30, 14, 6, '#ddd5e6')}</g>`));
const stoneTop = paint(264, 46, top(down('#8fb9b6', '#5f8f92'), many(range(14), (index) => oval(20 + index * 17, 26 + (index % 3) * 5, 2.4, 2, '#e2f2ee', 'opacity=".7"'))));
const pennants = many(range(7), (index) => shape(`M${16 + index * 34} 40H${48 + index * 34}L${32 + index * 34} 66Z`, index % 2 ? '#fff6e6' : colour.coralLight));
const woodTop = paint(264, 68, `<g ${fine}>${pennants}</g>${top(down('#fbd2a0', '#d9955f'), stroke('M30 32H110M140 26H236', 3, colour.woodDark, 'opacity=".3"'))}`);

const hooks = (hue: string): string => many([46, 132, 218], (x) => `<g ${fine}>${stroke(`M${x} 18V30C${x} 44 ${x + 13} 42 ${x + 12} 32`, 6, hue)}</g>`);
const goldRail = paint(264, 48, `<g ${fine}>${bar(10, 12, 244, 12, 6, down('#fff3b8', colour.goldLight, colour.goldDark))}${oval(12, 18, 11, 11, colour.gold)}` +
  `${oval(252, 18, 11, 11, colour.gold)}</g>${hooks(colour.gold)}`);
const tealRail = paint(264, 48, `<g ${fine}>${bar(14, 12, 236, 12, 6, down('#a5ebe2', '#3fb3b5', '#1f7a88'))}${shape(star(16, 18, 16), '#3fb3b5')}${shape(star(248, 18, 16), '#3fb3b5')}</g>` +
  `${hooks('#2f98a2')}`);

const pegRail = paint(264, 50, `<g ${soft}>${shape('M14 6H84Q132 -6 180 6H250Q262 6 262 18V30Q262 42 250 42H14Q2 42 2 30V18Q2 6 14 6Z', down('#ffdcae', '#e2a166'))}</g>` +
  many(pegs, (x) => `<g ${fine}>${oval(132 + x, 32, 8, 8, lit('#ffc2ad', colour.coral, colour.coralDark))}</g>`));

const wire = (d: string): string => `<g ${fine}>${stroke(d, 6, '#c9c1d8')}</g>`;
const rackBack = paint(252, 112, wire('M8 108V20Q8 6 22 6H230Q244 6 244 20V108') + wire(range(9).map((index) => `M${34 + index * 23} 108V44Q${34 + index * 23} 30 ${34 + index * 23} 6`).join('')));
const rackFront = paint(252, 62, wire(range(7).map((index) => `M${30 + index * 32} 46V20Q${30 + index * 32} 8 ${46 + index * 32} 8`).slice(0, 6).join('') + 'M8 46V8H244V46') +
  `<g ${soft}>${bar(2, 38, 248, 22, 10, down('#a5ebe2', '#3fb3b5', '#2a8f9a'))}</g>`);

// ---- what hangs: the grip above

const paddle = paint(62, 178, `<g ${soft}>${shape('M25 8C25 0 37 0 37 8L39 92C52 98 60 112 60 134C60 160 50 176 31 176S2 160 2 134C2 112 10 98 23 92Z', down('#ffffff', '#ece6f2'))}</g>` +
  many([[20, 126], [42, 126], [31, 142], [20, 156], [42, 156]] as const, ([x, y]) => oval(x, y, 3.4, 3.4, '#c9c1d8')) + oval(31, 14, 3, 5, '#b9aecb'));
const scraper = paint(58, 178, `<g ${fine}>${bar(21, 2, 16, 100, 8, wood)}</g><g ${soft}>${shape('M8 98Q8 88 18 88H40Q50 88 50 98L56 160Q56 176 40 176H10Q2 176 3 166Z', coral)}</g>` +
  `${gloss(16, 128, 4, 22, { turn: 4 })}`);
const smaller = (picture: Picture): Picture => resize(picture, 0.8);

const middle = [48, 106] as const;
type Hues = readonly [light: string, middle: string, dark: string];

/** A pan of any outline, from above. */
function pan(outline: string, hues: Hues): Picture {
  const [x, y] = middle;
  return paint(96, 154,
    `<g ${fine}><path fill-rule="evenodd" d="M${x} 2C${x + 12} 2 ${x + 11} 12 ${x + 10} 22L${x +
      8} 76H${x - 8}L${x - 10} 22C${x - 11} 12 ${x - 12} 2 ${x} 2ZM${x} 8A5 5 0 1 0 ${x} 18A5 5 0 1 0 ${x} 8Z" fill="${hues[2]}"/></g>` +
      `<g ${soft}>${shape(outline, gradient([...hues], { to: [0.7, 1] }))}</g><g transform="translate(${x} ${y}) scale(.78) translate(${-x} ${-y})">${shape(outline, down('#4a4058', '#7a6e90'))}</g>` +
      gloss(32, 92, 5, 13, { turn: 34, opacity: 0.5 }));
}
const petals = blob(range(16).map((index): Point => {
  const angle = (index * Math.PI) / 8;
  const reach = index % 2 ? 35 : 46;
  return [middle[0] + Math.cos(angle) * reach, middle[1] + Math.sin(angle) * reach];
}));

// ---- what stands

const ears = (width: number, y: number, hue: string): string => `<g ${fine}>${bar(0, y, 26, 15, 7.5, hue)}${bar(width - 26, y, 26, 15, 7.5, hue)}</g>`;
const paw = (x: number, y: number, hue: string): string => oval(x, y + 5, 11, 9, hue) + many([[-13, -4], [-5, -11], [5, -11], [13, -4]] as const, ([dx, dy]) => oval(x + dx, y + dy, 4, 5, hue));
const whitePot = paint(156, 76, ears(156, 16, '#6fa8dc') + `<g ${soft}>${shape('M14 4H142L136 58Q134 74 118 74H38Q22 74 20 58Z', gradient(['#ffffff', '#f3f0f8', '#cfc8dc'], { to: [1, 0.5] }))}</g>` +
  `<g ${fine}>${bar(10, 0, 136, 10, 5, '#6fa8dc')}</g>${paw(78, 40, '#6fa8dc')}`);
const whiteLid = paint(142, 44, `<g ${fine}>${oval(71, 9, 13, 9, '#6fa8dc')}</g><g ${soft}>` +
  `${shape('M4 38C12 18 40 12 71 12S130 18 138 38Q138 42 132 42H10Q4 42 4 38Z', gradient(['#ffffff', '#f3f0f8', '#cfc8dc'], { to: [0.8, 1] }))}</g>`);
const stewPot = paint(136, 98, ears(136, 26, '#b93f45') + `<g ${soft}>${shape('M14 4H122V78Q122 96 104 96H32Q14 96 14 78Z', gradient(['#ffab96', '#f2675c', '#c9464c'], { to: [1, 0.4] }))}</g>` +
  `<g ${fine}>${bar(10, 0, 116, 10, 5, '#d94a4a')}</g>${gloss(30, 52, 5, 24, { turn: 0 })}`);
const stewLid = paint(124, 56, `<g ${fine}>${bar(50, 2, 24, 18, 6, '#fff3b8')}</g><g ${soft}>` +
  `${shape('M4 50C4 26 26 16 62 16S120 26 120 50Q120 54 114 54H10Q4 54 4 50Z', gradient(['#ffc2b0', '#f77d6e', '#d9504f'], { to: [0.8, 1] }))}</g>`);

/** On its edge in the rack. Out of the box it lies flat. */
const plate = paint(50, 106, `<g ${soft}>${oval(25, 53, 23, 51, '#fffdf8')}</g>${oval(25, 53, 18, 44, 'none', 'stroke="#7fc4ea" stroke-width="4"')}` +
  `${oval(26, 53, 12, 33, gradient(['#ead9cc', '#fffaf4'], { to: [1, 0.2] }))}`);
/** Upside down, so that it drips off. */
const bowl = paint(72, 50, `<g ${soft}>${bar(24, 2, 24, 12, 4, '#e6a13a')}` +
  `${shape('M2 46C2 24 18 9 30 9H42C54 9 70 24 70 46Q70 48 67 48H5Q2 48 2 46Z', gradient(['#ffe9a8', '#fbc45a', '#e6a13a'], { to: [1, 0.6] }))}</g>` +
  many(range(4), (index) => oval(15 + index * 14, 33, 4, 4, '#fffaf0', 'opacity=".9"')));

/** The cook of the house, as a die-cut sticker with a white rim. */
const hat = blob([[42, 62], [38, 44], [18, 34], [26, 10], [52, 12], [76, 0], [100, 12], [126, 10], [134, 34], [114, 44], [110, 62], [76, 56]]);
const cook = `${place(emoji('cat-face', 116), 18, 36)}<g ${fine}>${shape(hat, down('#ffffff', '#ece6f2'))}</g>${stroke('M58 24V42M76 18V40M94 24V42', 3, '#c9c1d8')}`;
const rim = '<filter id="rim" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB"><feMorphology in="SourceAlpha" operator="dilate" radius="6" result="wide"/>' +
  '<feFlood flood-color="#ffffff"/><feComposite in2="wide" operator="in" result="white"/><feMerge><feMergeNode in="white"/><feMergeNode in="SourceGraphic"/></feMerge></filter>';
const sticker = paint(172, 172, `${rim}<g filter="url(#rim)"><g transform="translate(10 10)">${cook}</g></g>`, 1.5);

export const fixtures: Pictures = { marbleTop, stoneTop, woodTop, goldRail, tealRail, pegRail, rackBack, rackFront };

export const things: Pictures = {
  sticker,
  paddle: smaller(paddle), turner: smaller(hanging['turner']!), scraper: smaller(scraper), ladle: smaller(hanging['ladle']!), whisk: smaller(hanging['whisk']!),
  roundPan: pan('M4 106A44 44 0 1 0 92 106A44 44 0 1 0 4 106Z', ['#ffc2ad', '#f2675c', '#c9464c']),
  squarePan: pan(rounded([[8, 66], [88, 66], [88, 148], [8, 148]], 0.2), ['#a5ebe2', '#3fb3b5', '#1f7a88']),
  catPan: pan('M10 60L32 68Q48 62 64 68L86 60Q94 76 92 106A44 44 0 1 1 4 106Q2 76 10 60Z', ['#fff0b0', '#fbc45a', '#dc8f2a']),
  heartPan: pan('M48 150C20 130 4 112 4 90C4 60 40 56 48 80C56 56 92 60 92 90C92 112 76 130 48 150Z', ['#ffd0dc', '#f58aa8', '#cf5a80']),
  flowerPan: pan(petals, ['#d3c4ff', '#9b7be6', '#6a4fc4']),
  ovalPan: pan('M14 106C14 76 28 62 48 62S82 76 82 106S68 152 48 152S14 136 14 106Z', ['#bfe9ff', '#5bb8f2', '#2b7fcb']),
  whitePot, whiteLid, stewPot, stewLid, plate, bowl,
};

const sauce = gradient(['#b5622e', '#8a3f1c'], { to: [1, 1] });
/** What was eaten. */
export const leftovers: Pictures = {
  plateLeft: paint(34, 84, `<g ${fine}>${shape(blob([[8, 12], [22, 8], [28, 26], [22, 40], [28, 62], [18, 76], [8, 66], [12, 46], [6, 30]]), sauce)}</g>${oval(18, 24, 5, 4, '#f7b733')}` +
    `${oval(17, 58, 4, 6, '#7fb35a')}`, 1.5),
  bowlLeft: paint(72, 40, inside('M4 38C4 20 16 6 30 4H42C56 6 68 20 68 38Z', `<g ${fine}>` +
    `${shape('M0 40V26Q10 10 18 26T34 22T50 24T72 28V40Z', sauce)}</g>`) + oval(24, 32, 4, 4, '#f7b733') + oval(52, 33, 4, 3, '#7fb35a'), 1.5),
};
