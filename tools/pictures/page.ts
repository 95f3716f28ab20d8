import sharp from 'sharp';
import { margin, type Sheet } from './pack';
import { halve, opacity, type Pixels } from './pixels';

/** What shines through is stored without loss, in as many steps as this allows: about fifty. More are not to be told apart. */
const coding = { quality: 85, alphaQuality: 75, effort: 6, smartSubsample: true };

/** A sheet as the files that the game loads: the page, and a small one where phones do with it. */
export function encodePage(sheet: Sheet): Promise<Buffer[]> {
  const page = draw(sheet);
  return Promise.all((sheet.halves ? [page, halve(page)] : [page]).map((pixels) => encode(pixels, sheet)));
}

async function encode(page: Pixels, sheet: Sheet): Promise<Buffer> {
  if (!sheet.opaque) spreadColours(page);
  const { width, height, data } = page;
  const image = sharp(Buffer.from(data.buffer), { raw: { width, height, channels: 4 } });
  return (sheet.opaque ? image.removeAlpha() : image).webp(coding).toBuffer();
}

export function halfPhoto(file: string, width: number): Promise<Buffer> {
  return sharp(file)
    .resize(Math.ceil(width / 2))
    .webp({ quality: 80, effort: 5, smartSubsample: true })
    .toBuffer();
}

function draw({ width, height, opaque, places }: Sheet): Pixels {
  const page = { width, height, data: new Uint32Array(width * height) };
  for (const { piece, x, y } of places) stamp(piece.pixels, page, x, y, opaque ? 0 : margin);
  return page;
}

/** Copies a piece onto the page and repeats its outermost pixels around it. */
function stamp(piece: Pixels, page: Pixels, left: number, top: number, around: number): void {
  for (let y = -around; y < piece.height + around; y++) {
    const from = Math.min(Math.max(y, 0), piece.height - 1) * piece.width;
    const row = piece.data.subarray(from, from + piece.width);
    const to = (top + y) * page.width + left;
    page.data.set(row, to);
    page.data.fill(row[0]!, to - around, to);
    page.data.fill(row.at(-1)!, to + piece.width, to + piece.width + around);
  }
}

/** How far colours spread: two of the squares that the compression works in. */
const reach = 32;

/** Less opaque pixels have hardly any colour of their own. */
const coloured = 8;

/**
 * Gives transparent pixels the colour of what is near. The compression blurs colours a little:
 * without this, things would get a dark fringe, and the file would be a quarter larger.
 */
export function spreadColours({ width, data }: Pixels): void {
  const distance = new Uint8Array(data.length);
  for (let at = 0; at < data.length; at++) if (opacity(data[at]!) <= coloured) distance[at] = reach;

  const take = (at: number, from: number): void => {
    if (distance[from]! + 1 >= distance[at]!) return;
    distance[at] = distance[from]! + 1;
    data[at] = (data[at]! & 0xff000000) | (data[from]! & 0xffffff);
  };
  for (let at = width; at < data.length; at++) {
    if (distance[at] === 0) continue;
    take(at, at - 1);
    take(at, at - width);
  }
  for (let at = data.length - width - 1; at >= 0; at--) {
    if (distance[at] === 0) continue;
    take(at, at + 1);
    take(at, at + width);
  }
}
