import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { blur, colour, down, glow, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { bay, bays, boards } from '../cabinet';

const soft = relief({ depth: 5, light: '#ffffff 0.8', dark: '#8a5a70 0.35' });
const fine = relief({ depth: 2.5 });
const shell = down('#fffdf8', '#f6e6dc');
const size = [904, 436] as const;
const middle = size.map((length) => length / 2) as [number, number];

const hollows = many(bays, (x) => {
  const left = middle[0] + x - bay.width / 2;
  const top = middle[1] - bay.y - bay.height / 2;
  return bar(left + 4, top + 4, bay.width - 8, bay.height - 8, 16, gradient(['#4a3a68', '#65528a', '#7a66a0'], { to: [0.6, 1] })) +
    bar(left + 4, top + 4, bay.width - 8, 56, 16, down('#1c1230 0.5', '#1c1230 0'));
});
/** The left bay is for what is tall. */
const shelves = many(bays.slice(1), (x) =>
  many(boards.slice(1), (y) => {
    const [left, top] = [middle[0] + x - bay.width / 2, middle[1] - y];
    return bar(left + 4, top + 10, bay.width - 8, 16, 0, down('#1c1230 0.35', '#1c1230 0')) + `<g ${fine}>${bar(left + 4, top, bay.width - 8, 11, 4, down('#d9c9ff', '#a794d2'))}</g>`;
  }));

const body = paint(size[0], size[1],
  `<g ${softShadow({ y: 8, soft: 8 })}><g ${soft}>${bar(90, 410, 100, 24, 8, '#5b4574')}${bar(714, 410, 100, 24, 8, '#5b4574')}${bar(8, 6, 888, 412, 36, shell)}</g></g>${hollows}${shelves}`, 1.6);

const pane = `M34 14H${bay.width - 34}Q${bay.width - 16} 14 ${bay.width - 16} 32V${bay.height - 32}Q${bay.width - 16} ${bay.height - 14} ${bay.width - 34} ${bay.height - 14}` +
  `H34Q16 ${bay.height - 14} 16 ${bay.height - 32}V32Q16 14 34 14Z`;
const door = paint(bay.width, bay.height,
  `<g ${soft}><path fill-rule="evenodd" d="M22 2H${bay.width - 22}Q${bay.width - 2} 2 ${bay.width - 2} 22V${bay.height - 22}Q${bay.width - 2} ${bay.height - 2} ${bay.width - 22} ${bay.height - 2}` +
  `H22Q2 ${bay.height - 2} 2 ${bay.height - 22}V22Q2 2 22 2Z${pane}" fill="${shell}"/></g>${shape(pane, gradient(['#d9f6ff 0.34', '#9fd0ee 0.2', '#cfeefc 0.32'], { to: [1, 1] }))}` +
  inside(pane, shape('M-20 220L170 0H230L-20 290ZM-20 320L250 6H270L0 330Z', '#ffffff', 'opacity=".24"')), 1.6);

/** Works the door above it. */
const doorButton = paint(148, 78,
  `<g ${softShadow({ y: 4, soft: 3 })}><g ${relief({ depth: 4 })}>${bar(6, 4, 136, 64, 32, gradient([colour.coralLight, colour.coral], { to: [0, 1] }))}</g></g>` +
  `${stroke('M54 24L42 36L54 48M94 24L106 36L94 48', 7, '#fff7ea')}${stroke('M74 20V52', 6, '#fff7ea')}`);
const powerButton = (light: string, dark: string): Picture => paint(136, 136,
  `<g ${softShadow({ y: 5, soft: 4 })}><g ${relief({ depth: 5 })}><circle cx="68" cy="64" r="56" fill="${gradient([light, dark], { to: [0, 1] })}"/></g></g>` +
  `<g transform="translate(68 62)">${bar(-17, -36, 9, 20, 4, '#fff7ea')}${bar(8, -36, 9, 20, 4, '#fff7ea')}${shape('M-26 -16H26V0C26 14 14 24 4 25V38H-4V25C-14 24 -26 14 -26 0Z', '#fff7ea')}</g>`);
/** It has the colour of what wants to be pressed only when its time has come. */
const plugButton = powerButton(colour.coralLight, colour.coral);
const plugAsleep = powerButton('#dccfdb', '#b9a8bd');

/** How damp it is in there: from wet on the left to dry on the right. */
const gauge = paint(104, 64,
  `<g ${fine}>${shape('M4 58A48 48 0 0 1 100 58Q100 62 96 62H8Q4 62 4 58Z', '#fffdf8')}</g><path d="M16 56A36 36 0 0 1 34 25" fill="none" stroke="#5bb8f2" stroke-width="11"/>` +
  `<path d="M38 23A36 36 0 0 1 66 23" fill="none" stroke="#ffd35e" stroke-width="11"/><path d="M70 25A36 36 0 0 1 88 56" fill="none" stroke="#86c878" stroke-width="11"/>`);
const needle = paint(14, 44, `<g ${fine}>${shape('M7 0L11 38A4 4 0 0 1 3 38Z', '#4b3a66')}</g>`);

/** Light in each bay. */
const lit = paint(size[0], size[1], many(bays, (x) => {
  const [left, top] = [middle[0] + x - bay.width / 2, middle[1] - bay.y - bay.height / 2];
  return inside(`M${left} ${top}h${bay.width}v${bay.height}h-` +
    `${bay.width}Z`, oval(left + bay.width / 2, top + 16, bay.width * 0.72, bay.height, glow('#fff8d8 0.75', '#ffeebc 0.42', '#ffe2b4 0.18', '#ffe0b0 0'))) +
    bar(left + 40, top + 12, bay.width - 80, 9, 4.5, '#fffbe6') + `<g ${blur(6)}>${bar(left + 40, top + 10, bay.width - 80, 14, 7, '#fff3c4', 'opacity=".8"')}</g>`;
}), 1);

/** What hums along. */
const note = paint(44, 56, `<g ${fine}>${oval(14, 44, 12, 10, '#ffffff')}${bar(21, 6, 6, 40, 3, '#ffffff')}${shape('M22 4C26 16 42 14 38 32C36 24 28 22 22 22Z', '#ffffff')}</g>`, 1.5);
export const furnishing: Pictures = { cabinet: body, door, doorButton, plugButton, plugAsleep, notYet: emoji('prohibited', 76), gauge, needle, lit, note };
