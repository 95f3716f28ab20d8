import { over } from '../../../../art/dirt';
import { locks } from '../../../../art/locks';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blur, colour, down, fadeOut, glow, gradient, inside, lit, mirrored, paint, relief, tube, type Point } from '../../../../art/style';
import { lather } from '../../../../art/textures';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/*
 * A stray cat, grey and striped: thin and matted as it comes, soft and round when it is clean. Drawn in the space of the
 * whole cat, x 0 is its middle, y 0 the floor, up is negative.
 */
const WIDTH = 420;
const HEIGHT = 530;
const whole = (markup: string, density = 1.5): Picture => paint(WIDTH, HEIGHT, `<g transform="translate(${WIDTH / 2} ${HEIGHT - 12})">${markup}</g>`, density);
const cut = ([left, top, right, bottom]: readonly [number, number, number, number], markup: string, density = 1.5): Picture =>
  paint(right - left, bottom - top, `<g transform="translate(${-left} ${-top})">${markup}</g>`, density);

const ink = '#3f3a4e';
const pen = (d: string, width: number, hue = ink): string => stroke(d, width, hue);
const volume = relief({ depth: 8, light: '#ffffff 0.45', dark: '#3a3350 0.34' });
const soft = relief({ depth: 5, light: '#ffffff 0.6', dark: '#5a4a60 0.3' });

interface Coat {
  fur: string;
  flat: string;
  stripe: string;
  pale: string;
  head: string;
  body: string;
  leg: string;
  tail: readonly [readonly Point[], readonly [number, ...number[]]];
}

const thin: Coat = {
  fur: lit('#b9b6c2', '#9c98a8', '#7d7890'),
  flat: '#98949f',
  stripe: '#706b80',
  pale: down('#ece6df', '#d5ccc8'),
  head: mirrored([0, -440], [52, -442, 98, -418, 108, -368], [113, -338, 106, -312, 96, -300], [106, -292, 112, -287, 119, -281], [104, -276, 98, -272, 90, -264],
    [72, -240, 38, -230, 0, -230]),
  body: mirrored([0, -258], [30, -258, 46, -246, 52, -216], [60, -182, 58, -152, 64, -122], [84, -100, 106, -80, 106, -44], [106, -14, 90, -4, 68, -4], [40, -4, 20, -4, 0, -4]),
  leg: 'M-44 -176C-47 -120 -44 -70 -42 -26C-45 4 -2 4 -4 -26C-4 -76 -7 -130 -10 -176Z',
  tail: [[[80, -22], [124, -18], [152, -38], [150, -74], [166, -104], [158, -136]], [22, 20, 15]],
};

const fluffy: Coat = {
  fur: lit('#dcdbe8', '#b7b6cb', '#908eab'),
  flat: '#b4b3c8',
  stripe: '#85829f',
  pale: down('#ffffff', '#f3ebea'),
  head: mirrored([0, -446], [58, -448, 108, -422, 118, -370], [124, -340, 124, -322, 121, -312], [131, -306, 142, -298, 152, -289], [134, -286, 126, -281, 120, -275],
    [128, -266, 132, -258, 135, -249], [114, -253, 102, -249, 92, -243], [70, -226, 34, -220, 0, -220]),
  body: mirrored([0, -258], [42, -260, 72, -248, 84, -214], [98, -180, 104, -148, 108, -122], [130, -98, 142, -70, 138, -42], [134, -12, 112, -4, 82, -4], [40, -4, 20, -4, 0, -4]),
  leg: 'M-52 -176C-56 -120 -54 -70 -50 -28C-54 5 1 5 -1 -28C-1 -76 -4 -130 -8 -176Z',
  tail: [[[92, -26], [140, -20], [176, -44], [178, -90], [186, -130], [176, -168]], [40, 46, 46, 30]],
};

const earShape = 'M-104 -356C-128 -402 -148 -448 -150 -478L-133 -474L-146 -494C-146 -502 -144 -508 -140 -510C-108 -506 -60 -472 -26 -430Z';
const innerEar = 'M-104 -392C-122 -430 -132 -460 -131 -484C-104 -476 -76 -452 -54 -426Q-62 -412 -68 -398L-80 -408L-86 -392Z';
const ears = ({ fur }: Coat): string => both(`<g ${volume}>${shape(earShape, fur)}</g>${shape(innerEar, down('#f29a98', '#f6bcb2'))}`);
const browStripes = 'M-9 -450H9Q9 -410 0 -390Q-9 -410 -9 -450ZM-42 -450H-22Q-18 -418 -24 -398Q-38 -416 -42 -450ZM42 -450H22Q18 -418 24 -398Q38 -416 42 -450Z';
const cheekStripes = 'M-130 -346Q-104 -344 -88 -334Q-106 -328 -130 -330ZM130 -346Q104 -344 88 -334Q106 -328 130 -330Z';
const headOf = (coat: Coat): string => `${ears(coat)}<g ${volume}>${shape(coat.head, coat.fur)}${inside(coat.head, shape(browStripes + cheekStripes, coat.stripe))}</g>`;

const tailOf = ({ tail: [spine, widths], flat, stripe }: Coat): string => {
  const d = tube(spine, ...widths);
  const rings = many([2, 3, 4], (index) => oval(spine[index]![0], spine[index]![1], 40, 8, stripe, `transform="rotate(${index === 2 ? 70 : 14} ${spine[index]!.join(' ')})"`));
  return `<g ${volume}>${shape(d, flat)}${inside(d, rings)}</g>`;
};

const flank = 'M-150 -112Q-106 -108 -84 -96Q-106 -88 -150 -92ZM-150 -72Q-106 -70 -88 -60Q-106 -52 -150 -52Z';
const toes = (x: number, y: number): string => pen(`M${x - 8} ${y}V${y + 8}M${x + 8} ${y}V${y + 8}`, 3.5, '#a89aa4');
const bodyOf = ({ body, fur, stripe, leg, flat, pale }: Coat): string => {
  const paw = `<g ${soft}>${oval(-74, -16, 34, 18, pale)}</g>${toes(-74, -14)}`;
  const foreleg = `<g ${soft}>${shape(leg, flat)}${inside(leg, shape('M-70 -44Q-48 -56 -38 -44Q-28 -56 -18 -44Q-8 -54 10 -44V20H-70Z', pale))}</g>${toes(-25, -15)}`;
  return `<g ${volume}>${shape(body, fur)}</g>${inside(body, both(shape(flank, stripe)) + oval(0, -232, 90, 34, '#3a3350', `opacity=".3" ${blur(9)}`))}` +
    both(paw) + both(fadeOut(foreleg, [0, -130], [0, -172]));
};

/** Ribs and loose hair: nobody has fed or combed it. */
const worn = both(pen('M-54 -150Q-40 -140 -30 -146M-56 -128Q-42 -118 -32 -124', 5, '#706b80')) + pen('M-18 -244L-10 -226L-2 -244L8 -224L16 -242', 6, '#b9b6c2');
const chest = `<g ${soft}>${shape(mirrored([0, -236], [30, -240, 52, -236, 60, -218], [62, -196, 54, -180, 42, -168], [40, -176, 36, -182, 32, -184], [30, -168, 22, -152, 14, -142],
  [12, -150, 10, -156, 8, -160], [6, -144, 4, -134, 0, -126]), down('#ffffff', '#efe6e6'))}</g>`;

const sitting = (coat: Coat, ...more: string[]): string => tailOf(coat) + bodyOf(coat) + more.join('') + headOf(coat);

// ---- its face, the same before and after

const nose = 'M-14 -300Q0 -308 14 -300Q17 -291 4 -284Q0 -281 -4 -284Q-17 -291 -14 -300Z';
const muzzle = `<g ${soft}>${shape(mirrored([0, -304], [16, -316, 44, -314, 58, -296], [78, -272, 68, -242, 42, -236], [26, -232, 12, -231, 0, -231]), down('#fffdfa', '#f1e8e4'))}</g>` +
  `${shape(nose, down('#f79b96', '#dd6a6a'))}${both(pen('M84 -282Q112 -288 138 -286M84 -270Q112 -270 136 -262', 3.5, '#ffffff'))}`;

const EYE = { x: 50, y: -338 };
const iris = down('#3d6b3a', '#6fae4e', '#cdea84');
const eyeballs = both(oval(EYE.x, EYE.y, 27, 30, iris) + `<ellipse cx="${EYE.x}" cy="${EYE.y}" rx="27" ry="30" fill="none" stroke="${ink}" stroke-width="5"/>`);
const pupil = oval(22, 26, 15, 21, '#1f1a2a') + oval(16, 16, 8, 8.5, '#ffffff') + oval(29, 36, 4, 4, '#ffffff', 'opacity=".8"');
const lid = 'M20 -352C28 -380 74 -380 82 -340C83 -330 82 -326 80 -324Q62 -352 20 -352Z';
const eyeBox = [-92, -404, 92, -296] as const;
/** Half open: it does not trust anybody yet. */
const shy = both(shape(lid, '#8d889c') + pen('M18 -354Q58 -356 83 -324', 6) + pen('M24 -392Q42 -396 62 -382', 6, '#5f5a6e'));
const closed = both(pen('M22 -340Q50 -312 78 -340', 7) + pen('M70 -328L80 -316', 5));
const glad = both(pen('M22 -328Q50 -360 78 -328', 7.5)) + both(oval(84, -296, 22, 13, glow('#ff8f80 0.7', '#ff8f80 0.4', '#ff8f80 0')));

const mouthBox = [-44, -290, 44, -226] as const;
const lips = (d: string): string => pen(`M0 -284V-272${d}`, 5);
const smile = 'M-22 -274C-19 -260 -3 -260 0 -272C3 -260 19 -260 22 -274';
const laugh = 'M-20 -270C-9 -264 9 -264 20 -270C21 -246 10 -236 0 -236C-10 -236 -21 -246 -20 -270Z';

// ---- what has gathered on it, and what lies on its wounds

const stray = whole(sitting(thin, worn));
/** Its face, its chest and its paws look out of it. */
const spares = [[210, 196, 92, 72], [210, 306, 40, 44], [210, 504, 112, 24]] as const;
const dirt = over(stray, { kind: 'haze', colour: '#8a6a46', covers: 0.3 },
  { kind: 'mud', covers: 0.42, seed: 9, size: 0.8, spares }, { kind: 'crumbs', colour: '#a8804e', covers: 0.3, seed: 3, spares });
const leaf = (x: number, y: number, turn: number, hue: string): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})" ${soft}>${shape('M0 -26C18 -14 18 12 0 26C-18 12 -18 -14 0 -26Z', hue)}</g>${stroke(`M${x} ${y - 14}V${y +
    14}`, 3, '#7a5a2a', `opacity=".5" transform="rotate(${turn} ${x} ${y})"`)}`;
const dirty = whole(
  `<g transform="translate(${-WIDTH / 2} ${12 - HEIGHT})">${place(dirt, 0, 0)}</g>` +
    leaf(-66, -430, 40, '#c98a3c') + leaf(76, -96, -60, '#8fae4a') + leaf(-84, -150, 100, '#d9a04a'), 0.9);

/** Where it has matted, darker than its coat: from the neck down to the hips. Its forelegs are seen. */
const isBody = (x: number, y: number): boolean =>
  y > -226 && y < (Math.abs(x) < 50 ? -128 : -66) && Math.abs(x) < (y < -130 ? 66 : 66 + (y + 130) * 0.6);
const mats = whole(`<g transform="translate(-140 -250)">${locks({
  width: 280, height: 250, size: 0.55, top: 30, strand: '#3a3036',
  shaded: gradient(['#40363c', '#5c4f52', '#75666a', '#8d7d7e'], { at: [0.12, 0.4, 0.72, 1] }),
  sunny: gradient(['#5c4f52', '#716265', '#86767a', '#9c8c8e']),
  grows: (x, y) => isBody(x - 140, y - 250),
})}</g>`, 1);

const ball = (x: number, y: number, r: number): string => `M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`;
const puffs = range(16).map((index) => ball(Math.cos(index / 16 * Math.PI * 2) * 108, -116 + Math.sin(index / 16 * Math.PI * 2) * 96, 30 + (index % 3) * 6)).join('') +
  [-96, -52, 0, 52, 96].map((x) => ball(x, -424 + Math.abs(x) * 0.5, 34)).join('') + ball(0, -450, 32) + ball(-30, -470, 24);
const foamy = whole(`<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#5a8cb0 0.35' })}>${inside(`M-100 -200H100V-30H-100Z${puffs}`,
  `<g transform="translate(${-WIDTH / 2} ${12 - HEIGHT})">${place(lather(WIDTH, HEIGHT, { seed: 45 }), 0, 0)}</g>`)}</g>`, 0.8);

const scratch = paint(120, 120, oval(60, 60, 58, 56, glow('#ff7f78 0.95', '#ff8f86 0.75', '#ffa89c 0.45', '#ffb0a4 0')) + `<g transform="translate(17 17)">` +
  stroke('M26 30L60 40M24 44L62 54M30 58L56 66', 6, '#d9504f') + stroke('M34 26L30 40M50 32L46 46M42 52L38 64', 4, '#d9504f', 'opacity=".7"') + '</g>');
/** Sore all around: nobody takes it for fur. */
const smudge = paint(92, 92, `${oval(46, 46, 45, 45, glow('#ff4f4a', '#ff5a54 0.95', '#ff7a70 0.85', '#ff8f86 0'))}` +
  `<g transform="translate(14 14) scale(.7)" ${relief({ depth: 3, light: '#e0b98c 0.6', dark: '#2b1408 0.4' })}>` +
  `${shape('M46 14C54 4 64 14 66 22C78 18 86 28 78 38C88 44 84 58 74 58C76 72 64 78 56 70C50 84 36 82 36 70C24 76 14 68 20 58C6 56 6 42 18 40C8 30 20 18 30 24' +
    'C32 14 42 10 46 14Z', lit('#a8794e', '#7f5636', '#5f3d26'))}` +
  `${oval(14, 20, 5, 4, '#7f5636')}${oval(82, 74, 5, 5, '#6b4529')}${oval(20, 80, 4, 3, '#7f5636')}</g>${oval(36, 38, 8, 5, '#c99a6a', 'opacity=".7"')}`);
const wet = paint(86, 86, many([[24, 28, 9], [54, 22, 7], [62, 50, 10], [34, 58, 8]], ([x, y, r]) => oval(x!, y!, r!, r! * 1.1, gradient(['#e4fbff 0.9', '#8fd4f0 0.7'])) +
  oval(x! - r! * 0.3, y! - r! * 0.4, r! * 0.3, r! * 0.25, '#ffffff')));
const gel = paint(90, 90, `<g ${soft}>${shape('M12 44C8 20 32 8 48 12C72 10 84 30 80 48C84 70 62 82 44 80C24 82 10 66 12 44Z', lit('#c9f7ec 0.95', '#7fdccd 0.9', '#45b8b0 0.9'))}</g>` +
  `${oval(34, 28, 10, 6, '#ffffff', 'opacity=".9"')}`);
const cream = paint(90, 90, `<g ${soft}>${shape('M10 46C6 20 30 8 48 10C74 8 86 30 82 48C86 72 62 84 44 82C22 84 8 68 10 46Z', '#fffaf6')}</g>` +
  stroke('M26 54C20 30 58 22 64 44C66 60 42 64 42 50', 6, '#f1cfc8'));
/** A plaster with a heart on it. */
const plaster = paint(118, 62, `<g ${relief({ depth: 4, dark: '#a8603a 0.4' })}><rect x="4" y="12" width="110" height="38" rx="19" fill="${down('#ffd9ae', '#f7b883')}"/></g>` +
  `<rect x="38" y="12" width="42" height="38" fill="#fff0dc"/>` +
  shape('M59 44C43 34 45 21 53 21C56 21 59 23 59 26C59 23 62 21 65 21C73 21 75 34 59 44Z', colour.coral) +
    many([[16, 24], [16, 38], [26, 31], [92, 31], [102, 24], [102, 38]], ([x, y]) => oval(x!, y!, 2.2, 2.2, '#c98a58')));

const onFace = (box: readonly [number, number, number, number], markup: string): Picture => cut(box, markup, 2);

export const strayPictures: Pictures = {
  mao1: stray,
  'texture/洗完澡状态': whole(sitting(fluffy, chest)),
  strayBody: whole(tailOf(fluffy) + bodyOf(fluffy) + chest, 1.2),
  strayHead: cut([-160, -520, 160, -214], headOf(fluffy) + muzzle, 1.5),
  muzzle: onFace([-144, -320, 144, -226], muzzle),
  eyes: onFace(eyeBox, eyeballs),
  pupil: paint(44, 52, pupil),
  eyesShy: onFace(eyeBox, eyeballs + many([-1, 1], (side) => `<g transform="translate(${side * EYE.x - 28} ${EYE.y - 20})">${pupil}</g>`) + shy),
  eyesClosed: onFace(eyeBox, closed),
  eyesGlad: onFace([-110, -384, 110, -280], glad),
  mouth: onFace(mouthBox, lips('M-16 -262C-9 -274 9 -274 16 -262')),
  mouthGlad: onFace(mouthBox, lips(smile)),
  mouthOh: onFace(mouthBox, `${oval(0, -258, 12, 15, '#8c2c3a')}${oval(0, -250, 7, 5, '#ff8d90')}`),
  mouthLaugh: onFace(mouthBox, shape(laugh, down('#7c2a38', '#a83c4a')) + inside(laugh, oval(0, -238, 13, 10, '#ff8d90')) + lips(smile)),
  dirty,
  mats,
  foamy,
  scratch,
  smudge,
  wet,
  gel,
  cream,
  plaster,
};
