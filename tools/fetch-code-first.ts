import { resolve } from 'node:path';
import type { Plugin } from 'vite';

/** What Vite wraps around each import: its own tells the browser to preload, and a preload that fails is remembered. */
const WRAPPER = '\0vite/preload-helper.js';

/** The first script cannot be fetched by another one: when a piece of it is lost, the page starts anew once there is a line. */
const START_ANEW = `
  addEventListener('error', ({ target }) => {
    const startAnew = () => fetch(location.href, { cache: 'no-store' }).then(({ ok }) => (ok ? location.reload() : later()), later);
    const later = () => setTimeout(startAnew, 1000);
    if (target.localName === 'script') later();
  }, true);
`;

/** Lets every \`import()\` of the built game wait until its files have been fetched: see engine/assets/import-code.ts. */
export function fetchCodeFirst(): Plugin {
  return {
    name: 'fetch-code-first',
    apply: 'build',
    enforce: 'pre',
    // A file that needs no other is not listed by itself.
    config: () => ({ build: { modulePreload: { resolveDependencies: (file, needs) => (needs.length > 0 ? needs : [file]) } } }),
    load: (id) => (id === WRAPPER ? `export { importCode as __vitePreload } from '${resolve('engine/assets/import-code.ts')}'` : null),
    transformIndexHtml: () => [{ tag: 'script', children: START_ANEW, injectTo: 'head-prepend' }],
  };
}
