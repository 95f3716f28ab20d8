import type { Picture, Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { bag } from '../../../../art/props/bag';
import { coral, flat, plum, solid, steel, tool } from '../../../../art/props/prop';
import { utensils } from '../../../../art/kitchen';
import { resize } from '../../../../art/picture';
import { down, glow, lit, star } from '../../../../art/style';
import { bar, many, oval, range, shape } from '../../../../art/shapes';

const jug = 'M-38 -46H44L36 56Q34 66 22 66H-22Q-34 66 -36 56Z';
/** Resin in a beaker, with its spout to the left. */
const beaker = (light: string, hue: string): Picture => tool(130, 150, { tip: [70, 70] },
  solid(shape('M40 -30C74 -30 74 34 36 34V22C56 22 56 -18 40 -18Z', '#e9f0f4'), 3),
  solid(shape('M-38 -46L-56 -58Q-40 -64 -20 -58L44 -58V-46Z', '#f7fbfd') + shape(jug, '#f1f7fa'), 4),
  flat(shape('M-35 -24H40L34 52Q32 60 22 60H-22Q-31 60 -33 52Z', down(light, hue), 'opacity=".92"') + oval(2, -24, 38, 7, light) + many(range(3), (index) => bar(10, -6 + index * 18, 18, 4,
    2, '#ffffff', 'opacity=".8"'))),
).picture;

/** Its flame is only seen in the hand. */
const burner = tool(170, 170, { tip: [44, 44], turn: -45 },
  solid(shape('M-8 0H8L12 40H-12Z', steel), 3), solid(bar(-16, 38, 32, 26, 8, coral), 3), solid(bar(-26, 60, 52, 92, 20, plum), 5), flat(oval(0, 106, 13, 13, '#ffd75e'))).picture;
const flame = tool(90, 90, { tip: [76, 76], turn: -45 },
  flat(oval(0, -34, 40, 50, glow('#ffd75e 0.8', '#ff9d4a 0.4', '#ff9d4a 0')) + shape('M-13 0C-24 -30 -8 -50 0 -76C8 -50 24 -30 13 0Z', lit('#fff3b0', '#ffb04f', '#f2675c')) +
    shape('M-7 0C-12 -18 -4 -30 0 -44C4 -30 12 -18 7 0Z', '#bfeaff'))).picture;

export const toolPictures: Pictures = {
  打磨机_1: art('polisher', 0.68),
  透明胶_2: beaker('#f4fbff', '#d3e9f2'),
  喷火抢_3: resize(burner, 0.9),
  flame,
  蓝胶_4: beaker('#5bb8f2', '#1f7fc4'),
  绿胶_5: beaker('#9ff0d8', '#35bca8'),
  搅拌机_6: resize(utensils['whisk']!, 0.8),
  沙子_7: bag('#f7b733', shape('M-36 46Q-22 40 -12 14Q0 -10 12 14Q22 40 36 46Q0 54 -36 46Z', '#f0c468') + many([[-12, 36], [4, 22], [14, 40], [0, 42]] as const, ([x, y]) => oval(x, y, 3, 3,
    '#c98a3a'))),
  白胶_8: beaker('#ffffff', '#f1ece6'),
  吹风机_9: art('hairDryer', 0.78),
  贝壳_10: bag('#ff9d7e', `<g transform="translate(0 14)">${shape(star(0, 0, 30, { waist: 0.5, soft: 0.4 }), '#ff8d6a')}</g>`),
  刷子_11: art('brushFan', 0.74),
};
