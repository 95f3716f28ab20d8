import { portrait } from '../../../art/face';
import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { atDressingTable } from '../../gameform/care/dressing-table/pictures';
import { pan, powder, smallTip } from '../../gameform/care/pictures/make-up';
import { grandpa, granny, sea } from './pictures/couple';

const deep = ['#7ba6da', sea.corner] as const;

export default {
  dressingRoom: rooms['dressingRoom']!, grandpa: { ...portrait(grandpa), density: 0.84 },
  ...atDressingTable(granny, sea, ['#a89c98', '#857a78']),
  pan1: pan(76, sea.lid), pan2: pan(76, deep), 'texture/眼影头1': powder(60, smallTip, sea.lid), 'texture/眼影头2': powder(60, smallTip, deep),
} satisfies Pictures;
