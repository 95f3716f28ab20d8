import { place, type Picture, type Pictures } from '../../../../art/picture';
import { colour, down, glow, gradient, lit, paint, relief, star } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { brass, teal } from '../../../../art/props/prop';
import { pawPrint } from '../../../../art/ui';
import { hollow } from '../../../gameform/storage/thing-pictures';
import { seats } from '../seats';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2 });
const plum = gradient(['#7d659c', '#5b4574', '#3a2a50'], { to: [1, 1] });
const shell = gradient(['#fffdf8', '#f3e6e6', '#d8c6d2'], { to: [0.8, 1] });

/** Blades that stand still, in a ring of this radius. */
const rotor = (x: number, y: number, radius: number, hues: readonly [string, string]): string =>
  oval(x, y, radius, radius, down('#2f2244', '#4b3a66')) +
  many(range(7), (index) =>
    `<path d="M0 -${radius * 0.2}C${radius * 0.5} -${radius * 0.4} ${radius * 0.62} -${radius * 0.7} ${radius * 0.3} -${radius * 0.9}C-${radius * 0.1} -${radius * 0.92} ` +
    `-${radius * 0.16} -${radius * 0.6} 0 -${radius * 0.2}Z" fill="${gradient([...hues], { to: [1, 0.4] })}" transform="translate(${x} ${y}) rotate(${(index * 360) / 7})"/>`) +
  `<g ${fine}>${oval(x, y, radius * 0.28, radius * 0.28, '#fffaf0')}</g>`;

const cpu = paint(76, 76,
  `<g ${fine}>${bar(2, 2, 72, 72, 9, gradient(['#8fe0a8', '#3f9f78'], { to: [1, 1] }))}</g>${many(range(4), (index) =>
    oval(index % 2 ? 67 : 9, index > 1 ? 67 : 9, 3.5, 3.5, '#ffe27a'))}<g ${soft}>` +
    `${bar(13, 13, 50, 50, 8, gradient(['#ffffff', '#dcd6e6', '#a99dbd'], { to: [1, 1] }))}</g>${pawPrint(38, 40, '#8f86a3', 0.85)}`);

const memory = paint(40, 128,
  `<g ${fine}>${bar(2, 8, 14, 112, 3, brass)}</g>${many(range(9), (index) => bar(3, 14 + index * 12, 9, 4, 1, '#a8641e', 'opacity=".45"'))}<g ${soft}>` +
    `${shape('M12 8Q12 2 18 2H32Q38 2 38 8V52L34 58V70L38 76V120Q38 126 32 126H18Q12 126 12 120Z', gradient([colour.coralLight, colour.coral, colour.coralDark], { to: [1, 1] }))}` +
    `</g>${bar(20, 20, 9, 30, 4, '#fff3ea', 'opacity=".85"')}${bar(20, 80, 9, 30, 4, '#fff3ea', 'opacity=".85"')}`);

const graphics = paint(210, 74,
  `<g ${fine}>${bar(196, 2, 12, 70, 4, gradient(['#ffffff', '#b9aecb'], { to: [1, 0] }))}${bar(34, 62, 120, 11, 3, brass)}</g><g ${soft}>${bar(2, 4, 196, 60, 16, shell)}</g>` +
    `${rotor(50, 34, 25, ['#8fe3dc', '#2f9fa6'])}${rotor(118, 34, 25, ['#8fe3dc', '#2f9fa6'])}${stroke('M154 20H186M154 32H180M154 44H186', 5, colour.coral, 'opacity=".8"')}`);

const fan = paint(132, 132,
  `<g ${soft}>${bar(2, 2, 128, 128, 24, plum)}</g>${many([[16, 16], [116, 16], [16, 116], [116, 116]], ([x, y]) => oval(x!, y!, 5, 5, '#cfc4e2'))}${rotor(66, 66, 54, ['#ffd9a0', '#f2675c'])}`);

const disk = paint(122, 88,
  `<g ${soft}>${bar(2, 2, 118, 84, 13, gradient(['#ffffff', '#d5cfe0', '#a195b8'], { to: [1, 1] }))}</g>` +
    `<g ${fine}>${oval(48, 44, 32, 32, gradient(['#f4f1fa', '#c3b8d6'], { to: [1, 1] }))}</g>${oval(48, 44, 9, 9, '#8f86a3')}` +
    `${stroke('M100 70L58 50', 7, '#8a74c8')}${oval(100, 70, 8, 8, '#6a52ac')}${shape(star(100, 22, 11), '#ffc93a')}`);

const supply = paint(196, 98,
  `<g ${soft}>${bar(2, 2, 192, 94, 14, gradient(['#9a88d6', '#6a52ac', '#4a3684'], { to: [1, 1] }))}</g>${oval(56, 49, 37, 37, '#35265a')}` +
    `${many([30, 22, 14, 6], (radius) => `<circle cx="56" cy="49" r="${radius}" fill="none" stroke="#b9a8ee" stroke-width="3.500"/>`)}${stroke('M56 13V85M20 49H92', 3.5, '#b9a8ee')}` +
    `<g ${fine}>${bar(108, 18, 72, 62, 12, '#fff7ea')}</g>${shape('M150 24L126 54H142L136 76L164 44H147Z', lit('#ffe27a', '#f7a733'))}`);

/** Two fans on ribs, for the roof of the case. */
const radiator = (width: number): string =>
  `<g ${soft}>${bar(0, 0, width, 50, 12, shell)}</g>${many(range(Math.floor(width / 8) - 3), (index) => bar(12 + index * 8, 6, 3, 38, 1, '#b9a9bd', 'opacity=".5"'))}` +
  `${rotor(width * 0.27, 25, 21, ['#c9b8ff', '#7a62c8'])}${rotor(width * 0.73, 25, 21, ['#c9b8ff', '#7a62c8'])}`;
const pump = `<g ${soft}>${oval(0, 0, 35, 35, plum)}</g>${oval(0, 0, 25, 25, teal)}${oval(0, 0, 25, 25, glow('#ffffff 0', '#bff5ee 0.7'))}${pawPrint(0, 2, '#ffffff', 0.8)}`;
const tube = (d: string): string => `<g ${fine}>${stroke(d, 12, '#4b3a66')}</g>${stroke(d, 3, '#a592c8', 'opacity=".8"')}`;

const coolerLoose = paint(176, 118,
  tube('M22 40C-6 100 40 122 84 92M150 40C184 96 150 122 100 92') + `<g transform="translate(8 4)">${radiator(160)}</g><g transform="translate(92 82)">${pump}</g>`);
const cooler = paint(240, 166,
  tube('M176 44C214 70 200 118 150 124M206 44C254 84 224 140 150 136') + `<g transform="translate(2 2)">${radiator(236)}</g><g transform="translate(130 128)">${pump}</g>`);

const trace = 'M64 18H96V34M20 150V182H44M176 20H206V60M186 120H214V96M108 130V146M152 130V140M64 216H92';
function mainboard(): Picture {
  const [width, height] = [244, 234];
  const parts = { cpu, memory, graphics };
  const sockets = Object.entries(seats).map(([name, [x, y]]) => {
    const part = hollow(parts[name as keyof typeof parts], ['#17584f', '#0b332e']);
    return place(part, width / 2 + x - part.width / 2, height / 2 - y - part.height / 2);
  });
  return paint(width, height,
    `<g ${soft}>${bar(2, 2, 240, 230, 16, gradient(['#a2ead0', '#5cc4a6', '#38a08a'], { to: [1, 1] }))}</g>${stroke(trace, 3, '#d9fff0', 'opacity=".6"')}` +
      `${many([[14, 14], [230, 14], [14, 220], [230, 220]], ([x, y]) => oval(x!, y!, 6, 6, '#f7d98a') + oval(x!, y!, 3, 3, '#2f8f7c'))}` +
      `<g ${fine}>${bar(204, 62, 36, 30, 5, shell)}${bar(204, 98, 36, 22, 5, '#8a74c8')}${bar(92, 8, 76, 16, 5, '#6a52ac')}</g>` +
      many([[186, 44], [186, 64], [186, 84]], ([x, y]) => oval(x!, y!, 7, 7, '#fff7ea') + oval(x!, y!, 4, 4, '#c9bcd2')) + sockets.join(''));
}

/** Parts for the case. The cooler is folded until it is mounted. */
export const parts: Pictures = { mainboard: mainboard(), fan, disk, supply, cooler };
/** Parts for the mainboard, and what has no empty place of its own. */
export const small: Pictures = { cpu, memory, graphics, coolerLoose };
