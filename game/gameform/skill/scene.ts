import { node, part, picture, type MakeableClass, type NodeOptions, type NodeSpec, type Place } from '../../../engine';
import { levelChangeSpri } from './change-spri';
import { MachinePart } from './machine-part';

/** A part of a machine, as a row of a table. Rows name each other. */
export interface PartRow {
  name: string;
  shows: string;
  /** In the machine, or in the part that it sits in. */
  at: Place;
  size?: Place;
  /** What lies on it until all is clean. */
  dirt?: string;
  /** These have to come out before it. */
  heldBy?: readonly string[];
  /** These have to be back before it. */
  after?: readonly string[];
  /** Parts that sit in it, and come out by themselves. */
  parts?: readonly PartRow[];
  is?: MakeableClass<MachinePart>;
}

const looseId = (name: string) => `#loose ${name}` as const;
const placeId = (name: string) => `#place ${name}` as const;

/** The part as it sits in the clean machine, with those that sit in it. */
const seated = ({ name, shows, at, size, parts = [] }: PartRow, options: NodeOptions = {}): NodeSpec =>
  picture(
    name,
    { shows, at, size, ...options },
    parts.map((inner) => seated(inner)),
  );

/** Where a loose part goes: it shows only then. */
const place = (row: PartRow): NodeSpec => seated(row, { id: placeId(row.name).slice(1), hidden: true });

/** The part that the player takes out and brings back. */
function loose({ name, shows, at, size, dirt, heldBy = [], after = [], parts = [], is = MachinePart }: PartRow): NodeSpec {
  const rules = { place: placeId(name), heldBy: heldBy.map(looseId), after: after.map(looseId) };
  return picture(name, { id: looseId(name).slice(1), shows, at, size, with: [part(is, rules), part(levelChangeSpri)] }, [
    ...(dirt ? [picture('泥', { shows: dirt, size })] : []),
    node('places', {}, parts.map(place)),
    ...parts.map(loose),
  ]);
}

/** A machine: what always stays, the places of its parts, and the parts. */
export const machine = (
  options: NodeOptions,
  base: readonly NodeSpec[],
  parts: readonly PartRow[],
  above: readonly NodeSpec[] = [],
): NodeSpec =>
  node('machine', { id: 'machine', ...options }, [
    ...base,
    node('hideItemNode', {}, parts.map(place)),
    node('partsNode', { id: 'partsNode' }, parts.map(loose)),
    ...above,
  ]);
