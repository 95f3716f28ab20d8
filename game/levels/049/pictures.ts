import { emoji, type Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { dirtPictures } from './pictures/dirt';
import { fridgePictures } from './pictures/fridge';
import { partPictures } from './pictures/parts';
import { roomPictures } from './pictures/room';
import { rubbishPictures } from './pictures/rubbish';
import { toolPictures } from './pictures/tools';

/** What is put into a clean fridge. */
const fresh = Object.fromEntries(['watermelon', 'cheese-wedge', 'leafy-green', 'shortcake', 'red-apple', 'tangerine', 'strawberry',
  'grapes'].map((name) => [name, { ...emoji(name, 86), density: 1.3 }]));

export default { kitchen: rooms['kitchen']!, ...fresh, ...fridgePictures, ...partPictures, ...dirtPictures, ...roomPictures, ...rubbishPictures, ...toolPictures } satisfies Pictures;
