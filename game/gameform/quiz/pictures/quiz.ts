import type { Pictures } from '../../../../art/picture';
import { challengePictures, type CoverHues } from '../../challenge/pictures/covers';
import { armPictures } from './arm';
import { book, type Cover } from './book';
import { deskPictures } from './desk';
import { glyphs } from './glyphs';

/** Each exercise book has a cover of its own, and lies in a folder. */
export const quizPictures = (cover: Cover, folder: CoverHues): Pictures => ({
  ...armPictures,
  ...deskPictures,
  ...glyphs,
  ...challengePictures(folder),
  book: book(cover),
});
