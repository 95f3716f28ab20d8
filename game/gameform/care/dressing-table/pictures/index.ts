import { facePictures, type Person } from '../../../../../art/face';
import type { Pictures } from '../../../../../art/picture';
import { makeUpTools } from '../../pictures/make-up';
import { dropPictures } from './drops';
import { eyes, type Shadows } from './eyes';
import { headPictures } from './hair';
import { lipPictures } from './lips';
import { skin } from './skin';
import { tablePictures } from './table';

export type { Shadows };

/** Whoever sits at the table, in the colours that suit them, and all that lies on it. */
export const atDressingTable = (person: Person, shadows: Shadows, brow?: readonly [string, string]): Pictures => ({
  ...facePictures(person), ...skin(person), ...eyes(shadows, brow), ...lipPictures, ...headPictures(person), ...dropPictures, ...tablePictures, ...makeUpTools,
});
