import { emoji, ownIds, place, type Picture, type Pictures } from '../../../../art/picture';
import { colour, down, gradient, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { turned } from '../../../gameform/storage/turned';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2 });

// ---- the computer

const rows = [12, 11, 10] as const;
const key = (x: number, y: number, width: number, hue: string): string => bar(x, y + 3, width, 20, 6, '#b9a8b8', 'opacity=".55"') + bar(x, y, width, 20, 6, hue);
const keyboard = paint(340, 108,
  `<g ${soft}>${bar(2, 2, 336, 104, 18, down('#fffdf8', '#efe2e4'))}</g>${bar(12, 11, 316, 84, 10, '#e6d3dc')}` +
    many(rows, (count, row) => {
      const width = (308 - (count - 1) * 4) / count;
      return many(range(count), (index) => key(16 + index * (width + 4), 14 + row * 26, width,
        index === count - 1 ? '#ff9d8a' : index === 0 ? '#8fdcd4' : (index + row) % 5 === 2 ? '#fff0c4' : '#ffffff'));
    }) + pawPrint(313, 50, '#fff', 0.45), 2);
const computerMouse = paint(68, 106,
  `<g ${soft}>${shape('M34 2C56 2 66 22 66 54S56 104 34 104S2 86 2 54S12 2 34 2Z', gradient(['#ffffff', '#f6e9ee', '#dccbd8'], { to: [1, 1] }))}` +
  `</g>${stroke('M34 6V44M6 46Q34 56 62 46', 2.5, '#cdb8c8')}<g ${fine}>${bar(28, 16, 12, 24, 6, colour.coral)}</g>${pawPrint(34, 78, '#ffc9bf', 0.6)}`);

const phone = paint(76, 146,
  `<g ${soft}>${bar(2, 2, 72, 142, 16, gradient(['#6a5486', '#3b2c56'], { to: [1, 1] }))}</g>${bar(7, 8, 62, 130, 11, down('#9fe3f2', '#c5b8ff', '#ffc6d4'))}` +
    many([['#ff8f7c', 14, 62], ['#ffd35e', 32, 62], ['#6fd0a8', 50, 62], ['#7fb8ff', 14, 82], ['#fff', 32, 82], ['#f59ac0', 50, 82]] as const, ([hue, x, y]) => bar(x, y, 13, 13, 4, hue)) +
    pawPrint(38, 38, '#fff', 0.75) + bar(26, 12, 24, 5, 2.5, '#3b2c56') + shape('M7 60L60 8H69V30L7 96Z', '#fff', 'opacity=".16"'));

// ---- pockets

const wallet = paint(132, 96,
  `<g ${soft}>${bar(2, 6, 122, 88, 16, gradient(['#ffb27a', '#e8803e', '#c9622a'], { to: [1, 1] }))}</g>` +
    `<rect x="10" y="14" width="106" height="72" rx="10" fill="none" stroke="#ffe0bd" stroke-width="2.5" stroke-dasharray="6 5" opacity=".85"/>` +
    `<g ${fine}>${shape('M122 32H92C80 32 76 40 76 50S80 68 92 68H122Q129 68 129 61V39Q129 32 122 32Z', gradient(['#f59a56', '#d9702f'], { to: [1, 1] }))}` +
    `${oval(95, 50, 8, 8, lit('#fff6cf', '#ffd35e', '#d98a2b'))}</g>`);

const keys = paint(106, 112,
  `${place(emoji('old-key', 82), 26, 30)}${place(emoji('key', 82, { mirror: true }), -2, 32)}` +
  `<circle cx="52" cy="26" r="20" fill="none" stroke="${gradient(['#ffffff', '#b9aecb'])}" stroke-width="6"/><g ${fine}>` +
  `${oval(82, 34, 20, 20, lit('#a5f0e2', '#4fc0bb', '#268a94'))}</g>${pawPrint(82, 35, '#fff', 0.78)}`);

// ---- cases and what goes into them

const glassesCase = paint(186, 100,
  `<g ${soft}>${bar(2, 2, 182, 96, 44, gradient(['#8a74c8', '#6a52ac', '#4a3684'], { to: [1, 1] }))}</g><g ${fine}>` +
  `${bar(12, 10, 162, 78, 36, down('#cdbcf2', '#e6dcfb'))}</g>${bar(12, 10, 162, 30, 18, down('#4a3684 0.28', '#4a3684 0'))}`);

/** Higher than a pen is: a thumb can pick it up, and it finds a free groove wherever it is let go over the case. */
const inReach = (slim: string): Picture => paint(160, 52, `<g transform="translate(0 14)">${slim}</g>`);
const pen = (light: string, middle: string, deep: string, tip: string): Picture =>
  inReach(`<g ${fine}>${shape('M2 12L24 3V21Z', tip)}${bar(22, 2, 112, 20, 4, down(light, middle, deep))}` +
    `${bar(132, 3, 26, 18, 6, down('#fff0b8', '#f2b03c'))}</g>${bar(30, 5, 96, 4, 2, '#fff', 'opacity=".5"')}`);
const pencil = inReach(
  `<g ${fine}>${shape('M2 12L28 2V22Z', '#f7d3a4')}${shape('M2 12L11 8.500V15.500Z', '#4a3763')}` +
  `${bar(27, 2, 100, 20, 2, down('#ffdc6a', '#ffc23a', '#e8982a'))}${bar(125, 2, 12, 20, 1, '#d5cfe0')}${bar(136, 2, 22, 20, 7, '#ff9fae')}</g>` +
  `${stroke('M30 8.500H124M30 15.500H124', 1.6, '#c97a1c', 'opacity=".5"')}`);
const penCase = paint(200, 106,
  `<g ${soft}>${bar(2, 2, 196, 102, 22, gradient(['#ffa796', '#f2675c', '#cc464e'], { to: [1, 1] }))}</g><g ${fine}>` +
  `${bar(12, 10, 176, 84, 14, down('#f9cdb8', '#ffe6d6'))}</g>${bar(12, 10, 176, 26, 12, down('#9a3a34 0.26', '#9a3a34 0'))}`);

// ---- a console whose handles come off

const face = (x: number, y: number): string =>
  `<g transform="translate(${x} ${y})">${shape('M-26 -8L-24 -30L-8 -20H8L24 -30L26 -8C30 14 16 24 0 24S-30 14 -26 -8Z', '#ffb45e')}` +
  `${oval(-11, -2, 4, 5.5, '#4a2a1e')}${oval(11, -2, 4, 5.5, '#4a2a1e')}${shape('M-4 7H4L0 11Z', '#f2675c')}</g>`;
const consoleBody = paint(172, 112,
  `<g ${soft}>${bar(2, 2, 168, 108, 12, gradient(['#ffffff', '#e4d8ee', '#c3b2d6'], { to: [1, 1] }))}</g>` +
  `${bar(13, 13, 146, 86, 8, down('#8fe0f2', '#bff0e2'))}${shape('M13 80Q50 62 86 78T159 74V91Q159 99 151 99H21Q13 99 13 91Z', '#86d08a')}${face(86, 60)}` +
    `${oval(34, 30, 10, 10, '#fff3b0')}${shape('M13 60L70 13H110L13 96Z', '#fff', 'opacity=".18"')}`);
const pod = gradient(['#fff2b0', '#ffd35e', '#eea53a'], { to: [1, 1] });
const handle = (buttons: string): Picture => paint(50, 112, `<g ${soft}>${shape('M48 8V104H30C12 104 2 84 2 56S12 8 30 8Z', pod)}</g><g ${fine}>${buttons}</g>`);
const cross = 'M21 36H31V48H43V58H31V70H21V58H9V48H21Z';
const handleLeft = handle(shape(cross, '#8a6ad0'));
const toTurn = handle(many([[20, 40, '#ff8f7c'], [32, 68, '#5cc7b8']] as const, ([x, y, hue]) => oval(x, y, 11, 11, hue)));
const handleRight = { ...toTurn, markup: `<g transform="translate(50 0) scale(-1 1)">${ownIds(toTurn.markup)}</g>` };

export const plain: Pictures = {
  keyboard,
  computerMouse,
  phone,
  wallet,
  keys,
  headphones: turned(emoji('headphone', 168), 0, 140, 148),
  watch: turned(emoji('watch', 164), 0, 148, 150),
  glasses: turned(emoji('glasses', 156), 0, 144, 64),
  penBlue: pen('#bfe2ff', '#5b9cf2', '#2f63c4', '#d5cfe0'),
  penGreen: pen('#c9f5dc', '#5cc79a', '#2a8f6c', '#4a3763'),
  pencil,
  handleLeft,
  handleRight,
};

/** What has parts of its own. */
export const containers: Pictures = { glassesCase, penCase, consoleBody };

/** The same with everything in: their places in the insert show them so. */
export const full: Pictures = {
  glassesCaseFull: paint(186, 100, place(glassesCase, 0, 0) + place(plain['glasses']!, 21, 18)),
  penCaseFull: paint(200, 106, place(penCase, 0, 0) + [pencil, pencil, pencil].map((one, row) => place(one, 20, 3 + row * 24)).join('')),
  consoleFull: paint(272, 112, place(handleLeft, 0, 0) + place(consoleBody, 50, 0) + place(handleRight, 222, 0)),
};
