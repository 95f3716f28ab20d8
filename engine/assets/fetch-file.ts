/**
 * What is asked for can only come to a new page: the server has a newer version of the game and no longer this one's
 * files, or the browser takes a piece of code for lost.
 */
export class PageOutdated extends Error {}

/** Some servers refuse what they do not have. */
const GONE = [403, 404, 410];
/** A phone's line may go dead under a running request: then neither an answer comes nor a failure. */
const SILENCE_MS = 8000;

let base = './';
/** When the last byte of any file came: on a slow line, those that wait for their turn are silent as well. */
let heardAt = 0;

/** Where the asset files lie, seen from the page. */
export function setAssetBase(url: string): void {
  base = url;
}

/**
 * A file that cannot be read was cut on its way, or is another's: a server that is just getting a new version hands out both
 * as whole. The browser may keep that for a year, so the next try goes past what it has.
 */
export async function fetchFile<Content>(name: string, read: (file: Blob) => Promise<Content>, signal?: AbortSignal): Promise<Content> {
  const file = await fetchUrl(base + name, signal);
  return read(file).catch(async () => read(await fetchUrl(base + name, signal, 'reload')));
}

export async function fetchUrl(url: string, signal?: AbortSignal, cache: RequestCache = 'default'): Promise<Blob> {
  // Phones lose single requests: most come at the second try. It goes to the server itself, since the browser would have it
  // wait for what is already on its way, such as a silent preload.
  const { status, file } = await fetchWhole(url, cache, signal).catch(() => {
    endPreload(url);
    return fetchWhole(url, 'reload', signal);
  });
  if (GONE.includes(status)) throw new PageOutdated(`${url}: ${status}`);
  if (!file) throw new Error(`${url}: ${status}`);
  return file;
}

/** A silent one holds a connection for as long as the page lives, and browsers open only six to a server. */
function endPreload(url: string): void {
  const links = globalThis.document?.querySelectorAll<HTMLLinkElement>('link[rel=preload]') ?? [];
  for (const link of links) if (link.href === new URL(url, document.baseURI).href) link.rel = '';
}

async function fetchWhole(url: string, cache: RequestCache, signal?: AbortSignal): Promise<{ status: number; file: Blob | null }> {
  const request = new AbortController();
  const giveUp = (): void => request.abort();
  if (signal?.aborted) giveUp();
  signal?.addEventListener('abort', giveUp);
  const begunAt = performance.now();
  const listening = setInterval(() => {
    if (performance.now() - Math.max(begunAt, heardAt) > SILENCE_MS) giveUp();
  }, SILENCE_MS / 8);
  try {
    const response = await fetch(url, { cache, signal: request.signal });
    // The server is busy, or just getting a new version.
    if (response.status >= 500) throw new Error(`${url}: ${response.status}`);
    const parts: Uint8Array<ArrayBuffer>[] = [];
    const reader = response.ok ? response.body!.getReader() : null;
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      heardAt = performance.now();
      parts.push(part.value);
    }
    return { status: response.status, file: reader && new Blob(parts) };
  } finally {
    clearInterval(listening);
    signal?.removeEventListener('abort', giveUp);
  }
}
