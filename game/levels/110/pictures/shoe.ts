import { dice } from '../../../../art/dice';
import { place, silhouette, type Picture, type Pictures } from '../../../../art/picture';
import { down, gloss, gradient, inside, lit, paint, relief, star, through } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { grades, over } from '../../../../art/dirt';
import { coat } from '../../../../art/coats';
import { pawPrint } from '../../../../art/ui';
import { size } from '../sizes';

const [width, height] = size;

const upper = 'M58 338C30 268 66 168 70 74C120 92 190 88 252 62C262 132 302 182 362 208C420 232 500 236 534 282C550 304 554 322 554 338Z';
const cap = 'M446 340C436 288 462 238 508 252C548 266 560 312 558 340Z';
const sole = 'M40 330Q300 318 560 322C578 326 582 362 562 384Q548 396 500 396H84Q48 396 38 380C28 362 28 334 40 330Z';
const tongue = 'M214 84C216 40 232 18 268 18C304 20 316 48 314 84C314 130 344 168 392 210L300 214Z';

interface Cloth {
  canvas: string;
  trim: string;
  rubber: string;
  lace: string;
  thread: string;
  more?: string;
}

/** Where the laces go through, from the top, and how they lie there. */
const eyes = range(6).map((index): readonly [number, number, number] => {
  const part = index / 5;
  return [256 + 132 * part ** 1.25, 92 + 122 * part ** 0.8, -62 + 34 * part];
});

const shoe = ({ canvas, trim, rubber, lace, thread, more = '' }: Cloth): string => {
  const cloth = relief({ depth: 7, light: '#ffffff 0.55', dark: '#6a2a4a 0.3' });
  const gum = relief({ depth: 5, light: '#ffffff 0.9', dark: '#8a6a5a 0.35' });
  const laces = many(eyes, ([x, y, turn], index) => `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})" ${relief({ depth: 3, dark: '#7a5a6a 0.4' })}>` +
    `${bar(-8, -8, 56 - index * 3, 16, 8, lace)}</g>`);
  const loop = (d: string): string => `<g ${relief({ depth: 3, dark: '#7a5a6a 0.4' })}>${stroke(d, 10, lace)}</g>`;
  const bow = loop('M262 78C214 70 206 112 262 86') + loop('M266 80C306 40 336 66 272 88') + loop('M262 86Q236 112 242 138') + loop('M268 88Q296 98 300 122');
  return oval(162, 76, 94, 20, '#5a3a4a') + `<g ${cloth}>${shape(tongue, trim)}</g><g ${cloth}>${shape(upper, canvas)}</g>${inside(upper, more)}` +
    `<path d="M82 92C128 104 196 100 240 84M76 120C70 200 56 260 76 326M252 96C270 160 318 208 372 226C410 240 440 246 452 250" fill="none" stroke="` +
      `${thread}" stroke-width="3.5" stroke-dasharray="9 7" stroke-linecap="round" opacity=".8"/>` +
    `${inside(upper, `<g ${relief({ depth: 3 })}>${shape('M40 250Q88 240 104 262Q112 300 104 340H40Z', trim)}</g>`)}` +
    `<g ${relief({ depth: 4 })}>${oval(176, 204, 50, 50, '#fffaf0')}</g>${oval(176, 204, 41, 41, 'none', `stroke="${trim}" stroke-width="5"`)}${pawPrint(176, 206, trim, 1.15)}` +
    `<g ${gum}>${shape(cap, rubber)}</g>${laces}${bow}<g ${gum}>${shape(sole, rubber)}</g>` +
    `${stroke('M44 352Q300 340 564 346', 7, trim, 'opacity=".9"')}${many(range(24), (index) => bar(60 + index * 21, 374, 10, 12, 4, '#b9a9a0', 'opacity=".45"'))}`;
};

const roll = dice(11);
const drops = range(34).map(() => [roll(40, 540), roll(90, 380)] as const);

const white: Cloth = { canvas: lit('#ffffff', '#faf1e6', '#e6d8cc'), trim: '#cfd8da', rubber: down('#ffffff', '#f0e8e0'), lace: '#f4efe9', thread: '#c9bdb4' };
const stars = many([[120, 150, 13], [250, 170, 11], [110, 232, 9], [262, 262, 14], [330, 250, 10], [190, 290, 11], [392, 290, 12], [332, 310, 8], [160, 116, 8], [420, 256, 8]] as const, ([x,
  y, r]) => shape(star(x, y, r), '#ffffff', 'opacity=".92"'));
const dyed: Cloth = {
  canvas: gradient(['#7a6be0', '#c963cf', '#ff6f91', '#ff9a52', '#ffd04f'], { from: [0, 0.2], to: [1, 0.75] }),
  trim: '#2fb3b0', rubber: down('#ffffff', '#f3ece6'), lace: '#ffffff', thread: '#fff3d0', more: stars,
};

const clean = paint(width, height, shoe(white), 1.2);
const coloured = paint(width, height, shoe(dyed) + gloss(110, 176, 12, 44, { turn: 8, opacity: 0.5 }) + gloss(506, 276, 22, 10, { turn: 18, opacity: 0.8 }), 1.3);
const shadow: Picture = silhouette(clean, '#ffffff', 1);
const onShoe = (markup: string, density: number): Picture => paint(width, height, through(place(shadow, 0, 0), markup), density);

/** The toe, the laces and the paw: one sees what it is. */
const spares = [[500, 290, 60, 50], [176, 204, 60, 60], [320, 160, 60, 60]] as const;
const [muddy, stained] = grades(clean, [1, 0.55], { kind: 'mud', covers: 0.4, spares, seed: 4 }, { kind: 'crumbs', covers: 0.15 });

export const shoePictures: Pictures = {
  clean,
  coloured,
  muddy: muddy!,
  stained: stained!,
  grey: over(clean, { kind: 'haze', covers: 0.3, colour: '#b8a27e' }),
  lather: coat(clean, 'foam'),
  wet: onShoe(`<rect width="${width}" height="${height}" fill="#3f8fae" opacity=".34"/>` +
    many(drops, ([x, y]) => gloss(x, y, 5, 9, { turn: 0, opacity: 0.85 })), 0.7),
};
