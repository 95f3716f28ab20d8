import type { Picture } from '../picture';
import { blob, blur, cropped, down, inside, lit, paint, relief, type Point } from '../style';
import { both, many, oval, range, shape, stroke } from '../shapes';
import { fillOf, skinOf, volumeOf, type Look } from '../face/look';
import { combed, hairColours } from '../face/strands';
import { fold, softSpot } from './limb';

const around = (x: number, markup: string): string => `<g transform="translate(${x} 0)">${markup}</g>`;
/** As the picture shows it, whose middle is that far to the right. */
const aside = (points: readonly Point[], x: number): string => blob(points.map(([px, py]): Point => [px + x, py]));
const cloth = (dark = '#1f5a60 0.35'): string => relief({ depth: 8, light: '#ffffff 0.6', dark });

// A belly: somebody lifts the shirt. Drawn around x 0.

const bellyPoints: Point[] = [[-236, 90], [-250, 200], [-276, 320], [-286, 430], [-268, 540], [-244, 640], [-240, 760], [240, 760], [244, 640], [268, 540], [286, 430], [276,
  320], [250, 200], [236, 90], [0, 60]];
const bellyShape = blob(bellyPoints);
export const bellyOutline = aside(bellyPoints, 320);
const shirt = 'M-300 -20H300C306 40 300 92 286 128C262 158 236 140 210 150C150 172 90 138 30 152C-40 168 -90 140 -160 152C-210 160 -258 164 -286 128C-300 92 -306 40 -300 -20Z';
const jeans = 'M-276 634C-190 668 -80 682 0 682C80 682 190 668 276 634L292 780H-292Z';
const grip = (look: Look): string => many([0, 1, 2, 3], (index) => `<g ${volumeOf(look, 3)}>` +
  `<ellipse cx="${-262 + index * 31}" cy="${134 + index * 4}" rx="17" ry="31" fill="${fillOf(look)}" transform="rotate(8 ${-262 + index * 31} 134)"/></g>`);

export const belly = (look: Look = {}): Picture => {
  const { line, blush, rim } = skinOf(look);
  const light = rim.split(' ')[0]!;
  return paint(640, 760, around(320, `<g ${volumeOf(look, 10)}>${shape(bellyShape, fillOf(look))}</g>` +
    inside(bellyShape, softSpot(-60, 330, 190, 150, light, 0.85) + softSpot(0, 600, 250, 90, line, 0.26) + both(softSpot(-262, 420, 70, 200, line, 0.2)) +
      softSpot(0, 150, 300, 60, line, 0.4) +
      softSpot(0, 420, 90, 86, blush, 0.3) + fold(look, 'M-150 590C-80 622 80 622 150 590', 9, 0.3)) +
    `<g ${blur(2)}>${oval(0, 424, 21, 30, down(line, skinOf(look).neck))}</g>${fold(look, 'M-30 404C-22 384 22 384 30 404', 7, 0.55)}${stroke('M-24 442' +
      'C-12 458 12 458 24 442', 5, light, 'opacity=".75"')}` +
    `<g ${cloth()}>${shape(shirt, lit('#b4ece6', '#74cbc8', '#4aa9ac'))}</g>` +
    inside(shirt, `<g ${blur(4)}>${stroke('M-180 150C-170 90 -130 40 -60 10M180 150C170 90 130 40 60 10M0 154V60', 12, '#2f8f96', 'opacity=".35"')}</g>` +
      stroke('M-284 112C-230 140 -180 130 -130 132C-60 138 -20 124 40 130C110 136 170 132 210 128C250 128 270 122 284 106', 4, '#ffffff',
      'opacity=".7" stroke-dasharray="10 9"')) +
    both(grip(look)) +
    `<g ${cloth('#16305c 0.4')}>${shape(jeans, down('#8fbcec', '#5f8fce'))}</g>${stroke('M-270 664C-180 696 -80 708 0 708' +
      'C80 708 180 696 270 664', 4, '#ffe0a8', 'opacity=".8" stroke-dasharray="12 9"')}` +
    `<g ${relief({ depth: 3 })}>${oval(0, 724, 17, 17, lit('#fff3b0', '#f9c84a', '#d98a2b'))}</g>`));
};

// A back with its shoulders, a towel around the hips.

const backPoints: Point[] = [[0, 112], [-62, 116], [-74, 168], [-130, 200], [-230, 218], [-306, 262], [-330, 350], [-336, 480], [-330, 640], [-326, 1080], [-262, 1080], [-258,
  640], [-250, 480],
  [-226, 440], [-216, 560], [-206, 680], [-214, 1080], [214, 1080], [206, 680], [216, 560], [226, 440], [250, 480], [258, 640], [262, 1080], [326, 1080], [330, 640], [336, 480],
    [330, 350], [306, 262],
  [230, 218], [130, 200], [74, 168], [62, 116]];
const backShape = blob(backPoints);
export const backOutline = aside(backPoints, 360);
const towel = 'M-232 700C-120 724 120 724 232 700C244 740 246 790 246 1080H-246C-246 790 -244 740 -232 700Z';

/** Drawn around 410 units below its upper edge: high screens show all of the head, and more of what it wears. */
export const back = (look: Look = {}): Picture => {
  const { line, rim, blush } = skinOf(look);
  const light = rim.split(' ')[0]!;
  const hair = hairColours.brown;
  return cropped([0, -240, 720, 1300], around(360, `<g ${volumeOf(look, 10)}>${shape(backShape, fillOf(look))}</g>` +
    inside(backShape, `<g ${blur(9)}>${stroke('M0 230C-6 360 -4 520 0 690', 16, line, 'opacity=".34"')}</g>` + softSpot(-22, 430, 26, 220, light, 0.6) +
      both(fold(look, 'M-70 300C-78 380 -104 440 -160 462M-232 420C-228 380 -238 350 -252 330', 12, 0.3) + softSpot(-130, 340, 80, 90, light, 0.55) +
        softSpot(-282, 290, 50, 50, blush, 0.25)) +
      softSpot(0, 690, 240, 50, line, 0.4) + softSpot(0, 150, 80, 44, line, 0.5)) +
    `<g ${cloth()}>${shape(towel, down('#ffffff', '#e6f4f4'))}</g>` + inside(towel, many(range(2),
      (index) => stroke(`M-250 ${752 + index * 22}C-120 ${774 + index * 22} 120 ${774 + index * 22} 250 ${752 + index * 22}`, 9, '#f2877c', 'opacity=".8"'))) +
    combed([[[-16, -204], [-136, -160], [-170, -20], [-112, 96], [-50, 130]], [[0, -206], [0, -90], [0, 20], [0, 110], [0, 140]],
      [[16, -204], [136, -160], [170, -20], [112, 96], [50, 130]]], hair, { strands: 13, shine: [0.2, 0.45] }) +
    both(`<g ${volumeOf(look, 4)}>${oval(-158, 34, 18, 30, fillOf(look))}</g>`)));
};
