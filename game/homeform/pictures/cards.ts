import { emoji, place, type Pictures } from '../../../art/picture';
import { colour, down, glow, gradient, lit, paint, relief, softShadow } from '../../../art/style';
import { pawPrint, sparkle, ui } from '../../../art/ui';

const oval = (x: number, y: number, rx: number, ry: number, fill: string): string => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

/** Stands in for a level's photograph; white, for any tint. */
const paws = [[36, 34, 0.9, -20], [184, 30, 0.75, 18], [30, 118, 0.7, 14], [192, 112, 1, -16]].map(([x = 0, y = 0, size = 0, turn = 0]) => pawPrint(x, y, '#fff', size, turn)).join('');
const unseen =
  `<rect width="220" height="150" fill="${gradient(['#f7f7f7', '#e2e2e2'], { to: [1, 1] })}"/>${oval(110, 76, 100, 80, glow('#ffffff 0.95', '#ffffff 0'))}${paws}` +
  `<g ${relief({ depth: 3, light: '#ffffff', dark: '#b9aca1 0.8' })}>${pawPrint(110, 78, '#ffffff', 2.6)}</g>`;

/** What a group of levels is about: a few things on a coloured ground. */
function group(ground: readonly [string, string], things: readonly (readonly [name: string, x: number, y: number, size: number, turn?: number])[]): string {
  const drawn = things.map(([name, x, y, size, turn = 0]) => place(emoji(name, size, { turn }), x - size / 2, y - size / 2)).join('');
  return `<g ${softShadow({ y: 3, soft: 2, opacity: 0.2 })}><rect x="4" y="4" width="152" height="104" rx="24" fill="${down(...ground)}"/></g>` +
    `<g ${softShadow({ y: 3, soft: 2, opacity: 0.25 })}>${drawn}</g>`;
}

export const cards: Pictures = {
  card: ui.card!,
  'card-unseen': paint(220, 150, unseen),
  /** The card of what is to come. */
  'texture/levelSelect/imgIcon999': ui['coming-soon']!,
  'group-1': paint(160, 114, group(['#c9f0df', '#9bdcc4'], [['teddy-bear', 48, 50, 62, -8], ['basket', 98, 58, 76], ['yarn', 130, 84, 40, 10]])),
  'group-2': paint(160, 114, group(['#ffe2d6', '#ffc2ae'], [['sponge', 52, 62, 58, -12], ['soap', 104, 50, 62, 12], ['bubbles', 130, 88, 40]])),
  /** The trail below the cards: one paw for each. */
  'paw-lit': paint(52, 48, `<g ${relief({ depth: 2, light: '#ffffff 0.7', dark: '#b03a2a 0.3' })}>${pawPrint(26, 24, colour.coral, 1.25)}</g>`),
  'paw-unlit': paint(52, 48, `<g ${softShadow({ y: 2, soft: 1.5, opacity: 0.2 })}>${pawPrint(26, 24, '#fffdf8', 1.25)}</g>`),
  'new-mark': paint(44, 44, `<g ${softShadow({ y: 2, soft: 1.5 })}><circle cx="22" cy="21" r="16" fill="${colour.cream}"/></g>` +
    `<circle cx="22" cy="21" r="12.500" fill="${lit('#ffb0a0', '#f2463f')}"/><path d="${sparkle(22, 21, 8)}" fill="#fff"/>`),
};
