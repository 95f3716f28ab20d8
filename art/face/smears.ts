import { blur } from '../style';
import { many, oval, stroke } from '../shapes';

/** Fingers, tar or a coal fire have left them on a skin: ways with their widths, and specks around them. */
export const smears = (
  ways: readonly (readonly [d: string, width: number])[],
  specks: readonly (readonly [x: number, y: number, r: number])[],
  [light, dark]: readonly [string, string] = ['#8a6a58', '#6a4c40'],
): string =>
  `<g ${blur(1.5)}>${many(ways, ([d, width]) => stroke(d, width, light, 'opacity=".38"') + stroke(d, width * 0.5, dark, 'opacity=".3" stroke-dasharray="30 16"'))}</g>` +
  many(specks, ([x, y, r]) => oval(x, y, r, r * 0.8, dark, 'opacity=".45"'));
