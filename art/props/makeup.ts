import { down, gloss, gradient, lit, star } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { brass, coral, flat, readyTool, rod, solid, steel, tool, white, wood, type Part, type Tools } from './prop';

const glass = (...hues: string[]): string => gradient(hues, { to: [1, 0.5] });
/** A cool crescent for under an eye. */
const gelPatch = (transform: string): Part[] => [
  solid(`<g transform="${transform}">${shape('M-48 -22C-38 2 38 2 48 -22C62 -22 58 28 0 30C-58 28 -62 -22 -48 -22Z', gradient(['#c4fbf3', '#62d3d6', '#2fa3b8'], { to: [1, 1] }))}</g>`),
  flat(`<g transform="${transform}">${many([[-36, 0], [-12, 14], [14, 12], [38, -2]], ([x, y]) => oval(x!, y!, 4, 3, '#fff', 'opacity=".75"'))}</g>`),
];
const mirrorGlass = glass('#ffffff', '#cdeeff', '#9fd4f5');

export const makeup: Tools = {
  lipstick: readyTool('lipstick', 160, { tip: [58, 20], turn: -12 }),

  eyebrowPencil: tool(156, 156, { tip: [6, 6], turn: -45 },
    solid(shape('M0 0L10 28H-10Z', '#f2c79a') + shape('M0 0L4.5 12H-4.5Z', '#6b3d2a'), 1),
    solid(bar(-10, 26, 20, 130, 2, rod('#b98a66', '#8a5a3c', '#5d3826')) + bar(-11, 146, 22, 14, 3, brass) + bar(-10, 158, 20, 40, 9, rod('#b98a66', '#8a5a3c', '#5d3826')), 3),
  ),

  mascara: tool(171, 171, { tip: [9, 9], turn: -45 },
    solid(shape('M0 0C9 0 15 12 15 34C15 56 10 64 5 70H-5C-10 64 -15 56 -15 34C-15 12 -9 0 0 0Z', down('#5d4a72', '#33264a')), 2),
    flat(many(range(8), (index) => stroke(`M${-13 + Math.abs(index - 4) * 1.4} ${12 + index * 7}L${13 - Math.abs(index - 4) * 1.4} ${6 + index * 7}`, 2.2, '#a58fc4', 'opacity=".8"'))),
    solid(bar(-3.5, 68, 7, 36, 2, steel), 1),
    solid(bar(-15, 98, 30, 22, 5, brass) + bar(-16, 114, 32, 98, 14, rod('#ff9cc0', '#ea5a92', '#b83470'))),
  ),

  eyeshadow: tool(192, 116, { tip: [22, 6] },
    solid(bar(-16, 0, 180, 104, 20, gradient(['#6b5586', '#43325c'], { to: [1, 1] })), 6),
    flat(many([['#ffd9c2', '#f5b294'], ['#ffb3ab', '#e8807c'], ['#d9a0e2', '#a566c0'], ['#c98a62', '#8f5436'], ['#ffe9a8', '#e8b64a'],
      ['#9fe0d8', '#4fa9ac'], ['#9cb8f5', '#5f7cd0'], ['#e2c4b0', '#a87c64']], (hues, index) =>
      bar(-4 + (index % 4) * 40, 12 + Math.floor(index / 4) * 32, 34, 27, 8, gradient(hues, { to: [1, 1] })) +
      stroke(`M${2 + (index % 4) * 40} ${20 + Math.floor(index / 4) * 32}H${18 + (index % 4) * 40}`, 3, '#ffffff', 'opacity=".45"'))),
    flat(bar(0, 79, 148, 15, 7.5, '#2c2040')),
    solid(bar(30, 81, 108, 10, 5, coral) + bar(24, 81, 16, 10, 3, brass) + shape('M26 81C14 78 4 82 4 86C4 90 14 94 26 91Z', '#ffe2cf'), 2),
  ),

  blush: tool(156, 180, { tip: [78, 124] },
    solid(oval(0, -58, 62, 60, gradient(['#ffd7e2', '#f08bab'], { to: [1, 1] })) + oval(0, -58, 50, 48, mirrorGlass), 5),
    flat(shape('M-34 -46L6 -100L18 -96L-26 -34Z', '#ffffff', 'opacity=".55"')),
    solid(oval(0, 12, 72, 38, gradient(['#ffc3d4', '#e2678e'], { to: [1, 1] })), 5),
    flat(oval(0, 6, 58, 27, '#c94f78') + oval(0, 8, 56, 25, lit('#ffc2b4', '#ff9488', '#ee6d70')) + oval(0, 8, 34, 14, 'none', 'stroke="#ffd5c8" stroke-width="4" opacity=".8"')),
  ),

  foundation: tool(88, 190, { tip: [44, 6] },
    solid(bar(-22, 0, 44, 62, 6, brass), 4),
    solid(bar(-38, 58, 76, 120, 18, glass('#fff3e6', '#f5cda8', '#dfa377')), 6),
    flat(bar(-28, 70, 56, 98, 12, gradient(['#f7cfa8', '#e8ae82'])) + bar(-20, 108, 40, 26, 6, '#fffaf0', 'opacity=".9"') +
      stroke('M-10 117H10M-6 125H6', 3, '#d99a6c') + gloss(-29, 96, 4, 26, { turn: 0 })),
  ),

  lensCase: tool(196, 100, { tip: [98, 48] },
    solid(bar(-92, -30, 184, 76, 34, white), 6),
    ...[-46, 46].map((x, index) =>
      solid(oval(x, 6, 40, 38, index ? '#2f7fcf' : '#2a8f6c') + oval(x, -4, 40, 38, index ? lit('#c8ecff', '#6cc0f5', '#3b8fe0') : lit('#c9f5dc', '#66cfa4', '#34a07c')), 4),
    ),
    flat(many([-46, 46], (x) => `<circle cx="${x}" cy="-4" r="32" fill="none" stroke="#ffffff" stroke-width="4" stroke-dasharray="3 7" opacity=".5"/>`) + shape(star(-46, -4, 13), '#fff') +
      oval(46, -4, 10, 10, '#fff')),
  ),

  eyePatch: tool(122, 64, { tip: [61, 28] }, ...gelPatch('')),

  eyePatches: tool(188, 100, { tip: [94, 50] },
    solid(bar(-88, -44, 176, 88, 40, down('#ffe9ef', '#ffc3d2')), 5),
    flat(bar(-78, -35, 156, 70, 33, '#f59db4', 'opacity=".45"')),
    ...gelPatch('translate(-40 0) rotate(6) scale(.66 .8)'),
    ...gelPatch('translate(40 0) rotate(-6) scale(.66 .8)'),
  ),

  earring: tool(66, 160, { tip: [32, 8] },
    flat(`<path d="M0 46V20C0 -6 26 -4 24 18C23 30 14 34 12 44" fill="none" stroke="${brass}" stroke-width="6" stroke-linecap="round"/>`),
    solid(oval(0, 52, 11, 11, lit('#fff6c2', '#ffd24a', '#d98a2b')), 2),
    solid(shape(`M0 62L26 96L0 146L-26 96Z`, gradient(['#ffb6d6', '#f0609c', '#b8307a'], { to: [1, 1] })) + shape('M0 62L10 96L0 146L-10 96Z', '#ff9cc8', 'opacity=".8"'), 3),
    flat(shape('M-18 92L-2 70L-6 94Z', '#fff', 'opacity=".7"')),
  ),

  hairBand: tool(178, 144, { tip: [89, 40] },
    flat(`<ellipse cx="0" cy="42" rx="68" ry="44" fill="none" stroke="#e2678e" stroke-width="24"/>`),
    solid(`<path d="M-68 42C-68 -14 68 -14 68 42" fill="none" stroke="${down('#ffd0dc', '#ff9fb8')}" stroke-width="30" stroke-linecap="round"/>`, 6),
    solid(shape('M0 -10C-12 -34 -44 -40 -52 -26C-58 -12 -52 14 -40 18C-26 20 -8 8 0 -2C8 8 26 20 40 18C52 14 58 -12 52 -26C44 -40 12 -34 0 -10Z', gradient(['#ffffff', '#ffe3ea'])), 5),
    solid(oval(0, -6, 12, 14, coral), 3),
    flat(many([[-34, -14], [-28, 4], [34, -14], [28, 4]], ([x, y]) => oval(x!, y!, 4, 4, '#ff9fb8'))),
  ),

  hairClip: tool(175, 172, { tip: [20, 20], turn: -45 },
    solid(shape('M-16 0C-16 -14 16 -14 16 0L20 150C20 172 -20 172 -20 150Z', coral), 5),
    flat(shape('M-6 14H6L9 132H-9Z', '#b23a48', 'opacity=".55"')),
    solid(many([[-6, 134], [18, 146], [16, 172], [-10, 174], [-24, 152]], ([x, y]) => oval(x!, y!, 16, 16, '#fff3e4')) + oval(0, 156, 11, 11, '#ffc93f'), 3),
  ),

  peg: tool(170, 170, { tip: [18, 18], turn: -45 },
    ...[-1, 1].map((side) =>
      solid(`<g transform="scale(${side} 1)">` +
        `${shape('M2 0H16C24 6 25 20 22 32C18 44 14 44 14 56C14 68 22 70 24 84L38 164C39 174 22 176 18 166L2 84Z', side < 0 ? wood : rod('#ffe0b4', '#eeb47a', '#cf8a50'))}</g>`, 4),
    ),
    solid(bar(-24, 50, 48, 9, 4.5, steel) + bar(-26, 61, 52, 9, 4.5, steel), 2),
  ),

  hanger: tool(214, 134, { tip: [107, 9] },
    flat(`<path d="M0 54V42C0 32 16 30 16 16C16 -4 -14 -4 -15 13" fill="none" stroke="${steel}" stroke-width="7" stroke-linecap="round"/>`),
    solid(`<path d="M0 56L-86 98C-98 106 -94 112 -84 112H84C94 112 98 106 86 98Z" fill="none" stroke="${gradient(['#f7c88e', '#cf8a50'])}" stroke-width="14" stroke-linejoin="round"/>`, 4),
  ),
};
