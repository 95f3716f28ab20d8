import { note } from '../../../../art/note';
import { emoji, resize, type Pictures } from '../../../../art/picture';
import { down, gloss, lit, paint, relief, softShadow } from '../../../../art/style';
import { art } from '../../../../art/props';
import { coral, flat, plum, solid, steel, tool } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** What loosens rust comes out of a can. */
const can = tool(112, 220, { tip: [56, 14] },
  solid(bar(-15, -6, 30, 30, 8, coral) + bar(-19, 2, 9, 9, 3, '#7a2a30'), 3),
  solid(shape('M-40 54Q-38 24 -16 22H16Q38 24 40 54Z', steel), 4),
  solid(bar(-43, 50, 86, 148, 12, plum), 5),
  flat(bar(-43, 80, 86, 84, 0, down('#ffe9a8', '#ffc24a')) + oval(0, 122, 27, 27, '#b4562a') + stroke('M-13 122H13M0 109V135', 9, '#fff3d4') + gloss(-30, 118, 5, 54, { turn: 0, opacity: 0.5 })),
).picture;

/** A ball of steel curls. */
const wool = paint(124, 116,
  `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 6, dark: '#2b2040 0.5' })}>${oval(62, 56, 52, 46, lit('#f4f0fa', '#b5abc6', '#6f6488'))}</g></g>` +
    many(range(26), (index) => {
      const [angle, far] = [index * 2.4, 8 + Math.sqrt(index) * 7.4];
      const [x, y, r] = [62 + Math.cos(angle) * far, 56 + Math.sin(angle) * far * 0.88, 8 + (index % 3) * 2];
      const d = `M${(x - r).toFixed(1)} ${y.toFixed(1)}a${r} ${r} 0 1 1 ${r} ${r}`;
      return stroke(d, 4, '#5d5478', 'opacity=".7"') + stroke(d, 2, index % 2 ? '#ffffff' : '#d5cfe0');
    }), 1.5);

export const toolPictures: Pictures = {
  鸡毛掸子: art('featherDuster', 0.6),
  清洁剂: art('sprayBottle', 0.6),
  毛巾: { ...art('cloth', 0.68), density: 1.5 },
  除锈剂: resize(can, 0.6),
  钢丝球: resize(wool, 0.92),
  note,
  dinner: { ...emoji('pot-of-food', 170), density: 1.4 },
};
