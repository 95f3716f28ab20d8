import { place, type Pictures } from '../../../../art/picture';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, cropped, down, inside, lit, paint, relief } from '../../../../art/style';
import { fabric } from '../../../../art/textures';
import { basin, dirtBeforeWashes, pool, wetness } from '../../../gameform/carpet/pictures/dirt';

const width = 580;
const height = 590;

type Round = readonly [x: number, y: number, rx: number, ry: number, turn?: number];

/** Everything is drawn around x = 0: a bear that lies on its belly, arms and legs spread. */
const limbs: readonly Round[] = [[-178, 250, 92, 52, 24], [178, 250, 92, 52, -24], [-126, 506, 66, 70, 20], [126, 506, 66, 70, -20]];
const ears: readonly Round[] = [[-76, 62, 38, 38], [76, 62, 38, 38]];
const trunk: Round = [0, 358, 156, 182];
const head: Round = [0, 138, 118, 100];

const round1 = (value: number): number => Math.round(value);

/** A round shape with a fluffy rim, always drawn the same way round, so that shapes may overlap. */
function fluffy([x, y, rx, ry, turn = 0]: Round): string {
  const tufts = Math.round((rx + ry) / 9);
  const radians = (turn * Math.PI) / 180;
  const at = (angle: number, reach: number) => {
    const [dx, dy] = [Math.cos(angle) * rx * reach, Math.sin(angle) * ry * reach];
    return `${round1(x + dx * Math.cos(radians) - dy * Math.sin(radians))} ${round1(y + dx * Math.sin(radians) + dy * Math.cos(radians))}`;
  };
  const step = (Math.PI * 2) / tufts;
  return `M${at(0, 0.97)}${range(tufts).map((index) => `Q${at((index + 0.5) * step, 1.09)} ${at((index + 1) * step, 0.97)}`).join('')}Z`;
}

const outline = [...limbs, ...ears, trunk, head].map(fluffy).join('');
const centred = (markup: string): string => `<g transform="translate(${width / 2} 0)">${markup}</g>`;
/** Only where the bear is, in the box of its picture. */
const onBear = (markup: string): string => centred(inside(outline, `<g transform="translate(${-width / 2} 0)">${markup}</g>`));

const white = lit('#ffffff', '#fffdf8', '#f3ece4', '#ddd2cc');
const soft = relief({ depth: 7, light: '#ffffff 0.8', dark: '#8a7a86 0.35' });
const tuft = (x: number, y: number, turn: number): string => `<path d="M-9 -4Q0 8 9 -4" transform="translate(${x} ${y}) rotate(${turn})"/>`;
const curls = `<g fill="none" stroke="#cfc2c0" stroke-width="3.5" stroke-linecap="round" opacity=".7">${many(range(34), (index) =>
  tuft(round1(Math.sin(index * 2.4) * 120), 250 + ((index * 53) % 250), Math.sin(index) * 30))}</g>`;

const pad = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})">` +
  `${oval(0, 12, 24, 19, lit('#ffd0ca', '#f7a49d'))}${many([[-24, -14], [-8, -24], [10, -24], [26, -12]], ([dx, dy]) => oval(dx!, dy!, 9, 10, lit('#ffd0ca', '#f7a49d')))}</g>`;

const face = both(oval(76, 64, 20, 20, lit('#ffd9d3', '#f9b6ae')) + oval(72, 152, 17, 10, '#ffb3ab', 'opacity=".65"')) +
  `<g ${relief({ depth: 4, dark: '#8a7a86 0.3' })}>${oval(0, 170, 44, 33, '#ffffff')}</g>` +
  `${shape('M-17 150C-10 142 10 142 17 150C18 160 6 168 0 168C-6 168 -18 160 -17 150Z', lit('#7a5a74', '#4a3346', '#2e1e34'))}` +
  `${stroke('M0 168V178', 5, '#4a3346')}${oval(-6, 150, 5, 3, '#ffffff', 'opacity=".8"')}`;

const scarf = `<g ${relief({ depth: 5 })}>` +
  `${shape('M-104 214C-60 250 60 250 104 214C112 226 112 240 104 250C56 284 -56 284 -104 250C-112 240 -112 226 -104 214Z', down('#ff9d7e', '#f2675c', '#d94a4a'))}` +
  `${shape('M44 262L92 258L104 340L60 346Z', down('#ff8f7c', '#dd4f4c'))}</g>${stroke('M62 340L66 356M76 339L80 355M90 337L94 353', 6, '#ffd0c0')}`;

/** The right one; its shoulder is where it turns. */
const arm = `<g ${soft}>${shape(fluffy(limbs[1]!), white)}</g>${pad(206, 258, 66)}`;

const ink = '#4a3346';
const sadEyes = both(`${oval(43, 124, 13, 16, '#3a2638')}${oval(39, 117, 4.5, 5.5, '#ffffff')}${oval(48, 131, 3, 3, '#ffffff', 'opacity=".7"')}${stroke('M26 98Q40 90 58 104', 6, ink)}`) +
  `${stroke('M-15 188Q0 174 15 188', 5, ink)}${shape('M62 136C70 148 74 154 74 161A11 11 0 0 1 52 161C52 154 56 148 62 136Z', down('#e8f8ff', '#8fd0f5'))}`;
const gladEyes = both(stroke('M28 128Q44 110 60 128', 7, ink)) + stroke('M-17 178Q0 198 17 178', 5, ink);

const body = centred(
  `<g ${soft}>${many(limbs.slice(2), (limb) => shape(fluffy(limb), white))}</g><g ${soft}>${shape(fluffy(trunk), white)}</g>${curls}` +
    `${pad(-132, 522, -14)}${pad(132, 522, 14)}` +
    `<g ${soft}>${many(ears, (ear) => shape(fluffy(ear), white))}${shape(fluffy(head), white)}</g>${scarf}${face}`);
const whole = paint(width, height, centred(both(arm)) + body);

/** Turned over: woven cloth, a seam all around, and a label with a paw. */
const back = paint(width, height, onBear(place(fabric(width, height, { colours: ['#f3dcc0', '#e3c29c'] }), 0, 0)) + centred(
  `${inside(outline, `${many([...limbs, trunk, head], ([x, y, rx, ry, turn = 0]) =>
    `<ellipse rx="${rx - 16}" ry="${ry - 16}" transform="translate(${x} ${y}) rotate(${turn})" fill="none" stroke="#b98a66" stroke-width="4" stroke-dasharray="12 10" opacity=".5"/>`)}`)}` +
    `<g ${relief({ depth: 4 })}>${shape('M-58 330H58Q66 330 66 338V402Q66 410 58 410H-58Q-66 410 -66 402V338Q-66 330 -58 330Z', '#fff7ea')}</g>` +
    `<g transform="translate(0 372)">${oval(0, 8, 17, 14, '#f2675c')}${many([[-20, -8], [-7, -18], [8, -18], [21, -7]], ([x, y]) => oval(x!, y!, 7, 8, '#f2675c'))}</g>`));

const shade = paint(width, height, centred(`<g ${blur(8)} transform="translate(5 8) scale(.99)">${shape(outline, '#1f5f86', 'opacity=".45"')}</g>`), 0.4);

/** He has been at a feast, and then in the garden. His face, his scarf and the label on his back stay free. */
const spares = [[290, 146, 100, 78], [290, 236, 118, 34], [364, 300, 40, 44], [290, 374, 54, 36]] as const;
const dirt = dirtBeforeWashes(whole, [0.14, 0.34, 0.58, 1],
  { kind: 'haze', colour: '#9c8064', covers: 0.24 },
  { kind: 'grease', colour: '#e9a33c', covers: 0.2, seed: 5, spares, size: 0.8 },
  { kind: 'splashes', colour: '#b0589c', covers: 0.14, seed: 9, spares },
  { kind: 'mud', covers: 0.5, seed: 8, spares });

export const bearPictures: Pictures = {
  bear: paint(width, height, body),
  arm: cropped([80, 180, 220, 150], arm, 2),
  sad: cropped([-80, 80, 160, 120], sadEyes, 2),
  glad: cropped([-80, 80, 160, 120], gladEyes, 2),
  back,
  shade,
  basin,
  pool,
  wet: wetness(whole),
  ...dirt,
};
