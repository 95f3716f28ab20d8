import type { Pictures } from '../../../../art/picture';
import { blur, colour, down, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { bench, plan, seat, seats } from '../sizes';
import { coral, cream, steel } from './car';

const soft = relief({ depth: 7, dark: '#7a1e2e 0.4' });
const fine = relief({ depth: 3 });
const teal = gradient(['#a5ebe2', '#4fc0c0', '#2b8e9a'], { to: [0.6, 1] });

/** Its outline is the same from above and from below. */
export const outline =
  'M12 250C12 150 18 88 76 54C140 28 220 28 300 28H600C690 28 750 34 782 72C798 110 798 180 798 250C798 320 798 390 782 428C750 466 690 472 600 472H300C220 472 140 472 76 446C18 412 12 350 12 250Z';
const opening = 'M252 44H652Q706 44 706 98V402Q706 456 652 456H252Q198 456 198 402V98Q198 44 252 44Z';

const axlesBelow = [168, 640];
const tyres = many(axlesBelow, (x) => `M${x - 62} 24H${x + 62}V50H${x - 62}ZM${x - 62} 450H${x + 62}V476H${x - 62}Z`);
export const outlineBelow = `${outline}${tyres}`;

const mirrors = `<g ${fine}>${bar(206, 4, 46, 30, 13, coral)}${bar(206, 466, 46, 30, 13, coral)}</g>`;

// ---- seats, headed to the left like the car

const padded = (width: number, height: number, heads: readonly number[]): string =>
  `<g ${relief({ depth: 6, dark: '#0d4a56 0.42' })}>${bar(2, 4, width - 34, height - 8, 30, teal)}</g>` +
  `<g ${relief({ depth: 5, dark: '#0d4a56 0.45' })}>${bar(width - 58, 0, 44, height, 20, teal)}</g>` +
  many(heads, (y) => `<g ${fine}>${bar(width - 30, y - 32, 30, 64, 14, cream)}</g>`);
const piping = (y: number, height: number): string =>
  `<rect x="20" y="${y + 20}" width="66" height="${height - 40}" rx="20" fill="#e9fffb" opacity=".28"/>` +
  `<rect x="20" y="${y + 20}" width="66" height="${height - 40}" rx="20" fill="none" stroke="#fff6ea" stroke-width="4" opacity=".9"/>`;

const [width, height] = seat;
const chair = padded(width, height, [height / 2]) + piping(0, height) + pawPrint(53, height / 2 + 2, '#fff6ea', 1);
const sofa = padded(bench[0], bench[1], [94, bench[1] - 94]) + piping(0, bench[1] / 2) + piping(bench[1] / 2, bench[1] / 2);
/** In one colour. */
export const seatShape = ([w, h]: readonly [number, number], hue: string): string =>
  bar(2, 2, w - 18, h - 4, 26, hue) + many(h > 200 ? [94, h - 94] : [h / 2], (y) => bar(w - 40, y - 32, 40, 64, 14, hue));

/** Moves a drawing of a seat to where it stands. */
export const onSeats = (draw: (size: readonly [number, number]) => string): string =>
  many(seats, ({ shows, at: [x, y] }) => {
    const size = shows === 'seat' ? seat : bench;
    return `<g transform="translate(${x - size[0] / 2} ${y - size[1] / 2})">${draw(size)}</g>`;
  });

const dashboard =
  `<g ${fine}>${shape('M190 40H246Q268 140 262 250T246 460H190Z', gradient(['#8a73a4', '#5f4b78'], { to: [1, 0.3] }))}</g>` +
  many([316, 392], (y) => oval(238, y, 13, 19, '#2f2147') + oval(238, y, 9, 14, '#e9fbff') + stroke(`M238 ${y}L243 ${y - 9}`, 3, colour.coral)) +
  bar(206, 100, 50, 92, 14, '#3a2a50') + bar(210, 106, 42, 82, 10, down('#4f3d68', '#6b5584'));

/** The roof is off: whoever cleans a car wants to get everywhere. */
const open = paint(...plan,
  `${mirrors}<g ${soft}>${shape(outline, coral)}</g>` +
  inside(outline, bar(0, 232, 200, 14, 0, '#fff3e4') + bar(0, 254, 200, 14, 0, '#fff3e4') + bar(706, 232, 120, 14, 0, '#fff3e4') + bar(706, 254, 120, 14, 0, '#fff3e4')) +
  stroke('M148 70C122 130 122 370 148 430M738 62C752 130 752 370 738 438', 4, '#a8323f', 'opacity=".45"') +
  stroke('M360 31V44M560 31V44M360 469V456M560 469V456', 4, '#a8323f', 'opacity=".6"') +
  many([92, 408], (y) => `<g ${fine}>${oval(52, y, 17, 27, lit('#fffbe0', '#ffe07a', '#f7b440'))}</g>`) + many([100, 400], (y) => bar(780, y - 24, 10, 48, 5, '#b3263a')) +
  `<g ${fine}>${shape('M196 66C166 130 166 370 196 434H212V66Z', gradient(['#e9fbff', '#a9dcf0', '#dff6ff'], { to: [0.3, 1] }))}</g>` +
  inside(opening,
    `<rect x="190" y="40" width="520" height="420" fill="${gradient(['#f0d7c2', '#ddb99f'], { to: [1, 1] })}"/>` +
    `<path d="${range(13).map((index) => `M${270 + index * 34} 44V456`).join('')}" stroke="#c99f86" stroke-width="3" opacity=".35"/>` +
    `<g opacity=".5">${onSeats((size) => seatShape(size, '#8a6250'))}</g>` + onSeats(([w, h]) => many([h * 0.24, h * 0.76], (y) => bar(20, y - 5, w - 50, 10, 5, steel))) +
    dashboard + `<g ${fine}>${bar(282, 226, 62, 48, 20, '#6b5584')}${oval(304, 250, 13, 13, lit('#ffc5b0', colour.coral, '#c23f4a'))}</g>` +
    `<path d="${opening}" fill="none" stroke="#5a2434" stroke-width="22" opacity=".3" ${blur(7)}/>`) +
  `<path d="${opening}" fill="none" stroke="#ffd3c4" stroke-width="4" opacity=".8"/>` +
  gloss(92, 130, 12, 50, { turn: 14, opacity: 0.5 }) + gloss(480, 36, 130, 4, { turn: 0, opacity: 0.7 }), 1.6);

/** It wants to be pressed. */
const horn = paint(116, 116,
  `<g ${fine}><path fill-rule="evenodd" d="M58 3A55 55 0 1 0 58 113A55 55 0 1 0 58 3ZM58 18A40 40 0 1 1 58 98A40 40 0 1 1 58 18Z" fill="${gradient(['#7a6494', '#43305f'], { to: [1, 1] })}"/>` +
  `${stroke('M22 58H94M58 58V94', 13, '#5b4574')}</g><g ${relief({ depth: 4 })}>${oval(58, 58, 25, 25, lit('#fff6c2', '#ffdc6a', '#f7a93a'))}</g>${pawPrint(58, 60, '#b4562a', 0.95)}`);

// ---- from below

const tyre = (x: number, y: number): string =>
  `<g ${relief({ depth: 4 })}>${bar(x - 64, y - 27, 128, 54, 15, gradient(['#6a5486', '#3a2a50']))}</g>` +
  many(range(9), (index) => stroke(`M${x - 54 + index * 13.500} ${y - 19}l-5 19l5 19`, 4, '#2a1c40', 'opacity=".55"'));
const spring = (x: number, y: number): string => `<g ${fine}>${many(range(5), (index) => bar(x - 19, y - 26 + index * 11, 38, 8, 4, coral))}</g>`;
const gold = gradient(['#fff0a8', '#f9c84a', '#d98a2b']);

const underside = paint(...plan,
  `<g ${soft}>${shape(outline, coral)}</g>` +
  `<g ${relief({ depth: 6, dark: '#4b3a60 0.4' })}>` +
    `${shape('M60 250C60 150 70 96 120 80H700C744 90 752 150 752 250S744 410 700 420H120C70 404 60 350 60 250Z', gradient(['#f3effa', '#d5cbe4', '#b4a7cb'], { to: [0.6, 1] }))}</g>` +
  many([[300, 116, 240], [300, 148, 240], [300, 396, 150], [90, 130, 50], [90, 370, 50]], ([x, y, w]) => bar(x!, y! - 5, w!, 10, 5, '#a99bc2', 'opacity=".6"')) +
  many(axlesBelow, (x) => `<g ${fine}>${bar(x - 11, 60, 22, 380, 8, steel)}</g>`) +
  many(axlesBelow, (x) => tyre(x, 48) + tyre(x, 452) + spring(x, 112) + spring(x, 388)) +
  `<g ${fine}>${stroke('M210 322H360C392 322 396 352 430 352H700C740 352 750 366 806 366', 21, '#c9bfd8')}</g>${stroke('M210 318H360C394 318 398 347 430 347H700', 5, '#ffffff', 'opacity=".85"')}` +
  `<g ${relief({ depth: 6 })}>${bar(440, 322, 140, 62, 28, steel)}</g>${many([468, 544], (x) => bar(x, 325, 9, 56, 4, colour.gold))}` +
  `<g ${fine}>${bar(226, 238, 400, 24, 10, gold)}</g>${many([300, 430, 560], (x) => `<g ${fine}>${bar(x - 9, 230, 18, 40, 6, coral)}</g>`)}` +
  `<g ${relief({ depth: 7, dark: '#0d4a56 0.45' })}>${bar(94, 180, 150, 140, 34, teal)}</g>${pawPrint(168, 252, '#fff6ea', 2.5)}` +
  many([[110, 196], [228, 196], [110, 304], [228, 304]], ([x, y]) => oval(x!, y!, 6, 6, steel)) +
  `<g ${relief({ depth: 6 })}>${oval(640, 250, 46, 42, gold)}</g>${oval(640, 250, 18, 17, lit('#ffc5b0', colour.coral, '#c23f4a'))}` +
  `<g ${relief({ depth: 6 })}>${bar(300, 160, 200, 58, 24, cream)}</g>${stroke('M326 189H474', 5, '#f2b48c', 'stroke-dasharray="16 12"')}` +
  gloss(130, 196, 24, 6, { turn: -14 }) + gloss(342, 172, 30, 5, { turn: 0 }), 1.6);

export const planPictures: Pictures = { open, underside, horn, seat: paint(width, height, chair), bench: paint(...bench, sofa) };
