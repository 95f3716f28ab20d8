import { fires } from '../../../../art/kitchen';
import { dyed, place, resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { hotTowel, spreadTowel } from '../../../../art/props/hot-towel';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { sigh } from '../../../../art/sigh';
import { colour, down, glow, gradient, lit, paint, relief, softShadow } from '../../../../art/style';

const glass = relief({ depth: 5, light: '#ffffff 0.95', dark: '#2a7a88 0.4' });

/** A glass bell with a bead on top. */
const bell = 'M14 104C10 60 14 26 48 24C82 26 86 60 82 104C82 112 14 112 14 104Z';
const cup = paint(96, 120, `<g ${glass}>${shape(bell, gradient(['#d3f5fb 0.9', '#7fd0e0 0.75', '#3fa3b8 0.9'], { to: [1, 0.5] }))}${oval(48, 16, 12, 11, lit('#ffffff', '#9fdfe8', '#5fb4c4'))}</g>` +
  oval(48, 105, 34, 7, '#eafcff', 'opacity=".9"') + stroke('M26 88C23 62 26 44 38 36', 6, '#ffffff', 'opacity=".9"') + stroke('M72 90C73 76 72 64 69 56', 4, '#ffffff', 'opacity=".6"'));
const heat = paint(96, 120, shape(bell, down('#ff9a3c 0.15', '#ff8a3c 0.55', '#ffd04a 0.85')), 0.8);

/** On a back one looks at it from above. */
const cupOn = paint(128, 128, `<g ${softShadow({ y: 7, soft: 6 })}><g ${glass}><circle cx="64" cy="62" r="53" fill="` +
  `${glow('#e6fbff 0.1', '#c4eef5 0.3', '#8fd2e0 0.75')}" stroke="#d3f5fb" stroke-width="8"/></g></g>` +
  `<g ${glass}>${oval(64, 58, 15, 15, lit('#ffffff', '#b5e8f0 0.95', '#6fbccb'))}</g>` + stroke('M26 50C32 34 42 26 54 22', 7, '#ffffff', 'opacity=".95"') +
    stroke('M98 82C92 92 84 98 74 101', 5, '#ffffff', 'opacity=".7"'));
const warmth = paint(128, 128, oval(64, 62, 50, 50, glow('#ffd04a 0.5', '#ff8a3c 0.75', '#ff7a3c 0.3')), 0.5);

const burner = paint(132, 128, `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#4a2a6a 0.35' })}>` +
  `${shape('M40 46H92C118 58 128 84 122 104C118 122 104 124 66 124C28 124 14 122 10 104C4 84 14 58 40 46Z', down('#f3ecff 0.9', '#cdb8f2 0.9'))}</g>` +
  `${shape('M14 84C40 76 92 92 118 84C124 108 112 118 66 118C20 118 8 108 14 84Z', down('#a98ae8', '#7a5cc4'))}${stroke('M28 66C20 76 18 88 20 98', 6, '#ffffff', 'opacity=".8"')}` +
  `<g ${relief({ depth: 3 })}>${bar(40, 30, 52, 20, 7, gradient(['#ffe6a0', '#f2b53a', '#c9862a'], { to: [1, 0] }))}${bar(57, 10, 18, 24, 6, '#fff3e0')}</g>`);

const box = paint(450, 300, `<g ${softShadow({ y: 8, soft: 8 })}><g ${relief({ depth: 8, light: '#ffffff 0.6', dark: '#6a3a1e 0.35' })}>` +
  `${bar(6, 6, 438, 280, 38, down('#f2c48e', '#dca066'))}</g></g>` +
  bar(26, 24, 398, 240, 26, down('#fff3dc', '#ffe9c8')) + many(range(6), (index) => oval(200 + (index % 3) * 88, 128 + Math.floor(index / 3) * 116, 40, 10, '#e0b486', 'opacity=".55"')) +
    oval(86, 226, 62, 13, '#e0b486', 'opacity=".55"'));

const clock = paint(250, 250, `<g ${softShadow({ y: 8, soft: 9 })}><g ${relief({ depth: 8 })}>${oval(125, 120, 112, 112, lit('#ffb59c', colour.coral, colour.coralDark))}</g></g>` +
  `${oval(125, 120, 90, 90, '#fffaf0')}` +
  many(range(12), (index) => `<rect x="121" y="38" width="8" height="${index % 3 ? 12 : 22}" rx="4" fill="#b98a66" transform="rotate(${index * 30} 125 120)"/>`), 1.2);
const hand = (width: number, length: number, hue: string) => paint(width, length, bar(0, 0, width, length, width / 2, hue));

/** A ball of wool spreads the oil. */
const tweezers = art('tweezersShut', 0.8);
const holdsWool = paint(150, 150, place(tweezers, 6, 6) + `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#8a7aa0 0.4' })}>` +
  `${many([[20, 18, 13], [34, 20, 13], [18, 32, 13], [31, 33, 14], [26, 25, 13]],
  ([x, y, r]) => oval(x!, y!, r!, r!, '#ffffff'))}</g>`);

export const toolPictures: Pictures = {
  cup, heat, cupOn, warmth, burner, box, clock, spread: spreadTowel,
  flame: fires['flame']!,
  seconds: hand(6, 84, colour.coral), minutes: hand(9, 68, '#7a4a2a'), hours: hand(11, 48, '#7a4a2a'),
  sigh,
  毛巾: resize(hotTowel, 0.74),
  手套: dyed(art('gloves', 0.8), 255),
  软膏: art('tube', 0.76),
  棉签: art('swab', 0.8),
  喷壶: art('sprayBottle', 0.66),
  精油: art('dropper', 0.8),
  镊子: holdsWool,
  手套1: dyed(art('gloves', 0.9), 45),
};
