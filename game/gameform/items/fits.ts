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

/** Their middles are less than so many units apart. */
export const within =
  (units: number): Fit =>
  (thing, place) => {
    const { x, y } = Common.toNodeSpaceAR(place, thing.parent);
    return Math.hypot(thing.x - x, thing.y - y) < units;
  };
