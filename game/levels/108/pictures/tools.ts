import { place, type Pictures } from '../../../../art/picture';
import { down, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape } from '../../../../art/shapes';
import { handPictures } from './hand';

/** The mask for a hand, in the bag in which one buys it. */
const packet = paint(120, 150, `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#5a3a8a 0.35' })}>${bar(6, 6, 108, 138, 12, down('#e9dcff', '#c3a8f0'))}</g>` +
  bar(6, 6, 108, 16, 6, '#ffffff', 'opacity=".55"') + many(range(10), (index) => shape(`M${14 + index * 10} 8V20`, 'none', 'stroke="#a98bd8" stroke-width="2" opacity=".6"')) +
  oval(60, 84, 44, 52, '#ffffff', 'opacity=".7"') + place(handPictures['glove']!, 28, 34, 0.15));

export const toolPictures: Pictures = { packet };
