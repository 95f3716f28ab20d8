import type { Picture, Pictures } from '../picture';
import { blob, blur, cropped, down, glow, inside, lit, relief, through } from '../style';
import { both, many, oval, range, shape, stroke } from '../shapes';
import { skinOf, type Look } from '../face/look';

/*
 * A mouth that is wide open, from so near that one sees behind the lower teeth. Drawn around its middle, y down; all parts have
 * the same box, from the back to the front: throat, tongue, lower teeth, upper teeth, lips.
 */
const box = [-460, -330, 920, 680] as const;
const hole = blob([[0, -236], [150, -232], [290, -190], [372, -90], [386, 20], [346, 140], [250, 230], [110, 274], [0, 280], [-110, 274], [-250, 230], [-346, 140], [-386, 20],
  [-372, -90], [-290, -190], [-150, -232]]);
const rim = blob([[0, -270], [70, -296], [170, -290], [330, -236], [430, -110], [446, 20], [404, 170], [300, 280], [130, 330], [0, 336], [-130, 330], [-300, 280], [-404, 170],
  [-446, 20], [-430, -110], [-330, -236], [-170, -290], [-70, -296]]);

const gum = '#f08a92';
const enamel = down('#ffffff', '#f6efe9', '#e6dcd8');
const whole = relief({ depth: 5, light: '#ffffff 0.9', dark: '#8a5a60 0.35' });

interface Tooth {
  x: number;
  y: number;
  width: number;
  height: number;
  turn: number;
}

/** Along an arch, the largest in the middle. */
const row = (count: number, halfWidth: number, depth: number, top: number, size: number): Tooth[] =>
  range(count).map((index) => {
    const at = (index - (count - 1) / 2) / ((count - 1) / 2);
    const angle = at * 1.22;
    return { x: Math.sin(angle) * halfWidth, y: top + (1 - Math.cos(angle)) * depth, width: size * (1 - Math.abs(at) * 0.16), height: size * (1.22 - Math.abs(at) * 0.24),
      turn: at * 46 };
  });
const tooth = ({ x, y, width, height, turn }: Tooth, fill = enamel): string =>
  `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})">` +
  `${shape(`M${-width / 2} ${-height * 0.4}C${-width / 2} ${-height * 0.56} ${width / 2} ${-height * 0.56} ${width / 2} ${-height * 0.4}L${width * 0.44} ${height * 0.4}` +
    `Q${width * 0.4} ${height / 2} 0 ${height / 2}Q${-width * 0.4} ${height / 2} ${-width * 0.44} ${height * 0.4}Z`, fill)}` +
  `${fill === enamel ? oval(-width * 0.18, -height * 0.06, width * 0.08, height * 0.2, '#ffffff', 'opacity=".9"') : ''}</g>`;

/** Of the lower front teeth, from behind: where tartar sits. */
export const lowerTeeth = row(10, 300, -236, 196, 82).map((one) => ({ ...one, turn: -one.turn * 0.9 }));
const upperTeeth = row(10, 316, 240, -190, 86).map((one) => ({ ...one, turn: one.turn * 0.9 }));

const tongueShape = blob([[0, -30], [110, -24], [184, 30], [200, 110], [160, 180], [80, 214], [0, 220], [-80, 214], [-160, 180], [-200, 110], [-184, 30], [-110, -24]]);
const arch = (teeth: readonly Tooth[], width: number): string => stroke(`M${teeth.map(({ x, y }) => `${x.toFixed(0)} ${y.toFixed(0)}`).join('L')}`, width, gum);

/** Only the teeth, in another colour: what has to be cleaned off them. `more` lies on them. */
export const teethIn = (fill: string, more = ''): Picture => {
  const teeth = (hue: string): string => many([...lowerTeeth, ...upperTeeth], (one) => tooth(one, hue));
  return cropped(box, inside(hole, teeth(fill) + (more && through(teeth('#ffffff'), more))), 1);
};

export function openMouth(look: Look = {}): Pictures {
  const { lips } = skinOf(look);
  const part = (markup: string) => cropped(box, markup, 1);
  return {
    throat: part(shape(hole, down('#6d1d2a', '#8f2f3c', '#c2606a')) + inside(hole, oval(0, -70, 190, 130, glow('#3f0d18 0.95', '#551422 0.7', '#6d1d2a 0')) +
      `<g ${relief({ depth: 5, light: '#ffc0c4 0.6', dark: '#4a101c 0.5' })}>${shape('M-22 -190C-26 -140 -20 -104 0 -98C20 -104 26 -140 22 -190Z', '#d4646e')}</g>` +
      `${both(`<g ${blur(8)}>${stroke('M150 -170C210 -90 220 0 200 90', 34, '#b04a56', 'opacity=".7"')}</g>`)}`)),
    tongue: part(`<g ${relief({ depth: 12, light: '#ffd6d6 0.7', dark: '#a82f44 0.4' })}>${shape(tongueShape, down('#f58d92', '#ff9fa0', '#f7868c'))}</g>` +
      `<g ${blur(4)}>${stroke('M0 0C-4 60 -4 120 0 176', 12, '#c9525f', 'opacity=".5"')}</g>${oval(-76, 50, 40, 18, '#ffffff', 'opacity=".35" transform="rotate(-24 -76 50)"')}`),
    lowerTeeth: part(inside(hole, arch(lowerTeeth, 108) + `<g ${whole}>${many(lowerTeeth, (one) => tooth(one))}</g>`)),
    upperTeeth: part(inside(hole, `<g transform="translate(0 -34)">${arch(upperTeeth, 100)}</g><g ${whole}>${many(upperTeeth, (one) => tooth(one))}</g>`)),
    lips: part(`<g ${relief({ depth: 12, light: '#ffffff 0.55', dark: '#a83a48 0.4' })}><path d="${rim}${hole}" fill-rule="evenodd" fill="${lit('#ffa9a2', lips, lips)}"/></g>` +
      oval(-120, 306, 90, 9, '#ffffff', 'opacity=".6" transform="rotate(7 -120 306)"') + oval(-210, -252, 60, 7, '#ffffff', 'opacity=".5" transform="rotate(-24 -210 -252)"')),
  };
}
