import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { cloth, tableTop } from '../../gameform/storage/furniture';
import { bin } from '../../gameform/storage/pictures/bin';
import { places, withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { furnishing } from './pictures/cabinet';
import { containers, full, goods, records, tucked, wet } from './pictures/goods';

/** The cabinet is dark inside: its empty places are pale. */
const inDark = ['#d9c9ff', '#1c1230'] as const;

export default {
  room: rooms['livingRoomWithSocket']!,
  floor: tableTop(['#f3d3b0', '#e6b98f', '#cf9a6e'], '#8a4a1e'),
  rug: cloth(1190, 210, ['#dccbe8', '#c6b2d8']),
  bin,
  ...furnishing,
  ...withPlaces(goods, inDark),
  ...withPlaces(tucked, inDark),
  ...withShadows({ ...containers, ...records, ...wet }),
  ...places(full, inDark),
} satisfies Pictures;
