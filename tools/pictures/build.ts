import { existsSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import type { BundleManifest, Frame, Page } from '../../engine/assets/manifest';
import { hash, writeWhole } from './files';
import { arrange, cutOut, isFine, type Sheet } from './pack';
import { encodePage, halfPhoto } from './page';
import type { Source } from './sources';

type Place = Frame extends [number, ...infer Rest] ? Rest : never;

interface FilledPage {
  page: Page;
  places: { name: string; place: Place }[];
}

/** Part of all names: they change when the way the pages are made does. */
const recipe = ['pixels', 'pack', 'page', 'build'].map((file) => readFileSync(join(import.meta.dirname, `${file}.ts`), 'utf8')).join('');

/** Writes the pages and the manifest of a bundle, unless they are there already. Returns the manifest's name. */
export async function buildBundle(bundle: string, sources: Source[], target: string): Promise<string> {
  const file = `${bundle}.${hash(recipe + JSON.stringify(sources))}.json`;
  if (isComplete(file, target)) return file;
  refuseTwins(sources);

  const pages = await Promise.all(sources.filter(({ ownFile }) => ownFile).map((source) => copyPhoto(bundle, source, target)));
  for (const group of new Set(sources.map(groupOf))) {
    const together = sources.filter((source) => groupOf(source) === group && !source.ownFile);
    const sheets = arrange(await Promise.all(together.map(cutOut)));
    pages.push(...(await Promise.all(sheets.map((sheet) => writePage(bundle, sheet, target)))));
  }

  const manifest: BundleManifest = {
    pages: pages.map(({ page }) => page),
    frames: Object.fromEntries(pages.flatMap(({ places }, page) => places.map(({ name, place }) => [name, [page, ...place]]))),
  };
  writeWhole(join(target, file), JSON.stringify(manifest));
  return file;
}

export function readManifest(file: string, target: string): BundleManifest {
  return JSON.parse(readFileSync(join(target, file), 'utf8')) as BundleManifest;
}

function isComplete(file: string, target: string): boolean {
  return existsSync(join(target, file)) && filesOf(readManifest(file, target)).every((page) => existsSync(join(target, page)));
}

export function filesOf({ pages }: BundleManifest): string[] {
  return pages.flatMap(({ file, small }) => (small ? [file, small] : [file]));
}

/** Pictures of a group are needed at the same time. */
const groupOf = ({ photoFolder, later }: Source): string => photoFolder ?? (later ? 'later' : '');

const lateness = ({ photoFolder, later }: Source): Pick<Page, 'late'> => {
  if (photoFolder !== undefined) return { late: 'asked' };
  return later ? { late: 'soon' } : {};
};

function refuseTwins(sources: Source[]): void {
  const seen = new Set<string>();
  for (const { name } of sources) {
    if (seen.has(name)) throw new Error(`Two pictures are called "${name}"`);
    seen.add(name);
  }
}

async function copyPhoto(bundle: string, source: Source, target: string): Promise<FilledPage> {
  const { name, key, width, height, density, ownFile } = source;
  const file = `${bundle}.${key}${extname(ownFile!).toLowerCase()}`;
  const page: Page = { file, size: [width * density, height * density], ...lateness(source) };
  writeWhole(join(target, file), readFileSync(ownFile!));
  if (isFine(source)) {
    page.small = smallName(file);
    writeWhole(join(target, page.small), await halfPhoto(ownFile!, width * density));
  }
  const place: Place = [0, 0, width * density, height * density, 0, 0, width, height, density];
  return { page, places: [{ name, place }] };
}

const smallName = (file: string): string => file.replace(/\.\w+$/, '.small.webp');

/** Scaled drawings have sizes like 121.60000000000001. */
const short = (length: number): number => Math.round(length * 100) / 100;

async function writePage(bundle: string, sheet: Sheet, target: string): Promise<FilledPage> {
  const content = sheet.places.map(({ piece, x, y }) => [piece.source.key, x, y]);
  const file = `${bundle}.${hash(recipe + JSON.stringify(content))}.webp`;
  const small = sheet.halves ? smallName(file) : undefined;
  const files = small ? [file, small] : [file];
  if (!files.every((name) => existsSync(join(target, name)))) {
    const encoded = await encodePage(sheet);
    files.forEach((name, index) => writeWhole(join(target, name), encoded[index]!));
  }
  const places = sheet.places.map(({ piece: { source, pixels, left, top }, x, y }) => {
    const { name, width, height, density } = source;
    const place: Place = [x, y, pixels.width, pixels.height, left / density, top / density, short(width), short(height), density];
    return { name, place };
  });
  const {
    width,
    height,
    places: [first],
  } = sheet;
  return { page: { file, ...(small && { small }), size: [width, height], ...lateness(first!.piece.source) }, places };
}
