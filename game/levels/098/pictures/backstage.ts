import { blob, down, glow, gradient, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const [width, height] = [1700, 750];
const at = (x: number, y: number, markup: string, scale = 1): string => `<g transform="translate(${x} ${y}) scale(${scale})">${markup}</g>`;

/** It is late: the moon stands in the round window. */
const lattice = 'M-100 0H100M0 -100V100M-72 -72L-38 -38M72 -72L38 -38M-72 72L-38 38M72 72L38 38M-38 -38H38V38H-38Z';
const window = `<g ${relief({ depth: 6, light: '#ffe0c0 0.7', dark: '#6a2c24 0.3' })}><circle r="118" fill="#c98272"/></g><circle r="100" fill="${down('#5a6ea8', '#8f92c4', '#d8a8b8')}"/>` +
  `${oval(36, -34, 60, 60, glow('#fff6d0 0.7', '#fff6d0 0'))}${oval(36, -34, 27, 27, '#fff8dc')}${many([[-50, -50], [-66, 10], [-14, -74], [70, 30]], ([x, y]) => oval(x!, y!, 3, 3, '#fff8dc'))}` +
  `${shape(blob([[-90, 60], [-40, 40], [20, 56], [80, 48], [60, 80], [-50, 84]]), '#e8b8c4', 'opacity=".5"')}${stroke(lattice, 9, '#c98272')}`;
const lantern = (length: number): string => `${stroke(`M0 0V${length}`, 4, '#b87a6a')}${oval(0, length + 56, 150, 130, glow('#ffe6a0 0.65', '#ffe6a0 0.25', '#ffe6a0 0'))}` +
  `<g ${relief({ depth: 5, light: '#fff0c0 0.7', dark: '#8a2c24 0.3' })}>${oval(0, length + 56, 62, 52, gradient(['#ffb49c', '#f28474'], { to: [0, 1] }))}</g>` +
  `${stroke(`M-30 ${length + 12}C-44 ${length + 40} -44 ${length + 72} -30 ${length + 100}M0 ${length + 6}V${length + 106}M30 ${length + 12}C44 ${length + 40} 44 ${length + 72} 30 ${length + 100}`,
    3, '#ffe0c0', 'opacity=".7"')}${bar(-26, length - 2, 52, 12, 5, '#f0c070')}${bar(-26, length + 102, 52, 12, 5, '#f0c070')}${stroke(`M0 ${length + 114}V${length + 150}`, 8, '#f0a070')}`;

const curtain = `${shape('M0 0H210C196 240 150 420 176 640Q90 660 0 640Z', gradient(['#e2938c', '#d47e7c'], { to: [1, 0] }))}` +
  many([40, 84, 128, 168], (x) => stroke(`M${x} 0C${x * 0.96} 240 ${x * 0.8} 420 ${x * 0.86} 640`, 8, '#bf6a6c', 'opacity=".5"'));
/** Swords, spears and a fan of the others. */
const panels = many(range(9), (index) => bar(index * 200 + 8, 40, 184, 540, 16, '#ffffff', 'opacity=".16"'));

export const backstage = paint(width, height,
  `<rect width="${width}" height="${height}" fill="${down('#f6d3cc', '#f3c6bc')}"/>${panels}${oval(850, 320, 620, 330, glow('#fff4dc 0.6', '#fff4dc 0.3', '#fff4dc 0'))}` +
  `<rect y="622" width="${width}" height="128" fill="${down('#dca48c', '#cf927a')}"/><rect y="612" width="${width}" height="14" fill="#fff0e0" opacity=".7"/>` +
  at(330, 258, window) + at(520, 0, lantern(16), 0.8) + at(1180, 0, lantern(40), 0.8) + `<g transform="translate(${width} 0) scale(-1 1)">${curtain}</g>${curtain}`, 1);
