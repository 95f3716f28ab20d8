import type { Pictures } from '../../../../art/picture';
import { across, blob, colour, down, glow, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { cold, fridge, frozen } from '../sizes';

const [width, height] = fridge;
const steel = lit('#ffffff', '#f3eef6', '#b9aecb');
const enamel = relief({ depth: 5, light: '#ffffff 0.8', dark: '#1f6f66 0.35' });
const mint = down('#b9ece4', '#86d3cc');
const ice = down('#e3f4fb', '#f8fdff');

/** From the upper left of the fridge's picture. */
const hollowAt = ({ at: [x, y], size: [w, h] }: typeof cold | typeof frozen) => ({ left: width / 2 + x - w / 2, top: height / 2 - y - h / 2, w, h });

const box = (left: number, top: number, w: number, h: number, r: number): string =>
  `M${left + r} ${top}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - w}q${-r} 0 ${-r} ${-r}v${2 * r - h}q0 ${-r} ${r} ${-r}Z`;

/** The outline of both hollows: what sticks to the walls lies in there. */
export const hollows = [cold, frozen].map((hollow) => {
  const { left, top, w, h } = hollowAt(hollow);
  return box(left, top, w, h, 20);
}).join('');

function hollow(place: typeof cold | typeof frozen, fill: string, inner: string): string {
  const { left, top, w, h } = hollowAt(place);
  const shade = bar(left, top, w, 46, 20, down('#2f7fb0 0.32', '#2f7fb0 0')) + bar(left, top, 26, h, 20, across('#2f7fb0 0.2', '#2f7fb0 0')) +
    bar(left + w - 26, top, 26, h, 20, across('#2f7fb0 0', '#2f7fb0 0.2'));
  return inside(box(left, top, w, h, 20), bar(left, top, w, h, 0, fill) + `<g transform="translate(${left} ${top})">${inner}</g>` + shade);
}

const lamp = oval(196, 8, 250, 150, glow('#fff6c9 0.95', '#fff6c9 0')) + bar(136, 10, 120, 14, 7, '#ffffff');
const pillar = bar(192, 30, 8, 380, 4, down('#cfe9f5', '#ffffff'));
const fins = many(range(9), (index) => bar(22 + index * 40, 18, 28, 8, 4, '#9ccbe4', 'opacity=".7"'));

const body = paint(width, height,
  `<g ${softShadow({ y: 7, soft: 6 })}>${bar(46, 586, 54, 20, 6, '#5d8f93')}${bar(340, 586, 54, 20, 6, '#5d8f93')}<g ${enamel}>${bar(6, 4, width - 12, 592, 40, down('#a6e2da', '#66bebb'))}</g></g>` +
    hollow(cold, ice, lamp + pillar) + hollow(frozen, down('#cde6f6', '#e6f5fc'), fins), 1.5);

/** Closed doors hang at their left edge, the others are the same ones turned over. */
const handle = (x: number, y: number, length: number): string => `<g ${softShadow({ y: 3, soft: 3 })}>${bar(x, y, 15, length, 7.5, steel)}</g>`;
const closed = (h: number, grip: readonly [number, number]) =>
  paint(220, h, `<g ${enamel}>${bar(3, 3, 214, h - 6, 34, mint)}</g>${gloss(24, h * 0.34, 6, h * 0.2, { turn: 0, opacity: 0.55 })}${handle(190, ...grip)}`, 1.5);

/** An open door, seen from inside: it comes towards the player, so its far edge is longer. */
function open(h: number, inner: string) {
  const flare = 14;
  const leaf = (inset: number): string =>
    `M${inset} ${flare + inset}L${140 - inset} ${inset + 2}Q${148 - inset} ${inset} ${148 - inset} ${inset + 14}V${h - inset - 14}` +
    `Q${148 - inset} ${h - inset} ${140 - inset} ${h - inset - 2}L${inset} ${h - flare - inset}Z`;
  return paint(150, h, `<g ${softShadow({ y: 5, soft: 5 })}><g ${enamel}>${shape(leaf(1), down('#a6e2da', '#6fc4c0'))}</g></g>` +
    `${inside(leaf(13), bar(0, 0, 150, h, 0, ice) + bar(0, 0, 40, h, 0, across('#2f7fb0 0.25', '#2f7fb0 0')) + inner)}`, 1.5);
}
/** A rail that keeps bottles from falling. */
const pocket = (y: number): string => `<g ${relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#2f7fb0 0.35' })}>` +
  `${shape(`M16 ${y}L132 ${y - 4}V${y + 44}L16 ${y + 38}Z`, gradient(['#ffffff 0.75', '#b9e2f2 0.95']))}</g>${stroke(`M16 ${y}L132 ${y - 4}`, 7, '#ffffff')}`;

const bottle = (x: number, y: number, hue: string, cap: string): string =>
  `<g ${relief({ depth: 2.5 })}>${shape(`M${x - 9} ${y - 66}H${x + 9}V${y - 46}Q${x + 18} ${y - 38} ${x + 18} ${y - 26}V${y + 12}H${x - 18}` +
    `V${y - 26}Q${x - 18} ${y - 38} ${x - 9} ${y - 46}Z`, hue)}${bar(x - 11, y - 74, 22, 14, 4, cap)}</g>`;

/** Held by magnets: a shopping list, a heart and a fish. */
const notes = paint(130, 170,
  `<g ${softShadow({ y: 3, soft: 3 })}><g transform="rotate(-5 60 70)">${shape('M16 18H104V112L92 124H16Z', '#fffaf0')}` +
  `${shape('M104 112H92V124Z', '#ead9c2')}${stroke('M30 48H88M30 64H80M30 80H86M30 96H64', 5, '#d9b79c')}</g></g>` +
    `<g ${relief({ depth: 2.5 })}>${oval(58, 22, 11, 11, lit('#ffb59c', colour.coral, colour.coralDark))}` +
    `${shape(blob([[64, 146], [82, 134], [100, 138], [116, 130], [112, 146], [118, 160], [100, 154], [82, 158]]),
      lit('#fff3b8', colour.goldLight, colour.goldDark))}</g>${oval(78, 143, 3, 3, '#7a4a2a')}`, 1.4);

const paw = (x: number, y: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${oval(0, 5, 11, 9, '#8a5a36')}${many([[-13, -5], [-5, -13], [5, -13], [13, -5]], ([dx, dy]) => oval(dx!, dy!, 4.4, 5.6, '#8a5a36'))}</g>`;
/** Somebody knows the way up. */
const pawPrints = paint(110, 250, `<g opacity=".62">${paw(32, 226, 8)}${paw(72, 178, 14)}${paw(30, 130, 2)}${paw(76, 84, 12)}${paw(42, 34, -6)}</g>`, 1);

export const fridgePictures: Pictures = {
  body,
  doorTall: closed(398, [250, 112]),
  doorLow: closed(196, [26, 80]),
  doorTallOpen: open(420, bottle(52, 96, '#ffd27a', '#f2675c') + bottle(98, 94, '#9fd8a4', '#fff7ea') + pocket(100) + pocket(356)),
  doorLowOpen: open(214, pocket(150)),
  notes,
  pawPrints,
};
