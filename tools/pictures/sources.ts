import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, posix, resolve, sep } from 'node:path';
import { pathToFileURL } from 'node:url';
import sharp from 'sharp';
import type { Picture, Pictures } from '../../art/picture';
import { hash } from './files';
import { largestPiece } from './pack';
import { toPixels, type Pixels } from './pixels';
import { rendering } from './render';

/** One picture as its author left it. */
export interface Source {
  name: string;
  /** Names the content: other pixels, another key. */
  key: string;
  /** In units. */
  width: number;
  height: number;
  density: number;
  later?: true;
  /** Only photos have one. They are loaded when one of their folder is asked for. */
  photoFolder?: string;
  /** A photo too large to share a page stays the file that it is. */
  ownFile?: string;
  pixels(): Promise<Pixels>;
}

export async function readSources(folder: string): Promise<Source[]> {
  const module = join(folder, 'pictures.ts');
  const photos = join(folder, 'photos');
  return [...(existsSync(module) ? drawings(await importPictures(module)) : []), ...(existsSync(photos) ? await readPhotos(photos) : [])];
}

async function importPictures(file: string): Promise<Pictures> {
  const module = (await import(pathToFileURL(resolve(file)).href)) as { default?: Pictures };
  if (!module.default) throw new Error(`${file} has no default export`);
  return module.default;
}

export function drawings(pictures: Pictures): Source[] {
  return Object.entries(pictures).map(([name, picture]) => {
    const { width, height, later } = picture;
    const density = fineOrSoft(picture);
    return { name, width, height, density, later, ...rendering({ ...picture, density }) };
  });
}

/** Phones show half of a fine picture. One that is neither fine nor soft is too much for them, and half of it too little. */
function fineOrSoft({ width, height, density }: Picture): number {
  const isBetween = density > 1 && density < 2;
  return isBetween && Math.max(width, height) * 2 <= largestPiece ? 2 : density;
}

/** Photos up to this many pixels share pages with the others of their folder. */
const smallPhoto = 400;

/** Wider ones fill most of the screen, where a phone has a use for each of their pixels. */
const largePhoto = 1000;

async function readPhotos(root: string): Promise<Source[]> {
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter((file) => /\.(webp|png|jpe?g)$/i.test(file));
  return Promise.all(files.sort().map((file) => readPhoto(root, file)));
}

async function readPhoto(root: string, file: string): Promise<Source> {
  const path = join(root, file);
  const content = readFileSync(path);
  const { width, height } = await sharp(content).metadata();
  const name = file
    .split(sep)
    .join('/')
    .replace(/(@1x)?\.\w+$/, '');
  const density = file.includes('@1x.') || width > largePhoto ? 1 : 2;
  return {
    name,
    key: hash(content),
    width: width / density,
    height: height / density,
    density,
    photoFolder: posix.dirname(name),
    ownFile: Math.max(width, height) > smallPhoto ? path : undefined,
    pixels: () => toPixels(sharp(path)),
  };
}
