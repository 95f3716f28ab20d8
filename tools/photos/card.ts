import sharp, { type Sharp } from 'sharp';
import type { CardPicture } from '../../player/card';
import { CARD } from '../../player/card-size';
import { bytes } from './hint-pages';

/** What the level list shows of a picture. */
export function cardOf({ picture, part }: CardPicture): Sharp {
  const [left, top, width, height] = [part.x, part.y, part.width, part.height].map(Math.round) as [number, number, number, number];
  return sharp(bytes(picture)).extract({ left, top, width, height }).resize(CARD);
}
