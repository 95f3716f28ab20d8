import { Mask, node, part, type NodeOptions, type NodeSpec } from '../../../engine';
import { Scratch_ticket } from './scratch-ticket';

export interface TicketOptions extends NodeOptions {
  /** What the grid of cells covers. */
  size: readonly [width: number, height: number];
  /** Tools bring the pictures out instead of wiping them off. */
  painted?: boolean;
}

/** A wipe layer for scenes, with the pictures that tools wipe off. */
export function ticket(name: string, { painted = false, ...options }: TicketOptions, pictures: readonly NodeSpec[]): NodeSpec {
  const mask = node('ticket_mask', { size: options.size, with: [part(Mask, { kind: 'strokes', inverted: !painted })] }, pictures);
  return node(name, { ...options, with: [part(Scratch_ticket), ...(options.with ?? [])] }, [mask]);
}
