import type { Pictures } from '../picture';
import { brass, coral, steel, teal, wood } from '../props/prop';
import { bar, many, oval, shape, stroke } from '../shapes';
import { across, down, gradient, paint, relief } from '../style';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2.5 });

const grip = (x: number, fill: string, length = 74): string =>
  `<g ${fine}><path fill-rule="evenodd" d="M${x} 2C${x + 13} 2 ${x + 13} 12 ${x + 12} 22L${x + 9} ${length}H${x - 9}L${x - 12} 22` +
  `C${x - 13} 12 ${x - 13} 2 ${x} 2ZM${x} 9A5 5 0 1 0 ${x} 19A5 5 0 1 0 ${x} 9Z" fill="${fill}"/></g>`;
const shaft = (x: number, from: number, to: number): string => `<g ${fine}>${bar(x - 4, from, 8, to - from, 3, steel)}</g>`;

const whisk = paint(66, 178,
  many([[4, 62], [14, 52], [24, 42], [33, 33]], ([left, right]) =>
    stroke(`M33 74C${left! - 4} 104 ${left! - 4} 172 33 172C${right! + 4} 172 ${right! + 4} 104 33 74`, 4, left! > 20 ? '#b9aecb' : '#a195b8')) +
    stroke('M8 128C8 150 14 166 26 170', 2, '#fff', 'opacity=".8"') + grip(33, teal));
const turner = paint(66, 178,
  shaft(33, 70, 116) + `<g ${soft}><path fill-rule="evenodd" d="M14 108H52Q58 108 60 116L64 166Q64 176 54 176H12Q2 176 2 166L6 116Q8 108 14 108Z` +
    `M19 122V160Q19 164 22 164T25 160V122Q25 118 22 118T19 122ZM30 122V160Q30 164 33 164T36 160V122Q36 118 33 118T30 122Z` +
    `M41 122V160Q41 164 44 164T47 160V122Q47 118 44 118T41 122Z" fill="${gradient(['#ffffff', '#d5cfe0', '#a99dbd'], { to: [1, 0.6] })}"/></g>` +
    grip(33, coral));
const ladle = paint(76, 178,
  shaft(38, 70, 138) + `<g ${soft}>${shape('M2 130H74C74 158 58 176 38 176S2 158 2 130Z',
    gradient(['#ffffff', '#d5cfe0', '#9a8fb0'], { to: [1, 0.7] }))}</g>${oval(38, 130, 36, 8, down('#9a8fb0', '#c9c0d8'))}` + grip(38, brass));
const woodenSpoon = paint(56, 178,
  `<g ${soft}>${shape('M23 8C23 0 33 0 33 8L35 104C48 110 54 124 54 140C54 162 42 176 28 176S2 162 2 140C2 124 8 110 21 104Z', wood)}</g>${oval(28, 142, 18, 24, down('#b9743f 0.5', '#e2a166 0.2'))}`);
const cleaver = paint(76, 178,
  `<g ${soft}><path fill-rule="evenodd" d="M18 74H62Q72 74 72 84V160Q72 176 56 176H12Q4 176 4 168V88Q4 74 18 74ZM56 92A6 6 0 1 0 56 104` +
  `A6 6 0 1 0 56 92Z" fill="${gradient(['#ffffff', '#dcd6e6', '#b3a8c6'], { to: [1, 0.8] })}"/></g>` +
  `${shape('M4 100L16 100V170L6 172Q4 172 4 168Z', '#ffffff', 'opacity=".7"')}` + grip(44, across('#8a74c8', '#6a52ac', '#4a3684'), 80));

/** A cat's head to cut on. */
const board = paint(128, 182,
  `<g ${soft}><path fill-rule="evenodd" d="M52 10Q52 2 64 2T76 10V46C84 47 90 49 96 52L112 36Q120 30 122 40L126 100V154Q126 180 100 180H28` +
  `Q2 180 2 154V100L6 40Q8 30 16 36L32 52C38 49 44 47 52 46ZM64 12A6 6 0 1 0 64 24A6 6 0 1 0 64 12Z" ` +
  `fill="${gradient(['#ffe0b0', '#f2bd82', '#d99a5e'], { to: [0.8, 1] })}"/></g>` +
  `${stroke('M18 96H58M70 128H112M22 156H74', 3, '#b9743f', 'opacity=".3"')}` +
  `${stroke('M44 104V110M84 104V110M58 118Q64 124 70 118', 5, '#a9673c', 'opacity=".65"')}`);
const rollingPin = paint(52, 214,
  `<g ${fine}>${bar(18, 2, 16, 50, 8, coral)}${bar(18, 162, 16, 50, 8, coral)}</g><g ${soft}>${bar(4, 36, 44, 142, 14, wood)}</g>`);

/** What hangs on a kitchen's wall: the grip above, the head below. */
export const hanging: Pictures = { whisk, turner, ladle, woodenSpoon, cleaver, board, rollingPin };
