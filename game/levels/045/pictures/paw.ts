import { many, oval } from '../../../../art/shapes';

export const paw = (x: number, y: number, turn: number, hue: string, size = 1): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${oval(0, 6, 11, 9, hue)}` +
  `${many([[-14, -4], [-6, -12], [6, -12], [14, -4]] as const, ([dx, dy]) => oval(dx, dy, 4.5, 5.5, hue))}</g>`;
