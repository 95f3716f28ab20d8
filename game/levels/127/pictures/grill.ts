import { coat } from '../../../../art/coats';
import { over, type Dirt } from '../../../../art/dirt';
import { place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, gloss, inside, paint, relief, softShadow } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { sizes } from '../sizes';

const raised = (depth: number): string => relief({ depth, light: '#ffffff 0.7', dark: '#3a1f2a 0.45' });
const steel = down('#f6f9fb', '#cdd8e2', '#93a5b5');

// ---- the grill: an open box of enamel on four legs

const [width, height] = sizes.grill;
const rim = 'M60 22H560Q576 22 579 36L614 228Q616 246 600 246H20Q4 246 6 228L41 36Q44 22 60 22Z';
const well = 'M74 40H546L584 222Q585 230 576 230H44Q35 230 36 222Z';
const panel = 'M12 240H608L586 338Q581 358 560 358H60Q39 358 34 338Z';
const leg = across('#7f93a6', '#dbe5ed', '#7f93a6');
const legs = `${oval(310, 484, 270, 14, '#2a1f30', 'opacity=".25"')}` +
  `${shape('M134 340H154L150 462H134ZM466 340H486V462H470Z', '#6d8094')}<g ${raised(4)}>${shape('M70 340H98L80 486H58ZM522 340H550L562 486H540Z', leg)}${bar(66, 446, 488, 12, 6, steel)}</g>` +
  many([69, 551], (x) => oval(x, 482, 18, 14, '#4a4054') + oval(x, 482, 7, 6, '#dbe5ed'));
const body = `<g ${softShadow({ y: 7, soft: 6, opacity: 0.35 })}><g ${raised(7)}>${shape(panel, down('#ff9a7e', '#f0675a', '#c9444c'))}</g></g>` +
  `${many([100, 520], (x) => pawPrint(x, 300, '#ffd9c4', 1.5))}` +
  `<g ${raised(5)}>${shape(rim, steel)}</g>${shape(well, down('#4d4458', '#6a6076', '#544a60'))}` +
  `${inside(well, `${shape('M60 30H560L572 92H48Z', down('#352d40', '#463c52'))}${many(range(9), (index) => oval(102 + index * 52, 66, 12, 8, '#1f1828'))}` +
    `${stroke('M40 94H580', 4, '#8d8299', 'opacity=".6"')}`)}${gloss(150, 262, 90, 7, { turn: 0, opacity: 0.6 })}`;
const grill = paint(width, height, legs + body, 0.9);
/** Its legs stay clean: nobody has to rub along them. */
const washed = paint(width, height, body, 0.9);

// ---- what lies on it and hangs on it

const [netWidth, netHeight] = sizes.net;
const slant = (share: number): number => 34 - share * 30;
const wire = '#b9c6d2';
const net = paint(netWidth, netHeight, `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#1a1420 0.6' })}>` +
  `${many(range(9), (index) => stroke(`M${58 + index * 25} 8L${32 + index * 28} 188`, 5, wire))}` +
  `${many(range(4), (index) => stroke(`M${slant((index + 1) / 5)} ${8 + (index + 1) * 36}H278`, 5, wire))}` +
  `${stroke('M38 8H276V188H8Z', 9, '#eef3f7')}</g>`, 1);

const rack = paint(...sizes.rack, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 2.5, light: '#ffffff 0.9', dark: '#2a3444 0.5' })}>` +
  `${many(range(15), (index) => stroke(`M${58 + index * 26} 12L${36 + index * 29} 72`, 5, '#a5b6c4'))}${stroke('M42 12H438L466 72H14Z', 9, '#eef3f7')}` +
  `${bar(8, 70, 464, 22, 11, down('#fff6e6', '#ffd9a4', '#e2a166'))}</g></g>`, 1);
const hook = paint(...sizes.hook, `<g ${softShadow({ y: 3, soft: 3 })}><g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#2a3444 0.45' })}>` +
  `${many([40, 100, 160, 220], (x) => stroke(`M${x} 24V52Q${x} 70 ${x + 13} 70Q${x + 24} 70 ${x + 24} 56`, 8, '#dbe5ed'))}${bar(4, 5, 252, 28, 14, down('#fffaf0', '#ffe3b8', '#e9b87c'))}</g></g>` +
  `${many([20, 130, 240], (x) => oval(x, 19, 5, 5, '#a5754a'))}`, 1.1);

// ---- the parts as they lie to be washed: dirt and foam take their shape

const bench = paint(...sizes.bench, `${place(resize(rack, 1.15), 8, 8)}${place(resize(hook, 1.6), 76, 139)}`, 0.8);
const wires = paint(...sizes.wires, `${place(net, 4, 8)}<g transform="translate(${sizes.wires[0] - 4} 8) scale(-1 1)">${place(net, 0, 0)}</g>`, 0.9);

const soiled = (thing: Picture, ...dirt: readonly Dirt[]): Picture => over(resize(thing, 0.6), ...dirt);
const spread = (thing: Picture, kind: 'foam' | 'spray'): Picture => coat(resize(thing, 0.6), kind, { size: 0.6, seed: 4, density: 0.5, colour: '#ffffff' });
export const grillPictures: Pictures = {
  grill, rack, hook, net,
  grillRust: soiled(washed, { kind: 'rust', colour: '#b8552a', covers: 0.42, seed: 6, size: 0.5 }),
  /** It comes to light when the rust is gone. */
  grillGrease: soiled(washed, { kind: 'grease', colour: '#8a6420', covers: 0.3, seed: 6, size: 0.5 }, { kind: 'soot', covers: 0.12, seed: 9, size: 0.4 }),
  grillDust: soiled(washed, { kind: 'soot', covers: 0.2, seed: 3, size: 0.6 }, { kind: 'dust', covers: 0.28, seed: 5, size: 0.6 }),
  grillSpray: spread(washed, 'spray'),
  grillFoam: spread(washed, 'foam'),
  benchFoam: spread(bench, 'foam'),
  wiresFoam: spread(wires, 'foam'),
  benchSoot: soiled(bench, { kind: 'soot', covers: 0.3, seed: 4, size: 0.4 }),
  wiresSoot: soiled(wires, { kind: 'soot', covers: 0.4, seed: 8, size: 0.4 }),
};
