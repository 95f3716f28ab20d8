import type { Plugin } from 'vite';

/** The renderer's own touches, screen reader layer and sprite sheets: the game has its own, or needs none. */
const UNUSED = /\/pixi\.js\/lib\/(events|accessibility|spritesheet)\/init\.m?js$/;

/** Parts of the renderer that would come along unasked, and hold up the start on a slow line. */
export const leaveOutUnused = (): Plugin => ({
  name: 'leave-out-unused',
  apply: 'build',
  enforce: 'pre',
  load: (id) => (UNUSED.test(id) ? 'export {}' : null),
});
