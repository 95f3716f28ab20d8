import { over } from '../../../../art/dirt';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { centred, down, gloss, groundShadow, lit, mirrored, paint, relief } from '../../../../art/style';

const size = [520, 440] as const;
const soft = relief({ depth: 8, light: '#ffffff 0.7', dark: '#0e4a5c 0.4' });
const fine = relief({ depth: 4, light: '#ffffff 0.8', dark: '#0e4a5c 0.4' });
const shell = lit('#c4f3ea', '#5fc9c2', '#2f9aa2');
const cream = down('#fffaf0', '#f3e0cc');

/** The lower half: its rim is an oval that one looks into. */
const bowl = mirrored([0, 10], [120, 10, 214, 6, 220, -14], [226, 60, 216, 190, 150, 196], [100, 200, 50, 200, 0, 200]);
/** A lid with ears, as seen from the front. */
const lid = mirrored([0, -136], [50, -136, 84, -132, 108, -126], [130, -160, 164, -186, 184, -180], [200, -172, 198, -120, 196, -96], [214, -70, 222, -36, 220, -14], [214, 6, 120, 10, 0, 10]);

const cable = `<g ${fine}>${oval(0, 120, 8, 8, '#fff6cf')}</g>`;
const face = `${both(oval(62, -62, 9, 12, '#1f6f7a'))}${stroke('M-12 -44Q-6 -36 0 -44Q6 -36 12 -44', 5, '#1f6f7a')}${both(oval(98, -42, 15, 9, '#ff9d8e', 'opacity=".6"'))}`;

const bowlFront = `<g ${soft}>${shape(bowl, shell)}</g>${gloss(-150, 70, 12, 56, { turn: 6, opacity: 0.5 })}${cable}`;
const lidFront = `<g ${soft}>${shape(lid, shell)}</g>${both(shape('M134 -128C148 -148 166 -164 180 -164C186 -150 184 -122 180 -106C166 -118 150 -126 134 -128Z', '#ffb3ab'))}${face}` +
  `${gloss(-60, -112, 70, 9, { turn: -3, opacity: 0.6 })}`;

/** Where an earbud stands. */
const slot = (x: number): string => `<g ${relief({ depth: 4, light: '#a9826a 0.5', dark: '#ffffff 0.9' })}>${oval(x, -16, 62, 24, '#e8cdb6')}</g>${oval(x, -14, 46, 16, '#b98f76')}`;
const inner = `<g ${fine}>${oval(0, -16, 219, 40, shell)}</g>${oval(0, -16, 204, 32, cream)}${slot(-96)}${slot(96)}`;
const lidInside = `<g ${soft}>${shape(lid, shell)}</g><g ${relief({ depth: 6, light: '#b98f76 0.45', dark: '#ffffff 0.9' })}>${shape(lid, cream, 'transform="translate(0 -8) scale(.86 .8)"')}</g>` +
  both(oval(92, -62, 54, 40, '#e8cdb6', 'opacity=".75"'));

const closed = centred(size, bowlFront + lidFront, 2);
const insideOnly = centred(size, shape(lid, '#fff', 'transform="translate(0 -8) scale(.86 .8)"'));
const rim = centred(size, oval(0, -16, 204, 32, '#fff'));
const thin = (picture: Picture): Picture => ({ ...picture, density: 0.5 });

/** An earbud with ears of its own, on its stem. */
const bud = (scale: number): string => `<g transform="scale(${scale})"><g ${fine}>${shape('M-26 40H26L20 176C18 196 -18 196 -20 176Z', lit('#ffffff', '#f7f1f4', '#d3c8d6'))}` +
  `${both(shape('M18 -78C30 -112 52 -122 62 -116C70 -104 70 -70 66 -52Z', lit('#ffffff', '#f7f1f4', '#d3c8d6')))}${oval(0, -6, 84, 78, lit('#ffffff', '#faf5f7', '#d3c8d6'))}</g>` +
  `${both(shape('M34 -88C42 -102 52 -108 57 -104C60 -92 60 -76 57 -64Z', '#ffb3ab'))}`;
const mesh = `<g ${relief({ depth: 4, light: '#6a5a78 0.5', dark: '#ffffff 0.9' })}>${oval(0, 2, 46, 42, '#5a4a6a')}</g>${many(range(19), (index) => {
  const ring = index === 0 ? 0 : index < 7 ? 1 : 2;
  const turn = (index * Math.PI) / (ring === 2 ? 6 : 3);
  return oval(Math.cos(turn) * ring * 15, 2 + Math.sin(turn) * ring * 13.5, 4, 4, '#a594b8');
})}`;
const budPicture = (scale: number, density: number): Picture => paint(190 * scale, 330 * scale, `<g transform="translate(${95 * scale} ${130 * scale})">${bud(scale)}${mesh}</g></g>`, density);
const large = budPicture(1.36, 1);

/** What plays into them. */
const phone = paint(130, 226, `<g transform="rotate(5 65 113)"><g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#1e1430 0.5' })}>${bar(14, 10, 102, 206, 18, '#5a4a72')}</g>` +
  `${bar(21, 18, 88, 190, 12, down('#ffd9e4', '#c9b8f2'))}${bar(50, 22, 30, 7, 3, '#5a4a72')}<g transform="translate(46 84) rotate(12)">${bud(0.19)}${mesh}</g></g>` +
  `<g transform="translate(84 84) rotate(-12)">${bud(0.19)}${mesh}</g></g>${place(emoji('musical-notes', 52), 39, 142)}</g>`, 1.1);

export const casePictures: Pictures = {
  shadow: paint(560, 80, groundShadow(280, 40, 250, 30), 0.5),
  phone,
  bowl: centred(size, bowlFront),
  lid: centred(size, lidFront),
  lidInside: centred(size, lidInside, 0.9),
  inner: centred(size, inner, 0.9),
  caseDirt: thin(over(closed, { kind: 'dust', colour: '#a99a8c', covers: 0.4, seed: 6, spares: [[260, 170, 100, 44]] },
    { kind: 'smears', colour: '#a8805a', covers: 0.16, seed: 8, size: 0.8, spares: [[260, 170, 100, 44]] }, { kind: 'crumbs', colour: '#e8c89a', covers: 0.2, seed: 3, size: 0.7 })),
  lidDirt: thin(over(insideOnly, { kind: 'dust', colour: '#a99a8c', covers: 0.5, seed: 2, size: 0.7 })),
  lidGrime: thin(over(insideOnly, { kind: 'grease', colour: '#d9b06a', covers: 0.22, seed: 5, size: 0.6 })),
  slotDirt: thin(over(rim, { kind: 'dust', colour: '#8a7a70', covers: 0.55, seed: 4, size: 0.5 }, { kind: 'crumbs', colour: '#a8784a', covers: 0.45, seed: 7, size: 0.6 })),
  bud: budPicture(0.72, 1.2),
  largeBud: large,
  budDirt: thin(over(large, { kind: 'smears', colour: '#b99a78', covers: 0.22, seed: 3, size: 0.6 }, { kind: 'dust', colour: '#a99a8c', covers: 0.42, seed: 8, size: 0.6 })),
};
