import { frame, part, picture, type NodeOptions, type NodeSpec, type Place } from '../../../engine';
import { NearView } from './near-view';
import { Stream } from './stream';

/** What flows, and is drawn over what it comes from. */
export const stream = (options: NodeOptions = {}): NodeSpec =>
  picture('stream', {
    id: 'stream',
    shows: 'liquid',
    anchor: [0.5, 1],
    hidden: true,
    with: [part(Stream, { liquid: frame('liquid'), powder: frame('powder'), paste: frame('paste') })],
    ...options,
  });

interface SlipOptions extends NodeOptions {
  shows: string;
  /** Where it is read. */
  near: Place;
}

/** An order or a recipe on the wall, held by a pin: small, but legible, and near after a tap. */
export const slip = (name: string, { near: [x, y], ...options }: SlipOptions, says: readonly NodeSpec[]): NodeSpec =>
  picture(name, { ...options, with: [part(NearView, { level: '#root', near: { x, y } })] }, says);
