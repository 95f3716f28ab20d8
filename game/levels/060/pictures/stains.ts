import { over, type Dirt } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { many, oval, range } from '../../../../art/shapes';
import { paint, type Point } from '../../../../art/style';
import { dressPictures, height, onDress, width } from './dress';

const dress = dressPictures['dress']!;
/** Its collar, its bow and some of the paws. */
const spares = [[240, 36, 70, 26], [240, 212, 66, 36], [150, 380, 46, 44]] as const;
const on = (...dirt: readonly Dirt[]): Picture => over(dress, ...dirt.map((one) => ({ spares, ...one })));

/** Where a grain lies: the same in every build, and nowhere in rows. */
const strewn = (count: number, [x, y]: Point = [0, 0]): Point[] => range(count).map((index) => [(x + index * 0.754878 * width) % width, (y + index * 0.56984 * height) % height]);
const grains = many(strewn(260), ([x, y], index) => oval(Math.round(x), Math.round(y), 2.6 + (index % 3), 2.4 + (index % 2), ['#ffffff', '#ffffff', '#8fc0ff', '#d7e6ff'][index % 4]!));
const heaps = over(dress, { kind: 'scale', colour: '#eaf2ff', covers: 0.6, seed: 12, size: 0.7 });

export const stainPictures: Pictures = {
  mud: on({ kind: 'mud', covers: 0.5, seed: 9 }, { kind: 'crumbs', colour: '#8a5a3a', covers: 0.16, seed: 3 }),
  /** What water alone leaves behind: grass and coffee. */
  stains: on({ kind: 'smears', colour: '#6f9a3c', covers: 0.14, seed: 21 }, { kind: 'splashes', colour: '#94673c', covers: 0.1, seed: 5, size: 1.3 }),
  sauces: on({ kind: 'splashes', colour: '#e0503a', covers: 0.14, seed: 16, size: 0.9 }),
  powder: paint(width, height, place(heaps, 0, 0) + onDress(grains), 0.7),
  gel: over(dress, { kind: 'grease', colour: '#9a6fe0', covers: 0.6, seed: 21 }),
  soapy: over(dress, { kind: 'grease', colour: '#f59ac8', covers: 0.6, seed: 34 }),
};
