import type { Picture } from '../../../../art/picture';
import { paint } from '../../../../art/style';
import { boxes, type Part } from '../places';

/** Cuts a part out of the face. Everything is drawn around the middle of the head. */
export function cut(part: Part, markup: string, density = 2): Picture {
  const [left, top, width, height] = boxes[part];
  return paint(width, height, `<g transform="translate(${-left} ${-top})">${markup}</g>`, density);
}

/** The same on both sides of the face. */
