import { down, gradient, lit, relief } from '../style';
import { both, many, oval, range, shape } from '../shapes';

const band = 'M-242 2C-244 -150 -140 -254 0 -254C140 -254 244 -150 242 2C240 14 222 14 219 2C206 -120 122 -196 0 -196C-122 -196 -206 -120 -219 2C-222 14 -240 14 -242 2Z';
const loops = many(range(27), (index) => {
  const angle = Math.PI * (0.04 + (index / 26) * 0.92);
  const [x, y] = [Math.cos(angle), Math.sin(angle)];
  return oval(Math.round(-x * 226), Math.round(-y * 232 + 8), 9, 7, '#ffffff', 'opacity=".5"') + oval(Math.round(-x * 214), Math.round(-y * 212 +
    4), 8, 6, '#ff8fae', 'opacity=".28"');
});
const bow = `<g transform="translate(112 -206) rotate(26) scale(1.2)"><g ${relief({ depth: 4 })}>` +
  `${shape('M0 0C-14 -28 -46 -34 -54 -18C-60 -2 -54 24 -42 28C-28 28 -10 14 0 6C10 14 28 28 42 28C54 24 60 -2 54 -18C46 -34 14 -28 0 0Z',
    gradient(['#ffffff', '#ffe3ea']))}${oval(0, 3, 12, 14, '#f2675c')}</g></g>`;
const woven = (light: string, shade: string): string =>
  `<g ${relief({ depth: 8, light: '#ffffff 0.7', dark: '#a02c54 0.35' })}>${shape(band, down(light, shade))}</g>${loops}`;

const ear = `<g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#a02c54 0.3' })}>${shape('M-186 -160C-204 -216 -202 -262 -186 -276' +
  'C-158 -282 -110 -250 -80 -220Z', lit('#ffffff', '#ffe9e4', '#f7bdb8'))}</g>` +
  shape('M-172 -184C-182 -222 -182 -246 -174 -254C-156 -254 -128 -236 -108 -218Z', '#ff9d97');

/** Each keeps the hair away from a face that is cared for. */
export const headbands = {
  bow: woven('#ffc9d8', '#ff9fb8') + bow,
  cat: both(ear) + woven('#ffffff', '#ffdcd6'),
  /** Seen on white make-up and on a pale tray, too. */
  rosyCat: both(ear) + woven('#ffb5c6', '#ff8aa5'),
};

