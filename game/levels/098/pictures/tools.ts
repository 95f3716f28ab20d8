import { resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { lit, paint, relief } from '../../../../art/style';
import { oval, shape, stroke } from '../../../../art/shapes';
import { packet, tissue } from '../../../gameform/care/pictures/make-up';

/** A piece of jade, which strokes cream into a tired face. */
const jade = paint(120, 120, `<g ${relief({ depth: 6, light: '#ffffff 0.8', dark: '#1f6a50 0.45' })}>` +
  `${shape('M28 10C52 0 66 22 84 32C106 44 118 66 108 90C98 114 66 116 50 96C36 78 30 66 16 50C4 36 10 18 28 10Z', lit('#d8f8e4', '#8fd8b4', '#4fa888'))}</g>` +
  `${stroke('M30 26C48 26 56 44 74 52', 6, '#ffffff', 'opacity=".6"')}${stroke('M60 86C72 96 86 94 92 82', 4, '#2f8a68', 'opacity=".35"')}`);

const dab = `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#b07a8a 0.35' })}>${shape('M8 30C2 16 18 4 32 8C50 0 66 14 62 28C60 44 40 46 30 42C20 46 12 40 8 30Z', '#fffafc')}</g>` +
  `${oval(26, 20, 8, 4, '#ffffff')}`;

export const toolPictures: Pictures = {
  swab: art('swab', 0.74),
  packet: resize(packet, 0.96),
  tissue: resize(tissue, 0.96),
  spatula: art('spatula', 0.74),
  creamJar: art('creamJar', 1),
  jade,
  cream: paint(70, 50, dab),
};
