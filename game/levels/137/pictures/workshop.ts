import { dice } from '../../../../art/dice';
import { catFace } from '../../../../art/cat';
import { resize, type Picture, type Pictures } from '../../../../art/picture';
import { blur, down, glow, gradient, groundShadow, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

type Ball = readonly [x: number, y: number, radius: number];
const fluff = lit('#ffffff', '#fffdf8', '#f6ecdf', '#dccbb9');
const shade = glow('#a5805f 0.4', '#a5805f 0.3', '#a5805f 0');
export const puffs = (places: readonly Ball[]): string =>
  many(places, ([x, y, r]) => oval(x + r * 0.08, y + r * 0.16, r * 1.14, r * 1.14, shade) + oval(x, y, r, r, fluff));

const roll = dice(137);
/** A heap: large ones below and behind, small ones before. */
const heap = range(46).map((index): Ball => {
  const [across, up] = [roll(-1, 1), roll()];
  const width = 250 * Math.sqrt(1 - up * 0.92);
  return [300 + across * width, 232 - up * 176 + (index % 3) * 6, 52 - index * 0.6 + roll(-6, 6)];
}).sort((one, other) => one[1] - other[1]);

const wood = gradient(['#f6c48e', '#d9955f', '#a9673c']);
const bow = 'M24 150C90 40 320 16 480 20C640 24 800 60 860 132';

const face = (mood: Parameters<typeof catFace>[0]): Picture => resize(catFace(mood), 0.34);

const tile: Picture = paint(300, 108, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#8a4a1e 0.4' })}>${bar(8, 8, 284, 90, 22, down('#fff3d8', '#ffdf9a'))}</g>` +
  `${many([28, 272], (x) => `${oval(x, 26, 7, 7, '#b98a4a')}${oval(x - 2, 24, 2.6, 2.6, '#fff3d8')}`)}`, 1.4);

export const workshopPictures: Pictures = {
  cotton: paint(600, 320, `${groundShadow(300, 286, 280, 28, 0.45)}${puffs(heap)}`, 1.1),
  bow: paint(884, 180, `<g ${relief({ depth: 5, light: '#fff0d0 0.7', dark: '#5a2a10 0.5' })}><path d="${bow}" fill="none" stroke="#c98a50" stroke-width="26" stroke-linecap="round"/></g>` +
    many([[24, 150], [860, 132]], ([x, y]) => `<g ${relief({ depth: 3 })}>${oval(x!, y!, 19, 19, '#f2675c')}</g>`) + stroke('M330 18C400 12 540 12 620 26', 32, '#f2675c', 'opacity=".9"'), 1.2),
  /** Drawn as it swings out furthest. */
  string: paint(840, 44, `${stroke('M6 8Q420 66 834 8', 5, '#8a5a3a', 'opacity=".35" transform="translate(0 5)"')}${stroke('M6 8Q420 66 834 8', 7, '#a9673c')}` +
    `${stroke('M6 8Q420 66 834 8', 3, '#ffe6bd')}`, 1.2),
  mallet: paint(150, 270, `<g ${relief({ depth: 5 })}>${bar(64, 96, 22, 166, 11, wood)}${bar(14, 12, 122, 96, 26, lit('#ffe0b0', '#e2a166', '#b4733f'))}</g>` +
    `${bar(30, 12, 12, 96, 5, '#a9673c', 'opacity=".45"')}${bar(108, 12, 12, 96, 5, '#a9673c', 'opacity=".45"')}`, 1.4),
  bench: paint(1240, 190, `<g ${relief({ depth: 7, light: '#ffffff 0.6', dark: '#8a4a1e 0.4' })}>${bar(14, 10, 1212, 66, 22, down('#f9d3a2', '#e2aa74'))}</g>` +
    `${many([110, 1060], (x) => bar(x, 74, 60, 116, 8, gradient(['#e2aa74', '#b97a4a'])))}`, 0.9),
  puff1: paint(96, 84, puffs([[34, 40, 24], [62, 38, 22], [48, 54, 24]]), 1.2),
  puff2: paint(90, 80, puffs([[32, 44, 22], [56, 32, 20], [58, 52, 20]]), 1.2),
  lint: paint(24, 24, oval(12, 12, 10, 9, '#ffffff', `opacity=".95" ${blur(1)}`), 1.2),
  tile,
  board: paint(1000, 150, `${stroke('M200 4V36M800 4V36', 8, '#8a5a3a')}<g ${relief({ depth: 6, light: '#ffffff 0.5', dark: '#5a2a10 0.5' })}>` +
    `${bar(14, 28, 972, 110, 28, down('#e2a166', '#b4733f'))}</g>${bar(34, 46, 932, 74, 18, 'none', 'stroke="#fff0d0" stroke-width="3" stroke-dasharray="14 10" opacity=".5"')}`, 1),
  gauge: paint(520, 60, `<g ${relief({ depth: 4, light: '#8a5a3a 0.3', dark: '#ffffff 0.7' })}>${bar(4, 4, 512, 52, 26, '#f3dcc0')}</g>`, 1.2),
  gain: paint(500, 40, `<g ${relief({ depth: 4 })}>${bar(2, 2, 496, 36, 18, down('#ffd15a', '#f7a733'))}</g>`, 1.2),
  laugh1: face('happy'),
  laugh2: face('proud'),
  laugh3: face('curious'),
  floor: paint(800, 580, `${groundShadow(400, 540, 380, 34, 0.45)}<g ${relief({ depth: 7, light: '#ffffff 0.6', dark: '#8a4a1e 0.4' })}>` +
    `${shape('M50 20H750Q786 20 786 56V500Q786 536 750 536H50Q14 536 14 500V56Q14 20 50 20Z', down('#fbe0b8', '#efc48e'))}</g>` +
    many(range(6), (index) => stroke(`M40 ${90 + index * 78}C240 ${76 + index * 78} 520 ${112 + index * 78} 760 ${86 + index * 78}`, 4, '#d9a468', 'opacity=".3"')), 0.8),
};
