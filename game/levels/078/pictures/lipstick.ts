import { over } from '../../../../art/dirt';
import { dice } from '../../../../art/dice';
import { foam } from '../../../../art/foam';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blob, down, gloss, gradient, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { sleeve, stick, tube } from '../sizes';

const [width, height] = tube.size;
const gold = across('#b0701e', '#ffe9a8', '#f0bb4a', '#fff3c9', '#d8952c', '#a0601a');
const plum = across('#4a2458', '#9a5cb0', '#6e3a86', '#8a4ea2', '#4a2458', '#38184a');
const red = gradient(['#c41c40', '#ff6a80', '#ee3a58', '#d8254a', '#a81236'], { to: [1, 0] });

const paw = (x: number, y: number): string => `<g ${relief({ depth: 2, light: '#ffffff 0.8', dark: '#2a0a3a 0.5' })}>${oval(x, y + 12, 24, 19, '#f6c95c')}` +
  `${many([[-29, -8], [-11, -23], [11, -23], [29, -8]] as const, ([left, up]) => oval(x + left, y + up, 9, 11, '#f6c95c'))}</g>`;

const neck = `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#3a1010 0.35' })}>${shape('M66 34A84 24 0 0 1 234 34V250H66Z', gold)}</g>${oval(150, 34, 84, 24, '#ffeab0')}`;
const clean = paint(width, height, `${neck}${oval(150, 35, 75, 19, down('#5a2a1e', '#9a5a34'))}` +
  `${stroke('M68 62Q150 88 232 62', 4, '#a8661a', 'opacity=".45"')}` +
  `<g ${relief({ depth: 5, light: '#ffffff 0.5', dark: '#1a0428 0.45' })}>${bar(36, 250, 228, 204, 26, plum)}</g>` +
  `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#5a2a0a 0.4' })}>${bar(48, 234, 204, 28, 10, gold)}${bar(36, 424, 228, 16, 6, gold)}</g>` +
  `${paw(150, 346)}${gloss(62, 344, 6, 56, { turn: 0, opacity: 0.55 })}`, 1.4);

/** It stands in the mouth: its lower end is round. */
const whole = `M0 200V78C0 34 56 2 100 2C128 4 140 26 140 62V200A70 17 0 0 1 0 200Z`;
const facet = 'M12 92C10 48 60 12 98 12C124 14 128 38 120 62C104 104 42 128 20 118C13 112 12 104 12 92Z';
const bullet = `<g ${relief({ depth: 5, light: '#ffc8d0 0.7', dark: '#5a0418 0.45' })}>${shape(whole, red)}</g>${shape(facet, lit('#ff9aa8', '#f9566e', '#e2304f'), 'opacity=".9"')}` +
  `${gloss(74, 46, 30, 10, { turn: -36, opacity: 0.65 })}${gloss(22, 160, 5, 30, { turn: 0, opacity: 0.5 })}`;
const part = (clip: string, top: number, high: number, seen = ''): Picture => paint(140, high, `<g transform="translate(0 ${-top})"><g ` +
  `${relief({ depth: 4, light: '#ffc8d0 0.7', dark: '#5a0418 0.45' })}>` +
  `${inside(clip, shape(whole, red))}</g>${seen}</g>`, 1.3);

const roll = dice(5);
const chunks = many(range(9), (index) => {
  const [x, y, r] = [[34, 40], [70, 44], [104, 40], [50, 26], [88, 25], [68, 14], [22, 48], [118, 49], [88, 48]][index]!.concat(roll(13, 20)) as [number, number, number];
  const points = range(5).map((corner): Point => [x + Math.cos(corner * 1.26 + index) * r, y + Math.sin(corner * 1.26 + index) * r * 0.7]);
  return `<g ${relief({ depth: 3, light: '#ffd0d8 0.7', dark: '#5a0418 0.4' })}>${shape(blob(points), ['#ee3a58', '#d8254a', '#ff6a80'][index % 3]!)}</g>`;
});

const [wide, high] = sleeve;
const rubber = `M14 ${high - 10}V96C14 34 62 8 104 8C156 8 186 40 186 92V${high - 10}Q100 ${high + 12} 14 ${high - 10}Z`;
const skin = `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#2a7a8a 0.35' })}>${shape(rubber, across('#6fcdd0 0.85', '#c9f4f2 0.34', '#c9f4f2 0.2', '#a8e8e8 0.34', '#6fcdd0 0.85'))}</g>` +
  `${bar(6, high - 34, 188, 26, 12, across('#5bbcc2', '#c9f4f2', '#5bbcc2'))}${gloss(40, 120, 7, 62, { turn: 4, opacity: 0.8 })}`;
const hollow = shape(whole, '#2f8f98', `opacity=".28" transform="translate(30 ${high - 226})"`);
const turned = (markup: string, [w, h]: readonly [number, number]): string => `<g transform="rotate(180 ${w / 2} ${h / 2})">${markup}</g>`;
const inSleeve = `<g transform="translate(30 ${high - 226})">${bullet}</g>`;

/** A block of wood that holds the mould upside down while it fills. */
const block = (front: boolean): string => front
  ? `<g ${relief({ depth: 5, light: '#fff3dc 0.7', dark: '#7a3b1e 0.4' })}>${bar(8, 176, 244, 136, 22, down('#f0c48e', '#d99a5e'))}</g>` +
    `${stroke('M30 214Q130 204 232 216M30 262Q120 272 232 258', 4, '#b97a40', 'opacity=".35"')}`
  : oval(130, 180, 112, 16, '#a8683a');
const held = (content: string): string => `<g transform="translate(30 6)">${turned(content, sleeve)}</g>`;
const stand = (content: string): Picture => paint(260, 320, `${block(false)}${held(content)}${block(true)}`, 1.1);

const smeared = over(clean, { kind: 'smears', colour: '#ee4a64', covers: 0.24, seed: 4, size: 0.7, spares: [[150, 350, 70, 60]] });
const clots = over(clean, { kind: 'splashes', colour: '#d8254a', covers: 0.16, seed: 8, size: 0.5, spares: [[150, 370, 150, 110]] });

/** It rises out of the mouth and runs down the neck. */
const puffs = [
  ['foamLow', 62, 182, 0.7], ['foam', 138, 168, 0.66], ['foamSmall', 74, 138, 0.8], ['foamLow', 158, 122, 0.62], ['foam', 48, 76, 0.6], ['foamSmall', 124, 100, 0.7],
  ['foam', 160, 62, 0.62], ['foamLow', 98, 50, 0.7], ['foam', 44, 18, 0.62], ['foam', 160, 14, 0.64], ['foam', 92, 0, 0.82],
] as const;

export const lipstickPictures: Pictures = {
  tube: clean, smeared, clots,
  suds: paint(width, height, many(puffs, ([name, x, y, scale]) => place(foam[name]!, x, y, scale)), 1.2),
  bullet: paint(stick[0], stick[1], bullet, 1.4),
  // Snapped: the tip, and what is left in the mouth.
  tip: part('M-9 -9H150V158L124 172L106 156L84 176L62 160L40 176L20 162L-9 174Z', 0, 180, shape(facet, lit('#ff9aa8', '#f9566e', '#e2304f'), 'opacity=".9"') + gloss(74, 46, 30, 10,
    { turn: -36, opacity: 0.65 })),
  stubTop: part('M-9 134L20 118L40 134L62 116L84 132L106 114L124 128L150 116V172L110 180L70 170L30 182L-9 172Z', 112, 74),
  stub: part('M-9 170L26 160L52 174L84 160L112 172L150 162V230H-9Z', 158, 60),
  residue: paint(150, 38, `${shape('M8 18C20 4 50 10 70 6C100 0 134 8 142 18C134 32 104 30 80 34C50 36 18 32 8 18Z', '#c41c40')}${gloss(54, 14, 20, 4, { turn: 0, opacity: 0.5 })}`, 1),
  wet: paint(150, 38, oval(75, 19, 70, 16, down('#c9f0fb 0.9', '#7fc8ea 0.8')) + gloss(54, 13, 22, 4, { turn: 0 }), 1),
  load: paint(80, 56, `<g transform="scale(.56)">${chunks}</g>`, 1.2),
  chunks: paint(142, 68, chunks, 1.3),
  mould: paint(260, 320, `${block(false)}${held(hollow)}`, 1.1),
  mouldFront: paint(260, 320, `${held(skin)}${block(true)}`, 1.1),
  fullMould: stand(inSleeve + skin),
  cast: paint(260, 320, `<g transform="translate(30 6)">${turned(`<g transform="translate(30 ${high - 226})">${shape(whole, red)}</g>`, sleeve)}</g>`, 0.9),
  sleeve: paint(wide, high, skin, 1.2),
  fullSleeve: paint(wide, high, inSleeve + skin, 1.2),
  lips: paint(150, 96, `<g ${relief({ depth: 5, light: '#ffd0d8 0.8', dark: '#5a0418 0.4' })}>` +
    `${shape('M6 42C26 14 46 2 60 8Q75 18 90 8C104 2 124 14 144 42C124 78 100 92 75 92S26 78 6 42Z', lit('#ff8a9a', '#ee3a58', '#c41c40'))}</g>` +
    `${stroke('M12 42Q44 38 62 44Q75 50 88 44Q106 38 138 42', 5, '#8a0e2a')}${gloss(56, 70, 20, 6, { turn: 6 })}`, 1.2),
};
