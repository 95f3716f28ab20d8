import { draw, emoji, place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { tools } from '../../../../art/tools';
import { turned } from '../../../gameform/storage/turned';

/** Two of a kind, side by side. */
function pair(one: Picture, apart: number): Picture {
  return draw(one.width + apart, one.height, place(one, 0, 0) + place(one, apart, 0));
}

/** Thin, but a finger finds it: there is air at its sides. */
function earring(): Picture {
  const { width, height, markup } = resize(tools['earring']!, 0.5);
  return draw(56, height, `<g transform="translate(${(56 - width) / 2} 0)">${markup}</g>`);
}

export const accessories: Pictures = {
  earring: earring(),
  boots: pair(turned(emoji('womans-boot', 132), 0, 116, 114), 48),
  hat: turned(emoji('womans-hat', 152), 0, 136, 106),
  teddy: turned(emoji('teddy-bear', 140), 0, 124, 124),
  bag: turned(emoji('handbag', 146), 0, 122, 126),
};
