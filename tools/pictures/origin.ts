import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import { hash } from './files';

interface Origin {
  key: string;
  /** The files that it imports. */
  needs: readonly string[];
}

const known = new Map<string, Origin>();

/** What turns drawings into pages, in whichever bundle. */
const MAKERS = ['package-lock.json', ...['build.ts', 'sources.ts'].map((file) => join('tools/pictures', file))];

/**
 * A key for all files that a bundle's pictures are made of. As long as it stays the same, so do they, and nobody has to draw
 * them to know.
 */
export function originOf(folder: string): string {
  const files = new Set([...MAKERS, ...[join(folder, 'pictures.ts')].filter(existsSync), ...photosIn(join(folder, 'photos'))]);
  // Grows while it is gone through.
  for (const file of files) for (const needed of read(file).needs) files.add(needed);
  return hash(JSON.stringify([...files].sort().map((file) => [file, read(file).key])));
}

function photosIn(folder: string): string[] {
  if (!existsSync(folder)) return [];
  const entries = readdirSync(folder, { recursive: true, withFileTypes: true });
  return entries.filter((entry) => entry.isFile()).map(({ parentPath, name }) => join(parentPath, name));
}

function read(file: string): Origin {
  const before = known.get(file);
  if (before) return before;
  const content = readFileSync(file);
  const origin = { key: hash(content), needs: extname(file) === '.ts' ? importsOf(file, content.toString()) : [] };
  known.set(file, origin);
  return origin;
}

/** What is only imported for its types leaves no trace in a picture. */
function importsOf(file: string, code: string): string[] {
  const values = code.replace(/^(?:import|export) type [^;]*;/gm, '');
  return [...values.matchAll(/(?:\bfrom|\bimport)\s*\(?\s*'(\.[^']*)'/g)].map(([, path]) => {
    const place = join(dirname(file), path!);
    const found = [`${place}.ts`, join(place, 'index.ts'), place].find(existsSync);
    if (!found) throw new Error(`${file} imports "${path}", which is not there`);
    return found;
  });
}
