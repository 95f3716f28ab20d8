import { mud } from '../../../../art/mud';
import { emoji, place, type Pictures } from '../../../../art/picture';
import { blob, down, gloss, paint, relief } from '../../../../art/style';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { art } from '../../../../art/props';
import { solid, steel, tool, wood } from '../../../../art/props/prop';

const trowel = tool(170, 170, { tip: [26, 26], turn: -45 },
  solid(bar(-9, 108, 18, 76, 9, wood), 4),
  solid(bar(-5, 78, 10, 38, 4, steel), 3),
  solid(shape('M0 0C20 18 30 44 26 78Q0 92 -26 78C-30 44 -20 18 0 0Z', steel), 4)).picture;

/** It colours what it is sprayed at. */
const can = tool(110, 190, { tip: [16, 30] },
  solid(bar(20, 10, 56, 144, 16, down('#ff8da6', '#c963cf', '#7a6be0')), 5),
  solid(bar(26, -8, 44, 22, 8, '#fff7ea'), 3),
  solid(bar(4, -4, 26, 12, 5, '#f2675c'), 2),
  solid(shape('M48 62C62 84 66 94 66 102A18 18 0 0 1 30 102C30 94 34 84 48 62Z', '#fff7ea'), 2)).picture;

const ribs = [[88, 102, 12], [102, 96, 13], [116, 87, 10]] as const;
/** Torn, and full: nobody would put anything into that one. */
const binBag = paint(160, 150, place(art('rubbishBag', 0.74), 12, 4) +
  shape('M42 94L56 86L66 92L80 80L92 92L108 96L98 110L102 124L82 118L68 128L60 112Z', '#2b2040') +
  `<g ${relief({ depth: 3, dark: '#5a3a2a 0.5' })}>${stroke('M70 106Q100 100 132 76', 6, '#fff7ea')}` +
  `${many(ribs, ([x, y, half]) => stroke(`M${x - half * 0.5} ${y - half}L${x + half * 0.5} ${y + half}`, 5.5, '#fff7ea'))}` +
  `${shape('M126 82C128 66 136 58 146 54C146 64 146 68 144 74C150 74 154 76 158 82C148 90 138 90 126 82Z', '#fff7ea')}</g>`, 1.3);

export const mudPictures: Pictures = {
  ...mud,
  towel: paint(760, 130, `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#2a6a70 0.3' })}>${shape('M60 24H700L750 104Q380 128 10 104Z', down('#a5e3dc', '#6cc4c0'))}</g>` +
    `${shape('M46 46H714L722 60H38Z', '#fff7ea', 'opacity=".8"')}${shape('M28 78H732L738 88H22Z', '#fff7ea', 'opacity=".8"')}`, 0.8),
  binBag,
  gum: paint(120, 90, `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#b03a6a 0.35' })}>` +
    `${shape(blob([[12, 56], [30, 28], [58, 34], [76, 12], [104, 30], [108, 60], [80, 64], [60, 82], [36, 70]]), '#ff8fbe')}</g>` +
    gloss(48, 42, 12, 5, { opacity: 0.8 }), 1.2),
  leaf1: emoji('maple-leaf', 100),
  leaf2: emoji('fallen-leaf', 96),
  /** On the bristles. */
  dab: paint(60, 44, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#6a8ad0 0.3' })}>` +
    `${many([[16, 26, 13], [32, 17, 15], [46, 27, 12], [30, 30, 12]], ([x, y, r]) => oval(x!, y!, r!, r!, '#ffffff'))}</g>`),
  铲子: trowel,
  染剂: can,
};
