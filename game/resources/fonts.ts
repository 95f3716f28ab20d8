import { frames, type PictureFont } from '../../engine';

/** Rounded digits for clocks, power and scores. The colon is drawn under the letter a as well. */
export const digits: PictureFont = (character) => frames.get(`digit-${character === ':' ? 'a' : character}`, 'resources');

/** For "8-8": eight points of power out of eight. */
export const powerDigits: PictureFont = (character) => digits(character === '-' ? '/' : character);
