import { cut, facePictures, hairPictures, portrait, type Person } from '../../../../art/face';
import { brow } from '../../../../art/face/eyes';
import { fillOf, volumeOf } from '../../../../art/face/look';
import { neck } from '../../../../art/face/head';
import { builds, garments } from '../../../../art/face/clothes';
import { combed, hairColours, lock, type HairColour, type Way } from '../../../../art/face/strands';
import type { Picture, Pictures } from '../../../../art/picture';
import type { Point } from '../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../art/shapes';

const lady: Person = { wears: ['tee', '#a8e2da', '#62bdb6', '#ffffff'] };
const styled: Person = { ...lady, hair: 'waves', hairColour: 'pink' };

/** Nobody has combed it for weeks. */
const dull: HairColour = ['#b39a86', '#8d7263', '#644b42', '#d8c4b2'];

/** Without a colour: the scene gives it one. */
const plain: HairColour = ['#ffffff', '#f3edec', '#cbbcbe', '#ffffff'];

const opposite = (way: Way): Way => way.map(([x, y]): Point => [-x, y]);
const side: Way = [[0, -252], [-94, -234], [-176, -176], [-230, -90], [-248, 10], [-258, 130], [-270, 236], [-250, 360]];
/** Along the forehead and the cheek, and over the neck. */
const inner: Way = [[0, -204], [-76, -172], [-144, -118], [-188, -40], [-196, 50], [-132, 156], [-54, 236], [-80, 366]];
const middle: Way = side.map(([, y], index): Point => [0, y + index * 2]);

const before = (colour: HairColour): string => both(combed([side, inner], colour, { strands: 8, shine: [0.2, 0.42] }));
const behind = (colour: HairColour): string => combed([side, middle, opposite(side)], colour, { strands: 17, shine: [0.2, 0.42] });

/** A lock from the parting: so far down the side it hangs, and there it turns away from the head. */
const strayLock = (colour: HairColour, reach: number, inwards: number): string => {
  const way = side.slice(0, reach).map(([x, y], index): Point => [x * (1 - inwards) + (index % 2 ? 9 : -7), y + 14]);
  const [x, y] = way.at(-1)!;
  return lock([...way, [x - 8, y + 54], [x - 26, y + 78]], [24, 66, 84, 78, 40], colour, 6);
};
const layers = (colour: HairColour): string => both(many([[8, 0.06], [7, 0.2], [7, 0], [6, 0.1], [5, 0], [4, 0.04]] as const, ([reach, inwards]) => strayLock(colour, reach,
  inwards)));
/** They fall into the forehead. */
const loose = (colour: HairColour): string => lock([[6, -236], [-40, -196], [-62, -146], [-44, -106]], [20, 34, 30, 14], colour, 4) +
  lock([[-4, -236], [54, -200], [92, -150], [84, -104]], [20, 36, 32, 14], colour, 4);
const knot = (x: number, y: number): string => stroke(`M${x - 18} ${y}q10 -26 30 -10t-8 26t-26 -14t34 -16`, 6, dull[2], 'opacity=".6"') +
  stroke(`M${x - 20} ${y - 3}q10 -26 30 -10t-8 26t-26 -14t34 -16`, 3, dull[3], 'opacity=".8"');
const knots = both(knot(-208, -90) + knot(-222, 90) + knot(-176, 240) + knot(-196, 350));
const leaf = `<g transform="translate(128 -206) rotate(30)">${shape('M0 0C10 -20 34 -22 46 -8C34 10 12 12 0 0Z', '#7fbf6a')}${stroke('M0 0L38 -8', 3, '#4f8f4a')}</g>`;
const messyFront = before(dull) + layers(dull) + loose(dull) + knots + leaf;
const messyBack = layers(dull) + behind(dull) + both(strayLock(dull, 6, 0.4) + strayLock(dull, 5, 0.2)) + knots + leaf;

const browOf = ([, ...hues]: HairColour): Picture => cut('brow', brow(lady, hues));

/** As large as the scene shows her, and no larger: there is a lot of hair. */
const SHOWN = 1;

export const ladyPictures: Pictures = {
  ...facePictures(styled),
  brow: browOf(hairColours.brown),
  role背: cut('body', neck(lady, builds.slim) + garments.tee(builds.slim, ['#a8e2da', '#62bdb6', '#ffffff']) +
    `<g ${volumeOf(lady)}>${oval(0, 10, 200, 206, fillOf(lady))}</g>`, 1),
  'texture/眉毛3': browOf(hairColours.pink),
  messyFront: cut('hairFront', messyFront, SHOWN),
  messyBack: cut('hairFront', messyBack, SHOWN),
  combedFront: cut('hairFront', before(plain), SHOWN),
  combedBack: cut('hairFront', behind(plain), SHOWN),
  盘发: hairPictures({ ...styled, hair: 'tied' })['hairFront']!,
};
export const wished = portrait(styled);
