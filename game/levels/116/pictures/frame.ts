import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, gradient, groundShadow, inside, lit, paint, relief } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { dusty, height, width } from './portrait';

/** How wide the frame is. */
const RIM = 66;
const [outerWidth, outerHeight] = [width + RIM * 2 - 16, height + RIM * 2 - 16];
const hole = `M${RIM - 8} ${RIM - 8}V${outerHeight - RIM + 8}H${outerWidth - RIM + 8}V${RIM - 8}Z`;
const rim = `M18 4H${outerWidth - 18}Q${outerWidth - 4} 4 ${outerWidth - 4} 18V${outerHeight - 18}Q${outerWidth - 4} ${outerHeight - 4} ${outerWidth - 18} ${outerHeight - 4}H18Q4 ` +
  `${outerHeight - 4} 4 ${outerHeight - 18}V18Q4 4 18 4Z`;

const scroll = `${stroke('M-52 34C-52 4 -30 -12 -6 -6C14 0 12 26 -4 24C-14 22 -12 10 -4 10', 10, '#fff0b0')}${stroke('M34 -52C4 -52 -12 -30 -6 -6', 10, '#fff0b0')}`;
const corner = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})">${scroll}</g>`;

function frame([light, middle, dark]: readonly [string, string, string], density: number): Picture {
  const gilded = (depth: number): string => relief({ depth, light: '#ffffff 0.75', dark: '#5a2a08 0.5' });
  const ornaments = corner(60, 60, 0) + corner(outerWidth - 60, 60, 90) + corner(outerWidth - 60, outerHeight - 60, 180) + corner(60, outerHeight - 60, 270);
  const beads = many(range(11), (index) => oval(130 + index * 42, 30, 7, 7, light) + oval(130 + index * 42, outerHeight - 30, 7, 7, light)) +
    many(range(7), (index) => oval(30, 130 + index * 42, 7, 7, light) + oval(outerWidth - 30, 130 + index * 42, 7, 7, light));
  return paint(outerWidth, outerHeight, `<g ${gilded(7)}><path fill-rule="evenodd" d="${rim}${hole}" fill="${gradient([light, middle, dark, middle, dark], { to: [1, 1] })}"/></g>` +
    `<rect x="${RIM - 14}" y="${RIM - 14}" width="${outerWidth - RIM * 2 + 28}" height="${outerHeight - RIM * 2 + 28}" fill="none" stroke="${dark}" stroke-width="7"/><g ${gilded(3)}>${beads}` +
      `${ornaments}</g>`, density);
}

const golden = frame(['#fff3b0', '#f9c84a', '#c9801f'], 0.9);
const worn = frame(['#e2cfa0', '#b3925a', '#7a5c38'], 0.8);
const tired: Picture = { ...paint(outerWidth, outerHeight, place(worn, 0, 0) + place(over(worn, { kind: 'rust', colour: '#7a6a4a', covers: 0.25, seed: 3, size: 0.6 }), 0, 0)), density: 0.6 };
const framed = paint(outerWidth, outerHeight, `<path d="${rim}" fill="#fff"/>`);

// ---- the back

const [backWidth, backHeight] = [width + 20, height + 20];
const wood = gradient(['#f0c690', '#d9a066', '#b87a44'], { to: [1, 0.3] });
const slat = (x: number, y: number, w: number, h: number): string =>
  `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#5a2a10 0.45' })}>${bar(x, y, w, h, 5, wood)}</g>` +
    `${stroke(w > h ? `M${x + 20} ${y + h * 0.4}H${x + w - 24}` : `M${x + w * 0.4} ${y + 24}V${y + h - 20}`, 2.5, '#9a6234', 'opacity=".4"')}`;
const weave = many(range(28), (index) => `M${index * 21} 0V${backHeight}`) + many(range(20), (index) => `M0 ${index * 21}H${backWidth}`);
const canvas = paint(backWidth, backHeight, `${bar(4, 4, backWidth - 8, backHeight - 8, 4, down('#f3e2c4', '#e2c9a0'))}${stroke(weave, 2, '#b8976a', 'opacity=".28"')}` +
  `${slat(0, 0, backWidth, 44)}${slat(0, backHeight - 44, backWidth, 44)}${slat(0, 0, 44, backHeight)}${slat(backWidth - 44, 0, 44, backHeight)}` +
  `${many([[22, 22], [backWidth - 22, 22], [22, backHeight - 22], [backWidth - 22, backHeight - 22]], ([x, y]) => oval(x!, y!, 7, 7, lit('#ffffff', '#b9aecb', '#6f6685')))}`, 0.7);

const board = (hues: readonly string[], more = ''): Picture => paint(backWidth, backHeight, `<g ${relief({ depth: 6, light: '#ffffff 0.5', dark: '#3a1a08 0.5' })}>` +
  `${bar(4, 4, backWidth - 8, backHeight - 8, 12, gradient([...hues], { to: [1, 1] }))}</g>` +
  `${many(range(5), (index) => stroke(`M24 ${70 + index * 70}C160 ${50 + index * 72} 330 ${92 + index * 66} ${backWidth - 24} ${66 + index * 70}`, 4, '#5a2a10', 'opacity=".22"'))}` +
  `${many([30, backHeight - 30], (y) => many([30, backWidth / 2, backWidth - 30], (x) => oval(x, y, 9, 9, lit('#ffffff', '#b9aecb', '#6f6685'))))}${more}`, 0.5);
const stamp = `<g transform="rotate(-8 ${backWidth / 2} ${backHeight / 2})"><circle cx="${backWidth / 2}" cy="${backHeight / 2}" r="58" fill="none" stroke="#b8433a" stroke-width="7" opacity=".7"/>` +
  `<g opacity=".7">${pawPrint(backWidth / 2, backHeight / 2, '#b8433a', 2)}</g></g>`;

const within = (markup: string, density = 0.6): Picture => paint(backWidth, backHeight, inside(`M44 44H${backWidth - 44}V${backHeight - 44}H44Z`, markup), density);
const blots = [[150, 130, 1], [400, 110, 1.1], [120, 290, 0.9], [300, 250, 1.2], [450, 300, 1]] as const;
const glue = (hue: string, opacity: number, depth: number): string => `<g opacity="${opacity}" ${relief({ depth, light: '#ffffff 0.9', dark: '#8a5a1c 0.5' })}>${many(blots, ([x, y, scale], index) =>
  shape(blob([[x - 60 * scale, y], [x - 24 * scale, y - 40 * scale], [x + 30 * scale, y - 34 * scale], [x + 66 * scale, y - 4], [x + 36 * scale, y + 34 * scale], [x - 20 * scale, y + (28 +
    (index % 2) * 14) * scale]]), hue))}</g>`;

const paper = (hue: string, line: string): Picture => paint(160, 116, `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#7a4a1c 0.4' })}>` +
  `${shape('M10 14L40 8L86 12L148 6L152 60L146 106L90 102L44 110L8 102L14 58Z', hue)}</g>` +
  `${many([36, 56, 76], (y, index) => stroke(`M30 ${y}H${130 - index * 18}`, 5, line, 'opacity=".5"'))}`, 1);

const easel = paint(820, 690, `${groundShadow(410, 660, 330, 22)}<g ${relief({ depth: 5, light: '#ffffff 0.5', dark: '#5a2a10 0.4' })}>${shape('M392 0H428V120H392Z', wood)}` +
  `${both(shape('M-6 60H26L270 660H232Z', wood)).replace(/^/, '<g transform="translate(410 0)">')}</g>` +
  `${bar(60, 560, 700, 34, 12, wood)}</g>`, 0.4);

export const framePictures: Pictures = {
  golden,
  tired,
  frontDust: dusty(framed, 4),
  canvas,
  oldBoard: board(['#a8774a', '#8a5c38', '#6a4428']),
  newBoard: board(['#f6d3a0', '#e2b070', '#c98f50'], stamp),
  backDust: dusty(paint(backWidth, backHeight, bar(0, 0, backWidth, backHeight, 6, '#fff')), 9),
  paper1: paper('#e9d3a0', '#7a4a2a'),
  paper2: paper('#cfd9c0', '#4a6a4a'),
  paper3: paper('#f0c8b4', '#8a3a2a'),
  driedGlue: within(glue('#c98a2e', 0.95, 3), 0.45),
  softGlue: within(glue('#fbffff', 1, 3), 0.45),
  hotWater: { ...coat(paint(backWidth, backHeight, bar(44, 44, backWidth - 88, backHeight - 88, 0, '#fff')), 'spray', { seed: 4 }), density: 0.45 },
  tearMark: paint(90, 60, `${shape('M8 34L30 22L44 30L62 14L82 24L64 36L48 48L30 38Z', '#3a1c10')}${stroke('M8 34L3 38M30 22L26 12M62 14L68 4M82 24L87 21M48 48L52 57', 4, '#b8976a')}`, 1),
  easel,
};
