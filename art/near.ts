import type { Picture } from './picture';
import { oval } from './shapes';
import { glow, paint } from './style';

/** So far one sees in every window. */
const FAR = 1060;

interface Crater {
  half: readonly [width: number, height: number];
  hue: string;
}

/**
 * What fills the screen when a part of a thing is seen from very near: its skin, from its lightest colour to the darkest, round as
 * things are, and the shadow around what one looks at. Its middle is that of the part. Pale colours would show the squares that
 * pictures are compressed in: give it greys, and let the scene colour them.
 */
export function plain(hues: readonly [string, string, string, string], { half: [width, height], hue }: Crater): Picture {
  const [light, upper, lower, dark] = hues;
  const skin = oval(FAR, FAR, FAR, FAR, glow(`${light} 1`, `${upper} 1`, `${lower} 1`, `${dark} 1`, `${dark} 1`));
  return paint(FAR * 2, FAR * 2, skin + oval(FAR, FAR + 10, width, height, glow(`${hue} 0.9`, `${hue} 0.55`, `${hue} 0`)), 0.4);
}
