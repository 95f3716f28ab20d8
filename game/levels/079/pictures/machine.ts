import { coat } from '../../../../art/coats';
import { over, type Dirt } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, glow, gloss, gradient, paint, relief, softShadow } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { left, right, sizes, topAt, tubs } from '../sizes';

const raised = (depth: number): string => relief({ depth, light: '#ffffff 0.75', dark: '#23485a 0.35' });
const enamel = down('#ffffff', '#eef4f8', '#d5e2ea');
const steel = gradient(['#ffffff', '#cfdae4', '#93a5b5'], { to: [1, 1] });
const aqua = gradient(['#b9efe8', '#62c6c4', '#2f97a0'], { to: [0.6, 1] });
const [width, height] = sizes.machine;
const inBody = ([x, y]: readonly [number, number]): readonly [number, number] => [width / 2 + x, height / 2 - y];
const wells = [[...inBody(left), tubs.left], [...inBody(right), tubs.right]] as const;

/** Looked into from above: holes all around, and the dark of its bottom. */
const well = ([x, y, r]: readonly [number, number, number]): string => `<g ${raised(4)}>${oval(x, y, r + 9, r + 9, steel)}</g>${oval(x, y, r, r, glow('#6f8496', '#8fa3b3', '#c3d1dc'))}` +
  `${many(range(28), (index) => oval(x + Math.cos((index * Math.PI) / 14) * (r - 15), y + Math.sin((index * Math.PI) / 14) * (r - 15), 4.5, 4.5, '#5d7284', 'opacity=".7"'))}` +
  `<circle cx="${x}" cy="${y}" r="${r * 0.76}" fill="none" stroke="#5d7284" stroke-width="5" opacity=".4"/>`;

const body = paint(width, height, `<g ${softShadow({ y: 8, soft: 6 })}>${bar(60, 486, 90, 46, 12, '#5b6f80')}${bar(630, 486, 90, 46, 12, '#5b6f80')}` +
  `<g ${raised(6)}>${bar(14, 380, 752, 136, 34, down('#dfeaf1', '#bfd2de', '#a5bccb'))}</g><g ${raised(6)}>${bar(26, 6, 728, 150, 34, down('#fff7ea', '#f6e2c8'))}</g>` +
  `<g ${raised(6)}>${bar(8, 92, 764, 352, 40, enamel)}</g></g>${wells.map(well).join('')}` +
  `${pawPrint(390, 478, '#ffffff', 1.5)}${bar(210, 470, 120, 9, 4, '#ffffff', 'opacity=".6"')}${bar(450, 470, 120, 9, 4, '#ffffff', 'opacity=".6"')}` +
  `${bar(306, 28, 168, 46, 14, down('#2b3d4c', '#41586a'))}${many(range(5), (index) => bar(324 + index * 28, 43, 18, 16, 6, index < 3 ? '#7ff0c8' : '#56707f'))}`, 0.9);

const knob = (mark: string, hue: string): Picture => paint(92, 92, `<g ${softShadow({ y: 3, soft: 3 })}><g ${raised(5)}>${oval(46, 46, 37, 37, hue)}</g></g>` +
  `<g ${raised(3)}>${bar(37, 12, 18, 68, 9, '#fff7ea')}</g>${mark}`, 1.2);

// ---- what comes off

const windowIn = (w: number, h: number, r: number): string => `M${w / 2 - r} ${h / 2}A${r} ${r} 0 1 0 ${w / 2 + r} ${h / 2}A${r} ${r} 0 1 0 ${w / 2 - r} ${h / 2}Z`;
const plate = (w: number, h: number): string => `M34 4H${w - 34}Q${w - 4} 4 ${w - 4} 34V${h - 34}Q${w - 4} ${h - 4} ${w - 34} ${h - 4}H34Q4 ${h - 4} 4 ${h - 34}V34Q4 4 34 4Z`;
const lid = ([w, h]: readonly [number, number], r: number): Picture => paint(w, h, `<g ${softShadow({ y: 3, soft: 3 })}><g ${raised(6)}><path fill-rule="evenodd" d="${plate(w, h)}` +
  `${windowIn(w, h, r)}" fill="${aqua}"/></g></g>` +
  `${oval(w / 2, h / 2, r, r, gradient(['#ffffff 0.5', '#bfeaff 0.2', '#dff6ff 0.36'], { to: [1, 1] }))}<circle cx="${w / 2}" cy="${h / 2}" r="` +
    `${r + 3}" fill="none" stroke="#ffffff" stroke-width="8"/>` +
  `${gloss(w / 2 - r * 0.42, h / 2 - r * 0.5, r * 0.34, r * 0.16, { turn: -38 })}<g ${raised(3)}>${bar(w / 2 - 44, h - 34, 88, 16, 8, '#fff7ea')}</g>`, 0.95);
const leftLid = lid(sizes.leftLid, 110);
const rightLid = lid(sizes.rightLid, 84);

const [panelWidth, panelHeight] = sizes.panel;
const panel = paint(panelWidth, panelHeight, `<g ${softShadow({ y: 3, soft: 3 })}><g ${raised(5)}>` +
  `<path fill-rule="evenodd" d="${plate(panelWidth, panelHeight)}${windowIn(panelWidth, panelHeight, 94)}" fill="${gradient(['#f4ecff', '#d3c4ec', '#a995cc'], { to: [0.6, 1] })}"/></g></g>` +
  `${stroke('M40 40H90M166 282H216', 6, '#ffffff', 'opacity=".6"')}`, 1);
const spinLid = paint(196, 196, `<g ${softShadow({ y: 3, soft: 3 })}><g ${raised(6)}>${oval(98, 98, 93, 93, gradient(['#ffe6b8', '#fbbf62', '#e8963a'], { to: [0.7, 1] }))}</g></g>` +
  `${many(range(8), (index) => `<g transform="rotate(${index * 45} 98 98)">${bar(93, 24, 10, 26, 5, '#b9692a', 'opacity=".5"')}</g>`)}<g ${raised(4)}>${bar(62, 84, 72, 28, 14, '#fff7ea')}</g>`, 1);

/** The wheel that moves the water: four waves around its middle. */
const pulsator = paint(226, 226, `<g ${softShadow({ y: 3, soft: 3 })}><g ${raised(5)}>${oval(113, 113, 108, 108, gradient(['#e6f3ff', '#a9cdf2', '#6f9fd6'], { to: [0.7, 1] }))}</g></g>` +
  `${many(range(24), (index) => oval(113 + Math.cos((index * Math.PI) / 12) * 95, 113 + Math.sin((index * Math.PI) / 12) * 95, 3.6, 3.6, '#4d7db8', 'opacity=".7"'))}` +
  `<g ${raised(5)}>${many([0, 90, 180, 270], (turn) => `<g transform="rotate(${turn} 113 113)">${shape('M104 96C88 70 96 40 120 28C138 44 134 76 122 98Z', '#f4faff')}</g>`)}</g>` +
    `${oval(113, 113, 30, 30, '#86b2e0')}`, 1.2);
const ring = (r: number, count: number): string =>
  many(range(count), (index) => oval(103 + Math.cos((index * Math.PI * 2) / count) * r, 103 + Math.sin((index * Math.PI * 2) / count) * r, 4, 4, '#5d7284'));
/** Spins the laundry dry. */
const basket = paint(206, 206, `<g ${softShadow({ y: 3, soft: 3 })}><g ${raised(6)}>${oval(103, 103, 98, 98, steel)}</g></g>${oval(103, 103, 80, 80, glow('#93a5b5', '#b3c2cf', '#dbe5ed'))}` +
  `${ring(70, 22)}${ring(54, 16)}${ring(38, 10)}` +
  `<g ${raised(3)}>${oval(103, 103, 24, 24, '#d9e4ec')}</g>`, 1.2);
const cap = (hue: string): Picture => paint(76, 76, `<g ${softShadow({ y: 2, soft: 2 })}><g ${raised(4)}>` +
  `${many(range(6), (index) => `<g transform="rotate(${index * 60} 38 38)">${oval(38, 14, 10, 10, hue)}</g>`)}` +
  `${oval(38, 38, 25, 25, hue)}</g></g>${oval(38, 38, 9, 9, '#fff7ea')}`, 1.2);
const screw = paint(46, 46, `<g ${softShadow({ y: 2, soft: 2 })}><g ${raised(3)}>${oval(23, 23, 19, 19, steel)}</g></g>${stroke('M12 23H34M23 12V34', 6, '#5d7284')}`, 1.2);

// ---- what lies on it

const [topWidth, topHeight] = sizes.top;
const onTop = ([x, y]: readonly [number, number], [w, h]: readonly [number, number] = [0, 0]): readonly [number, number] => [topWidth / 2 + x - topAt[0] - w / 2, topHeight / 2 - y + topAt[1] - h / 2];
const lids = paint(topWidth, topHeight, place(leftLid, ...onTop(left, sizes.leftLid)) + place(rightLid, ...onTop(right, sizes.rightLid)));
const disc = (at: readonly [number, number], r: number): string => oval(...onTop(at), r, r, '#ffffff');
const bottoms = paint(topWidth, topHeight, disc(left, tubs.left) + disc(right, tubs.right));

const old: readonly Dirt[] = [{ kind: 'scale', covers: 0.35, seed: 4 }, { kind: 'mould', covers: 0.3, seed: 7 }, { kind: 'drips', colour: '#8f6c42', covers: 0.2, seed: 2 }];
const scum: readonly Dirt[] = [{ kind: 'mud', colour: '#8a7350', covers: 0.42, seed: 12 }, { kind: 'mould', covers: 0.2, seed: 5 }];
const spares = wells.map(([x, y, r]) => [x, y, r + 6, r + 6] as const);

// ---- water, and what turns in it

const water = paint(280, 280, `${oval(140, 140, 138, 138, glow('#dff6ff', '#9adcf7', '#5ab8ec', '#7fd0f4'))}` +
  `<circle cx="140" cy="140" r="130" fill="none" stroke="#ffffff" stroke-width="7" opacity=".6"/>`, 0.8);
const swirl = paint(260, 260, many([0, 120, 240], (turn) => `<g transform="rotate(${turn} 130 130)">${stroke('M130 130C150 84 200 84 218 132', 12, '#ffffff', 'opacity=".75"')}` +
  `${stroke('M138 104C168 58 222 74 240 118', 7, '#ffffff', 'opacity=".5"')}</g>`), 0.8);

export const machinePictures: Pictures = {
  body, leftLid, rightLid, frame: panel, spinLid, pulsator, basket, screw, water, swirl,
  leftCap: cap('#f2675c'),
  rightCap: cap('#3aa9ae'),
  power: knob(`${stroke('M46 24V40', 6, '#f2675c')}`, gradient(['#ffb199', '#f2675c', '#d94a4a'])),
  drain: knob(`${stroke('M46 24V40', 6, '#2f97a0')}`, aqua),
  lidsDirt: over(lids, ...old),
  lidsFoam: coat(lids, 'foam', { seed: 3, density: 0.36 }),
  lidsSuds: coat(lids, 'foam', { seed: 4, colour: '#c9b79a', size: 0.7, density: 0.36 }),
  tubsGel: coat(bottoms, 'cream', { seed: 5, colour: '#c3a5f0', density: 0.36 }),
  tubsFoam: coat(bottoms, 'foam', { seed: 6, density: 0.36 }),
  tubsScum: over(bottoms, ...scum),
  tubsScale: over(bottoms, { kind: 'scale', covers: 0.4, seed: 9 }, { kind: 'mould', covers: 0.25, seed: 3 }),
  bodyDirt: over(body, { kind: 'drips', colour: '#a5865a', covers: 0.1, seed: 6, spares }, { kind: 'splashes', colour: '#b59a70', covers: 0.08, seed: 8, spares }),
  // For both parts that turn.
  roundDirt: over(pulsator, { ...scum[0]!, seed: 14 }, { ...scum[1]!, seed: 14 }),
  roundFoam: coat(pulsator, 'foam', { seed: 14, size: 0.6, density: 0.5 }),
  roundSuds: coat(pulsator, 'foam', { seed: 15, colour: '#c9b79a', size: 0.45, density: 0.5 }),
};
