import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

/**
 * Parts of the renderer that the game never comes to: its lists of what it can draw and how (the game has its own, in
 * engine/draw/display.ts), SVG paths, texts with tags, canvases and WebGPU to draw on, and masks by opacity.
 */
const UNUSED = [
  /pixi\.js\/lib\/(?!unsafe-eval).*\binit\.mjs$/,
  /pixi\.js\/lib\/scene\/graphics\/shared\/svg\/(SVGParser|parseSVGPath)\.mjs$/,
  /pixi\.js\/lib\/scene\/text\/canvas\/utils\/measureTaggedText\.mjs$/,
  /pixi\.js\/lib\/rendering\/renderers\/canvas\//,
  /pixi\.js\/lib\/rendering\/renderers\/gpu\/shader\/GpuProgram\.mjs$/,
  /pixi\.js\/lib\/filters\/mask\/MaskFilter\.mjs$/,
];
/** Functions whose work is never needed: the line that begins each of them, and what it answers at once. */
const CUT_SHORT = [
  // Every program is written for WebGPU as well.
  { file: /\/compileHighShaderToProgram\.mjs$/, begins: 'function compileHighShaderGpuProgram({ bits, name }) {', answer: 'return null;' },
  // Opens a second graphics context, only to ask it for what WebGL 2 always has. The page knows whether there is that.
  {
    file: /\/getMaxFragmentPrecision\.mjs$/,
    begins: 'function getMaxFragmentPrecision() {',
    answer: "if (openGraphics()) return 'highp';",
  },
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
  transform(code, id) {
    const cut = CUT_SHORT.find(({ file }) => file.test(id));
    if (!cut) return null;
    if (!code.includes(cut.begins)) this.error(`The renderer has changed: ${id}`);
    return { code: code.replace(cut.begins, `${cut.begins}\n${cut.answer}`), map: null };
  },
});
