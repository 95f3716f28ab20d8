import { coat } from '../../../../art/coats';
import { dice } from '../../../../art/dice';
import { over } from '../../../../art/dirt';
import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, gloss, glow, inside, line, paint, relief, softShadow, tube, type Point } from '../../../../art/style';
import { glass, water } from '../sizes';

const [width, height] = glass;
const [wide, high] = water;
const roll = dice(3);
const thin = (picture: Picture, density = 0.45): Picture => ({ ...picture, density });

const bed = line(range(9).map((index): Point => [index * (width / 8), height - 62 + [6, -8, -14, 0, 8, -4, -16, -6, 4][index]!]));
const gravel = `${shape(`${bed}V${height - 8}H0Z`, down('#f6dfb0', '#dcb37c'))}${many(range(150), () => {
  const [x, y] = [roll(8, width - 8), roll(height - 54, height - 14)];
  return oval(x, y, roll(4, 8), roll(3, 5), ['#fff3d6', '#e9b98a', '#c99a72', '#f2c9a8'][Math.floor(roll(0, 4))]!, 'opacity=".8"');
})}`;
const box = `M8 20H${width - 8}V${height - 16}Q${width - 8} ${height - 8} ${width - 16} ${height - 8}H16Q8 ${height - 8} 8 ${height - 16}Z`;
const back = paint(width, height, inside(box, `<rect width="${width}" height="${height}" fill="${down('#f1fafc', '#dbecf0')}"/>${gravel}`), 0.8);
const rims = `<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#1e1430 0.5' })}>${bar(0, 0, width, 24, 9, down('#6a5a88', '#4a3a66'))}` +
  `${bar(0, height - 18, width, 18, 8, down('#6a5a88', '#4a3a66'))}</g>`;
/** What one sees of the glass itself. */
const front = paint(width, height, `<path d="${box}" fill="none" stroke="#ffffff" stroke-width="6" opacity=".7"/>` +
  `${inside(box, many([[90, 44], [160, 16], [600, 30]] as const, ([x, w]) => shape(`M${x + 120} 0H${x + 120 + w}L${x + w - 60} ${height}H${x - 60}Z`, '#ffffff', 'opacity=".16"')))}${rims}`, 0.9);

/** Its surface is a wave: it rises and sinks as a whole. */
const full = (hues: readonly string[], surface: string, more = ''): Picture => paint(wide, high, `<rect y="6" width="${wide}" height="${high - 6}" fill="${down(...hues)}"/>${more}` +
  `${stroke(line(range(9).map((index): Point => [index * (wide / 8), index % 2 ? 5 : 10])), 7, surface)}`, 0.5);
const rays = many([[120, 60], [330, 90], [590, 50]] as const, ([x, w]) => shape(`M${x} 8H${x + w}L${x + w * 1.7} ${high}H${x - w}Z`, '#ffffff', 'opacity=".16"'));

// ---- dirt, from the outside to the inside

const pane = paint(width, height, `<path d="${box}" fill="#fff"/>`);
/** Whoever lives in there looks out. */
const spares = [[300, 190, 180, 92], [560, 250, 110, 76]] as const;
const dust = over(pane, { kind: 'dust', colour: '#b3a594', covers: 0.26, seed: 4, spares }, { kind: 'splashes', colour: '#9a8a76', covers: 0.07, seed: 9, size: 0.8, spares });
const algae = over(pane, { kind: 'moss', colour: '#7fb04a', covers: 0.24, seed: 6, size: 0.9, spares });
/** What lies among the gravel looks like a part of it, and nobody would find it. */
const above = [...spares, [width / 2, height, width * 0.6, 86]] as const;
const slime = over(pane, { kind: 'smears', colour: '#93a04a', covers: 0.2, seed: 12, spares: above }, { kind: 'moss', colour: '#5f8a3a', covers: 0.1, seed: 3, size: 0.7, spares: above });
const corner = (x: number, y: number, w: number, h: number): string => {
  const points = range(12).map((index): Point => {
    const turn = (index * Math.PI) / 6;
    const grow = index % 2 ? 1 : 0.76;
    return [x + Math.cos(turn) * w * grow, y + Math.sin(turn) * h * grow];
  });
  return shape(blob(points), '#6a5a34') + many(range(7), () => oval(x + roll(-w * 0.5, w * 0.5), y + roll(-h * 0.5, h * 0.5), roll(4, 10), roll(4, 8), '#8a7a4a'));
};
const corners = paint(width, height, inside(box, `<g ${relief({ depth: 4, light: '#c9bb7a 0.6', dark: '#2e2410 0.5' })}>` +
  `${corner(14, 60, 60, 90)}${corner(width - 14, 70, 56, 96)}${corner(20, height - 30, 130, 70)}${corner(width - 20, height - 30, 136, 76)}</g>`), 0.7);

const frond = (points: readonly Point[], hue: string): string => shape(tube(points, 16, 26, 18, 4), hue);
const weed = (hue: string, tall: number): Picture => paint(110, tall, `<g ${relief({ depth: 3, light: '#ffffff 0.4', dark: '#1e4a2a 0.4' })}>` +
  `${frond([[40, tall], [26, tall * 0.66], [44, tall * 0.34], [30, 12]], hue)}${frond([[56, tall], [68, tall * 0.7], [52, tall * 0.42], [66, tall * 0.16]], hue)}` +
  `${frond([[70, tall], [90, tall * 0.76], [80, tall * 0.54], [98, tall * 0.36]], hue)}</g>`, 1);
const scrap = (turn: number): Picture => paint(74, 60, `<g transform="rotate(${turn} 37 30)" ${relief({ depth: 2, light: '#c4dc8a 0.6', dark: '#2e4a1a 0.4' })}>` +
  `${shape(tube([[8, 40], [26, 18], [46, 38], [66, 16]], 6, 16, 10, 3), '#6f9a3c')}` +
  `${shape(tube([[26, 22], [34, 42], [52, 52]], 5, 10, 3), '#557a30')}</g>`, 0.9);

const bowlShape = 'M34 34C-6 60 -2 150 46 164H144C192 150 196 60 156 34Z';
const bowl = paint(190, 176, `<g ${softShadow({ y: 4, soft: 4, opacity: 0.25 })}>${shape(bowlShape, '#e8f6fb', 'opacity=".9"')}</g>` +
  `${inside(bowlShape, `<rect y="62" width="190" height="110" fill="${down('#9fe0f5', '#5fb8e2')}"/>` +
  `<rect y="58" width="190" height="8" fill="#ffffff" opacity=".8"/>`)}`, 1);
const bowlFront = paint(190, 176, `<path d="${bowlShape}" fill="none" stroke="#ffffff" stroke-width="6" opacity=".8"/>${oval(95, 34, 62, 10, 'none', 'stroke="#ffffff" stroke-width="6"')}` +
  `${gloss(42, 96, 9, 34, { turn: 8, opacity: 0.8 })}`, 1);

export const tankPictures: Pictures = {
  back, front, bowl, bowlFront,
  murky: full(['#c9c27a 0.55', '#a5a35a 0.7', '#83853f 0.8'], '#e2dc9a'),
  clear: full(['#a5e6fa 0.4', '#5fc2ee 0.5', '#3f9fdc 0.62'], '#ffffff', rays),
  dust: thin(dust), algae: thin(algae, 0.55), slime: thin(slime, 0.55), corners,
  foam: coat(pane, 'foam', { seed: 5, size: 1.3, density: 0.4 }),
  scrap1: scrap(0), scrap2: scrap(70),
  weed1: weed('#5fb85a', 220), weed2: weed('#f28aa0', 150), weed3: weed('#3fa58a', 180),
  castle: emoji('castle', 170), coral: emoji('coral', 120), shell: emoji('spiral-shell', 54, { turn: 20 }),
  angelfish: emoji('tropical-fish', 120), blue: emoji('fish', 110), puffer: emoji('blowfish', 116),
  mask: emoji('diving-mask', 170),
  hose: paint(60, 420, `<g ${relief({ depth: 3 })}>${shape(tube([[30, 4], [24, 130], [36, 260], [30, 396]], 20, 20), '#5bb8f2')}${bar(10, 384, 40, 32, 8, '#5b4574')}</g>`, 0.8),
  sideboard: paint(1100, 190, `<g ${softShadow({ y: 5, soft: 6 })}><g ${relief({ depth: 5, light: '#ffffff 0.5', dark: '#7a3b1e 0.35' })}>${bar(6, 4, 1088, 30, 10, down('#f0c48c', '#d99a5e'))}` +
    `${bar(40, 32, 1020, 150, 12, down('#e2ab72', '#c98a50'))}</g></g>${many([60, 396, 732], (x) => bar(x, 48, 312, 118, 8, down('#f0c48c', '#dca468')) + oval(x + 156, 76, 10, 10, '#fff3c0'))}`, 0.7),
  bubble: paint(30, 30, `<circle cx="15" cy="15" r="12" fill="#ffffff" fill-opacity=".3" stroke="#ffffff" stroke-width="2.5"/>${oval(11, 10, 3.5, 2.5, '#ffffff')}`, 1),
  drop: paint(16, 16, oval(8, 8, 7, 7, glow('#ffffff 1', '#9fe0f5 0.9', '#5fb8e2 0.6'))),
};
