import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { cloth, tableTop } from '../../gameform/storage/furniture';
import { places, withShadows } from '../../gameform/storage/thing-pictures';
import { blocks, faces, stand } from './pictures/blocks';

export default {
  room: rooms['bedroom']!,
  table: tableTop(['#f9e0c8', '#f0c8a4', '#dfa97e'], '#8a4a1e'),
  cloth: cloth(1290, 230, ['#ffe9c9', '#fbd8a8']),
  ...stand,
  ...faces,
  ...withShadows(blocks),
  ...places({ cube: blocks['cubeCoral']!, brick: blocks['brickBlue']! }),
} satisfies Pictures;
