import sharp, { type Sharp } from 'sharp';
import { digits } from '../../art/digits';
import { draw, place, toSvg } from '../../art/picture';

/** In the shape of the screen, as large as the hint window shows it on a sharp phone. */
const PAGE = { width: 1200, height: 675 };
const GAP = 10;
const BADGE = 54;

/** Splits the photographs over the pages, in order: one alone fills its page, more stand in a numbered grid. */
export async function hintPages(photos: readonly Buffer[], pages: number): Promise<Sharp[]> {
  const perPage = Math.ceil(photos.length / pages);
  return Promise.all(
    Array.from({ length: pages }, (_, page) => layOut(photos.slice(page * perPage, (page + 1) * perPage), page * perPage)),
  );
}

async function layOut(photos: readonly Buffer[], countBefore: number): Promise<Sharp> {
  if (photos.length <= 1) return sharp(photos[0]).resize(PAGE);
  const columns = Math.ceil(Math.sqrt(photos.length));
  const rows = Math.ceil(photos.length / columns);
  const width = Math.floor((PAGE.width - GAP * (columns + 1)) / columns);
  const height = Math.floor((PAGE.height - GAP * (rows + 1)) / rows);
  const cells = photos.map(async (photo, index) => {
    const left = GAP + (index % columns) * (width + GAP);
    const top = GAP + Math.floor(index / columns) * (height + GAP);
    return [
      { input: await sharp(photo).resize({ width, height, fit: 'cover' }).png().toBuffer(), left, top },
      { input: badge(countBefore + index + 1), left: left + 4, top: top + 4 },
    ];
  });
  const page = sharp({ create: { ...PAGE, channels: 3, background: '#fff7ea' } });
  // Composed at once: what follows a composition would run before it.
  return sharp(
    await page
      .composite((await Promise.all(cells)).flat())
      .png()
      .toBuffer(),
  );
}

function badge(number: number): Buffer {
  const figures = [...String(number)].map((figure) => digits[`digit-${figure}`]!);
  const scale = 0.7;
  const width = figures.reduce((sum, { width: own }) => sum + own, 0) * scale;
  let x = (BADGE - width) / 2;
  const writing = figures.map((figure) => {
    const markup = place(figure, x, (BADGE - figure.height * scale) / 2, scale);
    x += figure.width * scale;
    return markup;
  });
  const disc = `<circle cx="27" cy="27" r="25" fill="#ffe27a" stroke="#fff7ea" stroke-width="4"/>`;
  return Buffer.from(toSvg(draw(BADGE, BADGE, disc + writing.join(''))));
}
