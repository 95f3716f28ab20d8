import type { Person } from '../../../../art/face';

/** Whom the level makes up. */
export const girl: Person = { shape: 'round', hair: 'waves', lashes: 'none' };
