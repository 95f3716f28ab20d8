import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, blur, glow, lit, paint, relief, type Point } from '../../../../art/style';
import { dust, grease, mud } from '../../../../art/textures';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';
import { height, onDress, width } from './dress';

const covered = (texture: Picture, density = 1, more = ''): Picture => paint(width, height, onDress(place(texture, 0, 0) + more), density);

/** Where a grain lies: the same in every build, and nowhere in rows. */
const strewn = (count: number, [x, y]: Point = [0, 0]): Point[] => range(count).map((index) => [(x + index * 0.754878 * width) % width, (y + index * 0.56984 * height) % height]);

const grains = many(strewn(420), ([x, y], index) => oval(Math.round(x), Math.round(y), 2.6 + (index % 3), 2.4 + (index % 2), ['#ffffff', '#ffffff', '#8fc0ff', '#d7e6ff'][index % 4]!));
const powder = covered(dust(width, height, { colours: ['#ffffff', '#c9dcff'], cover: 0.95, seed: 12 }), 0.8, grains);

const gel = covered(grease(width, height, { colours: ['#c3a4ff', '#7b4fd6'], cover: 0.72, seed: 21 }), 0.8);
const soapy = covered(grease(width, height, { colours: ['#ffd9ee', '#f07cc0'], cover: 0.74, seed: 34 }), 0.8);
const earth = covered(mud(width, height, { cover: 0.7, seed: 9 }));

const coffee = (x: number, y: number, size: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size})">${oval(0, 0, 46, 42, glow('#8a5a2e 0.25', '#8a5a2e 0.35', '#6b3d18 0.8', '#6b3d18 0'))}</g>`;
const grass = (x: number, y: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})" opacity=".8" ${blur(1)}>` +
  `${many(range(7), (index) => stroke(`M${-50 + index * 3} ${index * 7 - 20}` +
    `C-10 ${index * 8 - 30} 20 ${index * 6 - 10} ${56 - (index % 3) * 14} ${index * 7 - 22}`, 5, index % 2 ? '#3f7d2e' : '#5c9a3a'))}</g>`;
const sauce = (x: number, y: number, scale: number): string => {
  const drips = many([[-46, -18, 7], [40, -30, 9], [50, 16, 5], [-30, 40, 8], [12, 46, 5]], ([dx, dy, r]) => oval(dx!, dy!, r!, r! * 0.9, '#d8402e'));
  return `<g transform="translate(${x} ${y}) scale(${scale})" opacity=".9" ${relief({ depth: 3 })}>` +
    `${shape(blob([[-30, -10], [-16, -24], [4, -20], [22, -26], [32, -8], [26, 8], [30, 22], [12, 26], [-4, 20], [-18, 28], [-32, 16]]), lit('#f57a5a', '#dc4a34', '#b02c1c'))}${drips}</g>`;
};

/** What water alone leaves behind. */
const stains = paint(width, height, onDress(coffee(180, 150, 1.1) + coffee(330, 330, 1.4) + coffee(110, 420, 1) + grass(170, 330, -20) + grass(300, 440, 12) + grass(275, 110, 40)), 0.75);
const sauces = paint(width, height, onDress(sauce(260, 130, 0.9) + sauce(210, 280, 1.1) + sauce(350, 400, 1) + sauce(120, 400, 0.8) + sauce(100, 76, 0.6)), 1);

export const stainPictures: Pictures = { mud: earth, stains, sauces, powder, gel, soapy };
