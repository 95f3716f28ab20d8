import type { Pictures } from '../../../../art/picture';
import { across, colour, down, gloss, gradient, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { body, disc, head } from '../sizes';

const [width, height] = body;
const middle = disc / 2;
const enamel = relief({ depth: 5, light: '#ffffff 0.8', dark: '#0d5a63 0.4' });
const fine = relief({ depth: 3, light: '#ffffff 0.8', dark: '#0d5a63 0.45' });
const chrome = across('#a79cb8', '#ffffff', '#d9d2e4', '#8f86a3');

// ---- grilles

/** Wires from the middle outwards; `bend` turns each of them on its way, in degrees. */
const spokes = (count: number, from: number, to: number, bend: number): string =>
  range(count)
    .map((index) => {
      const at = (radius: number, turn: number): string => {
        const angle = ((index * 360) / count + turn) * (Math.PI / 180);
        return `${(middle + Math.cos(angle) * radius).toFixed(1)} ${(middle + Math.sin(angle) * radius).toFixed(1)}`;
      };
      return `M${at(from, 0)}Q${at((from + to) / 2, 0)} ${at(to, bend)}`;
    })
    .join('');
const ring = (radius: number): string => `M${middle - radius} ${middle}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0Z`;

export const frontWires = spokes(24, 50, 184, 16) + ring(120);
export const rearWires = spokes(16, 44, 184, 0) + ring(84) + ring(134);
export const rim = ring(186);

const wires = (d: string, dark: string, middleHue: string, light: string): string =>
  stroke(d, 9, dark) + stroke(d, 6, middleHue) + `<g transform="translate(-1 -1.4)">${stroke(d, 2, light, 'opacity=".8"')}</g>`;
const frame = (hue: string): string => `<g ${enamel}>${stroke(rim, 20, hue)}</g>`;

const badge = `<g ${softShadow({ y: 3, soft: 3 })}><g ${enamel}>${oval(middle, middle, 54, 54, lit(colour.coralLight, colour.coral, colour.coralDark))}</g></g>` +
  pawPrint(middle, middle + 2, '#fff7ea', 2) + gloss(middle - 24, middle - 30, 11, 6);
const grille = paint(disc, disc, wires(frontWires, '#1f7f8a', '#56c4c4', '#e2fffb') + frame(gradient(['#a5ebe2', '#4fbcc0', '#1f8a96'], { to: [1, 1] })) + badge, 0.95);
const hub = `<g ${fine}>${stroke(ring(42), 14, '#8f86b0')}</g>`;
const cage = paint(disc, disc, wires(rearWires, '#5d5480', '#a79cc8', '#f4f0ff') + frame(gradient(['#d9d2f0', '#a79cc8', '#6f6496'], { to: [1, 1] })) + hub, 0.95);

// ---- blades

const petal = 'M-16 -20C-70 -60 -92 -120 -64 -158C-30 -186 40 -182 74 -150C92 -120 40 -70 18 -22Z';
const round = (d: string, fill: string, more = ''): string =>
  many([0, 90, 180, 270], (turn) => `<path d="${d}" fill="${fill}" transform="translate(${middle} ${middle}) rotate(${turn})" ${more}/>`);
export const petals = round(petal, '#ffffff') + oval(middle, middle, 40, 40, '#ffffff');
const blades = paint(disc, disc,
  `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#2b5f9a 0.4' })}>${round(petal, gradient(['#fff3b8', '#ffd45e', '#f7b02f'], { to: [1, 1] }))}</g></g>` +
    round('M-40 -146C-16 -162 18 -160 44 -146C20 -150 -10 -148 -40 -146Z', '#ffffff', 'opacity=".7"') +
    `<g ${enamel}>${oval(middle, middle, 40, 40, lit('#ffffff', '#d9f2f4', '#7fc4cc'))}</g>${oval(middle, middle, 14, 14, '#5b4574')}${gloss(middle - 16, middle - 20, 8, 5)}`, 1.2);
/** So fast that no blade can be told from the next. */
const whirl = paint(disc, disc,
  oval(middle, middle, 176, 176, '#ffd45e', 'opacity=".45"') + many([170, 140, 106, 74], (radius) => stroke(ring(radius), 9, '#fff8d8', 'opacity=".5"')) +
    `<g ${enamel}>${oval(middle, middle, 40, 40, lit('#ffffff', '#d9f2f4', '#7fc4cc'))}</g>`, 0.8);

// ---- foot, neck and motor

const [x, y] = [width / 2 + head[0], height / 2 - head[1]];
const foot = 'M72 500H328Q368 500 372 546L376 592Q378 628 342 628H58Q22 628 24 592L28 546Q32 500 72 500Z';
/** All that stays when the head is taken apart. */
export const standing = `${foot}M171 276H229V400H240V430H229V484H250V510H150V484H171V430H160V400H171ZM${x - 92} ${y}a92 92 0 1 0 184 0a92 92 0 1 0 -184 0Z`;

const vents = many([-44, -22, 0, 22, 44], (turn) => stroke(`M${x} ${y - 44}V${y - 74}`, 8, '#1f7f8a', `opacity=".55" transform="rotate(${turn} ${x} ${y})"`));
const fan = paint(width, height,
  `<g ${softShadow({ y: 6, soft: 6 })}><g ${fine}>${bar(174, 270, 52, 240, 12, chrome)}${bar(160, 400, 80, 30, 15, '#4fbcc0')}${bar(150, 484, 100, 30, 14, '#4fbcc0')}</g>` +
    `<g ${enamel}>${shape(foot, gradient(['#b9f2ea', '#5cc8c6', '#2a929e'], { to: [0.6, 1] }))}</g></g>` +
    `${bar(48, 524, 304, 80, 26, down('#17606c', '#2a8490'))}${gloss(96, 512, 40, 4, { turn: 0 })}` +
    `<g ${softShadow({ y: 4, soft: 4 })}><g ${enamel}>${oval(x, y, 92, 92, lit('#c9f7f0', '#5cc8c6', '#23808c'))}</g></g>${vents}` +
    `<g ${fine}>${oval(x, y, 30, 30, lit('#ffffff', '#d9d2e4', '#8f86a3'))}${oval(x, y, 13, 13, lit('#ffffff', '#bdb2cf', '#6f6488'))}</g>${gloss(x - 46, y - 50, 17, 9)}`, 1.4);

// ---- what can be pressed and turned

const key = (top: readonly [string, string], lift: number) =>
  paint(66, 68, `${bar(2, 6, 62, 60, 15, '#0f4a55')}<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#7a3b1e 0.35' })}>${bar(3, 10 - lift, 60, 52, 14, down(...top))}</g>`, 1.4);
const dots = (count: number) => paint(44, 16, many(range(count), (index) => oval(22 + (index - (count - 1) / 2) * 14, 8, 5.2, 5.2, '#7a4a2a')), 1.4);
const screw = (rusty: boolean) =>
  paint(84, 84, `<g ${softShadow({ y: 3, soft: 2.5 })}><g ${fine}>${oval(42, 42, 24, 24, rusty ? lit('#f2b678', '#c8743a', '#7d3c1c') : lit('#ffffff', '#e2dcec', '#9a8fb0'))}</g></g>` +
    stroke('M30 42H54M42 30V54', 7, rusty ? '#5d2614' : '#5b4574') + gloss(33, 30, 6, 4), 1.4);

export const fanPictures: Pictures = {
  fan,
  grille,
  cage,
  blades,
  whirl,
  keyLit: key(['#fffdf4', '#ffe2b0'], 6),
  keyPressed: key(['#ffb59c', '#f2675c'], 0),
  keyDark: key(['#d5dfe0', '#aebfc2'], 6),
  speed0: paint(44, 16, `<circle cx="22" cy="8" r="5.6" fill="none" stroke="#7a4a2a" stroke-width="3.4"/>`, 1.4),
  speed1: dots(1),
  speed2: dots(2),
  speed3: dots(3),
  screw: screw(false),
  rustyScrew: screw(true),
};
