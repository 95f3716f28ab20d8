import type { Place } from '../../../engine';

interface Kind {
  /** Its crate. */
  button: string;
  shows: string;
  radius: number;
  count: number;
  at: Place;
}

/** What there is, and how much of it. */
export const kinds: readonly Kind[] = [
  { button: 'btnLanmei', shows: 'blueberry', radius: 20, count: 14, at: [208, 106] },
  { button: 'btnMiHouTao', shows: 'kiwi', radius: 43, count: 3, at: [478, 106] },
  { button: 'btnShanZhu', shows: 'mangosteen', radius: 46, count: 3, at: [208, -166] },
  { button: 'btnChengZi', shows: 'orange', radius: 57, count: 2, at: [478, -166] },
];

/** Piled up in its crate: from below, row by row, each row in the gaps of the one under it. */
export function pile({ radius, count }: Kind, width: number): { places: Place[]; scale: number } {
  const scale = radius > 30 ? 0.78 : 1;
  const step = 2 * radius * scale;
  const most = Math.min(count, Math.floor(width / step));
  const places: Place[] = [];
  for (let row = 0; places.length < count; row++) {
    const inRow = Math.min(most - (row % 2), count - places.length);
    for (let index = 0; index < inRow; index++) places.push([(index - (inRow - 1) / 2) * step, row * step * 0.8 + radius * scale]);
  }
  return { places, scale };
}
