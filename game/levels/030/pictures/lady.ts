import { cut, facePictures, hairPictures, portrait, type Person } from '../../../../art/face';
import { brow } from '../../../../art/face/eyes';
import { fillOf, volumeOf } from '../../../../art/face/look';
import { neck } from '../../../../art/face/head';
import { builds, garments } from '../../../../art/face/clothes';
import { fromBehind, parted, tangled, tangledBehind } from '../../../../art/face/long-hair';
import { hairColours, type HairColour } from '../../../../art/face/strands';
import type { Picture, Pictures } from '../../../../art/picture';
import { oval } from '../../../../art/shapes';

const lady: Person = { wears: ['tee', '#a8e2da', '#62bdb6', '#ffffff'] };
const styled: Person = { ...lady, hair: 'waves', hairColour: 'pink' };

const dull: HairColour = ['#b39a86', '#8d7263', '#644b42', '#d8c4b2'];

/** Without a colour: the scene gives it one. */
const plain: HairColour = ['#ffffff', '#f3edec', '#cbbcbe', '#ffffff'];

const browOf = ([, ...hues]: HairColour): Picture => cut('brow', brow(lady, hues));

/** As large as the scene shows her, and no larger: there is a lot of hair. */
const SHOWN = 1;

export const ladyPictures: Pictures = {
  ...facePictures(styled),
  brow: browOf(hairColours.brown),
  role背: cut('body', neck(lady, builds.slim) + garments.tee(builds.slim, ['#a8e2da', '#62bdb6', '#ffffff']) +
    `<g ${volumeOf(lady)}>${oval(0, 10, 200, 206, fillOf(lady))}</g>`, 1),
  'texture/眉毛3': browOf(hairColours.pink),
  messyFront: cut('hairFront', tangled(dull), SHOWN),
  messyBack: cut('hairFront', tangledBehind(dull), SHOWN),
  combedFront: cut('hairFront', parted(plain), SHOWN),
  combedBack: cut('hairFront', fromBehind(plain), SHOWN),
  盘发: hairPictures({ ...styled, hair: 'tied' })['hairFront']!,
};
export const wished = portrait(styled);
