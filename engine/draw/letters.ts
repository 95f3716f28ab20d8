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
    document.fonts.add(await loads.track(new FontFace(name, `url(${file})`, { weight: '100 900' }).load()));
    own.push(name);
    return true;
  } catch (error) {
    console.warn('texts are written with the device’s own letters', error);
    asked.delete(file);
    return false;
  }
}
