import { emoji, place, type Pictures } from '../../../../art/picture';
import { across, colour, down, gloss, glow, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const solid = relief({ depth: 6, light: '#ffffff 0.75', dark: '#4a1a2e 0.28' });
const fine = relief({ depth: 2.5 });

const scales = paint(340, 170,
  `<g ${softShadow({ y: 6, soft: 6 })}><g ${solid}>${shape('M70 34H270Q292 34 300 54L328 138Q334 160 312 160H28Q6 160 12 138L40 54Q48 34 70 34Z', down('#b3ebe2', '#74c9c4', '#4faaaa'))}</g></g>` +
    `<g ${fine}>${bar(70, 12, 200, 24, 12, across('#ffffff', '#e6dfef', '#b5aac6'))}</g>${bar(92, 66, 156, 66, 16, '#2f7f86')}${bar(98, 72, 144, 56, 12, down('#d9f7ea', '#f2fff8'))}` +
    `${oval(60, 104, 11, 11, colour.coral)}${oval(280, 104, 11, 11, colour.gold)}`, 1.6);

/** The bowl is 300 units wide and 140 high; what is in it stands on its floor. */
const bowl = 'M10 18H290C290 96 232 134 150 134S10 96 10 18Z';
const bowlBack = paint(300, 142, `${shape(bowl, down('#dff3fb', '#c3e3f2'), 'opacity=".75"')}${oval(150, 18, 140, 15, '#b5dcee')}`, 1.6);
const bowlFront = paint(300, 142, `${shape(bowl, gradient(['#ffffff 0.5', '#ffffff 0.05', '#8fc6e0 0.35'], { to: [1, 0.4] }))}` +
  `<ellipse cx="150" cy="18" rx="140" ry="15" fill="none" stroke="#ffffff" stroke-width="6"/>${gloss(52, 66, 8, 30, { turn: -22, opacity: 0.85 })}`, 1.6);
const mix = paint(244, 100, `${shape('M4 14H240C236 70 184 98 122 98S8 70 4 14Z', down('#ffffff', '#f4ead9'))}${oval(122, 14, 118, 13, '#fffdf6')}` +
  stroke('M60 12Q90 6 122 12T186 12', 4, '#eadcc4', 'opacity=".7"'), 1.4);
const swirl = paint(170, 40, many([[78, 15], [52, 10], [26, 5]], ([x, y]) =>
  `<ellipse cx="85" cy="20" rx="${x}" ry="${y}" fill="none" stroke="#ffffff" stroke-width="5" stroke-dasharray="${x! * 2.2} ${x! * 0.7}" stroke-linecap="round" opacity=".85"/>`) +
  stroke('M40 12Q85 2 130 14', 4, '#c9a98a', 'opacity=".5"'));

const whisk = paint(76, 210, `<g ${fine}>${many([[34, 0], [20, 0], [7, 0]], ([x]) =>
  `<path d="M38 96C${38 - x!} 130 ${38 - x! * 1.1} 196 38 202S${38 + x! * 1.1} 130 38 96Z" fill="none" stroke="#b9aecb" stroke-width="5"/>`)}</g>` +
  `<g ${fine}>${bar(27, 4, 22, 96, 11, across('#ffb59c', '#f2675c', '#c23f4a'))}${bar(25, 86, 26, 16, 6, across('#d5cfe0', '#ffffff', '#a59bb5'))}</g>${gloss(34, 40, 3, 24, { turn: 0 })}`, 1.8);

const tick = paint(60, 52, `<g ${fine}>${stroke('M8 28L24 44L52 8', 12, '#3fb58a')}</g>`);

/** Pinned to the wall: eight places for packages and their amounts. */
const card = paint(450, 206,
  `<g ${softShadow({ y: 5, soft: 5 })}>${bar(8, 10, 434, 184, 20, down('#fffdf6', '#fff1dc'))}</g>` +
    `<path d="M24 102H426" stroke="#eccfae" stroke-width="4" stroke-dasharray="2 12" stroke-linecap="round"/>` +
    many([26, 424], (x) => `<g ${fine}>${oval(x, 24, 9, 9, lit('#ffb59c', colour.coral, colour.coralDark))}</g>`));

/** Pinned beside it: what all that becomes. */
const poster = paint(180, 200,
  `<g ${softShadow({ y: 5, soft: 5 })}>${bar(8, 10, 164, 178, 18, down('#fffdf6', '#fff1dc'))}</g>${bar(22, 26, 136, 146, 12, down('#ffd9e2', '#ffc2cf'))}` +
    `<g ${fine}>${oval(90, 18, 9, 9, lit('#ffb59c', colour.coral, colour.coralDark))}</g>`);

const costs = paint(284, 64, `<g ${softShadow({ y: 4, soft: 4 })}>${bar(8, 4, 268, 50, 25, down('#fffdf6', '#ffeeda'))}</g>${place(emoji('coin', 42), 14, 8)}`);

const burst = 'M0 -12L300 -52V52L0 12Z';
const rays = paint(620, 620, inside('M310 10A300 300 0 1 0 310.1 10Z', `${many(range(12), (index) =>
  shape(burst, gradient(['#fff3c4 0.8', '#ffe9a6 0'], { to: [1, 0] }), `transform="translate(310 310) rotate(${index * 30})"`))}`) +
    oval(310, 310, 300, 300, glow('#fff7d6 0.95', '#ffe9a6 0.5', '#ffe9a6 0')), 0.7);

/** Behind the one that is half done. */
const now = paint(104, 84, bar(3, 3, 98, 78, 20, '#ffdf8a'), 1);

export const weighing: Pictures = { scales, tick, now, bowlBack, bowlFront, mix, swirl, 搅拌棍: whisk, 配料表: card, poster, costs, rays };
