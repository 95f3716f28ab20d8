import { furniture } from '../../../../art/furniture';
import { emoji, place, resize, type Pictures } from '../../../../art/picture';
import { bar, many, oval, stroke } from '../../../../art/shapes';
import { across, gradient, lit, paint, relief, softShadow } from '../../../../art/style';

const metal = relief({ depth: 4, light: '#ffffff 0.85', dark: '#23485a 0.4' });
const pipe = across('#9fb0bf', '#f4f8fb', '#b3c2cf');

/** On the wall. Its hose leads to the machine, and goes with that. */
const tap = paint(230, 190, `<g ${softShadow({ y: 3, soft: 3 })}><g ${metal}>${oval(72, 52, 34, 34, lit('#ffffff', '#cfdae4', '#93a5b5'))}${bar(52, 52, 40, 62, 12, pipe)}` +
  `${bar(46, 100, 52, 20, 8, pipe)}</g></g>`, 1);
const hose = paint(230, 190, stroke('M72 108V140C72 176 110 178 150 168S214 150 240 156', 22, '#5aa8cc') +
  stroke('M68 112V138C70 168 108 170 148 160S212 142 240 148', 6, '#bfe6f6', 'opacity=".8"'), 1);
const handle = paint(104, 104, `<g ${softShadow({ y: 2, soft: 3 })}><g ${metal}>${bar(4, 38, 96, 28, 14, gradient(['#ffb199', '#f2675c', '#d94a4a']))}${oval(52, 52, 21, 21, '#ff9d8a')}</g></g>`, 1.1);

const clothes = { shirt: emoji('t-shirt', 104, { turn: -14 }), socks: emoji('socks', 92, { turn: 12 }), blouse: emoji('womans-clothes', 108, { turn: 18 }) };
/** As they lie in the drum. */
const laundry = paint(210, 210, many([[clothes.shirt, 52, 4], [clothes.socks, 112, 84], [clothes.blouse, 4, 90]] as const, ([one, x, y]) => place(one, x, y, 0.92)), 0.9);

export const roomPictures: Pictures = { tap, hose, handle, laundryBasket: resize(furniture['basket']!, 0.56), ...clothes, laundry };
