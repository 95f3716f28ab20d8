import type { Picture } from '../picture';
import { blob, blur, inside, lit, paint, relief } from '../style';
import { many, oval, shape, stroke } from '../shapes';
import { fillOf, skinOf, volumeOf, type Look } from '../face/look';
import { fold, nail, softSpot } from './limb';
import { legToes } from './places';

/** From the side, stretched out: thigh, knee, shin and calf, and a foot whose toes look up. */
export const legOutline = blob([[-30, 74], [120, 74], [240, 88], [316, 84], [382, 104], [500, 130], [640, 158], [760, 176], [806, 160], [822, 110], [838, 62], [858, 26],
  [892, 14], [920, 34], [926, 80], [920, 150], [926, 220], [930, 284], [906, 322], [858, 330], [800, 306], [720, 292], [620, 320], [500, 346], [392, 330], [300, 296], [200,
    316], [80, 334], [-30, 336]]);


const shorts = blob([[-40, 46], [60, 48], [170, 44], [196, 60], [200, 120], [206, 210], [202, 300], [190, 362], [150, 370], [40, 366], [-40, 368]]);

const [wide, high] = [960, 400];

/** One of the toes behind the big one, for a leg that can wiggle them. */
export const legToe = (look: Look = {}): Picture =>
  paint(44, 60, `<g ${volumeOf(look, 3)}>${oval(22, 30, 17, 24, fillOf(look))}</g>`);

export const leg = (look: Look = {}, toes = true): Picture => {
  const { line, blush, rim } = skinOf(look);
  const light = rim.split(' ')[0]!;
  const toe = ({ at: [x, y], size, angle }: (typeof legToes)[number]): string =>
    `<g transform="translate(${wide / 2 + x} ${high / 2 - y}) rotate(${-angle}) scale(${size})"><g ${volumeOf(look, 3)}>${oval(0, 0, 17, 24, fillOf(look))}</g></g>`;
  return paint(wide, high, `${toes ? many([...legToes].reverse(), toe) : ''}<g ${volumeOf(look, 9)}>${shape(legOutline, fillOf(look))}</g>` +
    inside(legOutline, softSpot(310, 132, 66, 46, blush, 0.34) + softSpot(296, 118, 44, 26, light, 0.8) + softSpot(540, 176, 190, 36, light, 0.75) +
      softSpot(480, 320, 260, 60, line, 0.3) +
      fold(look, 'M372 148C384 172 380 196 362 210M262 168C254 186 258 206 270 218', 7, 0.32) + softSpot(836, 268, 30, 30, light, 0.7) +
        fold(look, 'M806 232C796 256 804 292 826 304', 7, 0.34) +
      softSpot(904, 296, 60, 50, blush, 0.45) + softSpot(902, 60, 46, 50, blush, 0.35) + fold(look, 'M866 92C880 102 904 102 922 94', 6, 0.3)) +
    `<g transform="translate(880 34) rotate(-16) scale(1.15 1.25)">${nail(look)}</g>` +
    `<g ${relief({ depth: 8, light: '#ffffff 0.5', dark: '#8a2430 0.35' })}>${shape(shorts, lit('#ffa48c', '#f47a6c', '#dd5a56'))}</g>` +
    inside(shorts, stroke('M176 40C184 150 188 270 172 376', 4, '#ffffff', 'opacity=".75" stroke-dasharray="12 10"') +
      `<g ${blur(4)}>${stroke('M20 110C70 130 110 128 150 116M30 300C80 282 110 286 150 300', 11, '#b83a44', 'opacity=".35"')}</g>`));
};
