import { over } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, down, glow, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { lather, water } from '../../../../art/textures';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { coat, patch } from './cow';

/*
 * A hoof from the front, as it stands on a stool: two claws below the spotted coat. x 0 runs between the claws, y 0 along
 * the upper rim of the horn.
 */
const WIDTH = 440;
const HEIGHT = 480;
const inPicture = (markup: string): string => `<g transform="translate(${WIDTH / 2} ${HEIGHT / 2 + 14})">${markup}</g>`;
const hoofPicture = (markup: string, density = 2): Picture => paint(WIDTH, HEIGHT, inPicture(markup), density);

/** Two claws that taper to their toes; `wide` and `low` say how far they have grown. */
const rightClaw = (wide = 1, low = 1) =>
  [[2, -44], [60, -50], [122, -36], [152, 10], [162 * wide, 62], [146 * wide, 120], [104 * wide, 172 * low], [62, 200 * low], [34, 192 * low], [20, 150], [9, 80], [3, 10]] as const;
const horned = (wide = 1, low = 1): string => {
  const claw = rightClaw(wide, low);
  return blob(claw) + blob(claw.map(([x, y]) => [-x, y] as const).reverse());
};
const claws = horned();
/** Between them. */
const slit = shape('M-8 -40H8L22 150C14 130 -14 130 -22 150Z', down('#3a3440', '#2b2530'));

const solid = relief({ depth: 9, light: '#ffffff 0.5', dark: '#1d1626 0.45' });
const thin = relief({ depth: 4, light: '#ffffff 0.7', dark: '#a8603a 0.3' });

const horn = lit('#a09bab', '#706b7c', '#494454');
const growth = many(range(3), (index) => stroke(`M${-170 + index * 8} ${40 + index * 46}Q0 ${-14 + index * 60} ${170 - index * 8} ${40 + index * 46}`, 5, '#d5d0e0', 'opacity=".26"'));

/** Clean and pared: as it should be. */
const healthy = `${slit}<g ${solid}>${shape(claws, horn)}</g>${inside(claws, growth)}` +
  gloss(-126, 34, 10, 44, { turn: 4, opacity: 0.65 }) + gloss(-126, 102, 7, 12, { turn: 24, opacity: 0.5 }) + gloss(32, 24, 8, 40, { turn: -4, opacity: 0.45 });

/** Grown for years: it flares, and has rings and cracks. */
const grown = horned(1.08, 1.08);
const oldFill = lit('#cfc2aa', '#a5937b', '#715f52');
const rings = many(range(5), (index) => stroke(`M-190 ${6 + index * 40}Q0 ${-46 + index * 50} 190 ${6 + index * 40}`, 8, '#5f4d42', 'opacity=".4"'));
const cracks = stroke('M-70 220L-76 172L-90 150L-78 118M96 196L92 160L78 140M170 60L142 56L134 34M-172 30L-140 38L-130 62', 5, '#4a3a34', 'opacity=".75"');
const old = hoofPicture(`${slit}<g ${solid}>${shape(grown, oldFill)}</g>${inside(grown, rings + cracks)}`, 1.5);

/** What the knife lays open: clean horn, red where the nail has been. */
const sore = [84, 66] as const;
const redness = (size: number): string => oval(sore[0], sore[1], size, size, glow('#ff6a5f 0.9', '#f4736a 0.55', '#f98d80 0'));
const pared = hoofPicture(`${healthy}${inside(claws, redness(76))}`, 1.5);
/** What is left of it until it has been treated. */
const soreSpot = paint(90, 90, oval(45, 45, 42, 40, glow('#ff6a5f 0.9', '#f4736a 0.5', '#f98d80 0')) + stroke('M32 36L42 46M42 36L32 46M50 50L58 58M58 50L50 58', 5, '#ffd0c4', 'opacity=".8"'));

/** Comes from above, out of her spotted coat. */
const LEG = { width: 360, height: 760 } as const;
const limb = 'M-134 -4C-126 -40 -118 -70 -118 -110C-118 -150 -126 -170 -124 -210C-122 -260 -106 -290 -106 -350V-900' +
  'H106V-350C106 -290 122 -260 124 -210C126 -170 118 -150 118 -110C118 -70 126 -40 134 -4Z';
const spots = 'M-140 -330C-50 -350 16 -320 4 -250C-8 -196 -60 -186 -140 -200ZM140 -230C70 -250 26 -216 36 -168C46 -130 92 -122 140 -136Z' +
  'M140 -470C50 -490 4 -460 14 -390C24 -350 80 -340 140 -360ZM-140 -80C-90 -86 -50 -66 -54 -40C-58 -14 -100 -10 -140 -10Z' +
  'M-140 -640C-50 -650 0 -590 -20 -530C-40 -480 -90 -480 -140 -490Z';
const leg = paint(LEG.width, LEG.height, `<g transform="translate(${LEG.width / 2} ${LEG.height})"><g ${relief({ depth: 9, light: '#ffffff 0.65', dark: '#8a4a2a 0.4' })}>${shape(limb, coat)}</g>` +
  `${inside(limb, shape(spots, patch))}</g>`, 1);

/** The coat's edge, over the upper rim of the horn. */
const lock = 'M-26 -24C-28 4 -22 22 -4 32C-2 22 2 16 8 12C10 20 14 24 20 26C30 8 30 -10 26 -24Z';
const fringe = paint(300, 110, `<g transform="translate(150 50)"><g ${thin}>${many(range(7), (index) => {
  const aside = index - 3;
  return shape(lock, index === 1 ? patch : '#fff5e4', `transform="translate(${aside * 36} ${aside * aside * 2.4 - 8}) rotate(${aside * -6})"`);
})}</g></g>`, 1.5);

/** Water and foam lie on the claw with the nail in it. */
const hurtClaw = blob(rightClaw());
const whole = hoofPicture(shape(`${grown}${limb}`, '#ffffff'));
const covered = (texture: Picture, more = '', density = 0.8): Picture => hoofPicture(`<g ${solid}>${inside(hurtClaw, `<g transform="translate(${-WIDTH / 2} ${-HEIGHT / 2 - 6})">` +
  `${place(texture, 0, 0)}</g>${more}`)}</g>`, density);

const straw = many(
  [[-150, 60, 20], [-60, 90, -40], [-110, 150, 70], [60, -150, 10], [120, 40, 50], [70, 140, -24], [-40, -190, 60], [-20, 0, 80]] as const,
  ([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${bar(-34, -4, 68, 9, 4, down('#ffe9a0', '#e6b64c'))}</g>`,
);
/** From the field up to the coat. The sore place can be seen. */
const spares = [[220, 0, 260, 60], [306, 320, 46, 46]] as const;
const muddy = hoofPicture(`<g transform="translate(${-WIDTH / 2} ${-HEIGHT / 2 - 14})">${place(over(whole, { kind: 'mud', covers: 0.55, seed: 4, spares },
  { kind: 'splashes', colour: '#7f8f3c', covers: 0.08, seed: 6, spares }), 0, 0)}</g>${straw}`, 0.7);
/** Old and hard: only a machine takes it off. */
const crust = over(whole, { kind: 'rust', colour: '#a59a94', covers: 0.5, seed: 12, spares: [[220, 0, 260, 150], spares[1]] });
const wet = covered(water(WIDTH, HEIGHT, { colours: ['#e4fbf4', '#5cc9c0'], cover: 0.5 }));
const foamy = covered(lather(WIDTH, HEIGHT, { colours: ['#ffffff', '#bfe3fb'] }));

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

const gauze = 'M-130 -58C-44 -46 44 -46 130 -58C136 -40 126 -20 126 4C126 24 130 40 132 54C50 70 -50 70 -132 54C-130 40 -126 24 -126 4C-126 -20 -136 -40 -130 -58Z';
const wraps = many(range(3), (index) => {
  const [left, right] = [-38 + index * 36, -58 + index * 36];
  return stroke(`M-160 ${left}C-80 ${left + 24} 80 ${right + 28} 160 ${right}`, 6, '#2f6ea8', 'opacity=".4"') +
    stroke(`M-160 ${left + 7}C-80 ${left + 31} 80 ${right + 35} 160 ${right + 7}`, 4, '#ffffff', 'opacity=".6"');
});
/** A strip of plaster holds its end. */
const plaster = `<g transform="translate(60 8) rotate(-8)"><g ${relief({ depth: 3, dark: '#a8603a 0.35' })}>${bar(-11, -28, 22, 56, 8, down('#ffe9cf', '#f6cfa6'))}</g></g>`;
const bandage = paint(290, 150, `<g transform="translate(145 72)"><g ${relief({ depth: 9, light: '#ffffff 0.6', dark: '#17487c 0.4' })}>${shape(gauze, down('#a5d8f6', '#72b7e6', '#4f93cc'))}</g>` +
  `${inside(gauze, wraps)}${plaster}</g>`, 1.5);

// ---- what the hoof stands on

const leg3 = (x: number, lean: number): string => shape(`M${x - 15} 20H${x + 15}L${x + 13 + lean} 104Q${x + lean} 112 ${x - 13 + lean} 104Z`, down('#b06c3f', '#d9955f'));
const stool = paint(440, 140, `<g transform="translate(220 20)"><g ${relief({ depth: 5, dark: '#6f3a1e 0.4' })}>${leg3(0, 0)}${leg3(-130, -22)}${leg3(130, 22)}</g>` +
  `<g ${relief({ depth: 7, dark: '#6f3a1e 0.4' })}>${bar(-200, -8, 400, 46, 22, down('#f6c48e', '#d9955f'))}</g>${stroke('M-160 8H-40M10 14H150M-90 24H60', 4, '#b06c3f', 'opacity=".4"')}</g>`, 1);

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
  fringe,
  stool,
  钉子: nail,
  hole,
  ouch,
  bandage,
};

