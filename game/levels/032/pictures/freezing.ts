import { catExtras } from '../../../../art/cat';
import { draw, place, type Pictures } from '../../../../art/picture';
import { across, colour, down, gloss, glow, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const solid = relief({ depth: 6, light: '#ffffff 0.75', dark: '#1f4f86 0.3' });
const fine = relief({ depth: 2.5 });

/** A bar on its stick, 110 units wide: bitten by nobody yet. */
const barShape = 'M55 6C86 6 100 26 100 56V136Q100 150 86 150H24Q10 150 10 136V56C10 26 24 6 55 6Z';
const iceBar = paint(110, 212, `<g ${fine}>${bar(45, 140, 20, 68, 10, across('#ffe0b0', '#f2c083', '#d99a5a'))}</g>` +
  `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#4a1a0e 0.35' })}>${shape(barShape, gradient(['#c98a6a', '#9a5c42', '#7a4230'], { to: [0.8, 1] }))}</g>` +
  inside(barShape, many([[34, 40, 20], [70, 60, -30], [36, 84, 70], [76, 104, 10], [44, 124, -50], [62, 26, 60], [26, 62, -20]], ([x, y, turn]) =>
    bar(x! - 7, y! - 3, 14, 6, 3, ['#ffd35e', '#ff9fb8', '#9fe0d8'][Math.abs(turn!) % 3]!, `transform="rotate(${turn} ${x} ${y})"`))) + gloss(28, 62, 6, 28, { turn: 6, opacity: 0.6 }), 1.8);
const frost = paint(110, 212, `${shape(barShape, gradient(['#e6f8ff 0.95', '#a6daf7 0.88', '#74b8ea 0.92'], { to: [0.8, 1] }))}` +
  many([[34, 44], [72, 74], [40, 112]], ([x, y]) => `<g transform="translate(${x} ${y})">${many(range(3), (index) =>
    `<path d="M0 -15V15M-5 -11L0 -6L5 -11M-5 11L0 6L5 11" stroke="#ffffff" stroke-width="3" fill="none" stroke-linecap="round" transform="rotate(${index * 60})"/>`)}</g>`) +
  many([22, 42, 66, 88], (x) => shape(`M${x - 8} 146H${x + 8}L${x} ${166 + (x % 3) * 6}Z`, '#e6f7ff')), 1.6);

const shell = (x: number): string =>
  `<g ${softShadow({ y: 6, soft: 6 })}>${bar(x + 30, 326, 40, 20, 6, '#4f7fb5')}${bar(x + 230, 326, 40, 20, 6, '#4f7fb5')}<g ${solid}>` +
    `${bar(x, 6, 300, 326, 34, gradient(['#cfe6ff', '#8fbdf0', '#6a98d6'], { to: [0.4, 1] }))}</g></g>`;
const snow = (x: number, y: number, scale: number): string => `<g transform="translate(${x} ${y}) scale(${scale})">${many(range(3), (index) =>
  `<path d="M0 -30V30M-10 -22L0 -12L10 -22M-10 22L0 12L10 22" stroke="#ffffff" stroke-width="7" fill="none" stroke-linecap="round" stroke-linejoin="round" transform="rotate(${index * 60})"/>`)}</g>`;
const freezerShut = paint(520, 350, `${shell(110)}${bar(132, 28, 256, 282, 22, '#ffffff', 'opacity=".22"')}${snow(260, 170, 2)}` +
  `<g ${softShadow({ y: 3, soft: 3 })}><g ${fine}>${bar(356, 110, 18, 110, 9, across('#ffffff', '#e6dfef', '#b5aac6'))}</g></g>`, 1.5);
const freezerOpen = paint(520, 350, `${shell(110)}${bar(130, 26, 260, 286, 22, down('#b5d9f2', '#e6f6ff'))}${bar(130, 26, 260, 60, 22, down('#2f5f85 0.35', '#2f5f85 0'))}` +
  `<g ${fine}>${bar(134, 208, 252, 12, 6, '#ffffff')}</g>${many([150, 196, 330, 366], (x) => stroke(`M${x} 30V${44 + (x % 5) * 5}`, 9, '#ffffff', 'opacity=".9"'))}` +
  `<g ${relief({ depth: 4 })}>${bar(184, 118, 152, 90, 18, across('#e6dfef', '#ffffff', '#b5aac6'))}</g>${many([214, 260, 306], (x) =>
    `${bar(x - 17, 134, 34, 66, 15, '#9a5c42')}${bar(x - 5, 98, 10, 42, 5, '#f2c083')}`)}` +
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${solid}>${shape('M404 14L494 2Q512 0 512 20V330Q512 350 494 346L404 326Z', gradient(['#a9cdf5', '#7aa9e2'], { to: [1, 0.3] }))}</g></g>` +
  `${shape('M414 30L492 20Q498 20 498 26V320Q498 328 490 326L414 310Z', '#e6f4ff', 'opacity=".75"')}${snow(456, 172, 0.8)}`, 1.5);

/** What grows on the door while it freezes: ferns out of its corners, and icicles below its edge. */
const fern = (x: number, y: number, turn: number, scale: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${stroke('M0 0Q10 60 2 128', 7, '#ffffff')}${many(range(6), (index) =>
    stroke(`M${4 + (index % 2)} ${14 + index * 18}l${24 - index * 3} ${18 - index}M${4 + (index % 2)} ${14 + index * 18}l${index * 3 - 24} ${18 - index}`, 5.5, '#ffffff'))}</g>`;
const rime = paint(520, 350, `<g opacity=".9">${fern(124, 20, -42, 1)}${fern(132, 26, -8, 0.7)}${fern(150, 18, -74, 0.8)}${fern(394, 314, 138, 1)}${fern(388, 300, 172, 0.7)}` +
  `${fern(370, 320, 106, 0.8)}${fern(124, 318, -136, 0.7)}${fern(396, 22, 46, 0.7)}</g>` +
  many(range(11), (index) => shape(`M${118 + index * 26} 4h24l-12 ${26 + ((index * 7) % 5) * 7}Z`, down('#ffffff', '#cfeeff 0.9'))) + bar(112, 0, 296, 14, 7, '#ffffff'), 1.4);

const dial = paint(132, 132, `<g ${softShadow({ y: 4, soft: 4 })}><g ${solid}>${oval(66, 62, 58, 58, lit('#ffb59c', colour.coral, colour.coralDark))}</g></g>${oval(66, 62, 46, 46, '#fffaf0')}` +
  many(range(12), (index) => `<rect x="64" y="20" width="4" height="${index % 3 ? 6 : 11}" rx="2" fill="#b98a66" transform="rotate(${index * 30} 66 62)"/>`));
const hand = (width: number, length: number, hue: string) => paint(width, length, bar(1, 1, width - 2, length - 2, width / 2 - 1, hue));

const torch = paint(130, 170,
  `<g ${solid}>${bar(52, 68, 60, 98, 18, across('#9fd0ff', '#4f96e0', '#2f62a8'))}</g><g ${fine}>${bar(66, 44, 32, 30, 6, '#5b4574')}` +
    `${shape('M98 52V16Q98 8 90 8H50V36H70V52Z', across('#ffffff', '#d5cfe0', '#8f86a3'))}` +
    `${bar(6, 12, 50, 20, 6, across('#f7c24a', '#ffe9a6', '#c98a2b'))}</g>${oval(82, 118, 19, 19, '#fffaf0')}` +
    `${shape('M82 102C94 112 94 130 82 132C70 130 70 116 78 112Q82 108 82 102Z', colour.coral)}${gloss(62, 116, 4, 26, { turn: 0, opacity: 0.6 })}`, 1.8);
const flame = paint(96, 48, `${shape('M94 12C60 2 30 10 2 24C30 40 60 46 94 36Z', gradient(['#ff8a3c 0.2', '#ffb347', '#8fd8ff'], { to: [1, 0] }))}` +
  shape('M94 18C70 12 50 16 34 24C50 32 70 36 94 30Z', gradient(['#fff3c0', '#ffffff', '#9fe0ff'], { to: [1, 0] })) + oval(60, 24, 36, 20, glow('#fff3c0 0.6', '#fff3c0 0')));

const print = oval(52, 64, 25, 20, colour.coralDark) + many([[20, 44, -24], [40, 26, -8], [64, 26, 8], [84, 44, 24]], ([x, y, turn]) =>
  oval(x!, y!, 9, 12, colour.coralDark, `transform="rotate(${turn} ${x} ${y})"`));
const seal = paint(104, 104, `<g opacity=".85">${print}<circle cx="52" cy="52" r="48" fill="none" stroke="${colour.coralDark}" stroke-width="5"/></g>`);

/** From above, as long as it takes to come from beyond the screen. */
const band = (y: number): string => shape(`M22 ${y}Q60 ${y + 22} 98 ${y}V${y + 20}Q60 ${y + 42} 22 ${y + 20}Z`, '#dc7c34');
const arm = paint(120, 460, `<g ${solid}>${bar(22, 0, 76, 460, 10, '#fbb261')}</g>${many([120, 200, 280, 360], band)}`);
const paw = draw(120, 600, `<g transform="rotate(180 60 300)">${place(arm, 0, 150)}${place(catExtras['cat-paw']!, 0, 0)}${band(180)}</g>`, 1.3);

export const freezing: Pictures = {
  iceBar, frost, freezerShut, freezerOpen, rime, dial, hourHand: hand(9, 30, '#7a4a2a'), minuteHand: hand(6, 42, '#f2675c'), 喷火枪: torch, flame, seal, paw,
};
