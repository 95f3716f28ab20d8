/** What the game brings along comes first; the device's own fonts have the rest, Chinese above all. */
const OWN = 'Own Letters';
const DEVICE = ['PingFang TC', 'PingFang HK', 'Noto Sans TC', 'Noto Sans CJK TC', 'Microsoft JhengHei', 'Heiti TC'];

/** As a style sheet lists them. */
export const FONTS = `${[OWN, ...DEVICE].map((name) => `"${name}"`).join(', ')}, system-ui, sans-serif`;

/**
 * Before the first text is written: a picture of text never changes. One weight does for all, or the browser would thicken
 * it once more.
 */
export async function bringLetters(file: string): Promise<void> {
  try {
    document.fonts.add(await new FontFace(OWN, `url(${file})`, { weight: '100 900' }).load());
  } catch (error) {
    console.warn('texts are written with the device’s own letters', error);
  }
}
