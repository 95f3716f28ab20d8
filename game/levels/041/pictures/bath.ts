import type { Picture, Pictures } from '../../../../art/picture';
import { blur, colour, down, gloss, gradient, groundShadow, inside, lit, paint, relief } from '../../../../art/style';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';

/** A tub of glass: one sees what goes on in it. Its places are in ../bath.ts. */
const WIDTH = 640;
const HEIGHT = 320;
const solid = relief({ depth: 7, light: '#ffffff 0.9', dark: '#3a7a9c 0.35' });
const basin = 'M30 40H610C612 150 590 262 520 280H120C50 262 28 150 30 40Z';
const foot = (x: number): string => `<g ${relief({ depth: 4 })}>` +
  `${shape(`M${x - 34} 272H${x + 34}C${x + 30} 296 ${x + 20} 312 ${x} 312C${x - 20} 312 ${x - 30} 296 ${x - 34} 272Z`, lit(colour.goldLight, colour.gold, colour.goldDark))}</g>`;

const back = paint(WIDTH, HEIGHT, `${groundShadow(320, 304, 300, 16)}${foot(150)}${foot(490)}` +
  `${shape(basin, gradient(['#eefaff 0.85', '#cdeaf6 0.8', '#b5dcee 0.85'], { to: [0.6, 1] }))}${oval(320, 40, 290, 20, down('#a9d4e8 0.8', '#d9f0fa 0.8'))}`, 1.3);
const front = paint(WIDTH, HEIGHT, `${shape(basin, gradient(['#ffffff 0.34', '#dff4fd 0.1', '#a8d8ee 0.3'], { to: [1, 1] }))}` +
  `${stroke('M60 70C62 150 80 220 124 252', 13, '#ffffff', 'opacity=".75"')}${stroke('M96 74C98 130 106 170 124 200', 7, '#ffffff', 'opacity=".5"')}` +
    `${stroke('M580 90C578 150 566 200 540 234', 7, '#ffffff', 'opacity=".45"')}` +
  `<g ${solid}>${shape('M22 30C160 62 480 62 618 30C634 26 640 44 624 54C480 88 160 88 16 54C0 44 6 26 22 30Z', down('#ffffff', '#e6f4fb', '#bfdcec'))}</g>`, 1.3);

/** What has run in, behind the cat and before it; they are clipped while the water rises. */
const pool = 'M10 14C120 34 460 34 570 14C564 110 544 196 480 210H100C36 196 16 110 10 14Z';
const waterBehind = paint(580, 212, shape(pool, down('#8fd2f0', '#6fbfe6', '#58abd8'), 'opacity=".85"'), 1);
const waterBefore = paint(580, 212, shape(pool, down('#a9e2f8 0.5', '#7cc9ec 0.48', '#5cb2de 0.6')) +
  inside(pool, many([[70, 120, 8], [110, 170, 6], [200, 150, 9], [330, 180, 7], [430, 130, 9], [500, 90, 6], [270, 100, 5], [390, 80, 6]],
    ([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#ffffff" opacity=".3"/>${oval(x! - r! * 0.3, y! - r! * 0.3, r! * 0.35, r! * 0.3, '#ffffff', 'opacity=".9"')}`)), 1);
/** Plays on the water. */
const ripple = paint(560, 40, many(range(6), (index) => stroke(`M${30 + index * 90} ${16 + (index % 2) * 8}q20 -9 40 0t40 0`, 5, '#ffffff', 'opacity=".8"')), 1);

const metal = gradient(['#fff6c9', '#f9cf5a', '#dd9a35'], { to: [1, 0.5] });
const tap = paint(170, 190, `<g ${relief({ depth: 5 })}>${shape('M20 180V92C20 52 50 40 84 40H104C140 40 152 64 152 96V112H116V98C116 82 110 76 98 76H84C66 76 58 84 58 100V180Z', metal)}` +
  `<rect x="108" y="104" width="52" height="16" rx="7" fill="${metal}"/><rect x="10" y="170" width="60" height="18" rx="8" fill="${metal}"/></g>`);
/** Is turned. */
const handle = paint(90, 64, `<g ${relief({ depth: 4 })}>${oval(45, 36, 9, 22, metal)}` +
  `${shape('M10 14C10 4 80 4 80 14C80 26 62 28 45 28C28 28 10 26 10 14Z', lit(colour.coralLight, colour.coral, colour.coralDark))}</g>`);

const rug = paint(620, 150, `${groundShadow(310, 92, 305, 54, 0.25)}<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#a8483c 0.3' })}>${oval(310, 76, 296, 62, '#ffd9cf')}</g>` +
  `${oval(310, 74, 258, 50, '#fffaf3')}${oval(310, 73, 222, 40, '#ffc4b8')}${oval(310, 72, 178, 30, '#fff3ea')}` +
  many(range(44), (index) => {
    const angle = (index / 44) * Math.PI * 2;
    const [x, y] = [310 + Math.cos(angle) * 296, 76 + Math.sin(angle) * 62];
    return stroke(`M${x.toFixed(0)} ${y.toFixed(0)}l${(Math.cos(angle) * 12).toFixed(0)} ${(Math.sin(angle) * 8 + 3).toFixed(0)}`, 6, '#ffc9bd');
  }), 1);

/** A wet place where something has stood. */
const puddle = paint(130, 34, `${oval(60, 18, 56, 12, '#7cc4e6', `opacity=".4" ${blur(1.5)}`)}${oval(112, 14, 12, 5, '#7cc4e6', 'opacity=".4"')}${oval(46, 14, 20, 3, '#ffffff', 'opacity=".8"')}`, 1);
const drop = (hue: readonly [string, string, string]): Picture =>
  paint(60, 76, `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#7a4a7a 0.3' })}>${shape('M30 4C38 22 54 34 54 50A24 22 0 0 1 6 50C6 34 22 22 30 4Z', lit(...hue))}</g>` +
    `${gloss(22, 44, 5, 9, { turn: 14 })}`);

export const bathPictures: Pictures = {
  浴缸后: back, 浴缸前: front, waterBehind, waterBefore, ripple, tap, handle, rug, puddle,
  gelDrop: drop(['#e9fff9', '#8fe6d6', '#3fb8ae']), milkDrop: drop(['#ffffff', '#ffe3ee', '#f5b3cc']),
};
