import type { Pictures } from '../../../../art/picture';
import { coral, flat, solid, steel, teal, tool } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, lit, paint, relief } from '../../../../art/style';

const razor = tool(150, 150, { tip: [30, 34], turn: -45 },
  solid(bar(-11, 18, 22, 116, 11, teal), 4), solid(bar(-36, -14, 72, 30, 12, '#f7fbff'), 3), flat(bar(-30, -10, 60, 7, 3, '#b5c3d2') + bar(-30, 1, 60, 7, 3, '#b5c3d2')),
  flat(many(range(4), (index) => stroke(`M-6 ${62 + index * 12}H6`, 4, '#ffffff', 'opacity=".6"'))),
);
const knife = tool(150, 150, { tip: [18, 18], turn: -45 },
  solid(shape('M0 0L16 26V70H-8V16Z', steel), 3), solid(bar(-13, 62, 30, 112, 13, coral), 4), flat(oval(2, 158, 5, 5, '#ffffff')),
);
/** A spring that pulls the edges of a nail up. */
const brace = paint(150, 90, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#3a4a6a 0.5' })}>${stroke('M16 66C10 30 30 18 52 22M134 66C140 30 120 18 98 22', 11, '#b9c6da')}` +
  `${many(range(5), (index) => `<ellipse cx="${55 + index * 10}" cy="22" rx="7" ry="14" fill="none" stroke="#d9a63a" stroke-width="6"/>`)}</g>`);

const bottle = paint(110, 130, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#7a1230 0.4' })}>${bar(10, 34, 90, 92, 26, lit('#ff8f9e', '#ee4468', '#c9264e'))}` +
  `${bar(36, 14, 38, 26, 6, '#ffe3e8')}</g>` +
  bar(22, 50, 13, 54, 7, '#ffffff', 'opacity=".75"'));
/** With the brush that hangs on it. */
const cap = paint(60, 190, `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#2a1030 0.5' })}>${bar(10, 4, 40, 92, 13, down('#6a4a80', '#4a2f60'))}</g>${bar(26, 94, 8, 56, 3, '#d5cfe0')}` +
  shape('M20 146H40L37 180Q30 190 23 180Z', lit('#ff8f9e', '#ee4468', '#c9264e')));

export const toolPictures: Pictures = { 剃毛刀_6: razor.picture, 切甲刀_5: knife.picture, brace, bottle, cap };
