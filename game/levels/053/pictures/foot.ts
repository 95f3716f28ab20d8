import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { sigh } from '../../../../art/sigh';
import { blob, down, glow, groundShadow, inside, lit, paint, relief } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { FOOT, NAIL, toes } from '../sole';

const { width, height } = FOOT;
const skin = lit('#fff0e2', '#ffd9bc', '#f7b994');
const volume = relief({ depth: 8, light: '#fff8ee 0.7', dark: '#b4562c 0.3' });
const rosy = (x: number, y: number, across: number, up: number): string => oval(x, y, across, up, glow('#ff9a88 0.3', '#ffa394 0.18', '#ffad9e 0'));

/** Broad at the ball, narrow at the arch, round at the heel. */
const soleShape = blob([[60, 214], [104, 176], [180, 146], [262, 130], [344, 138], [404, 188], [410, 262], [378, 338], [344, 410], [338, 480], [326, 548],
  [268, 590], [200, 590], [142, 552], [126, 484], [118, 410], [82, 330], [56, 268]]);

const sole = paint(width, height, `<g ${volume}>${shape(soleShape, skin)}</g>` +
  inside(soleShape, `<g opacity=".5">${rosy(314, 236, 96, 92) + rosy(134, 246, 78, 80) + rosy(232, 516, 104, 78)}</g>`) +
  stroke('M150 372Q214 344 296 372M168 402Q224 382 284 402', 5, '#d98a62', 'opacity=".28"'));

/** The edge of a short nail looks over it. */
const toe = ({ across, up }: (typeof toes)[number]): Picture => {
  const [w, h] = [across * 2 + 12, up * 2 + 28];
  const [x, y] = [w / 2, h / 2];
  return paint(w, h, `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#c98a6a 0.5' })}>${oval(x, y - up + 10, across * 0.62, 20, '#fff6ea')}</g><g ${volume}>` +
    `${oval(x, y, across, up, skin)}</g>${rosy(x, y + up * 0.08, across * 0.72, up * 0.66)}`);
};

/** Long, and grown a little askew. */
const nail = ({ across }: (typeof toes)[number], index: number): Picture => {
  const half = across * 0.66;
  const lean = (index % 2 ? -1 : 1) * half * 0.22;
  const h = NAIL + 24;
  const d = `M${-half} ${h - 4}C${-half - 2} 16 ${-half * 0.8 + lean} 4 ${lean} 4C${half * 0.8 + lean} 4 ${half + 2} 16 ${half} ${h - 4}Z`;
  return paint(half * 2 + 16, h, `<g transform="translate(${half + 8} 0)"><g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#a8743c 0.4' })}>` +
    `${shape(d, down('#fffdf4', '#fbeccb', '#f3d5b4'))}</g>${stroke(`M${-half * 0.4} 18V${h - 14}M${half * 0.3} 16V${h - 14}`, 2.5, '#d9b27c', 'opacity=".5"')}</g>`);
};

const cushion = paint(560, 200, groundShadow(280, 176, 270, 22) +
  `<g ${relief({ depth: 9, light: '#ffffff 0.6', dark: '#1f5a60 0.35' })}>` +
  `${shape('M40 96C30 40 120 34 280 34C440 34 530 40 520 96C536 160 500 178 280 178C60 178 24 160 40 96Z', down('#9be0da', '#56b8bb', '#3a98a2'))}</g>` +
  `<g transform="translate(280 0)">${both(stroke('M96 40C128 80 128 130 100 172M182 46C222 84 222 130 188 168', 5, '#ffffff', 'opacity=".35"'))}</g>` +
  many(range(2), (side) => oval(side ? 526 : 34, 100, 12, 12, lit('#fff3b0', '#f9c84a', '#d98a2b'))), 1.5);

export const footPictures: Pictures = {
  sole,
  cushion,
  cloud: sigh,
  feather: emoji('feather', 120),
  ...Object.fromEntries(toes.flatMap((one, index) => [[`toe${index + 1}`, toe(one)], [`nail${index + 1}`, nail(one, index)]])),
};

/** All that mud can lie on. */
export const outline = soleShape + toes.map(({ x, y, across, up }) => `M${x - across} ${y}a${across} ${up} 0 1 0 ${across * 2} 0a${across} ${up} 0 1 0 ${-across * 2} 0Z`).join('');
