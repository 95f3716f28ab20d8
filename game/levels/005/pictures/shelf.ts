import { colour, down, gradient, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, range, shape } from '../../../../art/tools/shapes';

const wood = relief({ depth: 4, light: '#ffffff 0.65', dark: '#8a4a1e 0.35' });

/** A long board on two brackets, with a lace runner on it. */
export const shelf = paint(
  1240,
  130,
  many([170, 1030], (x) => `<g ${wood}>${shape(`M${x} 60H${x + 40}V112Q${x + 40} 122 ${x + 28} 118L${x + 6} 92Q${x} 86 ${x} 76Z`, colour.wood)}</g>`) +
    `<g ${softShadow({ y: 8, soft: 7, opacity: 0.3 })}><g ${wood}>${bar(14, 26, 1212, 38, 16, down('#fbd2a0', colour.woodLight, colour.wood))}</g></g>` +
    `<g ${softShadow({ y: 3, soft: 2, opacity: 0.25 })}>${shape(`M60 24H1180V46${range(28).map(() => 'a20 16 0 0 1 -40 0').join('')}Z`, gradient(['#ffffff', '#fff3e6']))}</g>` +
    many(range(28), (index) => `<circle cx="${80 + index * 40}" cy="47" r="5" fill="#f3cdb0"/>`),
);
