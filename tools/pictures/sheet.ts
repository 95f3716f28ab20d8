/**
 * A contact sheet to look at: pictures with their names and sizes.
 *   npm run sheet -- l12                        a bundle, with its photos
 *   npm run sheet -- art/cat.ts shots/cat.png   any module that exports pictures
 */
import { existsSync, mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import sharp, { type OverlayOptions } from 'sharp';
import { draw, toSvg, type Picture, type Pictures } from '../../art/picture';
import { findBundles } from './bundles';
import { drawings, readSources, type Source } from './sources';

const [asked = '', target = 'shots/sheet.png', cellSize = '220'] = process.argv.slice(2);
const cell = Number(cellSize);
const labelHeight = 30;
const gap = 10;

const sources = existsSync(asked) ? drawings(await picturesOf(asked)) : await readBundle(asked);
const columns = Math.min(8, sources.length);
const at = (index: number) => ({ left: (index % columns) * cell, top: Math.floor(index / columns) * cell });
const labels = sources.map(({ name, width, height }, index) => {
  const { left, top } = at(index);
  const label = `${name} ${Math.round(width)}×${Math.round(height)}`.replace(/&/g, '&amp;').replace(/</g, '&lt;');
  return `<text x="${left + cell / 2}" y="${top + cell - gap}" font-size="13" text-anchor="middle" fill="#7a4a2a" font-family="Noto Sans CJK TC, sans-serif">${label}</text>`;
});
const sheet = draw(
  columns * cell,
  Math.ceil(sources.length / columns) * cell,
  `<rect width="100%" height="100%" fill="#e9f1ee"/>${labels.join('')}`,
);

mkdirSync(dirname(resolve(target)), { recursive: true });
await sharp(Buffer.from(toSvg(sheet)))
  .composite(await Promise.all(sources.map(thumbnail)))
  .png()
  .toFile(target);
console.log(`${sources.length} pictures: ${target}`);

async function thumbnail(source: Source, index: number): Promise<OverlayOptions> {
  const { width, height, data } = await source.pixels();
  const room = { width: cell - 2 * gap, height: cell - labelHeight - 2 * gap };
  const shrink = Math.min(1 / source.density, room.width / width, room.height / height);
  const size = { width: Math.max(1, Math.round(width * shrink)), height: Math.max(1, Math.round(height * shrink)) };
  const image = sharp(Buffer.from(data.buffer, data.byteOffset, data.byteLength), { raw: { width, height, channels: 4 } });
  const { left, top } = at(index);
  return {
    input: await image
      .resize({ ...size, fit: 'fill' })
      .png()
      .toBuffer(),
    left: left + Math.round((cell - size.width) / 2),
    top: top + Math.round((cell - labelHeight - size.height) / 2),
  };
}

async function readBundle(name: string): Promise<Source[]> {
  const bundle = findBundles().find((candidate) => candidate.name === name);
  if (!bundle) throw new Error(`"${name}" is neither a bundle nor a module: npm run sheet -- l12, or art/cat.ts`);
  return readSources(bundle.folder);
}

/** Whatever a module exports: pictures, or records of them. */
async function picturesOf(file: string): Promise<Pictures> {
  const module = (await import(pathToFileURL(resolve(file)).href)) as Record<string, unknown>;
  const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
  const isPicture = (value: unknown): value is Picture => isObject(value) && 'markup' in value;
  const all = Object.entries(module).flatMap(([name, value]) =>
    isPicture(value) || !isObject(value) ? [[name, value]] : Object.entries(value),
  );
  return Object.fromEntries(all.filter((entry): entry is [string, Picture] => isPicture(entry[1])));
}
