import { readdirSync } from 'node:fs';
import { basename, dirname } from 'node:path';

/** The pictures that are loaded together. */
export interface Bundle {
  name: string;
  folder: string;
}

/** Every folder of the game that brings pictures along. */
export function findBundles(root = 'game'): Bundle[] {
  const folders = readdirSync(root, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.name === 'pictures.ts' || (entry.name === 'photos' && entry.isDirectory()))
    .map((entry) => entry.parentPath);
  return [...new Set(folders)].sort().map((folder) => ({ name: bundleName(folder), folder }));
}

/** Levels are asked for by their number: levels/012 is "l12". */
function bundleName(folder: string): string {
  const isLevel = basename(dirname(folder)) === 'levels';
  return isLevel ? `l${Number(basename(folder))}` : basename(folder);
}
