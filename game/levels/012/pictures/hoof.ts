import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, colour, down, glow, gloss, gradient, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { lather, mud, rust, water } from '../../../../art/textures';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { coat, patch } from './cow';

/*
 * A hoof that is held up: one looks at its sole, the toes point down. x 0 runs between the two claws, y 0 through their
 * middle.
 */
const WIDTH = 440;
const HEIGHT = 480;
const inPicture = (markup: string): string => `<g transform="translate(${WIDTH / 2} ${HEIGHT / 2 + 14})">${markup}</g>`;
const hoofPicture = (markup: string, density = 2): Picture => paint(WIDTH, HEIGHT, inPicture(markup), density);

const mirror = (points: readonly Point[]): Point[] => points.map(([x, y]): Point => [-x, y]).reverse();
const claw: readonly Point[] = [[6, -60], [9, -130], [46, -180], [108, -192], [166, -160], [197, -96], [201, -16], [182, 68], [142, 142], [90, 194], [44, 212], [16, 192], [9, 120], [6, 20]];
const sole: readonly Point[] = [[30, -62], [40, -110], [72, -138], [112, -146], [148, -124], [170, -78], [174, -10], [156, 62], [120, 124], [80, 168], [52, 180], [36, 160], [30, 90], [28, 10]];
const heel: readonly Point[] = [[4, -150], [24, -204], [84, -226], [148, -212], [184, -160], [170, -124], [118, -110], [60, -112], [16, -122]];
const claws = blob(claw) + blob(mirror(claw));
const soles = blob(sole) + blob(mirror(sole));
const heels = blob(heel) + blob(mirror(heel));
/** Between the claws. */
const gap = shape('M-34 -170H34L18 200C8 170 -8 170 -18 200Z', down('#a8705f', '#6f4438'));

const solid = relief({ depth: 9, light: '#ffffff 0.65', dark: '#8a4a2a 0.4' });
const thin = relief({ depth: 4, light: '#ffffff 0.7', dark: '#a8603a 0.3' });

const horn = lit('#e9c8b2', '#c99f88', '#9c705e');
const bed = lit('#fffaf0', '#ffeed4', '#f8d6b2');
const cushion = lit('#ffd6ca', '#ffb0a4', '#ee8a84');

/** Clean and pared: as it should be. */
const healthy =
  `${gap}<g ${solid}>${shape(claws, horn)}</g><g ${thin}>${shape(soles, bed)}</g>` +
  both(stroke('M54 118C44 70 40 10 42 -54', 6, '#ffffff', 'opacity=".8"')) +
  `<g ${solid}>${shape(heels, cushion)}</g>` + gloss(-118, -186, 26, 10) + gloss(72, -192, 22, 9) + gloss(-138, -60, 8, 34, { turn: 6, opacity: 0.5 }) +
    gloss(74, -70, 8, 30, { turn: 4, opacity: 0.5 });

/** Grown for years: it flares, and has rings and cracks. */
const flare = (points: readonly Point[]): Point[] => points.map(([x, y]): Point => [x * 1.03, y > 100 ? y * 1.05 : y * 1.02]);
const grown = blob(flare(claw)) + blob(mirror(flare(claw)));
const oldFill = lit('#e6d3a6', '#c9ad78', '#987a52');
const rings = both(many(range(5), (index) => stroke(`M${30 + index * 3} ${-100 + index * 56}Q${112} ${-128 + index * 62} ${186 - index * 7} ${-92 + index * 52}`, 7, '#8f6d45', 'opacity=".38"')));
const cracks = stroke('M-120 196L-112 160L-122 138L-110 112M84 206L92 172L82 150M150 40L132 30L124 8M-160 -20L-140 -12L-134 14', 5, '#6f4d30', 'opacity=".7"');
const old = hoofPicture(`${gap}<g ${solid}>${shape(grown, oldFill)}</g>${inside(grown, rings)}${cracks}<g ${solid}>${shape(heels, lit('#e6bfae', '#cf9c8a', '#a8705f'))}</g>`, 1.5);

/** What the knife lays open: clean horn, red where the nail has been. */
const sore = [98, -20] as const;
const redness = (size: number): string => oval(sore[0], sore[1], size, size, glow('#f2555a 0.85', '#f4736a 0.55', '#f98d80 0'));
const pared = hoofPicture(`${healthy}${inside(soles, redness(84))}`, 1.5);
/** What is left of it until it has been treated. */
const soreSpot = paint(90, 90, oval(45, 45, 42, 40, glow('#f2555a 0.8', '#f4736a 0.5', '#f98d80 0')) + stroke('M32 36L42 46M42 36L32 46M50 50L58 58M58 50L50 58', 5, '#c23f4a', 'opacity=".7"'));

/** Follows the round of each claw and heel. */
const covered = (texture: Picture, more = '', density = 0.8): Picture => hoofPicture(`<g ${solid}>${inside(grown + heels, `<g transform="translate(${-WIDTH / 2} ${-HEIGHT / 2 - 6})">` +
  `${place(texture, 0, 0)}</g>${more}`)}</g>`, density);

const straw = many(
  [[-150, -60, 20], [-60, 90, -40], [-110, 150, 70], [60, -150, 10], [120, 40, 50], [70, 140, -24], [-40, -190, 60], [160, -90, -50], [-20, 0, 80]] as const,
  ([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${bar(-34, -4, 68, 9, 4, down('#ffe9a0', '#e6b64c'))}</g>`,
);
const muddy = covered(mud(WIDTH, HEIGHT, { cover: 1.04, seed: 4 }), straw);
const crust = covered(rust(WIDTH, HEIGHT, { colours: ['#c4b8aa', '#85766c'], cover: 0.95, seed: 12 }));
const wet = covered(water(WIDTH, HEIGHT, { colours: ['#e4fbf4', '#5cc9c0'], cover: 0.5 }));
const foamy = covered(lather(WIDTH, HEIGHT, { colours: ['#ffffff', '#bfe3fb'] }));

/** Comes from above; its hair hangs over the heels. */
const LEG = { width: 360, height: 620 } as const;
const hairs = stroke('M-14 -6C-16 14 -14 26 -10 40M10 -6C14 12 16 22 16 34', 3.5, '#d9ae84', 'opacity=".55"');
const lock = `M-34 -60C-40 -10 -32 26 -8 58C-6 38 0 26 8 20C12 34 18 42 26 48C40 14 40 -20 34 -60Z`;
const fringe = (y: number, size: number, count: number): string =>
  many(range(count), (index) => {
    const aside = index - (count - 1) / 2;
    const turn = aside * -5;
    return `<g transform="translate(${aside * 40} ${y - Math.abs(aside) ** 1.7 * 5}) rotate(${turn}) scale(${size})">` +
      `<g ${thin}>${shape(lock, down('#ecd0b0', '#fbe9d2', '#fffaf0'))}</g>${hairs}</g>`;
  });
const limb = 'M-124 -70C-130 -140 -104 -210 -100 -330V-700H100V-330C104 -210 130 -140 124 -70Z';
const dewclaw = (x: number): string => `<g ${thin}>${shape(`M${x - 26} -176C${x - 28} -222 ${x + 28} -222 ${x + 26} -176C${x + 16} -148 ${x - 16} -148 ${x - 26} -176Z`, horn)}</g>`;
const leg = paint(LEG.width, LEG.height, `<g transform="translate(${LEG.width / 2} 566)"><g ${solid}>${shape(limb, coat)}</g>` +
  `${inside(limb, shape('M-170 -420C-60 -440 10 -380 -6 -300C-20 -230 -90 -190 -170 -210ZM170 -250C90 -260 60 -210 70 -150C84 -100 130 -90 170 -96Z', patch))}` +
  `${dewclaw(-50)}${dewclaw(50)}${fringe(-56, 0.8, 7)}${fringe(-96, 0.8, 6)}</g>`, 1);

/** It was about time: the nail is as fed up as the cow. */
const nailFace = stroke('M-15 -9L-6 -5M15 -9L6 -5', 4, '#3a2a50') + oval(-8, 1, 3.5, 4.5, '#2b2040') + oval(8, 1, 3.5, 4.5, '#2b2040') + stroke('M-7 13Q0 8 7 13', 3.5, '#3a2a50');
const steel = gradient(['#ffffff', '#cfc7dd', '#8f86a3'], { to: [1, 0.4] });
const nail = paint(90, 140, `<g transform="translate(45 40)"><g ${thin}>${shape('M-9 10H9L7 74L0 94L-7 74Z', steel)}</g><g ${relief({ depth: 5, dark: '#2b2040 0.45' })}>` +
  `${oval(0, 0, 34, 27, lit('#f6f2fb', '#c9c0da', '#8f86a3'))}</g>${nailFace}</g>`);

/** Before the shaft: it sits in the horn. */
const hole = paint(90, 60, oval(45, 26, 30, 16, down('#a8483c', '#d87a68')) + oval(45, 30, 22, 9, '#7c2a2e'));

/** Throbs where it hurts, through mud and all. */
const ouch = paint(200, 200, `<g transform="translate(100 100)">${oval(0, 0, 92, 92, glow('#ff4f4f 0.55', '#ff5f55 0.35', '#ff6f60 0'))}` +
  `${many(range(8), (index) => shape('M-8 -52L0 -88L8 -52Z', '#fff3b0', `stroke="#f2555a" stroke-width="6" stroke-linejoin="round" transform="rotate(${index * 45 + 12})"`))}</g>`, 1.5);

// ---- the bandage

const gauze = 'M-214 -86C-120 -108 120 -108 214 -86C222 -40 220 30 208 74C120 98 -120 98 -208 74C-220 30 -222 -40 -214 -86Z';
const wraps = many(range(4), (index) => stroke(`M-226 ${-58 + index * 40}C-110 ${-86 + index * 44} 110 ${-66 + index * 36} 226 ${-44 + index * 38}`, 5, '#d9937c', 'opacity=".4"') +
  stroke(`M-226 ${-51 + index * 40}C-110 ${-79 + index * 44} 110 ${-59 + index * 36} 226 ${-37 + index * 38}`, 4, '#ffffff', 'opacity=".9"'));
const bow = (hue: string): string =>
  both(shape('M8 -6C40 -54 96 -58 104 -30C110 -4 108 18 96 32C78 44 36 26 8 8Z', hue)) + both(shape('M4 8C20 34 34 58 66 74L48 84L40 100C16 78 2 44 -4 14Z', hue)) + oval(0, 2, 20, 19, hue);
const heart = 'M0 22C-30 2 -26 -22 -10 -22C-4 -22 0 -18 0 -13C0 -18 4 -22 10 -22C26 -22 30 2 0 22Z';
const bandage = paint(470, 230, `<g transform="translate(235 110)"><g ${solid}>${shape(gauze, down('#fffdf8', '#ffeedd', '#f6d8c2'))}</g>${inside(gauze, wraps)}` +
  `${many([[-150, -8], [-88, 34], [150, 20], [92, -44]], ([x, y]) => shape(heart, '#ff9d8f', `transform="translate(${x} ${y}) scale(.62)"`))}` +
  `<g ${relief({ depth: 5, dark: '#8c1f30 0.4' })}>${bow(lit(colour.coralLight, colour.coral, colour.coralDark))}</g></g>`, 1.5);

export const hoofPictures: Pictures = {
  hoof: hoofPicture(healthy),
  sore: soreSpot,
  old,
  pared,
  muddy,
  crust,
  wet,
  foamy,
  leg,
  钉子: nail,
  hole,
  ouch,
  bandage,
};

