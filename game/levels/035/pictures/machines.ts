import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, gloss, gradient, groundShadow, line, lit, paint, relief, softShadow } from '../../../../art/style';
import { rod } from '../../../../art/props/prop';

const solid = relief({ depth: 5 });
const red = rod('#ffb59c', '#f2675c', '#b93a45');
const gold = rod('#fff3b0', '#f9c84a', '#d98a2b');
const hose = (d: string): string => stroke(d, 24, '#2b7fcb') + stroke(d, 13, '#5bb8f2') + stroke(d, 4, '#d5f0ff', 'opacity=".8"');

/** It drinks what is under it. */
const pump = paint(190, 176, `${groundShadow(95, 158, 84, 14)}<g ${softShadow({ y: 4, soft: 4 })}>${hose('M122 42C122 20 138 12 160 12')}` +
  `<g ${solid}>${bar(32, 126, 126, 34, 12, down('#7d6c9c', '#4a3c66'))}${bar(44, 48, 104, 92, 26, gradient(['#ffe58a', '#ffc93f', '#e8962e'], { to: [1, 0.6] }))}</g>` +
  `${many(range(5), (index) => bar(44 + index * 22, 138, 10, 14, 5, '#2b2040'))}<g ${solid}>${bar(102, 34, 40, 24, 8, '#f2675c')}</g>` +
  `${shape('M90 66C100 82 112 94 112 106A22 22 0 0 1 68 106C68 94 80 82 90 66Z', lit('#ffffff', '#e3f6ff', '#9fd8f5'))}${gloss(58, 78, 6, 20, { turn: 6 })}</g>`);

/** From the pump over the edge of the pool. */
const pipe = paint(250, 180, `<g ${softShadow({ y: 7, soft: 5 })}>${hose('M14 40C60 40 84 16 130 18C190 20 216 62 222 112')}` +
  `<g ${solid}>${shape('M204 106H240L246 140H198Z', red)}</g></g>`);

const hydrant = paint(230, 330,
  groundShadow(126, 312, 92, 16) + `<g ${softShadow({ y: 4, soft: 5 })}>` +
    `<g ${solid}>${shape('M26 136H70V186H26C18 186 14 178 14 161C14 144 18 136 26 136Z', gold)}${bar(178, 142, 34, 40, 10, gold)}</g>` +
    `<g ${solid}>${shape('M74 92C74 44 96 26 126 26C156 26 178 44 178 92Z', red)}${bar(114, 6, 24, 28, 8, gold)}${bar(62, 84, 128, 24, 12, gold)}` +
    `${bar(72, 104, 108, 186, 8, red)}${bar(54, 276, 144, 36, 14, red)}</g>` +
    many([70, 104, 148, 182], (x) => oval(x, 294, 7, 7, '#ffd9a0')) + gloss(96, 60, 7, 18, { turn: 24 }) + bar(88, 216, 8, 50, 4, '#ffffff', 'opacity=".4"') + '</g>');

/** Opens the hydrant: one handle is white, so that one sees it turn. */
const wheel = paint(140, 140, `<g transform="translate(70 70)"><g ${relief({ depth: 4 })}>` +
  many(range(5), (index) => `<g transform="rotate(${index * 72})">${bar(-7, -56, 14, 56, 6, '#e8a332')}${oval(0, -54, 15, 15, index ? lit('#fff3b0', '#f9c84a', '#d98a2b') : '#fffaf0')}</g>`) +
  `<circle r="43" fill="none" stroke="#f9c84a" stroke-width="11"/>${oval(0, 0, 17, 17, lit('#ffb59c', '#f2675c', '#b93a45'))}</g></g>`);

/** The way round in which it turns. */
const turns = paint(200, 200, `<g transform="translate(100 100)"><g fill="none" stroke="#ffffff" stroke-width="13" stroke-linecap="round">` +
  `<path d="M-84 -14A85 85 0 0 1 50 -69"/><path d="M84 14A85 85 0 0 1 -50 69"/></g>` +
  `${many([0, 180], (angle) => `<g transform="rotate(${angle})">${shape('M40 -96L86 -54L34 -42Z', '#ffffff')}</g>`)}</g>`, 1);

// ---- what floats in clean water

const tyre = (d: string): string => `<g ${relief({ depth: 6, light: '#ffffff 0.85', dark: '#a83a4a 0.35' })}>${d}</g>`;
const stripes = (angles: readonly number[]): string =>
  many(angles, (angle) => {
    const [x, y] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
    return stroke(line([[130 + x * 80, 62 + y * 26], [130 + x * 120, 62 + y * 50]]), 26, '#fffaf0');
  });
const hoop = 'M8 62A122 54 0 1 1 252 62A122 54 0 1 1 8 62ZM52 58A78 24 0 1 0 208 58A78 24 0 1 0 52 58Z';
const ringBack = paint(260, 124, tyre(`<path fill-rule="evenodd" d="${hoop}" fill="${down('#ff9d8e', '#f2675c')}"/>`) + stripes([215, 325]));
const ringFront = paint(260, 80, `<g transform="translate(0 -44)">` +
  `${tyre(shape('M8 62A122 54 0 0 0 252 62C252 44 208 44 208 58A78 24 0 0 1 52 58C52 44 8 44 8 62Z', down('#ff8f80', '#f2675c', '#d94a4a')))}` +
  `${stripes([90, 148, 32])}</g>`);

const ball = paint(110, 110, `<g ${relief({ depth: 6, dark: '#8a3a6e 0.35' })}>${oval(55, 55, 50, 50, '#fffaf0')}` +
  many([['#f2675c', 0], ['#ffc93f', 120], ['#3fb3b5', 240]] as const, ([hue, angle]) =>
    shape('M50 44C34 30 32 14 40 8A50 50 0 0 1 92 22C84 36 66 44 50 44Z', hue, `transform="rotate(${angle} 50 46)"`)) + `</g>${oval(50, 46, 8, 8, '#fffaf0')}${gloss(36, 28, 13, 7)}`);

/** The cat has thought of everything. */
const glasses = paint(150, 52, `<g ${relief({ depth: 3 })}>` +
  `${shape('M6 8H144V18H132C134 40 120 50 104 50C88 50 80 38 78 22H72C70 38 62 50 46 50C30 50 16 40 18 18H6Z', '#3a2a50')}</g>` +
  `${shape('M26 16H64C62 32 56 42 46 42C34 42 26 32 26 16ZM86 16H124C124 32 116 42 104 42C94 42 88 32 86 16Z', gradient(['#ffb35c', '#f2675c', '#8a4a9e'], { to: [0.4, 1] }))}` +
  `${stroke('M34 22L44 34M94 22L104 34', 5, '#ffffff', 'opacity=".7"')}`);

export const machinePictures: Pictures = { pump, pipe, hydrant, wheel, turns, ringBack, ringFront, ball, glasses };
