import { mkdirSync } from 'node:fs';
import sharp, { type Sharp } from 'sharp';
import type { CardPicture } from '../../player/card';
import { CARD } from '../../player/card-size';
import { bytes } from './hint-pages';

export const cardFile = (level: number): string => `game/homeform/photos/texture/levelSelect/imgIcon${level}.webp`;

/** What the level list shows of a picture. */
export function cardOf({ picture, part }: CardPicture): Sharp {
  const [left, top, width, height] = [part.x, part.y, part.width, part.height].map(Math.round) as [number, number, number, number];
  return sharp(bytes(picture)).extract({ left, top, width, height }).resize(CARD);
}

/** Half as large as a small thing, so that no browser draws one otherwise. */
const CELLS = { width: 44, height: 30 };
/** Of 255: less comes of how a card is stored. */
const ALIKE = 24;

const coarse = (picture: Sharp): Promise<Buffer> =>
  picture
    .removeAlpha()
    .resize({ ...CELLS, fit: 'fill', kernel: 'linear' })
    .raw()
    .toBuffer();

/** Says where to look when a level doesn't end as its card shows it: things are missing, or layers have stayed. Null when it does. */
export async function strayFromCard(level: number, card: CardPicture): Promise<string | null> {
  const ending = await cardOf(card).png().toBuffer();
  const [now, then] = await Promise.all([coarse(sharp(ending)), coarse(sharp(cardFile(level)))]);
  if (now.every((value, index) => Math.abs(value - then[index]!) <= ALIKE)) return null;
  const file = `shots/ending-${level}.png`;
  mkdirSync('shots', { recursive: true });
  await sharp(ending).toFile(file);
  return `${file} is not what ${cardFile(level)} shows. If it is meant to be so: npm run photos -- ${level}`;
}
