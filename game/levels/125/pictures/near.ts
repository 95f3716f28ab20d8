import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import { lint } from '../../../../art/dirt/lint';
import type { Picture, Pictures } from '../../../../art/picture';
import { bar, many, oval, range, stroke } from '../../../../art/shapes';
import { centred, down, gloss, gradient, lit, paint, relief } from '../../../../art/style';
import { holes, port, speaker } from '../places';

const soft = (picture: Picture): Picture => ({ ...picture, density: 0.4 });

/** The end of the phone fills the screen, a long one and a high one: glass above, and brushed metal. */
const [wide, high, more] = [1800, 1000, 140];
const end = paint(wide, high + 2 * more, `<g transform="translate(0 ${more})"><rect width="${wide}" height="${high + more}" fill="${down('#cabdf8', '#a594e8', '#8472cc', '#6c59b6')}"/>` +
  `<rect y="${-more}" width="${wide}" height="${150 + more}" fill="#1f1638"/>` +
  `<rect y="132" width="${wide}" height="26" fill="#e9e2ff" opacity=".9"/>` +
    `${many(range(34), (index) => stroke(`M0 ${176 + index * 25}H${wide}`, 3 + (index % 3) * 2, index % 2 ? '#ffffff' : '#4a3a8c', 'opacity=".07"'))}` +
  `${gloss(620, 252, 560, 16, { turn: 0, opacity: 0.5 })}</g>`, 0.4);

const slot = 'M-250 -150H250A150 150 0 0 1 250 150H-250A150 150 0 0 1 -250 -150Z';
const contacts = many(range(12), (index) => `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#8a4a10 0.5' })}>` +
  `${bar(-262 + index * 44, -22, 30, 44, 6, lit('#fff3b0', '#f9c84a', '#d98a2b'))}</g>`);
const portPicture = paint(port[0] + 60, port[1] + 60, `<g transform="translate(${port[0] / 2 + 30} ${port[1] / 2 + 30})"><g ${relief({ depth: 9, light: '#3a2a7a 0.55', dark: '#ffffff 0.9' })}>` +
  `<path d="${slot}" transform="scale(1.04 1.1)" fill="#8d7bd6"/></g><path d="${slot}" fill="${down('#1a1230', '#32265a', '#4a3a80')}"/>` +
  `<g ${relief({ depth: 6, light: '#ffffff 0.4', dark: '#0a0418 0.6' })}>${bar(-300, -44, 600, 88, 24, down('#5f5690', '#453b74'))}</g>${contacts}</g>`, 1);

const ring = (x: number, y: number): string => `<g ${relief({ depth: 5, light: '#3a2a7a 0.55', dark: '#ffffff 0.9' })}>${oval(x, -y, 58, 58, '#8d7bd6')}</g>` +
  `${oval(x, -y, 50, 50, down('#1a1230', '#3a2c66'))}` +
  `${many([[-20, -20], [0, -24], [20, -20], [-26, 0], [-9, -4], [9, -4], [26, 0], [-20, 18], [0, 16], [20, 18], [0, 34]], ([dx, dy]) => oval(x + dx!, -y + dy!, 5, 5, '#6f60a8'))}`;
const speakerPicture = centred([speaker[0] + 40, speaker[1] + 40], many(holes, ([x, y]) => ring(x, y)));

/** What dirt can lie on: the mouth of the port, and the metal around the holes. */
const mouth = centred(port, `<path d="${slot}" fill="#fff"/>`);
const plate = centred(speaker, many(holes, ([x, y], index) => oval(x, -y, 68 + (index % 3) * 4, 72 + ((index * 2) % 3) * 7, '#fff')));

const grip = `<g ${relief({ depth: 5, light: '#ffffff 1', dark: '#8a7a9a 0.4' })}>${bar(46, 10, 88, 76, 22, lit('#ffffff', '#fbf5ef', '#ddd0d8'))}${bar(128, 32, 38, 32, 12, '#f3e8e8')}</g>`;

export const nearPictures: Pictures = {
  end,
  port: portPicture,
  speaker: speakerPicture,
  ...lint,
  crust: soft(over(mouth, { kind: 'dust', colour: '#a99cb4', covers: 0.6, seed: 3 }, { kind: 'crumbs', colour: '#e2d5c8', covers: 0.3, seed: 5 })),
  dust: soft(over(mouth, { kind: 'dust', colour: '#d9cfe0', covers: 0.6, seed: 9, size: 0.8 })),
  grime: soft(over(mouth, { kind: 'grease', colour: '#c9a86a', covers: 0.2, seed: 12, size: 0.8 })),
  spray: coat(mouth, 'spray', { seed: 3, density: 0.45 }),
  foam: coat(mouth, 'foam', { seed: 4, size: 1.1, density: 0.4 }),
  plateCrust: soft(over(plate, { kind: 'dust', colour: '#b7aa9e', covers: 0.45, seed: 13, size: 0.8 }, { kind: 'crumbs', colour: '#efe0c8', covers: 0.3, seed: 15 })),
  plateGrime: soft(over(plate, { kind: 'grease', colour: '#d9b45a', covers: 0.2, seed: 7, size: 0.7 })),
  plateSpray: coat(plate, 'spray', { seed: 8, density: 0.45 }),
  plateFoam: coat(plate, 'foam', { seed: 2, size: 1.1, density: 0.4 }),
  plug: paint(170, 96, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#4a4a5a 0.45' })}>${bar(4, 30, 50, 36, 10, gradient(['#ffffff', '#d5cfe0', '#9a90ac'], { to: [0, 1] }))}</g>` +
    `${bar(10, 44, 36, 8, 4, '#6f6685')}${grip}`, 1.5),
  pluggedIn: paint(170, 96, grip, 1.2),
  cable: paint(900, 40, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#8a7a9a 0.4' })}>${stroke('M6 20C160 34 300 8 460 20S760 32 894 20', 15, '#f3e8e8')}</g>`, 0.8),
};
