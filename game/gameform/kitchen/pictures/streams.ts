import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape } from '../../../../art/shapes';
import { across, paint, relief } from '../../../../art/style';

const fine = relief({ depth: 2.5 });

/** All white, so that what flows can give them its colour; 100 units long. */
const liquid = paint(24, 100, bar(4, 0, 16, 100, 8, across('#e6eef6', '#ffffff', '#dfe8f2')));
const grains = many(range(46), (index) => oval(22 + Math.sin(index * 2.4) * (6 + (index / 46) * 13), 3 + index * 2.05, 2.6, 2.6, '#ffffff'));
const powder = paint(44, 100, `${bar(10, 0, 24, 100, 12, '#ffffff', 'opacity=".55"')}${grains}`);
const right = range(5).map((index) => `Q34 ${index * 20 + 10} 27 ${index * 20 + 20}`);
const left = range(5).map((index) => `Q0 ${90 - index * 20} 7 ${80 - index * 20}`);
const paste = paint(34, 100, `<g ${fine}>${shape(`M7 0H27${right.join('')}H7${left.join('')}Z`, '#ffffff')}</g>`);

export const streams: Pictures = { 'flow-liquid': liquid, 'flow-powder': powder, 'flow-paste': paste };
