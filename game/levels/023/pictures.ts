import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { featurePictures } from '../../gameform/care/pictures/features';
import { shaverPictures } from '../../gameform/care/pictures/shaver';
import { pimplePictures } from '../../gameform/care/pictures/spots';
import { manPictures } from './pictures/man';
import { toolPictures } from './pictures/tools';
import { SIZE } from './size';

export default { beautyParlour: rooms['beautyParlour']!, ...featurePictures({ size: SIZE, hasLashes: false }), ...pimplePictures, ...shaverPictures, ...manPictures,
  ...toolPictures } satisfies Pictures;
