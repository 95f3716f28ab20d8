import { Mask, node, part, picture, type NodeOptions, type NodeSpec } from '../../../engine';
import { Scratch_ticket } from '../wipe/scratch-ticket';

type Place = readonly [x: number, y: number];

interface TicketOptions extends NodeOptions {
  /** The picture, when the layer is called something else. */
  shows?: string;
  /** Whole at first, and wiped off; otherwise empty, and painted on. */
  wiped?: boolean;
  size: Place;
}

/** A layer that tools work on: its picture shows where they have been, or where they have not. */
export function ticket(name: string, { shows = name, wiped = false, size, ...options }: TicketOptions): NodeSpec {
  const mask = part(Mask, { kind: 'strokes', inverted: wiped });
  return node(name, { ...options, size, with: [part(Scratch_ticket), ...(options.with ?? [])] }, [node('ticket_mask', { size, with: [mask] }, [picture(shows)])]);
}

interface ToolOptions extends NodeOptions {
  shows: string;
  /** The middle of what works, from the middle of the tool, and how large that is. */
  tip: Place;
  tipSize?: Place;
}

/** A tool at rest: its shadow, its picture and its working tip. */
export function tool(name: string, { shows, tip, tipSize = [40, 40], ...options }: ToolOptions, children: readonly NodeSpec[] = []): NodeSpec {
  const shadow = picture('shader', { shows: 'glow', color: 0x7a3b1e, opacity: 70, at: [0, -54], size: [130, 36], z: -1 });
  return picture(name, { ...options, shows }, [shadow, node('trigger', { at: tip, size: tipSize }), ...children]);
}
