import { resize, type Pictures } from '../../../art/picture';
import { glasses, kettle, milk, utensils } from '../../../art/kitchen';
import { repair } from '../../../art/props/repair';
import { barPictures, teaBar } from './pictures/bar';
import { stockingPictures } from './pictures/stockings';

/** Seen from near, everything is poured into these. */
const near = (pictures: Pictures, names: readonly string[]): Pictures =>
  Object.fromEntries(names.map((name) => [name, { ...resize(pictures[name]!, 2), density: 1 }]));

export default {
  teaBar,
  ...stockingPictures,
  ...barPictures,
  ...near(glasses, ['shakerBack', 'shakerFront', 'shakerLid', 'tea', 'milkCloud', 'shaken', 'cupBack', 'cupFront']),
  ...near(barPictures, ['pearls', 'milkTea', 'ice']),
  kettle: kettle(),
  milk: resize(milk, 1.3),
  scissors: resize(repair['scissors']!.picture, 0.86),
  spoon: resize(utensils['woodenSpoon']!, 0.9),
} satisfies Pictures;
