import { facePictures } from '../../../art/face';
import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { makeUpTools } from '../../gameform/care/pictures/make-up';
import { dropPictures } from './pictures/drops';
import { eyes } from './pictures/eyes';
import { girl, party } from './pictures/girl';
import { headPictures } from './pictures/hair';
import { lipPictures } from './pictures/lips';
import { skin } from './pictures/skin';
import { tablePictures } from './pictures/table';

export default { parlour: rooms['beautyParlour']!, ...facePictures(girl), ...skin(girl), ...eyes(party), ...lipPictures, ...headPictures(girl), ...dropPictures, ...tablePictures,
  ...makeUpTools } satisfies Pictures;
