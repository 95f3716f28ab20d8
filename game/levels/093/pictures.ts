import type { Pictures } from '../../../art/picture';
import { pimplePictures } from '../../gameform/care/pictures/spots';
import { rooms } from '../../../art/rooms';
import { stroke } from '../../../art/shapes';
import { paint } from '../../../art/style';
import { mouthPictures } from './pictures/mouth';
import { toolPictures } from './pictures/tools';

export default {
  beautyParlour: rooms['beautyParlour']!,
  ...mouthPictures,
  ...toolPictures,
  痘痘: pimplePictures['痘痘']!,
  stubble: paint(30, 12, stroke('M4 7Q14 2 26 6', 4, '#6a4632')),
  healed: pimplePictures['texture/挤完的痘']!,
} satisfies Pictures;
