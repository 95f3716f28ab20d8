import { dyed, resize, type Pictures } from '../../../../art/picture';
import { gradient, lit } from '../../../../art/style';
import { art } from '../../../../art/props';
import { coral, flat, plum, solid, steel, teal, tool, wood } from '../../../../art/props/prop';
import { bar, many, oval, range, shape } from '../../../../art/shapes';

/** It carries its soap along. */
const foamGun = tool(210, 216, { tip: [14, 14], turn: -45 },
  solid(bar(-58, 96, 62, 84, 20, gradient(['#ffe0ec', '#ff9cc0', '#e8689a'], { to: [1, 1] })) + bar(-40, 84, 26, 20, 6, plum), 4),
  flat(`<circle cx="-28" cy="136" r="11" fill="#ffffff" opacity=".75"/><circle cx="-40" cy="156" r="6" fill="#ffffff" opacity=".75"/>`),
  solid(bar(-8, 20, 16, 80, 5, steel) + shape('M-18 0H18L12 34H-12Z', coral), 3),
  solid(bar(-12, 160, 24, 74, 11, plum), 4),
  solid(bar(-20, 84, 46, 92, 18, teal), 6),
).picture;

/** A thick soft head on a long stick. */
const mop = tool(226, 226, { tip: [58, 58], turn: -45 },
  solid(bar(-9, 24, 18, 190, 9, wood), 4),
  solid(bar(-22, 30, 44, 34, 12, plum), 4),
  solid(many(range(15), (index) => oval(-56 + (index % 5) * 28, -18 + Math.floor(index / 5) * 21 + (index % 2) * 5, 20, 18, lit('#d9fbff', '#7fd3ee', '#3f9fd0'))), 3),
).picture;

/** The same cloth does other seats and other cars. */
const rag = dyed(art('cloth', 0.76), 175);

export const toolPictures: Pictures = {
  高压水枪: art('washerGun', 0.56),
  泡沫枪: resize(foamGun, 0.6),
  抹布擦: { ...art('cloth', 0.76), density: 1.5 },
  拖把: resize(mop, 0.62),
  花洒: art('shower', 0.58),
  刷子: art('scrubbingBrush', 0.72),
  抹布: { ...rag, density: 1.5 },
  吸尘器: art('vacuumNozzle', 0.58),
};
