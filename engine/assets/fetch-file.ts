/**
 * What is asked for can only come to a new page: the server has a newer version of the game and no longer this one's
 * files, or the browser takes a piece of code for lost.
 */
export class PageOutdated extends Error {}

const GONE = [404, 410];
/** A phone's line may go dead under a running request: then neither an answer comes nor a failure. */
const SILENCE_MS = 8000;

let base = './';
/** When the last byte of any file came: on a slow line, those that wait for their turn are silent as well. */
let heardAt = 0;

/** Where the asset files lie, seen from the page. */
export function setAssetBase(url: string): void {
  base = url;
}

export const fetchFile = (name: string, signal?: AbortSignal): Promise<Blob> => fetchUrl(base + name, signal);

export async function fetchUrl(url: string, signal?: AbortSignal): Promise<Blob> {
  // Phones lose single requests: most come at the second try. It goes to the server itself, since the browser would have it
  // wait for what is already on its way, such as a silent preload.
  const { status, file } = await fetchWhole(url, 'default', signal).catch(() => fetchWhole(url, 'reload', signal));
  if (GONE.includes(status)) throw new PageOutdated(`${url}: ${status}`);
  if (!file) throw new Error(`${url}: ${status}`);
  return file;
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
