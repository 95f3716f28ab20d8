import { emoji, place, resize, type Pictures } from '../../../../art/picture';
import { blob, colour, down, glow, gloss, gradient, inside, lit, paint, relief, softShadow, star } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { hole } from '../sizes';

const [width, height] = hole.size;
const fine = relief({ depth: 3, light: '#ffffff 0.6' });

/** Grains of a picture that doesn't come. */
const grain = (seed: number): string =>
  many(range(30 * 20), (index) => {
    const chance = Math.abs(Math.sin((index + seed * 977) * 12.9898) * 43758.5453) % 1;
    const hue = ['#ffffff', '#cfd6de', '#8d97a6', '#3d4654'][Math.floor(chance * 40) % 4]!;
    return chance < 0.4 ? '' : bar((index % 30) * 5, Math.floor(index / 30) * 5, chance > 0.75 ? 10 : 5, 5, 0, hue);
  });
const snow = (seed: number) => paint(150, 100, `<rect width="150" height="100" fill="#737d8c"/>${grain(seed)}`, 0.8);

// ---- the news

const studio = paint(width, height,
  `<rect width="${width}" height="${height}" fill="${gradient(['#5fb6e8', '#2f6fb8', '#24509a'], { to: [0.7, 1] })}"/>` +
    many(range(6), (index) => bar(18 + index * 52, 96 - ((index * 37) % 50), 36, 190, 5, '#1d3f80', 'opacity=".35"') + many(range(3), (row) => bar(26 + index * 52, 112 - ((index * 37) % 50) +
      row * 26, 8, 10, 2, '#ffe9a0', 'opacity=".6"'))) +
    oval(150, 120, 130, 110, glow('#ffffff 0.4', '#ffffff 0')), 0.9);
const desk = paint(320, 84,
  `<g ${fine}>${shape('M8 20Q160 0 312 20L304 84H16Z', gradient(['#fff7ea', '#f0d3b2'], { to: [0.2, 1] }))}</g>` +
    `${shape('M20 48Q160 34 300 48L296 84H24Z', gradient([colour.coralLight, colour.coral], { to: [0.4, 1] }))}`, 1.2);
const land = [
  blob([[10, 20], [34, 12], [44, 30], [30, 44], [32, 66], [20, 58], [8, 38]]),
  blob([[62, 14], [92, 10], [104, 26], [88, 40], [78, 66], [66, 44]]),
];
const globeBand = paint(120, 84, `<rect width="120" height="84" fill="#4aa6ea"/>${many(land, (d) => shape(d, '#8fd07a'))}`, 1);
const globeShine = paint(84, 84, `${oval(42, 42, 42, 42, lit('#ffffff 0.55', '#ffffff 0', '#0d2a5a 0.5'))}`, 1);
const disc = paint(84, 84, oval(42, 42, 41, 41, '#ffffff'), 0.8);
const tie = paint(60, 66, `<g ${fine}>${shape('M4 8Q16 -2 28 10Q40 -2 56 8V26Q42 34 30 22Q18 34 4 26Z', gradient(['#8f7cf0', '#5a46b8']))}${oval(30, 16, 8, 9, '#a99af8')}</g>`, 1.2);
const papers = paint(150, 92,
  `<g ${softShadow({ y: 3, soft: 3 })}><g transform="rotate(-3 75 46)">${bar(8, 8, 132, 74, 8, '#e9e2d8')}</g>${bar(10, 6, 130, 76, 8, '#ffffff')}</g>` +
    `${many([24, 38, 52], (y) => bar(24, y, y === 52 ? 60 : 100, 6, 3, '#c9bdd8'))}${pawPrint(118, 62, colour.coral, 0.6)}`, 1.1);
const ribbon = paint(230, 50, `<g ${fine}>${shape('M0 10H230L212 25L230 40H0L18 25Z', gradient(['#ffe27a', '#f7a62f'], { to: [1, 0.4] }))}</g>${bar(30, 18, 160, 4, 2, '#ffffff', 'opacity=".7"')}`, 1);

const bones = `${stroke('M38 62H92', 6, '#fffdf4')}${many([50, 62, 74, 86], (x, index) => stroke(`M${x} ${62 - 15 + index * 2}V${62 + 15 - index * 2}`, 5, '#fffdf4'))}` +
  `${shape('M92 62L112 46V78Z', '#fffdf4')}${shape('M40 44Q12 44 10 62Q12 80 40 80Q46 62 40 44Z', '#fffdf4')}${oval(27, 57, 4, 4, '#3a2a50')}`;
const report = paint(134, 112,
  `<g ${softShadow({ y: 3, soft: 3 })}>${bar(5, 5, 124, 102, 14, '#fffaf0')}</g>${bar(12, 12, 110, 88, 9, down('#ff9d7e', '#e2573f'))}${oval(67, 66, 48, 26, '#ffffff', 'opacity=".28"')}` +
    `${bones}`, 1.3);

// ---- the drama

const night = paint(width, height,
  `<rect width="${width}" height="${height}" fill="${down('#2c2a6a', '#6a4a9c', '#e88aa0')}"/>${oval(214, 76, 96, 96, glow('#fff3c0 0.7', '#fff3c0 0'))}` +
    `${oval(214, 76, 46, 46, lit('#ffffff', '#fff3c0', '#ffdc8a'))}` +
    many([[40, 40], [92, 22], [130, 66], [276, 30], [66, 88], [20, 110]] as const, ([x, y], index) => shape(star(x, y, 5 + (index % 3) * 2, { waist: 0.4 }), '#fff7d8')) +
    inside(`M0 0H${width}V${height}H0Z`, `${shape('M-10 196Q60 160 130 188T320 176V270H-10Z', '#3a2a6a')}${shape('M-10 226Q150 204 320 224V270H-10Z', '#2a1d50')}`), 0.9);
const bow = `<g transform="translate(70 26) rotate(-8)" ${fine}>${shape('M0 0L-20 -13V13ZM0 0L20 -13V13Z', colour.coral)}${oval(0, 0, 6, 6, colour.coralDark)}</g>`;
const beloved = paint(140, 130, `<g transform="translate(0 10)">${place(emoji('tropical-fish', 120, { mirror: false }), 0, 0)}</g>${bow}`, 1.2);
const heart = paint(40, 38, `<g ${fine}>${shape('M20 36C4 24 0 16 2 9C5 -1 16 0 20 9C24 0 35 -1 38 9C40 16 36 24 20 36Z', lit('#ffb3c0', '#f2577c', '#c8325c'))}</g>${gloss(12, 10, 4, 3)}`, 1.2);

export const showPictures: Pictures = {
  snow1: snow(1), snow2: snow(5), studio, desk, globeBand, globeShine, disc, tie, papers, ribbon, report, night, beloved, heart: resize(heart, 1),
};
