import { blob, down, gloss, gradient, inside, lit, rounded, type Point } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { coral, flat, plum, readyTool, sky, solid, steel, teal, tool, white, type Tools } from './prop';

const sprayBody = 'M60 46H86C88 64 112 72 112 98V184Q112 200 96 200H50Q34 200 34 184V98C34 72 58 64 60 46Z';
const drop = (x: number, y: number, size: number, fill: string): string =>
  shape(`M${x} ${y - size}C${x + size * 0.3} ${y - size * 0.45} ${x + size * 0.72} ${y - size * 0.1} ${x + size * 0.72} ${y + size * 0.3}` +
    `A${size * 0.72} ${size * 0.72} 0 0 1 ${x - size * 0.72} ${y + size * 0.3}C${x - size * 0.72} ${y - size * 0.1} ${x - size * 0.3} ${y - size * 0.45} ${x} ${y - size}Z`, fill);

/** The outline of a cloth that lies a little crumpled, its lower layer `shift` units away. */
const wavy = (shift: number): Point[] =>
  [[0, -66], [18, -68], [74, -14], [66, 16], [70, 58], [58, 66], [20, 60], [-18, 66], [-58, 62], [-70, 56], [-64, 18], [-70, -20], [-66, -62], [-54, -68]].map(([x, y]) => [x! + shift, y! + shift]);
const bag = 'M-16 -64C-34 -52 -74 -20 -78 30C-80 66 -62 84 0 84C62 84 80 66 78 30C74 -20 34 -52 16 -64Z';

export const cleaning: Tools = {
  sprayBottle: tool(124, 224, { tip: [6, 18] },
    solid(shape(sprayBody, gradient(['#d8fbf6', '#8fe3dc', '#4fbcc0'], { to: [1, 0.4] })) + inside(sprayBody, shape('M20 104Q48 96 73 104T126 104V210H20Z', down('#3fb9c4', '#1f8fa6')))),
    solid(bar(56, 30, 34, 20, 5, white) + shape('M8 -12H64C84 -12 94 2 94 32H54V16C44 20 40 34 40 58C40 66 28 66 28 58C27 40 26 28 22 16H8Z', coral) + bar(0, -11, 14, 22, 5, '#fff3e4')),
    flat(drop(73, 148, 26, '#ffffff') + gloss(47, 122, 6, 34, { turn: 0 })),
  ),

  sponge: readyTool('sponge', 170, { tip: [85, 85] }),
  soap: readyTool('soap', 150, { tip: [75, 75] }),
  bucket: readyTool('bucket', 200, { tip: [100, 30] }),
  broom: readyTool('broom', 220, { tip: [50, 190] }),
  gloves: readyTool('gloves', 180, { tip: [90, 60] }),

  cloth: tool(178, 164, { tip: [83, 79], turn: -10 },
    solid(shape(blob(wavy(8)), '#d9b99a'), 3),
    solid(shape(blob(wavy(0)), '#fffaf0') +
      inside(blob(wavy(0)), many([-44, -26, 26, 44], (at) => bar(at - 6, -90, 12, 180, 0, '#3fb3b5', 'opacity=".6"') + bar(-90, at - 6, 180, 12, 0, '#3fb3b5', 'opacity=".6"'))), 5),
    solid(shape('M18 -68Q34 -26 74 -14Q50 -8 26 -16Q10 -38 18 -68Z', down('#ffffff', '#ffe6cf')), 3),
  ),

  towel: tool(192, 114, { tip: [96, 50] },
    ...[34, 2, -30].map((y, index) =>
      solid(
        `${shape(`M-76 ${y - 14}H70C96 ${y - 14} 96 ${y + 24} 70 ${y + 24}H-76C-94 ${y + 24} -94 ${y - 14} -76 ${y - 14}Z`,
          [down('#ffd0c2', '#ff9f8e'), down('#fffaf0', '#ffe2c4'), down('#b6ece6', '#6fcac6')][index]!)}` +
          stroke(`M-58 ${y + 5}H66Q78 ${y + 5} 78 ${y + 5}`, 3, '#8a4a3a', 'opacity=".2"'),
      ),
    ),
    flat(many([-46, -34], (x) => bar(x, -44, 6, 38, 0, '#ffffff', 'opacity=".65"'))),
  ),

  rubbishBag: tool(170, 194, { tip: [85, 104] },
    solid(shape('M0 -66C-12 -76 -36 -84 -34 -96C-24 -100 -12 -92 0 -92C12 -92 24 -100 34 -96C36 -84 12 -76 0 -66Z', down('#7d6c9c', '#55466f'))),
    solid(shape(bag, gradient(['#8d7cae', '#5d4d7a', '#3d3054'], { to: [0.8, 1] })), 7),
    solid(bar(-22, -72, 44, 14, 7, down('#ffe27a', '#f2a53a')), 3),
    flat(stroke('M-30 -42C-46 -24 -52 0 -52 20M-4 -48C-8 -28 -8 -12 -4 4M28 -44C42 -26 50 -8 52 10', 6, '#2b2040', 'opacity=".35"') + gloss(-52, 20, 7, 26, { turn: 14, opacity: 0.55 })),
  ),

  dustpan: tool(198, 198, { tip: [55, 55], turn: -45 },
    solid(bar(-13, 92, 26, 96, 13, teal) + oval(0, 172, 5, 7, '#1f6f7c')),
    solid(shape('M-66 0H66C70 0 72 4 72 8L62 96C60 108 52 112 44 112H-44C-52 112 -60 108 -62 96L-72 8C-72 4 -70 0 -66 0Z', down('#8fe6de', '#3fb3b5')), 5),
    flat(shape('M-58 8H58L50 82C48 92 44 94 38 94H-38C-44 94 -48 92 -50 82Z', down('#2f98a2', '#1f7f8e'), 'opacity=".75"') +
      many(range(4), (index) => stroke(`M${index * 24 - 36} 16L${index * 20 - 30} 80`, 4, '#8fe6de', 'opacity=".35"'))),
  ),

  soapPowder: tool(148, 212, { tip: [50, 48] },
    solid(shape('M-34 4L-44 -26L74 -26L88 4Z', '#e9f8ff') + shape('M-26 4C-14 -22 14 -30 34 -18C52 -26 70 -14 78 4Z', down('#ffffff', '#d9e9f7')), 4),
    solid(shape('M46 -4L62 -38C64 -44 74 -42 74 -34L68 0Z', coral), 3),
    solid(shape(rounded([[-38, 2], [92, 2], [88, 158], [-34, 158]], 0.04), gradient(['#6cc6ff', '#3d8fe6', '#2f6fd0'], { to: [1, 1] }))),
    flat(shape('M-37 96C0 74 50 130 91 92L88 152Q88 158 82 158H-28Q-34 158 -34 152Z', '#ffffff', 'opacity=".92"') +
      many([[8, 56, 20], [44, 38, 12], [58, 66, 15]], ([x, y, r]) => oval(x!, y!, r!, r!, lit('#ffffff', '#e2f5ff', '#a9dcff')) + gloss(x! - r! * 0.35, y! - r! * 0.4, r! * 0.3, r! * 0.18))),
    flat(shape('M28 108L33 122L47 127L33 132L28 146L23 132L9 127L23 122Z', '#ffc93f')),
  ),

  detergent: tool(148, 206, { tip: [50, 6] },
    solid(bar(-22, 0, 48, 40, 8, coral) + bar(-26, 30, 56, 12, 5, '#d94f50'), 3),
    solid(`<path fill-rule="evenodd" d="M-20 42H24C30 54 92 48 92 96V178Q92 194 76 194H-28Q-44 194 -44 178V92C-44 70 -24 62 -20 42ZM52 78` +
      `C40 78 40 92 42 104C44 118 68 118 70 104C72 88 64 78 52 78Z" fill="${gradient(['#d3b8ff', '#9b7be6', '#6a4fc4'], { to: [1, 0.7] })}"/>`, 6),
    flat(bar(-32, 126, 112, 50, 14, '#ffffff', 'opacity=".94"') +
      many(range(5), (index) => oval(24, 140, 8, 10, '#ff8f86', `transform="rotate(${index * 72} 24 151)"`)) + oval(24, 151, 6.5, 6.5, '#ffd24a')),
    flat(gloss(-28, 96, 6, 22, { turn: 8 })),
  ),

  bleach: tool(120, 208, { tip: [52, 6] },
    solid(bar(-20, 0, 40, 34, 7, sky) + many(range(4), (index) => bar(index * 9 - 15, 5, 3, 24, 1.5, '#1f6db8', 'opacity=".4"')), 3),
    solid(`<path fill-rule="evenodd" d="M-16 34H16C20 56 62 62 62 104V180Q62 196 46 196H-30Q-46 196 -46 180V100C-46 68 -20 60 -16 34ZM36 88` +
      `C28 84 26 92 28 100C30 112 46 116 46 104C46 96 42 90 36 88Z" fill="${white}"/>`, 6),
    flat(shape('M-46 122H62V176H-46Z', down('#5bb8f2', '#2f86d6')) + drop(8, 150, 20, '#ffffff') + shape('M36 128L39 136L47 139L39 142L36 150L33 142L25 139L33 136Z', '#fff')),
  ),
  /** A rubber ball that puffs. */
  blower: tool(170, 186, { tip: [14, 14], turn: -42 },
    solid(shape('M-6 0H6L12 62H-12Z', steel), 2),
    solid(bar(-18, 56, 36, 16, 7, plum), 3),
    solid(shape('M0 66C40 74 54 106 50 140C46 176 22 190 0 190C-22 190 -46 176 -50 140C-54 106 -40 74 0 66Z', coral), 7),
    flat(stroke('M-34 116Q-40 140 -30 162', 7, '#ffffff', 'opacity=".5"')),
  ),
};
