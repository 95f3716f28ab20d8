import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { places } from '../../gameform/storage/thing-pictures';
import { inPhone, nowhere, onBoards, titles } from './pictures/parts';
import { phones } from './pictures/phones';

export default {
  study: rooms['studyInAutumn']!,
  ...phones,
  ...inPhone,
  ...onBoards,
  ...nowhere,
  ...titles,
  // Light in the dark phone, and dark on the bright boards.
  ...places(inPhone, ['#b4c6f2', '#1c2340']),
  ...places(onBoards, ['#06303a', '#021820']),
} satisfies Pictures;
