import { resize, type Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { quiltPictures } from './pictures/quilt';
import { workshopPictures } from './pictures/workshop';

export default {
  barn: rooms['barn']!,
  ...workshopPictures,
  ...quiltPictures,
  喜纸: resize(quiltPictures['paper']!, 0.62),
} satisfies Pictures;
