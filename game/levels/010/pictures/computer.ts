import { emoji, type Pictures } from '../../../../art/picture';
import { blur, colour, down, glow, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { cloth, tableTop } from '../../../gameform/storage/furniture';

const soft = relief({ depth: 5, light: '#ffffff 0.8', dark: '#8a5a70 0.35' });
const fine = relief({ depth: 2.5 });
const shell = down('#fffdf8', '#f6e6dc');

/** Open at the side: its hollow is 444 × 404 units, 38 below the upper edge. */
const hollowPath = 'M52 38H464Q482 38 482 56V424Q482 442 464 442H52Q34 442 34 424V56Q34 38 52 38Z';
const tower = paint(516, 488,
  `<g ${softShadow({ y: 8, soft: 8 })}><g ${soft}>${bar(60, 462, 90, 22, 8, '#5b4574')}${bar(366, 462, 90, 22, 8, '#5b4574')}${bar(8, 8, 500, 464, 38, shell)}</g></g>` +
    `${shape(hollowPath, gradient(['#4a3a68', '#65528a', '#7a66a0'], { to: [0.7, 1] }))}` +
    inside(hollowPath, `${bar(34, 38, 448, 64, 0, down('#1c1230 0.5', '#1c1230 0'))}${bar(34, 38, 40, 404, 0, gradient(['#1c1230 0.4', '#1c1230 0'], { to: [1, 0] }))}` +
      `${many(range(6), (index) => bar(186, 120 + index * 46, 10, 28, 5, '#35265a', 'opacity=".7"'))}${bar(34, 326, 448, 6, 0, '#35265a', 'opacity=".5"')}` +
      `${many(range(12), (index) => oval(62 + (index % 4) * 30, 362 + Math.floor(index / 4) * 26, 7, 7, '#35265a', 'opacity=".55"'))}`) +
    `<path d="${hollowPath}" fill="none" stroke="#ffffff" stroke-width="4" opacity=".55"/>${oval(470, 24, 7, 7, colour.coral)}${oval(448, 24, 5, 5, colour.teal)}`, 1.6);

const glassPath = 'M42 24H438Q456 24 456 42V402Q456 420 438 420H42Q24 420 24 402V42Q24 24 42 24Z';
const lid = paint(480, 444,
  `<g ${softShadow({ y: 6, soft: 6 })}><g ${soft}><path fill-rule="evenodd" d="M38 6H442Q474 6 474 38V406Q474 438 442 438H38Q6 438 6 406V38Q6 6 38 6Z${glassPath}" fill="${shell}"/></g></g>` +
    `${shape(glassPath, gradient(['#d9f6ff 0.42', '#9fd0ee 0.26', '#cfeefc 0.4'], { to: [1, 1] }))}` +
    inside(glassPath, shape('M24 260L270 24H350L24 336ZM24 372L386 24H410L24 396Z', '#ffffff', 'opacity=".26"')) + `<g opacity=".5">${pawPrint(214, 226, '#ffffff', 4)}</g>` +
    `<g ${softShadow({ y: 4, soft: 3 })}><g ${fine}>${bar(404, 148, 44, 148, 22, gradient([colour.coralLight, colour.coral], { to: [0, 1] }))}</g></g>` +
    `${stroke('M434 178L418 194L434 210', 7, '#fff7ea')}${stroke('M418 234L434 250L418 266', 7, '#fff7ea')}`, 1.6);

const monitor = paint(392, 300,
  `<g ${softShadow({ y: 6, soft: 6 })}><g ${soft}>${shape('M164 232H228L242 282H150Z', '#e2cfd6')}${bar(116, 274, 160, 20, 10, shell)}${bar(6, 6, 380, 236, 26, shell)}</g></g>` +
    `${bar(24, 22, 344, 192, 14, gradient(['#5b4a80', '#3a2c58'], { to: [1, 1] }))}${shape('M24 160L176 22H260L24 214Z', '#ffffff', 'opacity=".07"')}${oval(196, 228, 5, 5, '#f7b9a8')}`, 1.4);

/** What it shows once it runs: somebody is glad to be awake. */
const desktop = 'M14 0H330Q344 0 344 14V178Q344 192 330 192H14Q0 192 0 178V14Q0 0 14 0Z';
const screenOn = paint(344, 192, shape(desktop, gradient(['#8fe6f2', '#a9c8ff', '#ffc6dc'], { to: [1, 1] })) +
  inside(desktop, `${oval(60, 200, 120, 60, '#ffffff', 'opacity=".35"')}${oval(280, 206, 140, 70, '#ffffff', 'opacity=".35"')}`) +
  `<g ${fine}>${shape('M110 62L116 22Q118 14 126 20L150 40Q172 34 194 40L218 20Q226 14 228 22L234 62C246 104 214 140 172 140S98 104 110 62Z', lit('#ffe0b0', '#ffb45e', '#f08a3a'))}</g>` +
  `${stroke('M138 84Q146 74 154 84M190 84Q198 74 206 84', 6, '#5a2e18')}${stroke('M160 102Q166 110 172 102Q178 110 184 102', 5, '#5a2e18')}${oval(128, 100, 10, 6, '#ff8f80', 'opacity=".7"')}` +
  `${oval(216, 100, 10, 6, '#ff8f80', 'opacity=".7"')}${bar(92, 154, 160, 14, 7, '#ffffff', 'opacity=".6"')}${bar(92, 154, 160, 14, 7, colour.coral)}`, 1.2);

/** White, so that any light can run through it. */
const strip = paint(500, 460,
  `<path d="M46 18H454Q482 18 482 46V414Q482 442 454 442H46Q18 442 18 414V46Q18 18 46 18Z" fill="none" stroke="#ffffff" stroke-width="20" opacity=".55" ${blur(8)}/>` +
  '<path d="M46 18H454Q482 18 482 46V414Q482 442 454 442H46Q18 442 18 414V46Q18 18 46 18Z" fill="none" stroke="#ffffff" stroke-width="6"/>', 1);
const spinning = paint(120, 120, oval(60, 60, 58, 58, glow('#35265a', '#35265a', '#4b3a78', '#8f7ac8')) +
  many(range(7), (index) => `<path d="M0 -10C34 -20 42 -42 26 -54C6 -56 -10 -40 0 -10Z" fill="#ffffff" opacity=".55" transform="translate(60 60) rotate(${(index * 360) / 7})" ${blur(2)}/>`) +
  '<circle cx="60" cy="60" r="54" fill="none" stroke="#ffffff" stroke-width="6"/>' + oval(60, 60, 14, 14, '#ffffff') + gloss(48, 30, 10, 5), 1.2);

export const computer: Pictures = {
  tower, lid, monitor, screenOn, strip, spinning, notYet: emoji('prohibited', 64),
  mat: cloth(1240, 236, ['#cfe9e2', '#b9ddd4']), table: tableTop(['#fbdcb6', '#eec08f', '#d99a68'], '#8a4a1e'),
};
