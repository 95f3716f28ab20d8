import type { Plugin } from 'vite';

/** Puts the player into the page of the development server; the production build never sees it. */
export function playerConsole(): Plugin {
  return {
    name: 'player-console',
    apply: 'serve',
    transformIndexHtml: () => [{ tag: 'script', attrs: { type: 'module', src: '/player/console.ts' }, injectTo: 'body' }],
  };
}
