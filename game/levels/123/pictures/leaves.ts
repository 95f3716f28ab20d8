import type { Picture, Pictures } from '../../../../art/picture';
import { vessels } from '../../../../art/kitchen';
import { gloss, groundShadow, lit, paint, relief } from '../../../../art/style';
import { many, oval, range, scattered, shape, stroke } from '../../../../art/shapes';

type Hues = readonly [string, string, string];
const fresh: Hues = ['#d3f09a', '#8ecb52', '#4f9638'];
const dried: Hues = ['#c9d08a', '#93a04f', '#5f6e30'];
const fried: Hues = ['#9aa060', '#66703a', '#3a4420'];
const dark: Hues = ['#8a7a50', '#54482c', '#2c2416'];

/** Lies with its tip to the right, around its middle. */
const leaf = (long: number, [light, middle, shade]: Hues): string =>
  `<path d="M${-long} 0C${-long * 0.4} ${-long * 0.62} ${long * 0.5} ${-long * 0.5} ${long} 0C${long * 0.5} ${long * 0.46} ${-long * 0.4} ${long * 0.56} ${-long} 0Z" fill="` +
    `${lit(light, middle, shade)}"/>` +
  `<path d="M${-long * 0.8} 0H${long * 0.8}" stroke="${light}" stroke-width="${long * 0.09}" opacity=".7"/>`;
const single = (hues: Hues): Picture => paint(64, 44, `<g transform="translate(32 22)" ${relief({ depth: 2 })}>${leaf(27, hues)}</g>`, 1.3);

/** Many of them in an ellipse, as they lie on a tray, in a pan, in a bowl. */
const heap = (width: number, height: number, long: number, hues: Hues, density = 0.7): Picture => paint(width, height,
  `${oval(width / 2, height / 2, width / 2 - 6, height / 2 - 6, hues[2], 'opacity=".8"')}<g ${relief({ depth: 2, light: '#ffffff 0.5', dark: '#1a2a10 0.45' })}>` +
    `${many(scattered(Math.round((width * height) / (long * long * 0.85))), ([along, down], index) => {
    const [x, y] = [along * 2 - 1, down * 2 - 1];
    if (Math.hypot(x, y) > 0.95) return '';
    const place = `${(width / 2 + x * (width / 2 - long * 0.9)).toFixed(0)} ${(height / 2 + y * (height / 2 - long * 0.7)).toFixed(0)}`;
    return `<g transform="translate(${place}) rotate(${(index * 67) % 360}) scale(1 .8)">${leaf(long, hues)}</g>`;
  })}</g>`, density);
const [panWide, panHigh] = [vessels.wok.inside.half[0] * 1.7, vessels.wok.inside.half[1] * 1.6];

/** A tea bush is clipped round: many soft humps, on short stems. */
const crown = oval(420, 190, 330, 132, '#4d8f40') + many(range(18), (index) => {
  const turn = (index / 18) * Math.PI * 2;
  return oval(420 + Math.cos(turn) * 322, 190 + Math.sin(turn) * 108, 74 + (index % 3) * 8, 62 + (index % 2) * 8, lit('#8ac564', '#4d8f40', '#2b6632'));
});
const stems = many([250, 330, 420, 510, 590] as const, (x, index) => stroke(`M${x} 280Q${x + 10} 320 ${x - 14 + index * 7} 346`, 16, '#8a5a38'));
const bushLeaf: Hues = ['#8fc46a', '#5a9a4a', '#35703a'];

export const leafPictures: Pictures = {
  bush: paint(840, 380, `${groundShadow(420, 344, 360, 20, 0.4)}<g ${relief({ depth: 7, light: '#e9ffc0 0.6', dark: '#12401f 0.45' })}>` +
    `${stems}${crown}</g>` +
    `<g ${relief({ depth: 2.5, light: '#e9ffc0 0.5', dark: '#12401f 0.5' })}>${many(scattered(190), ([along, down], index) => {
      const [x, y] = [along * 2 - 1, down * 2 - 1];
      return Math.hypot(x, y) > 0.93 ? '' : `<g transform="translate(${(420 + x * 386).toFixed(0)} ${(180 + y * 156).toFixed(0)}) rotate(${-90 + x * 60 + ((index * 37) % 70) - 35})">` +
        `${leaf(27, bushLeaf)}</g>`;
    })}</g>`, 0.8),
  /** Two leaves and a bud: the best of the bush. */
  shoot: paint(76, 84, `<g ${relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#2f6a20 0.5' })}>${stroke('M38 78V44', 6, '#7dbb4a')}<g transform="translate(20 40) rotate(-150)">` +
    `${leaf(22, fresh)}</g><g transform="translate(56 40) rotate(-30)">${leaf(22, fresh)}</g>` +
    `<g transform="translate(38 24) rotate(-90)">${leaf(22, ['#f6ffd0', '#bfe87a', '#7fc04a'])}</g></g>`, 1.2),
  freshOnTray: heap(760, 270, 30, fresh, 0.62), driedOnTray: heap(760, 270, 26, dried, 0.62),
  freshInPan: heap(panWide, panHigh, 27, dried), friedInPan: heap(panWide, panHigh, 25, fried), darkInPan: heap(panWide, panHigh, 22, dark),
  leafDried: single(dried), leafFried: single(fried), leafDark: single(dark),
  inBowl: heap(196, 66, 20, dark, 0.9), inMould: heap(330, 110, 20, dark, 0.8),
  /** Curled up, and what it becomes in hot water. */
  curled: paint(60, 30, `<g ${relief({ depth: 2 })}>${shape('M4 18C14 4 44 2 56 12C50 26 16 30 4 18Z', lit(...dark))}</g>${stroke('M12 18Q30 8 48 13', 3, '#a9955f', 'opacity=".7"')}`, 1.4),
  open: paint(130, 86, `<g transform="translate(65 43)" ${relief({ depth: 3, light: '#f6ffd0 0.8', dark: '#3a5a1a 0.45' })}>${leaf(58, ['#e6f5a8', '#a3cc5a', '#6a9a3a'])}</g>` +
    `${gloss(48, 30, 14, 4)}`, 1.2),
};
