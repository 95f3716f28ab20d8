import { place } from '../../../../art/picture';
import { props } from '../../../../art/props';
import { paint } from '../../../../art/style';
import { many, oval } from '../../../../art/shapes';

export const pawPrint = (x: number, y: number, size: number, hue: string): string =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="${hue}">${oval(0, 6, 13, 10.5, hue)}${many([[-15, -5], [-6, -14], [6, -14], [15, -5]], ([dx, dy]) => oval(dx!, dy!, 5, 6.5, hue))}</g>`;

/** A pump bottle of cat shampoo; its spout points to the left. */
export const petShampoo = paint(104, 152, `${place(props['lotion']!, -24, -2, 0.82)}${oval(53, 104, 25, 25, '#fff6fa', 'opacity=".95"')}${pawPrint(53, 105, 1.05, '#f0699a')}`);
