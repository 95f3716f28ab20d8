import type { Plugin } from 'vite';

export function pictureWatch(): Plugin {
  return { name: 'picture-watch', apply: 'serve' };
}
