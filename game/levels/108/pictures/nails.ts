import { nearNails } from '../../../../art/body/near-nails';
import type { Picture, Pictures } from '../../../../art/picture';
import { down, gradient, lit, paint, relief, star } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

// ---- the set that is put on: long ovals, each with a picture of its own

const press = 'M-20 22C-24 0 -22 -26 0 -42C22 -26 24 0 20 22C16 34 -16 34 -20 22Z';
const white = (markup: string): string => `<g fill="#ffffff">${markup}</g>`;
const paw = white(`<ellipse cy="9" rx="9" ry="7.500"/>${many([[-10, -1], [-4, -8], [4, -8], [10, -1]], ([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="3" ry="4"/>`)}`);
const heart = shape('M0 17C-14 7 -13 -7 -5 -8C-2 -8 0 -5 0 -3C0 -5 2 -8 5 -8C13 -7 14 7 0 17Z', '#ffffff');
const flower = many(range(5), (index) => `<ellipse cy="-8" rx="5" ry="7" fill="#ffffff" transform="translate(0 4) rotate(${index * 72})"/>`) + oval(0, 4, 4, 4, '#f7b733');
const motifs = [paw, shape(star(0, 3, 14), '#ffffff'), flower, heart, shape(star(0, 3, 12, { tips: 4, waist: 0.4 }), '#ffffff') + oval(9, -10, 2.5, 2.5, '#ffffff') + oval(-9, 15, 2, 2, '#ffffff')];
const hues = [['#ff9d8a', '#f2675c', '#d84a50'], ['#ffe08a', '#f7b733', '#e0921e'], ['#a9dc84', '#62b45a', '#3f9150'], ['#9fd8fb', '#4d9fe0', '#3079c4'], ['#d6b4f4', '#a678d8', '#7f52b8']] as const;

const pressOn = (index: number): Picture => paint(54, 88, `<g transform="translate(27 50)"><g ${relief({ depth: 3.5, light: '#ffffff 0.85', dark: '#4a1a3a 0.35' })}>` +
  `${shape(press, lit(...hues[index]!))}</g>${motifs[index]}${shape('M-15 -12C-12 -24 -6 -30 0 -34C-6 -24 -10 -16 -12 -6Z', '#ffffff', 'opacity=".75"')}</g>`);

/** Where one belongs: its outline, in the colour that the scene gives it. */
const mark = paint(54, 88, `<g transform="translate(27 50)">${shape(press, '#ffffff', 'opacity=".3"')}${stroke(press, 4, '#ffffff', 'stroke-dasharray="9 7"')}</g>`);

const box = paint(420, 190, `<g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#8a3a5e 0.35' })}>${bar(8, 14, 404, 162, 34, down('#ffc2cf', '#f78fa8'))}</g>` +
  bar(26, 32, 368, 126, 24, gradient(['#fff3ee', '#ffe3dc'])) + many(range(5), (index) => bar(42 + index * 70, 42, 56, 106, 24, '#e9a99f', 'opacity=".4"')) +
  oval(210, 172, 18, 9, '#f9c84a') + oval(206, 169, 7, 3, '#fff3b0'));

export const nailPictures: Pictures = {
  ...nearNails, mark, nailBox: box,
  ...Object.fromEntries(range(5).map((index) => [`甲片${index + 1}`, pressOn(index)])),
};
