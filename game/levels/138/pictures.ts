import { facePictures, portrait } from '../../../art/face';
import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { makeUpTools, pan, powder, smallTip } from '../../gameform/care/pictures/make-up';
import { dropPictures } from '../076/pictures/drops';
import { eyes } from '../076/pictures/eyes';
import { headPictures } from '../076/pictures/hair';
import { lipPictures } from '../076/pictures/lips';
import { skin } from '../076/pictures/skin';
import { tablePictures } from '../076/pictures/table';
import { grandpa, granny, sea } from './pictures/couple';

const deep = ['#7ba6da', sea.corner] as const;

export default { dressingRoom: rooms['dressingRoom']!, grandpa: { ...portrait(grandpa), density: 0.84 }, ...facePictures(granny), ...skin(granny), ...eyes(sea, ['#a89c98', '#857a78']), ...lipPictures,
  ...headPictures(granny), ...dropPictures, ...tablePictures, ...makeUpTools,
  pan1: pan(76, sea.lid), pan2: pan(76, deep), 'texture/眼影头1': powder(60, smallTip, sea.lid), 'texture/眼影头2': powder(60, smallTip, deep) } satisfies Pictures;
