import { catPiece } from '../../../art/cat';
import { resize, type Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { withShadows } from '../../gameform/storage/thing-pictures';
import { furnishings } from './pictures/bins';
import { insides, rubbish } from './pictures/rubbish';

export default {
  livingRoom: rooms['livingRoomInMorning']!,
  ...furnishings,
  /** Its root is 24 units from the left and 28 from the bottom, times its size. */
  tail: resize(catPiece([26, -166, 180, 2], ['tail1', 'tail2', 'tail3']), 0.8),
  ...insides,
  ...withShadows(rubbish),
} satisfies Pictures;
