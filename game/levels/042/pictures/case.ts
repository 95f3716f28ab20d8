import { resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { flat, rod, solid, steel, tool } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, gloss, gradient, lit, paint, relief, softShadow } from '../../../../art/style';
import { withShadows } from '../../../gameform/storage/thing-pictures';

/** The open case: a red shell, and foam with a hollow for everything. */
const toolCase = paint(1000, 480,
  `<g ${softShadow({ y: 9, soft: 9 })}><g ${relief({ depth: 9 })}>${bar(10, 6, 980, 456, 44, gradient(['#ff9d7e', '#f2675c', '#d24a4c'], { to: [0.4, 1] }))}</g></g>` +
    `${bar(36, 92, 928, 344, 26, '#a83a44', 'opacity=".55"')}${bar(42, 98, 916, 332, 22, down('#6f7f96', '#8494aa'))}` +
    `${many(range(60), (index) => oval(62 + ((index * 151) % 880), 112 + ((index * 67) % 304), 2.4, 2.4, '#5c6b81', 'opacity=".6"'))}` +
    `${bar(52, 262, 896, 6, 3, '#5c6b81', 'opacity=".5"')}${many([110, 836], (x) => bar(x, 440, 54, 26, 8, down('#fff3c4', '#f7b733')))}` + gloss(120, 24, 80, 7, { turn: 0 }));

/** The same from outside. */
const caseLid = paint(1000, 480,
  `<g ${softShadow({ y: 9, soft: 9 })}><g ${relief({ depth: 9 })}>${bar(10, 6, 980, 456, 44, gradient(['#ffb096', '#f4705f', '#d24a4c'], { to: [0.4, 1] }))}</g></g>` +
    `${bar(52, 48, 896, 372, 30, '#b83c42', 'opacity=".22"')}<g ${relief({ depth: 5 })}>${bar(60, 52, 880, 360, 28, gradient(['#ff9d7e', '#f2675c'], { to: [0.4, 1] }))}</g>` +
    `<g transform="translate(500 250) scale(4.6)" >${oval(0, 5, 12, 10, '#fff7ea')}${many([[-15, -6], [-5.500, -13], [5.500, -13], [15, -6]], ([x, y]) => oval(x!, y!, 4.8, 5.6, '#fff7ea'))}</g>` +
    `${many([110, 836], (x) => `<g ${relief({ depth: 3 })}>${bar(x, 418, 54, 46, 9, down('#fff3c4', '#f7b733'))}</g>`)}${gloss(130, 78, 90, 8, { turn: 0 })}`);

const plate = paint(470, 76, `<g ${relief({ depth: 4 })}>${bar(4, 4, 462, 66, 16, gradient(['#ffffff', '#e6dfef', '#c3b8d2'], { to: [0.3, 1] }))}</g>` +
  `${bar(187, 14, 96, 46, 14, '#fff7ea')}<g transform="translate(235 38)">${oval(0, 4, 11, 9, '#f2675c')}` +
    `${many([[-13, -6], [-5, -12], [5, -12], [13, -6]], ([x, y]) => oval(x!, y!, 4.4, 5, '#f2675c'))}</g>`);
const hole = paint(40, 40, oval(20, 20, 15, 15, '#4a4258') + `<circle cx="20" cy="20" r="17" fill="none" stroke="#ffd35e" stroke-width="4"/>`);

/** Straight or round: their empty places tell them apart. */
const handles = {
  straight: 'M-16 74H16Q24 84 22 100L20 150Q18 166 0 166Q-18 166 -20 150L-22 100Q-24 84 -16 74Z',
  round: 'M-9 74H9V94Q27 102 27 133Q27 166 0 166Q-27 166 -27 133Q-27 102 -9 94Z',
};
/** As long as the lower half of the case is high. */
const driver = (form: keyof typeof handles, handle: string) => resize(tool(56, 176, { tip: [28, 8] },
  solid(bar(-6, 0, 12, 78, 4, steel), 2),
  solid(shape(handles[form], handle), 4),
  flat(many([-8, 4], (x) => stroke(`M${x} 106V146`, 5, '#ffffff', 'opacity=".35"'))),
).picture, 0.86);

const bit = (hue: string, tipShape: string) => paint(34, 118, `<g ${relief({ depth: 3 })}>${shape(tipShape, steel)}${bar(6, 44, 22, 66, 6, hue)}</g>` +
  `${bar(10, 56, 5, 40, 2.5, '#ffffff', 'opacity=".5"')}`);
const socket = (size: number, hue: string) => paint(70, 70, `<g ${relief({ depth: 4 })}>${oval(35, 35, size, size, lit('#ffffff', '#cfc7dd', '#8f86a3'))}</g>` +
  `<circle cx="35" cy="35" r="${size * 0.78}" fill="none" stroke="${hue}" stroke-width="5"/>${shape(hexagon(size * 0.5), '#4a4258')}`);
function hexagon(radius: number): string {
  return `M${range(6).map((index) => `${(35 + Math.cos((index * Math.PI) / 3) * radius).toFixed(1)} ${(35 + Math.sin((index * Math.PI) / 3) * radius).toFixed(1)}`).join('L')}Z`;
}

const socketBox = paint(230, 140, `<g ${relief({ depth: 6 })}>${bar(6, 6, 218, 126, 22, gradient(['#8fe6de', '#3fb3b5', '#1f8590'], { to: [0.5, 1] }))}</g>${bar(92, 96, 46, 24, 8, '#ffd35e')}` +
  `${bar(24, 24, 182, 60, 14, '#fff7ea')}${many(range(4), (index) => `<circle cx="${54 + index * 41}" cy="54" r="${11 + index * 1.6}" fill="none" stroke="#3fb3b5" stroke-width="6"/>`)}`);

const screw = paint(48, 96, `<g ${relief({ depth: 3 })}>${shape('M24 92L14 74V34H34V74Z', rod('#ffffff', '#d5cfe0', '#8f86a3'))}` +
  `${shape('M4 30C4 8 44 8 44 30Q44 38 36 38H12Q4 38 4 30Z', rod('#fff3b0', '#f9c84a', '#d98a2b'))}</g>` +
  many(range(5), (index) => stroke(`M12 ${46 + index * 8}L36 ${40 + index * 8}`, 3.4, '#7a7092', 'opacity=".7"')));
const screwTop = paint(40, 40, `<g ${relief({ depth: 3 })}>${oval(20, 20, 17, 17, lit('#fff3b0', '#f9c84a', '#d98a2b'))}</g>${bar(6, 17, 28, 6, 3, '#8a5a1c')}`);

export const casePictures: Pictures = { toolCase, caseLid, plate, hole, ...withShadows({ screwTop }) };
export const thingPictures: Pictures = {
  hammer: art('hammer', 0.76),
  wrench: art('wrench', 0.82),
  pliers: art('pliers', 0.82),
  tape: art('tape', 0.86),
  socketBox,
  driverRed: driver('straight', rod('#ffb59c', '#f2675c', '#c23f4a')),
  driverBlue: driver('round', rod('#bfe9ff', '#5bb8f2', '#2b7fcb')),
  bit1: bit('#f2675c', 'M11 46V18L17 6L23 18V46Z'),
  bit2: bit('#f7b733', 'M11 46V6H23V46Z'),
  bit3: bit('#5fae5a', 'M9 46V22Q9 8 17 8Q25 8 25 22V46Z'),
  socket1: socket(22, '#f2675c'),
  socket2: socket(27, '#f7b733'),
  socket3: socket(32, '#3fb3b5'),
  screw,
};
