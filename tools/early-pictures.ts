import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import type { BundleIndex, BundleManifest } from '../engine/assets/manifest';

/**
 * Names the first pictures in the page itself, so that they come together with the code. Those of the home screen are left
 * to the code: on a slow line they would hold it up.
 */
export function earlyPictures(): Plugin {
  let folder = '';
  return {
    name: 'early-pictures',
    apply: 'build',
    configResolved: ({ publicDir }) => void (folder = publicDir),
    transformIndexHtml() {
      const read = (file: string): unknown => JSON.parse(readFileSync(join(folder, file), 'utf8'));
      const { loading, resources, homeform } = read('index.json') as BundleIndex;
      const { pages } = read(loading!) as BundleManifest;
      return ['index.json', loading!, ...pages.map(({ file }) => file), resources!, homeform!].map(preload);
    },
  };
}

function preload(file: string): HtmlTagDescriptor {
  return { tag: 'link', attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `./${file}` }, injectTo: 'head' };
}
