import { down, gloss, gradient, lit, rounded } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { coral, flat, plum, rod, solid, steel, teal, tool, type Tools } from './prop';

const yellow = rod('#fff0a0', '#ffc93f', '#e0902a');

/** A machine with a turning disc at its head: the disc is what differs. */
const discMachine = (body: string, ...disc: Parameters<typeof tool>[3][]) => tool(222, 222, { tip: [59, 59], turn: -45 },
  solid(bar(-25, 40, 50, 160, 22, body) + bar(-27, 168, 54, 40, 18, plum), 6),
  flat(many(range(4), (index) => stroke(`M-12 ${122 + index * 9}H12`, 4, '#3a2a50', 'opacity=".45"'))),
  solid(bar(-46, 62, 92, 20, 10, plum), 4),
  ...disc,
  flat(bar(-8, 92, 16, 22, 6, '#fff3e4')),
);

const ironBody = 'M-90 -16C-84 -58 -40 -92 20 -96H66C86 -96 92 -82 94 -16Z';

export const machines: Tools = {
  /** A pistol with a lance, and its hose. */
  washerGun: tool(179, 246, { tip: [13, 13], turn: -45 },
    flat(stroke('M-58 204C-76 224 -74 246 -48 262', 14, '#3a2a50') + stroke('M-60 206C-74 224 -71 242 -50 256', 4, '#7a66a0')),
    flat(stroke('M-18 106C-54 104 -72 138 -56 172', 8, '#5b4574')),
    solid(stroke('M-26 122Q-42 138 -34 156', 12, coral), 3),
    solid(shape(rounded([[-22, 136], [14, 172], [-42, 228], [-78, 192]], 0.2), plum), 5),
    flat(stroke('M-40 172L-20 192M-50 182L-30 202M-60 192L-40 212', 4, '#a78fc4', 'opacity=".6"')),
    solid(bar(-11, 24, 22, 80, 6, steel) + shape('M-12 -2H12L20 28Q20 34 15 34H-15Q-20 34 -20 28Z', coral), 3),
    solid(shape('M-18 88H18C34 96 38 126 36 158C35 180 22 190 4 190C-16 190 -30 176 -30 156C-30 126 -30 98 -18 88Z', yellow), 7),
    flat(oval(6, 150, 15, 15, '#fff6dc') + shape('M6 139C11 146 15 150 15 155A9 9 0 0 1 -3 155C-3 150 1 146 6 139Z', '#3d9fe0', 'transform="rotate(45 6 150)"') +
      bar(-14, 98, 28, 8, 4, '#8a5a1c', 'opacity=".4"')),
  ),

  /** Seen from the side: it rains to the lower left. */
  shower: tool(162, 217, { tip: [50, 76] },
    solid(stroke('M30 -44C46 -66 74 -60 82 -30C88 10 94 70 98 126', 25, rod('#ffffff', '#f3eef6', '#c3b8d2')), 5),
    solid(`<g transform="rotate(36)">${shape('M-50 0C-50 -26 -22 -38 -14 -56H14C22 -38 50 -26 50 0Z', rod('#ffffff', '#eae4f2', '#a79cba'))}</g>`, 5),
    flat(`<g transform="rotate(36)">${oval(0, 1, 50, 14, '#8f86a3')}${oval(0, 2, 45, 11, down('#3f8fd6', '#8fd2f8'))}` +
      `${many([-34, -20, -6, 8, 22, 35], (x) => oval(x, 2 + ((x / 7) % 2) * 2, 2.8, 1.8, '#f2fbff'))}${bar(-16, -60, 32, 10, 5, teal)}</g>`),
  ),

  hairDryer: tool(191, 191, { tip: [10, 39], turn: 8 },
    solid(shape('M84 30H128C128 60 136 90 134 118C132 134 100 134 98 118Z', plum), 5),
    solid(shape('M0 -26C0 -30 6 -30 12 -28L44 -20V20L12 28C6 30 0 30 0 26Z', plum), 3),
    solid(shape('M38 -26C60 -38 90 -48 118 -48C156 -48 176 -28 176 0C176 28 156 46 118 46C90 46 60 36 38 26Z', gradient(['#ffc0d0', '#ff7f9c', '#d9467a'])), 7),
    flat(oval(132, 0, 24, 26, '#b23468', 'opacity=".4"') +
      many(range(4), (index) => stroke(`M${119 + index * 9} ${index % 3 ? -15 : -9}V${index % 3 ? 15 : 9}`, 4, '#ffd5e0')) + gloss(84, -26, 26, 6, { turn: -10 })),
    flat(oval(112, 74, 7, 7, '#ffc93f')),
  ),

  iron: tool(205, 114, { tip: [103, 102] },
    solid(shape('M-94 -18H96V0C96 4 92 6 88 6H-86C-98 6 -98 -10 -94 -18Z', down('#ffffff', '#cfc7dd', '#9087a6')), 3),
    solid(`<path fill-rule="evenodd" d="${ironBody}M-24 -46C-10 -66 8 -72 30 -72H58C66 -72 66 -46 58 -46Z" fill="${gradient(['#ff9d7e', '#f2675c', '#cc444c'], { to: [0.6, 1] })}"/>`, 6),
    flat(oval(-48, -34, 10, 10, '#fff3e4') + stroke('M-48 -34L-43 -40', 3, '#c23f4a') + gloss(-22, -72, 22, 5, { turn: -26 })),
  ),

  steamIron: tool(207, 193, { tip: [103, 132] },
    solid(shape('M-94 -18H96V0C96 4 92 6 88 6H-86C-98 6 -98 -10 -94 -18Z', down('#ffffff', '#cfc7dd', '#9087a6')), 3),
    solid(`<path fill-rule="evenodd" d="M-90 -16C-80 -70 -44 -112 24 -118H74C94 -118 98 -100 98 -16ZM-12 -66C-2 -88 14 -94 34 -94H64` +
      `C74 -94 74 -62 64 -62H-6C-12 -62 -14 -62 -12 -66Z" fill="${gradient(['#d2f5f2', '#5cc6c6', '#238a98'], { to: [0.6, 1] })}"/>`, 6),
    flat(shape('M-74 -26C-66 -54 -52 -70 -32 -78C-38 -58 -30 -48 -14 -46H46V-26Z', gradient(['#e8fbff 0.9', '#9bdcf5 0.9'])) +
      shape('M-70 -34Q-40 -42 -14 -34T46 -36V-26H-74Z', '#4fb0e8') + oval(70, -38, 9, 9, '#ffc93f') + bar(-6, -126, 26, 14, 7, coral)),
  ),

  grinder: discMachine(yellow,
    solid(oval(0, 4, 54, 52, '#6a6080') + oval(0, 0, 54, 52, gradient(['#d9d2e6', '#a096b6', '#7a7092'], { to: [1, 1] })), 3),
    flat(`<circle r="40" fill="none" stroke="#6a6080" stroke-width="5" stroke-dasharray="6 7" opacity=".6"/>${oval(0, 0, 17, 17, lit('#ffd2c2', '#f2675c', '#b93a44'))}${oval(0, 0, 6, 6, '#fff3e4')}`),
  ),

  polisher: discMachine(teal,
    solid(oval(0, 5, 56, 54, '#e0902a') + oval(0, 0, 56, 54, lit('#fff6c2', '#ffdc6a', '#f7b13a')), 5),
    flat(many(range(9), (index) => oval(Math.cos(index * 0.7) * 38, Math.sin(index * 0.7) * 37, 5, 5, '#e8982a', 'opacity=".55"')) + oval(0, 0, 17, 17, lit('#ffffff', '#ffe9c8', '#f2b870'))),
  ),

  /** For a machine that cares for nails and skin: rough with grains, and one sees it turn. */
  sandingDisc: tool(84, 84, { tip: [42, 42] },
    solid(oval(0, 0, 38, 38, lit('#ffe0ec', '#ff9fbe', '#e0648e')), 4),
    flat(many(range(3), (index) => `<g transform="rotate(${index * 120})">${stroke('M0 -12C4 -20 14 -24 22 -18', 6, '#ffffff', 'opacity=".75"')}</g>`) + oval(0, 0, 8, 8, '#fff3e4')),
  ),

  vacuumNozzle: tool(224, 224, { tip: [64, 64], turn: -45 },
    solid(bar(-15, 60, 30, 74, 6, steel), 4),
    solid(bar(-19, 120, 38, 86, 14, plum), 4),
    flat(many(range(7), (index) => stroke(`M-14 ${132 + index * 10}Q0 ${137 + index * 10} 14 ${132 + index * 10}`, 3, '#a78fc4', 'opacity=".7"'))),
    solid(shape('M-78 0H78C84 0 86 6 84 14C78 40 34 40 24 72H-24C-34 40 -78 40 -84 14C-86 6 -84 0 -78 0Z', coral), 6),
    flat(bar(-74, 1, 148, 9, 4.5, '#5b4574') + gloss(30, 26, 22, 5, { turn: 14, opacity: 0.6 })),
  ),
};
