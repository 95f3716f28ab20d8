import type { Pictures } from '../../../../art/picture';
import { across, blob, colour, down, gloss, glow, gradient, inside, lit, paint, relief, softShadow, tube } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const [W, H] = [300, 584];
const solid = relief({ depth: 5, light: '#ffffff 0.7', dark: '#20304a 0.35' });
const fine = relief({ depth: 2.5 });
const shell = (fill: string): string =>
  `${many([[150, 64], [236, 50]], ([y, h]) => bar(W - 7, y!, 7, h!, 3, '#c9566a'))}<g ${solid}>${bar(4, 2, W - 8, H - 4, 46, fill)}</g>`;
const coral = gradient(['#ffb6ae', '#f58a92', '#d9627c'], { to: [0.6, 1] });

/** Open: a shell that waits for its parts. */
const open = paint(W, H, `${shell(coral)}${bar(13, 11, W - 26, H - 22, 38, down('#38405a', '#4b5574'))}${bar(19, 17, W - 38, H - 34, 33, down('#4a5473', '#59648a'))}` +
  `<rect x="25" y="23" width="${W - 50}" height="${H - 46}" rx="28" fill="none" stroke="#7d88ac" stroke-width="2" stroke-dasharray="3 9" stroke-linecap="round"/>`, 1.6);
const toes = [[-34, -12, 13, 17, -18], [-12, -34, 13, 18, -6], [12, -34, 13, 18, 6], [34, -12, 13, 17, 18]] as const;
const pad = 'M0 -6C16 -6 32 12 30 25C27 38 12 30 0 30S-27 38 -30 25C-32 12 -16 -6 0 -6Z';
const pawPrint = (fill: string): string => many(toes, ([x, y, a, b, turn]) => oval(x, y, a, b, fill, `transform="rotate(${turn} ${x} ${y})"`)) + shape(pad, fill);
const logo = paint(110, 100, `<g transform="translate(55 56)">${pawPrint('#7480a6')}</g>`, 1.4);

const back = paint(W, H, `${shell(coral)}${bar(10, 8, W - 20, H - 16, 40, gradient(['#ffc8c0 0.7', '#ffffff 0', '#ffffff 0'], { to: [0.7, 1] }))}` +
  `<g ${fine}>${bar(28, 30, 92, 112, 26, '#d6607a')}</g>${many([58, 106], (y) => oval(60, y, 18, 18, '#7e2b48'))}${oval(98, 84, 7, 7, '#ffe9c4')}` +
  `<g transform="translate(150 330) scale(1.3)" ${fine}>${pawPrint('#fff1e6')}</g>`, 1.6);

const glass = 'M48 14H252Q288 14 288 50V534Q288 570 252 570H48Q12 570 12 534V50Q12 14 48 14Z';
const front = paint(W, H, `${shell(coral)}${shape(glass, down('#2b2f45', '#171a2b'))}${inside(glass, shape('M10 10H170L60 580H10Z', gradient(['#ffffff 0.2', '#ffffff 0.02'], { to: [0.6, 1] })))}` +
  `${bar(112, 28, 76, 14, 7, '#0d0f1b')}${oval(172, 35, 3.5, 3.5, '#3b4a86')}`, 1.6);
const litScreen = paint(276, 556, inside('M36 0H240Q276 0 276 36V520Q276 556 240 556H36Q0 556 0 520V36Q0 0 36 0Z',
  `<rect width="276" height="556" fill="${down('#ffd6a6', '#ff9fa2', '#b07be0', '#5c6fd8')}"/>${oval(138, 170, 190, 170, glow('#fff6d8 0.85', '#fff0c8 0.3', '#fff0c8 0'))}` +
    `${shape(blob([[-20, 420], [60, 380], [140, 404], [220, 376], [300, 410], [300, 580], [-20, 580]]), '#7f6bd0', 'opacity=".55"')}` +
    many([[34, 70], [70, 260], [236, 90], [226, 300], [50, 340], [200, 40]], ([x, y], index) => oval(x!, y!, 3 + (index % 3), 3 + (index % 3), '#ffffff', 'opacity=".8"'))) +
  `${bar(100, 14, 76, 14, 7, '#0d0f1b')}`, 1.2);
const toe = paint(40, 48, `<g ${fine}>${oval(20, 24, 17, 22, '#ffffff')}</g>`);
const heel = paint(100, 70, `<g transform="translate(50 16) scale(1.45)" ${fine}>${shape(pad, '#ffffff')}</g>`);

/** A thumb on the glass; the fingers hold on from behind. */
const skin = lit('#ffeedd', '#ffd7b8', '#f6b892');
const hand = paint(190, 400,
  `<g ${solid}>${shape('M20 400L12 262Q8 232 30 214L122 214Q140 250 128 400Z', gradient([colour.tealLight, colour.teal], { to: [1, 0.6] }))}</g>` +
    `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#a8562c 0.3' })}>${shape(`${blob([[18, 236], [16, 170], [34, 110], [62, 78], [92, 112], [118, 170], [120, 236]])}`, skin)}` +
    `${shape(tube([[70, 190], [104, 130], [140, 66], [152, 36]], 74, 58, 46, 40), skin)}</g><g ${fine}>${shape('M140 44C138 26 148 14 158 16C170 18 172 34 166 50Q152 56 140 44Z', '#ffc6bd')}</g>` +
    `${bar(8, 214, 128, 24, 12, '#ffffff', 'opacity=".85"')}${stroke('M112 108Q124 110 132 120', 3, '#d98d66', 'opacity=".5"')}`);

// ---- the old phone: indestructible, with five large keys

const body = 'M58 46H242Q282 46 284 92L292 500Q292 562 232 566H68Q8 562 8 500L16 92Q18 46 58 46Z';
const oldPhone = paint(W, 572,
  `<g ${fine}>${shape('M216 56V14Q216 4 228 4Q240 4 240 14V56Z', across('#5d6a8e', '#3d4764'))}</g><g ${solid}>${shape(body, gradient(['#7f90b8', '#5b6a92', '#3f4b70'], { to: [0.5, 1] }))}</g>` +
    `${bar(34, 74, 232, 186, 26, '#2b3350')}${many(range(5), (index) => bar(126 + index * 11, 58, 6, 8, 3, '#2b3350'))}`, 1.5);
const lcd = paint(208, 160, `${bar(0, 0, 208, 160, 14, gradient(['#d8f2a8', '#b4dc86', '#98c672'], { to: [0.4, 1] }))}` +
  `${many(range(4), (index) => bar(14 + index * 8, 22 - index * 4, 5, 4 + index * 4, 1, '#3c5a2e'))}${bar(168, 9, 24, 12, 3, '#3c5a2e')}${bar(192, 12, 4, 6, 1, '#3c5a2e')}`, 1.5);
const key = (w: number, h: number, fill: string, sign: string): ReturnType<typeof paint> =>
  paint(w, h, `<g ${softShadow({ y: 4, soft: 2, opacity: 0.5 })}><g ${solid}>${bar(5, 3, w - 10, h - 14, 26, fill)}</g></g><g transform="translate(${w / 2} ${h / 2 - 4})">${sign}</g>`);
const cream = down('#fffdf6', '#eadfd0');
const dash = bar(-24, -6, 48, 12, 6, '#3f4b70');
const asterisk = many([0, 60, 120], (turn) => bar(-4.5, -17, 9, 34, 4.5, '#3f4b70', `transform="rotate(${turn})"`));
const hash = many([-7, 7], (at) => bar(at - 3.5, -17, 7, 34, 3, '#3f4b70') + bar(-17, at - 3.5, 34, 7, 3, '#3f4b70'));
const receiver = (turn: number): string =>
  `<g transform="rotate(${turn})">${shape('M-27 4C-27 -14 27 -14 27 4V10Q27 14 22 14L13 12Q9 11 9 7V3Q0 0 -9 3V7Q-9 11 -13 12L-22 14Q-27 14 -27 10Z', '#ffffff')}</g>`;

/** In the manner of its display: only dark and light squares. */
const dots = (rows: readonly string[], size: number): string =>
  `<path d="${rows.flatMap((row, y) => [...row].map((dot, x) => (dot === '#' ? `M${x * size} ${y * size}h${size}v${size}h-${size}z` : ''))).join('')}" fill="#3c5a2e"/>`;
const pixelCat = ['.##.......##.', '#..#.....#..#', '#...#####...#', '#...........#', '#..##...##..#', '#..##...##..#', '#.....#.....#', '#...#.#.#...#', '.#...#.#...#.', '..#########..'];
const pixelFish = ['.....####....#', '...##....##.##', '..#.#......#.#', '.#...........#', '..#........#.#', '...##....##.##', '.....####....#'];

export const phones: Pictures = {
  手机: open,
  logo,
  手机背: back,
  屏幕正黑: front,
  手机亮: litScreen,
  toe,
  heel,
  hand,
  oldPhone,
  lcd,
  btn1: key(232, 74, cream, dash),
  btn2: key(116, 92, down('#8fe08a', '#3fae5c'), receiver(-45)),
  btn3: key(116, 92, down('#ff9d8a', '#dd4a50'), receiver(0)),
  btn4: key(116, 92, cream, hash),
  btn5: key(116, 92, cream, asterisk),
  signDash: paint(60, 36, `${bar(2, 2, 56, 32, 12, '#3c5a2e')}${bar(16, 15, 28, 6, 3, '#c8e89a')}`),
  signStar: paint(60, 36, `${bar(2, 2, 56, 32, 12, '#3c5a2e')}<g transform="translate(30 18) scale(.6)">${asterisk.replaceAll('#3f4b70', '#c8e89a')}</g>`),
  signArrow: paint(26, 24, shape('M2 9H12V2L24 12L12 22V15H2Z', '#3c5a2e')),
  pixelCat: paint(78, 60, dots(pixelCat, 6), 1),
  pixelFish: paint(84, 42, dots(pixelFish, 6), 1),
  ring: paint(120, 120, `<circle cx="60" cy="60" r="50" fill="none" stroke="#ffffff" stroke-width="9"/>`, 1),
  wave: paint(70, 220, many([[22, 60, 0.95], [42, 84, 0.7], [62, 106, 0.45]], ([x, y, seen]) =>
    `<path d="M${x! - 16} ${110 - y!}Q${x! + 8} 110 ${x! - 16} ${110 + y!}" fill="none" stroke="#fff0b0" stroke-width="10" stroke-linecap="round" opacity="${seen}"/>`), 1),
  tinyPhone: paint(44, 86, `<g ${fine}>${bar(28, 2, 7, 20, 3, '#3d4764')}${bar(4, 12, 36, 70, 11, gradient(['#ffe27a', '#f7b733', '#e08a1e'], { to: [0.5, 1] }))}</g>` +
    `${bar(10, 20, 24, 20, 5, '#b4dc86')}` +
    many(range(6), (index) => oval(14 + (index % 3) * 8, 52 + Math.floor(index / 3) * 11, 3, 3, '#fff7ea'))),
  /** What the parts lie on while the phone is open: a mat with the phone's own back drawn on it. */
  mat: paint(690, 644, `<g ${softShadow({ y: 8, soft: 8 })}><g ${fine}>${bar(14, 8, 662, 620, 40, gradient(['#8ed8cf', '#62bcb8', '#4ba3a6'], { to: [0.4, 1] }))}</g></g>` +
    `<rect x="32" y="26" width="626" height="584" rx="28" fill="none" stroke="#d9fbf2" stroke-width="3" opacity=".6"/>` +
    `<g stroke="#d9fbf2" stroke-width="2" opacity=".22">${many(range(10), (index) => `<path d="M${96 + index * 56} 30V606M36 ${74 + index * 56}H654"/>`)}</g>` +
    `<g transform="translate(155 322)" fill="none" stroke="#e6fff7" stroke-width="5" stroke-linecap="round" opacity=".55">` +
      `<rect x="-112" y="-218" width="224" height="436" rx="36" stroke-dasharray="16 13"/>` +
    `<rect x="-88" y="-194" width="66" height="80" rx="18"/><circle cx="-55" cy="-170" r="10"/><circle cx="-55" cy="-138" r="10"/></g><g transform="translate(155 330)" opacity=".5">` +
      `${pawPrint('#e6fff7')}</g>`, 1),
  /** Lies in the wheel behind the part that can be taken. */
  drum: paint(270, 640, `<g ${softShadow({ y: 6, soft: 6 })}>${bar(12, 6, 246, 616, 44, across('#e9c9a4', '#fff3e0', '#fff9ee', '#f6dfc2'))}</g>` +
    `${bar(24, 224, 222, 180, 30, '#ffffff')}<rect x="24" y="224" width="222" height="180" rx="30" fill="none" stroke="${colour.gold}" stroke-width="6"/>` +
    gloss(60, 30, 24, 5, { turn: 0 }), 1.2),
  turnUp: paint(96, 72, `${bar(4, 4, 88, 60, 28, down('#ff9d7e', '#f2675c'))}${stroke('M30 44L48 24L66 44', 10, '#ffffff')}`),
  bubble: paint(310, 290, `<g ${softShadow({ y: 5, soft: 5 })}>${shape('M40 8H270Q300 8 300 38V222Q300 252 270 252H176L150 282L132 252H40Q10 252 10 222V38Q10 8 40 8Z', '#fffdf6')}</g>`, 1.2),
  /** Where the lid goes on. */
  rim: paint(W + 20, H + 20, `<rect x="8" y="8" width="${W + 4}" height="${H + 4}" rx="54" fill="none" stroke="#fff3c4" stroke-width="9" stroke-dasharray="26 16" stroke-linecap="round"/>`, 1),
};
