import type { Pictures } from '../../../../art/picture';
import { colour, down, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, stroke } from '../../../../art/shapes';
import { cupboard, tableTop } from '../../../gameform/storage/furniture';
import { hooks } from '../hooks';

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

export const kitchen: Pictures = {
  cupboard: cupboard({ body: down('#c9ece2', '#9fd8cc'), back: down('#e6d3bd', '#f8ead8'), boards: down('#ffe2b8', '#eeb47a'), shade: '#6a4a2e' }),
  worktop: tableTop(['#fbe0bd', '#f5cf9f', '#eabb84'], '#8a4a1e'),
  rail, hob, towel,
};
