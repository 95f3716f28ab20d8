import { existsSync } from 'node:fs';
import sharp from 'sharp';
import { toSvg, type Picture } from '../../art/picture';
import { hash, writeWhole } from './files';
import { toPixels, type Pixels } from './pixels';

/** The pixels of a drawing, and a key that changes with them. */
export function rendering(picture: Picture): { key: string; pixels(): Promise<Pixels> } {
  const svg = toSvg(onWholePixels(picture), picture.density);
  const key = hash(withNumberedIds(svg));
  return { key, pixels: () => renderOnce(key, svg) };
}

/** Rendering is by far the slowest step, so what came out is kept. */
async function renderOnce(key: string, svg: string): Promise<Pixels> {
  const file = `.cache/pictures/${key}.png`;
  if (!existsSync(file)) writeWhole(file, await sharp(Buffer.from(svg)).png({ compressionLevel: 2 }).toBuffer());
  return toPixels(sharp(file));
}

/** Room for the last, half covered pixel. */
function onWholePixels(picture: Picture): Picture {
  const whole = (length: number): number => Math.ceil(length * picture.density) / picture.density;
  return { ...picture, width: whole(picture.width), height: whole(picture.height) };
}

/** The ids of copies depend on what was drawn before them, in other pictures too; the pixels don't. */
function withNumberedIds(svg: string): string {
  const ids = new Map([...svg.matchAll(/\bid="([^"]+)"/g)].map(([, id], index) => [id, `${index}`]));
  return svg.replace(/(\bid="|url\(#|href="#)([^")]+)/g, (_, before: string, id: string) => before + (ids.get(id) ?? id));
}
