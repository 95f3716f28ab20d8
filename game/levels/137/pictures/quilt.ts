import { dice } from '../../../../art/dice';
import type { Picture, Pictures } from '../../../../art/picture';
import { blob, blur, down, groundShadow, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { brass, solid, tool, wood } from '../../../../art/props/prop';
import { puffs } from './workshop';

const [width, height] = [600, 380];
const roll = dice(38);

/** Soft to touch: no edge of it is straight. */
const pillowy = (w: number, h: number, bulge = 8): string => {
  const points: Point[] = [];
  const along = (from: Point, to: Point, out: Point): void => {
    for (const part of [0.08, 0.3, 0.5, 0.7, 0.92]) {
      const swell = Math.sin(part * Math.PI) * bulge;
      points.push([from[0] + (to[0] - from[0]) * part + out[0] * swell, from[1] + (to[1] - from[1]) * part + out[1] * swell]);
    }
  };
  const [l, t, r, b] = [14, 14, w - 14, h - 14];
  along([l, t], [r, t], [0, -1]);
  along([r, t], [r, b], [1, 0]);
  along([r, b], [l, b], [0, 1]);
  along([l, b], [l, t], [-1, 0]);
  return blob(points);
};

const peony = (x: number, y: number, scale: number, hue: string): string => `<g transform="translate(${x} ${y}) scale(${scale})">` +
  `${many([20, 140, 260], (turn) => shape('M0 0C16 -30 44 -42 62 -34C54 -14 30 2 0 0Z', '#3fa06a', `transform="rotate(${turn})"`))}` +
    `${many(range(6), (index) => oval(0, -20, 15, 20, lit('#ffffff', hue, hue), `transform="rotate(${index * 60})"`))}` +
  `${many(range(5), (index) => oval(0, -10, 9, 12, '#ffe3ea', `transform="rotate(${index * 72 + 20})"`))}${oval(0, 0, 7, 7, '#f9c84a')}</g>`;
/** Red, with flowers as large as they come. */
const cloth = (w: number, h: number): string => `${bar(0, 0, w, h, 0, '#e8505a')}${many(range(Math.ceil(w / 120) * Math.ceil(h / 105)), (index) => {
  const columns = Math.ceil(w / 120);
  const row = Math.floor(index / columns);
  return peony(56 + (index % columns) * 120 + (row % 2) * 34, 54 + row * 104, 0.92, index % 2 ? '#ff9db4' : '#ffd3dc');
})}`;
const lining = (x: number, y: number, w: number, h: number): string => `${bar(x, y, w, h, 0, '#fff3dc')}` +
  `${many(range(Math.ceil(w / 36)), (index) => bar(x + index * 36, y, 14, h, 0, '#ffd9b0', 'opacity=".6"'))}`;

const quilted = (w: number, h: number): string => many(range(5), (index) => stroke(`M0 ${(index + 0.5) * (h / 5)}Q${w / 2} ${(index + 0.5) * (h / 5) + 8} ${w} ${(index + 0.5) * (h / 5)}`, 4,
  '#7a1f2a', 'opacity=".14"'));
const sheet = (w: number, h: number, face: string, density = 1): Picture => paint(w, h,
  `<g ${relief({ depth: 10, light: '#ffffff 0.55', dark: '#5a1020 0.4' })}>${inside(pillowy(w, h), face)}</g>`, density);
const seam = (d: string): string => `${stroke(d, 14, '#5a1020', `opacity=".22" ${blur(3)}`)}${stroke(d, 3, '#ffffff', 'opacity=".5"')}`;

const cover = sheet(width, height, cloth(width, height) + quilted(width, height));
const upper = sheet(width, 285, cloth(width, 285) + lining(0, 0, width, 95) + seam(`M0 95H${width}`));
const lower = sheet(width, 285, cloth(width, 285) + lining(0, 190, width, 95) + seam(`M0 190H${width}`));
const strip = sheet(width, 190, lining(0, 0, width, 190) + seam(`M0 95H${width}`));
/** Cloth shows where a side lies over the lining. */
const sideways = (left: boolean): Picture => {
  const [over, free] = left ? [0, 150] : [300, 0];
  return sheet(450, 190, `<g transform="translate(${over} 0)">${inside('M0 0H150V190H0Z', cloth(150, 190))}</g>${lining(free, 0, 300, 190)}` +
    `${seam(`M${free} 95H${free + 300}M${left ? 150 : 300} 0V190`)}`);
};
const packed = sheet(300, 190, cloth(300, 190) + seam('M150 0V190'), 1.3);
const bundle = paint(250, 224, `${groundShadow(125, 212, 124, 12, 0.6)}<g ${relief({ depth: 9, light: '#ffffff 0.55', dark: '#5a1020 0.45' })}>` +
  `${inside(pillowy(250, 224, 6), `${cloth(250, 224)}${bar(0, 150, 250, 80, 0, '#d9404c')}${lining(0, 168, 250, 14)}${lining(0, 196, 250, 14)}`)}</g>${seam('M12 152Q125 162 238 152')}`, 1.5);

const tufts = range(70).map((index): readonly [number, number, number] => [40 + (index % 10) * 58 + roll(-12, 12), 44 + Math.floor(index / 10) * 48 + roll(-10, 10), 38 + roll(-6, 8)]);
const net = `${many(range(31), (index) => stroke(`M${index * 20} 0V${height}`, 2, '#ffffff'))}${many(range(20), (index) => stroke(`M0 ${index * 20}H${width}`, 2, '#ffffff'))}`;

const joy = 'M-34 -44H34M0 -56V-32M-26 -32H26M-24 -22H24V-6H-24ZM-18 2L-10 10M18 2L10 10M-38 14H38M-26 24H26V44H-26Z';
const paper = paint(200, 200, `<g ${relief({ depth: 4, light: '#ffb0a0 0.7', dark: '#7a0a1a 0.4' })}>${shape('M100 2L198 100L100 198L2 100Z', lit('#fff3b0', '#ffd15a', '#f2a73a'))}</g>` +
  `${shape('M100 16L184 100L100 184L16 100Z', lit('#f2403c', '#d9252e', '#b0141f'))}` +
  `${stroke('M100 22L178 100L100 178L22 100Z', 3, '#ffd76a')}` +
  `<g transform="translate(76 100) scale(.6 .95)">${stroke(joy, 7, '#ffd76a')}</g><g transform="translate(124 100) scale(.6 .95)">${stroke(joy, 7, '#ffd76a')}</g>`, 1.4);
const cord = `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#8a4a1e 0.5' })}>${stroke('M46 10V214M204 10V214M8 152H242', 11, '#f9c84a')}` +
  `${stroke('M125 152C70 102 50 136 80 156S112 160 125 152C180 102 200 136 170 156S138 160 125 152M125 152L96 202M125 152L156 204', 10, '#f9c84a')}${oval(125, 152, 13, 12, '#f7b733')}</g>`;

const coil = paint(130, 120, `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#8a4a1e 0.5' })}>` +
  `${many([0, 1, 2], (index) => `<ellipse cx="62" cy="${74 - index * 16}" rx="48" ry="24" fill="none" stroke="#f9c84a" stroke-width="13"/>`)}` +
  `${stroke('M106 72C122 86 122 100 110 110', 10, '#f9c84a')}</g>`, 1.5);
const gauzeRoll = paint(150, 110, `<g ${relief({ depth: 5, light: '#ffffff 1', dark: '#6a8ab0 0.4' })}>${bar(10, 22, 118, 62, 30, down('#ffffff', '#dcecf4'))}` +
  `${oval(122, 53, 16, 31, '#cfe2ee')}</g>${many(range(9), (index) => stroke(`M${26 + index * 10} 26V80`, 1.6, '#9fc0d4', 'opacity=".7"'))}` +
  `${many(range(5), (index) => stroke(`M16 ${34 + index * 10}H112`, 1.6, '#9fc0d4', 'opacity=".7"'))}${stroke('M122 40Q128 53 122 66', 3, '#9fb8c8')}`, 1.5);
const folded = paint(150, 120, `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#5a1020 0.45' })}>` +
  `${inside(pillowy(150, 120, 4), `${cloth(150, 120)}${lining(0, 84, 150, 9)}${lining(0, 102, 150, 9)}`)}</g>`, 1.5);
/** A heavy disc with a handle: under it cotton becomes a quilt. */
const press = tool(150, 150, { tip: [75, 106] }, solid(`<g>${oval(0, 8, 68, 30, '#8a4a28')}${oval(0, -2, 68, 30, lit('#ffe0b0', '#e2a166', '#b4733f'))}</g>`, 4), solid(bar(-12, -92, 24, 92,
  12, wood), 4), solid(bar(-34, -100, 68, 22, 11, brass), 3)).picture;

export const quiltPictures: Pictures = {
  loose: paint(width, height, puffs(tufts), 0.9),
  net: paint(width, height, `<g opacity=".85" ${relief({ depth: 1, light: '#ffffff 0.4', dark: '#5a7a9a 0.9' })}>${inside(pillowy(width, height), net)}</g>`, 0.9),
  pressed: sheet(width, height, `${bar(0, 0, width, height, 0, '#fffaf0')}<g stroke="#c9b49a" stroke-width="3" opacity=".5">` +
    `${many(range(14), (index) => `<path d="M${-200 + index * 70} 0L${180 + index * 70} ${height}M${800 - index * 70} 0L${420 - index * 70} ${height}"/>`)}</g>`, 0.9),
  cover, upper, lower, strip, leftIn: sideways(true), rightIn: sideways(false), packed, bundle,
  paper, cord: paint(250, 224, cord, 1.5),
  纱网: gauzeRoll, 压纱器: press, 被套: folded, 绳子: coil,
};
