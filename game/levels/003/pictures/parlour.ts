import { cats } from '../../../../art/cat';
import { furniture } from '../../../../art/furniture';
import { emoji, place, silhouette, type Picture, type Pictures } from '../../../../art/picture';
import { across, colour, down, gloss, glow, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

/* What stands and hangs in the parlour, and what has just been delivered. */

const body = relief({ depth: 5, light: '#ffffff 0.8', dark: '#a8642e 0.3' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.7', dark: '#8a4a1e 0.35' });

interface Flower {
  size: number;
  stem: number;
  /** How much of the ready-made picture's width is flower. A finger must not find it where there is none. */
  width: number;
}

/** A flower from the shop: the ready-made one on a stem that is long enough for a vase. */
function flower(name: string, { size, stem, width: part }: Flower): Picture {
  const width = size * part;
  const thick = size * 0.064;
  return paint(
    width,
    size + stem,
    `<g ${softShadow({ y: 4, soft: 4, opacity: 0.22 })}><g ${thin}>` +
    `${bar((width - thick) / 2, size * 0.8, thick, size * 0.2 + stem - 8, thick / 2, across('#8fd45c', '#4f9f3a', '#357f3c'))}</g>${place(emoji(name, size), (width - size) / 2, 0)}</g>`,
  );
}

const vaseShape = 'M52 18C54 52 50 62 34 78C10 100 6 124 12 146C18 170 34 184 54 186H106C126 184 142 170 148 146C154 124 150 100 126 78C110 62 106 52 108 18Z';
const vaseFront = paint(
  160,
  200,
  `<g ${softShadow({ y: 6, soft: 5 })}><g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#0d5a66 0.45' })}>${shape(vaseShape, across('#9be6dc', '#4fbdbb', '#2b939d'))}</g></g>` +
    inside(vaseShape, `${stroke('M-4 126Q80 158 164 126', 12, '#ffffff', 'opacity=".9"')}${stroke('M-4 146Q80 178 164 146', 5, '#ffe27a')}` +
      `${many([[30, 104], [58, 114], [88, 115], [118, 108], [140, 96]], ([x, y]) => oval(x!, y!, 5, 5, '#ffffff', 'opacity=".9"'))}`) +
    `<g ${thin}><path d="M44 16Q80 34 116 16Q118 30 108 34Q80 44 52 34Q42 30 44 16Z" fill="${across('#c9f5ee', '#62c9c5', '#3aa3aa')}"/></g>${gloss(38, 112, 9, 26, { turn: 24, opacity: 0.8 })}`,
);
const vaseBack = paint(80, 30, oval(40, 15, 37, 12, down('#1d6f7a', '#2f8f98')) + `<path d="M3 15a37 12 0 0 1 74 0" fill="none" stroke="#a6ece4" stroke-width="5"/>`);

function sideboard(): Picture {
  const front = (x: number, width: number, hues: [string, string]): string =>
    `<g ${body}>${bar(x, 58, width, 142, 16, down(...hues))}</g><g ${thin}>${oval(x + width / 2, 84, 11, 11, lit('#fff3b8', colour.goldLight, colour.goldDark))}</g>`;
  return paint(
    640,
    270,
    `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${shape('M70 200H112L98 252H78ZM528 200H570L562 252H542Z', colour.wood)}${bar(24, 36, 592, 178, 26, down('#fffaf0', '#ffeedb'))}</g></g>` +
      front(46, 172, ['#ffe3d6', '#ffcab6']) + front(234, 172, ['#d9f1ea', '#b9e0d7']) + front(422, 172, ['#ffe3d6', '#ffcab6']) +
      `<g ${softShadow({ y: 4, soft: 4 })}><g ${thin}>${bar(8, 14, 624, 32, 14, down('#fbd2a0', colour.woodLight, colour.wood))}</g></g>`,
  );
}

const opening = 'M38 78H192V262H38Z';
const sitter = (cat: Picture): string => inside(opening, place(cat, 111 - cat.width * 0.29, 92, 0.58));

/** The cat, as the cat sees itself. */
const portrait = paint(
  230,
  304,
  `${stroke('M34 72L115 14L196 72', 5, '#c98f5a')}${stroke('M34 71L115 13L196 71', 2, '#f6d3a6')}` +
    `<g ${softShadow({ y: 6, soft: 5 })}><g ${body}>${bar(12, 54, 206, 234, 20, gradient([colour.goldLight, colour.gold, colour.goldDark], { to: [0.8, 1] }))}</g></g>` +
    many([[28, 70], [202, 70], [28, 272], [202, 272]], ([x, y]) => `<g ${thin}>${oval(x!, y!, 9, 9, '#fff0b0')}</g>`) +
    `${shape(opening, glow('#dff5f2', '#a9dedb', '#6fbfc2'))}${sitter(cats['cat-proud']!)}` +
    `<path d="${opening}" fill="none" stroke="#a9652a" stroke-width="5" opacity=".55"/>${shape('M38 78H92L38 152Z', '#ffffff', 'opacity=".28"')}`,
);

/** Its empty place shows who is missing. */
const portraitPlace = paint(230, 304, place(silhouette(portrait), 0, 0) + sitter(silhouette(cats['cat-proud']!, colour.brown, 0.4)), 1);

/** The parcel in two parts, so that things can stick out of it and somebody can sit in it. */
function parcel(): Pictures {
  const box = furniture['boxOpen']!;
  const [wide, high] = [1.3, 1.12];
  const [width, height] = [box.width * wide, box.height * high];
  const brink = 93 * high;
  const [left, right] = [32 * wide, 308 * wide];
  const whole = `<g transform="scale(${wide} ${high})">${place(box, 0, 0)}</g>`;
  return { 'parcel-back': paint(width, height, whole), 'parcel-front': paint(width, height, inside(`M${left} ${brink}H${right}V${height}H${left}Z`, whole)) };
}

const nail = paint(30, 30, `<g ${softShadow({ y: 3, soft: 2, opacity: 0.4 })}><g ${thin}>${oval(15, 13, 9, 9, lit('#ffffff', '#d9d2e2', '#a59bb5'))}</g></g>`);

export const parlour: Pictures = {
  tulip: flower('tulip', { size: 168, stem: 76, width: 0.68 }),
  sunflower: flower('sunflower', { size: 178, stem: 70, width: 0.8 }),
  blossom: flower('blossom', { size: 112, stem: 70, width: 0.8 }),
  'vase-front': vaseFront,
  'vase-back': vaseBack,
  sideboard: sideboard(),
  portrait,
  'portrait-slot': portraitPlace,
  nail,
  ...parcel(),
  /** Sunlight behind the picture once it hangs. */
  rays: paint(560, 560, `${oval(280, 280, 270, 270, glow('#fff0a8', '#ffe07a 0.75', '#ffe07a 0'))}<g opacity=".8">` +
    `${many(range(12), (index) => `<path d="M280 280L246 20Q280 0 314 20Z" fill="${down('#ffd65a 0', '#ffe07a 0.9')}" transform="rotate(${index * 30} 280 280)"/>`)}</g>`, 1),
};
