import type { Person } from '../../../../art/face';
import type { Shadows } from './eyes';

/** Whom the level makes up. */
export const girl: Person = { shape: 'round', hair: 'waves', lashes: 'none' };

export const party: Shadows = { lid: ['#ff8fa2', '#f9748e'], corner: '#a2519c', shut: ['#f9748e', '#ff9aa4', '#ffb4a8'] };
