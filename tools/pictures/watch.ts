import { readFileSync } from 'node:fs';
import { relative, sep } from 'node:path';
import type { Plugin } from 'vite';
import { drawPictures, run } from '../steps';
import { findBundles } from './bundles';

/** Draws pictures again when their source changes, and then lets the page load again. */
export function watchPictures(): Plugin {
  const changed = new Set<string>();
  let drawing = false;

  return {
    name: 'watch-pictures',
    configureServer({ watcher, ws }) {
      watcher.on('all', async (_, path) => {
        for (const bundle of bundlesDrawnFrom(relative('.', path).split(sep).join('/'))) changed.add(bundle);
        if (drawing) return;
        drawing = true;
        while (changed.size > 0) {
          const bundles = [...changed].join(' ');
          changed.clear();
          const before = readIndex();
          await run(`${drawPictures} ${bundles}`);
          if (readIndex() !== before) ws.send({ type: 'full-reload' });
        }
        drawing = false;
      });
    },
  };
}

const readIndex = (): string => readFileSync('.assets/index.json', 'utf8');

function bundlesDrawnFrom(file: string): string[] {
  const isSource = ({ folder }: { folder: string }): boolean =>
    file.startsWith('art/') || ['pictures.ts', 'pictures/', 'photos/'].some((part) => file.startsWith(`${folder}/${part}`));
  return /^(art|game)\//.test(file) ? findBundles().filter(isSource).map(({ name }) => name) : [];
}
