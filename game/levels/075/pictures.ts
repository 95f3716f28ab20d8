import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { places } from '../../gameform/storage/thing-pictures';
import { finds, hair } from './pictures/hair';
import { adornments, teacherPictures, toolPictures } from './pictures/teacher';

export default {
  beautyParlour: rooms['beautyParlour']!, ...hair, ...finds, ...adornments, ...teacherPictures, ...toolPictures, ...places({ oldClip: adornments['oldClip']! }),
} satisfies Pictures;
