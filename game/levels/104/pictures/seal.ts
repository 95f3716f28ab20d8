import type { Pictures } from '../../../../art/picture';
import { blob, blur, gloss, gradient, groundShadow, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { furnished } from '../../../../art/rooms';
import { pawPrint } from '../../../../art/ui';

/** A leaf as a wet brush leaves it. */
const round = (index: number, count: number, [x, y]: Point): Point => [Math.cos((index / count) * 6.283) * x, Math.sin((index / count) * 6.283) * y];
const wash = (x: number, y: number, halfWidth: number, halfHeight: number, hue: string, turn = 0): string => {
  const rim = range(12).map((index) => round(index, 12, [halfWidth * (index % 2 ? 1 : 0.9), halfHeight * (index % 3 ? 1 : 0.88)]));
  const veins = range(7).map((index) => `M0 0L${round(index, 7, [halfWidth * 0.8, halfHeight * 0.8]).map(Math.round).join(' ')}`);
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${shape(blob(rim), hue, 'opacity=".85"')}${many(veins, (vein) => stroke(vein, 2.4, '#ffffff', 'opacity=".4"'))}</g>`;
};
const petals = (x: number, y: number, size: number): string => `<g transform="translate(${x} ${y}) scale(${size})">${many([-70, 70, -44, 44, -20, 20, 0], (turn) =>
  `<path d="M0 0C-24 -24 -18 -62 0 -78C18 -62 24 -24 0 0Z" fill="${gradient(['#f0768e', '#ffe3e6'])}" opacity=".92" transform="rotate(${turn})"/>`)}${oval(0, -8, 10, 7, '#e9b84a')}</g>`;
/** A friend, in six strokes of the brush. */
const inkCat = `<g transform="translate(250 168)">${shape('M-46 70C-56 30 -40 6 -30 -6L-34 -44L-12 -28Q2 -32 16 -28L38 -44L34 -6C46 8 58 34 48 70Q0 86 -46 70Z', '#4a4650', 'opacity=".9"')}` +
  `${stroke('M46 62Q92 60 84 18Q80 4 92 -2', 11, '#4a4650', 'opacity=".9"')}${stroke('M-16 -6Q-10 -12 -4 -6M12 -6Q18 -12 24 -6', 3, '#fffaf0')}${oval(4, 4, 3.4, 2.6, '#f0a0a0')}</g>`;

/** Water lilies in ink. Only the artist's seal is missing. */
const painting = paint(800, 440,
  `${groundShadow(400, 424, 380, 14, 0.4)}<g ${relief({ depth: 4 })}>${bar(30, 20, 740, 394, 6, gradient(['#8fb8b4', '#6f9c9a'], { to: [1, 1] }))}${bar(88, 46, 624, 342, 2, '#fffaec')}</g>` +
    many([14, 758], (x) => `<g ${relief({ depth: 4 })}>${bar(x, 6, 28, 424, 12, gradient(['#a9673c', '#e2a873', '#7a4326'], { to: [1, 0] }))}${bar(x + 3, 0, 22, 14, 6, '#5a3420')}` +
      `${bar(x + 3, 422, 22, 14, 6, '#5a3420')}</g>`) +
      inside('M88 46H712V388H88Z', `<g transform="translate(800 0) scale(-1 1)">${oval(590, 116, 44, 44, '#f7d9a0', 'opacity=".7"')}<g ${blur(7)} opacity=".4">` +
        `${oval(260, 360, 260, 30, '#8fa8b0')}${oval(520, 330, 160, 16, '#b8c8cc')}</g>` +
        `${stroke('M420 360Q424 250 452 186', 6, '#5f7a5a')}${stroke('M176 290Q150 230 160 160', 5, '#5f7a5a')}${wash(250, 284, 132, 44, '#6f9272')}${wash(430, 322, 92, 30, '#8fac88', -4)}` +
          `${petals(454, 190, 0.9)}${petals(160, 166, 0.62)}${inkCat}${many([[520, 350], [560, 366], [340, 372]], ([x, y]) => stroke(`M${x} ${y}q26 -8 56 0`, 3, '#7d98a0', 'opacity=".6"'))}</g>`), 1);

/** A cat and its fish, white in red. Stone never prints evenly. */
const print = paint(116, 116, `${shape('M8 12Q6 6 14 7L60 5L103 8Q110 8 109 16L111 58L108 102Q108 110 100 108L56 111L14 108Q6 109 7 100L5 56Z', '#d9281e')}` +
  `${many([[22, 100], [96, 20], [101, 84], [14, 40], [62, 12]], ([x, y]) => oval(x!, y!, 3.4, 2.4, '#fffaec', 'opacity=".8"'))}` +
    `${stroke('M30 66C24 46 30 40 30 24L46 34H70L86 24C86 40 92 46 86 66Q58 80 30 66Z', 5.5, '#fffaec')}${stroke('M46 50V54M70 50V54M54 62Q58 66 62 62', 5, '#fffaec')}` +
      `${stroke('M28 92Q48 78 74 92Q48 106 28 92ZM74 92L88 84V100Z', 4.6, '#fffaec')}`, 1.8);

const jade = lit('#e9fbe6', '#a3dcb4', '#4f9f7c');
/** A cat sleeps on it, for whoever holds it by the back. */
const seal = paint(130, 200, `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#1f5a46 0.4' })}>` +
  `${shape('M24 104C14 70 30 46 40 40L36 8L56 24Q66 20 76 24L96 8L92 40C106 52 116 74 106 104Z', jade)}${bar(14, 98, 102, 90, 12, gradient(['#d8f6dc', '#8fd0a8', '#5aa888'], { to: [1, 1] }))}</g>` +
    `${stroke('M48 52Q54 58 60 52M72 52Q78 58 84 52', 4, '#2f7a5e')}${oval(66, 64, 4, 3, '#2f7a5e')}${stroke('M24 118H106', 3.5, '#ffffff', 'opacity=".7"')}` +
      `${gloss(36, 146, 6, 26, { turn: 0 })}`, 1.4);

const hung = paint(220, 250, `<g opacity=".8">${stroke('M110 4L60 30M110 4L160 30', 4, '#c99a6a')}${bar(44, 28, 132, 12, 6, '#c98f5a')}${bar(54, 38, 112, 190, 3, '#bcd6cc')}` +
  `${bar(64, 56, 92, 150, 2, '#fffaf0')}${bar(44, 226, 132, 12, 6, '#c98f5a')}` +
  `${shape('M66 190L92 120L112 154L130 104L154 190Z', '#b9cfc4')}${oval(132, 84, 11, 11, '#f7d2b0')}</g>`, 1);
const brushes = paint(280, 190, `<g opacity=".85">${bar(20, 20, 240, 12, 6, '#c98f5a')}${bar(30, 24, 10, 156, 5, '#d9a672')}${bar(240, 24, 10, 156, 5, '#d9a672')}` +
  `${bar(12, 172, 256, 12, 6, '#c98f5a')}` +
  `${many([70, 106, 142, 178, 212], (x, index) => stroke(`M${x} 32V44`, 2, '#a9673c') + bar(x - 4, 44, 8, 56 + (index % 3) * 10, 4, ['#e2a873', '#d98f7a', '#8fb8a4'][index % 3]!) +
    shape(`M${x - 7} ${98 + (index % 3) * 10}h14q2 20 -7 34q-9 -14 -7 -34Z`, '#6f6470'))}</g>`, 1);

export const sealPictures: Pictures = {
  inkRoom: furnished('worktop', [[hung, -400, 342], [brushes, 160, 274]]),
  painting, print, seal,
  redFoot: paint(110, 20, bar(4, 3, 102, 14, 6, '#d9281e'), 1.3),
  paw: paint(110, 110, pawPrint(55, 58, '#d9281e', 2.6), 1.3),
  frame: paint(124, 124, '<rect x="6" y="6" width="112" height="112" rx="10" fill="#d9281e" fill-opacity=".08" stroke="#d9281e" stroke-width="4" stroke-dasharray="14 10" opacity=".7"/>', 1.2),
};
