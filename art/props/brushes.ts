import { down, gradient, inside } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { brass, coral, flat, plum, readyTool, rod, solid, steel, teal, tool, wood, type Part, type Tools } from './prop';

/** Fine lines that make a tuft of hair out of a shape. */
const hairs = (d: string, hue: string, spread: number, length: number): string =>
  inside(d, many(range(7), (index) => stroke(`M${(index - 3) * spread} ${length * 0.1}` +
    `Q${(index - 3) * spread * 0.9} ${length * 0.6} ${(index - 3) * spread * 0.28} ${length}`, 1.6, hue, 'opacity=".35"')));

/** Ferrule and tapering handle below a tuft that ends at `top`. */
function handle(top: number, halfWidth: number, length: number, fill: string, ring = brass): Part[] {
  const end = top + length;
  const neck = top + halfWidth * 2.4;
  return [
    solid(shape(`M${-halfWidth * 0.8} ${neck - 4}H${halfWidth * 0.8}` +
      `C${halfWidth * 1.2} ${neck + length * 0.3} ${halfWidth * 0.55} ${end - 20} ${halfWidth * 0.42} ${end - 6}` +
      `Q0 ${end + 6} ${-halfWidth * 0.42} ${end - 6}C${-halfWidth * 0.55} ${end - 20} ${-halfWidth * 1.2} ${neck + length * 0.3} ${-halfWidth * 0.8} ${neck - 4}Z`, fill), 3),
    solid(`${shape(`M${-halfWidth} ${top}H${halfWidth}L${halfWidth * 0.82} ${neck}H${-halfWidth * 0.82}Z`, ring)}` +
      `${stroke(`M${-halfWidth * 0.88} ${neck - 8}H${halfWidth * 0.88}`, 2, '#a8641c', 'opacity=".45"')}`, 2),
  ];
}

const powderTuft = 'M0 0C26 2 42 26 40 50C38 70 22 82 18 96H-18C-22 82 -38 70 -40 50C-42 26 -26 2 0 0Z';
const smallTuft = 'M0 0C12 8 18 26 15 42C13 50 10 54 10 60H-10C-10 54 -13 50 -15 42C-18 26 -12 8 0 0Z';
const fanTuft = 'M0 0C24 0 46 6 62 18C56 44 26 62 10 88H-10C-26 62 -56 44 -62 18C-46 6 -24 0 0 0Z';
const softHair = down('#ffe3da', '#ffb7ab', '#b0606a');

export const brushes: Tools = {
  brushBig: tool(183, 183, { tip: [17, 17], turn: -45 }, ...handle(92, 18, 132, plum), solid(shape(powderTuft, softHair) + hairs(powderTuft, '#9a4452', 11, 96), 5)),
  brushSmall: tool(154, 154, { tip: [7, 7], turn: -45 }, ...handle(58, 10, 140, coral), solid(shape(smallTuft, down('#fff0dc', '#e2b184', '#7a4a3a')) + hairs(smallTuft, '#6a3a2a', 4.4, 60), 3)),
  brushFan: tool(194, 194, { tip: [37, 37], turn: -45 }, ...handle(84, 11, 128, teal, steel), solid(shape(fanTuft, down('#fff6ea', '#ffd9b8', '#a8705a')) + hairs(fanTuft, '#8a5040', 15, 88), 4)),

  smallBrush: readyTool('toothbrush', 180, { tip: [52, 26] }),

  scrubbingBrush: tool(173, 128, { tip: [71, 104], turn: -164 },
    flat(many(range(9), (index) => shape(`M${index * 15 - 68} 4Q${index * 15 - 60} -6 ${index * 15 - 52} 4` +
      `L${index * 14 - 49} 50H${index * 14 - 63}Z`, index % 2 ? down('#7fd3f7', '#3f97dc') : down('#a6e4fb', '#57b0ea')))),
    solid(shape('M-72 44H72C84 44 84 66 76 72C60 88 40 92 22 88C8 84 -8 84 -22 88C-40 92 -60 88 -76 72C-84 66 -84 44 -72 44Z', wood), 6),
  ),

  featherDuster: tool(192, 192, { tip: [32, 32], turn: -45 },
    ...handle(104, 11, 112, wood, coral),
    solid(many([[-26, 78, 24], [26, 78, 24], [-34, 48, 26], [34, 48, 26], [-20, 20, 24], [20, 20, 24], [0, 54, 34], [0, 92, 20]], ([x, y, r]) =>
      oval(x!, y!, r!, r! * 1.15, gradient(['#fff2a8', '#ffc93f', '#f29a2e']))), 6),
    flat(many([[-22, 30], [18, 26], [-34, 62], [30, 64], [0, 48], [-8, 84], [14, 92]], ([x, y]) => stroke(`M${x! - 8} ${y}Q${x} ${y! + 10} ${x! + 8} ${y}`, 3.5, '#e0861f', 'opacity=".55"'))),
  ),

  comb: tool(179, 169, { tip: [56, 113], turn: -45 },
    solid(many(range(9), (index) => bar(0, index * 17 - 73, 62, 10, 5, '#e85f5a')) + bar(42, -85, 34, 184, 17, rod('#ffc0a8', '#f77a68', '#e85f5a')), 3),
    flat(stroke('M62 -65V75', 4, '#ffffff', 'opacity=".35"')),
  ),
};
