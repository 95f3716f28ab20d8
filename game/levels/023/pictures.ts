import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { shaverPictures } from '../../gameform/care/pictures/shaver';
import { pimplePictures } from '../../gameform/care/pictures/spots';
import { manPictures } from './pictures/man';
import { toolPictures } from './pictures/tools';

export default { beautyParlour: rooms['beautyParlour']!, ...pimplePictures, ...shaverPictures, ...manPictures,
  ...toolPictures } satisfies Pictures;
