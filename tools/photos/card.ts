import { existsSync, mkdirSync } from 'node:fs';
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

async function coarse(picture: Sharp): Promise<Buffer> {
  // Read at its full size first: a stored picture that is made smaller while it is read comes out shifted.
  const whole = sharp(await picture.png().toBuffer());
  return whole
    .removeAlpha()
    .resize({ ...CELLS, fit: 'fill' })
    .raw()
    .toBuffer();
}

/** Says where to look when a level doesn't end as its card shows it: things are missing, or layers have stayed. Null when it does. */
export async function strayFromCard(level: number, card: CardPicture): Promise<string | null> {
  if (!existsSync(cardFile(level))) return `there is no card yet: npm run photos -- ${level}`;
  const [now, then] = await Promise.all([coarse(cardOf(card)), coarse(sharp(cardFile(level)))]);
  if (now.every((value, index) => Math.abs(value - then[index]!) <= ALIKE)) return null;
  const file = `shots/ending-${level}.png`;
  mkdirSync('shots', { recursive: true });
  await cardOf(card).toFile(file);
  return `${file} is not what ${cardFile(level)} shows. If it is meant to be so: npm run photos -- ${level}`;
}
