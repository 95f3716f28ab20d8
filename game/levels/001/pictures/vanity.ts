import type { Pictures } from '../../../../art/picture';
import { down, glow, gloss, gradient, inside, lit, mirrored, paint, relief, softShadow } from '../../../../art/style';
import { art } from '../../../../art/props';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { cupboard, tableTop } from '../../../gameform/storage/furniture';
import { turned } from '../../../gameform/storage/turned';

const body = relief({ depth: 5, light: '#ffffff 0.9', dark: '#c9705a 0.3' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#b0604a 0.35' });
const rose = down('#ffd9d0', '#ffbfb4');
const cream = down('#fff8ef', '#ffe3d2');

const frame = mirrored([0, 34], [40, 34, 78, 40, 112, 54], [134, 40, 156, 26, 178, 12], [190, 4, 204, 10, 204, 24], [204, 52, 205, 82, 206, 108],
  [224, 130, 234, 158, 234, 190], [234, 240, 234, 290, 234, 344]);
const glass = mirrored([0, 60], [122, 60, 206, 110, 206, 194], [206, 244, 206, 294, 206, 344]);
const ear = (side: number): string => `<g transform="scale(${side} 1)">${shape('M142 58Q160 44 178 34Q182 32 182 38L184 90Q166 68 142 58Z', '#ff9d98', 'opacity=".7"')}</g>`;
const bulbs = [[0, 47], [84, 56], [152, 88], [198, 136], [220, 196], [220, 262]] as const;
const bulb = (x: number, y: number): string => oval(x, y, 22, 22, glow('#fff6cf 0.9', '#fff6cf 0')) + `<g ${thin}>${oval(x, y, 8, 8, lit('#ffffff', '#fff3c4', '#ffdc8a'))}</g>`;

/** The table's mirror has a cat's ears. */
const mirror = paint(484, 352,
  `<g transform="translate(242 0)"><g ${softShadow({ y: 4, soft: 5 })}><g ${body}>${shape(frame, rose)}</g></g>${ear(1)}${ear(-1)}` +
  `${shape(glass, gradient(['#f3fcff', '#cdeaf5', '#e6f6fb'], { to: [1, 1] }))}` +
    inside(glass, shape('M-210 330L90 30H150L-210 390ZM-60 350L200 90V160L14 350Z', '#ffffff', 'opacity=".5"') + bar(-206, 40, 412, 60, 0, down('#6a9ab0 0.25', '#6a9ab0 0'))) +
    many(bulbs, ([x, y]) => bulb(x, y) + (x ? bulb(-x, y) : '')) + '</g>');

/** A low step in front of the mirror. */
const step = paint(484, 36, `<g ${softShadow({ y: 3, soft: 3 })}><g ${thin}>${bar(6, 4, 472, 24, 10, cream)}</g></g>`);

/** Lies under the mess. */
const cloth = paint(1130, 250,
  `<g ${softShadow({ y: 3, soft: 4, opacity: 0.16 })}>${bar(16, 10, 1098, 222, 111, down('#def3ec', '#cfeae2'))}</g>` +
  `<rect x="34" y="26" width="1062" height="190" rx="95" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="2 14" stroke-linecap="round" opacity=".9"/>` +
    many([[150, 150, -20], [330, 92, 12], [520, 166, -8], [700, 88, 20], [880, 160, -14], [1010, 96, 10]], ([x, y, turn]) => pawPrint(x!, y!, '#f3fffb', 1.1, turn)), 1);

/** Where the razor stands and loads; its lamp shows that it belongs here. */
const charger = paint(92, 50,
  `<g ${softShadow({ y: 3, soft: 3 })}><g ${thin}>${shape('M16 12H76L86 34Q88 40 80 40H12Q4 40 6 34Z', down('#ffffff', '#e2dcec'))}</g></g>` +
  `${oval(46, 28, 5, 5, lit('#d8ffd0', '#6fdc7a'))}${gloss(22, 26, 3, 7, { turn: 12 })}`);

/** The air beside the running razor. */
const buzz = paint(26, 60, stroke('M22 10Q12 30 22 50M10 4Q-4 30 10 56', 4, '#3fb3b5', 'opacity=".85"'));

export const vanity: Pictures = {
  cupboard: cupboard({ body: rose, back: down('#f6d9c4', '#fdeadb'), boards: cream, shade: '#9a4f32' }),
  table: tableTop(['#fff1e2', '#ffe4cd', '#fbd6ba'], '#9a4f32'),
  mirror, step, cloth, charger, buzz,
  razor: turned(art('shaver', 0.52), 45, 44, 122),
};

