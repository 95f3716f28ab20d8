import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { hand as handOf, outlines } from '../../../../art/people';
import { digitPath, softSpot, type Digit } from '../../../../art/body/limb';
import { fillOf, skinOf, volumeOf } from '../../../../art/face/look';
import { down, glow, inside, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { fingers as near, hand as size, nearNails } from '../places';

const skin = { skin: 'warm' } as const;
const [width, height] = size;
const bare = { ...handOf(skin, false), density: 1.8 };

/** Above the cuff: nothing of what follows lies on the sleeve. */
const onSkin = (picture: Picture, density = 0.5): Picture => paint(width, height, inside(`M0 0H${width}V596H0Z`, place(picture, 0, 0)), density);

/** Skin that has seen too much soap: ashen, and lined like old leather. */
const dry = onSkin(over(bare, { kind: 'haze', covers: 0.3, colour: '#b9a596' }, { kind: 'scratches', covers: 0.24, colour: '#c08a72', size: 0.5, seed: 5 }));
const dirt = onSkin(over(bare, { kind: 'mud', covers: 0.3, seed: 12 }, { kind: 'splashes', covers: 0.1, colour: '#4f9fd8', seed: 4 },
  { kind: 'splashes', covers: 0.08, colour: '#f2b53a', seed: 9 }), 0.7);

/** It hurts, and it shows. */
const sore = paint(84, 76, oval(42, 38, 41, 37, glow('#f4605c 0.9', '#fb7d74 0.6', '#ff9d8a 0')) + `<g ${relief({ depth: 3, light: '#ffd0c4 0.8', dark: '#9a2a30 0.4' })}>` +
  `${oval(42, 38, 22, 19, lit('#ff9a8c', '#ee5f60', '#d0474f'))}</g>` +
  stroke('M31 30L37 33M53 30L47 33', 3, '#6a1c26') + oval(35, 38, 2.6, 3.4, '#5a1420') + oval(49, 38, 2.6, 3.4, '#5a1420') + stroke('M36 48Q42 43 48 48', 3, '#6a1c26') + oval(54, 43, 2.6, 4,
    '#bfe9ff'));
const cream = paint(72, 66, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#c99a7a 0.4' })}>` +
  `${shape('M36 6C50 4 66 16 66 32C68 50 52 60 36 60C18 62 4 50 6 32C6 16 22 6 36 6Z', '#fffaf0')}` +
    `${shape('M36 16C46 16 54 24 54 32C54 42 44 48 36 48C26 48 18 42 18 32C20 26 28 24 34 26C30 22 30 16 36 16Z', '#ffffff')}</g>`);

// ---- from near

const [w, h] = near;
/** The place of its nail gives away how each finger lies: it comes up from below, out of the towel. */
const digits: readonly Digit[] = nearNails.map(({ at: [x, y], size: wide, angle }) => {
  const radius = 64 * wide;
  const turn = (angle * Math.PI) / 180;
  const to = [w / 2 + x + Math.sin(turn) * 14, h / 2 - y + 16] as const;
  return { from: [to[0] + Math.sin(turn) * 420, to[1] + 420], to, radius };
});
const { blush, rim } = skinOf(skin);
const fingers = paint(w, h, many(digits, (digit) => {
  const d = digitPath(digit);
  const [x, y] = digit.to;
  return `<g ${volumeOf(skin, 9)}>${shape(d, fillOf(skin))}</g>` + inside(d, softSpot(x, y + 4, 80, 86, blush, 0.34) + softSpot(x - 26, y + 110, 26, 90, rim.split(' ')[0]!, 0.6));
}), 1.2);

const towel = paint(900, 190, `<g ${relief({ depth: 10, light: '#ffffff 0.8', dark: '#2a6a78 0.3' })}>` +
  `${shape('M20 60C20 22 60 20 110 24C360 10 560 34 790 22C850 20 882 30 880 70V186H20Z', down('#c9f0ec', '#8fd6d2', '#6cc0c0'))}</g>` +
  many([44, 62], (y) => stroke(`M24 ${y + 12}C300 ${y} 560 ${y + 20} 878 ${y + 8}`, 8, '#ffffff', 'opacity=".6"')), 1);

// ---- the mask

const glove = paint(width, height, `<g ${relief({ depth: 9, light: '#ffffff 0.8', dark: '#8a4a7a 0.35' })}><path d="` +
  `${outlines.hand}" fill="#ffd3e2" stroke="#ffd3e2" stroke-width="26" stroke-linejoin="round"/></g>` +
  inside(outlines.hand, many(range(6), (row) => many(range(5), (column) => oval(70 + column * 76 + (row % 2) * 38, 60 + row * 84, 8, 8, '#ffffff', 'opacity=".55"')))) +
  `<g fill="#f78fb0">${oval(232, 424, 46, 38, '#f78fb0')}${many([[178, 372], [212, 344], [254, 344], [288, 372]], ([x, y]) => oval(x!, y!, 16, 20, '#f78fb0'))}</g>` +
  `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#8a4a7a 0.3' })}>${many(range(7), (index) => oval(128 + index * 35, 560, 24, 26, '#fff3f8'))}</g>`, 0.9);

const sleeve = paint(236, 420, `<g ${relief({ depth: 8, light: '#ffffff 0.5', dark: '#1f4a50 0.3' })}>${bar(4, -40, 228, 500, 30, down('#5fc0c2', '#45adb0'))}</g>` +
  many(range(3), (index) => stroke(`M${30 + index * 70} 60Q${60 + index * 60} 150 ${40 + index * 66} 300`, 6, '#2f8a90', 'opacity=".3"')), 1);

export const handPictures: Pictures = {
  hand: bare, dry, dirt, sore, cream, fingers, towel, glove, sleeve,
  spray: onSkin(coat(bare, 'spray', { size: 0.8 })),
  balm: onSkin(coat(bare, 'cream', { size: 0.7 })),
};
