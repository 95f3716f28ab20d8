import type { Pictures } from './picture';
import { blur, colour, down, fadeOut, glow, groundShadow, inside, lit, mirrored, paint, relief, tube, type Point } from './style';

/*
 * The cat is one puppet. Its parts are drawn in the space of the whole cat: x 0 is its middle, y 0 the floor, up is
 * negative. Finished pictures are the puppet in a pose, so that the cat is the same everywhere.
 */
const fur = lit('#ffd28e', '#fdb562', '#f09743');
const furFlat = '#fbb261';
const stripe = '#dc7c34';
const cream = down('#fffaf0', '#ffecd2');
const toe = '#e2b48c';
const ink = '#5d2c1c';
const pupilInk = '#260f0a';
const volume = relief({ depth: 7, light: '#fff3cf 0.5', dark: '#b4501c 0.32' });
const softVolume = relief({ depth: 4, light: '#ffffff 0.5', dark: '#b4602c 0.28' });

const shape = (d: string, fill: string): string => `<path d="${d}" fill="${fill}"/>`;
const stroke = (d: string, width: number, hue = ink): string => `<path d="${d}" fill="none" stroke="${hue}" stroke-width="${width}" stroke-linecap="round"/>`;
const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = ''): string => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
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
const whiskers = stroke('M-82 -166Q-104 -172 -126 -171M-82 -158Q-104 -158 -125 -151', 3, '#fffaf0');
const cheeks = both(oval(-76, -170, 17, 11, glow('#ff7a66 0.6', '#ff7a66 0.45', '#ff7a66 0')));

const smile = 'M-19 -158C-17 -147 -3 -147 0 -158C3 -147 17 -147 19 -158';
const lips = (d: string): string => stroke(`M0 -165V-158${d}`, 4.5);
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
const line = (d: string, width = 5.5): string => both(stroke(d, width));

/** Eyes under a lid that runs from the outer to the inner corner, at heights relative to the eye's middle. */
function lidded(outer: number, inner: number): string {
  return [-1, 1]
    .map((side) => {
      const x = side * eyeX;
      const lid = `M${x + side * 21} ${eyeY + outer}Q${x} ${eyeY + (outer + inner) / 2 - 6} ${x - side * 21} ${eyeY + inner}`;
      return inside(`${lid}V${eyeY + 40}H${x + side * 21}Z`, oval(x, eyeY, 19, 23, ball) + pupil(x, eyeY + 5, 0.85)) + stroke(lid, 5);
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
const shades = oval(0, -138, 78, 30, colour.shadow, `opacity=".3" ${blur(8)}`) + oval(0, -8, 46, 40, colour.shadow, `opacity=".22" ${blur(8)}`);
const hindPaw = `<g ${softVolume}>${oval(-66, -13, 28, 15, cream)}</g>${stroke('M-75 -9V-3M-65 -9V-3', 3, toe)}`;
const body = `<g ${volume}>${shape(bodyShape, fur)}</g>${inside(bodyShape, both(shape(flankStripes, stripe)) + shades)}${both(hindPaw)}`;

const legShape = 'M-46 -112C-46 -70 -43 -40 -42 -18C-42 -1 -1 -1 -1 -18C-1 -40 0 -70 -4 -112Z';
const sock = 'M-60 -32Q-44 -40 -36 -32Q-28 -42 -20 -32Q-10 -40 0 -32V10H-60Z';
const leg = fadeOut(`<g ${softVolume}>${shape(legShape, furFlat)}${inside(legShape, shape(sock, cream))}</g>${stroke('M-28 -10V-4M-16 -10V-4', 3, toe)}`, [0, -80], [0, -104]);

const chestShape = mirrored([0, -140], [20, -140, 36, -138, 46, -132], [50, -112, 46, -98, 36, -84], [34, -88, 32, -92, 29, -94], [27, -82, 22, -74, 15, -66], [14, -70, 12, -75, 10, -78], [8, -68, 4, -60, 0, -54]);
const chest = `<g ${softVolume}>${shape(chestShape, cream)}</g>`;
const collar = `<g ${softVolume}>${shape('M-54 -136C-34 -112 34 -112 54 -136L57 -121C34 -94 -34 -94 -57 -121Z', down(colour.tealLight, colour.teal))}</g>`;
const bell =
  `<g ${softVolume}>${oval(0, -94, 14, 14, lit('#fff0a8', colour.goldLight, colour.gold))}</g>${stroke('M-13 -96H13', 2.5, colour.goldDark)}` +
  `${oval(0, -88, 3, 3, '#8a4a1a')}${stroke('M0 -86V-81', 2.5, '#8a4a1a')}${oval(-5, -101, 4, 2.5, '#fff', 'opacity=".8"')}`;

// Tail: one drawing, cut at its joints, so that no seam shows while it is at rest

const spine: Point[] = [[50, -26], [76, -21], [102, -25], [124, -41], [134, -66], [134, -92], [137, -117], [150, -137]];
const tailWidths = [32, 32, 30, 28] as const;
const tailShape = tube(spine, ...tailWidths);
const ring = (x: number, y: number, turn: number): string => `<path d="M${x - 22} ${y - 5}Q${x} ${y + 3} ${x + 22} ${y - 5}V${y + 5}Q${x} ${y + 12} ${x - 22} ${y + 5}Z" fill="${stripe}" transform="rotate(${turn} ${x} ${y})"/>`;
const tail = `<g ${volume}>${shape(tailShape, furFlat)}${inside(tailShape, ring(111, -31, 58) + ring(131, -58, 15) + ring(134, -86, 0) + oval(152, -142, 26, 20, cream))}</g>`;
const tailCut = (from: number, to: number): string => inside(tube(spine.slice(from, to + 1), 40), tail);

const whole = (markup: string) => `<g transform="translate(185 340)">${markup}</g>`;
export const test: Pictures = {
  cat: paint(370, 356, whole(groundShadow(0, -4, 120, 16)+tail+body+both(leg)+chest+collar+bell+head+both(ear)+both(whiskers)+cheeks+muzzle+eyes.open+pupil(-eyeX)+pupil(eyeX)+mouths.smile)),
  ...Object.fromEntries(Object.keys(mouths).map((m, i) => [m, paint(260, 230, `<g transform="translate(130 336)">${head}${both(ear)}${both(whiskers)}${cheeks}${muzzle}${Object.values(eyes)[i+1]}${i===5?pupil(-eyeX)+pupil(eyeX):''}${Object.values(mouths)[i]}</g>`)])),
};
void tailCut;
