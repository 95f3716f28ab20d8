import { openMouth } from '../../../../art/people';
import { teethIn } from '../../../../art/body/open-mouth';
import { cut, facePictures, type Person } from '../../../../art/face';
import { fillOf, skinOf, volumeOf } from '../../../../art/face/look';
import { halo } from '../../../../art/light';
import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, blur, down, glow, inside, lit, paint, relief, star } from '../../../../art/style';
import { POOL } from '../places';

const boy: Person = { age: 'child', shape: 'round', build: 'slight', lips: 'bare',
  hair: 'mop', hairColour: 'ginger', lashes: 'none', eyes: 'green', wears: ['striped', '#ffffff', '#dfe6f4', '#4ba9ea'] };
const { line, blush } = skinOf(boy);
const cross = (x: number, y: number, size: number, hue = '#4a1a20'): string =>
  stroke(`M${x - size} ${y - size * 0.9}l${size * 0.7} ${size * 0.4}M${x + size} ${y - size * 0.9}l${-size * 0.7} ${size * 0.4}`, size * 0.26, hue) +
  oval(x - size * 0.5, y, size * 0.16, size * 0.22, hue) + oval(x + size * 0.5, y, size * 0.16, size * 0.22, hue) + stroke(`M${x - size * 0.4} ${y + size * 0.8}q${size * 0.4} ${-size * 0.4} ` +
    `${size * 0.8} 0`, size * 0.24, hue);

// ---- the face from near

const cheek = blob([[650, 20], [960, 60], [1200, 260], [1272, 560], [1200, 860], [980, 1100], [650, 1200], [320, 1100], [100, 860], [28, 560], [100, 260], [340, 60]]);
const near = paint(1300, 1220, `<g ${volumeOf(boy, 14)}>${shape(cheek, fillOf(boy))}</g>` +
  inside(cheek, `<g transform="translate(650 0)">${both(oval(470, 640, 200, 180, glow(`${blush} 0.5`, `${blush} 0.25`, `${blush} 0`)) +
    many([[430, 560], [480, 600], [410, 620], [520, 540], [470, 520]], ([x, y]) => oval(x!, y!, 9, 8, '#d98a5e', 'opacity=".55"')))}` +
    `${oval(0, 330, 116, 96, lit('#fff4e8', '#ffd9bd', '#f3a988'))}<g ${blur(2)}>${both(stroke('M34 396C52 384 74 388 84 404', 15, line, 'opacity=".7"'))}</g>` +
      `${oval(-34, 292, 30, 20, '#ffffff', 'opacity=".6"')}</g>`), 0.4);

// ---- what is wrong in there

const tartar = paint(76, 62, `<g ${relief({ depth: 4, light: '#fff6c0 0.9', dark: '#5a3a10 0.5' })}>` +
  `${shape('M8 36C4 20 18 8 32 12C44 2 62 8 66 22C76 34 66 50 52 50C40 60 22 56 18 50C12 50 8 44 8 36Z', lit('#f2dc8a', '#cfae52', '#96742c'))}</g>` +
  oval(22, 24, 4, 3, '#8a6a28', 'opacity=".5"') + oval(56, 40, 4, 3, '#8a6a28', 'opacity=".5"') + cross(38, 30, 13));
/** It has made itself at home, and closes up when the lodger is gone. */
const den = paint(110, 104, oval(55, 54, 53, 49, glow('#ff6a78 0.9', '#f2808a 0.6', '#f2808a 0')) + `<g ${relief({ depth: 5, light: '#ffc9cc 0.9', dark: '#7a1a2a 0.5' })}>` +
  `${oval(55, 54, 42, 38, '#ee7f8a')}</g>` + oval(55, 55, 27, 24, down('#5a1420', '#8f2f3c')));
const stone = paint(70, 64, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#4a4a5a 0.5' })}>` +
  `${shape('M8 36C4 18 20 6 36 8C54 4 66 20 62 36C64 52 48 60 34 58C18 60 8 50 8 36Z', lit('#f3efe4', '#cfc8b8', '#9a917f'))}</g>` +
  oval(26, 28, 6, 7, '#ffffff') + oval(46, 28, 6, 7, '#ffffff') + oval(28, 29, 3, 4, '#3a2a30') + oval(44, 29, 3, 4, '#3a2a30') + stroke('M24 44Q36 50 48 42', 3.4, '#4a3a34'));
const ulcer = paint(80, 72, oval(40, 36, 39, 35, glow('#e8283c 0.95', '#ef5060 0.6', '#ef5060 0')) + `<g ${relief({ depth: 2.5, light: '#ffffff 0.9', dark: '#8a1a2a 0.5' })}>` +
  `${oval(40, 36, 23, 19, lit('#fffbe6', '#ffe9c0', '#f2c29a'))}</g>` +
  stroke('M27 31Q31 27 35 31M45 31Q49 27 53 31M33 45Q40 39 47 45', 3, '#6a1c26') + oval(29, 40, 2.6, 4, '#7fd0f2') + oval(52, 41, 2.6, 4, '#7fd0f2'));

const yellow = teethIn(down('#f7dc82 0.9', '#e2b03e 0.85'), many(range(26), (index) => oval(-320 + (index * 251) % 640, -220 + (index * 173) % 440, 16 + (index % 4) * 5, 11 +
  (index % 3) * 4, '#8a5a24', 'opacity=".5"')));

const [width, depth] = POOL.size;
const bowl = `M0 34C120 12 ${width - 120} 12 ${width} 34C${width - 20} 130 ${width - 130} ${depth - 26} ${width / 2} ${depth}C130 ${depth - 26} 20 130 0 34Z`;
const pool = paint(width, depth, shape(bowl, down('#a8e6ff 0.8', '#5cc0f2 0.75', '#3a96da 0.85')) + inside(bowl, oval(width / 2, 32, width / 2, 20, '#d9f6ff', 'opacity=".85"') +
  many(range(12), (index) => oval(70 + index * 56, 70 + (index * 53) % 130, 7 + (index % 3) * 4, 7 + (index % 3) * 4, '#ffffff', 'opacity=".5"')) +
    stroke('M90 84q60 20 130 6M420 104q70 16 150 -4', 7, '#ffffff', 'opacity=".5"')), 0.8);

/** Nothing of the water is seen outside of it. */
const bowlShape = paint(width, depth, shape(bowl, '#ffffff'), 0.5);

/** Only where the tongue is seen: behind the teeth, nobody could tell what is still to be sprayed. */
const medicine = paint(420, 250, `<g opacity=".8" ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#3a8a7a 0.3' })}>` +
  `${shape(blob([[14, 92], [60, 40], [150, 18], [270, 16], [370, 50], [408, 92], [372, 132], [322, 158], [210, 172], [98, 158], [48, 132]]), '#c4f2e2')}</g>` +
  many(range(16), (index) => oval(60 + (index * 83) % 310, 46 + (index * 47) % 104, 8, 8, '#ffffff', 'opacity=".8"')), 0.6);

// ---- the tongue, stuck out

const out = blob([[60, 20], [240, -8], [420, 20], [462, 180], [450, 350], [390, 480], [240, 530], [90, 480], [30, 350], [18, 180]]);
const tongue = paint(480, 540, `<g ${relief({ depth: 14, light: '#ffd6d6 0.8', dark: '#a82f44 0.45' })}>${shape(out, down('#e8707c', '#ff9a9c', '#ffa6a4'))}</g>` +
  `<g ${blur(4)}>${stroke('M240 30C232 160 236 300 240 430', 16, '#c9525f', 'opacity=".5"')}</g>${oval(120, 380, 40, 70, '#ffffff', 'opacity=".35" transform="rotate(14 120 380)"')}`, 1);
const fur = paint(480, 540, inside(out, `<g opacity=".95" ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#8a8a4a 0.35' })}>${many(range(88), (index) => {
  const [x, y] = [54 + (index % 8) * 53 + (Math.floor(index / 8) % 2) * 24, 34 + Math.floor(index / 8) * 43];
  return Math.hypot((x - 240) / 205, (y - 250) / 252) < 1 ? oval(x, y, 31, 27, ['#f3f0d4', '#e6e8c0', '#f9f4e2'][index % 3]!) : '';
})}</g>`) + cross(240, 250, 46, '#7a7a4a'), 0.8);

// ---- the smile

const grinShape = 'M-76 132C-50 142 -24 145 0 145C24 145 50 142 76 132C72 172 44 200 0 200C-44 200 -72 172 -76 132Z';
const grin = cut('mouth', `<g ${relief({ depth: 3, light: '#ffffff 0.5', dark: '#a8483c 0.35' })}>${stroke(grinShape, 9, '#e97d76')}</g>${shape(grinShape, '#6e1f28')}` +
  inside(grinShape, shape('M-80 126C-40 142 40 142 80 126V164C50 174 -50 174 -80 164Z', down('#ffffff', '#f4f2fb')) + shape('M-70 176C-40 168 40 168 70 176V206H-70Z', down('#ffffff', '#eef0fb')) +
    stroke('M0 140V172M-19 140V172M19 140V172M-37 138V170M37 138V170M-53 134V166M53 134V166M-10 172V204M10 172V204M-28 172V204M28 172V204', 1.8, '#cfd3e6')) +
  stroke('M-84 124C-90 130 -88 138 -80 138M84 124C90 130 88 138 80 138', 4, line, 'opacity=".5"'), 3);
const flash = paint(260, 260, oval(130, 130, 126, 126, glow('#ffffff 0.95', '#fff6c8 0.6', '#fff6c8 0')) + shape(star(130, 130, 122, { tips: 4, waist: 0.16, soft: 0.1 }), '#ffffff'), 0.8);

const food = (name: string, size: number): Picture => emoji(name, size);
const { throat, tongue: atRest, lowerTeeth, upperTeeth, lips } = openMouth(boy);

export const mouthPictures: Pictures = {
  ...Object.fromEntries(Object.entries(facePictures(boy)).filter(([name]) => !name.startsWith('mouth') && name !== 'beard')),
  near, throat: { ...throat!, density: 0.5 }, atRest: { ...atRest!, density: 0.8 }, lowerTeeth: lowerTeeth!, upperTeeth: upperTeeth!, lips: { ...lips!, density: 0.8 },
  tartar, den, stone, ulcer, yellow, pool, bowl: bowlShape, medicine, tongue, fur, grin, flash, halo,
  broccoli: food('broccoli', 104), sweet: food('candy', 96), carrot: food('carrot', 100),
  crumb: paint(56, 50, `<g ${relief({ depth: 4 })}>${shape('M8 30C4 14 22 4 34 10C48 8 54 24 46 34C42 48 18 48 8 30Z', lit('#f7cf8e', '#d9a05a', '#a86a30'))}</g>` +
    `${oval(24, 24, 5, 4, '#5a3420')}${oval(36, 32, 4, 4, '#5a3420')}`),
  pea: paint(44, 44, `<g ${relief({ depth: 4 })}>${oval(22, 22, 19, 19, lit('#d3f09a', '#8fcf4a', '#5a9a2a'))}</g>`),
  noodle: paint(130, 60, `<g ${relief({ depth: 3 })}>${stroke('M12 40C24 6 44 10 50 30C56 52 78 50 82 28C88 8 108 10 118 34', 12, '#ffe9a6')}</g>`),
};
