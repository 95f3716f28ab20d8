import { dyed, resize, silhouette, type Pictures } from '../../../../art/picture';
import { blob, colour, down, gradient, paint, relief, softShadow } from '../../../../art/style';
import { art } from '../../../../art/props';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { solid, teal, tool } from '../../../../art/props/prop';

/** Its rubber lip to the left: in the hand it points up. */
const squeegee = tool(176, 170, { tip: [14, 85], turn: -90 },
  solid(bar(-13, 40, 26, 116, 13, teal), 4),
  solid(bar(-76, 12, 152, 32, 12, gradient(['#ffe27a', '#f7b733'])), 4),
  solid(bar(-80, 0, 160, 15, 5, '#4b3a60'), 2),
).picture;

/** An open bin with a cat's face. */
const ears = shape('M22 46L30 8L62 34Z', '#3aa9ae') + shape('M138 46L130 8L98 34Z', '#3aa9ae') + shape('M32 36L35 20L49 32Z', '#ffb3ab') + shape('M128 36L125 20L111 32Z', '#ffb3ab');
const can = paint(160, 196,
  `<g ${softShadow({ y: 6, soft: 5 })}><g ${relief({ depth: 4 })}>${ears}</g><g ${relief({ depth: 6, dark: '#0d5a63 0.4' })}>` +
  `${shape('M16 52H144L132 172Q130 186 116 186H44Q30 186 28 172Z', gradient(['#8fe6de', '#4fbcc0', '#2f98a2'], { to: [1, 0.4] }))}</g>` +
  `${oval(80, 52, 66, 20, '#e9fffb')}${oval(80, 54, 57, 15, down('#1b5660', '#2f7f88'))}</g>` +
    many([52, 108], (x) => oval(x, 106, 9, 11, '#3a2a50') + oval(x - 3, 102, 3, 3.5, '#ffffff')) +
    shape(blob([[73, 122], [80, 119], [87, 122], [80, 130]]), colour.coral) +
    stroke('M80 130Q80 140 70 140M80 130Q80 140 90 140M36 122L18 118M36 132L20 136M124 122L142 118M124 132L140 136', 4, '#1f6f7c', 'opacity=".7"'), 1.5);

export const toolPictures: Pictures = {
  垃圾桶: can,
  binPlace: { ...silhouette(can, '#7a4a2a', 0.4), density: 0.7 },
  铲子: art('scraper', 0.72),
  清洁剂: art('sprayBottle', 0.6),
  海绵擦: art('sponge', 0.7),
  水管: art('washerGun', 0.56),
  除菌剂: dyed(art('sprayBottle', 0.6), 95),
  刷子: art('smallBrush', 0.68),
  毛巾: { ...art('cloth', 0.8), density: 1.5 },
  清洁刷: art('scrubbingBrush', 0.72),
  刮水器: resize(squeegee, 0.66),
};
