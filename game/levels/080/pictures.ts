import { facePictures, type Person } from '../../../art/face';
import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { basketPictures, tableTop } from '../../gameform/storage/furniture';
import { withPlaces } from '../../gameform/storage/thing-pictures';
import { barPictures } from './pictures/bar';
import { drinks } from './pictures/drinks';

const barmaid: Person = { hair: 'ponytail', hairColour: 'ginger', eyes: 'green', wears: ['shirt', '#8fd6cf', '#4fa9ac', '#ffffff'] };

export default {
  bar: rooms['bar']!,
  counter: tableTop(['#e6a878', '#c98058', '#a9603f'], '#7a3b1e'),
  ...barPictures,
  ...basketPictures,
  ...facePictures(barmaid, { near: 0.5, also: ['mouthTalk'] }),
  ...withPlaces(drinks),
} satisfies Pictures;
