import { resolve } from 'node:path';
import type { Plugin } from 'vite';

/** What Vite wraps around each import: its own tells the browser to preload, and a preload that fails is remembered. */
const WRAPPER = '\0vite/preload-helper.js';

/**
 * The first script cannot be fetched by another one. When it is lost, or has not come after some seconds, the page asks for it
 * again, and starts anew as soon as it is here: on a line that is only slow, the first request wins. Each try waits longer than
 * the one before, over all starts of the page.
 */
const bringFirstScript = (file: string): string => `
  {
    const script = new URL('${file}', document.baseURI).href;
    let request = new AbortController();
    let { tries = 0 } = history.state ?? {};
    let next;
    let runs = false;
    addEventListener('firstscriptruns', () => (runs = true));
    const tryAfter = (seconds) => {
      clearTimeout(next);
      next = setTimeout(tryAgain, seconds * 1000 * 2 ** tries);
    };
    const tryAgain = () => {
      // A silent try would keep its connections, and browsers open only six to a server.
      request.abort();
      request = new AbortController();
      const { signal } = request;
      tries = Math.min(tries + 1, 5);
      tryAfter(8);
      const page = fetch(location.href, { cache: 'no-store', signal });
      const code = fetch(script, { cache: 'reload', signal }).then((answer) => answer.blob());
      Promise.all([page, code]).then(([{ ok }]) => (ok ? startAnew() : tryAfter(1)), () => signal.aborted || tryAfter(1));
    };
    const startAnew = () => {
      history.replaceState({ ...history.state, tries }, '');
      location.reload();
    };
    tryAfter(8);
    document.addEventListener('error', ({ target }) => target.src === script && tryAfter(1), true);
    document.addEventListener('load', ({ target }) => {
      if (target.src !== script) return;
      // It has come and says nothing: what the browser keeps may be cut. One new copy tells that from a browser too old for it.
      if (!runs && tries === 0) return tryAfter(1);
      clearTimeout(next);
      request.abort();
      if (tries > 0) history.replaceState({ ...history.state, tries: 0 }, '');
    }, true);
  }
`;

/** As the page names it: a build with the player has another one than what ships. */
const firstScriptIn = (html: string): string => /<script type="module"[^>]* src="([^"]+)"/.exec(html)![1]!;

/** Lets every \`import()\` of the built game wait until its files have been fetched: see engine/assets/import-code.ts. */
export function fetchCodeFirst(): Plugin {
  return {
    name: 'fetch-code-first',
    apply: 'build',
    enforce: 'pre',
    config: () => ({
      build: {
        modulePreload: {
          // A file that needs no other is not listed by itself. The page names its own as a script: Firefox fails it as a preload.
          resolveDependencies: (file, needs, { hostType }) => (hostType === 'html' || needs.length > 0 ? needs : [file]),
        },
      },
    }),
    load: (id) =>
      id === WRAPPER ? `export { importCode as __vitePreload } from ${JSON.stringify(resolve('engine/assets/import-code.ts'))}` : null,
    transformIndexHtml: (html) => [{ tag: 'script', children: bringFirstScript(firstScriptIn(html)), injectTo: 'head-prepend' }],
  };
}
