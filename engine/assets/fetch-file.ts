/**
 * What is asked for can only come to a new page: the server has a newer version of the game and no longer this one's
 * files, or the browser takes a piece of code for lost.
 */
export class PageOutdated extends Error {}

const GONE = [404, 410];

let base = './';

/** Where the asset files lie, seen from the page. */
export function setAssetBase(url: string): void {
  base = url;
}

export const fetchFile = (name: string, signal?: AbortSignal): Promise<Response> => fetchUrl(base + name, signal);

export async function fetchUrl(url: string, signal?: AbortSignal): Promise<Response> {
  // Phones lose single requests: most come at the second try.
  const response = await fetch(url, { signal }).catch(() => fetch(url, { signal }));
  if (GONE.includes(response.status)) throw new PageOutdated(`${url}: ${response.status}`);
  if (!response.ok) throw new Error(`${url}: ${response.status}`);
  return response;
}
