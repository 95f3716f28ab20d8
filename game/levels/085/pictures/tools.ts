import { place, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { oval } from '../../../../art/shapes';
import { lit, paint, relief } from '../../../../art/style';

/** A swab that has been in the iodine. */
const brown = paint(134, 134, place(art('swab', 0.8), 0, 0) + `<g ${relief({ depth: 2 })}><g transform="rotate(45 16 16)">${oval(17, 16, 17, 10, lit('#e9a04a', '#b8601a', '#8a4210'))}</g></g>`);

export const toolPictures: Pictures = {
  碘伏棉签: brown,
  棉签: art('swab', 0.8),
  勺子: art('spatula', 0.9),
  镊子: art('tweezers', 0.8),
  喷雾: art('sprayBottle', 0.69),
  精油: art('dropper', 0.86),
  素颜霜: art('cottonPad', 0.84),
};
