import type { Plugin } from 'vite';

/** Puts the player into the game's page, for the development server and for plays. What is published never has it. */
export function playerConsole(): Plugin {
  return {
    name: 'player-console',
    apply: (_, { command, mode }) => command === 'serve' || mode === 'play',
    transformIndexHtml: {
      // Before the scripts are gathered for a build.
      order: 'pre',
      handler: (_html, { path }) =>
        path === '/index.html' ? [{ tag: 'script', attrs: { type: 'module', src: '/player/console.ts' }, injectTo: 'body' }] : [],
    },
  };
}
