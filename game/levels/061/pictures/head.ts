import type { Pictures } from '../../../../art/picture';
import { blob, blur, colour, cropped, down, glow, gradient, inside, lit, relief, tube, type Point } from '../../../../art/style';
import { many, oval, shape, stroke } from '../../../../art/shapes';
import { combed, strandsAlong, type HairColour } from '../../../../art/face/strands';
import { canal, holes } from '../places';

/* A girl from the side. Everything is drawn around the middle of her ear, y down. */
const dark = '#4a2418';
const skin = lit('#fff0e2', '#ffdabd', '#f9bd97');
const volume = relief({ depth: 8, light: '#fff8ee 0.65', dark: '#b4562c 0.3' });
const red: HairColour = ['#f2a46a', '#d9743f', '#a84a2c', '#ffd9a8'];
const hairVolume = relief({ depth: 9, light: '#ffe2b8 0.55', dark: '#5d1f10 0.4' });

// ---- head

const profile =
  'M-312 -236C-356 -180 -378 -110 -376 -52C-376 -22 -412 0 -434 24C-448 42 -430 58 -404 58C-396 60 -396 68 -400 78C-412 88 -408 100 -394 104C-406 112 -402 126 -388 130' +
  'C-384 140 -396 150 -396 170C-394 214 -330 252 -236 262C-166 268 -128 262 -104 250C-96 320 -104 380 -120 440H210L220 -60C160 -300 -200 -340 -312 -236Z';
const hair =
  'M-334 -216C-316 -336 -150 -408 20 -404C240 -398 398 -256 408 -40C414 140 336 300 182 344C140 350 116 316 108 268L60 60L-130 -30C-152 20 -160 70 -142 122C-198 84 -214 10 -204 -60' +
  'C-236 -118 -290 -168 -334 -216Z';
/** All of it leads to the bun. */
const knot = [300, -330] as const;
const ways = [[[-330, -220], [-250, -350], [20, -410], knot], [[-270, -120], [-170, -270], [60, -320], knot], [[-190, -40], [-110, -190], [90, -250], knot],
  [[60, -220], [160, -230], [240, -260], knot], [[120, 120], [250, 40], [300, -120], knot], [[170, 350], [360, 200], [420, -60], knot]] as const;
const bunWays = [[[214, -312], [190, -390], [256, -428], [326, -440]], [[270, -282], [256, -350], [290, -410], [332, -442]], [[360, -272], [412, -330], [404, -404], [338, -440]]] as const;
const bun = combed(bunWays, red, { strands: 12, shine: [0.3, 0.7], depth: 9 }) + `<g ${relief({ depth: 5 })}>${stroke('M214 -318C250 -272 300 -250 356 -262', 30, colour.teal)}</g>`;
const sweater =
  `<g ${volume}>${shape('M-330 660C-322 500 -230 430 -124 412C-60 470 130 470 206 404C330 430 420 520 430 660Z', down('#a4e2da', '#62bdbb', '#4aa4a8'))}</g>` +
  `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#1f5a60 0.35' })}>${stroke('M-126 414C-60 474 130 474 206 406', 34, '#c9f0ea')}</g>` +
  stroke('M-250 470C-200 540 -190 600 -196 660M-60 478V660M80 478V660M300 450C290 540 296 600 310 660', 5, '#ffffff', 'opacity=".3"');

const head = cropped([-456, -456, 896, 1080], `${bun}<g ${volume}>${shape(profile, skin)}</g>` +
  inside(profile, oval(-262, 128, 78, 62, glow('#ff8d80 0.6', '#ff9c8c 0.35', '#ffa798 0')) + oval(30, 300, 190, 70, '#c9774f', 'opacity=".22"') +
    oval(-424, 40, 30, 24, glow('#ff8d80 0.5', '#ff9c8c 0'))) +
  stroke('M-414 48Q-406 36 -396 42', 5, '#c9774f', 'opacity=".6"') + sweater +
  `<g ${hairVolume}>${shape(hair, lit(...red.slice(0, 3)))}</g>${inside(hair, strandsAlong(ways, red, { strands: 26, shine: [0.3, 0.55] }))}`, 1);

// ---- ear

const earShape = blob([[-84, -78], [-84, -146], [-34, -204], [40, -222], [112, -198], [158, -126], [158, -42], [126, 40], [84, 100],
  [54, 164], [2, 206], [-54, 190], [-76, 140], [-80, 80], [-94, 10]]);
const bowl = blob([[-70, -34], [-34, -76], [28, -70], [62, -16], [50, 54], [10, 100], [-40, 102], [-70, 60]]);
const [canalX, canalY] = [canal[0], -canal[1]];
const ear = cropped([-180, -230, 360, 460],
  `<g ${relief({ depth: 9, light: '#fffaf2 0.8', dark: '#b4562c 0.38' })}>${shape(earShape, lit('#ffeede', '#ffd2b2', '#f5ad86'))}</g>` +
  inside(earShape, `<g ${blur(5)}>${stroke('M-50 -96C-46 -150 -8 -180 40 -182C92 -180 118 -134 116 -76C112 -18 86 38 52 78', 24, '#d97f58', 'opacity=".5"')}</g>` +
    stroke('M-66 -92C-62 -164 -10 -200 42 -200C106 -196 138 -138 136 -72', 7, '#fffaf0', 'opacity=".55"') +
    `<g ${blur(4)}>${shape(bowl, gradient(['#d98260', '#eba080', '#f9c6a8'], { to: [0.9, 1] }))}</g>` +
    `<g ${blur(3)}>${stroke('M34 -74C72 -44 78 20 46 76', 12, '#ffe9d6', 'opacity=".75"')}</g>` +
    oval(2, 158, 34, 26, glow('#ff9c8c 0.5', '#ff9c8c 0'))) +
  oval(canalX, canalY, 31, 42, glow('#4a1f2a', '#6a2f34', '#964c42', '#c9775a 0.5')) +
  `<g ${relief({ depth: 5, light: '#fffaf2 0.8', dark: '#b4562c 0.4' })}>${shape(blob([[-96, -8], [-66, -4], [-50, 22], [-58, 52], [-92, 60]]), lit('#ffe6d2', '#ffcfae', '#f5b18a'))}</g>` +
  many(holes, ([x, y]) => oval(x, -y, 6, 6, '#a85a42', 'opacity=".7"') + oval(x - 1, -y + 5, 5, 2.5, '#fff', 'opacity=".5"')), 1.6);

// ---- what moves in the face: an eye and a mouth

const white = 'M-342 -40C-322 -62 -262 -52 -238 10C-262 42 -316 54 -342 40C-354 14 -354 -16 -342 -40Z';
const lash = (...points: Point[]): string => shape(tube(points, 12, 8, 1), dark);
const upperLid = shape(tube([[-354, -30], [-330, -54], [-290, -58], [-254, -36], [-228, 14]], 8, 19, 17, 12, 2), dark) +
  lash([-346, -38], [-366, -50], [-384, -70]) + lash([-328, -52], [-346, -68], [-356, -88]) + stroke('M-330 -78C-300 -90 -258 -76 -236 -44', 5, '#c9775a', 'opacity=".45"');
const iris = oval(0, 0, 26, 37, down('#1f3a4a', '#2f6a78', '#6fc4c0')) + oval(-2, 0, 14, 21, '#10202a') + oval(-8, -14, 9, 11, '#fff') + oval(8, 16, 4.5, 5, '#fff', 'opacity=".8"');
const eyeBox = [-392, -96, 176, 178] as const;
const lidHue = down('#ffe0c8', '#fbc8a4');
const closedLine = shape(tube([[-354, 4], [-330, 30], [-290, 38], [-252, 28], [-230, 8]], 5, 14, 14, 10, 2), dark) +
  lash([-346, 16], [-366, 26], [-384, 44]) + lash([-324, 34], [-338, 50], [-344, 68]) + lash([-298, 40], [-304, 56], [-304, 70]);
const mouthBox = [-420, 60, 170, 120] as const;
const tongue = 'M-402 92C-372 104 -326 96 -292 70C-284 130 -330 166 -382 146C-396 138 -402 116 -402 92Z';

export const headPictures: Pictures = {
  head,
  ear,
  eye: cropped(eyeBox, shape(white, down('#e6dbe4', '#ffffff', '#ffffff')) + upperLid, 1.6),
  iris: cropped([-28, -40, 56, 80], iris, 1.6),
  halfShut: cropped(eyeBox, shape(white, '#ffffff') + inside(white, `<g transform="translate(-318 4)">${iris}</g>` + shape('M-400 -90H-210V6C-260 -20 -310 -22 -400 -6Z', lidHue)) +
    stroke('M-352 -8C-326 -28 -266 -24 -232 10', 12, dark), 1.6),
  shut: cropped(eyeBox, shape(white, '#f2a988', 'opacity=".3"') + closedLine, 1.6),
  brow: cropped([-370, -130, 150, 50], shape(tube([[-356, -94], [-326, -114], [-280, -116], [-234, -96]], 18, 18, 12, 2), '#a84a2c'), 1.3),
  mouth: cropped(mouthBox, stroke('M-402 104C-380 108 -360 106 -344 100', 9, '#b8443f'), 1.6),
  mouthGlad: cropped(mouthBox, stroke('M-404 102C-376 118 -342 112 -318 88', 9, '#b8443f'), 1.6),
  mouthOh: cropped(mouthBox, oval(-384, 108, 16, 20, '#8c2c30') + oval(-386, 116, 9, 8, '#ff8f88'), 1.6),
  mouthLaugh: cropped(mouthBox, `<g ${relief({ depth: 3 })}>${shape(tongue, '#a93a3c')}</g>` +
    `${inside(tongue, oval(-352, 150, 42, 24, '#ff8f88') + shape('M-410 84C-372 104 -326 96 -286 62L-290 84C-326 112 -372 118 -402 108Z', '#fff'))}`, 1.6),
};

