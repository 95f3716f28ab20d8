import { emoji, type Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { blackheadPictures, pimplePictures } from '../../gameform/care/pictures/spots';
import { skinTools } from '../../gameform/care/pictures/tools';
import { patientPictures } from './pictures/face';
import { skinPictures } from './pictures/skin';
import { towelPictures } from './pictures/towel';

export default { beautyParlour: rooms['beautyParlour']!, ...patientPictures, ...skinPictures, ...blackheadPictures,
  ...pimplePictures, ...skinTools, ...towelPictures, luggage: emoji('luggage', 72) } satisfies Pictures;
