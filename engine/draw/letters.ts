import { fetchUrl } from '../assets/fetch-file';
import { loads } from '../assets/loads';

/** What the game brings along comes first; the device's own fonts have the rest. */
const DEVICE = ['PingFang TC', 'PingFang HK', 'Noto Sans TC', 'Noto Sans CJK TC', 'Microsoft JhengHei', 'Heiti TC'];
const own: string[] = [];
const asked = new Set<string>();

/** As a style sheet lists them. */
export const fonts = (): string => `${[...own, ...DEVICE].map((name) => `"${name}"`).join(', ')}, system-ui, sans-serif`;

/**
 * Texts that are written from now on have the letters of this file. Tells whether they are new: a picture of text never
 * changes by itself. One weight does for all, or the browser would thicken it once more.
 */
export async function bringLetters(file: string): Promise<boolean> {
  if (asked.has(file)) return false;
  asked.add(file);
  const name = `Own Letters ${asked.size}`;
  try {
    document.fonts.add(await loads.track(load(name, file)));
    own.push(name);
    return true;
  } catch (error) {
    console.warn('texts are written with the device’s own letters', error);
    asked.delete(file);
    return false;
  }
}

/** A file is fetched by us: the browser would wait for a silent line for ever. What came with the code is no request. */
async function load(name: string, file: string): Promise<FontFace> {
  const source = file.startsWith('data:') ? `url(${file})` : await (await fetchUrl(file)).arrayBuffer();
  return new FontFace(name, source, { weight: '100 900' }).load();
}
