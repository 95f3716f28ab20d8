import { draw, emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { gradient, paint, relief } from '../../../../art/style';
import { bar, many, oval, range } from '../../../../art/shapes';
import { places } from '../../../gameform/storage/thing-pictures';

const SIZE = 112;

/** A pair, the second one behind the first. */
const pair = (one: Picture): Picture => draw(one.width + 18, one.height + 12, place(one, 18, 0) + place(one, 0, 12));

export const luggagePictures: Pictures = {
  shirt: emoji('t-shirt', SIZE),
  jeans: emoji('jeans', SIZE),
  swimsuit: emoji('one-piece-swimsuit', SIZE),
  shoes: pair(emoji('running-shoe', SIZE - 18)),
  headphones: emoji('headphone', SIZE - 4),
  camera: emoji('camera', SIZE - 4),
  hat: emoji('womans-hat', SIZE + 6),
  teddy: emoji('teddy-bear', SIZE + 2),
  sunglasses: emoji('sunglasses', SIZE - 10),
};

/** A card with a sign of its own: they are told apart by that, not by colour alone. */
const card = (hue: readonly [string, string], sign: string): Picture => paint(104, 66,
  `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#5a2a4a 0.35' })}>${bar(2, 2, 100, 62, 10, gradient([...hue], { to: [1, 1] }))}</g>` +
  `${place(emoji(sign, 36), 8, 15)}${many(range(3), (index) => bar(54, 18 + index * 12, index === 2 ? 24 : 38, 6, 3, '#ffffff', 'opacity=".8"'))}`);

const cards = [
  { name: 'card1', hue: ['#8fd4ff', '#3f8fd6'], sign: 'airplane' },
  { name: 'card2', hue: ['#ffb3a0', '#ee6a5f'], sign: 'red-heart' },
  { name: 'card3', hue: ['#9be8c0', '#35a878'], sign: 'paw-prints' },
  { name: 'card4', hue: ['#ffe08a', '#f0a030'], sign: 'star' },
] as const;

export const smallPictures: Pictures = {
  lipstick: emoji('lipstick', 66),
  polish: emoji('nail-polish', 66),
  lotion: emoji('lotion-bottle', 68),
  brush: art('brushBig', 0.37),
  comb: art('comb', 0.37),
  mascara: art('mascara', 0.39),
  ...Object.fromEntries(cards.map(({ name, hue, sign }) => [name, card(hue, sign)])),
};

/** Empty pockets have the colours of their cards: each takes only its own. */
export const pockets: Pictures = Object.assign({}, ...cards.map(({ name, hue: [, dark] }) => places({ [name]: smallPictures[name]! }, [dark, '#4a1f0c'])));

const no = paint(46, 46, `<circle cx="23" cy="23" r="17" fill="#ffffff" stroke="#e2404a" stroke-width="7"/>` +
  `<path d="M12 12L34 34" stroke="#e2404a" stroke-width="7"/>${oval(16, 12, 4, 2, '#ffffff', 'opacity=".6"')}`);

export const forbidden: Pictures = {
  knife: emoji('kitchen-knife', 100),
  firecracker: emoji('firecracker', 104),
  axe: emoji('axe', 100),
  forbidden: no,
};
