import { emoji, place, type Picture, type Pictures } from '../picture';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { across, blur, colour, down, gloss, inside, lit, paint, relief, softShadow, tube } from '../style';
import { pawPrint } from '../ui';

const solid = relief({ depth: 5, light: '#ffffff 0.8', dark: '#4a2a5e 0.3' });
const fine = relief({ depth: 2.5 });

/* The shaker: all that can be in it is drawn in the same box, 124 units wide and 210 high. */
const shakerBox = [124, 210] as const;
const shakerShape = 'M12 54H112L100 192Q99 202 89 202H35Q25 202 24 192Z';
const shakerInside = 'M18 58H106L95 190Q94 196 88 196H36Q30 196 29 190Z';
const inShaker = (markup: string): Picture => paint(...shakerBox, inside(shakerInside, markup), 1.6);
const surface = (y: number, half: number, hue: string): string => oval(62, y, half, 6, hue);

const shakerBack = paint(...shakerBox, `<g ${softShadow({ y: 4, soft: 4 })}>${shape(shakerShape, across('#d3eaf3 0.9', '#f2fbff 0.9', '#b9dcea 0.9'))}</g>${oval(62, 56, 49, 8, '#b4d6e4')}`, 1.6);
const shakerFront = paint(...shakerBox,
  `${shape(shakerShape, across('#8fc4dc 0.4', '#ffffff 0.04', '#ffffff 0', '#7fb4d0 0.4'))}` +
    `${shape('M24 180L25 192Q26 202 35 202H89Q99 202 100 192L101 180Q62 190 24 180Z', '#8fc4dc', 'opacity=".35"')}` +
    `<ellipse cx="62" cy="56" rx="49" ry="8" fill="none" stroke="#ffffff" stroke-width="4.5"/>` +
      `${many(range(5), (index) => bar(84, 88 + index * 20, index % 2 ? 9 : 15, 3, 1.5, '#ffffff', 'opacity=".85"'))}` +
      gloss(32, 116, 5, 42, { turn: 4, opacity: 0.9 }), 1.6);

/** The lid has ears: it is a cat's shop. */
const lidMarkup = `<g ${solid}>${shape('M26 30L22 4Q22 -1 27 2L46 16ZM98 30L102 4Q102 -1 97 2L78 16Z', across('#ffb59c', '#f2675c'))}` +
  `${shape('M12 52C12 24 34 12 62 12S112 24 112 52Q112 60 104 60H20Q12 60 12 52Z', lit('#ffc2a8', '#f47a68', '#cf4a48'))}</g>` +
  `<g ${fine}>${bar(8, 46, 108, 18, 9, across('#ffd2bd', '#ff9d7e', '#d94f4c'))}</g>${pawPrint(62, 31, '#fff3e0', 0.72)}${gloss(36, 26, 10, 4, { turn: -28 })}`;
const shakerLid = paint(124, 70, `<g transform="translate(0 2)">${lidMarkup}</g>`, 1.6);
const lidAlone = paint(130, 80, `<g ${softShadow({ y: 4, soft: 4 })}><g transform="translate(3 6)">${lidMarkup}</g></g>`, 1.4);

const syrup = (top: number): Picture => inShaker(`${bar(0, top, 124, 200, 0, down('#ffc24a', '#e8891c'))}${surface(top, 37, '#ffe08a')}`);
const ice = emoji('ice', 54);
const cube = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})" opacity=".92">${place(ice, -27, -27)}</g>`;
const cubes = (places: readonly (readonly [number, number, number])[]): Picture => inShaker(many(places, ([x, y, turn]) => cube(x, y, turn)));
/** As many as were put in. */
const lower = [[52, 166, 10]] as const;

/** White, so that each tea can colour it. */
const fill = (top: number, half: number): string => `${bar(0, top, 124, 210, 0, down('#ffffff 0.78', '#f2dcd2 0.94', '#d8b4a6 0.97'))}${surface(top, half, '#ffffff')}`;
const tea = inShaker(fill(98, 42));
const milkCloud = inShaker(
  `${bar(0, 78, 124, 84, 0, down('#fffaf0', '#fff5e6 0.9', '#fff6e8 0'))}<g ${blur(2.5)}>${many([[28, 132, 16], [50, 146, 20], [76, 138, 18], [96, 130, 14], [62, 162, 9], [40, 166, 7]], ([x, y, r]) =>
    oval(x!, y!, r!, r! * 1.1, '#fff6e8', 'opacity=".9"'))}</g>${surface(78, 44, '#ffffff')}`);
/** Shaken, with froth on it. */
export const milkTea = (...hues: readonly [string, string, string]): Picture => inShaker(`${bar(0, 74, 124, 210, 0, down(...hues))}${many(range(26), (index) =>
  oval(20 + ((index * 37) % 86), 70 + ((index * 13) % 15), 4 + (index % 4), 4 + (index % 3), lit('#fffaf0', '#f4dcbc'), 'opacity=".95"'))}`);

/* The cup to take away, 140 units wide and 196 high: what is in it is worth seeing. */
const cupBox = [140, 196] as const;
const cupShape = 'M13 16H127L113 180Q112 190 102 190H38Q28 190 27 180Z';
const cupInside = 'M18 20H122L109 178Q108 185 101 185H39Q32 185 31 178Z';
export const inCup = (markup: string): Picture => paint(...cupBox, inside(cupInside, markup), 1.6);
const cupBack = paint(...cupBox, `<g ${softShadow({ y: 4, soft: 4 })}>${shape(cupShape, across('#dcecf2 0.85', '#fbfeff 0.85', '#c6e0ea 0.85'))}</g>${oval(70, 17, 56, 9, '#c2dde8')}`, 2.2);
const cupFront = paint(...cupBox,
  `${shape(cupShape, across('#8fc4dc 0.34', '#ffffff 0.02', '#ffffff 0', '#7fb4d0 0.34'))}` +
    `${inside(cupShape, `<g ${fine}>${shape('M10 136Q70 150 130 136V176Q70 190 10 176Z', down('#fff6e6', '#ffdcb8'))}</g>`)}${pawPrint(70, 161, colour.coral, 0.95)}` +
      `<path d="M14 17A56 9 0 0 0 126 17" fill="none" stroke="#ffffff" stroke-width="5.5" stroke-linecap="round"/>${gloss(36, 78, 5, 40, { turn: 4, opacity: 0.9 })}` +
        `${gloss(107, 72, 2.5, 26, { turn: -5, opacity: 0.7 })}`, 2.2);
const cupTea = inCup(`${bar(0, 44, 140, 160, 0, down('#dfa66f', '#b9713f', '#9a5430'))}${oval(70, 44, 51, 8, '#eec294')}`);

/** What has dissolved: the tea gets paler from above. */
const cupHaze = paint(...cupBox, inside(cupInside, bar(0, 44, 140, 110, 0, down('#fff6e6 0.95', '#fbe3c4 0.6', '#f2d0a6 0'))), 0.8);

/** Cream on its way down, like ink in water: threads from a common cloud, each with a round head, and torn a little by the tea. */
type Thread = readonly [x: number, length: number, head: number, sway: number];
const veil = (seed: number, threads: readonly Thread[]): Picture => {
  const torn = `<filter id="torn${seed}" x="-20%" y="-10%" width="140%" height="120%"><feTurbulence type="fractalNoise" baseFrequency=".045 .03" numOctaves="2" seed="${seed}" result="noise"/>` +
    '<feDisplacementMap in="SourceGraphic" in2="noise" scale="17" xChannelSelector="R" yChannelSelector="G"/><feGaussianBlur stdDeviation=".9"/></filter>';
  const drawn = many(threads, ([x, length, head, sway]) =>
    shape(tube([[x, 0], [x + sway * 0.5, length * 0.35], [x - sway * 0.4, length * 0.65], [x + sway, length - head]], head * 2.5, head * 1.1, head * 0.6, head * 0.9), 'inherit') +
      oval(x + sway, length - head, head * 1.25, head, 'inherit') + oval(x + sway - head, length - head * 1.5, head * 0.62, head * 0.55, 'inherit') + oval(x + sway +
        head, length - head * 1.5, head * 0.62, head * 0.55, 'inherit'));
  const wash = down('#ffffff', '#fffaf0 0.95', '#fff3de 0.8');
  return paint(108, 108, `${torn}<mask id="veil${seed}"><g filter="url(#torn${seed})" fill="#ffffff">${shape('M8 -4H100V8Q78 16 54 10T8 9Z', 'inherit')}${drawn}</g></mask>` +
    `<g mask="url(#veil${seed})">${bar(0, 0, 108, 108, 0, wash)}</g>`, 2);
};

/** A swirl of whipped cream over the rim; its foot lies on the tea. */
const turn = (y: number, half: number, high: number): string => `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#d99a5a 0.42' })}>` +
  `${shape(`M${70 - half} ${y}C${70 - half - 8} ${y - high} ${70 - half * 0.5} ${y - high * 1.1} 70 ${y - high * 0.86}C${70 + half * 0.5} ${y - high * 1.3} ${70 + half +
    9} ${y - high * 0.8} ${70 + half} ${y}` +
    `C${70 + half * 0.6} ${y + high * 0.5} ${70 - half * 0.6} ${y + high * 0.5} ${70 - half} ${y}Z`, lit('#ffffff', '#fffaf0', '#ffe9cc'))}</g>`;
const creamTop = paint(140, 116, turn(88, 50, 30) + turn(66, 39, 27) + turn(46, 26, 24) +
  `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#d99a5a 0.4' })}>${shape('M54 32C52 18 66 18 72 4C78 8 90 20 86 32C82 40 58 40 54 32Z', lit('#ffffff', '#fffaf0', '#ffe9cc'))}</g>`, 2.2);

const pecanMarkup = `<g ${relief({ depth: 3, light: '#ffd9a0 0.7', dark: '#4a1a0e 0.45' })}>${oval(30, 21, 27, 17, lit('#d9935a', '#a9602f', '#7a3e1c'))}</g>` +
  stroke('M6 21Q30 17 54 21', 3.5, '#6b3416', 'opacity=".75"') + many([[12, 12, 30], [14, 29, 28], [16, 16, 0], [15, 25, 0]], ([x, y], index) =>
    stroke(`M${x} ${y}Q30 ${index % 2 ? y! + 5 : y! - 5} ${60 - x!} ${y}`, 2.2, '#7a3e1c', 'opacity=".5"'));
export const pecan = paint(60, 42, pecanMarkup, 2.2);

/** On the nose of whoever couldn't wait. */
const dollop = paint(70, 62, `<g transform="translate(-35 -22) scale(1)">${turn(66, 26, 18)}${turn(52, 17, 16)}</g><g ${relief({ depth: 2, light: '#ffffff 1', dark: '#d99a5a 0.4' })}>` +
  `${shape('M27 20C26 12 34 12 37 3C42 6 47 14 44 20C42 25 29 25 27 20Z', lit('#ffffff', '#fffaf0', '#ffe9cc'))}</g>`, 1.8);

export const glasses: Pictures = {
  dollop,
  shakerBack, shakerFront, shakerLid, lidAlone, syrupOnce: syrup(172), syrupTwice: syrup(152), iceOnce: cubes(lower), iceTwice: cubes([...lower, [72, 122, -16]]),
  tea, milkCloud, shaken: milkTea('#f1cfa6', '#dba678', '#c98a5c'), cupBack, cupFront, cupTea, cupHaze, creamTop, 
  veilOne: veil(3, [[20, 62, 6, 4], [38, 92, 8, -5], [57, 48, 5, 3], [74, 80, 7, 5], [90, 54, 5, -5]]),
  veilTwo: veil(8, [[16, 44, 5, 4], [30, 74, 6, 5], [50, 100, 8, 4], [68, 58, 6, -4], [84, 88, 7, -6]]),
  pecan,
};
