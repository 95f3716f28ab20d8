import type { Pictures } from '../picture';
import { lit } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { flat, solid, steel, tool, wood } from '../props/prop';

const wire = (d: string): string => stroke(d, 4.5, '#c9c4d6');

/** Spoons, ladles, whisks: the working end at the lower left, a handle for the thumb at the upper right. */
const all = {
  ladle: tool(200, 200, { tip: [46, 150], turn: -140 }, solid(bar(-7, 30, 14, 150, 7, steel), 3), solid(shape('M-40 -6C-40 34 -22 46 0 46C22 46 40 34 40 -6Z', lit('#ffffff', '#d5cfe0',
    '#8f86a3')), 4), flat(oval(0, -6, 38, 10, '#7a7290'))),
  spoon: tool(170, 170, { tip: [34, 136], turn: -135 }, solid(bar(-6, 24, 12, 130, 6, steel), 3), solid(oval(0, 2, 25, 34, lit('#ffffff', '#d5cfe0', '#8f86a3')), 4), flat(oval(1, 2, 16, 24,
    '#a9a0bb', 'opacity=".55"'))),
  woodenSpoon: tool(180, 180, { tip: [36, 144], turn: -135 }, solid(bar(-7, 24, 14, 140, 7, wood), 4), solid(oval(0, 2, 27, 36, lit('#ffe0b0', '#e2a166', '#a9673c')), 4), flat(oval(1, 3, 17,
    25, '#a9673c', 'opacity=".4"'))),
  whisk: tool(190, 190, { tip: [40, 150], turn: -135 }, flat(many([-26, -13, 0, 13, 26], (x) => wire(`M0 66C${x * 1.9} 40 ${x * 1.7} -6 0 -18C${-x * 0.3} -6 0 30 0 66`))), solid(bar(-10, 60,
    20, 110, 10, wood), 4)),
  strainer: tool(210, 210, { tip: [54, 150], turn: -140 }, solid(bar(-7, 40, 14, 150, 7, wood), 4), solid(oval(0, 0, 50, 40, lit('#f3f0f8', '#bdb6cc', '#8f86a3')), 4),
    flat(oval(0, 0, 41, 31, '#5a5470', 'opacity=".5"') + many(range(7), (index) => `${wire(`M${-36 + index * 12} -26V26`)}`) + many(range(4), (index) => wire(`M-40 ${-20 + index * 13}H40`)))),
  turner: tool(190, 190, { tip: [44, 146], turn: -135 }, solid(bar(-7, 30, 14, 150, 7, wood), 4), solid(shape('M-30 -34H30L26 26Q0 38 -26 26Z', lit('#ffffff', '#cfc9dc', '#8f86a3')), 4)),
  rollingPin: tool(240, 110, { tip: [120, 60] }, solid(bar(-112, -12, 224, 22, 11, wood), 4), solid(bar(-78, -26, 156, 50, 20, lit('#ffe0b0', '#e2a166', '#b4733f')), 5)),
  cleaver: tool(210, 190, { tip: [70, 122], turn: -20 }, solid(shape('M-50 -70H56V26Q0 34 -50 26Z', lit('#ffffff', '#dcd7e6', '#9a92ad')), 4), solid(bar(54, -62, 76, 24, 10, wood), 4)),
  chopsticks: tool(190, 190, { tip: [30, 160], turn: -135 }, solid(shape('M-10 0L-14 190H-2L-5 0Z', wood), 3), solid(shape('M6 0L4 190H16L11 0Z', wood), 3)),
  tongs: tool(190, 190, { tip: [34, 156], turn: -135 }, solid(shape('M-22 0C-34 60 -14 140 -4 176H6C-2 130 -16 60 -12 0Z', steel), 3),
    solid(shape('M22 0C34 60 14 140 4 176H-6C2 130 16 60 12 0Z', steel), 3)),
};

export const utensils: Pictures = Object.fromEntries(Object.entries(all).map(([name, { picture }]) => [name, picture]));
