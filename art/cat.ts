import type { Picture, Pictures } from './picture';
import { blur, colour, down, fadeOut, glow, groundShadow, inside, lit, mirrored, paint, relief, softShadow, tube, type Point } from './style';
import { oval, shape, stroke } from './shapes';

/*
 * The cat is one puppet. Its parts are drawn in the space of the whole cat: x 0 is its middle, y 0 the floor, up is
 * negative. Finished pictures are the puppet in a pose, so that the cat is the same everywhere.
 */
export const fur = lit('#ffd28e', '#fdb562', '#f09743');
export const furFlat = '#fbb261';
export const stripe = '#dc7c34';
export const cream = down('#fffaf0', '#ffecd2');
export const toe = '#e2b48c';
const ink = '#5d2c1c';
const pupilInk = '#260f0a';
export const volume = relief({ depth: 7, light: '#fff3cf 0.5', dark: '#b4501c 0.32' });
export const softVolume = relief({ depth: 4, light: '#ffffff 0.5', dark: '#b4602c 0.28' });

export const pen = (d: string, width: number, hue = ink): string => stroke(d, width, hue);
const flip = (markup: string): string => `<g transform="scale(-1 1)">${markup}</g>`;
const both = (markup: string): string => markup + flip(markup);

// Head

const headShape = mirrored(
  [0, -288],
  [46, -289, 86, -270, 99, -224],
  [105, -204, 106, -190, 104, -176],
  [106, -172, 110, -169, 115, -166],
  [110, -161, 104, -160, 99, -159],
  [98, -155, 100, -151, 103, -147],
  [96, -143, 90, -143, 84, -143],
  [62, -127, 32, -121, 0, -121],
);
const browStripes = 'M-8 -296H8Q8 -264 0 -246Q-8 -264 -8 -296ZM-34 -296H-18Q-14 -272 -20 -256Q-31 -270 -34 -296ZM34 -296H18Q14 -272 20 -256Q31 -270 34 -296Z';
const head = `<g ${volume}>${shape(headShape, fur)}${inside(headShape, shape(browStripes, stripe))}</g>`;

const ear = fadeOut(
  `<g ${volume}>${shape('M-84 -200C-99 -240 -102 -284 -93 -313C-90 -321 -83 -323 -76 -318C-60 -306 -44 -291 -32 -270L-20 -200Z', fur)}</g>` +
    shape('M-80 -246C-90 -264 -90 -284 -85 -297C-82 -302 -78 -302 -74 -298C-64 -289 -56 -280 -50 -269Q-52 -258 -56 -248L-62 -256L-66 -243L-73 -254Z', down('#ff958f', '#ffbdae')),
  [-66, -262],
  [-54, -240],
);

const muzzleShape = mirrored([0, -183], [12, -192, 34, -190, 46, -176], [64, -158, 58, -132, 34, -126], [22, -123, 10, -122, 0, -122]);
const nose = 'M-11 -178Q0 -184 11 -178Q13 -171 3 -165Q0 -163 -3 -165Q-13 -171 -11 -178Z';
const muzzle = `<g ${softVolume}>${shape(muzzleShape, cream)}</g>${shape(nose, down('#ff9a8e', '#ec6a62'))}${oval(-4, -177, 4, 2, '#fff', 'opacity=".6"')}`;
const whiskers = pen('M-82 -166Q-104 -172 -126 -171M-82 -158Q-104 -158 -125 -151', 3, '#fffaf0');
const cheeks = both(oval(-76, -170, 17, 11, glow('#ff7a66 0.6', '#ff7a66 0.45', '#ff7a66 0')));

const smile = 'M-19 -158C-17 -147 -3 -147 0 -158C3 -147 17 -147 19 -158';
const lips = (d: string): string => pen(`M0 -165V-158${d}`, 4.5);
const open = (d: string): string => shape(d, down('#7c2a28', '#a83c3a')) + inside(d, oval(0, -130, 13, 10, '#ff8d88'));
const mouths = {
  smile: lips(smile),
  laugh: open('M-17 -157C-8 -152 8 -152 17 -157C18 -138 9 -129 0 -129C-9 -129 -18 -138 -17 -157Z') + lips(smile),
  proud: lips('M-24 -160C-20 -147 -3 -146 0 -157C3 -146 20 -147 24 -160'),
  cross: lips('M-17 -147C-11 -157 -5 -157 0 -152C5 -157 11 -157 17 -147'),
  sad: lips('M-14 -145C-9 -157 9 -157 14 -145'),
  meow: open('M0 -160C10 -160 14 -150 13 -143C12 -133 6 -129 0 -129C-6 -129 -12 -133 -13 -143C-14 -150 -10 -160 0 -160Z'),
};

// Eyes: pairs in a box of one size, so that a blink only changes the picture. Open and wide ones have loose pupils.

const eyeX = 44;
const eyeY = -199;
const ball = down('#3b1a12', '#5c2a1a', '#b0653a');
const eyeballs = (rx: number, ry: number): string => oval(-eyeX, eyeY, rx, ry, ball) + oval(eyeX, eyeY, rx, ry, ball);
const pupil = (x: number, y = eyeY, size = 1): string =>
  oval(x, y, 13 * size, 17 * size, pupilInk) + oval(x - 5 * size, y - 8 * size, 7 * size, 7.5 * size, '#fff') + oval(x + 6 * size, y + 8 * size, 3.2 * size, 3.2 * size, '#fff', 'opacity=".75"');
const line = (d: string, width = 5.5): string => both(pen(d, width));

/** Eyes under a lid that runs from the outer to the inner corner, at heights relative to the eye's middle. */
function lidded(outer: number, inner: number): string {
  return [-1, 1]
    .map((side) => {
      const x = side * eyeX;
      const lid = `M${x + side * 21} ${eyeY + outer}Q${x} ${eyeY + (outer + inner) / 2 - 6} ${x - side * 21} ${eyeY + inner}`;
      return inside(`${lid}V${eyeY + 40}H${x + side * 21}Z`, oval(x, eyeY, 19, 23, ball) + pupil(x, eyeY + 5, 0.85)) + pen(lid, 5);
    })
    .join('');
}
const eyes = {
  open: eyeballs(19, 23),
  half: lidded(-3, -3),
  closed: line(`M-61 ${eyeY + 2}Q-44 ${eyeY + 17} -27 ${eyeY + 2}`),
  happy: line(`M-61 ${eyeY + 7}Q-44 ${eyeY - 20} -27 ${eyeY + 7}`, 6.5),
  cross: lidded(-15, 3),
  sad: lidded(2, -14),
  wide: eyeballs(22, 26),
};

// Body

const bodyShape = mirrored([0, -150], [28, -150, 48, -142, 56, -120], [70, -92, 94, -70, 92, -34], [91, -12, 80, -5, 60, -5], [40, -4, 20, -4, 0, -4]);
const flankStripes = 'M-100 -72Q-78 -70 -66 -60Q-80 -56 -100 -58ZM-100 -46Q-80 -46 -70 -38Q-82 -33 -100 -34Z';
const shades = oval(0, -138, 78, 30, colour.shadow, `opacity=".3" ${blur(8)}`) + oval(0, -8, 46, 40, colour.shadow, `opacity=".12" ${blur(8)}`);
const hindPaw = `<g ${softVolume}>${oval(-66, -13, 28, 15, cream)}</g>${pen('M-75 -10V-4M-65 -10V-4', 3, toe)}`;
const body = `<g ${volume}>${shape(bodyShape, fur)}</g>${inside(bodyShape, both(shape(flankStripes, stripe)) + shades)}${both(hindPaw)}`;

const legShape = 'M-46 -112C-46 -70 -43 -40 -42 -18C-42 4 -1 4 -1 -18C-1 -40 0 -70 -4 -112Z';
const sock = 'M-60 -32Q-44 -40 -36 -32Q-28 -42 -20 -32Q-10 -40 0 -32V10H-60Z';
const foreleg = `<g ${softVolume}>${shape(legShape, furFlat)}${inside(legShape, shape(sock, cream))}</g>${pen('M-28 -11V-5M-16 -11V-5', 3, toe)}`;
const leg = fadeOut(foreleg, [0, -80], [0, -104]);

const armShape = 'M-24 -68C-26 -96 26 -96 24 -68C22 -46 21 -30 21 -18C21 4 -21 4 -21 -18C-21 -30 -22 -46 -24 -68Z';
const arm = `<g ${softShadow({ y: 2, soft: 3, opacity: 0.3 })}><g ${softVolume}>${shape(armShape, furFlat)}` +
  `${inside(armShape, `<g transform="translate(21.500 0)">${shape(sock, cream)}</g>`)}</g></g>${pen('M-6 -11V-5M6 -11V-5', 3, toe)}`;

const chestShape = mirrored([0, -110], [20, -110, 36, -116, 46, -128], [50, -112, 46, -98, 36, -84], [34, -88, 32, -92, 29, -94],
  [27, -82, 22, -74, 15, -66], [14, -70, 12, -75, 10, -78], [8, -68, 4, -60, 0, -54]);
const chest = `<g ${softVolume}>${shape(chestShape, cream)}</g>`;
const collar = `<g ${softVolume}>${shape('M-54 -136C-34 -112 34 -112 54 -136L57 -121C34 -94 -34 -94 -57 -121Z', down(colour.tealLight, colour.teal))}</g>`;
const bell =
  `<g ${softVolume}>${oval(0, -94, 14, 14, lit('#fff0a8', colour.goldLight, colour.gold))}</g>${pen('M-13 -96H13', 2.5, colour.goldDark)}` +
  `${oval(0, -88, 3, 3, '#8a4a1a')}${pen('M0 -86V-81', 2.5, '#8a4a1a')}${oval(-5, -101, 4, 2.5, '#fff', 'opacity=".8"')}`;

// Tail: one drawing, cut at its joints, so that no seam shows while it is at rest

const spine: Point[] = [[50, -26], [76, -21], [102, -25], [124, -41], [134, -66], [134, -92], [137, -117], [150, -137]];
const tailShape = tube(spine, 30);
const ring = (x: number, y: number, turn: number): string =>
  `<path d="M${x - 22} ${y - 5}Q${x} ${y + 3} ${x + 22} ${y - 5}V${y + 5}Q${x} ${y + 12} ${x - 22} ${y + 5}Z" fill="${stripe}" transform="rotate(${turn} ${x} ${y})"/>`;
const tail = `<g ${volume}>${shape(tailShape, furFlat)}${inside(tailShape, ring(100, -24, 78) + ring(132, -62, 12) + ring(136, -112, -8) + oval(152, -142, 26, 20, cream))}</g>`;
const tailCut = (from: number, to: number): string => inside(tube(spine.slice(from, to + 1), 31.5), tail);

// The puppet

export type Box = readonly [left: number, top: number, right: number, bottom: number];

interface Part {
  pivot: Point;
  box: Box;
  /** The part that carries this one along when it turns. */
  on?: string;
  /** One drawing, or several looks of which the first one is usual. */
  drawing: string | Record<string, string>;
}

/** In drawing order. Whatever sits on a part follows it directly, so that the table is also the tree. */
const parts: Record<string, Part> = {
  shadow: { pivot: [0, 0], box: [-130, -24, 130, 16], drawing: groundShadow(0, -4, 120, 16) },
  tail1: { pivot: [50, -26], box: [26, -84, 158, 2], drawing: tailCut(0, 3) },
  tail2: { pivot: [124, -41], box: [88, -136, 164, 0], on: 'tail1', drawing: tailCut(3, 5) },
  tail3: { pivot: [134, -92], box: [106, -166, 180, -52], on: 'tail2', drawing: tailCut(5, 7) },
  body: { pivot: [0, -5], box: [-100, -156, 100, 6], drawing: body },
  pawLeft: { pivot: [-25, -96], box: [-52, -110, 4, 6], drawing: leg },
  pawRight: { pivot: [25, -96], box: [-4, -110, 52, 6], drawing: flip(leg) },
  chest: { pivot: [0, -125], box: [-56, -146, 56, -48], drawing: chest },
  collar: { pivot: [0, -125], box: [-64, -142, 64, -92], drawing: collar },
  bell: { pivot: [0, -108], box: [-18, -112, 18, -76], on: 'collar', drawing: bell },
  head: { pivot: [0, -135], box: [-122, -296, 122, -114], drawing: head },
  earLeft: { pivot: [-62, -256], box: [-108, -328, -14, -210], on: 'head', drawing: ear },
  earRight: { pivot: [62, -256], box: [14, -328, 108, -210], on: 'head', drawing: flip(ear) },
  whiskersLeft: { pivot: [-84, -162], box: [-132, -178, -76, -144], on: 'head', drawing: whiskers },
  whiskersRight: { pivot: [84, -162], box: [76, -178, 132, -144], on: 'head', drawing: flip(whiskers) },
  cheeks: { pivot: [0, -170], box: [-96, -184, 96, -156], on: 'head', drawing: cheeks },
  muzzle: { pivot: [0, -160], box: [-64, -196, 64, -116], on: 'head', drawing: muzzle },
  eyes: { pivot: [0, eyeY], box: [-72, eyeY - 32, 72, eyeY + 32], on: 'head', drawing: eyes },
  pupils: { pivot: [0, eyeY], box: [-62, eyeY - 22, 62, eyeY + 22], on: 'eyes', drawing: pupil(-eyeX) + pupil(eyeX) },
  mouth: { pivot: [0, -158], box: [-30, -172, 30, -124], on: 'head', drawing: mouths },
};

export const cutOut = ([left, top, right, bottom]: Box, markup: string) => paint(right - left, bottom - top, `<g transform="translate(${-left} ${-top})">${markup}</g>`);
const looksOf = (name: string, drawing: Part['drawing']): [string, string][] =>
  typeof drawing === 'string' ? [[`cat-${name}`, drawing]] : Object.entries(drawing).map(([look, markup]) => [`cat-${name}-${look}`, markup]);

export const catParts: Pictures = Object.fromEntries(
  Object.entries(parts).flatMap(([name, { box, drawing }]) => looksOf(name, drawing).map(([picture, markup]) => [picture, cutOut(box, markup)])),
);

/**
 * How to put the parts together: in drawing order, in units of the whole cat, y up, origin at the middle of the feet.
 * `middle` is where the middle of the picture goes, `pivot` the point that the part turns about, together with every
 * part that is `on` it. `pictures` are its looks, the usual one first.
 */
export const catPuppet = Object.entries(parts).map(([name, { pivot, box, on, drawing }]) => ({
  name,
  on: on ?? null,
  pivot: [pivot[0], 0 - pivot[1]] as Point,
  middle: [(box[0] + box[2]) / 2, 0 - (box[1] + box[3]) / 2] as Point,
  pictures: looksOf(name, drawing).map(([picture]) => picture),
}));

/** A foreleg that holds something: its shoulder is round, since it shows. */
export const catArm = cutOut([-32, -96, 32, 10], arm);

interface Pose {
  eyes: keyof typeof eyes;
  mouth: keyof typeof mouths;
  /** Degrees, counterclockwise. */
  turns?: Record<string, number>;
  /** Units, y up. */
  shifts?: Record<string, Point>;
}

/** The moods as poses of the puppet. Pupils show only in open and wide eyes. */
const catMoods = {
  curious: { eyes: 'open', mouth: 'smile' },
  happy: { eyes: 'happy', mouth: 'laugh', turns: { head: 4, pawRight: 118, tail1: -10, tail2: 6, tail3: -14 }, shifts: { head: [0, 4] } },
  proud: { eyes: 'closed', mouth: 'proud', turns: { head: 5, earLeft: -4, earRight: 4, tail1: 0, tail2: 4, tail3: 18 }, shifts: { head: [0, 5] } },
  cross: { eyes: 'cross', mouth: 'cross', turns: { head: -2, earLeft: 16, earRight: -16, tail1: -4, tail2: -12, tail3: -22 }, shifts: { head: [0, -4] } },
  asleep: { eyes: 'closed', mouth: 'smile', turns: { head: -9, earLeft: 8, earRight: -10, tail1: -10, tail2: -10, tail3: -14 }, shifts: { head: [2, -8] } },
  sad: { eyes: 'sad', mouth: 'sad', turns: { head: -5, earLeft: 24, earRight: -24, tail1: -9, tail2: -14, tail3: -10 }, shifts: { head: [0, -7] } },
} satisfies Record<string, Pose>;

function posed({ eyes: eyesLook, mouth, turns = {}, shifts = {} }: Pose, names = Object.keys(parts)): string {
  const moved = (name: string): string => {
    const { on, pivot } = parts[name]!;
    const [x, y] = shifts[name] ?? [0, 0];
    return `${on ? moved(on) : ''}translate(${x} ${-y})rotate(${-(turns[name] ?? 0)} ${pivot.join(' ')})`;
  };
  const look: Record<string, string> = { eyes: eyes[eyesLook], mouth: mouths[mouth] };
  const hidden = ['open', 'wide'].includes(eyesLook) ? '' : 'pupils';
  return names
    .filter((name) => name !== hidden)
    .map((name) => `<g transform="${moved(name)}">${look[name] ?? (parts[name]!.drawing as string)}</g>`)
    .join('');
}

/** Some of its parts, as they are at rest. The box is seen from the middle of its feet, y down. */
export const catPiece = (box: Box, names: string[]): Picture => cutOut(box, posed({ eyes: 'open', mouth: 'smile' }, names));

const headParts = ['head', ...Object.keys(parts).filter((name) => ['head', 'eyes'].includes(parts[name]!.on ?? ''))];

// Finished pictures

/** Sitting cats, all in the same box: the middle of the feet is 210 units from the left and 16 from the bottom. */
export const cats: Pictures = Object.fromEntries(Object.entries(catMoods).map(([mood, pose]) => [`cat-${mood}`, cutOut([-210, -340, 210, 16], posed(pose))]));

/** A mood's face alone: no paw or tail comes along. */
export const catFace = (mood: keyof typeof catMoods): Picture => cutOut([-138, -340, 138, -108], posed(catMoods[mood], headParts));

/** The cat's head before a round badge: how it takes what the player does. */
const badge = (pose: Pose, ...back: string[]) =>
  paint(
    136,
    142,
    `<g ${softShadow({ y: 4, soft: 4 })}>${oval(68, 68, 60, 60, colour.cream)}</g>${oval(68, 68, 53, 53, down(...back))}` +
      `<g transform="translate(68 168) scale(.45)">${posed({ ...pose, turns: { ...pose.turns, head: 0 } }, headParts)}</g>`,
  );

/** Upside down, yet lit from above like everything else: its eyes shine on the upper side. */
function hanging(): string {
  const cat = posed({ eyes: 'wide', mouth: 'meow' }, ['body', 'chest', 'collar', ...headParts.filter((name) => name !== 'pupils')]);
  const shine = `<g transform="translate(0 ${2 * eyeY}) scale(1 -1)">${pupil(-eyeX)}${pupil(eyeX)}</g>`;
  const paw = (x: number, turn: number): string => `<g transform="translate(${x} 102) rotate(${turn}) scale(1.15) translate(23 1)">${foreleg}</g>`;
  return `<g ${relief({ depth: 9, light: '#fff3cf 0.5', dark: '#b4501c 0.4' })}><g transform="translate(150 -42) scale(1 -1)">${cat}${shine}</g></g>${paw(44, 8)}${paw(256, -8)}`;
}

const longSpine: Point[] = [[40, 92], [200, 66], [380, 72], [560, 96], [740, 104], [910, 88], [990, 78]];
const longShape = tube(longSpine, 72, 84, 96, 104, 112, 108, 80);
const band = (x: number, y: number, half: number): string => `M${x} ${y - half}Q${x + 34} ${y} ${x} ${y + half}H${x + 34}Q${x + 68} ${y} ${x + 34} ${y - half}Z`;
const bands = [[170, 70], [330, 70], [490, 86], [650, 104], [790, 100]].map(([x = 0, y = 0]) => band(x, y, 64)).join('');
const tip =
  'M884 34C930 10 980 4 1024 16Q1020 24 1012 28C1046 28 1074 40 1092 62Q1080 62 1070 60C1082 78 1084 98 1074 114Q1066 106 1060 100' +
  'C1050 124 1026 140 996 146Q1000 136 1000 128C964 146 920 152 880 146' +
  'Q904 136 922 122Q904 114 890 108Q914 98 930 86Q910 80 894 74Q916 62 928 50Q906 44 884 34Z';

const palm = mirrored([0, 12], [9, 5, 26, 6, 30, 18], [44, 16, 54, 28, 50, 44], [58, 62, 52, 88, 36, 100], [34, 130, 36, 190, 38, 230], [26, 230, 12, 230, 0, 230]);
const pad = (x: number, y: number, turn: number): string => oval(x, y, 7.5, 10, down('#ffa49c', '#f27f78'), `transform="rotate(${turn} ${x} ${y})"`);
const beans = pad(-34, 42, -24) + pad(-13, 28, -8) + pad(13, 28, 8) + pad(34, 42, 24) + shape(mirrored([0, 50], [12, 50, 26, 64, 25, 76], [24, 88, 10, 82, 0, 82]), down('#ffa49c', '#f27f78'));

export const catExtras: Pictures = {
  'cat-badge-happy': badge(catMoods.happy, '#c9f0d0', '#7fd0a8'),
  'cat-badge-cross': badge(catMoods.cross, '#ffc2a8', '#f2796c'),
  /** Hangs from the upper edge of the screen; its top 50 units stay above it, so that it can swing and bounce. */
  'cat-peek': paint(300, 300, hanging()),
  /** Turns about its left end, 40 units from the left and 92 from the top. */
  'cat-long-tail': paint(1100, 170, `<g ${relief({ depth: 14, light: '#fff3cf 0.5', dark: '#b4501c 0.32' })}>${shape(longShape, furFlat)}` +
    `${inside(longShape, shape(bands, stripe))}${shape(tip, '#fff1dc')}</g>`, 1),
  /** Reaches up from below, pads to the player. */
  'cat-paw': paint(120, 200, `<g transform="translate(60 0)"><g ${volume}>${shape(palm, furFlat)}` +
    `${inside(palm, shape('M-70 112L-34 100L-24 112L-10 102L2 114L14 102L26 112L36 100L70 112V-10H-70Z', cream))}</g>${beans}</g>`),
};
