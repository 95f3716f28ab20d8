import { cut, facePictures, hairPictures, onSkin, type Person } from '../../../../art/face';
import { builds, garments } from '../../../../art/face/clothes';
import { closedLashes, ink, lashStrip } from '../../../../art/face/eyes';
import { styles } from '../../../../art/face/hair';
import { headbands } from '../../../../art/face/headbands';
import { outline } from '../../../../art/face/head';
import { closedShadow, light, lips, lipstickOn, patch, wetSkin } from '../../../../art/face/make-up';
import { hairColours, lock } from '../../../../art/face/strands';
import type { Pictures } from '../../../../art/picture';
import { blur, cropped, down, glow, relief } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** When nobody claps any more: short hair, freckles, and a long day. */
const singer: Person = { skin: 'fair', shape: 'oval', hair: 'bob', hairColour: 'black', eyes: 'brown', lips: 'bare', lashes: 'short', wears: ['tee', '#ffffff', '#d9e6f2', '#b4cbe0'] };
const black = hairColours.black;

// ---- her own

const freckles = many([[-70, 74, 4], [-88, 86, 3.5], [-108, 76, 4], [-54, 90, 3], [-126, 90, 3], [66, 78, 4], [86, 88, 3.5], [104, 76, 4], [52, 92, 3], [124, 88, 3], [-16, 56, 3], [14, 62, 3]],
  ([x, y, r]) => oval(x!, y!, r!, r!, '#c9775a', 'opacity=".5"')) + oval(66, 128, 5, 5, '#6a3a2c');
const tired = both(`<g ${blur(3)}>${shape('M-148 64C-128 84 -70 84 -50 66C-70 76 -124 76 -148 64Z', '#a86a8a', 'opacity=".55"')}</g>`);
const ownBrow = 'M-162 -82C-146 -106 -104 -114 -60 -100C-52 -97 -52 -87 -60 -87C-96 -98 -136 -98 -162 -82Z';

// ---- painted on

const willow = 'M-182 -112C-162 -136 -108 -140 -54 -106C-46 -100 -50 -92 -60 -95C-104 -118 -146 -120 -182 -112Z';
const wing = 'M-160 22C-176 14 -190 -6 -200 -40C-186 -24 -170 -16 -152 -14C-156 0 -154 12 -148 26Z';
const corner = oval(-150, -10, 62, 60, glow('#e8204e 0.85', '#f0406a 0.55', '#f0406a 0'));
const paint = both(patch(-112, 10, 104, 116, '#ff4f7c', 1) + patch(-124, 70, 80, 70, '#ff6a90', 0.8));
const face = shape(outline(singer), '#fffaf8', 'opacity=".94"') + paint + light(0, -120, 44, 60, 0.9) + light(0, 40, 16, 60, 0.9) + light(0, 206, 44, 18, 0.8);
const brows = both(corner + shape(willow, '#1c1218') + shape(wing, ink));
const shut = both(closedShadow(['#ffc4d0', '#ff7f9c', '#e8305a']) + stroke('M-158 20C-132 56 -66 56 -38 24', 13, ink) + stroke('M-150 26C-170 18 -186 4 -198 -24', 9, ink));

// ---- hair that isn't hers

const curl = ([x, y, turn]: readonly number[]): string => `<g transform="translate(${x} ${y}) rotate(${turn})"><g ${relief({ depth: 4, light: `${black[3]} 0.55`, dark: '#0c0610 0.6' })}>` +
  `${shape('M-30 -34C-38 6 -26 34 0 34C26 34 38 6 30 -34Z', black[1])}</g>${stroke('M-16 4C-12 20 10 20 12 4', 4, black[3], 'opacity=".6"')}</g>`;
const strips = both(lock([[-164, -150], [-204, -84], [-212, 10], [-196, 110], [-150, 176]], [34, 54, 54, 44, 12], black, 5)) +
  many(range(7), (index) => {
    const angle = ((index - 3) * 17.5 * Math.PI) / 180;
    return curl([Math.round(Math.sin(angle) * 182), Math.round(-66 - Math.cos(angle) * 118), (index - 3) * 15]);
  });
const wig = styles.long.front(black);

// ---- costume: a collar like clouds

const cloud = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})"><g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#4a2030 0.35' })}>` +
  `${shape('M-52 -40C-74 0 -56 40 -28 40C-20 62 20 62 28 40C56 40 74 0 52 -40Z', '#ffd97a')}</g>` +
    `${shape('M-42 -38C-60 0 -46 28 -22 30C-14 48 14 48 22 30C46 28 60 0 42 -38Z', down('#ff9fb4', '#e8507a'))}` +
  `${many(range(5), (index) => `<g transform="rotate(${index * 72})">${oval(0, -10, 7, 9, '#fff0f2')}</g>`)}${oval(0, 0, 5, 5, '#ffd24a')}${stroke('M-24 44V74M0 60V92M24 44V74', 3, '#e8b45a')}` +
  `${many([[-24, 80], [0, 98], [24, 80]], ([cx, cy]) => oval(cx!, cy!, 6, 9, '#5ac4d0'))}</g>`;
const costume = garments.robe(builds.slim, ['#9fe2dc', '#4fb0b4', '#fff0cf']) + both(cloud(-208, 372, 30) + cloud(-112, 358, 14)) + cloud(0, 384, 0);

export const people: Pictures = {
  ...facePictures(singer),
  wigBack: hairPictures({ ...singer, hair: 'long' })['hairBack']!,
  wig: cut('hairFront', wig, 0.8),
  strips: cut('hairFront', strips, 0.9),
  pinned: cut('hairFront', styles.tied.front(black), 1),
  headband: cut('headband', headbands.rosyCat, 1.5),
  details: cut('skin', onSkin(singer, freckles + tired + both(shape(ownBrow, '#4a3440'))), 1),
  paint: cut('skin', onSkin(singer, face), 0.8),
  gleam: wetSkin(singer),
  eyePaint: cropped([-212, -160, 424, 232], brows, 1.5),
  shutPaint: cropped([-212, -160, 424, 232], brows + shut, 1.5),
  liner: cut('lashes', lashStrip(true) + shape(wing, ink)),
  lash: cropped([-190, 4, 160, 84], `${closedLashes('long')}${closedLashes('short')}`),
  lipsBare: lips('#ee8a86', down('#f39c92', '#fbb8a8'), '#b8685c', 0.3),
  lipsRed: lipstickOn('red'),
  costume: cut('body', costume, 0.8),
};
