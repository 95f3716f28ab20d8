/** Drawings are laid out by hand, for there a line is a part of the picture. It has to fit on a screen all the same. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const LONGEST = 200;

const isDrawing = (file: string): boolean => file.endsWith('.ts') && (file.startsWith('art') || file.includes('pictures'));

for (const file of ['art', 'game'].flatMap((root) =>
  readdirSync(root, { recursive: true, encoding: 'utf8' }).map((path) => join(root, path)),
)) {
  if (!isDrawing(file)) continue;
  for (const [index, { length }] of readFileSync(file, 'utf8').split('\n').entries()) {
    if (length <= LONGEST) continue;
    console.log(`${file}:${index + 1} has ${length} characters; ${LONGEST} are the limit`);
    process.exitCode = 1;
  }
}
