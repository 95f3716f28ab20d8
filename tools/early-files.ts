import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import { LARGE_SCREEN, SMALL_SCREEN, type BundleIndex, type BundleManifest, type Page } from '../engine/assets/manifest.js';

/** The code of the home screen: a facade for each bundle, and what they share. */
const HOME_CODE = ['home', 'homeform', 'resources'];

/**
 * Names in the page itself what the start needs. On a slow line pictures would hold up the code: they, and the code of the
 * home screen, come while it gets to work (see game/next-files.ts).
 */
export function earlyFiles(): Plugin {
  let folder = '';
  return {
    name: 'early-files',
    apply: 'build',
    configResolved: ({ publicDir }) => void (folder = publicDir),
    transformIndexHtml(_html, { bundle = {}, chunk }) {
      const read = (file: string): string => readFileSync(join(folder, file), 'utf8');
      const index = read('index.json');
      const version = createHash('sha256').update(index).digest('hex').slice(0, 8);
      const { loading, resources, homeform } = JSON.parse(index) as BundleIndex;
      const pagesOf = (manifest: string): HtmlTagDescriptor[] =>
        (JSON.parse(read(manifest)) as BundleManifest).pages.filter(({ late }) => !late).flatMap(preloadPage);
      const code = Object.values(bundle).filter(({ name }) => HOME_CODE.includes(name!));
      const next = [...pagesOf(loading!), ...code.map(({ fileName }) => preload(fileName)), ...pagesOf(resources!), ...pagesOf(homeform!)];
      return [
        ...[`index.json?${version}`, loading!, resources!, homeform!].map((file) => preload(file)),
        { tag: 'template', attrs: { id: 'next' }, children: next, injectTo: 'head' },
        { tag: 'script', children: askForNext(chunk!.fileName), injectTo: 'head' },
      ];
    },
  };
}

/** Sooner than the first script can: a cheap phone reads it for a while before it runs, and the line would have nothing to do. */
const askForNext = (firstScript: string): string => `
  new PerformanceObserver((files, observer) => {
    if (files.getEntriesByName(new URL('${firstScript}', document.baseURI).href).length === 0) return;
    observer.disconnect();
    document.head.append(document.querySelector('#next').content);
  }).observe({ type: 'resource', buffered: true });
`;

function preload(file: string, media?: string): HtmlTagDescriptor {
  return {
    tag: 'link',
    attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `./${file}`, ...(media && { media }) },
    injectTo: 'head',
  };
}

const preloadPage = ({ file, small }: Page): HtmlTagDescriptor[] =>
  small ? [preload(small, SMALL_SCREEN), preload(file, LARGE_SCREEN)] : [preload(file)];
