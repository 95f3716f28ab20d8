import { frames, type PictureFont } from '../../engine';

/** Rounded digits for clocks, power and scores. "a" is the colon. */
export const digits: PictureFont = (character) => frames.get(`digit-${character}`, 'resources');
