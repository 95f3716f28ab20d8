import { part, picture, type NodeOptions, type NodeSpec, type Place } from '../../../engine';
import { NearView } from './near-view';

interface SlipOptions extends NodeOptions {
  shows: string;
  /** Where it is read. */
  near: Place;
}

/** An order or a recipe on the wall, held by a pin: small, but legible, and near after a tap. */
export const slip = (name: string, { near: [x, y], ...options }: SlipOptions, says: readonly NodeSpec[]): NodeSpec =>
  picture(name, { ...options, with: [part(NearView, { level: '#root', near: { x, y } })] }, says);
