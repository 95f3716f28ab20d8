import type { Picture } from '../picture';
import { blob, down, inside, paint, relief } from '../style';
import { many, range, shape, stroke } from '../shapes';
import { fillOf, skinOf, volumeOf, type Look } from '../face/look';
import { creases, digitPath, nails, softSpot, web, type Digit } from './limb';
import { handNails } from './places';

/** From the thumb to the little finger. */
const fingers: readonly Digit[] = [
  { from: [150, 424], to: [58, 300], radius: 36 },
  { from: [164, 316], to: [136, 116], radius: 34 },
  { from: [226, 300], to: [224, 70], radius: 35.5 },
  { from: [286, 314], to: [306, 104], radius: 33.5 },
  { from: [336, 356], to: [384, 196], radius: 28.5 },
];
const back = blob([[118, 344], [132, 304], [176, 276], [226, 272], [290, 280], [344, 312], [370, 360], [366, 400], [350, 450], [322, 512], [314, 620], [150, 620], [146, 520],
  [118, 460], [108, 396]]);
export const handOutline = back + fingers.map(digitPath).join('');

/** The rib of a knitted sleeve, around the middle x. */
export const cuff = (x: number, y: number, half: number, [light, shade]: readonly [string, string]): string => {
  const d = `M${x - half} ${y}Q${x - half} ${y - 14} ${x - half + 16} ${y - 12}Q${x} ${y + 6} ${x + half - 16} ${y - 12}Q${x + half} ${y - 14} ${x + half} ${y}V${y + 60}H${x - half}Z`;
  return `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#1f4a50 0.35' })}>${shape(d, down(light, shade))}</g>` +
    inside(d, many(range(11), (index) => stroke(`M${x + (index - 5) * half * 0.19} ${y - 14}V${y + 70}`, 4, shade, 'opacity=".7"')));
};

const size = [430, 660] as const;

/** The left hand from above, its fingers up; the arm goes on below the picture. */
export const hand = (look: Look = {}, hasNails = true): Picture => {
  const { line, blush, rim } = skinOf(look);
  const light = rim.split(' ')[0]!;
  return paint(...size, `<g ${volumeOf(look)}>${shape(handOutline, fillOf(look))}</g>` + inside(handOutline,
    many(fingers, ({ to: [x, y], radius }) => softSpot(x, y - 4, radius * 1.2, radius * 1.3, blush, 0.3)) +
      web(look, [180, 236], [184, 276], [190, 316]) + web(look, [264, 236], [262, 276], [258, 312]) + web(look, [334, 268], [326, 300], [314, 336]) +
        web(look, [128, 352], [140, 392], [166, 426]) +
      many([[172, 352], [228, 336], [284, 348], [328, 384]], ([x, y]) => softSpot(x!, y!, 40, 32, blush, 0.2) + softSpot(x! - 4, y! - 8, 26, 18, light, 0.5)) +
      softSpot(200, 440, 90, 70, light, 0.4) + softSpot(226, 600, 140, 40, line, 0.35)) +
    many(fingers.slice(1), (finger) => creases(look, finger, 0.44)) + creases(look, fingers[0]!, 0.5) + (hasNails ? nails(look, handNails, size) : '') +
      cuff(232, 606, 108, ['#8fe0da', '#45adb0']));
};
