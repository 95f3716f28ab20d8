import type { Pictures } from '../../../../art/picture';
import { colour, down, glow, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const bowl = 'M70 44H690Q716 44 716 70V420Q716 446 690 446H70Q44 446 44 420V70Q44 44 70 44Z';
const ripple = (y: number, index: number): string => stroke(`M${90 + index * 46} ${y}q26 -12 52 0t52 0t52 0`, 5, '#ffffff', 'opacity=".5"');
/** A tub of water to wash in. */
const tub = paint(760, 500,
  `<g ${softShadow({ y: 9, soft: 8 })}><g ${relief({ depth: 7, light: '#ffffff 1', dark: '#a8642e 0.35' })}>${bar(10, 10, 740, 470, 60, down('#fffdf8', '#ffeeda'))}</g></g>` +
    inside(bowl, bar(40, 40, 680, 410, 0, gradient(['#8fd4ec', '#bfe9f7', '#9adcf0'], { to: [0.4, 1] })) +
      bar(40, 40, 680, 50, 0, down('#1f6f9a 0.35', '#1f6f9a 0')) + many([110, 210, 300, 390], ripple) +
      many(range(5), (index) => oval(110 + index * 135, 420 - (index % 2) * 340, 60, 30, glow('#ffffff 0.6', '#ffffff 0')))) +
    `<path d="${bowl}" fill="none" stroke="#ffffff" stroke-width="6" opacity=".8"/>`, 1);

/** Whoever washes up is not alone. */
const duck = paint(110, 104,
  `<g ${softShadow({ y: 4, soft: 3 })}><g ${relief({ depth: 4, dark: '#c2641c 0.4' })}>` +
  `${shape('M8 56C24 66 34 62 44 56H96C104 56 106 66 102 76C96 92 78 98 56 98C28 98 10 84 8 56Z', lit('#fff3a8', '#ffd23f', '#f0a01e'))}` +
  `<circle cx="74" cy="36" r="27" fill="${lit('#fff3a8', '#ffd23f', '#f0a01e')}"/></g><g ${relief({ depth: 2 })}>` +
  `${shape('M94 32Q110 32 110 40Q108 48 94 48Q88 40 94 32Z', colour.coral)}</g></g>${oval(82, 28, 4.5, 6, '#3a2a50')}${oval(80.5, 26, 1.8, 2.2, '#fff')}${gloss(60, 22, 6, 4)}`, 1.5);

const cloth = bar(12, 10, 346, 460, 26, '#fffaf0');
/** Clean parts dry on it. */
const mat = paint(370, 484,
  `<g ${softShadow({ y: 6, soft: 6 })}>${cloth}</g>` +
  `${inside('M38 10H332Q358 10 358 36V444Q358 470 332 470H38Q12 470 12 444V36Q12 10 38 10Z',
    many(range(13), (index) => bar(12, 24 + index * 36, 346, 12, 0, colour.coralLight, 'opacity=".35"')) +
    many(range(9), (index) => bar(26 + index * 38, 10, 12, 460, 0, colour.coralLight, 'opacity=".25"')))}`, 0.7);

export const roomPictures: Pictures = { tub, duck, mat };
