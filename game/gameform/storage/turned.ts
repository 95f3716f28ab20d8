import { draw, ownIds, type Picture } from '../../../art/picture';

/** A picture turned clockwise about its middle, in a box that fits: a brush that lies aslant stands upright. */
export function turned(picture: Picture, degrees: number, width: number, height: number): Picture {
  const middle = `translate(${width / 2} ${height / 2}) rotate(${degrees}) translate(${-picture.width / 2} ${-picture.height / 2})`;
  return draw(width, height, `<g transform="${middle}">${ownIds(picture.markup)}</g>`, picture.density);
}
