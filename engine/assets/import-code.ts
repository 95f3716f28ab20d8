import { fetchUrl, PageOutdated } from './fetch-file';

const PATIENCE_MS = 20_000;

/** Code files that are here or on their way, by address. Those that the page itself names came before this one ran. */
const files = new Map<string, Promise<unknown>>();
for (const link of document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]')) files.set(link.href, Promise.resolve());
for (const script of document.querySelectorAll<HTMLScriptElement>('script[src]')) files.set(script.src, Promise.resolve());

/**
 * Runs an `import()` once all files that it needs have come. Most browsers remember a failed import for as long as the
 * page lives, a failed fetch they forget. The build puts this around every import of the game.
 */
export async function importCode<Code>(load: () => Promise<Code>, needs: readonly string[] = [], importer = ''): Promise<Code> {
  await Promise.all(needs.map((file) => fetchOnce(new URL(file, importer).href)));
  // Some browsers ask the server once more, and whether that answers nobody tells.
  const silence = new Promise<never>((_, fail) => setTimeout(() => fail(new Error(`${needs.at(-1)}: silence`)), PATIENCE_MS));
  return Promise.race([load(), silence]).catch(async (error: unknown) => {
    // What the browser keeps may be cut, or another's: the new page shall find the right files.
    await Promise.allSettled(needs.map((file) => fetchUrl(new URL(file, importer).href, undefined, 'reload')));
    throw new PageOutdated(String(error));
  });
}

function fetchOnce(url: string): Promise<unknown> {
  const known = files.get(url);
  if (known) return known;
  const coming = fetchUrl(url).then(
    () => {},
    (error: unknown) => {
      files.delete(url);
      throw error;
    },
  );
  files.set(url, coming);
  return coming;
}
