import { cut } from '../../../../art/face';
import { fromBehind, tangledBehind } from '../../../../art/face/long-hair';
import { lock, type HairColour } from '../../../../art/face/strands';
import { coat } from '../../../../art/coats';
import type { Pictures } from '../../../../art/picture';
import { cropped, fadeOut, inside, lit, relief, star } from '../../../../art/style';
import { many, oval, range, shape } from '../../../../art/shapes';

/** After the week, washed and wet, and as it is. */
export const dusty: HairColour = ['#c2a68c', '#a08468', '#765c48', '#dcc8b4'];
const soaked: HairColour = ['#94705a', '#6e4e3c', '#4a3228', '#cdb8a4'];
const wet: HairColour = ['#b06a3c', '#86482a', '#5a2e1c', '#ffdcb4'];
const damp: HairColour = ['#d08a50', '#a86434', '#7a4222', '#ffd8a8'];
export const caramel: HairColour = ['#eeaa66', '#cc8040', '#985426', '#ffe4b8'];

/** What doesn't fly: it goes over into the long locks, and is no wider than they are. */
const crown = fadeOut(inside('M-186 -300H186V-222C218 -172 234 -100 235 10C230 90 130 150 0 150C-130 150 -230 90 -235 10C-234 -100 -218 -172 -186 -222Z', fromBehind(caramel)), [0, 10], [0, 130]);

const size = 0.7;
export const hair: Pictures = {
  tangled: cut('hairFront', tangledBehind(dusty, { lived: false }), size),
  combed: cut('hairFront', fromBehind(dusty), 0.5),
  soaked: cut('hairFront', fromBehind(soaked), 0.5),
  suds: coat(cut('hairFront', fromBehind(wet)), 'foam', { density: 0.4, colour: '#f4cfae' }),
  rinsed: cut('hairFront', fromBehind(wet), 0.5),
  damp: cut('hairFront', fromBehind(damp), 0.5),
  crown: cut('hairFront', crown, 0.8),
  /** Both halves of a lock hang from their upper ends. */
  lock: cropped([-56, -30, 112, 210], lock([[0, 10], [4, 70], [0, 136]], [84, 92, 88], caramel, 3), 0.9),
  tip: cropped([-56, -40, 112, 290], lock([[0, 0], [5, 70], [-5, 150], [6, 222]], [88, 90, 74, 30], caramel, 3), 0.9),
};

const gum = (hues: readonly [string, string, string]) => cropped([-40, -34, 80, 68], `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a1c50 0.4' })}>` +
  `${shape('M-30 4C-40 -16 -20 -30 -4 -24C10 -34 34 -24 32 -4C40 12 24 28 8 22C-4 32 -26 24 -30 4Z', lit(...hues))}</g>${oval(-10, -12, 8, 4, '#ffffff', 'opacity=".8"')}`);
const paperStar = (hue: string) => cropped([-26, -26, 52, 52], `<g ${relief({ depth: 3 })}>${shape(star(0, 0, 23, { tips: 5, waist: 0.5 }), hue)}</g>`);
const crayon = cropped([-16, -56, 32, 112], `<g ${relief({ depth: 4 })}>${shape('M-12 -26L0 -52L12 -26V48Q12 52 8 52H-8Q-12 52 -12 48Z', lit('#a8e4ff', '#4fb4f0', '#2a84c8'))}</g>` +
  many([-16, 38], (y) => `<rect x="-12" y="${y}" width="24" height="5" fill="#1f6aa8" opacity=".6"/>`));
const leaf = cropped([-42, -24, 84, 48], `<g ${relief({ depth: 3 })}>${shape('M-38 4C-20 -26 20 -24 38 -4C20 20 -16 24 -38 4Z', lit('#b8e48c', '#7fbf5a', '#4f9440'))}</g>`);

/** Twenty-four children have helped with her hairdo. */
export const finds: Pictures = {
  gumPink: gum(['#ffd0e4', '#ff8fbc', '#e05a94']),
  gumGreen: gum(['#dcf8c8', '#a4dc84', '#6cb45a']),
  gumBlue: gum(['#d4ecff', '#8fc4f4', '#5a94d4']),
  crayon,
  leaf,
  ...Object.fromEntries(['#ffd24a', '#ff8f9c', '#7fd0e8', '#b49cf0', '#9ad47c'].map((hue, index) => [`star${range(5)[index]}`, paperStar(hue)])),
};
