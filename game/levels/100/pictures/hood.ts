import { coat } from '../../../../art/coats';
import { over, type Dirt } from '../../../../art/dirt';
import type { Picture, Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { sizes } from '../sizes';

const steel = across('#aeb9c6', '#eef3f7', '#d3dce4', '#f6f9fb', '#9facba');
const brushed = down('#f2f6f9', '#cdd6df', '#a9b5c1');
const enamel = gradient(['#8fe0d6', '#48b9b8', '#2b949c'], { to: [0.5, 1] });
const raised = (depth: number): string => relief({ depth, light: '#ffffff 0.65', dark: '#23485a 0.35' });

const screw = (x: number, y: number, r = 7): string => oval(x, y, r, r, lit('#ffffff', '#c3ccd5', '#8794a1')) + stroke(`M${x - r * 0.5} ${y - r * 0.4}L${x + r * 0.5} ${y + r * 0.4}`, 2.4, '#6d7a88');

/** What always stays on the wall. In the dark behind its front sits the motor. */
const lamp = (x: number): string => `${bar(x - 44, 306, 88, 26, 13, '#8fa0ae')}${bar(x - 38, 310, 76, 17, 8, down('#f4efdc', '#d9d0b4'))}`;
const canopy = 'M152 54H448C460 54 468 60 474 70L584 284C590 296 582 304 570 304H30C18 304 10 296 16 284L126 70C132 60 140 54 152 54Z';
const cavity = 'M112 116H488C498 116 504 122 504 132V268C504 278 498 284 488 284H112C102 284 96 278 96 268V132C96 122 102 116 112 116Z';
const hood = `<g ${raised(5)}>${bar(204, -20, 192, 92, 8, steel)}${shape(canopy, brushed)}</g>${bar(196, 44, 208, 14, 7, '#b9c5cf')}` +
  `${shape(cavity, down('#3a4654', '#56667a'))}${inside(cavity, many(range(9), (index) => bar(112 + index * 44, 116, 10, 170, 5, '#2e3946', 'opacity=".55"')))}` +
  `<g ${raised(3)}>${oval(300, 204, 34, 34, '#8b98a6')}${oval(300, 204, 13, 13, '#e6edf2')}</g>` +
  `<g ${raised(5)}>${bar(2, 294, 596, 60, 20, brushed)}</g>${lamp(58)}${lamp(542)}`;

const lit2 = (x: number): string => `${bar(x - 40, 309, 80, 19, 9, '#fffbe0')}${oval(x, 330, 66, 26, '#fff2b0', 'opacity=".35"')}`;

/** The front, with a window for the filter. */
const [shellWidth, shellHeight] = sizes.shell;
const shellOutline = 'M152 6H488C500 6 510 12 516 24L632 252C640 268 630 278 614 278H26C10 278 0 268 8 252L124 24C130 12 140 6 152 6Z';
const shellHole = 'M118 66H522C532 66 538 72 538 82V232C538 242 532 248 522 248H118C108 248 102 242 102 232V82C102 72 108 66 118 66Z';
const paw = (x: number, y: number, scale: number, hue: string): string => `<g transform="translate(${x} ${y}) scale(${scale})">${oval(0, 8, 15, 12, hue)}` +
  `${many([[-17, -4], [-7, -14], [7, -14], [17, -4]], ([dx, dy]) => oval(dx!, dy!, 5.6, 7, hue))}</g>`;
const shell = paint(shellWidth, shellHeight,
  `<g ${raised(6)}><path fill-rule="evenodd" d="${shellOutline}${shellHole}" fill="${enamel}"/></g>` +
    `${stroke('M150 24L44 250', 9, '#ffffff', 'opacity=".4"')}${paw(320, 38, 0.95, '#fff7ea')}${screw(160, 36)}${screw(480, 36)}${screw(46, 258)}${screw(594, 258)}`, 1.2);

const [panelWidth, panelHeight] = sizes.controls;
const key = (x: number, hue: string, mark: string): string => `<g ${raised(3)}>${oval(x, 48, 27, 27, hue)}</g><g transform="translate(${x} 48)">${mark}</g>`;
const white = '#ffffff';
const blade = shape('M0 0C-9 -7 -8 -17 0 -18C8 -18 6 -8 0 0Z', white);
const panel = paint(panelWidth, panelHeight, `<g ${raised(5)}>${bar(4, 4, panelWidth - 8, panelHeight - 10, 28, down('#fffaf0', '#f4e3c9'))}</g>` +
  key(86, '#f2675c', `${stroke('M-8 -6A11 11 0 1 0 8 -6M0 -14V-2', 4.5, white)}`) +
  key(170, '#3aa9ae', many([0, 120, 240], (turn) => `<g transform="rotate(${turn})">${blade}</g>`)) +
  key(534, '#f7b733', `${oval(0, -3, 9, 9, white)}${bar(-5, 6, 10, 7, 3, white)}`) +
  `${bar(226, 22, 252, 52, 16, down('#2b3d4c', '#41586a'))}${many(range(5), (index) => bar(250 + index * 44, 40, 28, 16, 8, index < 3 ? '#7ff0c8' : '#56707f'))}`, 1.2);

/** A mesh in a frame. */
const [filterWidth, filterHeight] = sizes.filter;
const mesh = many(range(27), (index) => stroke(`M${index * 26 - 110} 222L${index * 26 + 40} 0M${index * 26 - 110} 0L${index * 26 + 40} 222`, 4.4, '#eef3f6'));
const frame = 'M22 6H518C528 6 534 12 534 22V198C534 208 528 214 518 214H22C12 214 6 208 6 198V22C6 12 12 6 22 6Z';
const net = 'M44 28H496C502 28 506 32 506 38V182C506 188 502 192 496 192H44C38 192 34 188 34 182V38C34 32 38 28 44 28Z';
const filter = paint(filterWidth, filterHeight, `${shape(net, '#7f8fa0', 'opacity=".75"')}${inside(net, mesh)}` +
  `<g ${raised(4)}><path fill-rule="evenodd" d="${frame}${net}" fill="${brushed}"/></g><g ${raised(3)}>${bar(236, 176, 68, 26, 13, '#f2675c')}</g>`, 1.2);

/** A wheel of many blades between two rings. */
const vane = `${shape('M-9 -148C2 -136 8 -118 3 -96L-9 -98C-4 -116 -8 -132 -18 -144Z', down('#ffffff', '#b7c6d6'))}`;
const impeller = paint(340, 340, `<g transform="translate(170 170)">${oval(0, 0, 156, 156, '#53677c')}${many(range(30), (index) => `<g transform="rotate(${index * 12})">${vane}</g>`)}` +
  `<g ${raised(5)}>${`<circle r="157" fill="none" stroke="${brushed}" stroke-width="16"/>`}${oval(0, 0, 98, 98, brushed)}</g>` +
  `${many([0, 120, 240], (turn) => `<g transform="rotate(${turn})">${bar(-15, -82, 30, 40, 15, '#5f7388')}</g>`)}` +
  `<g ${raised(4)}>${oval(0, 0, 32, 32, lit('#ffb199', '#f2675c', '#c9453f'))}</g>${oval(0, 0, 10, 10, '#fff1e8')}</g>`, 1.1);

/** Where fat settles before it drips into the cup: copper, with ribs. */
const [plateWidth, plateHeight] = sizes.plate;
const plateShape = 'M26 8H514C526 8 534 16 534 28V190C534 202 526 212 514 212H318C304 212 300 218 290 218H250C240 218 236 212 222 212H26C14 212 6 202 6 190V28C6 16 14 8 26 8Z';
const rib = (index: number): string => stroke(`M${40 + index * 46} 34V178`, 15, '#f7c39a') + stroke(`M${46 + index * 46} 34V178`, 5, '#b5693f', 'opacity=".55"');
const plate = paint(plateWidth, plateHeight, `<g ${raised(5)}>${shape(plateShape, gradient(['#f9cda6', '#e29a6b', '#b9683f'], { to: [0.7, 1] }))}</g>${many(range(11), rib)}` +
  `${stroke('M34 194H506', 8, '#a85c38', 'opacity=".5"')}${screw(24, 24, 6)}${screw(516, 24, 6)}`, 1.1);

/** Glass, with two ears to hang it by. */
const [cupWidth, cupHeight] = sizes.cup;
const glass = 'M40 44H290C288 120 276 172 250 200C240 212 228 216 214 216H116C102 216 90 212 80 200C54 172 42 120 40 44Z';
const cup = paint(cupWidth, cupHeight, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#2f6f8a 0.4' })}>${shape(glass, gradient(['#e6fbff 0.82', '#a9e0ee 0.72'], { to: [0.6, 1] }))}</g>` +
  `<g ${raised(4)}>${bar(14, 18, 302, 38, 19, down('#ffffff', '#d9eef4'))}</g>${gloss(92, 120, 15, 52, { turn: 8, opacity: 0.85 })}${gloss(236, 150, 8, 26, { turn: -12, opacity: 0.6 })}`, 1.1);
/** Full of old fat, down which some of it has run. */
const fat = paint(cupWidth, cupHeight, inside(glass, `${shape('M30 96C70 82 110 108 160 96C210 84 250 106 300 92V230H30Z', down('#f0b53f', '#b8701f'))}` +
  `${many([[80, 130, 12], [130, 168, 17], [214, 140, 10], [238, 180, 13], [176, 190, 8]], ([x, y, r]) => oval(x!, y!, r!, r!, '#ffd77a', 'opacity=".75"'))}` +
  `${stroke('M30 98C70 84 110 110 160 98C210 86 250 108 300 94', 9, '#ffdf94')}`) +
  `<g ${relief({ depth: 3, light: '#fff2c0 0.9', dark: '#7a4310 0.4' })}>` +
    `${many([[70, 40, 62], [120, 44, 34], [238, 42, 78], [276, 40, 40]], ([x, y, long]) => bar(x! - 9, y! - 14, 18, long!, 9, '#d8962f'))}</g>`, 0.8);

const greasy: readonly Dirt[] = [{ kind: 'grease', colour: '#c98a2c', covers: 0.4 }, { kind: 'drips', colour: '#8d5522', covers: 0.22, seed: 3 }];
const sticky = (seed: number, more: readonly Dirt[] = []): readonly Dirt[] => [...more, ...greasy.map((one) => ({ ...one, seed: seed + (one.seed ?? 1) }))];

const washed = (name: string, thing: Picture, seed: number, more: readonly Dirt[] = []): Pictures => ({
  [name]: thing,
  [`${name}Grease`]: over(thing, ...sticky(seed, more)),
  [`${name}Foam`]: coat(thing, 'foam', { seed, density: 0.4 }),
});

const body = paint(...sizes.hood, hood, 1.2);

const egg = paint(120, 40, `<g ${relief({ depth: 2 })}>${shape('M6 22C8 8 30 10 44 6C64 0 84 8 98 10C116 14 118 30 100 34C76 40 58 34 40 37C20 40 4 34 6 22Z', '#fffdf6')}</g>` +
  `<g ${relief({ depth: 2 })}>${oval(60, 18, 19, 11, lit('#ffe27a', '#f9b233'))}</g>`);

export const hoodPictures: Pictures = {
  hood: body,
  lights: paint(...sizes.hood, lit2(58) + lit2(542), 0.8),
  duct: paint(192, 300, bar(0, 0, 192, 300, 0, steel), 0.5),
  hoodFilm: over(body, { kind: 'haze', covers: 0.3 }, { kind: 'grease', colour: '#c98a2c', covers: 0.2, seed: 9 }),
  egg,
  ...washed('shell', shell, 2),
  ...washed('controls', panel, 4),
  ...washed('impeller', impeller, 5, [{ kind: 'dust', colour: '#8f7a62', covers: 0.3 }]),
  impellerFluff: over(impeller, { kind: 'dust', colour: '#9b8468', covers: 0.45, seed: 8, size: 0.5 }),
  ...washed('plate', plate, 7),
  ...washed('filter', filter, 9),
  filterSlurry: coat(filter, 'foam', { seed: 3, colour: '#caa06a', density: 0.4 }),
  cup,
  cupGrease: fat,
};
