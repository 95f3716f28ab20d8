import { facePictures, type Person } from '../../../art/face';
import type { Pictures } from '../../../art/picture';
import { utensils } from '../../../art/kitchen';
import { rooms } from '../../../art/rooms';
import { tableTop } from '../../gameform/storage/furniture';
import { pancake } from './pictures/pancake';
import { stall } from './pictures/stall';

const boy: Person = { age: 'young', hair: 'tousled', hairColour: 'black', lips: 'bare', lashes: 'none', brows: 'full', wears: ['hoodie', '#ffd36a', '#e9a53a', '#fffaf0'] };
const granny: Person = { age: 'old', hair: 'curls', hairColour: 'grey', eyes: 'blue', wears: ['jumper', '#c9a4ec', '#9a6fd0', '#ffffff'] };
const clerk: Person = { hair: 'bob', hairColour: 'black', skin: 'fair', wears: ['suit', '#6a8fc4', '#4a6aa0', '#ffffff'] };
const shown = { near: 0.46, also: ['mouthTalk', 'mouthSad'] } as const;

export default {
  street: rooms['street']!,
  counter: tableTop(['#fbe0c0', '#f2c79c', '#dda877'], '#8a4a1e'),
  ladle: { ...utensils['ladle']!, density: 1.1 },
  spoon: { ...utensils['spoon']!, density: 1.1 },
  ...facePictures(boy, { of: 'boy', ...shown }),
  ...facePictures(granny, { of: 'granny', ...shown }),
  ...facePictures(clerk, { of: 'clerk', ...shown }),
  ...stall,
  ...pancake,
} satisfies Pictures;
