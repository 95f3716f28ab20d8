import type { Person } from '../../../../art/face';
import type { Shadows } from '../../../gameform/care/dressing-table/pictures';

/** Fifty years ago he asked her to dance. */
export const granny: Person = {
  age: 'old', shape: 'round', hair: 'curls', hairColour: 'grey', eyes: 'blue', lashes: 'none', wears: ['dress', '#5fb6c2', '#2f7f93', '#f4fbff'],
};
export const grandpa: Person = { age: 'old', hair: 'quiff', hairColour: 'grey', eyes: 'green', beard: 'short', lashes: 'none', wears: ['suit', '#4a5a86', '#2f3b62', '#f2675c'] };

/** Like the sea, where they met. */
export const sea: Shadows = { lid: ['#8fdcea', '#4fb3cf'], corner: '#3a6fb0', shut: ['#4fb3cf', '#8fdcea', '#bdeef2'] };
