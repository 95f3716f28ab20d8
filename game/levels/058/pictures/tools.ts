import { resize, type Pictures } from '../../../../art/picture';
import { blur, colour, down, gloss, glow, gradient, lit, paint, relief, softShadow } from '../../../../art/style';
import { art } from '../../../../art/props';
import { brass, coral, flat, plum, solid, steel, teal, tool, wood } from '../../../../art/props/prop';
import { bar, both, oval, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';

/** Its foot breaks what is hard, and the collar sits on a jar. */
const crusher = tool(110, 250, { tip: [55, 238], turn: 180 },
  solid(bar(-9, 8, 18, 92, 6, steel), 3),
  solid(shape('M-30 0Q-32 26 -14 30H14Q32 26 30 0Q0 -12 -30 0Z', steel), 4),
  solid(bar(-50, 92, 100, 26, 10, teal), 4),
  solid(shape('M-38 116H38L46 196Q46 232 0 232T-46 196Z', coral), 6),
  flat(oval(0, 176, 19, 19, '#b93a46') + oval(0, 177, 15, 15, lit('#fffdf4', '#ffe2b0'))),
).picture;

/** Seen a little from above: a plate as large as a pan, and a knob to hold it by. */
const face = 'M52 62H148Q194 62 194 108V206Q194 252 148 252H52Q6 252 6 206V108Q6 62 52 62Z';
const stamp = paint(200, 272,
  `<g ${softShadow({ y: 4, soft: 4 })}>${shape(face, '#7f5430', 'transform="translate(0 12)"')}<g ${relief({ depth: 6 })}>` +
    `${shape(face, gradient(['#ffe0b0', '#e2a166', '#b9764a'], { to: [1, 1] }))}</g></g>` +
    pawPrint(54, 214, '#a9673c', 1.5, -16) + pawPrint(150, 214, '#a9673c', 1.5, 16) +
    `<g ${blur(5)}>${oval(104, 168, 46, 20, colour.shadow, 'opacity=".35"')}</g>` +
    `<g ${relief({ depth: 4 })}>${bar(78, 82, 44, 84, 16, wood)}${bar(72, 88, 56, 14, 7, brass)}</g>` +
    `<g ${relief({ depth: 6 })}>${oval(100, 50, 46, 44, lit('#ffb59c', '#f2675c', '#c23f4a'))}</g>${gloss(82, 32, 13, 7)}`, 1.4);

/** What keeps a pad wet. */
const sachet = paint(116, 84, `<g ${relief({ depth: 3 })}>` +
  `${shape('M6 8L14 4L24 8L34 4L44 8L54 4L64 8L74 4L84 8L94 4L104 8L110 6V80H6Z', gradient(['#d9f5ff', '#7fcdf0', '#4fa3dc'], { to: [1, 1] }))}</g>` +
  `${bar(22, 24, 72, 40, 12, '#ffffff', 'opacity=".9"')}${shape('M58 28C66 40 70 44 70 50A12 11 0 0 1 46 50C46 44 50 40 58 28Z', '#4fa3dc')}`, 1.4);

/** Keeps the glue from drying. */
const cap = tool(60, 60, { tip: [10, 50], turn: -152 }, solid(bar(-15, -4, 30, 46, 10, plum), 3)).picture;

/** Turn it over: two arrows in a ring. */
const arrow = stroke('M-24 -8A26 26 0 0 1 20 -18', 9, '#ffffff') + shape('M30 -32L30 -4L4 -10Z', '#ffffff');
const turnOver = paint(104, 108, `<g transform="translate(52 50)"><g ${softShadow({ y: 4, soft: 3 })}><g ${relief({ depth: 4 })}>${oval(0, 0, 46, 46, down('#ff9d7e', '#f2675c'))}</g></g>` +
  `${arrow}<g transform="rotate(180)">${arrow}</g></g>`, 1.4);

/** Just a little, on both cheeks. */
const heart = 'M0 16C-22 0 -20 -16 -9 -16Q-2 -16 0 -8Q2 -16 9 -16C20 -16 22 0 0 16Z';
const rouge = paint(200, 44, `<g transform="translate(100 22)">` +
  `${both(oval(76, 0, 24, 17, glow('#ff4f7e 0.75', '#ff6a90 0.5', '#ff6a90 0')) + shape(heart, '#f2487a', 'opacity=".8" transform="translate(76 0) scale(.8)"'))}</g>`, 1.4);

export const toolPictures: Pictures = {
  镊子: art('tweezers', 0.7),
  刷子: art('brushBig', 0.66),
  棉签: art('swab', 0.72),
  清理液: art('lotion', 0.72),
  牙刷: art('smallBrush', 0.66),
  喷壶: art('sprayBottle', 0.6),
  酒精棉: art('cottonPad', 0.78),
  打磨机: resize(crusher, 0.6),
  crusher,
  印章: stamp,
  胶水: art('glue', 0.66),
  sachet,
  cap: resize(cap, 0.66),
  turnOver,
  rouge,
};
