import { Mask, node, part, picture, type NodeOptions, type NodeSpec, type Place } from '../../../engine';
import type { EdgeKind } from '../wipe/edges';
import { Scratch_ticket } from '../wipe/scratch-ticket';
import { Beckon } from './guide';
import { ToolTray } from './tool-tray';

interface TicketOptions extends NodeOptions {
  size: Place;
  /** Whole at first, and wiped off; otherwise empty, and painted on. */
  wiped?: boolean;
  /** What it is made of: that shapes its border where a tool has been. Without it, mud when it is wiped off, else a film. */
  edge?: EdgeKind;
}

/** A layer that tools work on. What lies in it shows where they have been, or where they have not. */
export function ticket(name: string, { wiped = false, edge, size, ...options }: TicketOptions, shows: readonly NodeSpec[]): NodeSpec {
  const mask = part(Mask, { kind: 'strokes', inverted: wiped });
  return node(name, { ...options, size, with: [part(Scratch_ticket, { edge }), ...(options.with ?? [])] }, [
    node('ticket_mask', { size, with: [mask] }, shows),
  ]);
}

/** A picture as a layer. It is worked in units of its own: the larger those, the broader every brush. */
export function layer(
  name: string,
  shows: string,
  [width, height]: Place,
  {
    unit = 1.6,
    wiped = true,
    at = [0, 0] as Place,
    color = 0xffffff,
    opacity = 255,
    edge = undefined as EdgeKind | undefined,
    hidden = false,
  } = {},
): NodeSpec {
  const size = [width / unit, height / unit] as const;
  return ticket(name, { at, size, scale: unit, wiped, edge, hidden }, [picture(shows, { size, color, opacity })]);
}

interface ToolOptions extends NodeOptions {
  /** The middle of its picture, when it lies on no tray that puts it in its place. */
  at?: Place;
  size: Place;
  /** The picture, when the tool is called something else. */
  shows?: string;
  /** Where a finger holds it, from the middle of its picture: one that is held by its end leaves the work in sight. */
  held?: Place;
  /** The middle of what works, from the middle of the picture, and how large that is. */
  tip: Place;
  tipSize?: Place;
  /** What lies in it, and swells and hops with its picture. */
  holds?: readonly NodeSpec[];
  /** How large the light is in which it lies when it is due: bowls and pots would hide the usual one. */
  light?: number;
}

const shifted = (part: NodeSpec, [x, y]: Place): NodeSpec => {
  const { at: [left, up] = [0, 0] } = part.options;
  return { ...part, options: { ...part.options, at: [left - x, up - y] } };
};

/** Around a large tool it must be larger to be seen. */
const lightFor = (width: number, height: number): number => {
  const size = Math.max(width, height);
  // What is so small lies close to its like.
  return size < 80 ? 0.9 : Math.min(1.52, Math.max(1.34, size / 86));
};

/**
 * A tool at rest: the light in which it lies when it is due, its shadow, its picture and its working tip. All places are from
 * the middle of its picture. Effects with a z-order below 0 lie behind that.
 */
export function tool(name: string, options: ToolOptions, children: readonly NodeSpec[] = []): NodeSpec {
  const {
    shows = name,
    held: [x, y] = [0, 0],
    tip,
    tipSize = [40, 40],
    at = [0, 0],
    size: [width, height],
    light = lightFor(width, height),
    holds = [],
    ...own
  } = options;
  // The node's anchor is what follows the finger.
  const place = { at: [at[0] + x, at[1] + y], size: [width, height], anchor: [0.5 + x / width, 0.5 + y / height] } as const;
  return node(name, { ...own, ...place }, [
    picture('due', { shows: 'toolSpotChosen', at: [-x, -y], scale: light, z: -3, hidden: true, with: [part(Beckon)] }),
    picture('shader', { shows: 'glow', color: 0x7a3b1e, opacity: 70, at: [-x, -y - height / 2], size: [width, width * 0.3], z: -2 }),
    picture('look', { shows, at: [-x, -y] }, holds),
    node('trigger', { at: [tip[0] - x, tip[1] - y], size: tipSize }),
    ...children.map((part) => shifted(part, [x, y])),
  ]);
}

interface TrayOptions {
  /** Where things are put away as well, those lie in "showItemNode". */
  name?: string;
  columns?: number;
  /** Of a column. */
  width?: number;
  /** Where its middle lies, when that is not the right edge. */
  middle?: number;
  /** As many as lie there at a time. */
  places?: number;
}

/** The tray beside the work, with all tools that ever lie on it, in the order of their turns. */
export function toolTray(
  tools: readonly NodeSpec[],
  { name = 'showItemNode', places = tools.length, ...shape }: TrayOptions = {},
): NodeSpec {
  const spots = Array.from({ length: places }, () => picture('spot', { shows: 'toolSpot' }));
  const panel = picture('tray', { shows: 'panel', size: [200, 200], insets: [52, 52, 52, 52] });
  return node(name, { with: [part(ToolTray, shape)] }, [panel, ...spots, ...tools]);
}
