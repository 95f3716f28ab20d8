import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { colour, down, gloss, gradient, inside, lit, paint, relief, star } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { brass } from '../../../../art/props/prop';
import { pawPrint } from '../../../../art/ui';
import { turned } from '../../../gameform/storage/turned';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2 });
const plum = gradient(['#7d659c', '#5b4574', '#3a2a50'], { to: [1, 1] });
const cream = gradient(['#fffdf8', '#f6e9e6', '#dccbd6'], { to: [0.8, 1] });
const steel = gradient(['#ffffff', '#d5cfe0', '#a195b8'], { to: [1, 1] });
const coral = gradient([colour.coralLight, colour.coral, '#cc464e'], { to: [0.8, 1] });
const teal = gradient(['#a5ebe2', '#4cbcbb', '#268a94'], { to: [0.8, 1] });

const guitarBody = 'M58 168C34 160 22 176 26 196C28 208 22 214 14 226C2 250 16 292 58 292S114 250 102 226C94 214 88 208 90 196C94 176 82 160 58 168Z';
const acoustic = paint(116, 296,
  `<g ${fine}>${bar(50, 30, 16, 150, 4, gradient(['#8f5434', '#5a2e18'], { to: [1, 0] }))}${shape('M46 4H70L66 34H50Z', '#7a4a2a')}` +
    `${many([10, 20], (y) => oval(43, y, 4, 3, '#f7d98a') + oval(73, y, 4, 3, '#f7d98a'))}</g>` +
  `<g ${soft}>${shape(guitarBody, gradient(['#ffd9a0', '#f0a95e', '#c9743a'], { to: [0.8, 1] }))}</g>${oval(58, 214, 17, 17, '#5a2e18')}` +
    `<circle cx="58" cy="214" r="20" fill="none" stroke="#fff3d9" stroke-width="3"/>` +
  `${bar(36, 256, 44, 9, 3, '#5a2e18')}${stroke('M54 32V258M58 32V258M62 32V258', 1.4, '#fff7ea', 'opacity=".8"')}${gloss(30, 236, 5, 16, { turn: 12 })}`);
const electric = turned(emoji('guitar', 250), -45, 116, 290);

const lens = paint(78, 90,
  `<g ${soft}>${bar(6, 8, 66, 76, 13, plum)}</g>${bar(6, 24, 66, 14, 2, '#2f2147')}${many(range(9), (index) => bar(9 + index * 7, 25, 3, 12, 1, '#8a74a8'))}` +
  `${bar(6, 54, 66, 6, 2, colour.coral)}<g ${fine}>${oval(39, 11, 31, 9, steel)}</g>${oval(39, 11, 23, 6, gradient(['#9fe0f2', '#5b6fc4'], { to: [1, 1] }))}`);
const headset = paint(138, 88,
  `<g ${fine}>${stroke('M14 42C14 -6 124 -6 124 42', 11, '#4b3a66')}</g><g ${soft}>` +
    `${shape('M10 34Q10 22 24 22H114Q128 22 128 34V64Q128 84 108 84H90Q80 84 76 74Q69 66 62 74Q58 84 48 84H30Q10 84 10 64Z', cream)}</g>` +
  `<g ${fine}>${bar(22, 32, 94, 30, 13, gradient(['#6a5486', '#35265a'], { to: [1, 1] }))}</g>${shape('M30 36H66L52 58H30Z', '#9fe0f2', 'opacity=".35"')}${oval(92, 47, 5, 5, '#7fe8dc')}`);
const radio = turned(emoji('radio', 116), 0, 112, 94);
const camera = turned(emoji('camera', 124), 0, 118, 88);
const projector = turned(emoji('film-projector', 112), 0, 108, 90);
const amplifier = paint(136, 92,
  `<g ${fine}>${stroke('M46 10Q68 -4 90 10', 7, '#4b3a66')}</g><g ${soft}>${bar(2, 8, 132, 80, 13, coral)}</g><g ${fine}>` +
    `${bar(12, 34, 112, 46, 8, gradient(['#ffe9c9', '#eecb9c'], { to: [0, 1] }))}</g>` +
  `${many(range(13), (index) => stroke(`M${18 + index * 8.300} 38V76`, 2, '#a9683a', 'opacity=".35"'))}` +
    `${many(range(5), (index) => oval(24 + index * 19, 21, 6, 6, '#fff3e4') + stroke(`M${24 + index * 19} 21V16`, 2.5, '#4b3a66'))}${oval(118, 21, 4, 4, '#7fe8a0')}`);
const speaker = paint(84, 96,
  `<g ${soft}>${bar(2, 2, 80, 92, 15, teal)}</g><g ${fine}>${oval(42, 60, 27, 27, '#2f4a5c')}${oval(42, 24, 13, 13, '#2f4a5c')}</g>${oval(42, 60, 18, 18, lit('#7d93a4', '#41586a'))}` +
  `${oval(42, 60, 7, 7, '#c9e9ec')}${oval(42, 24, 6, 6, '#c9e9ec')}`);
const drone = paint(160, 74,
  `${many([[34, 12], [126, 12]], ([x, y]) => `<g ${fine}>${oval(x!, y!, 33, 5, '#b9aecb', 'opacity=".85"')}${bar(x! - 5, y!, 10, 22, 4, '#4b3a66')}</g>`)}<g ${fine}>` +
    `${stroke('M34 34L80 42L126 34', 10, '#cfc4dc')}</g>` +
  `<g ${soft}>${shape('M48 44C48 26 64 22 80 22S112 26 112 44C112 58 98 62 80 62S48 58 48 44Z', cream)}</g>${stroke('M52 60L44 72H60M108 60L116 72H100', 5, '#8f86a3')}` +
  `<g ${fine}>${oval(80, 46, 12, 12, '#3a2a50')}</g>${oval(77, 43, 4, 3, '#9fe0f2')}${oval(58, 38, 4, 4, colour.coral)}${oval(102, 38, 4, 4, '#7fe8a0')}`);
const remote = paint(92, 76,
  `<g ${fine}>${stroke('M22 26L12 4M70 26L80 4', 6, '#4b3a66')}</g><g ${soft}>${shape('M12 34Q12 22 26 22H66Q80 22 80 34L86 60Q86 74 74 72L60 62H32L18 72Q6 74 6 60Z', plum)}</g>` +
  `<g ${fine}>${oval(28, 42, 10, 10, '#efe8f6')}${oval(64, 42, 10, 10, '#efe8f6')}</g>${oval(28, 40, 5, 5, colour.coral)}${oval(64, 40, 5, 5, colour.coral)}`);

// ---- records: each in its sleeve, microphones in their case

const disc = (label: string): string =>
  `<g ${soft}><circle cx="46" cy="46" r="44" fill="${gradient(['#5b4a72', '#2f2244', '#4b3a66'], { to: [1, 1] })}"/></g>` +
  `${many([38, 32, 26], (radius) => `<circle cx="46" cy="46" r="${radius}" fill="none" stroke="#8a78a8" stroke-width="1.500" opacity=".6"/>`)}${oval(46, 46, 16, 16, label)}` +
    `${oval(46, 46, 3.500, 3.500, '#fff7ea')}`;
const record = (label: string): Picture => paint(92, 92, disc(label));
/** What looks out of the sleeve. */
const recordIn = paint(30, 92, `<g transform="translate(-62 0)">${inside('M62 0H92V92H62Z', disc('#fff7ea'))}</g>`);
const sleeve = (light: string, dark: string, art: string): Picture =>
  paint(94, 94, `<g ${soft}>${bar(1, 1, 92, 92, 7, gradient([light, dark], { to: [1, 1] }))}</g>${art}<path d="M90 20Q80 47 90 74" fill="none" stroke="#3a2a50" stroke-width="3" opacity=".3"/>`);
const sleeveRed = sleeve('#ffb59c', '#e8564f', pawPrint(46, 48, '#fff3e4', 2.1));
const sleeveBlue = sleeve('#a9dcff', '#4f8fdc', shape(star(46, 48, 29), '#fff3a8'));
const withRecord = (cover: Picture): Picture => paint(150, 94, place(recordIn, 116, 1) + place(cover, 28, 0));

const wireless = (hue: string): Picture =>
  paint(126, 44, `<g ${fine}>${shape('M2 16Q0 22 2 28L82 36V8Z', plum)}${bar(78, 6, 10, 32, 3, hue)}</g><g ${soft}>${oval(104, 22, 20, 19, steel)}</g>` +
    `${stroke('M92 12L116 32M92 32L116 12M104 3V41M85 22H123', 1.6, '#8f86a3', 'opacity=".6"')}${oval(48, 21, 5, 4, '#7fe8a0')}`);
const micCase = paint(152, 96,
  `<g ${soft}>${bar(2, 2, 148, 92, 17, gradient(['#c9b8ff', '#8f78d0', '#6a52ac'], { to: [1, 1] }))}</g><g ${fine}>${bar(11, 10, 130, 76, 11, down('#4a3684', '#6a56a8'))}</g>` +
  `${bar(3, 44, 9, 12, 3, brass)}`);

export const goods: Pictures = { acoustic, electric, camera, lens, headset, radio, amplifier, projector, drone, remote, speaker };
export const containers: Pictures = { sleeveRed, sleeveBlue, micCase };
export const full: Pictures = {
  // Either of them may stand there.
  sleeveFull: withRecord(sleeve('#ffffff', '#ffffff', oval(44, 47, 30, 30, '#2f2244') + oval(44, 47, 10, 10, '#ffffff'))),
  micCaseFull: paint(152, 96, place(micCase, 0, 0) + place(wireless('#fff'), 13, 5) + place(wireless('#fff'), 13, 47)),
};
export const records: Pictures = { recordRed: record(colour.coral), recordBlue: record('#5b9cf2') };
export const tucked: Pictures = { recordIn, wireless: wireless(colour.coral) };

const drips = (picture: Picture, at: readonly (readonly [number, number])[]): Picture =>
  paint(picture.width, picture.height, place(picture, 0, 0) + many(at, ([x, y]) => place(emoji('droplet', 24), x, y)));
/** It is wet: nothing for a dry cabinet. */
export const wet: Pictures = {
  umbrella: drips(turned(emoji('closed-umbrella', 150), 0, 140, 140), [[96, 66], [60, 104], [112, 108]]),
  tea: drips(turned(emoji('bubble-tea', 120), 0, 92, 120), [[2, 54], [66, 74]]),
  sponge: drips(turned(emoji('sponge', 100), 30, 104, 96), [[14, 66], [72, 62]]),
};
