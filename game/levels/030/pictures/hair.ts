import { place, type Picture, type Pictures } from '../../../../art/picture';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, gradient, inside, lit, paint, relief, tube, type Point } from '../../../../art/style';
import { eyes } from '../../076/pictures/eyes';
import { lipPictures } from '../../076/pictures/lips';
import { skin } from '../../076/pictures/skin';
import { boxes, type Part } from '../../076/places';

/** Everything is drawn around the middle of the head, y down, and fills this box. */
export const box = { left: -330, top: -300, width: 660, height: 700 };
const draw = (markup: string, density = 1): Picture =>
  paint(box.width, box.height, `<g transform="translate(${-box.left} ${-box.top})">${markup}</g>`, density);

const part = (name: Part, picture: Picture, more = ''): string => `<g ${more}>${place(picture, boxes[name][0], boxes[name][1])}</g>`;
const pair = (name: Part, picture: Picture): string => part(name, picture) + part(name, picture, 'transform="scale(-1 1)"');

const neck = part('bust', skin['bust']!);
const head = part('head', skin['head']!);
const openEyes = pair('eye', eyes['eyeWhite']!) + part('iris', eyes['iris']!) + part('iris', eyes['iris']!, 'transform="translate(196 0)"') + pair('lidLine', eyes['lidLine']!);
const nose = part('nose', skin['nose']!);
const closed = pair('closedEye', eyes['closedEye']!);

/** Down both sides of the face, over the neck: one half, the other is the same turned over. */
const curtain = 'M0 -252C170 -256 262 -160 262 -24C264 110 306 230 290 386Q204 414 112 386C92 330 84 280 76 212C132 188 194 118 208 34' +
  'C214 -50 176 -104 110 -128C70 -140 30 -136 0 -118Z';
const tangled = 'M0 -252L40 -286L62 -250L120 -274L132 -236L206 -238L198 -190L262 -170L238 -122L292 -84L258 -40L306 20L264 60L318 130L276 160L322 250L284 280L312 386' +
  'L250 362L214 410L180 368L112 396C92 330 84 280 76 212L120 214L110 176L170 158L150 120L212 92L188 60L214 34C214 -50 176 -104 110 -128L96 -96L70 -134L40 -92L20 -126L0 -100Z';
/** The whole head, seen from behind. */
const behind = 'M0 -252C170 -256 262 -160 262 -24C264 110 306 230 290 386Q150 424 0 404Z';
const wildBehind = `${tangled.split('L112 396')[0]}L120 396L70 424L40 388L0 420Z`;

interface Hair {
  light: string;
  middle: string;
  dark: string;
}
const brown: Hair = { light: '#b8774f', middle: '#8a4f36', dark: '#5c3128' };
const pink: Hair = { light: '#ffd0cb', middle: '#ffaba6', dark: '#e8748c' };

const volume = relief({ depth: 8, light: '#ffffff 0.45', dark: '#3a1410 0.3' });
const strands = (hue: string, from: number, step: number): string => both(many(range(7), (index) => {
  const x = from + index * step;
  return stroke(`M${Math.round(x * 0.35)} -232C${Math.round(x * 0.9)} -190 ${x} -60 ${x} 60C${x + 4} 180 ${x + 20} 280 ${x + 16} 380`, 4, hue, 'opacity=".4"');
}));
const shine = (hue: string): string => `<g ${blur(8)} opacity=".65">${both(stroke('M24 -196C110 -190 178 -150 208 -80', 18, hue))}</g>`;

const smooth = (path: string, { light, middle, dark }: Hair, from = 96): string =>
  `<g ${volume}>${both(shape(path, gradient([middle, middle, dark], { to: [0.6, 1] })))}</g>` +
    `${both(inside(path, strands(light, from, (300 - from) / 7) + strands(dark, from + 14, (300 - from) / 7)))}${shine(light)}`;

const knots = both(many([[176, -120], [236, 30], [248, 200], [160, 300], [232, 330]] as const, ([x, y], index) =>
  stroke(`M${x - 20} ${y}q10 -26 30 -10t-8 26t-26 -14t34 -16`, 5, index % 2 ? '#5f4640' : '#b9a08c')));
const messy = (path: string): string => `<g ${volume}>${both(shape(path, lit('#a98d78', '#8d6f5f', '#6a4f47')))}</g>${both(inside(path, strands('#c4ab98', 90, 33)))}${knots}` +
  `<g transform="translate(150 -196) rotate(30)">${shape('M0 0C10 -18 30 -20 40 -8C30 8 12 10 0 0Z', '#7fbf6a')}${stroke('M0 0L34 -8', 2.5, '#4f8f4a')}</g>`;

/** The new style: soft waves, and a flower. */
const wave = (points: readonly Point[], widths: readonly [number, ...number[]]): string =>
  `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#a83a5a 0.35' })}>${shape(tube(points, ...widths), gradient(['#ffc9c4', '#ff9fa6', '#ec7f98'], { to: [1, 0.4] }))}</g>`;
const waves = both(
  wave([[150, 40], [196, 130], [150, 220], [196, 300], [150, 372]], [80, 120, 112, 110, 40]) +
    wave([[196, -140], [236, -30], [224, 90], [270, 190], [232, 290], [262, 380]], [70, 112, 108, 108, 100, 30]));
const flower = `<g transform="translate(168 -152) scale(1.3)"><g ${relief({ depth: 3 })}>` +
  `${many(range(5), (index) => `<g transform="rotate(${index * 72})">${oval(0, -17, 12, 15, gradient(['#ffffff', '#fff0c0']))}</g>`)}</g>${oval(0, 0, 9, 9, '#f7b733')}</g>`;
const crown = 'M0 -252C170 -256 262 -160 258 -20C252 10 230 36 206 44C212 -40 170 -110 96 -132C60 -142 24 -126 0 -104Z';

const brows = (hue: string): Picture => draw(both(stroke('M54 -88Q106 -112 152 -86', 12, hue)), 1);

export const ladyPictures: Pictures = {
  role正: draw(neck + head + openEyes + nose + part('lips', lipPictures['lipsSoft']!)),
  role背: draw(neck + `<g ${volume}>${oval(0, 10, 214, 210, '#f0bd9a')}</g>`),
  'texture/闭眼': draw(closed, 1),
  'texture/半闭眼': draw(`<g transform="translate(0 -6) scale(1 .96)">${closed}</g>`, 1),
  brows: brows('#7c4632'),
  'texture/眉毛3': brows('#e8809a'),
  messyFront: draw(messy(tangled)),
  messyBack: draw(messy(wildBehind)),
  combedFront: draw(smooth(curtain, brown)),
  combedBack: draw(smooth(behind, brown, 8)),
  dyedFront: draw(smooth(curtain, pink)),
  dyedBack: draw(smooth(behind, pink, 8)),
  造型正: draw(`${both(shape('M0 -240C150 -240 232 -150 230 20L180 300H0Z', '#d9668a'))}${neck}${waves}${head}${openEyes}` +
    `${both(stroke('M54 -88Q106 -112 152 -86', 12, '#e8809a'))}${nose}` +
    `${shape('M-44 146Q0 156 44 146Q36 188 0 190Q-36 188 -44 146Z', '#b8384a')}${shape('M-34 149Q0 157 34 149Q30 162 0 163Q-30 162 -34 149Z', '#ffffff')}` +
    `${both(oval(136, 96, 36, 20, '#ff9f9a', 'opacity=".5"'))}<g ${volume}>${both(shape(crown, lit('#ffd0cb', '#ffaba6', '#ee8a9c')))}</g>${shine('#ffffff')}${flower}`),
  盘发: draw(both(shape('M0 -262C150 -262 236 -170 232 -40C226 0 214 30 206 40C210 -40 170 -108 96 -130L0 -120Z', lit('#ffd0cb', '#ffaba6', '#e8748c')))),
  浴帽: draw(`<g ${relief({ depth: 8 })}>${both(shape('M0 -290C190 -292 292 -180 276 -56Q262 -24 232 -30C180 -96 90 -128 0 -128Z', lit('#e6fbff', '#a9e4f0', '#62bcd2')))}</g>` +
    both(many([[60, -220], [140, -180], [200, -110], [40, -164]] as const, ([x, y]) => oval(x, y, 13, 13, '#ffffff', 'opacity=".75"')) + stroke('M0 -130C90 -130 178 -98 232 -34', 14, '#ff9d7e'))),
  烘发机1: draw(`<g ${relief({ depth: 9 })}>` +
    `${both(shape('M0 -298C210 -300 318 -190 312 -20Q306 16 262 14Q230 10 226 -16C220 -110 130 -168 0 -168Z', gradient(['#fff3e4', '#ffc7b0', '#f2917c'], { to: [1, 1] })))}</g>` +
    both(many(range(4), (index) => stroke(`M${70 + index * 46} ${-232 + index * index * 9}l14 18`, 9, '#c9604f', 'opacity=".5"')))),
  烘发机2: draw(both(many([[60, -60], [140, -20], [210, 60]] as const, ([x, y]) => stroke(`M${x} ${y}q16 -20 0 -40t0 -40`, 10, '#ffb070', `opacity=".55" ${blur(3)}`))), 0.8),
};
