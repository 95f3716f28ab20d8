import { emoji, type Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { featurePictures } from '../../gameform/care/pictures/features';
import { blackheadPictures, pimplePictures } from '../../gameform/care/pictures/spots';
import { skinTools } from '../../gameform/care/pictures/tools';
import { facePictures } from './pictures/face';
import { skinPictures } from './pictures/skin';
import { towelPictures } from './pictures/towel';

export default { beautyParlour: rooms['beautyParlour']!, ...facePictures, ...featurePictures(), ...skinPictures, ...blackheadPictures,
  ...pimplePictures, ...skinTools, ...towelPictures, luggage: emoji('luggage', 72) } satisfies Pictures;
