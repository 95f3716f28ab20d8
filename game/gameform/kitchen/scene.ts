import { node, part, picture, type NodeOptions, type NodeSpec, type Place } from '../../../engine';
import type { VesselSize } from '../../../art/kitchen/sizes';
import { NearView } from './near-view';

interface SlipOptions extends NodeOptions {
  shows: string;
  /** Where it is read. */
  near: Place;
}

/** An order or a recipe on the wall, held by a pin: small, but legible, and near after a tap. */
export const slip = (name: string, { near: [x, y], ...options }: SlipOptions, says: readonly NodeSpec[]): NodeSpec =>
  picture(name, { ...options, with: [part(NearView, { level: '#root', near: { x, y } })] }, says);

/** Where a spoon goes round in a vessel, above all that is in there: streaks of the one in the other turn with it. */
export const stirring = (name: string, { inside }: VesselSize, shows: string, fills = 0.86): NodeSpec => {
  const [a, b] = inside.half;
  const streaks = picture(shows, { size: [a * 2 * fills, a * 2 * fills] });
  return node(name, { at: inside.at, size: [a * 2, b * 2 + 40] }, [node('swirl', { scale: [1, b / a], hidden: true }, [streaks])]);
};
