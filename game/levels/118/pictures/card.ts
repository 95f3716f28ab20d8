import { coat } from '../../../../art/coats';
import { dirtFor, over, type Dirt } from '../../../../art/dirt';
import { place, silhouette, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blur, down, glow, gradient, lit, paint, relief, softShadow, through } from '../../../../art/style';
import { looseHair } from '../../../../art/textures';
import { pawPrint } from '../../../../art/ui';
import { chipAt, fans, fansUp, sizes } from '../sizes';

const raised = (depth: number): string => relief({ depth, light: '#ffffff 0.7', dark: '#3a2450 0.35' });
const at = (x: number, y: number, markup: string): string => `<g transform="translate(${x} ${y})">${markup}</g>`;
const [width, height] = sizes.board;
const middle = [width / 2, height / 2] as const;
const chipX = middle[0] + chipAt[0];
const chipY = middle[1] - chipAt[1];

// ---- the board, with a plate at its left end and gold below

const boardShape = 'M36 16H676Q692 16 692 32V242Q692 258 676 258H452V282H186V258H36Z';
const memory = (x: number, y: number, w: number, h: number): string => `<g ${raised(3)}>${bar(x, y, w, h, 6, down('#5b4574', '#33244a'))}</g>` +
  `${bar(x + 8, y + 8, w - 16, 5, 2, '#8a6fa8', 'opacity=".6"')}`;
const coil = (x: number, y: number): string => `<g ${raised(3)}>${bar(x, y, 42, 42, 9, down('#d5dde6', '#8f9db0'))}${bar(x + 9, y + 9, 24, 24, 6, '#7c8aa0')}</g>`;
const can = (x: number, y: number, hue: string): string => `<g ${raised(3)}>${oval(x, y, 15, 15, lit('#ffffff', hue, '#4a3763'))}</g>`;
const tracks = ['M70 60H190V100H250', 'M70 220H180V190H250', 'M410 96H470V60H650', 'M410 180H480V226H650', 'M300 220V252M330 220V252M360 220V252', 'M300 60V30H420', 'M520 44V236M534 44V236'];
const board = paint(width, height, `<g ${softShadow({ y: 5, soft: 5 })}><g ${raised(4)}>${shape(boardShape, gradient(['#7cdba4', '#36a574', '#1f7a58'], { to: [0.7, 1] }))}</g></g>` +
  `${many(tracks, (d) => stroke(d, 5, '#ffe9a0', 'opacity=".8"'))}${many(range(19), (index) => bar(196 + index * 13.2, 256, 8, 24, 2, down('#ffe9a0', '#e0a045')))}` +
  `${many([[52, 34], [674, 34], [674, 240], [52, 240]], ([x, y]) => oval(x!, y!, 9, 9, '#fff3c8') + oval(x!, y!, 4, 4, '#2a5a44'))}` +
  `${bar(chipX - 80, chipY - 80, 160, 160, 12, '#1f7a58', 'opacity=".75"')}` +
  `${many([[96, 92, 78, 44], [96, 150, 78, 44], [180, 92, 56, 44], [180, 150, 56, 44]], ([x, y, w, h]) => memory(x!, y!, w!, h!))}` +
  `${many([[424, 96], [424, 148]], ([x, y]) => memory(x!, y!, 66, 40))}${many(range(6), (index) => coil(556 + (index % 2) * 56, 66 + Math.floor(index / 2) * 54))}` +
  `${can(92, 58, '#f7b733')}${can(132, 58, '#f2675c')}${can(92, 226, '#5bb8f2')}${can(132, 226, '#f7b733')}${can(452, 230, '#f2675c')}${can(496, 44, '#5bb8f2')}` +
  `<g ${raised(4)}>${bar(4, 4, 36, 282, 8, across('#f4f7fa', '#c3ccd8', '#8f9db0'))}</g>${many([40, 106, 172], (y) => bar(13, y, 17, 48, 5, '#4a3763'))}`, 1.05);

// ---- what does all the work, and what has done too much of it

const legs = many([0, 90, 180, 270], (turn) => `<g transform="rotate(${turn} 59 59)">${many(range(7), (index) => bar(17 + index * 13, 0, 7, 14, 2, '#d5dde6'))}</g>`);
const die = (hue: string, rim: string): string => `${legs}<g ${raised(4)}>${bar(8, 8, 102, 102, 14, rim)}${bar(20, 20, 78, 78, 16, hue)}</g>`;
const chip = paint(...sizes.chip, die(gradient(['#fff6e0', '#ffd27a', '#f2a13c'], { to: [1, 1] }), '#8a6fa8') +
  `${stroke('M38 56Q44 46 50 56M68 56Q74 46 80 56M52 68Q56 74 59 68Q63 74 67 68', 5, '#6a3b1e')}${oval(36, 68, 7, 4.5, '#ff8f80', 'opacity=".8"')}` +
    `${oval(82, 68, 7, 4.5, '#ff8f80', 'opacity=".8"')}`, 1.4);
const burnt = paint(...sizes.chip, die(gradient(['#8f8290', '#5f5262', '#3c303f'], { to: [1, 1] }), '#3a2a50') +
  `${oval(66, 50, 46, 42, glow('#1d1018 0.9', '#3a1a1a 0.5', '#5a2a20 0'))}${stroke('M100 14L80 34L88 44L66 58L74 68L58 84', 5, '#ff9a5c')}` +
  `${stroke('M34 46L46 58M46 46L34 58M62 46L74 58M74 46L62 58M44 80Q54 70 66 80', 5, '#ffe9d6')}`, 1.4);
/** Silver beads all around it. */
const bead = (x: number): string => `${oval(x, 10, 7.5, 8.5, lit('#ffffff', '#c6d2e0', '#7d8da6'))}`;
const solder = paint(...sizes.joints, many([0, 90, 180, 270], (turn) => `<g transform="rotate(${turn} 80 80)">${many(range(7), (index) => bead(41 + index * 13))}</g>`), 1.4);

// ---- what cools it

const [pipesWidth, pipesHeight] = sizes.pipes;
const copper = down('#ffd9b4', '#ee9c66', '#b4623a');
const pipe = (y: number, end: number): string => `<g ${relief({ depth: 3, light: '#fff1e0 0.9', dark: '#6a2a1a 0.4' })}>${bar(end, y, pipesWidth - end * 2, 22, 11, copper)}</g>`;
const pipes = paint(pipesWidth, pipesHeight, `<g ${softShadow({ y: 4, soft: 4 })}>${pipe(12, 40)}${pipe(47, 14)}${pipe(82, 4)}${pipe(117, 14)}${pipe(152, 40)}</g>` +
  `<g ${raised(5)}>${bar(196, 6, 170, 178, 18, gradient(['#ffe3c6', '#f0a878', '#c4724a'], { to: [1, 1] }))}</g>` +
    `${many([[214, 24], [348, 24], [214, 166], [348, 166]], ([x, y]) => oval(x!, y!, 8, 8, '#fff1e0'))}` +
  `${pawPrint(281, 96, '#fff1e0', 2.2)}`, 1);

const [finsWidth, finsHeight] = sizes.fins;
const fin = down('#ffffff', '#dbe3ec', '#a7b4c6');
const fins = paint(finsWidth, finsHeight, `<g ${softShadow({ y: 5, soft: 5 })}>${bar(6, 12, finsWidth - 12, finsHeight - 28, 10, '#6d7b92')}</g>` +
  `<g ${raised(2)}>${many(range(43), (index) => bar(8 + index * 14.1, 6, 10, finsHeight - 16, 4, fin))}</g>` +
  `${many([46, 80, 114, 148], (y) => bar(2, y, finsWidth - 4, 12, 6, copper, 'opacity=".92"'))}`, 0.95);

// ---- the front: three fans in a row, the middle one with ears

const [frontWidth, frontHeight] = sizes.shroud;
const hubs = fans.map((x) => [frontWidth / 2 + x, frontHeight / 2 - fansUp] as const);
const holes = hubs.map(([x, y]) => `M${x - 99} ${y}A99 99 0 1 0 ${x + 99} ${y}A99 99 0 1 0 ${x - 99} ${y}Z`).join('');
const outline = 'M34 44H262L276 10Q280 2 288 8L326 40H374L412 8Q420 2 424 10L438 44H666Q692 44 694 70L698 286Q698 312 672 312H470L446 318H254L230 312H28Q2 312 2 286L6 70Q8 44 34 44Z';
const shroud = paint(frontWidth, frontHeight, `<g ${softShadow({ y: 3, soft: 3 })}><g ${raised(6)}><path fill-rule="evenodd" d="${outline}${holes}" fill="` +
  `${down('#fffaf4', '#f3e0ea', '#d9c0da')}"/></g></g>` +
  `${many([['M286 22L298 40H280Z'], ['M414 22L402 40H420Z']], ([d]) => shape(d!, '#f7a9a0'))}` +
  `${many(hubs, ([x, y]) => `<circle cx="${x}" cy="${y}" r="103" fill="none" stroke="#5b4574" stroke-width="9"/><circle cx="${x}" cy="${y}" r="98" fill="none" stroke="#2f2144" stroke-width="5"/>`)}` +
  `${many([[236, 1], [464, -1]], ([x, side]) => shape(`M${x! - 14} 64H${x! + 14}L${x! + side! * 3} 92Z`, '#f2675c') + shape(`M${x! - 14} 292H${x! + 14}L${x! + side! * 3} 264Z`, '#f2675c'))}` +
  `${many([[26, 66], [674, 66], [26, 290], [674, 290]], ([x, y]) => oval(x!, y!, 8, 8, lit('#ffffff', '#b9aecb', '#7a6f92')))}`, 1.05);

const bladeShape = 'M12 -24C44 -52 58 -74 44 -84C18 -96 -14 -92 -30 -84C-8 -74 0 -50 -8 -28Z';
const fan = paint(196, 196, at(98, 98, `${many(range(7), (index) => `<g transform="rotate(${index * 51.43})">${shape(bladeShape, gradient(['#b79be0', '#8a6fc0', '#5f4a92'], { to: [1, 1] }))}</g>`)}` +
  `<g ${raised(4)}>${oval(0, 0, 33, 33, lit('#ffffff', '#fff1e4', '#e8cfc8'))}</g>${pawPrint(0, 0, '#f2675c', 1.15)}`), 1.05);

const hues = ['#ff6f91', '#ff9a5c', '#ffd75c', '#8be87a', '#5ce0d8', '#5cb8ff', '#8f8bff', '#e07bff'];
const arc = (index: number, r: number): string => {
  const [from, to] = [index, index + 1.04].map((part) => (part / hues.length) * Math.PI * 2);
  const point = (turn: number): string => `${(112 + Math.cos(turn) * r).toFixed(1)} ${(112 + Math.sin(turn) * r).toFixed(1)}`;
  return `M${point(from!)}A${r} ${r} 0 0 1 ${point(to!)}`;
};
const halo = paint(224, 224, `<g ${blur(5)} opacity=".9">${many(hues, (hue, index) => stroke(arc(index, 102), 15, hue))}</g>${many(hues, (hue, index) => stroke(arc(index, 102), 9, hue))}` +
  '<circle cx="112" cy="112" r="102" fill="none" stroke="#ffffff" stroke-width="3" opacity=".8"/>', 0.8);

// ---- what lies on all that

const front = paint(frontWidth, frontHeight, place(shroud, 0, 0) + many(hubs, ([x, y]) => place(fan, x - 98, y - 98)));
const fluff = (thing: Picture, seed: number, ...dirt: readonly Dirt[]): Picture =>
  paint(thing.width, thing.height, through(place(silhouette(thing, '#ffffff', 1), 0, 0), dirtFor([thing.width, thing.height], ...dirt) +
    place(looseHair(thing.width, thing.height, { colours: ['#ffc27a', '#d97b35'], seed }), 0, 0)), 0.45);
const grey = { kind: 'dust', colour: '#b3a08c' } as const;

export const cardPictures: Pictures = {
  board, chip, burnt, solder, pipes, fins, shroud, fan, halo,
  frontDust: fluff(front, 3, { ...grey, covers: 0.55, seed: 3 }, { kind: 'cobweb', covers: 0.3, seed: 5 }),
  pipesDust: over(pipes, { ...grey, covers: 0.3, seed: 8 }),
  finsDust: fluff(fins, 4, { ...grey, covers: 0.5, seed: 4 }),
  boardDust: fluff(board, 6, { ...grey, covers: 0.5, seed: 6 }),
  foam: coat(fins, 'foam', { seed: 4, density: 0.36 }),
  suds: coat(fins, 'foam', { seed: 5, colour: '#c9b49c', size: 0.7, density: 0.36 }),
  drops: coat(fins, 'spray', { seed: 4, size: 1.2, density: 0.36 }),
};
