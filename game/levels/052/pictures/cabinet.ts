import type { Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, down, gloss, gradient, lit, paint, relief, softShadow, star } from '../../../../art/style';
import { tableTop } from '../../../gameform/storage/furniture';

/** Two shelves, 700 units wide. */
const cabinet = paint(760, 424, `<g ${softShadow({ y: 7, soft: 8 })}><g ${relief({ depth: 7 })}>${bar(12, 8, 736, 400, 30, gradient(['#ffffff', '#f6ece4', '#dcc7bb'], { to: [0.3, 1] }))}</g></g>` +
  many([22, 206], (y) => bar(30, y, 700, 176, 14, down('#b7cfd3', '#dcecee')) + bar(30, y + 170, 700, 14, 5, down('#ffffff', '#e3d3c8'))));

const mirror = paint(350, 380, `<g ${softShadow({ y: 4, soft: 5 })}><g ${relief({ depth: 6 })}>${bar(4, 2, 342, 370, 26, down('#ffe9a8', '#f7c65a', '#dd9a3a'))}</g></g>` +
  `${bar(16, 14, 318, 346, 18, gradient(['#e9fbff', '#bfe8f4', '#8fd0e6'], { to: [0.7, 1] }))}` +
  `${shape('M60 14H140L16 210V90Z', '#ffffff', 'opacity=".45"')}${shape('M170 14H200L16 306V258Z', '#ffffff', 'opacity=".35"')}`);

const spots = range(26).map((index): readonly [number, number, number] => [24 + ((index * 97) % 272), 22 + ((index * 61) % 296), 5 + ((index * 7) % 11)]);
/** Steam, and what brushing teeth leaves. */
const smears = paint(320, 340, `${bar(2, 2, 316, 336, 16, down('#dcd6cf', '#c4bbb1'), 'opacity=".86"')}` +
  `<g ${blur(5)}>${many(range(7), (index) => stroke(`M${20 + index * 12} ${40 + index * 42}Q150 ${8 + index * 46} ${296 - index * 8} ${52 + index * 38}`, 16, '#efe9e2', 'opacity=".7"'))}</g>` +
  many(spots, ([x, y, size], index) => oval(x, y, size, size * 0.9, index % 3 ? '#ffffff' : '#9fd8d2', 'opacity=".9"') +
    (index % 4 ? '' : stroke(`M${x} ${y}v${size * 3}`, size * 0.7, '#ffffff', 'opacity=".9"'))));

const shine = paint(320, 340, many([[70, 80, 34], [236, 110, 24], [120, 230, 20], [250, 262, 32]], ([x, y, size]) => shape(star(x!, y!, size!, { tips: 4, waist: 0.24 }), '#ffffff')));

const basin = paint(560, 190, `<g ${softShadow({ y: 6, soft: 6 })}><g ${relief({ depth: 6 })}>${oval(280, 108, 268, 72, lit('#ffffff', '#f2ecf4', '#cfc6d8'))}</g></g>` +
  `${oval(280, 108, 240, 56, down('#b9dfe9', '#e7f6fa'))}${oval(280, 132, 16, 6, '#8f86a3')}` +
  `<g ${relief({ depth: 3 })}>${stroke('M280 50V18Q280 8 292 8Q304 8 304 26', 15, '#c9d3df')}${bar(252, 42, 56, 15, 7, '#dfe6ee')}</g>`);

const peg = paint(60, 40, `<g ${relief({ depth: 3 })}>${bar(6, 6, 48, 26, 13, lit('#ffffff', '#f7c65a', '#dd9a3a'))}</g>${gloss(22, 14, 7, 3)}`);

export const cabinetPictures: Pictures = {
  cabinet,
  mirror,
  smears,
  shine,
  basin,
  peg,
  rag: art('cloth', 0.8),
  worktop: tableTop(['#fff6f0', '#fbe3d8', '#f0cdbf'], '#9a5f4f'),
};
