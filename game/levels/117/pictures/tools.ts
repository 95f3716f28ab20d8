import { resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { brass, coral, flat, solid, tool, white } from '../../../../art/props/prop';
import { gradient, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { snipPictures } from '../../../gameform/care/pictures/snips';
import { egg, makeUpTools, packet, palette, pan, powder, smallTip, tear, tissue, type Powder } from '../../../gameform/care/pictures/make-up';

const razor = tool(150, 150, { tip: [24, 24], turn: -45 },
  solid(bar(-9, 18, 18, 44, 6, brass) + bar(-13, 52, 26, 112, 13, coral), 4),
  solid(bar(-38, -12, 76, 38, 9, white), 3),
  flat(many([-3, 6, 15], (y) => stroke(`M-28 ${y}H28`, 4.5, '#8f9dbd'))),
).picture;

const roses: readonly Powder[] = [['#ffd0b8', '#ffa88c'], ['#ff9c98', '#f0606a'], ['#d86a88', '#a83a5c']];

const clapper = paint(200, 190, `<g transform="translate(4 30)"><g ${relief({ depth: 5, dark: '#140a18 0.5' })}>${bar(10, 62, 170, 92, 10, gradient(['#5c5470', '#3a3350'], { to: [1, 1] }))}</g>` +
  `${bar(24, 82, 142, 5, 2, '#ffffff', 'opacity=".6"')}${bar(24, 112, 142, 5, 2, '#ffffff', 'opacity=".35"')}${bar(92, 88, 5, 52, 2, '#ffffff', 'opacity=".35"')}` +
  `${shape('M50 96L58 104L50 112L42 104Z', '#ffd24a')}` +
  many([[0, 44], [-13, 20]], ([turn, y]) => `<g transform="rotate(${turn} 14 62)"><g ${relief({ depth: 3 })}>${bar(10, y!, 170, 20, 5, '#fffaf0')}</g>` +
    `${many(range(5), (index) => shape(`M${20 + index * 34} ${y! + 20}L${32 + index * 34} ${y}H${48 + index * 34}L${36 + index * 34} ${y! + 20}Z`, '#3a3350'))}</g>`) + `` +
      `${oval(18, 54, 6, 6, brass)}</g>`);

const petal = paint(30, 22, `<g ${relief({ depth: 2, dark: '#c2507a 0.3' })}>${shape('M2 12C8 0 24 0 28 8C24 20 10 24 2 12Z', gradient(['#fff0f2', '#ffb1c0'], { to: [1, 1] }))}</g>`);

export const toolPictures: Pictures = {
  ...snipPictures('#b3acb8'),
  razor: resize(razor, 0.78),
  comb: art('comb', 0.62),
  packet: resize(packet, 0.88),
  tissue: resize(tissue, 0.88),
  egg: resize(egg, 0.86),
  browPencil: art('eyebrowPencil', 0.72),
  shadowBrush: art('brushSmall', 0.74),
  lipstick: art('lipstick', 0.68),
  earring: art('earring', 0.7),
  lensCase: resize(makeUpTools['lensCase']!, 0.66),
  palette,
  ...Object.fromEntries(roses.flatMap((hues, index) => [[`pan${index + 1}`, pan(76, hues)], [`tip${index + 1}`, powder(40, smallTip, hues)]])),
  clapper,
  tear,
  petal,
};
