import { place, type Picture, type Pictures } from './picture';
import { paint } from './style';
import type { Look } from './face/look';
import { armpit, armpitOutline } from './body/armpit';
import { foot, footOutline } from './body/foot';
import { hand, handOutline } from './body/hand';
import { leg, legOutline, legToe } from './body/leg';
import { nail } from './body/limb';
import { openMouth } from './body/open-mouth';
import { back, backOutline, belly, bellyOutline } from './body/torso';

/**
 * Parts of people, for levels that care for them. Each is a function of the skin: `hand({ skin: 'tan' })`; `hand({}, false)` has no
 * nails. What lies on them is found by body/places.ts. Faces are in art/face.
 */
export { armpit, back, belly, foot, hand, leg, legToe, openMouth };

/** A nail by itself, 30 units wide. */
const nailPicture = (look: Look = {}): Picture => paint(40, 50, `<g transform="translate(20 25)">${nail(look)}</g>`);

/** Path data to clip with, in the units of the pictures: what covers these follows their shape. */
export const outlines = { hand: handOutline, foot: footOutline, leg: legOutline, belly: bellyOutline, back: backOutline, armpit: armpitOutline };

const together = (parts: readonly Picture[]): Picture => paint(parts[0]!.width, parts[0]!.height, parts.map((part) => place(part, 0, 0)).join(''), 1);

/** All of them, to look at. */
export const people: Pictures = {
  hand: hand(), foot: foot(), leg: leg(), belly: belly(), back: back(), armpit: armpit(), openMouth: together(Object.values(openMouth())), nail: nailPicture(),
};
