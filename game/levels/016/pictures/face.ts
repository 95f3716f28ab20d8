import { cut, facePictures, type Person } from '../../../../art/face';
import { headbands } from '../../../../art/face/headbands';
import { buttonNose } from '../../../gameform/care/pictures/nose';
import type { Pictures } from '../../../../art/picture';
import { paint } from '../../../../art/style';

const patient: Person = { shape: 'round', hair: 'tied', wears: ['robe', '#a9e6e0', '#62c6c2', '#ffffff'] };

export const patientPictures: Pictures = {
  ...facePictures(patient, { near: 2 }),
  band: cut('headband', headbands.cat),
  nose: paint(348, 290, `<g transform="translate(174 126)">${buttonNose}</g>`, 1),
};
