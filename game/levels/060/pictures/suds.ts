import type { Picture, Pictures } from '../../../../art/picture';
import { glow, gloss, lit, paint, softShadow } from '../../../../art/style';
import { many, oval } from '../../../../art/shapes';

/** x, y and radius; the large ones first. */
const puffs = [[76, 76, 46], [42, 66, 30], [110, 64, 31], [56, 108, 30], [100, 106, 30], [60, 40, 26], [94, 38, 27], [30, 92, 20], [124, 92, 19], [76, 122, 22], [30, 50, 15], [120, 42, 15], [77, 26, 16]] as const;
const clear = [[62, 62, 12], [94, 80, 15], [78, 104, 8], [44, 86, 9], [104, 54, 8], [74, 38, 7], [58, 90, 6]] as const;

/** A patch of foam; a hint of colour tells which soap it came from. */
function suds(shade: string, rim: string): Picture {
  const froth = lit('#ffffff', '#ffffff 1', shade, rim);
  const skin = glow('#ffffff 0.1', `${shade} 0.35`, `${rim} 0.6`, '#ffffff 0.95');
  return paint(152, 152,
    `<g ${softShadow({ y: 3, soft: 3, opacity: 0.22 })}>${many(puffs, ([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${froth}"/>`)}</g>` +
      many(clear, ([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${skin}"/>${gloss(x - r * 0.35, y - r * 0.4, r * 0.3, r * 0.18, { opacity: 1 })}`) + oval(46, 34, 6, 4, '#fff'), 1.5);
}

export const sudsPictures: Pictures = { suds: suds('#e6f4ff', '#a6cdec'), 'suds-lilac': suds('#efe6ff', '#bda6ea'), 'suds-pink': suds('#ffeaf5', '#efaccf') };
