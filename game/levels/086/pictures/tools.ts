import type { Pictures } from '../../../../art/picture';
import { blob, blur, glow, gradient, lit, paint, relief, star } from '../../../../art/style';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { flat, solid, teal, tool, white, wood } from '../../../../art/props/prop';

const drop = (x: number, y: number, scale: number, hue: string): string => shape('M0 -16C10 -2 14 4 14 12A14 14 0 0 1 -14 12C-14 4 -10 -2 0 -16Z', hue, `transform="translate(${x} ` +
  `${y}) scale(${scale})"`);

/** A soft bottle with a long nose, held upside down. */
const glue = tool(120, 180, { tip: [34, 156], turn: 200 },
  solid(shape('M-5 0L5 0L12 40H-12Z', white), 3), solid(bar(-20, 38, 40, 18, 6, '#7a5fd0'), 3),
  solid(bar(-32, 54, 64, 104, 20, lit('#e2f9ff', '#9fdcf2', '#5fb0dc')), 4), flat(`${bar(-24, 74, 48, 56, 10, '#ffffff', 'opacity=".9"')}${drop(0, 100, 1, '#7a5fd0')}`)).picture;

const hood = (lamp: string, shell = lit('#ffffff', '#efe9fb', '#c9bce6')): string => `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#5a4a8a 0.35' })}>` +
  `${shape('M20 96C24 36 60 12 120 10H320C380 12 416 36 420 96Z', shell)}</g>` +
  `${bar(34, 84, 372, 18, 9, lamp)}${many(range(8), (index) => oval(62 + index * 45, 93, 11, 6, '#ffffff', 'opacity=".8"'))}`;
const button = `<g ${relief({ depth: 4 })}>${oval(220, 46, 30, 26, lit('#ff9d7e', '#f2675c', '#d94a4a'))}</g>${stroke('M220 32V46M209 37A15 15 0 1 0 231 37', 5, '#ffffff')}`;

const small = paint(150, 120, `<g transform="translate(9 20) scale(.3 .34)">${hood('#7a4fe0', lit('#f3ecff', '#c7b0f2', '#9a7fdc'))}</g><g transform="translate(9 20) scale(.3)">${button}</g>` +
  shape('M22 56H128L144 116H6Z', gradient(['#a98cf0 0.6', '#a98cf0 0'])), 1.6);

const spoon = tool(150, 150, { tip: [32, 32], turn: -45 }, solid(bar(-6, 26, 12, 140, 6, teal), 3), solid(oval(0, 0, 25, 32, white), 4), flat(oval(0, -2, 16, 22, '#a99cc8', 'opacity=".4"'))).picture;
const pen = tool(160, 160, { tip: [22, 22], turn: -45 }, solid(shape('M0 -4C8 10 11 22 11 36H-11C-11 22 -8 10 0 -4Z', '#fff6ea'), 3), solid(bar(-12, 34, 24, 16, 4, '#f9c84a'), 3),
  solid(bar(-10, 48, 20, 136, 10, wood), 4)).picture;
const nib = (hue: string): ReturnType<typeof paint> => paint(44, 44, `<g transform="translate(6 6) rotate(-45)" ${relief({ depth: 2 })}>` +
  `${shape('M0 -4C8 10 12 22 12 34H-12C-12 22 -8 10 0 -4Z', hue)}</g>`, 1.8);

const pot = (light: string, hue: string, dark: string): ReturnType<typeof paint> => paint(130, 112,
  `<g ${relief({ depth: 5 })}>${shape('M12 40L22 96Q24 106 36 106H94Q106 106 108 96L118 40Z', lit('#ffffff', '#f3eef6', '#cfc2de'))}${oval(65, 40, 55, 22, '#ffffff')}</g>` +
    `${oval(65, 41, 45, 16, lit(light, hue, dark))}${oval(52, 37, 14, 4, '#ffffff', 'opacity=".6"')}`, 1.4);

const sheet = paint(150, 150, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#5a7aa0 0.4' })}>${shape('M75 6A69 69 0 1 1 74 6ZM120 118L146 146L104 132Z', '#dff4fb', 'opacity=".94"')}</g>` +
  stroke('M34 66C46 46 74 46 96 62L112 50V78L96 68C74 84 46 84 34 66ZM44 104C60 92 84 92 102 104M50 34Q64 26 84 32', 5, '#ffffff') +
    stroke('M34 66C46 46 74 46 96 62L112 50V78L96 68C74 84 46 84 34 66Z', 2, '#7fb6d6'), 1.6);

const thread = (length: number): string => stroke(`M40 4V${length}`, 3, '#c98a48');
const bead = (y: number, r: number, ...hues: string[]): string => `<g ${relief({ depth: 2 })}>${oval(40, y, r, r, lit(...hues))}</g>` +
  `${oval(40 - r * 0.3, y - r * 0.35, r * 0.28, r * 0.2, '#ffffff', 'opacity=".9"')}`;
const pearl = (y: number, r = 8): string => bead(y, r, '#ffffff', '#f7e9f2', '#d6bcd6');
const charm = (markup: string): ReturnType<typeof paint> => paint(80, 124, markup, 1.7);
const petals = many(range(5), (index) => shape('M0 4C-13 -4 -13 -24 0 -32C13 -24 13 -4 0 4Z', lit('#ffe3ea', '#ff9db4', '#ec6a90'), `transform="translate(40 66) rotate(${index * 72})"`));

export const toolPictures: Pictures = {
  'UV胶_1': glue, '紫光灯_2': small, '勺_3': spoon, '贴纸_4': sheet, '笔_5': pen,
  greenNib: nib(lit('#b8ec82', '#5fb85a')), orangeNib: nib(lit('#ffc07a', '#f0601e')),
  greenPot: pot('#b8ec82', '#5fb85a', '#2f8a55'), orangePot: pot('#ffc07a', '#ff8a3c', '#e0561a'),
  lamp: paint(440, 112, hood('#cfc4ea') + button, 1.3),
  lampOn: paint(440, 112, hood('#a06bff') + button, 1.3),
  rays: paint(520, 430, `${shape('M100 0H420L520 430H0Z', gradient(['#8a5cff 0.75', '#a98cff 0.4', '#c9b4ff 0']), blur(6))}` +
    `${oval(260, 171, 180, 180, glow('#e4d4ff 0.9', '#a06bff 0.4', '#a06bff 0'))}`, 0.5),
  flower: charm(`${thread(112)}${pearl(26, 7)}<g ${relief({ depth: 3 })}>${petals}</g>${bead(66, 10, '#fff3b0', '#f9c84a', '#d98a2b')}${pearl(110, 7)}`),
  fish: charm(`${thread(44)}${bead(26, 7, '#bff6f2', '#3aa9ae', '#23808c')}<g ${relief({ depth: 3 })}>` +
    `${shape('M40 42C58 54 58 78 44 94L56 112H24L36 94C22 78 22 54 40 42Z', lit('#ffc07a', '#ff8a3c', '#e0561a'))}</g>` +
    `${both(oval(7, 60, 3, 4, '#4a2412')).replace(/^/, '<g transform="translate(40 0)">')}</g>`),
  tassel: charm(`${thread(30)}<g ${relief({ depth: 3 })}>${shape('M30 40H50L58 120H22Z', lit('#ff9d7e', '#f2675c', '#c23f4a'))}${bar(28, 32, 24, 14, 6, '#f9c84a')}</g>` +
    `${many(range(5), (index) => stroke(`M${33 + index * 3.5} 50L${27 + index * 6.5} 116`, 1.6, '#a82a3a', 'opacity=".5"'))}`),
  star: charm(`${thread(50)}${pearl(22, 6)}${pearl(38, 8)}<g ${relief({ depth: 3 })}>${shape(star(40, 80, 32), lit('#fff3b0', '#f9c84a', '#e08a1e'))}</g>`),
  shell: charm(`${thread(50)}${bead(24, 7, '#e4d4ff', '#a98cf0', '#7a5fd0')}${pearl(40, 6)}<g ${relief({ depth: 3 })}>` +
    `${shape(blob([[40, 50], [66, 62], [70, 88], [52, 104], [28, 104], [10, 88], [14, 62]]), lit('#f3ecff', '#c7b0f2', '#9a7fdc'))}</g>` +
    `${stroke('M40 58V98M40 58L24 94M40 58L56 94M40 58L14 82M40 58L66 82', 2.4, '#ffffff', 'opacity=".7"')}`),
  rack: paint(380, 40, `<g ${relief({ depth: 4 })}>${bar(8, 8, 364, 16, 8, gradient(['#f2c888', '#c98a48']))}${oval(10, 16, 10, 12, '#b97a3a')}${oval(370, 16, 10, 12, '#b97a3a')}</g>`, 1.2),
};
