import type { Pictures } from '../../../../art/picture';
import { blob, blur, gloss, gradient, groundShadow, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const green = gradient(['#d8f0a0', '#93c763', '#5c9440']);
/** Where it is cut, one sees the holes in it, and the silk comes out of them. */
const face = (x: number): string => `${oval(x, 40, 15, 31, lit('#fffbe2', '#e9e2b4', '#c5bd84'))}${many([[0, 0], [0, -17], [0, 17], [-7, -8], [7, -8], [-7, 9], [7, 9]], ([dx, dy]) =>
  oval(x + dx!, 40 + dy!, 2.6, 4.6, '#7d8a4a'))}`;
const hairs = (from: number, to: number): string => many(range(Math.floor((to - from) / 26)), (index) => oval(from + 12 + index * 26, 22 + ((index * 17) % 38), 2.4, 2.4, '#4f8238', 'opacity=".5"'));

const rim: Point[] = range(18).map((index) => {
  const [turn, far] = [(index / 18) * Math.PI * 2, index % 2 ? 1 : 0.93];
  return [180 + Math.cos(turn) * 170 * far, 150 + Math.sin(turn) * 132 * far];
});
const rays = range(9).map((index) => `M180 150L${(180 + Math.cos((index / 9) * 6.283) * 148).toFixed(0)} ${(150 + Math.sin((index / 9) * 6.283) * 114).toFixed(0)}`);
const leaf = `<g ${relief({ depth: 6, light: '#efffc0 0.7', dark: '#1f4a2a 0.4' })}>${shape(blob(rim), lit('#c9ea8c', '#79b55a', '#3f7f48'))}</g>` +
  `${many(rays, (ray) => stroke(ray, 4, '#dff5ae', 'opacity=".55"'))}` +
    `${oval(180, 150, 17, 13, '#dff5ae')}${gloss(110, 80, 32, 12)}`;
const petal = (turn: number, hue: string): string => `<path d="M0 0C-30 -30 -22 -74 0 -92C22 -74 30 -30 0 0Z" fill="${hue}" transform="rotate(${turn})"/>`;
const flower = `<g transform="translate(104 190)" ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#b8486a 0.4' })}>${many([-78, 78, -50, 50, -24, 24, 0], (turn, index) =>
  petal(turn, gradient([index % 2 ? '#ff9db8' : '#ff8cab', '#ffe6ee'])))}${oval(0, -12, 15, 10, '#ffd75a')}</g>`;

/** A loose hank of the finest silk. */
const hank = (hue: string, glow: string): string => many(range(15), (index) => {
  const [bend, y] = [((index * 31) % 22) - 11, 26 + ((index * 13) % 34)];
  return stroke(`M${14 + (index % 4) * 5} ${y}C${40 + bend} ${y - 34 + bend} ${76 - bend} ${y + 34} ${104 + bend} ${y - 8}S${138 - bend} ${y + 16} ${146 - (index % 3) * 6} ${y + 2}`, 3.4,
    index % 3 ? hue : glow);
});

export const lotusPictures: Pictures = {
  /** On dark cloth white silk is seen. */
  cloth: paint(1080, 330, `<g ${relief({ depth: 5, light: '#ffffff 0.3', dark: '#0e2440 0.4' })}>${bar(10, 10, 1060, 310, 26, gradient(['#4a7396', '#345876'], { to: [1, 1] }))}</g>` +
    `<rect x="32" y="32" width="1016" height="266" rx="14" fill="none" stroke="#cfe2ee" stroke-width="4" stroke-dasharray="16 12" opacity=".6"/>`, 0.8),
  leaf: paint(460, 300, `${groundShadow(190, 276, 150, 14, 0.3)}<g ${relief({ depth: 5 })}>${bar(250, 119, 186, 62, 20, green)}</g><g transform="translate(0 110)">${hairs(330, 430)}` +
    `${face(436)}</g>${leaf}${flower}`, 1.1),
  stem: paint(380, 84, `<g ${relief({ depth: 5 })}>${bar(16, 9, 352, 62, 20, green)}</g>${hairs(34, 350)}${face(18)}${gloss(190, 22, 110, 4, { turn: 0, opacity: 0.5 })}`, 1.2),
  joint: paint(96, 84, `<g ${relief({ depth: 5 })}>${bar(-20, 9, 136, 62, 0, green)}</g>`, 1.2),
  silk: paint(300, 26, many(range(5), (index) => stroke(`M0 ${13 + (index - 2) * 3}C60 ${4 + index * 3} 110 ${22 - index * 3} 150 13S250 ${8 + index * 2} 300 ${13 + (index - 2) * 3}`, 1.8,
    '#ffffff', `opacity="${0.95 - index * 0.1}"`)), 1),
  hank: paint(160, 92, `<g ${blur(3)} opacity=".35">${oval(80, 54, 62, 24, '#10263c')}</g>${hank('#ffffff', '#e6dcc6')}`, 1.5),
  mark: paint(30, 150, many(range(5), (index) => bar(9, 4 + index * 30, 12, 20, 6, '#fff7ea') + bar(11.5, 6 + index * 30, 7, 16, 3.5, '#f2675c')), 1.2),
  /** Three hollows wait in it. */
  tray: paint(680, 170, `${groundShadow(340, 150, 320, 16, 0.4)}<g ${relief({ depth: 5 })}>${bar(10, 12, 660, 132, 60, lit('#ffe2ac', '#e2ac66', '#a9743c'))}</g>${inside('M30 28H650V132H30Z',
    many(range(32), (index) => stroke(`M${20 + index * 21} 20V140`, 3, '#9c6a34', 'opacity=".28"')))}${many([140, 340, 540], (x) => oval(x, 78, 84, 42, '#7a4a22', 'opacity=".45"'))}`, 1),
};
