import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import { LARGE_SCREEN, SMALL_SCREEN, type BundleIndex, type BundleManifest, type Page } from '../engine/assets/manifest.js';
import { PROBE, toAvif } from './avif.js';

/** The code of the home screen: a facade for each bundle, and what they share. */
const HOME_CODE = ['home', 'homeform', 'resources'];

/**
 * Names in the page itself what the start needs. On a slow line pictures would hold up the code: they, and the code of the
 * home screen, come while it gets to work (see game/next-files.ts).
 */
export function earlyFiles(): Plugin {
  let folder = '';
  const read = (file: string): string => readFileSync(join(folder, file), 'utf8');
  const firstBundles = (): string[] => {
    const { loading, resources, homeform } = JSON.parse(read('index.json')) as BundleIndex;
    return [loading!, resources!, homeform!];
  };
  const pagesOf = (manifest: string): Page[] => (JSON.parse(read(manifest)) as BundleManifest).pages.filter(({ late }) => !late);
  /** Large soft pictures have only one version, and would lose their faint patterns as AVIF. */
  const withSmall = (): Page[] =>
    firstBundles()
      .flatMap(pagesOf)
      .filter(({ small }) => small);
  return {
    name: 'early-files',
    apply: 'build',
    configResolved: ({ publicDir }) => void (folder = publicDir),
    async generateBundle() {
      const add = async ({ file, small }: Page): Promise<void> =>
        void this.emitFile({ type: 'asset', fileName: avifName(small!), source: await toAvif(join(folder, file)) });
      await Promise.all(withSmall().map(add));
    },
    transformIndexHtml(_html, { bundle = {}, chunk }) {
      const version = createHash('sha256').update(read('index.json')).digest('hex').slice(0, 8);
      const [loading, ...others] = firstBundles().map((manifest) => pagesOf(manifest).flatMap(preloadPage));
      const code = Object.values(bundle).filter(({ name }) => HOME_CODE.includes(name!));
      const next = [...loading!, ...code.map(({ fileName }) => preload(fileName)), ...others.flat()];
      return [
        ...[`index.json?${version}`, ...firstBundles()].map((file) => preload(file)),
        { tag: 'template', attrs: { id: 'next' }, children: next, injectTo: 'head' },
        {
          tag: 'script',
          children: askForNext(
            chunk!.fileName,
            withSmall().map(({ small }) => small!),
          ),
          injectTo: 'head',
        },
      ];
    },
  };
}

/** Under an ending that every web server hands out: browsers look at what is inside. */
const avifName = (file: string): string => file.replace(/webp$/, 'avif.webp');

/**
 * Tells the engine which pictures are there in a smaller form that this browser can show, and asks for the next files sooner
 * than the first script can: a cheap phone reads that for a while before it runs, and the line would have nothing to do.
 */
const askForNext = (firstScript: string, pictures: readonly string[]): string => `
  {
    const next = document.querySelector('#next').content;
    const probe = Uint8Array.from(atob('${PROBE}'), (letter) => letter.charCodeAt());
    const smaller = ${JSON.stringify(Object.fromEntries(pictures.map((file) => [file, avifName(file)])))};
    window.smallerPictures = createImageBitmap(new Blob([probe])).then(() => smaller, () => ({}));
    window.askForNext = () => {
      const pictures = [...next.children].filter((link) => link.getAttribute('href') in smaller);
      // The code at once: when it is in the browser's cache, the engine asks for it right away.
      document.head.append(...[...next.children].filter((link) => !pictures.includes(link)));
      smallerPictures.then((names) => {
        for (const link of pictures) link.href = names[link.getAttribute('href')] ?? link.href;
        document.head.append(...pictures);
      });
    };
    new PerformanceObserver((files, observer) => {
      const script = files.getEntriesByName(new URL('${firstScript}', document.baseURI).href);
      // A fetch is a try to bring it once more: then the page starts anew.
      if (!script.some(({ initiatorType }) => initiatorType !== 'fetch')) return;
      observer.disconnect();
      askForNext();
    }).observe({ type: 'resource', buffered: true });
  }
`;

function preload(file: string, media?: string): HtmlTagDescriptor {
  return {
    tag: 'link',
    attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: file, ...(media && { media }) },
    injectTo: 'head',
  };
}

const preloadPage = ({ file, small }: Page): HtmlTagDescriptor[] =>
  small ? [preload(small, SMALL_SCREEN), preload(file, LARGE_SCREEN)] : [preload(file)];
