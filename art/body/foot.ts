import type { Picture } from '../picture';
import { blob, down, inside, paint, relief } from '../style';
import { many, shape, stroke } from '../shapes';
import { fillOf, skinOf, volumeOf, type Look } from '../face/look';
import { digitPath, nails, softSpot, web, type Digit } from './limb';
import { footNails } from './places';

/** From the big toe to the little one: round, and each with air beside it. */
const toes: readonly Digit[] = [
  { from: [104, 168], to: [94, 84], radius: 60 },
  { from: [200, 150], to: [198, 84], radius: 38 },
  { from: [268, 162], to: [276, 104], radius: 34 },
  { from: [326, 190], to: [342, 138], radius: 31 },
  { from: [370, 236], to: [394, 190], radius: 29 },
];
/** The ball, the arch and the ankle. */
const instep = blob([[40, 210], [46, 160], [110, 140], [206, 134], [300, 148], [376, 188], [412, 262], [402, 360], [360, 450], [322, 520], [304, 590], [306, 690],
  [142, 690], [138, 580], [112, 490], [74, 400], [46, 300]]);
export const footOutline = instep + toes.map(digitPath).join('');

/** A trouser leg that has been rolled up. */
const rolledUp = (x: number, y: number, half: number): string => {
  const d = `M${x - half} ${y}Q${x - half} ${y - 22} ${x - half + 22} ${y - 20}Q${x} ${y + 4} ${x + half - 22} ${y - 20}Q${x + half} ${y - 22} ${x + half} ${y}V${y + 90}H${x - half}Z`;
  return `<g ${relief({ depth: 7, light: '#ffffff 0.5', dark: '#1c3a68 0.4' })}>${shape(d, down('#a8cdf2', '#6f9fd8'))}</g>${stroke(`M${x - half + 10} ${y + 28}` +
    `Q${x} ${y + 48} ${x + half - 10} ${y + 28}`, 4, '#ffffff', 'opacity=".7" stroke-dasharray="12 10"')}`;
};

const size = [450, 730] as const;

/** The right foot from above, its toes up; the leg goes on below the picture. */
export const foot = (look: Look = {}, hasNails = true): Picture => {
  const { line, blush, rim } = skinOf(look);
  const light = rim.split(' ')[0]!;
  return paint(...size, `<g ${volumeOf(look, 8)}>${shape(footOutline, fillOf(look))}</g>` +
    inside(footOutline, many(toes, ({ to: [x, y], radius }) => softSpot(x, y + 4, radius * 1.15, radius * 1.2, blush, 0.32)) +
      web(look, [158, 96], [162, 140], [174, 196]) + web(look, [237, 100], [236, 138], [236, 182]) + web(look, [306, 126], [301, 156], [294, 194]) +
        web(look, [362, 166], [352, 196], [338, 230]) +
      softSpot(160, 300, 80, 110, light, 0.6) + softSpot(226, 470, 40, 130, light, 0.35) + softSpot(350, 380, 50, 150, line, 0.25) +
      softSpot(144, 590, 32, 30, light, 0.6) + softSpot(302, 600, 32, 32, line, 0.28) + softSpot(220, 690, 150, 50, line, 0.4)) +
    (hasNails ? nails(look, footNails, size) : '') + rolledUp(222, 668, 118));
};
