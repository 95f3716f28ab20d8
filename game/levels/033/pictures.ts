import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { IN_ICE, withPlaces } from '../../gameform/storage/thing-pictures';
import { containers, fridgePictures } from './pictures/fridge';
import { food } from './pictures/food';

export default { worktop: rooms['worktop']!, ...fridgePictures, ...withPlaces({ ...food, ...containers }, IN_ICE) } satisfies Pictures;
