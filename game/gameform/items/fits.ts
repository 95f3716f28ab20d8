import type { Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { boxesOverlap, centreLiesIn } from './geometry';

/** Whether a thing was let go where a place takes it. */
export type Fit = (thing: Node, place: Node) => boolean;

/** They touch, however little. */
export const boxesMeet: Fit = boxesOverlap;

/** The thing's middle lies in the place, or in this share of its width and height. */
export const centreIn =
  (share = 1): Fit =>
  (thing, place) =>
    centreLiesIn(thing, place, share);

/** Between their middles. */
function distance(thing: Node, place: Node): number {
  const { x, y } = Common.toNodeSpaceAR(place, thing.parent);
  return Math.hypot(thing.x - x, thing.y - y);
}

/** Their middles are less than so many units apart. */
export const within =
  (units: number): Fit =>
  (thing, place) =>
    distance(thing, place) < units;

/** The same, but of several free places of its name only the nearest one takes it. */
export const nearest =
  (units: number): Fit =>
  (thing, place) => {
    const free = place.parent!.children.filter(({ name, lock }) => name === place.name && !lock);
    const away = distance(thing, place);
    return away < units && free.every((other) => distance(thing, other) >= away);
  };
