import type { Pictures } from '../../../../art/picture';
import { colour, down, gradient, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { cupboard, tableTop } from '../../../gameform/storage/furniture';
import { hooks } from '../hooks';

const body = relief({ depth: 5, light: '#ffffff 0.8', dark: '#3a7a6c 0.3' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#8a4a1e 0.35' });

const rail = paint(820, 54,
  `<g ${softShadow({ y: 5, soft: 3 })}><g ${thin}>${bar(8, 12, 804, 13, 6.5, down('#fff3b8', colour.goldLight, colour.goldDark))}</g>` +
  `${many(hooks, (x) => `<g ${thin}>${stroke(`M${410 + x} 18V30C${410 + x} 44 ${422 + x} 42 ${421 + x} 32`, 6, colour.gold)}</g>`)}</g>`);

/** Where the pot stands. */
const hob = paint(230, 40, `<g ${softShadow({ y: 3, soft: 3 })}><g ${thin}>${bar(10, 12, 210, 20, 8, down('#6a5f7e', '#453a5c'))}` +
  `${bar(50, 5, 130, 9, 4.5, '#8a7ca0')}</g></g>${many([36, 194], (x) => oval(x, 22, 5, 5, colour.coralLight))}`);

const checks = many(range(12), (index) => bar(26 + index * 82, 12, 40, 216, 0, '#ffffff', 'opacity=".5"')) + many([34, 106, 178], (y) => bar(14, y, 972, 34, 0, '#ffffff', 'opacity=".5"'));
/** Lies under the mess. */
const towel = paint(1000, 250, `<g ${softShadow({ y: 3, soft: 4, opacity: 0.16 })}>${bar(14, 10, 972, 220, 18, down('#cfeae4', '#bfe2db'))}</g>${checks}`, 1);

const mouth = 'M14 40C14 20 166 20 166 40L154 182Q152 196 138 196H42Q28 196 26 182Z';
/** Stands at the edge of the screen, where rubbish is thrown. */
const bin = paint(180, 206,
  `<g ${softShadow({ y: 5, soft: 6 })}><g ${body}>${shape('M16 34L20 4Q22 -2 28 4L52 24ZM164 34L160 4Q158 -2 152 4L128 24Z', '#5aa9a4')}` +
  `${shape(mouth, gradient(['#a5e0d8', '#62b8b2', '#3f8f92'], { to: [1, 0.6] }))}</g></g>${oval(90, 38, 68, 15, down('#1f4f54', '#3f8083'))}` +
    pawPrint(90, 122, '#f3fffb', 1.7));

export const kitchen: Pictures = {
  cupboard: cupboard({ body: down('#c9ece2', '#9fd8cc'), back: down('#e6d3bd', '#f8ead8'), boards: down('#ffe2b8', '#eeb47a'), shade: '#6a4a2e' }),
  worktop: tableTop(['#fbe0bd', '#f5cf9f', '#eabb84'], '#8a4a1e'),
  rail, hob, towel, bin,
};
