import { catParts } from '../../../../art/cat';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blur, down, gloss, gradient, inside, lit, mirrored, paint, relief, star } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { sizes } from '../sizes';

/*
 * Wooden cats, one inside the other. All have one shape, drawn 400 units high around x 0, and come apart at the seam.
 */
const box = { left: -128, top: -18, width: 256, height: 418 };
const seam = 284;
const girth = 119;

const outline = mirrored([0, 8], [62, 8, 106, 52, 107, 116], [108, 158, 94, 184, 86, 204], [106, 222, 124, 262, 124, 314], [124, 352, 112, 386, 94, 393], [60, 400, 30, 400, 0, 400]);
const head = mirrored([0, 8], [62, 8, 106, 52, 107, 116], [108, 158, 94, 184, 80, 212], [56, 232, 26, 240, 0, 240]);
const ear = 'M40 44C52 10 74 -12 92 -14C104 -12 108 26 100 74Z';
const upperHalf = `M-140 -30H140V${seam}H${girth}A${girth} 17 0 0 1 ${-girth} ${seam}H-140Z`;
const lowerHalf = `M-140 ${seam}H${-girth}A${girth} 17 0 0 0 ${girth} ${seam}H140V420H-140Z`;

interface Coat {
  fur: readonly [light: string, middle: string, dark: string];
  marks: string;
  scarf: readonly [light: string, dark: string];
  dress: readonly [light: string, dark: string];
  /** Painted on the belly, around (0, 306). */
  emblem: string;
}

const petals = (hue: string): string => many(range(6), (index) => `<ellipse cx="0" cy="282" rx="13" ry="20" fill="${hue}" transform="rotate(${index * 60} 0 306)"/>`) + oval(0, 306, 13, 13, '#ffe27a');
const leaves = both(stroke('M22 336Q50 340 60 318', 6, '#5fae5a') + shape('M50 322Q76 316 74 292Q50 296 50 322Z', '#8fcf72'));

const coats: readonly Coat[] = [
  { fur: ['#fffdf6', '#fff1dc', '#efd2b0'], marks: '#f7c98e', scarf: ['#ffe58a', '#f5b83a'], dress: ['#fff3c4', '#f9cf62'],
    emblem: shape('M0 334C-34 312 -36 282 -16 280C-6 279 0 288 0 294C0 288 6 279 16 280C36 282 34 312 0 334Z', '#f2675c') },
  { fur: ['#ffd28e', '#fdb562', '#f09743'], marks: '#dc7c34', scarf: ['#ffb98a', '#f0763f'], dress: ['#ffd9b8', '#f79a5c'], emblem: petals('#fff7ea') },
  { fur: ['#c9d0dc', '#9aa5b8', '#717d94'], marks: '#5f6a82', scarf: ['#ff9aa2', '#e44d62'], dress: ['#ffc2c4', '#ef7280'], emblem: shape(star(0, 308, 34), '#ffe27a') },
  { fur: ['#ffe9cf', '#f6cfa2', '#dba770'], marks: '#8a5a42', scarf: ['#e0a2ec', '#a35bc4'], dress: ['#efcdf5', '#c485dc'],
    emblem: `${shape('M-44 306Q-14 272 26 300L50 282V330L26 312Q-14 340 -44 306Z', '#fff7ea')}${oval(-24, 302, 5, 5, '#7a4a8a')}${stroke('M-2 294Q6 306 -2 318', 4, '#c485dc')}` },
  { fur: ['#8d8794', '#5f5a6c', '#45404f'], marks: '#3a3544', scarf: ['#8fc4ff', '#3f7fd8'], dress: ['#c4e0ff', '#6ea5ea'], emblem: petals('#ffb3ab') },
  { fur: ['#ffd28e', '#fdb562', '#f09743'], marks: '#dc7c34', scarf: ['#7fdccf', '#23918f'], dress: ['#c2efe6', '#4fb8b0'], emblem: petals('#ff8d80') + leaves },
];

const painted = (name: string, x: number, y: number, scale: number): string => place(catParts[name]!, x, y, scale);
/** The features of the cat, in its own units: the middle of the eyes is at (0, -199) there, and at (0, 122) here. */
const FACE = 0.84;
const feature = (name: string, left: number, top: number): string => painted(name, left * FACE, 122 + (top + 199) * FACE, FACE);

function whole({ fur, marks, scarf, dress, emblem }: Coat): string {
  const volume = relief({ depth: 9, light: '#ffffff 0.55', dark: '#5a2a3e 0.32' });
  const dots = many([[-92, 70], [-66, 36], [-30, 20], [30, 20], [66, 36], [92, 70], [-99, 112], [99, 112], [-93, 154], [93, 154]], ([x, y]) => oval(x!, y!, 5.5, 5.5, '#ffffff', 'opacity=".8"'));
  return (
    `<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#5a2a3e 0.3' })}>${both(shape(ear, lit(...fur)))}</g>` +
    `${both(shape('M58 40C66 18 78 4 88 4C94 10 96 30 92 56Z', down('#ff958f', '#ffbdae')))}` +
    `<g ${volume}>${shape(outline, gradient([dress[0], dress[1]], { from: [0.2, 0], to: [0.9, 1] }))}</g>` +
    inside(outline, `${oval(0, 306, 62, 62, '#ffffff', 'opacity=".3"')}${emblem}${stroke('M-130 372Q0 396 130 372', 9, scarf[1], 'opacity=".75"')}` +
      `${oval(0, 226, 100, 26, '#5a2a3e', `opacity=".22" ${blur(8)}`)}`) +
    `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#5a2a3e 0.3' })}>${shape(head, lit(scarf[0], scarf[0], scarf[1]))}` +
    `${both(shape('M0 222C16 214 40 222 50 250C34 262 8 248 0 228Z', scarf[1]))}</g>${oval(0, 226, 13, 11, scarf[0])}${dots}` +
    `${oval(0, 124, 84, 80, scarf[1], 'opacity=".8"')}${oval(0, 126, 78, 75, lit(...fur))}` +
    inside('M-78 126A78 75 0 0 1 78 126A78 75 0 0 1 -78 126Z', shape('M-8 40H8Q8 72 0 90Q-8 72 -8 40ZM-34 44H-20Q-16 66 -22 82Q-32 68 -34 44ZM34 44H20Q16 66 22 82Q32 68 34 44Z', marks)) +
    feature('cat-cheeks', -96, -184) + feature('cat-muzzle', -64, -196) + both(stroke('M62 150Q80 146 96 147M62 158Q80 159 95 165', 2.6, '#fffaf0')) +
    gloss(-84, 300, 9, 40, { turn: 6, opacity: 0.5 })
  );
}

const rim = seam - 16;
const neck = girth - 9;
const drawn = (markup: string, height: number): Picture => {
  const scale = height / 400;
  return paint(box.width * scale, box.height * scale, `<g transform="scale(${scale}) translate(${-box.left} ${-box.top})">${markup}</g>`);
};

/** Bare wood that the upper half fits over. */
const collar = shape(`M${-neck} ${rim}A${neck} 15 0 0 0 ${neck} ${rim}L${neck + 3} ${seam + 4}A${neck + 5} 17 0 0 1 ${-neck - 3} ${seam + 4}Z`, down('#fbe0b8', '#d9a870'));
const gap = stroke(`M${-girth} ${seam}A${girth} 17 0 0 0 ${girth} ${seam}`, 3, '#5a2a3e', 'opacity=".35"');

/** Each doll in its two halves, and what one sees of the inside of an open one. */
export const dolls: Pictures = {
  ...Object.fromEntries(
    coats.flatMap((coat, index) => [
      [`doll${index + 1}-upper`, drawn(inside(upperHalf, whole(coat)), sizes[index]!)],
      [`doll${index + 1}-lower`, drawn(collar + inside(lowerHalf, whole(coat)) + gap, sizes[index]!)],
    ]),
  ),
  hollow: paint(240, 40, `${oval(120, 20, neck, 15, down('#7a4a2e', '#b9804f'))}<path d="M${120 - neck} 20a${neck} 15 0 0 1 ${2 * neck} 0" fill="none" stroke="#fbe0b8" stroke-width="5"/>`),
};
