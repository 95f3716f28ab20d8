import type { Plugin } from 'vite';

/** Puts the player into the game's page of the development server. The production build never sees it, nor do tests. */
export function playerConsole(): Plugin {
  return {
    name: 'player-console',
    apply: 'serve',
    transformIndexHtml: (_html, { path }) =>
      path === '/index.html' ? [{ tag: 'script', attrs: { type: 'module', src: '/player/console.ts' }, injectTo: 'body' }] : [],
  };
}
