import { catBones } from '../../../../art/puppets/cat-bones';
import { catParts } from '../../../../art/cat';
import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, glow, inside, lit, paint, relief } from '../../../../art/style';

export const [width, height] = [560, 400];
const soft = relief({ depth: 5, light: '#ffffff 0.6', dark: '#3a1418 0.45' });

/** A part of the cat where it belongs, seen from its feet. */
const part = (bone: keyof typeof catBones, shows: string): string => {
  const { width: wide, height: high } = catParts[shows]!;
  const [x, y] = (catBones[bone] as { middle: readonly [number, number] }).middle;
  return place(catParts[shows]!, x - wide / 2, -y - high / 2);
};
const face = part('earLeft', 'cat-earLeft') + part('earRight', 'cat-earRight') + part('head', 'cat-head') + part('cheeks', 'cat-cheeks') + part('whiskersLeft', 'cat-whiskersLeft') +
  part('whiskersRight', 'cat-whiskersRight') + part('muzzle', 'cat-muzzle') + part('eyes', 'cat-eyes-half') + part('mouth', 'cat-mouth-smile');

/** As one wore it at court. */
const hat = `<g ${soft}>${shape(blob([[-108, -6], [-70, -30], [0, -38], [70, -30], [108, -6], [60, 12], [0, 18], [-60, 12]]), lit('#e8567a', '#b01e4c', '#70102e'))}` +
  `${shape('M-66 -14C-78 -70 -40 -92 0 -88C42 -92 78 -66 66 -14Q0 8 -66 -14Z', lit('#f0688a', '#c22a5e', '#7a1236'))}</g>${stroke('M-66 -16Q0 8 66 -16', 11, '#f7c14a')}` +
  `<g ${relief({ depth: 3 })}>${shape('M40 -22C70 -120 130 -150 176 -128C150 -118 160 -100 132 -92C142 -78 112 -66 104 -58C96 -40 70 -26 40 -22Z', lit('#ffffff', '#fff3dc', '#e8cfa8'))}</g>` +
  `${stroke('M46 -26Q90 -90 156 -122', 3, '#d9b98a')}${oval(40, -18, 11, 11, lit('#c8f5ff', '#3aa9ae', '#1f6f7a'))}`;

const ruff = many(range(17), (index) => {
  const part = (index - 8) / 8;
  const [x, y] = [part * 132, 112 - Math.cos(part * 1.5) * 30];
  return `<g transform="translate(${x.toFixed(0)} ${(-y).toFixed(0)}) rotate(${(part * -28).toFixed(0)})"><g ${relief({ depth: 2, light: '#ffffff 1', dark: '#8a8aa0 0.5' })}>` +
    `${oval(0, 0, 17, 36, '#ffffff')}</g>${oval(0, 2, 5, 22, '#d5d9e8')}</g>`;
});
const cloak = `<g ${soft}>${shape('M-190 70C-176 -60 -120 -112 0 -112C120 -112 176 -60 190 70Z', lit('#4f8ad0', '#24508f', '#14305c'))}</g>` +
  both(`${shape('M22 70L40 -100L84 -92L72 70Z', '#f7c14a')}${many([-70, -30, 10, 50], (y) => oval(58, y, 6, 6, '#b8732a'))}`) +
  `${stroke('M-60 -92C-40 0 40 0 60 -92', 7, '#ffe27a')}${oval(0, -18, 18, 18, lit('#ffd0d6', '#e2506a', '#8f1f34'))}`;

const far = `<rect width="${width}" height="${height}" fill="${down('#5cc3ee', '#b9ecf2', '#ffe6b0', '#ffc98a')}"/>` +
  `${oval(110, 90, 60, 60, glow('#fff6c8', '#fff0a0 0.6', '#fff0a0 0'))}${many([[420, 70, 60], [470, 86, 50], [80, 160, 44]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.3, '#ffffff', 'opacity=".85"'))}` +
  `${shape('M0 250C60 190 120 210 170 236C230 180 300 200 350 230C420 170 500 190 560 230V400H0Z', '#4fa88a')}${shape('M0 290C90 240 180 270 260 286C380 240 470 260 560 280V400H0Z', '#6fc46a')}` +
  // A castle, far away.
  `${many([[448, 176, 22, 70], [484, 152, 26, 94], [524, 182, 20, 64]], ([x, y, w, h]) =>
    bar(x! - w! / 2, y!, w!, h!, 2, '#fff3dc') + shape(`M${x! - w! * 0.7} ${y}H${x! + w! * 0.7}L${x} ${y! - 34}Z`, '#f2675c'))}` +
  `${shape('M380 262C440 236 520 244 560 262V400H330Z', '#5fb86a')}` +
    `${many([[60, 268], [96, 280], [130, 272]], ([x, y]) => bar(x! - 4, y!, 8, 26, 3, '#8a5a3c') + oval(x!, y! - 12, 18, 26, '#2f8a5a'))}`;

const picture = inside(`M0 0H${width}V${height}H0Z`, `${far}<g transform="translate(280 396)"><g transform="translate(0 -70)">${cloak}</g><g transform="translate(0 0)">` +
  `<g transform="translate(0 -22)">${ruff}</g><g transform="translate(0 4)">${face}</g><g transform="translate(2 -262)">${hat}</g></g></g>`);

/** Colours under the smoke of three hundred years, and the net of cracks in it. */
const cracks = many(range(9), (index) => stroke(`M${index * 70 - 10} -4C${index * 70 + 30} ${60 + (index % 3) * 30} ${index * 70 - 30} ${150 + (index % 4) * 24} ${index * 70 + 16} 230S` +
  `${index * 70 - 20} 330 ${index * 70 + 8} 404`, 1.6, '#2a1408', 'opacity=".45"')) +
  many(range(6), (index) => stroke(`M-4 ${index * 74 + 20}C90 ${index * 74 - 10} 180 ${index * 74 + 50} 290 ${index * 74 + 16}S470 ${index * 74 + 44} 566 ${index * 74 + 6}`, 1.4, '#2a1408',
    'opacity=".4"'));
const brown = '.30 .34 .12 0 .02 .22 .30 .10 0 0 .10 .16 .14 0 -.02 0 0 0 1 0';
const smoke = `<filter id="smoke" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="${brown}"/></filter>`;
const dark = `${smoke}<g filter="url(#smoke)">${picture}</g>${cracks}<rect width="${width}" height="${height}" fill="${glow('#c98a3a 0.1', '#6a3a14 0.3', '#2a1408 0.6')}"/>`;

const flat = paint(width, height, `<rect width="${width}" height="${height}" fill="#fff"/>`);
/** Where the paint has come off. */
const losses = many([[64, 70], [150, 330], [230, 52], [410, 120], [500, 210], [470, 350], [60, 230], [330, 366]], ([x, y], index) =>
  shape(blob([[x! - 22, y!], [x! - 8, y! - 14 - (index % 3) * 4], [x! + 16, y! - 9], [x! + 24, y! + 7], [x! + 4, y! + 16]]), '#fff3e0', `opacity=".95" ` +
    `${relief({ depth: 2, light: '#8a6a4a 0.6', dark: '#ffffff 0.6' })}`));

export const portraitPictures: Pictures = {
  portrait: paint(width, height, picture, 1),
  varnish: paint(width, height, dark, 0.65),
  losses: paint(width, height, losses, 0.7),
  oil: coat(flat, 'gloss', { colour: '#f0b040', seed: 3 }),
  gloss: coat(flat, 'gloss', { colour: '#ffffff', seed: 8, density: 0.35 }),
  hat: paint(300, 200, `<g transform="translate(120 168)">${hat}</g>`, 1.2),
};

/** The face looks through. */
export const dusty = (thing: Picture, seed: number): Picture => {
  const spares = [[thing.width / 2, thing.height * 0.45, 96, 84]] as const;
  const dirt = over(thing, { kind: 'dust', colour: '#c9bdb0', covers: 0.5, seed, spares }, { kind: 'cobweb', covers: 0.3 },
    { kind: 'crumbs', colour: '#efe4d6', covers: 0.12, seed, size: 0.6, spares });
  return { ...dirt, density: 0.42 };
};
