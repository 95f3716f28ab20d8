import { nearNails, paintedNail } from '../../../../art/body/near-nails';
import { dice } from '../../../../art/dice';
import { over } from '../../../../art/dirt';
import { coat } from '../../../../art/coats';
import { foot as footOf, outlines } from '../../../../art/people';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blob, down, glow, inside, lit, paint, relief, softShadow, through } from '../../../../art/style';
import { FOOT } from '../places';

const [width, height] = FOOT;
const look = { skin: 'warm' } as const;
const bare = { ...footOf(look, false), density: 1.5 };

/** As far down as everybody sees it: there it runs out. */
const seen = `<rect width="${width}" height="556" fill="${down('#ffffff', '#ffffff', '#ffffff', '#ffffff', '#ffffff', '#000000')}"/>`;
const onSkin = (markup: string, density = 0.7): Picture => paint(width, height, through(seen, markup), density);
/** One sees at once whose toes they are, and the ankle is clean. */
const spares = [[94, 80, 70, 70], [220, 90, 110, 60], [340, 150, 60, 70], [225, 640, 260, 120]] as const;
const mud = onSkin(place(over(bare, { kind: 'mud', covers: 0.24, seed: 4, spares }, { kind: 'crumbs', covers: 0.05, seed: 2 }), 0, 0) + place(emoji('four-leaf-clover', 56, { turn: 30 }), 260, 300) +
  place(emoji('four-leaf-clover', 44, { turn: -50 }), 120, 400));
const stains = onSkin(place(over(bare, { kind: 'splashes', covers: 0.1, colour: '#7fb04a', seed: 6, spares }), 0, 0));
const wet = onSkin(`<g opacity=".35">${place(coat(bare, 'spray', { size: 0.7 }), 0, 0)}</g>`, 0.5);

// ---- what grows where nobody wants it

const roll = dice(5);
const curl = (x: number, y: number, long: number): string => {
  const bend = roll(-14, 14);
  return `M${x.toFixed(0)} ${y.toFixed(0)}c${bend.toFixed(0)} ${(-long * 0.3).toFixed(0)} ${(bend * 1.6).toFixed(0)} ${(-long * 0.6).toFixed(0)} ${(bend * 0.3).toFixed(0)} ${(-long).toFixed(0)}`;
};
/** On the instep, and a tuft on each toe. */
const tufts = [[96, 150, 26, 16, 12], [204, 142, 18, 12, 7], [280, 158, 15, 11, 6], [342, 186, 14, 10, 5], [206, 300, 90, 70, 58]] as const;
const hairs = many(tufts, ([x, y, across, up, count]) => many(range(count), () => curl(x + roll(-across, across), y + roll(-up, up), roll(22, 38))));
const hair = onSkin(stroke(hairs, 4.6, '#5b3627') + stroke(hairs, 1.6, '#a8704c'), 1.1);

const rough = [[[52, 300], [66, 250], [96, 262], [104, 330], [96, 390], [70, 372]], [[352, 270], [392, 262], [404, 330], [380, 400], [348, 380], [340, 320]], [[196, 420], [240, 400], [276,
  430], [262, 474], [214, 476]]] as const;
const callus = onSkin(inside(outlines.foot, many(rough, (points) => {
  const [x, y] = [points.reduce((sum, [px]) => sum + px, 0) / points.length, points.reduce((sum, [, py]) => sum + py, 0) / points.length];
  return `<g ${relief({ depth: 3, light: '#fffbe6 0.9', dark: '#8a5a30 0.5' })}>${shape(blob(points.map(([px, py]) => [px, py] as const)), lit('#fff0c8', '#eed09a', '#d9b072'))}</g>` +
    stroke(`M${x - 18} ${y - 22}l12 14l-6 16l14 14M${x + 10} ${y - 26}l-6 16l12 10`, 3, '#b5824a', 'opacity=".8"');
})));
const dust = onSkin(place(over(bare, { kind: 'haze', covers: 0.2, colour: '#e9d3b4' }), 0, 0), 0.3);

// ---- from near

/** The same foot, twice as large, and further down than any screen. */
const toes = paint(900, 900, place({ ...bare }, 0, 0, 2), 0.9);
const sore = paint(130, 150, oval(65, 75, 63, 72, glow('#f0404a 0.9', '#f5686a 0.55', '#f5686a 0')), 0.6);
const pus = paint(150, 150, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#a8642a 0.4' })}>` +
  `${shape('M40 24C70 10 104 30 108 66C118 100 96 134 66 132C44 126 52 100 44 80C30 66 24 38 40 24Z', lit('#fffbd9', '#f9e6a0', '#ecc46a'))}</g>` +
  stroke('M58 56l12 5M96 52l-10 7', 4, '#6a3a1c') + oval(68, 70, 3.4, 4.6, '#5a2a14') + oval(88, 68, 3.4, 4.6, '#5a2a14') + stroke('M66 90Q76 80 88 88', 4, '#6a3a1c'));
const drop = paint(60, 72, `<g ${relief({ depth: 3, light: '#ffffff 0.95', dark: '#a8642a 0.4' })}>` +
  `${shape('M30 4C36 20 54 32 54 48A24 22 0 0 1 6 48C6 32 24 20 30 4Z', lit('#fffde6', '#fbeaa8', '#edc870'))}</g>` +
  oval(22, 46, 2.6, 3.6, '#5a2a14') + oval(38, 46, 2.6, 3.6, '#5a2a14') + stroke('M24 58Q30 53 36 58', 3, '#6a3a1c'));
/** Of a nail that had grown into the toe. */
const sliver = paint(34, 120, `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#8a5a2a 0.5' })}>` +
  `${shape('M26 6C10 20 4 60 8 92C12 112 24 116 28 104C20 80 22 40 30 14Z', lit('#f3e3b0', '#e3c98c', '#c9a562'))}</g>`);

/** It has sat under a nail for long. */
const lump = paint(54, 42, `<g ${relief({ depth: 3.5, light: '#d9ab80 0.8', dark: '#2e1408 0.5' })}>` +
  `${shape('M4 26C2 14 14 10 20 6C30 0 40 6 44 14C54 18 52 34 40 36C28 42 8 40 4 26Z', lit('#a8764c', '#8a5c3a', '#6a4226'))}</g>` + oval(22, 17, 3, 2.4, '#d9ab80', 'opacity=".8"'));

/** It thinks that this is a forest. */
const mushroom = paint(80, 96, `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#6a2a3a 0.4' })}>${shape('M28 46C26 66 22 84 28 90H54C60 84 56 66 54 46Z', '#fff3e0')}` +
  `${shape('M6 48C6 18 24 4 41 4C58 4 76 18 76 48C66 58 16 58 6 48Z', lit('#ff9ab0', '#ee5f7c', '#c43c5e'))}</g>` +
  oval(28, 24, 7, 6, '#ffffff', 'opacity=".9"') + oval(54, 20, 6, 5, '#ffffff', 'opacity=".9"') + oval(60, 40, 5, 4, '#ffffff', 'opacity=".9"') +
  oval(35, 66, 2.8, 3.8, '#4a2430') + oval(48, 66, 2.8, 3.8, '#4a2430') + stroke('M38 74Q42 78 46 74', 2.8, '#4a2430'));

// ---- the sandal

const soleShape = blob([[12, 120], [30, 36], [96, 0], [190, 14], [300, 36], [400, 110], [446, 220], [436, 350], [390, 480], [345, 600], [300, 680], [222, 706], [146, 680], [116, 580], [70,
  430], [22, 290]]);
const solePart = `<g ${softShadow({ y: 12, soft: 10 })}><g ${relief({ depth: 10, light: '#ffffff 0.6', dark: '#8a4a1e 0.45' })}><path d="` +
  `${soleShape}" fill="#f7b54a" stroke="#f7b54a" stroke-width="26"/></g></g>` +
  shape(soleShape, down('#ffe6a8', '#fbd078')) + inside(soleShape, many(range(9), (index) => stroke(`M-10 ${40 + index * 80}q60 30 120 0t120 0t120 0t120 0`, 8, '#f2a948', 'opacity=".35"')));
const sole = paint(500, 760, `<g transform="translate(25 20)">${solePart}</g>`, 0.9);
const band = 'M160 164C130 220 74 270 30 356M160 164C250 214 350 270 424 366';
const strap = paint(width, height, `<g ${softShadow({ y: 8, soft: 5 })}><g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#8a1f3a 0.45' })}>${stroke(band, 44, '#f2675c')}</g></g>` +
  stroke(band, 4, '#ffd9c9', 'stroke-dasharray="12 12"') + place(emoji('hibiscus', 120), 100, 110), 1);

/** Below the roll: a strip that is stretched. */
const trousers = paint(236, 20, `<rect width="236" height="20" fill="${across('#8db6e6', '#7aa7dc', '#6593cd')}"/>`, 0.5);

export const footPictures: Pictures = {
  foot: bare, trousers, mud, stains, wet, hair, callus, dust, toes, sore, pus, drop, sliver, lump, mushroom, sole, sandal: sole, strap,
  rawNail: nearNails.rawNail, neatNail: nearNails.neatNail, grime: nearNails.grime, clipping: nearNails.clipping,
  painted: paintedNail('#ff8f9e', '#ee4468', '#c9264e'),
};
