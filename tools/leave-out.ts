import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

/**
 * Parts of the renderer that the game never comes to: its lists of what it can draw and how (the game has its own, in
 * engine/draw/display.ts), drawings and videos as sources, texts with tags, masks by opacity, and the names of colours.
 */
const UNUSED = [
  /pixi\.js\/lib\/(?!unsafe-eval).*\binit\.mjs$/,
  /pixi\.js\/lib\/scene\/graphics\/shared\/svg\/(SVGParser|parseSVGPath)\.mjs$/,
  /pixi\.js\/lib\/scene\/text\/canvas\/utils\/measureTaggedText\.mjs$/,
  /pixi\.js\/lib\/rendering\/renderers\/canvas\//,
  /pixi\.js\/lib\/filters\/mask\/MaskFilter\.mjs$/,
];
const NAMES = /^export \{ (.*) \};$/m;

/** They would hold up the start on a slow line. Whoever imports something of theirs gets null. */
export const leaveOutUnused = (): Plugin => ({
  name: 'leave-out-unused',
  apply: 'build',
  enforce: 'pre',
  load(id) {
    if (!UNUSED.some((part) => part.test(id))) return null;
    const names = NAMES.exec(readFileSync(id, 'utf8'))?.[1]!.split(', ') ?? [];
    return `export {};\n${names.map((name) => `export const ${name} = null;`).join('\n')}`;
  },
});
