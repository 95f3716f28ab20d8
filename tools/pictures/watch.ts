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
    configureServer({ watcher, ws, environments }) {
      watcher.on('all', async (_, path) => {
        const isOnPage = environments.client.moduleGraph.getModulesByFile(path) !== undefined;
        for (const bundle of bundlesDrawnFrom(relative('.', path).split(sep).join('/'), isOnPage)) changed.add(bundle);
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

function bundlesDrawnFrom(file: string, isOnPage: boolean): string[] {
  const bundles = findBundles();
  const own = bundles.find(({ folder }) => ['pictures.ts', 'pictures/', 'photos/'].some((part) => file.startsWith(`${folder}/${part}`)));
  if (own) return [own.name];
  // Code that the page doesn't use may be part of anyone's drawings.
  const mayDraw = file.startsWith('art/') || (file.startsWith('game/') && file.endsWith('.ts') && !isOnPage);
  return mayDraw ? bundles.map(({ name }) => name) : [];
}
