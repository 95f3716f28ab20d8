import type { Picture, Pictures } from '../../../art/picture';
import { down, inside, paint, relief, softShadow } from '../../../art/style';
import { bar, many, oval, range, stroke } from '../../../art/shapes';

interface CupboardColours {
  /** Each a fill. */
  body: string;
  back: string;
  boards: string;
  /** Of the shade that lies in it. */
  shade: string;
}

/** An open cupboard. Things stand 166 and 330 units below the upper edge of its picture, on boards 330 units wide. */
export function cupboard({ body, back, boards, shade }: CupboardColours): Picture {
  const solid = relief({ depth: 5, light: '#ffffff 0.85', dark: `${shade} 0.3` });
  const edge = relief({ depth: 2.5, light: '#ffffff 0.8', dark: `${shade} 0.35` });
  const hollow = ([y, height]: readonly [number, number]): string =>
    bar(20, y, 332, height, 14, back) + bar(20, y, 332, 54, 14, down(`${shade} 0.26`, `${shade} 0`));
  const board = (y: number): string =>
    `<g ${softShadow({ y: 5, soft: 4, opacity: 0.2 })}><g ${edge}>${bar(14, y, 344, 16, 8, boards)}</g></g>`;
  return paint(
    372,
    352,
    `<g ${softShadow({ y: 4, soft: 5 })}><g ${solid}>${bar(6, 6, 360, 338, 26, body)}</g></g>${many(
      [
        [20, 148],
        [182, 150],
      ] as const,
      hollow,
    )}${many([166, 328], board)}`,
  );
}

/** A strip of a table top, from its back edge to far below the screen: stretch it to any width. */
export function tableTop(colours: readonly string[], shade: string): Picture {
  return paint(
    64,
    460,
    bar(0, 0, 64, 460, 0, down(...colours)) + bar(0, 0, 64, 6, 0, '#fffaf0') + bar(0, 6, 64, 34, 0, down(`${shade} 0.23`, `${shade} 0`)),
    1,
  );
}

/** Lies on a table, under things that lie about: with a seam around it. */
export function cloth(width: number, height: number, colours: readonly [string, string]): Picture {
  const seam = `fill="none" stroke="#ffffff" stroke-width="4" stroke-dasharray="14 12" opacity=".8"`;
  return paint(
    width,
    height,
    `<g ${softShadow({ y: 3, soft: 3 })}>${bar(8, 6, width - 16, height - 16, 40, down(...colours))}</g>` +
      `<rect x="22" y="20" width="${width - 44}" height="${height - 44}" rx="30" ${seam}/>`,
    1,
  );
}

/* A wicker basket: things come up between its back and its front. */
const body = relief({ depth: 5, light: '#ffffff 0.85', dark: '#a8642e 0.3' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.75', dark: '#8a4a1e 0.35' });
const rim = (y: number): string => `M12 ${y}Q130 ${y + 26} 248 ${y}`;
const front = 'M14 14Q130 42 246 14L226 142Q224 154 212 154H48Q36 154 34 142Z';
const weave = `<path d="${range(48)
  .map((index) => `M${4 + (index % 8) * 36 + (Math.floor(index / 8) % 2) * 18} ${40 + Math.floor(index / 8) * 24}h26`)
  .join('')}" stroke="#fbdcae" stroke-width="14" stroke-linecap="round"/>`;
const basketFront = paint(
  260,
  168,
  `<g ${softShadow({ y: 6, soft: 5 })}><g ${body}>` +
    `${inside(front, `<rect width="260" height="160" fill="#d9995c"/>${weave}`)}</g><g ${thin}>${stroke(rim(14), 18, '#efbd82')}</g></g>`,
);
const basketBack = paint(
  260,
  56,
  `${oval(130, 30, 120, 24, down('#7a4526', '#a9683a'))}<path d="M12 30a118 22 0 0 1 236 0" fill="none" stroke="#efbd82" stroke-width="13"/>`,
);

export const basketPictures: Pictures = { basketFront, basketBack };
