import type { Picture, Pictures } from '../../../../art/picture';
import { colour, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { hollow } from '../../../gameform/storage/thing-pictures';
import { boxes, SCALE, type Part } from '../bike';

const soft = relief({ depth: 5 });
const fine = relief({ depth: 2.5 });
const coral = gradient([colour.coralLight, colour.coral, '#cc464e'], { to: [0.8, 1] });
const steel = gradient(['#ffffff', '#d5cfe0', '#9a8fb0'], { to: [0.7, 1] });
const rubber = gradient(['#6a5486', '#43305f', '#2f2147'], { to: [1, 1] });
const cream = gradient(['#fffdf8', '#ffeed8', '#f0d2b4'], { to: [0.8, 1] });

const wheelAt = (x: number): string =>
  `<g ${soft}><path fill-rule="evenodd" d="M${x} 208A92 92 0 1 0 ${x} 392A92 92 0 1 0 ${x} 208ZM${x} 236A64 64 0 1 1 ${x} 364A64 64 0 1 1 ${x} 236Z" fill="${rubber}"/></g>` +
  `<g ${fine}><circle cx="${x}" cy="300" r="61" fill="none" stroke="#efe8f6" stroke-width="9"/></g>` +
  many(range(10), (index) => `<path d="M${x} 300V242" stroke="#c3b8d6" stroke-width="4.500" transform="rotate(${index * 36} ${x} 300)"/>`) +
  `<g ${fine}>${oval(x, 300, 21, 21, lit('#ffe9a0', '#f9c84a', '#d98a2b'))}</g>${oval(x, 300, 8, 8, '#a8641e')}` +
  many(range(14), (index) => `<path d="M${x - 6} 214L${x + 6} 222" stroke="#2a1c40" stroke-width="4" opacity=".5" transform="rotate(${index * 25.700} ${x} 300)"/>`);

const tubes = 'M130 300L226 178L414 126M226 178H122M414 126L340 318Q334 332 318 332H214Q200 332 190 322L130 300M262 168L214 332';
const arc = (x: number): string => `M${x - 100} 262A108 108 0 0 1 ${x + 62} 212`;
const guard = (d: string): string => `<g ${soft}>${stroke(d, 27, colour.coral)}</g>${stroke(d, 5, '#ffd3c4', 'opacity=".75" transform="translate(-2 -5)"')}`;

const engine =
  `<g ${soft}>${shape('M262 196H340L348 262H254Z', steel)}</g>${many(range(5), (index) => bar(248 + (index % 2) * 2, 204 + index * 13, 106, 7, 3.5, '#8f86a3'))}` +
  `<g ${soft}>${shape('M236 276Q236 254 258 254H344Q368 254 368 280V312Q368 342 338 342H264Q236 342 236 314Z', gradient(['#f4f1fa', '#c9bfd8', '#8f84a8'], { to: [0.8, 1] }))}</g>` +
  `<g ${fine}>${oval(304, 298, 32, 32, lit('#ffe9a0', '#f9c84a', '#d98a2b'))}</g>${pawPrint(304, 300, '#fff7ea', 1.05)}`;

const pipe = 'M338 262C364 312 340 332 300 332H196';
const exhaust = `<g ${fine}>${stroke(pipe, 20, '#b9aecb')}</g>${stroke(pipe, 5, '#ffffff', 'opacity=".75" transform="translate(-1 -4)"')}` +
  `<g ${soft}>${shape('M66 316Q60 334 66 350H208Q222 346 222 333T208 316Z', steel)}</g>${oval(67, 333, 7, 15, '#4b3a66')}${bar(104, 318, 10, 31, 4, colour.gold)}` +
    `${bar(180, 318, 10, 31, 4, colour.gold)}`;

const tankShape = 'M264 192C260 150 288 118 340 116C384 114 420 122 430 140C434 158 410 176 384 190Q330 200 264 192Z';
const lamp = (x: number, y: number): string =>
  `<g ${fine}>${oval(x, y, 27, 27, steel)}</g>${oval(x, y, 19, 19, lit('#fff6c4', '#ffd45a', '#f09a2a'))}${gloss(x - 6, y - 8, 6, 3.500)}` +
    `${stroke(`M${x - 14} ${y + 6}H${x + 14}`, 2.5, '#fff', 'opacity=".55"')}`;

const bars = 'M424 116C420 92 410 78 374 80';
const drawn: Record<Part, string> = {
  rearWheel: wheelAt(130),
  frontWheel: wheelAt(490),
  frame: `<g ${soft}>${stroke(tubes, 17, '#3aa9ae')}</g>${stroke(tubes, 4, '#bff0ea', 'opacity=".7" transform="translate(-2 -4)"')}<g ${fine}>${oval(130, 300, 13, 13, steel)}` +
    `${bar(402, 98, 30, 46, 10, '#2f8f9a')}</g>`,
  fork: `<g ${fine}>${stroke('M424 100L490 300', 20, '#cfc4dc')}</g>${stroke('M426 108L486 292', 5, '#ffffff', 'opacity=".8" transform="translate(-3 0)"')}` +
    `<g ${soft}>${stroke('M430 118L456 198', 28, colour.coral)}</g>${many(range(5), (index) => stroke(`M${420 + index * 5.5} ${134 + index * 15}l26 -9`, 4, '#a8323c', 'opacity=".45"'))}` +
    `<g ${fine}>${oval(490, 300, 16, 16, steel)}</g>`,
  engine,
  fender: guard(arc(130)),
  mudguard: guard('M398 256A108 108 0 0 1 592 258'),
  seat:
    `<g ${soft}>${shape(
      'M108 160C106 138 130 134 158 142C196 150 240 152 290 138Q298 168 286 184Q240 196 190 192C150 190 112 186 108 160Z',
      gradient(['#c98a5c', '#8f5434', '#6a3a22'], { to: [0.5, 1] }))}</g>` +
    `${stroke('M118 170C160 184 230 186 280 176', 3, '#f3c79c', 'opacity=".8" stroke-dasharray="9 7"')}` +
    `${many([150, 190, 230], (x) => stroke(`M${x} 148Q${x + 6} 166 ${x} 186`, 3, '#5a2e18', 'opacity=".35"'))}`,
  sideCover: `<g ${soft}>${shape('M200 206Q196 198 206 198H268Q280 198 276 210L252 266Q246 278 232 276Q216 272 212 258Z', cream)}</g>${pawPrint(238, 230, colour.coral, 1.25)}`,
  tank: `<g ${soft}>${shape(tankShape, coral)}</g>` +
    inside(tankShape, `${shape('M250 178C300 150 380 178 436 132V150C390 196 310 168 250 200Z', '#fff3e4')}`) + gloss(318, 132, 28, 7, { turn: -8 }),
  exhaust,
  windscreen:
    `<g ${fine}>${shape('M440 126C436 92 450 54 486 34C494 30 500 36 498 44C492 78 500 104 508 124Q476 134 440 126Z',
      gradient(['#e9fbff 0.9', '#8fd4ec 0.65', '#c9f0fb 0.85'], { to: [1, 1] }))}</g>${stroke('M456 110C456 84 466 64 482 52', 6, '#fff', 'opacity=".85"')}`,
  handlebar: `<g ${fine}>${stroke(bars, 13, '#cfc4dc')}</g><g ${soft}>${bar(364, 70, 40, 21, 10, '#4b3a66')}</g><g ${fine}>${stroke('M414 84L432 60', 7, '#b9aecb')}` +
    `${oval(442, 54, 21, 16, '#4b3a66')}</g>` +
    `${oval(442, 54, 15, 10.500, gradient(['#e9fbff', '#9fd6ec'], { to: [1, 1] }))}`,
  dashboard: `<g ${soft}>${oval(436, 120, 29, 29, rubber)}</g>${oval(436, 120, 21, 21, cream)}${stroke('M424 112A15 15 0 0 1 448 112', 4, colour.coral)}${oval(436, 119, 5, 5, '#3a2a50')}` +
    `${bar(433.500, 119, 5, 12, 2, '#3a2a50')}`,
  headlight: lamp(478, 150),
  rearLight: lamp(34, 246),
};

function cut(part: Part): Picture {
  const [left, top, width, height] = boxes[part];
  return paint(width * SCALE, height * SCALE, `<g transform="scale(${SCALE}) translate(${-left} ${-top})">${drawn[part]}</g>`);
}

const whole = paint(620 * SCALE, 420 * SCALE, `<g transform="scale(${SCALE})">${Object.values(drawn).join('')}</g>`);

const { frame, rearWheel, headlight, ...rest } = Object.fromEntries(Object.keys(boxes).map((part) => [part, cut(part as Part)])) as Record<Part, Picture>;
const { frontWheel: _front, rearLight: _rear, ...once } = rest;
/** Wheels are alike, and so are lamps. */
export const parts: Pictures = { ...once, wheel: rearWheel, lamp: headlight };

/** Its keyhole is that of the dashboard. */
const cap = paint(60, 56,
  `<g ${fine}>${bar(8, 36, 44, 16, 7, gradient(['#ffe9a0', '#f9c84a', '#d98a2b'], { to: [1, 0.4] }))}${oval(30, 22, 21, 21, lit('#ffe9a0', '#f9c84a', '#d98a2b'))}</g>` +
  `${oval(30, 22, 14, 14, cream)}${oval(30, 18, 5, 5, '#3a2a50')}${bar(27.500, 18, 5, 12, 2, '#3a2a50')}`);
/** The outline of what is to be built, with what stands there already. */
export const stand: Pictures = {
  frame,
  cap,
  outline: { ...hollow(whole, ['#9a7a5c', '#6a4428']), density: 1.2 },
  groundShade: paint(560, 40, oval(280, 20, 270, 16, '#7a3b1e', 'opacity=".2"'), 1),
};

const key = paint(64, 104,
  `<g ${fine}><path fill-rule="evenodd" d="M32 4A26 26 0 1 0 32 56A26 26 0 1 0 32 4ZM32 14A9 9 0 1 1 32 32A9 9 0 1 1 32 14Z" fill="${coral}"/>` +
  `${shape('M25 52H39V98L32 103L25 96V88H18V78H25V72H20V64H25Z', steel)}</g>${gloss(18, 20, 4, 8, { turn: 20 })}`);
const keyIn = paint(44, 44, `<g ${fine}>${bar(14, 4, 16, 36, 8, coral)}</g>${oval(22, 12, 4, 4, '#fff3ea')}`);

/** It leaves room for ears. */
const shellPath = 'M14 92C8 62 14 40 28 28L34 6Q38 0 44 6L56 18Q72 13 88 18L100 6Q106 0 110 6L116 28C130 40 136 62 130 92Q126 100 116 98L108 74Q72 62 36 74L28 98Q18 100 14 92Z';
const helmet = paint(144, 104,
  `<g ${soft}>${shape(shellPath, coral)}</g>${inside(shellPath, `${bar(62, 0, 20, 74, 0, '#fff3e4')}`)}<g ${fine}>` +
    `${shape('M30 62Q72 42 114 62L110 78Q72 64 34 78Z', gradient(['#5b4574', '#3a2a50']))}</g>` +
  `${shape('M42 62Q60 54 78 55L74 63Q58 62 44 68Z', '#9fd6ec', 'opacity=".8"')}${gloss(40, 38, 6, 12, { turn: 34 })}`);
const can = paint(132, 140,
  `<g ${fine}>${shape('M42 30L8 12Q0 10 4 4Q8 -1 15 3L54 18Z', steel)}</g><g ${soft}>` +
  `<path fill-rule="evenodd" d="M44 18H112Q126 18 126 32V122Q126 136 112 136H36Q22 136 22 122V40ZM70 30Q64 30 64 36T70 42H104Q110 42 110 36T104 30Z" fill="` +
    `${gradient(['#9be8dc', '#3fb3b5', '#23808c'], { to: [0.8, 1] })}"/></g>` +
  `<g ${fine}>${oval(74, 88, 27, 27, '#fff7ea')}</g>${shape('M74 68C82 80 90 88 90 96A16 15 0 0 1 58 96C58 88 66 80 74 68Z', lit('#ffe27a', '#f7a733', '#e8822a'))}`);
const fuel = paint(30, 12, oval(15, 6, 14, 5, '#f7a733'));

export const extras: Pictures = { key, keyIn, helmet, can, fuel, glowing: paint(260, 160, shape('M0 80L250 4Q260 80 250 156Z', gradient(['#fff3a8 0.85', '#fff3a8 0'], { to: [1, 0] })), 1) };
