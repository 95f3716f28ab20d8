import { draw, emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';

/** A ready-made thing without the air around it. */
const cut = (name: string, size: number, [left, top, width, height]: readonly [number, number, number, number]): Picture =>
  draw(width, height, place(emoji(name, size), -left, -top));

/** Two of a kind, side by side. */
function pair(one: Picture, apart: number): Picture {
  return draw(one.width + apart, one.height, place(one, 0, 0) + place(one, apart, 0));
}

/** Thin, but a finger finds it: there is air at its sides. */
function earring(): Picture {
  const { width, height, markup } = art('earring', 0.5);
  return draw(56, height, `<g transform="translate(${(56 - width) / 2} 0)">${markup}</g>`);
}

export const accessories: Pictures = {
  earring: earring(),
  boots: pair(cut('womans-boot', 132, [8, 7, 116, 118]), 48),
  hat: cut('womans-hat', 152, [8, 46, 136, 97]),
  teddy: cut('teddy-bear', 140, [8, 7, 124, 125]),
  bag: cut('handbag', 146, [8, 9, 130, 131]),
};
