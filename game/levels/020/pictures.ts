import { furniture } from '../../../art/furniture';
import { resize, type Pictures } from '../../../art/picture';
import { props } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { cloth, tableTop } from '../../gameform/storage/furniture';
import { withShadows } from '../../gameform/storage/thing-pictures';
import { extras, parts, stand } from './pictures/bike';

export default {
  room: rooms['workshop']!,
  floor: tableTop(['#e3e2da', '#d0cfc8', '#b9b8b4'], '#5a4a4a'),
  cloth: cloth(1300, 224, ['#c4dedd', '#aeccce']),
  ...stand,
  ...withShadows({ ...parts, key: extras['key']!, helmet: extras['helmet']!, can: extras['can']! }),
  ...extras,
  cutter: props['cutter']!,
  parcel: resize(furniture['boxClosed']!, 0.8),
  box2: resize(furniture['boxOpen']!, 0.8),
} satisfies Pictures;
