import type { Picture } from './picture';
import { cropped, down, lit, relief } from './style';

type Lacquer = readonly [light: string, middle: string, dark: string];

/** A lacquered case for precious things, open, and lined with silk. */
export function lacquerCase(width: number, height: number, [light, middle, dark]: Lacquer = ['#f07a6c', '#d84f52', '#a83044']): Picture {
  const inner = (inset: number, radius: number, more: string): string =>
    `<rect x="${inset - width / 2}" y="${inset - height / 2}" width="${width - 2 * inset}" height="${height - 2 * inset}" rx="${radius}" ${more}/>`;
  return cropped([-width / 2 - 12, -height / 2 - 12, width + 24, height + 24],
    `<g ${relief({ depth: 8, light: '#ffffff 0.5', dark: `${dark} 0.7` })}>${inner(0, 34, `fill="${lit(light, middle, dark)}"`)}</g>` +
      inner(7, 28, 'fill="none" stroke="#ffd47a" stroke-width="4"') + inner(20, 20, `fill="${down('#fff2e4', '#fbdccb')}"`) +
      `<rect x="${20 - width / 2}" y="${20 - height / 2}" width="${width - 40}" height="16" rx="8" fill="${dark}" opacity=".16"/>`, 0.8);
}
