import type { Pictures } from '../../../../art/picture';
import { across, blob, down, gloss, glow, gradient, inside, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const solid = relief({ depth: 5, light: '#ffffff 0.8', dark: '#2a3a5e 0.32' });
const fine = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#4a2a3e 0.28' });

/** The sheet of yogurt fills most of the cold plate. */
const [W, H] = [518, 232];

const flake = (x: number, y: number, size: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size})" stroke="#ffffff" stroke-width="3" stroke-linecap="round" opacity=".8">${many([0, 60, 120], (turn) =>
    `<path d="M0 -13V13M-5 -9L0 -4L5 -9M-5 9L0 4L5 9" fill="none" transform="rotate(${turn})"/>`)}</g>`;

/** Steel, and a plate so cold that it is white with frost at its edges. */
const machine = paint(680, 400,
  `<g ${softShadow({ y: 8, soft: 8 })}><g ${solid}>${bar(10, 8, 660, 372, 44, gradient(['#ffffff', '#dfe8f2', '#a9b9d0'], { to: [0.4, 1] }))}</g></g>` +
    `<g ${fine}>${bar(34, 28, 612, 284, 32, down('#8fb4d6', '#a9cbe6'))}</g>${bar(44, 38, 592, 264, 26, gradient(['#e8f7ff', '#c4e4f6', '#a8d3ee'], { to: [0.5, 1] }))}` +
    `${inside('M70 38H610Q636 38 636 64V276Q636 302 610 302H70Q44 302 44 276V64Q44 38 70 38Z',
      `${shape('M40 34H330L150 306H40Z', '#ffffff', 'opacity=".28"')}${many([[44, 40, 70], [636, 300, 84], [44, 300, 60], [636, 40, 64], [340, 306, 90]], ([x, y, r]) =>
        oval(x!, y!, r! * 1.5, r!, glow('#ffffff 0.85', '#ffffff 0.4', '#ffffff 0')))}`)}` +
    `${flake(78, 72, 1)}${flake(604, 268, 1.1)}${flake(600, 70, 0.7)}${flake(76, 270, 0.7)}` +
    `${bar(252, 326, 176, 42, 18, '#3d5680')}${many([[300, 347], [340, 347], [380, 347]], ([x, y]) => flake(x!, y!, 0.8))}` +
    many([150, 530], (x) => `<g ${fine}>${oval(x, 347, 21, 21, lit('#ffb59c', '#f2675c', '#c23f4a'))}</g>${bar(x - 3, 331, 6, 17, 3, '#fff7ea')}`) +
    gloss(96, 19, 40, 4, { turn: 0 }), 1.3);

/** A puddle that spreads: nearly a rectangle, for the plate's edge stops it, and always a little uneven. */
const puddle = (halfWidth: number, halfHeight: number, seed: number): string =>
  blob(range(28).map((index): Point => {
    const turn = ((index + 0.5) / 28) * Math.PI * 2;
    const reach = 0.97 + 0.03 * Math.sin(index * 1.7 + seed);
    const corner = (value: number): number => Math.sign(value) * Math.abs(value) ** 0.5;
    return [W / 2 + corner(Math.cos(turn)) * halfWidth * reach, H / 2 + corner(Math.sin(turn)) * halfHeight * reach];
  }));
const sheet = puddle(254, 112, 1);
const cream = lit('#ffffff', '#fffaf0', '#f4e8d8');
const yogurt = paint(W, H, `<g ${fine}>${shape(sheet, cream)}</g>${inside(sheet, many(range(4), (index) =>
    stroke(`M${20 + index * 30} ${60 + index * 38}Q160 ${20 + index * 40} 280 ${64 + index * 36}T520 ${40 + index * 40}`, 5, '#efe0cb', 'opacity=".7"')))}`, 1.1);

// What follows is white and grey, so that each sauce can give it its colour.

const ribbon = `M-20 30${range(9).map((index) => `Q${index * 66 + 6} ${index % 2 ? -40 : 270} ${index * 66 + 46} ${index % 2 ? 30 : 200}`).join('')}`;
const sauce = paint(W, H, inside(sheet, `<rect width="${W}" height="${H}" fill="#ffffff" opacity=".86"/>` +
  `${stroke(ribbon, 24, '#d9d9d9', 'opacity=".8"')}${stroke(ribbon, 7, '#ffffff', 'transform="translate(-5 -5)" opacity=".9"')}`), 1.1);

/** What was poured lies in pools that have run into each other, with drops around them: most of the sauce stays in sight. */
const pools = [[92, 78, 58, 34], [176, 116, 74, 50], [282, 92, 84, 46], [366, 138, 70, 46], [436, 92, 46, 32], [118, 160, 50, 30], [262, 170, 62, 28]] as const;
const drops = [[40, 130, 10], [62, 190, 8], [190, 42, 9], [214, 200, 7], [356, 50, 11], [338, 206, 9], [446, 168, 13], [478, 130, 7], [410, 40, 6], [28, 62, 6]] as const;
const wet = (grown: number, fill: string): string =>
  many(pools, ([x, y, rx, ry]) => oval(x, y, rx + grown, ry + grown, fill)) + many(drops, ([x, y, r]) => oval(x, y, r + grown, r * 0.86 + grown, fill));
const bubbles = range(36).map((index) => {
  const [x, y, rx, ry] = pools[index % pools.length]!;
  return [x + Math.cos(index * 2.4) * rx * 0.62, y + Math.sin(index * 2.4) * ry * 0.6, 3 + (index % 4) * 1.7] as const;
});
const splash = paint(W, H, `<g opacity=".76">${wet(0, '#d8d8d8')}${wet(-4, '#ffffff')}</g>`, 1.1);
/** Stays white on every drink. */
const fizz = paint(W, H, many(pools, ([x, y, rx, ry]) =>
    stroke(`M${x - rx * 0.66} ${y - ry * 0.3}Q${x - rx * 0.44} ${y - ry * 0.68} ${x - rx * 0.05} ${y - ry * 0.74}`, 5, '#ffffff', 'opacity=".75"')) +
  many(bubbles, ([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#ffffff" fill-opacity=".35" stroke="#ffffff" stroke-width="1.6" stroke-opacity=".9"/>`), 1.1);

const crumbs = (width: number, height: number, seed: number, count: number): string =>
  many(range(count), (index) => {
    const [x, y] = [8 + ((index * 131 + seed * 37) % (width - 16)), 8 + ((index * 89 + seed * 53) % (height - 16))];
    return oval(x, y, 2.4 + (index % 4) * 1.3, 2 + (index % 3), index % 3 ? '#b4b4b4' : '#ffffff', `transform="rotate(${index * 40} ${x} ${y})"`);
  });
const smooth = `M14 4H${W - 14}Q${W - 4} 4 ${W - 4} 14V${H - 14}Q${W - 4} ${H - 4} ${W - 14} ${H - 4}H14Q4 ${H - 4} 4 ${H - 14}V14Q4 4 14 4Z`;
const mix = paint(W, H, `<g ${fine}>${shape(smooth, gradient(['#ffffff', '#f6f6f6', '#e6e6e6'], { to: [0.3, 1] }))}</g>` +
  inside(smooth, `${many(range(5), (index) => stroke(`M-10 ${30 + index * 44}Q130 ${6 + index * 46} 260 ${34 + index * 42}T530 ${24 + index * 44}`, 9, '#ffffff', 'opacity=".8"'))}` +
    `${crumbs(W, H, 1, 110)}`), 1.1);

/** A seventh of the sheet. */
const S = W / 7;
const strip = paint(S, H, `<g ${fine}>${bar(1.5, 4, S - 3, H - 8, 5, gradient(['#ffffff', '#f4f4f4', '#e2e2e2'], { to: [0.3, 1] }))}</g>${crumbs(S, H, 4, 17)}`, 1.2);

const spiral = (x: number, y: number, rx: number, ry: number): string => {
  const points = range(30).map((index) => {
    const [turn, reach] = [index * 0.5, 1 - index / 32];
    return `${(x + Math.cos(turn) * rx * reach).toFixed(1)} ${(y + Math.sin(turn) * ry * reach).toFixed(1)}`;
  });
  return stroke(`M${points.join('L')}`, 3.4, '#b0b0b0');
};
/** What the blade pushes before it. */
const curl = paint(84, 62, `<g ${softShadow({ y: 4, soft: 3, opacity: 0.35 })}><g ${fine}>${bar(5, 5, 74, 48, 22, down('#ffffff', '#f1f1f1', '#c9c9c9'))}</g></g>` +
  `${stroke('M16 22Q42 15 68 22M14 34Q42 28 70 34', 3, '#c4c4c4', 'opacity=".8"')}${oval(67, 29, 10, 21, '#f7f7f7')}${spiral(67, 29, 9, 19)}${crumbs(56, 50, 2, 8)}`);
/** As it stands in the bowl. */
const roll = paint(66, 98, `<g ${fine}>${shape('M4 20V82Q4 96 33 96T62 82V20Z', across('#ffffff', '#efefef', '#c6c6c6'))}</g>${crumbs(56, 90, 3, 12)}` +
  `${oval(33, 20, 29, 17, '#fbfbfb')}${spiral(33, 20, 26, 14.5)}`);

const steel = across('#ffffff', '#d3dcea', '#93a3bd');
/** Its edge, where it cuts, is the middle of the picture. */
const knife = paint(96, 330, `<g ${fine}>${bar(52, 4, 28, 92, 13, across('#ffb59c', '#f2675c', '#c23f4a'))}${shape('M48 92Q48 88 52 88H80Q86 88 86 96V250Q84 300 48 326Z', steel)}</g>` +
  `${stroke('M53 100V306', 4, '#ffffff', 'opacity=".9"')}${many([26, 70], (y) => oval(66, y, 4, 4, '#ffe3d6'))}`, 1.1);

const handle = (x: number, y: number, hue: string): string => `${bar(x - 13, y, 26, 110, 13, hue)}${bar(x - 9, y - 14, 18, 26, 5, steel)}`;
/** To stir, and to roll: the second one is as wide as a strip. */
const stirrer = paint(72, 232, `<g ${fine}>${handle(36, 116, across('#ffd9a4', '#e2a166', '#a9673c'))}${shape('M10 8H62L58 96Q56 106 46 106H26Q16 106 14 96Z', steel)}</g>` +
  `${stroke('M18 16L21 88', 4, '#ffffff', 'opacity=".9"')}`);
const scraper = paint(110, 232, `<g ${fine}>${handle(55, 116, across('#a5ebe2', '#3fb3b5', '#1f7a88'))}${shape('M6 8H104L98 62Q92 104 68 106H42Q18 104 12 62Z', steel)}</g>` +
  `${stroke('M14 16L18 58', 4, '#ffffff', 'opacity=".9"')}` +
  `${bar(8, 5, 94, 6, 3, '#ffffff')}`);

export const platePictures: Pictures = {
  machine,
  yogurt,
  sauce,
  splash,
  fizz,
  mix,
  strip,
  curl,
  roll,
  立面铲子: knife,
  铲子_11: stirrer,
  铲子_12: scraper,
  rollUp: paint(48, 60, `${stroke('M8 30L24 12L40 30M8 52L24 34L40 52', 9, '#ffffff')}`, 1.2),
};
