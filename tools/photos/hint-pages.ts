import sharp, { type Sharp } from 'sharp';
import { digits } from '../../art/digits';
import { draw, place, toSvg } from '../../art/picture';
import { DESIGN } from '../../engine/screen';
import type { Language } from '../../game/core/language/languages';
import type { Moment } from '../../player/moments';

/** In the shape of the screen, as large as the hint window shows it on a sharp phone. */
const PAGE = { width: 1200, height: 675 };
const GAP = 12;
const ROUND = 22;
const BADGE = 60;
/** No closer than this, or nobody knows what it is a part of. */
const CLOSEST = 460;
const MARGIN = 30;

interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Splits the moments over the pages, in order: one alone fills its page, more stand in a numbered grid. */
export async function hintPages(moments: readonly Moment[], language: Language, pages: number): Promise<Sharp[]> {
  const startOf = (page: number): number => Math.round((page * moments.length) / pages);
  return Promise.all(
    Array.from({ length: pages }, (_, page) => layOut(moments.slice(startOf(page), startOf(page + 1)), language, startOf(page))),
  );
}

async function layOut(moments: readonly Moment[], language: Language, countBefore: number): Promise<Sharp> {
  if (moments.length <= 1) return sharp(await rounded(sharp(bytes(moments[0]!.pictures[language])).resize(PAGE), PAGE));
  const columns = Math.ceil(Math.sqrt(moments.length));
  const rows = Math.ceil(moments.length / columns);
  const width = Math.floor((PAGE.width - GAP * (columns - 1)) / columns);
  const height = Math.floor((PAGE.height - GAP * (rows - 1)) / rows);
  const cells = moments.map(async (moment, index) => {
    const row = Math.floor(index / columns);
    // The last row may be shorter: it stands in the middle.
    const missing = Math.max(0, (row + 1) * columns - moments.length);
    const left = Math.round(((index % columns) + missing / 2) * (width + GAP));
    const top = row * (height + GAP);
    const photo = sharp(bytes(moment.pictures[language]))
      .extract(nearby(moment, width / height))
      .resize({ width, height });
    return [
      { input: await rounded(photo, { width, height }), left, top },
      { input: badge(countBefore + index + 1), left: left + 6, top: top + 6 },
      ...(moment.tool ? await inCorner(moment.tool, { left, top, width, height }) : []),
    ];
  });
  const page = sharp({ create: { ...PAGE, channels: 4, background: '#0000' } });
  // Composed at once: what follows a composition would run before it.
  return sharp(
    await page
      .composite((await Promise.all(cells)).flat())
      .png()
      .toBuffer(),
  );
}

export const bytes = (url: string): Buffer => Buffer.from(url.split(',')[1]!, 'base64');

/** What is held and what it works on, in the shape of its cell and within the photograph. */
function nearby({ scene }: Moment, ratio: number): Box {
  const all = { x: 0, y: 0, ...DESIGN };
  const { x, y, width: wide, height: tall } = scene ?? all;
  const width = Math.min(DESIGN.width, DESIGN.height * ratio, Math.max(CLOSEST, wide + 2 * MARGIN, (tall + 2 * MARGIN) * ratio));
  const height = width / ratio;
  const start = (middle: number, length: number, whole: number) => Math.round(Math.min(Math.max(0, middle - length / 2), whole - length));
  return {
    left: start(x + wide / 2, width, DESIGN.width),
    top: start(y + tall / 2, height, DESIGN.height),
    width: Math.floor(width),
    height: Math.floor(height),
  };
}

function rounded(photo: Sharp, { width, height }: { width: number; height: number }): Promise<Buffer> {
  const mask = toSvg(draw(width, height, `<rect width="${width}" height="${height}" rx="${ROUND}"/>`));
  return photo
    .composite([{ input: Buffer.from(mask), blend: 'dest-in' }])
    .png()
    .toBuffer();
}

/** The tool as large as a third of the cell: within the photograph it may be small, or half hidden. */
async function inCorner(tool: string, cell: Box) {
  const size = Math.round(Math.min(cell.width, cell.height) * 0.44);
  const disc = `<circle cx="50" cy="50" r="47" fill="#fffaf0" stroke="#f2675c" stroke-width="5"/>`;
  const room = Math.round(size * 0.72);
  const { data, info } = await sharp(bytes(tool))
    .trim()
    .resize({ width: room, height: room, fit: 'inside' })
    .png()
    .toBuffer({ resolveWithObject: true });
  const [left, top] = [cell.left + cell.width - size - 4, cell.top + cell.height - size - 4];
  return [
    { input: Buffer.from(toSvg(draw(100, 100, disc), size / 100)), left, top },
    { input: data, left: left + Math.round((size - info.width) / 2), top: top + Math.round((size - info.height) / 2) },
  ];
}

function badge(number: number): Buffer {
  const figures = [...String(number)].map((figure) => digits[`digit-${figure}`]!);
  const scale = 0.74;
  const width = figures.reduce((sum, { width: own }) => sum + own, 0) * scale;
  let x = (BADGE - width) / 2;
  const writing = figures.map((figure) => {
    const markup = place(figure, x, (BADGE - figure.height * scale) / 2, scale);
    x += figure.width * scale;
    return markup;
  });
  const disc = `<circle cx="30" cy="30" r="28" fill="#ffe27a" stroke="#fff7ea" stroke-width="4"/>`;
  return Buffer.from(toSvg(draw(BADGE, BADGE, disc + writing.join(''))));
}
