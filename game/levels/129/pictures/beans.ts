import type { Picture, Pictures } from '../../../../art/picture';
import { gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { many, oval, scattered, shape } from '../../../../art/shapes';
import { bambooTray, basket, pusher, surface, vessels, wicker, type Glaze } from '../../../../art/kitchen';

const dry: Glaze = ['#fff0b8', '#f0cd78', '#c99a42'];
const soaked: Glaze = ['#fff6cc', '#f7dc92', '#d9ae58'];
const steamed: Glaze = ['#f9d79a', '#dca35a', '#a96f30'];
const floured: Glaze = ['#fffdf4', '#f0e2c0', '#c9b488'];

/** Beans in an ellipse, as they lie in a vessel or on a tray. */
const beans = (width: number, height: number, size: number, hues: Glaze, density = 0.75): Picture => {
  const count = Math.round((width * height) / (size * size * 0.62));
  const places = scattered(count).flatMap(([along, down]) => {
    const [x, y] = [along * 2 - 1, down * 2 - 1];
    return Math.hypot(x, y) < 0.96 ? [[width / 2 + x * (width / 2 - size * 0.7), height / 2 + y * (height / 2 - size * 0.6)] as const] : [];
  });
  const fill = lit(...hues);
  return paint(width, height, `${oval(width / 2, height / 2, width / 2 - 3, height / 2 - 3, hues[2], 'opacity=".75"')}<g ${relief({ depth: 2, light: '#ffffff 0.6', dark: '#5a3a10 0.45' })}>` +
    `${many([...places].sort((a, b) => a[1] - b[1]), ([x, y], index) =>
    oval(+x.toFixed(1), +y.toFixed(1), size * 0.56, size * 0.43, fill, `transform="rotate(${(index * 47) % 180} ${x.toFixed(1)} ${y.toFixed(1)})"`))}</g>`, density);
};
const [vatWide, vatHigh] = [vessels.vat.inside.half[0] * 1.86, vessels.vat.inside.half[1] * 1.8];
const [potWide, potHigh] = [vessels.pot.inside.half[0] * 1.86, vessels.pot.inside.half[1] * 1.8];

const mash: Glaze = ['#a8683a', '#6b3418', '#3a1808'];
const sauce: Glaze = ['#8f4420', '#4a1a0c', '#220a06'];

export const beanPictures: Pictures = {
  basket, tray: bambooTray, pusher,
  beansDry: beans(vatWide, vatHigh, 22, dry), beansSoaked: beans(vatWide, vatHigh, 30, soaked), beansFloured: beans(vatWide, vatHigh, 26, floured),
  heapInSteamer: beans(potWide * 0.66, potHigh * 0.8, 26, soaked), flatInSteamer: beans(potWide, potHigh, 26, soaked), cooked: beans(potWide, potHigh, 26, steamed),
  heapOnTray: beans(340, 150, 24, steamed), flatOnTray: beans(760, 270, 30, steamed, 0.62), turnedOnTray: beans(760, 270, 30, floured, 0.62),
  flour: paint(760, 270, inside('M380 6A374 129 0 1 1 379.9 6Z', many(scattered(90), ([x, y], index) =>
    oval(Math.round(x * 760), Math.round(y * 270), 44 + (index % 4) * 12, 20 + (index % 3) * 6, '#fffdf6', 'opacity=".42"'))), 0.4),
  handful: beans(150, 56, 20, dry), handfulSoaked: beans(150, 56, 22, soaked), handfulCooked: beans(150, 56, 22, steamed), handfulFloured: beans(150, 56, 22, floured),
  water: surface(vessels.vat, ['#e9fbff 0.8', '#a9dcf0 0.62', '#6fb4d9 0.7']),
  salt: paint(260, 90, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#8aa0b8 0.4' })}>` +
    `${shape('M8 70C50 60 80 12 130 10S210 60 252 70C230 90 30 90 8 70Z', lit('#ffffff', '#f6f8fc', '#cfd8e6'))}</g>`, 1.1),
  mash: surface(vessels.vat, mash, many(scattered(60), ([x, y], index) => {
    const [dx, dy] = [x * 2 - 1, y * 2 - 1];
    return Math.hypot(dx, dy) > 0.85 ? '' : oval(214 + dx * 200, 75 + dy * 62, 11, 7, ['#c98a52', '#a9683a', '#8f5028'][index % 3]!, 'opacity=".8"');
  })),
  sauce: paint(180, 76, `${oval(90, 38, 86, 34, lit(...sauce))}${gloss(62, 24, 26, 7, { turn: -6 })}`, 1.2),
  /** Sunk into the mash, it lets only the clear sauce in. */
  strainer: paint(240, 270, `${wicker('M20 36H220L208 246Q206 260 190 260H50Q34 260 32 246Z', 14, 44, 240)}<g ${relief({ depth: 4 })}>` +
    `${oval(120, 36, 106, 32, gradient(['#ffe6b8', '#c98a45']))}</g>${oval(120, 38, 90, 24, '#5a3418')}`, 1.1),
  strainerRim: paint(240, 90, `<g ${relief({ depth: 4 })}>${oval(120, 45, 108, 40, gradient(['#ffe6b8', '#c98a45']))}</g>${oval(120, 46, 90, 30, '#3a1808')}`, 1.2),
};
