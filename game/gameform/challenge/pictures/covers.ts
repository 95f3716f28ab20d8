import type { Picture, Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, gloss, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';

/** Light and dark of what closes the stage before a level begins. */
export type CoverHues = readonly [light: string, dark: string];

/** Wide enough for the longest phone. */
const WIDTH = 900;
const HEIGHT = 790;
const edge = WIDTH - 14;

/** Half of a folder; its flap ends in a round clasp at the middle of the screen. */
function half([light, dark]: CoverHues): string {
  const paws = many(range(42), (index) => {
    const [column, row] = [index % 7, Math.floor(index / 7)];
    return pawPrint(70 + column * 128 + (row % 2) * 64, 70 + row * 132, '#ffffff', 1.1, ((index * 47) % 60) - 30);
  });
  const sheet = `M0 0H${edge}V${HEIGHT}H0Z`;
  return (
    `<g ${softShadow({ y: 0, soft: 8, opacity: 0.4 })}><g ${relief({ depth: 5 })}>${shape(sheet, down(light, dark))}</g></g>` +
    `${inside(sheet, `<g opacity=".13">${paws}</g>`)}${stroke(`M${edge - 26} -10V${HEIGHT + 10}`, 4, '#ffffff', 'stroke-dasharray="18 14" opacity=".6"')}`
  );
}

const flap = (hues: CoverHues, isMirrored: boolean): Picture =>
  paint(WIDTH, HEIGHT, isMirrored ? `<g transform="translate(${WIDTH} 0) scale(-1 1)">${half(hues)}</g>` : half(hues), 1);

const numbers: Record<string, string> = {
  clock1: 'M84 82L106 62V142',
  clock2: 'M76 84C76 54 126 54 126 84C126 106 92 122 76 141H127',
  clock3: 'M78 74C86 54 124 58 122 80C121 96 106 99 96 99C110 99 126 106 125 122C122 148 84 148 75 128',
};
const badge = (path: string): Picture =>
  paint(
    200,
    206,
    `<g ${softShadow({ y: 6, soft: 5, opacity: 0.4 })}><g ${relief({ depth: 6 })}>${oval(100, 100, 90, 90, lit('#fffdf6', '#ffefd6', '#ffdcb4'))}</g></g>` +
      `<circle cx="100" cy="100" r="74" fill="none" stroke="#ffb69c" stroke-width="7" stroke-dasharray="3 12.5" stroke-linecap="round"/>${gloss(62, 48, 20, 9)}` +
      `<g ${relief({ depth: 3, light: '#ffd0b8 0.8', dark: '#a8342e 0.4' })}>${bar(0, 0, 1, 1, 0, 'none')}${stroke(path, 19, '#f2675c')}</g>`,
  );

/** A slip of paper on the cover, held by tape. */
const note = paint(
  600,
  210,
  `<g ${softShadow({ y: 6, soft: 6, opacity: 0.36 })}><g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#d99a6a 0.35' })}>` +
    `${shape('M18 26Q300 16 582 24Q588 104 580 184Q300 194 20 186Q12 104 18 26Z', down('#fffdf6', '#fff1dc'))}</g></g>` +
    many([96, 504], (x) => bar(x - 46, 8, 92, 32, 5, '#ffd98a', `opacity=".85" transform="rotate(${x < 300 ? -7 : 6} ${x} 24)"`)),
);

/** What a teacher gives back: punched, with the marks still to be filled in. */
const report = paint(
  740,
  590,
  `<g ${softShadow({ y: 8, soft: 9, opacity: 0.42 })}><g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#d99a6a 0.4' })}>${bar(14, 12, 712, 560, 26, down('#fffefa', '#fff6e8'))}</g></g>` +
    many([190, 300, 410], (y) => oval(42, y, 11, 11, '#e9cdb2') + oval(42, y + 2, 9, 9, '#c9a283', 'opacity=".5"')) +
    stroke('M74 30V556', 3, '#f08a84', 'opacity=".5"'),
);
/** Drawn around what counts, in red. */
const ring = paint(300, 134, stroke('M246 22C180 2 60 4 24 46C-8 92 70 124 156 122C246 120 292 88 282 56C272 24 196 10 116 18', 7, '#ee4b4b', 'opacity=".9"'));

/** "clock3", "clock2", "clock1". */
export const countPictures: Pictures = Object.fromEntries(Object.entries(numbers).map(([name, path]) => [name, badge(path)]));

export const challengePictures = (hues: CoverHues): Pictures => ({
  note,
  report,
  'red-ring': ring,
  'cover-left': flap(hues, false),
  'cover-right': flap(hues, true),
  ...countPictures,
});
