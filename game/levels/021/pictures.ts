import type { Pictures } from '../../../art/picture';
import { challengePictures } from '../../gameform/challenge/pictures/covers';
import { atelierPictures } from './pictures/atelier';

export default { ...atelierPictures, ...challengePictures(['#cdb7ee', '#9a7fd0']) } satisfies Pictures;
