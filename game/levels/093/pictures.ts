import type { Pictures } from '../../../art/picture';
import { pimplePictures } from '../../gameform/care/pictures/spots';
import { rooms } from '../../../art/rooms';
import { mouthPictures } from './pictures/mouth';
import { toolPictures } from './pictures/tools';

export default {
  beautyParlour: rooms['beautyParlour']!,
  ...mouthPictures,
  ...toolPictures,
  痘痘: pimplePictures['痘痘']!,
  healed: pimplePictures['texture/挤完的痘']!,
} satisfies Pictures;
