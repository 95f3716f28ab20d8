import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, gradient, inside, paint, relief, star } from '../../../../art/style';
import { places, withShadows } from '../../../gameform/storage/thing-pictures';

interface Hue {
  light: string;
  main: string;
  dark: string;
}
const hues: Record<string, Hue> = {
  Red: { light: '#ffb59c', main: '#f2675c', dark: '#c23f4a' },
  Blue: { light: '#a9dcff', main: '#4aa6ea', dark: '#2570bd' },
  Yellow: { light: '#fff0a0', main: '#f7c433', dark: '#d98a1e' },
};

const white = down('#ffffff', '#e9e2ee');
const upper = ({ light, main, dark }: Hue): string => gradient([light, main, dark], { to: [0.4, 1], at: [0, 0.5, 1] });
const laces = (places: readonly (readonly [number, number])[]): string =>
  many(places, ([x, y]) => stroke(`M${x} ${y}l10 -7`, 4, '#ffffff'));

/** All of them look to the right. */
const kinds: Record<string, (hue: Hue) => Picture> = {
  runner: (hue) => {
    const body = 'M6 54C2 36 8 20 17 15C25 23 35 22 42 13C54 28 68 34 84 38C93 41 95 48 94 56Z';
    return paint(100, 74, `<g ${relief({ depth: 3 })}>${shape(body, upper(hue))}${shape('M3 52Q26 60 50 53Q74 46 96 53Q99 66 88 69H12Q1 68 3 52Z', white)}</g>` +
      `${inside(body, stroke('M26 50L42 26M38 52L52 32', 6, '#ffffff', 'opacity=".85"'))}${laces([[48, 28], [56, 33], [64, 37]])}` +
      many(range(6), (index) => bar(12 + index * 13, 64, 7, 5, 2, hue.dark)));
  },
  highTop: (hue) => {
    const body = 'M12 84L13 12Q28 3 44 9L50 42C66 46 88 50 92 84Z';
    return paint(100, 98, `<g ${relief({ depth: 3 })}>${shape(body, upper(hue))}${shape('M70 84C68 66 78 56 84 58C94 64 97 74 96 84Z', white)}${bar(7, 80, 89, 14, 6, white)}</g>` +
      `${oval(26, 36, 11, 11, '#ffffff')}${shape(star(26, 36, 8), hue.dark)}${laces([[40, 24], [42, 36], [46, 47], [54, 53], [62, 57]])}${bar(10, 86, 84, 3, 1.5, hue.main)}`);
  },
  slipOn: (hue) => {
    const body = 'M6 46C4 28 12 16 22 16Q36 28 52 15C72 14 94 24 94 46Z';
    const checks = range(30).filter((index) => (index + Math.floor(index / 10)) % 2 === 0);
    return paint(100, 64, `<g ${relief({ depth: 3 })}>${shape(body, upper(hue))}${bar(3, 43, 94, 16, 7, white)}</g>` +
      inside(body, many(checks, (index) => bar(46 + (index % 10) * 8, 18 + Math.floor(index / 10) * 8, 8, 8, 1, '#ffffff', 'opacity=".85"'))) +
      bar(6, 49, 88, 3, 1.5, hue.main));
  },
  skate: (hue) => {
    const body = 'M14 66L15 10Q29 3 43 8L49 36C64 40 84 44 87 66Z';
    const wheel = (x: number): string => oval(x, 86, 13, 13, upper(hue)) + oval(x, 86, 5, 5, '#ffffff');
    return paint(100, 102, `<g ${relief({ depth: 3 })}>${shape(body, white)}${shape('M14 66L14 48Q50 44 84 54L87 66Z', upper(hue))}${bar(10, 63, 80, 12, 5, '#7a6f92')}` +
      `${wheel(27)}${wheel(73)}</g>${many([[40, 20], [42, 30], [47, 39]], ([x, y]) => stroke(`M${x} ${y}l10 -6`, 4, hue.main))}`);
  },
};

const sneakers = (hue: string): Pictures => Object.fromEntries(Object.entries(kinds).map(([kind, draw]) => [kind + hue, draw(hues[hue]!)]));

/** Every empty place has a trace of its shoe's colour. */
export const sneakerPictures: Pictures = Object.assign(
  {},
  ...Object.entries(hues).map(([name, { main, dark }]) => ({ ...withShadows(sneakers(name)), ...places(sneakers(name), [main, dark]) })),
);

export const ladysPictures: Pictures = withShadows({ heel: emoji('high-heeled-shoe', 96), boot: emoji('womans-boot', 96) });
