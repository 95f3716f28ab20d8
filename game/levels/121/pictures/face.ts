import { coat } from '../../../../art/coats';
import { cut, facePictures, portrait, type Person } from '../../../../art/face';
import { heavyLid, ink } from '../../../../art/face/eyes';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { digitPath } from '../../../../art/body/limb';
import { fillOf, volumeOf } from '../../../../art/face/look';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, cropped, down, inside, lit, paint, relief } from '../../../../art/style';
import { creamOf, pimplePictures } from '../../../gameform/care/pictures/spots';
import { boxes } from '../places';

/** Today the class is photographed. */
const girl: Person = { age: 'young', hair: 'plaits', hairColour: 'chestnut', eyes: 'teal', lashes: 'long', wears: ['shirt', '#ffffff', '#cfdcea', '#4f86c6'] };
const at = (box: keyof typeof boxes, markup: string, density = 2.4): Picture => cropped(boxes[box], markup, density);
const fine = (picture: Picture, density = 4): Picture => ({ ...picture, density });

/** So swollen that the eye hardly opens. */
const soreLid = cut('heavyLid', heavyLid(girl) + `<g ${blur(5)}>${oval(-98, -22, 58, 26, '#ff6f6a', 'opacity=".5"')}</g>`, 4);

/** She has tried to paint it over, and then she has cried. */
const lid = 'M-182 -6C-176 -60 -136 -86 -94 -84C-52 -82 -26 -58 -20 -14C-34 -22 -60 -4 -97 -2C-130 -4 -156 0 -182 -6Z';
const colours = at('colours', `<g ${blur(3.5)}>` +
  `${shape(lid, down('#8f6be0 0.85', '#c07be8 0.8', '#f08ac8 0.7'))}` +
  `${shape('M-172 34C-150 70 -60 74 -30 40C-24 60 -50 82 -98 80C-150 80 -178 58 -172 34Z', '#6b5fd0', 'opacity=".5"')}</g>` +
  many(range(15), (index) => oval(-168 + ((index * 61.8) % 140), -70 + ((index * 37.3) % 56), 1.5 + (index % 3) * 0.6, 1.5 + (index % 3) * 0.6, '#fff6c8', 'opacity=".95"')), 2);
const stains = at('tearStains', `<g ${blur(1.4)}>${many([[-140, 60, 52, -6], [-112, 66, 84, 4], [-80, 64, 62, 5]], ([x, y, length, bend]) =>
  shape(`M${x! - 5} ${y}Q${x! + bend! - 5} ${y! + length! * 0.6} ${x! + bend! - 4} ${y! + length!}A5 6 0 0 0 ${x! + bend! + 6} ${y! + length!}Q${x! + bend! + 4} ${y! + length! * 0.5} ` +
    `${x! + 6} ${y}Z`, '#4a3a5c', 'opacity=".62"'))}</g>`, 1.6);

const lash = paint(16, 40, `<g ${relief({ depth: 0.8, light: '#8a5a50 0.8', dark: '#000000 0.4' })}>${shape('M6 38C2 24 5 10 13 2C10 14 10 26 11 38Z', ink)}</g>` +
  `${oval(8.5, 36, 4, 3.2, '#ffe3c8')}`, 4);

const gel = coat(at('lid', shape(lid, '#ffffff')), 'foam', { colour: '#d8f4ff', size: 0.24, density: 2 });

const [, , w, h] = boxes.pus;
/** Out at last. It had no idea how nice it is out here. */
const pus = paint(w, h, `<g ${relief({ depth: 3, light: '#ffffff 0.95', dark: '#b4863c 0.45' })}>` +
  `${shape('M54 4C66 0 76 10 76 18C92 16 104 28 102 44C104 60 88 72 72 68C60 74 44 74 34 68C16 72 2 60 6 44C4 28 18 16 32 20C34 10 42 2 54 4Z', lit('#fffef2', '#fff0c0', '#f6d98c'))}</g>` +
  stroke('M36 40Q41 34 46 40M62 40Q67 34 72 40M46 50Q54 58 62 50', 2.8, '#9a6a2a') + oval(31, 48, 4, 2.6, '#ffb59a') + oval(77, 48, 4, 2.6, '#ffb59a') + oval(38, 22, 7, 4, '#ffffff'), 3);

const needleHole = paint(60, 50, oval(30, 28, 15, 11, lit('#fffdf0', '#ffefc0', '#f3d080')) + stroke('M12 12L7 4M30 6V-2M48 12L53 4', 4, '#ffffff'), 3);

/** Two ends of a warm towel, rolled up. */
const towel = paint(72, 96, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#2f6a78 0.4' })}>${bar(4, 4, 64, 88, 28, lit('#e6fffb', '#a9e6e0', '#74c8c6'))}</g>` +
  stroke('M50 48C50 30 22 30 22 50C22 68 44 68 44 54C44 46 34 46 34 52', 4, '#4fa8ac', 'opacity=".7"') + bar(8, 18, 6, 58, 3, '#ffffff', 'opacity=".7"'), 3);

const rim = (x: number): string => `<circle cx="${x}" cy="96" r="88" fill="rgba(214,240,255,.2)" stroke="#e2574f" stroke-width="13"/>`;
const glasses = paint(430, 196, `<g ${relief({ depth: 3, light: '#ffd0c0 0.9', dark: '#7a1f2c 0.45' })}>${rim(110)}${rim(320)}${stroke('M198 84Q215 68 232 84', 13, '#e2574f')}</g>` +
  many([0, 210], (x) => stroke(`M${52 + x} 84Q${58 + x} 48 ${92 + x} 38`, 9, '#ffffff', 'opacity=".75"') + stroke(`M${112 + x} 34H${118 + x}`, 9, '#ffffff', 'opacity=".75"')));

/** Of cream on a swab, or of what a pad has taken up. */
const dab = paint(34, 34, `<g ${relief({ depth: 2, light: '#ffffff 0.8', dark: '#c08a86 0.4' })}>${shape('M8 10C12 2 24 4 27 11C33 16 28 28 20 29C10 32 2 20 8 10Z', '#fffaf6')}</g>`, 2);

/** As much of it as the lid is round. */
const patch = 'M150 8C214 4 286 40 292 92C298 146 232 186 152 184C70 188 4 150 8 96C12 42 82 4 150 8Z';
const cream = paint(300, 192, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#d98a86 0.45' })}>${shape(patch, '#fff6f3')}</g>` +
  inside(patch, place(creamOf(340, 232), -20, -20)), 1);

// ---- for the photograph

const finger = (x: number, tip: number): string => `<g ${volumeOf(girl, 5)}>${shape(digitPath({ from: [x, 128], to: [tip, 34], radius: 21 }), fillOf(girl))}</g>`;
/** Cheese! Her sleeve reaches beyond the lower edge of narrow windows, too. */
const peace = paint(190, 440, `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#5a7a9a 0.35' })}>${shape('M52 206H142L189 450H5Z', lit('#ffffff', '#eef4fa', '#cfdcea'))}` +
  `${bar(44, 196, 106, 36, 14, '#4f86c6')}</g>` +
  finger(72, 46) + finger(112, 140) + `<g ${volumeOf(girl, 6)}>${shape('M48 134C46 112 64 104 94 106C126 104 146 116 146 140C148 176 130 206 96 206C62 206 46 178 48 134Z', fillOf(girl))}</g>` +
  `<g ${volumeOf(girl, 4)}>${oval(104, 138, 19, 24, fillOf(girl))}${oval(134, 146, 15, 21, fillOf(girl))}</g>` +
  `<g ${volumeOf(girl, 4)}>${shape('M52 168C50 150 66 146 82 152L118 160C130 164 128 180 114 180L80 182C64 186 54 182 52 168Z', fillOf(girl))}</g>`, 1.6);

const photo = paint(320, 372, `<g ${relief({ depth: 5, light: '#ffffff 1', dark: '#5a4a3a 0.4' })}>${bar(6, 6, 308, 360, 10, '#fffdf6')}</g>` +
  `<svg x="26" y="26" width="268" height="268" viewBox="0 0 268 268">${bar(0, 0, 268, 268, 0, down('#bfe6f7', '#e9f7ee'))}` +
  `${place(portrait(girl, 'laugh'), -14, 20, 0.41)}${place(peace, 176, 150, 0.46)}</svg>` +
    shape('M160 352C140 338 142 318 153 318C158 318 160 322 160 326C160 322 162 318 167 318C178 318 180 338 160 352Z', '#f2675c'), 1);

const near = facePictures(girl, { also: ['mouthSad', 'mouthWorried'] });
export const girlPictures: Pictures = {
  ...near,
  ...Object.fromEntries(['eyeWhite', 'iris', 'upperLid', 'brow', 'eyesShut'].map((name) => [name, fine(near[name]!, name === 'eyesShut' ? 2 : 3.4)])),
  hairFront: fine(near['hairFront']!, 1.5),
  soreLid, colours, stains, lash, gel, pus, dab, needleHole, towel, glasses, peace, photo,
  stye: fine(pimplePictures['痘痘']!, 2.4),
  healed: pimplePictures['texture/挤完的痘']!,
  cream,
};
