import { resize, type Pictures } from '../../../../art/picture';
import { bambooTray, basket, bowl, fires, kettle, pusher, utensils, wok } from '../../../../art/kitchen';
import { art } from '../../../../art/props';
import { rooms } from '../../../../art/rooms';
import { gloss, glow, gradient, groundShadow, inside, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, scattered, shape, stroke } from '../../../../art/shapes';

/** A disc of pressed tea, seen a little from above. */
const cake = (smooth: boolean): string => `<g ${relief({ depth: 5, light: '#c9b07a 0.6', dark: '#14100a 0.5' })}>${shape('M20 74V104C30 150 330 150 340 104V74Z', '#3a3020')}` +
  `${oval(180, 74, 160, 54, lit('#7a6a44', '#54472c', '#2c2416'))}</g>` +
  many(scattered(smooth ? 70 : 46), ([along, down], index) => {
    const [x, y] = [along * 2 - 1, down * 2 - 1];
    return Math.hypot(x, y) > 0.9 ? '' : `<g transform="translate(${(180 + x * 146).toFixed(0)} ${(74 + y * 46).toFixed(0)}) rotate(${(index * 67) % 180})">` +
      `${bar(-13, smooth ? -2 : -4, 26, smooth ? 4 : 8, smooth ? 2 : 4, ['#8a7a50', '#6b5c38', '#a3925f'][index % 3]!)}</g>`;
  }) + (smooth ? `<ellipse cx="180" cy="74" rx="46" ry="15" fill="none" stroke="#2c2416" stroke-width="5" opacity=".6"/>${gloss(110, 48, 36, 7, { turn: -8, opacity: 0.35 })}` : '');

const paper = gradient(['#fffdf4', '#f6ecd4', '#dccba8'], { to: [1, 1] });
const stamp = (x: number, y: number, size: number): string => `<g transform="translate(${x} ${y}) scale(${size} ${size * 0.62})">${oval(0, 0, 56, 56, '#d9483a')}` +
  `<circle r="47" fill="none" stroke="#fff3dc" stroke-width="4"/>` +
  `<path d="M0 34C-34 14 -30 -22 0 -40C30 -22 34 14 0 34Z" fill="#fff3dc"/><path d="M0 40V-26M0 6L-14 -8M0 16L14 2" fill="none" stroke="#d9483a" stroke-width="5" stroke-linecap="round"/></g>`;

/** Where the paper is gathered under the stamp. */
const folds = range(9).map((index) => {
  const [x, y] = [Math.cos(index * 0.7), Math.sin(index * 0.7)];
  return `M${(200 + x * 100).toFixed(0)} ${(86 + y * 34).toFixed(0)}L${(200 + x * 172).toFixed(0)} ${(86 + y * 59).toFixed(0)}`;
});

const cup = 'M30 26H330C334 150 300 290 236 316H124C60 290 26 150 30 26Z';
const inCup = 'M42 60H318C316 160 286 276 230 302H130C74 276 44 160 42 60Z';
const liquid = (...hues: string[]): string => inside(inCup, bar(0, 50, 360, 280, 0, gradient(hues))) + oval(180, 62, 136, 17, hues[0]!.split(' ')[0]!);

const sun = paint(440, 440, `${oval(220, 220, 216, 216, glow('#fff3b0 0.9', '#ffe27a 0.5', '#ffe27a 0'))}` +
  `${many(range(12), (index) => `<g transform="rotate(${index * 30} 220 220)">${bar(209, index % 2 ? 66 : 50, 22, index % 2 ? 34 : 50, 11, '#ffd04a')}</g>`)}` +
  `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#d9781e 0.4' })}>${oval(220, 220, 96, 96, lit('#fff0a0', '#ffd04a', '#ffac2e'))}</g>`, 0.8);

export const cakePictures: Pictures = {
  sun,
  hills: rooms['hills']!, basket: resize(basket, 1.25), tray: bambooTray, pusher, wok: wok(), ...Object.fromEntries(['logs', 'flame', 'ember', 'fireGlow'].map((name) => [name, fires[name]!])),
  scissors: art('scissors', 0.95), turner: utensils['turner']!, bowl: bowl('teal'), kettle: kettle(),
  mould: paint(440, 240, `${groundShadow(220, 216, 190, 16, 0.45)}<g ${relief({ depth: 6 })}>` +
    `${shape('M14 90V150C24 228 416 228 426 150V90Z', gradient(['#8a5230', '#d9a06a', '#f0c08a', '#c08450', '#7a4526'], { to: [1, 0] }))}` +
    `${oval(220, 90, 206, 74, lit('#ffdcaa', '#dca06a'))}</g>${oval(220, 92, 176, 58, '#7a4a28')}`, 0.9),
  cakeRough: paint(360, 150, cake(false), 0.9), cake: paint(360, 150, cake(true), 1),
  /** Its handle stands in the hole of the stone. */
  press: paint(260, 230, `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#2a2a3a 0.4' })}>` +
    `${shape('M14 110V176C24 226 236 226 246 176V110Z', gradient(['#7d7a88', '#b8b4c2', '#e4e2ea', '#a9a5b4', '#6f6c7a'], { to: [1, 0] }))}` +
    `${oval(130, 110, 116, 40, lit('#f3f1f6', '#c2beca'))}</g>${oval(130, 108, 30, 11, '#8f8b9a')}` +
    `<g ${relief({ depth: 5 })}>${shape('M112 16H148V106Q130 116 112 106Z', gradient(['#8a5230', '#f0c08a', '#8a5230'], { to: [1, 0] }))}` +
    `${bar(70, 4, 120, 30, 15, lit('#ffdcaa', '#dca06a', '#a9673c'))}</g>`, 1),
  sheet: paint(400, 250, `<g ${relief({ depth: 3, dark: '#8a6a3a 0.3' })}>${shape('M30 16L372 8L392 226L12 240Z', paper)}</g>` +
    `${stroke('M200 12L204 232M20 128L384 116', 3, '#cbb68c', 'opacity=".6"')}${stamp(202, 122, 0.9)}`, 0.9),
  wrapped: paint(400, 190, `${groundShadow(200, 166, 160, 12, 0.4)}<g ${relief({ depth: 5, dark: '#8a6a3a 0.4' })}>${shape('M20 86V118C34 172 366 172 380 118V86Z', '#d9c8a0')}` +
    `${oval(200, 86, 180, 62, paper)}</g>` +
    `${many(folds, (fold) => stroke(fold, 3, '#cbb68c', 'opacity=".55"'))}${stamp(200, 84, 0.95)}`, 1.1),
  glassBack: paint(360, 340, `${groundShadow(180, 322, 110, 12, 0.4)}${shape(cup, gradient(['#cfe6ee 0.8', '#f6fdff 0.6', '#b9dce8 0.8'], { to: [1, 0] }))}${oval(180, 26, 150, 20, '#c9e2ec')}`, 1),
  glassFront: paint(360, 340, `${shape(cup, gradient(['#8fc4dc 0.4', '#ffffff 0.03', '#ffffff 0', '#7fb4d0 0.4'], { to: [1, 0] }))}` +
    `<ellipse cx="180" cy="26" rx="150" ry="20" fill="none" stroke="#ffffff" stroke-width="7"/>${gloss(72, 150, 9, 62, { turn: 6, opacity: 0.8 })}`, 1),
  hotWater: paint(360, 340, liquid('#eefaf6 0.95', '#d6f0ea 0.85', '#c2e6de 0.9'), 0.7),
  amber: paint(360, 340, liquid('#ffe9a0', '#f7bf52', '#e08f2e'), 0.8),
  scroll: paint(150, 387, `<g ${relief({ depth: 3 })}>${bar(8, 12, 134, 363, 4, paper)}${bar(0, 0, 150, 20, 10, '#c9824a')}${bar(0, 367, 150, 20, 10, '#c9824a')}</g>` +
    `${stroke('M22 36V352M128 36V352', 3, '#d9483a', 'opacity=".5"')}`, 0.9),
};
