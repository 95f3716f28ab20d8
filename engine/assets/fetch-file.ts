let base = './';

/** Where the asset files lie, seen from the page. */
export function setAssetBase(url: string): void {
  base = url;
}

export async function fetchFile(name: string): Promise<Response> {
  const response = await fetch(base + name);
  if (!response.ok) throw new Error(`${name}: ${response.status}`);
  return response;
}
