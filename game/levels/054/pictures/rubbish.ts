import { emoji, resize, type Pictures } from '../../../../art/picture';
import { litter } from '../../../../art/litter';

const light = (name: string, size: number, turn = 0) => ({ ...emoji(name, size, { turn }), density: 1.5 });
const known = (name: string, scale: number) => ({ ...resize(litter[name]!, scale), density: 1.5 });

/** What gathers in a car, and what has slipped under its seats. */
export const rubbishPictures: Pictures = {
  bananaPeel: known('bananaPeel', 0.84),
  can: known('can', 0.86),
  tissue: known('tissue', 0.8),
  waterBottle: known('waterBottle', 0.84),
  drink: light('cup-with-straw', 88),
  fries: light('french-fries', 84),
  newspaper: light('newspaper', 84),
  bone: light('bone', 72, 20),
  sock: light('socks', 74),
  lollipop: light('lollipop', 72, 60),
};
export const money = light('money-bag', 68);
