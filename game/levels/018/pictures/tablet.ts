import { cats } from '../../../../art/cat';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, glow, gloss, gradient, inside, paint, relief, softShadow, star } from '../../../../art/style';
import { dirtFor } from '../../../../art/dirt';

const width = 620;
const height = 460;
/** What the film covers: all but the bezel. */
const screen = { width: 540, height: 380 };
const [left, top] = [(width - screen.width) / 2, (height - screen.height) / 2];
const glass = `M${left + 22} ${top}h${screen.width - 44}q22 0 22 22v${screen.height - 44}q0 22 -22 22h${44 - screen.width}q-22 0 -22 -22v${44 - screen.height}q0 -22 22 -22Z`;

const tablet = paint(width, height,
  `<g ${softShadow({ y: 8, soft: 9 })}><g ${relief({ depth: 7 })}>${bar(6, 4, width - 12, height - 14, 52, gradient(['#fff7ea', '#ffdcc4', '#f6b9a0'], { to: [1, 1] }))}</g></g>` +
    `${bar(24, 22, width - 48, height - 50, 38, '#3a3452')}${shape(glass, gradient(['#5b5578', '#443e60', '#37324e'], { to: [1, 1] }))}` +
    `${oval(width / 2, 31, 5, 5, '#7a749a')}${shape(`M${left + 60} ${top}h120L${left + 60} ${top + screen.height}h-60V${top + 200}Z`, '#ffffff', 'opacity=".07"')}`);

const onGlass = (markup: string): string => `<g transform="translate(${-left} ${-top})">${inside(glass, `<g transform="translate(${left} ${top})">${markup}</g>`)}</g>`;
const over = (density: number, markup: string): Picture => paint(screen.width, screen.height, onGlass(markup), density);
const strewn = (count: number, draw: (x: number, y: number, index: number) => string): string =>
  many(range(count), (index) => draw(Math.round((index * 0.754878 * screen.width) % screen.width), Math.round((index * 0.56984 * screen.height) % screen.height), index));

/** Fingerprints of a family with a cat. */
const print = (x: number, y: number, index: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${index * 47})" fill="none" stroke="#d9d2e6" stroke-width="3" opacity=".55">` +
  `${[6, 12, 18].map((r) => `<ellipse rx="${r}" ry="${r * 1.35}" stroke-dasharray="${r * 2.2} 3"/>`).join('')}</g>`;
const paw = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})" fill="#b9a48c" opacity=".8">` +
  `${oval(0, 12, 24, 19, '#b9a48c')}${many([[-25, -14], [-9, -25], [10, -25], [26, -13]], ([dx, dy]) => oval(dx!, dy!, 9, 11, '#b9a48c'))}</g>`;
const dirt = over(0.8, dirtFor([screen.width, screen.height], { kind: 'dust', covers: 0.42, seed: 5 }) +
  strewn(11, print) + paw(130, 250, -16) + paw(250, 170, 10) + paw(400, 230, -8) + paw(480, 110, 22) +
  `<g transform="translate(330 250)">${dirtFor([160, 110], { kind: 'grease', covers: 0.4, seed: 7, size: 0.5 })}</g>`);

const drop = (x: number, y: number, index: number): string => {
  const size = 5 + (index % 4) * 3;
  return oval(x, y, size, size * 0.85, gradient(['#ffffff 0.85', '#a9dcff 0.25', '#ffffff 0.6'], { to: [0.7, 1] }));
};
const wet = over(0.8, `<rect width="${screen.width}" height="${screen.height}" fill="#7cc8f5" opacity=".16"/>${strewn(64, drop)}`);

const fluff = (x: number, y: number, index: number): string => index % 3
  ? stroke(`M${x} ${y}q${10 - (index % 5) * 5} ${-12} ${16} ${-4 + (index % 4) * 5}t${14} ${6}`, 3.4, ['#ffffff', '#ffd9e0', '#cfe9ff'][index % 3]!, 'opacity=".95"')
  : `${oval(x, y, 6, 5, '#ffffff', 'opacity=".9"')}${oval(x + 7, y + 3, 4, 4, '#ffffff', 'opacity=".75"')}`;
const lint = over(0.8, strewn(64, fluff));

const bubble = (x: number, y: number, index: number): string => {
  const [rx, ry] = [15 + (index % 5) * 7, 13 + (index % 5) * 6 + (index % 3) * 2];
  return `<g transform="translate(${x} ${y}) rotate(${index * 31})">${oval(0, 0, rx, ry, glow('#ffffff 0.06', '#ffffff 0.14', '#ffffff 0.5', '#ffffff 0.85'))}` +
    `${oval(-rx * 0.35, -ry * 0.4, rx * 0.3, ry * 0.2, '#ffffff', 'opacity=".9"')}</g>`;
};
const air = over(0.9, strewn(34, bubble));

/** Clear, with a blue breath, a bright rim and a tab to hold. */
const film = paint(screen.width, screen.height + 40,
  shape(`M${screen.width / 2 - 46} ${screen.height - 6}h92v32q0 12 -12 12h-68q-12 0 -12 -12Z`, '#ff8f7c') +
    `${bar(2, 2, screen.width - 4, screen.height - 4, 22, gradient(['#dff4ff 0.42', '#ffffff 0.14', '#cfe9ff 0.36'], { to: [1, 1] }))}` +
    `<rect x="4" y="4" width="${screen.width - 8}" height="${screen.height - 8}" rx="20" fill="none" stroke="#ffffff" stroke-width="5" opacity=".85"/>` +
    shape(`M60 6h90L30 ${screen.height - 8}H8V180Z`, '#ffffff', 'opacity=".16"') + many([[0, 0], [1, 1]], ([x, y]) =>
      oval(x ? 24 : screen.width - 24, y ? screen.height - 24 : 24, 9, 9, '#f2675c')), 1);
const laidFilm = paint(screen.width, screen.height,
  `<rect x="3" y="3" width="${screen.width - 6}" height="${screen.height - 6}" rx="21" fill="#dff4ff" fill-opacity=".1" stroke="#ffffff" stroke-width="4" stroke-opacity=".6"/>`, 1);

const corner = paint(70, 70, `<path d="M8 62V22Q8 8 22 8H62" fill="none" stroke="#ffd35e" stroke-width="12" stroke-linecap="round"/>`, 1);

const sky = gradient(['#ffd9a0', '#ff9d7e', '#c87fb8', '#6a6ac0'], { to: [0, 1] });
const cat = cats['cat-happy']!;
/** What the tablet shows when it wakes: the cat, and a row of apps. */
const lit = paint(screen.width, screen.height, onGlass(
  `<rect width="${screen.width}" height="${screen.height}" fill="${sky}"/>${strewn(16, (x, y, index) => shape(star(x, y * 0.6, 5 + (index % 3) * 2), '#fff6cf', 'opacity=".8"'))}` +
    `${oval(270, 410, 330, 120, '#7fc08a')}${oval(90, 420, 200, 90, '#5fae7a')}${place(cat, 270 - cat.width * 0.42, 330 - cat.height * 0.84, 0.84)}` +
    `${bar(110, 306, 320, 62, 26, '#ffffff 0.4'.split(' ')[0]!, 'opacity=".45"')}` +
    ['camera', 'musical-note', 'fish', 'calendar'].map((name, index) => place(emoji(name, 44), 134 + index * 76, 315)).join('')));

export const tabletPictures: Pictures = { tablet, dirt, wet, lint, air, film, laidFilm, corner, lit };
/** A desk of pale wood, from above. */
export const mat = paint(690, 540, `<g ${relief({ depth: 6 })}>${bar(6, 6, 678, 522, 60, down('#d9f2ea', '#b9e3d6'))}</g>` +
  many(range(11), (index) => stroke(`M${45 + index * 60} 30V506`, 2, '#ffffff', 'opacity=".5"')) + many(range(8), (index) => stroke(`M30 ${60 + index * 60}H660`, 2, '#ffffff', 'opacity=".5"')) +
  gloss(120, 60, 70, 10, { turn: 0, opacity: 0.5 }), 1);
