import { createHash } from 'node:crypto';
import { draw, ownIds, type Picture, type Pictures } from '../../../art/picture';

/** Reaches beyond the thing on every side. */
const SHADE_ROOM = 20;

/** The colours of an empty place: its floor, and where no light falls in. */
type Hollow = readonly [floor: string, shaded: string];
const IN_WOOD: Hollow = ['#8a5a3c', '#5a2e18'];
export const IN_ICE: Hollow = ['#2c6fae', '#123f78'];

/** Each thing with its empty place ("-slot") and its soft shadow ("-shade"). */
export function withPlaces(things: Pictures, colours = IN_WOOD): Pictures {
  return { ...withShadows(things), ...places(things, colours) };
}

/** The empty places alone. */
export function places(things: Pictures, colours = IN_WOOD): Pictures {
  return each(things, 'slot', (thing) => hollow(thing, colours));
}

/** For what belongs nowhere. */
export function withShadows(things: Pictures): Pictures {
  return { ...things, ...each(things, 'shade', shade) };
}

const each = (things: Pictures, word: string, make: (thing: Picture) => Picture): Pictures =>
  Object.fromEntries(Object.entries(things).map(([name, thing]) => [`${name}-${word}`, make(thing)]));

/** Its shape pressed into what it belongs on: dark enough for a phone in the sun, and shaded where no light falls in. */
export function hollow({ width, height, markup }: Picture, [floor, shaded] = IN_WOOD): Picture {
  const pressed =
    `<feFlood flood-color="${floor}" flood-opacity=".56"/><feComposite in2="SourceAlpha" operator="in" result="floor"/>` +
    '<feOffset in="SourceAlpha" dx="3" dy="5"/><feGaussianBlur stdDeviation="3" result="lit"/>' +
    `<feFlood flood-color="${shaded}" flood-opacity=".5"/><feComposite in2="SourceAlpha" operator="in"/><feComposite in2="lit" operator="out" result="shaded"/>` +
    // A trace of the thing itself tells one rectangle from another.
    '<feColorMatrix in="SourceGraphic" type="saturate" values="0"/><feComponentTransfer result="trace"><feFuncA type="linear" slope=".17"/></feComponentTransfer>' +
    '<feMerge><feMergeNode in="floor"/><feMergeNode in="trace"/><feMergeNode in="shaded"/></feMerge>';
  return filtered(width, height, markup, pressed, 1.5);
}

function shade({ width, height, markup }: Picture): Picture {
  const soft =
    '<feGaussianBlur in="SourceAlpha" stdDeviation="6"/><feComponentTransfer result="soft"><feFuncA type="linear" slope=".42"/>' +
    '</feComponentTransfer><feFlood flood-color="#6a3016"/><feComposite in2="soft" operator="in"/>';
  const moved = `<g transform="translate(${SHADE_ROOM} ${SHADE_ROOM})">${markup}</g>`;
  return filtered(width + 2 * SHADE_ROOM, height + 2 * SHADE_ROOM, moved, soft, 0.5);
}

function filtered(width: number, height: number, markup: string, steps: string, density: number): Picture {
  const id = `f${createHash('sha1').update(steps).digest('hex').slice(0, 8)}`;
  const region = `x="0" y="0" width="${width}" height="${height}" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB"`;
  const room = `<rect width="${width}" height="${height}" fill="none"/>`;
  return draw(
    width,
    height,
    `<defs><filter id="${id}" ${region}>${steps}</filter></defs><g filter="url(#${id})">${room}${ownIds(markup)}</g>`,
    density,
  );
}
