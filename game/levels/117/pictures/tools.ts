import { resize, type Picture, type Pictures } from '../../../../art/picture';
import { props } from '../../../../art/props';
import { brass, coral, flat, solid, steel, tool, white } from '../../../../art/props/prop';
import { down, gloss, gradient, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { snipPictures } from '../../../gameform/care/pictures/snips';
import { makeUpTools, palette, pan, powder, smallTip, type Powder } from '../../../gameform/care/pictures/make-up';

const art = (name: string, scale: number): Picture => resize(props[name]!, scale);

const razor = tool(150, 150, { tip: [24, 24], turn: -45 },
  solid(shape('M-20 -4H20L17 62H-17Z', steel) + bar(-24, -8, 48, 12, 4, white), 3),
  flat(many([-12, -4, 4, 12], (x) => stroke(`M${x} 6V30`, 2.5, '#9aa6c4', 'opacity=".6"'))),
  solid(bar(-12, 58, 24, 18, 5, brass) + bar(-13, 72, 26, 92, 13, coral), 4),
).picture;

/** Its packet stays on the tray. */
const packet = paint(120, 92, `<g ${relief({ depth: 5 })}>${bar(4, 18, 112, 70, 18, gradient(['#bff0ea', '#6cc9c4'], { to: [1, 1] }))}</g>` +
  `${bar(22, 28, 76, 26, 13, '#ffffff', 'opacity=".85"')}${bar(34, 36, 52, 9, 4.5, '#4fa9a6', 'opacity=".5"')}` +
  many([30, 60, 90], (x) => oval(x, 70, 7, 7, '#ffffff', 'opacity=".7"')));
const tissue = paint(96, 84, `<g ${relief({ depth: 4, dark: '#6a8ab0 0.3' })}>` +
  `${shape('M12 22C30 4 58 14 84 8C94 30 82 54 88 74C60 70 36 84 10 76C16 56 2 40 12 22Z', down('#ffffff', '#e3f2f8'))}</g>` +
  stroke('M26 30C44 24 58 30 74 24M24 50C44 44 60 52 76 46', 3, '#b4cfe0', 'opacity=".7"'));

const egg = paint(96, 124, `<g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#a02c54 0.35' })}>${shape('M48 4C66 22 92 56 92 82C92 106 72 120 48 120C24 120 4 106 4 82C4 56 30 22 48 4Z',
  lit('#ffd0de', '#ff96b4', '#ea5f8c'))}</g>` + gloss(34, 58, 8, 18, { turn: 20 }) + many(range(9), (index) => oval(26 + (index * 37) % 50, 74 + (index * 23) % 36, 2, 2, '#c94f78', 'opacity=".35"')));

const roses: readonly Powder[] = [['#ffd0b8', '#ffa88c'], ['#ff9c98', '#f0606a'], ['#d86a88', '#a83a5c']];

const clapper = paint(200, 190, `<g transform="translate(4 30)"><g ${relief({ depth: 5, dark: '#140a18 0.5' })}>${bar(10, 62, 170, 92, 10, gradient(['#5c5470', '#3a3350'], { to: [1, 1] }))}</g>` +
  `${bar(24, 82, 142, 5, 2, '#ffffff', 'opacity=".6"')}${bar(24, 112, 142, 5, 2, '#ffffff', 'opacity=".35"')}${bar(92, 88, 5, 52, 2, '#ffffff', 'opacity=".35"')}` +
  `${shape('M50 96L58 104L50 112L42 104Z', '#ffd24a')}` +
  many([[0, 44], [-13, 20]], ([turn, y]) => `<g transform="rotate(${turn} 14 62)"><g ${relief({ depth: 3 })}>${bar(10, y!, 170, 20, 5, '#fffaf0')}</g>` +
    `${many(range(5), (index) => shape(`M${20 + index * 34} ${y! + 20}L${32 + index * 34} ${y}H${48 + index * 34}L${36 + index * 34} ${y! + 20}Z`, '#3a3350'))}</g>`) + `` +
      `${oval(18, 54, 6, 6, brass)}</g>`);

const tear = paint(26, 38, `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#2f78b4 0.4' })}>` +
  `${shape('M13 2C18 14 24 20 24 27A11 10 0 0 1 2 27C2 20 8 14 13 2Z', down('#e4f8ff', '#8fd4f6'))}</g>`);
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
