import { facePictures, type Person } from '../../../art/face';
import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { tableTop } from '../../gameform/storage/furniture';
import { canteen } from './pictures/canteen';

const worker: Person = { age: 'grown', hair: 'crop', hairColour: 'brown', lips: 'bare', lashes: 'none', brows: 'full', beard: 'stubble', wears: ['tee', '#ffb52e', '#e08a1e', '#ffffff'] };
const girl: Person = { age: 'child', hair: 'plaits', hairColour: 'chestnut', wears: ['striped', '#ffb3ab', '#f2675c', '#ffffff'] };
const granddad: Person = { age: 'old', hair: 'ring', hairColour: 'white', lips: 'bare', lashes: 'none', brows: 'bushy', wears: ['jumper', '#8fc4a8', '#5f9a7c', '#ffffff'] };
const shown = { near: 0.46, also: ['mouthTalk', 'mouthSad'] } as const;

export default {
  kitchen: rooms['kitchen']!,
  counter: tableTop(['#eef4f6', '#cfdde4', '#a9bcc8'], '#2f4a5a'),
  ...facePictures(worker, { of: 'worker', ...shown }),
  ...facePictures(girl, { of: 'girl', ...shown }),
  ...facePictures(granddad, { of: 'granddad', ...shown }),
  ...canteen,
} satisfies Pictures;
