import type { Pictures } from '../../../../art/picture';
import { colour, down, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape } from '../../../../art/shapes';

const wood = relief({ depth: 4, light: '#ffffff 0.65', dark: '#8a4a1e 0.35' });
const scallops = range(26);

export const table: Pictures = {
  /** Stretched as wide and as deep as any screen needs. */
  table: paint(
    80,
    220,
    `<rect y="96" width="80" height="124" fill="${down('#d99a62', '#c98652')}"/><rect y="96" width="80" height="26" fill="${down('#8a4a1e 0.35', '#8a4a1e 0')}"/>` +
      `<rect width="80" height="70" fill="${down('#fbdcb2', colour.woodLight)}"/>` +
      `<rect y="66" width="80" height="32" fill="${down('#ffe3bd', '#eeb47c')}"/><rect width="80" height="4" fill="#fff3df"/>`,
    1,
  ),
  lace: paint(
    1120,
    100,
    `<g ${softShadow({ y: 4, soft: 3, opacity: 0.22 })}><g ${wood}>${shape(`M66 10H1054L1080 62${scallops.map(() => 'a20 17 0 0 1 -40 0').join('')}Z`, down('#ffffff', '#fff6ec'))}</g></g>` +
      many(scallops, (index) => oval(60 + index * 40, 64, 4.5, 4.5, '#eec3a4')) + bar(84, 50, 952, 3, 1.5, '#f3d3bc') + bar(74, 20, 972, 3, 1.5, '#f3d3bc'),
    1.5,
  ),
};
