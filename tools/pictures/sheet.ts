/**
 * A contact sheet of pictures with their names, to look at:
 *   npx tsx tools/pictures/sheet.ts art/cat.ts shots/cat.png
 * Any module that exports `Pictures` records (default or named) will do.
 */
import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import sharp from 'sharp';
import { draw, place, toSvg, type Picture, type Pictures } from '../../art/picture';

const [source, target = 'shots/sheet.png', cellSize = '220'] = process.argv.slice(2);
if (!source) throw new Error('Which module? npx tsx tools/pictures/sheet.ts art/cat.ts');

const module = (await import(pathToFileURL(resolve(source)).href)) as Record<string, unknown>;
const isPicture = (value: unknown): value is Picture => typeof value === 'object' && value !== null && 'markup' in value;
const pictures: Pictures = {};
for (const [name, value] of Object.entries(module)) {
  if (isPicture(value)) pictures[name] = value;
  else if (typeof value === 'object' && value !== null) {
    for (const [inner, picture] of Object.entries(value)) if (isPicture(picture)) pictures[inner] = picture;
  }
}

const cell = Number(cellSize);
const entries = Object.entries(pictures);
const columns = Math.min(8, entries.length);
const cells = entries.map(([name, picture], index) => {
  const fit = Math.min(1, (cell - 20) / picture.width, (cell - 50) / picture.height);
  const x = (index % columns) * cell;
  const y = Math.floor(index / columns) * cell;
  const inner = place(picture, x + (cell - picture.width * fit) / 2, y + (cell - 30 - picture.height * fit) / 2, fit);
  const label = `${name} ${picture.width}×${picture.height}`.replace(/&/g, '&amp;').replace(/</g, '&lt;');
  return `${inner}<text x="${x + cell / 2}" y="${y + cell - 10}" font-size="13" text-anchor="middle" fill="#7a4a2a" font-family="Noto Sans CJK TC, sans-serif">${label}</text>`;
});
const sheet = draw(columns * cell, Math.ceil(entries.length / columns) * cell, `<rect width="100%" height="100%" fill="#e9f1ee"/>${cells.join('')}`);
mkdirSync(dirname(resolve(target)), { recursive: true });
await sharp(Buffer.from(toSvg(sheet))).png().toFile(target);
console.log(`${entries.length} pictures: ${target}`);
