import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import { LARGE_SCREEN, SMALL_SCREEN, type BundleIndex, type BundleManifest, type Page } from '../engine/assets/manifest.js';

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
      const read = (file: string): string => readFileSync(join(folder, file), 'utf8');
      const index = read('index.json');
      const version = createHash('sha256').update(index).digest('hex').slice(0, 8);
      const { loading, resources, homeform } = JSON.parse(index) as BundleIndex;
      const { pages } = JSON.parse(read(loading!)) as BundleManifest;
      const manifests = [loading!, resources!, homeform!];
      return [preload(`index.json?${version}`), ...manifests.map((file) => preload(file)), ...pages.flatMap(preloadPage)];
    },
  };
}

function preload(file: string, media?: string): HtmlTagDescriptor {
  return {
    tag: 'link',
    attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `./${file}`, ...(media && { media }) },
    injectTo: 'head',
  };
}

const preloadPage = ({ file, small }: Page): HtmlTagDescriptor[] =>
  small ? [preload(small, SMALL_SCREEN), preload(file, LARGE_SCREEN)] : [preload(file)];
