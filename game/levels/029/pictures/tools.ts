import { art, props } from '../../../../art/props';
import { place, resize, type Pictures } from '../../../../art/picture';
import { colour, down, lit, paint, relief } from '../../../../art/style';
import { many, oval, shape, stroke } from '../../../../art/shapes';
import { petShampoo } from '../../../gameform/care/pictures/bottles';
import { skinTools } from '../../../gameform/care/pictures/tools';

/** Held with tweezers, at the upper left. */
const cotton = paint(150, 150, place(props['tweezers']!, 22, 22, 0.7) +
  `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#8f86a8 0.4' })}>` +
    `${many([[30, 24, 19], [16, 38, 15], [42, 40, 16], [28, 46, 15]], ([x, y, r]) => oval(x!, y!, r!, r!, lit('#ffffff', '#fbf7ff', '#ddd3ea')))}</g>`);

const fish = `<g ${relief({ depth: 4, dark: '#2f5a6a 0.4' })}>${shape('M30 40C44 16 88 14 108 34L134 18Q140 38 134 58L108 46C90 66 46 62 30 40Z', down('#c4ecf8', '#7cc3dd', '#58a3c2'))}</g>` +
  oval(52, 34, 5, 5.5, '#24485a') + oval(50, 32, 2, 2, '#fff') + stroke('M72 26Q80 38 72 52M88 28Q95 38 88 50', 3.5, '#ffffff', 'opacity=".7"');
const bowl = paint(160, 130, `${fish}<g ${relief({ depth: 5 })}>${shape('M12 58H148C152 58 154 62 152 68L136 116Q134 124 124 124H36Q26 124 24 116L8 68' +
  'C6 62 8 58 12 58Z', lit(colour.coralLight, colour.coral, colour.coralDark))}</g>` +
  `<g ${relief({ depth: 2 })}>${oval(80, 60, 70, 11, '#ffd9c9')}</g>${many([[44, 56], [62, 60], [82, 57], [102, 60], [118, 56], [74, 64], [94, 65]], ([x, y]) => oval(x!, y!, 8, 5.5, lit('#c98d5c',
    '#8f5a38')))}` +
  shape('M80 112C60 98 62 84 71 84C76 84 80 87 80 91C80 87 84 84 89 84C98 84 100 98 80 112Z', '#fff3ea'));

const love = paint(90, 84, `<g ${relief({ depth: 6, dark: '#8c1f30 0.4' })}>` +
  `${shape('M45 78C4 50 6 10 28 8C38 7 45 14 45 22C45 14 52 7 62 8C84 10 86 50 45 78Z', lit('#ff9d8e', '#f2606a', '#d23f55'))}</g>` +
    `${oval(27, 27, 8, 6, '#ffffff', 'opacity=".8" transform="rotate(-30 27 27)"')}`);

export const toolPictures: Pictures = {
  毛巾_1: art('cloth', 0.78),
  棉球_3: cotton,
  药水_4: art('sprayBottle', 0.7),
  棉签_5: resize(skinTools['面签棒_3']!, 0.68),
  香波_7: petShampoo,
  食物_8: resize(bowl, 0.86),
  love,
};
