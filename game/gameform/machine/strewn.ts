import { node, part, picture, type NodeOptions, type NodeSpec, type Place } from '../../../engine';
import { LoosePart } from './loose-part';

/**
 * A part of a machine that lies about while it is out, as a row of a table. A course takes them out (`off: partsOf(rows)`) and
 * has them put back (`things: 'parts'`). Rows name each other.
 */
export interface StrewnPart {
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
  parts?: readonly StrewnPart[];
}

const looseId = (name: string) => `#loose ${name}` as const;
const placeId = (name: string) => `#place ${name}` as const;

/** The part as it sits in the clean machine, with those that sit in it. */
const seated = ({ name, shows, at, size, parts = [] }: StrewnPart, options: NodeOptions = {}): NodeSpec =>
  picture(
    name,
    { shows, at, size, ...options },
    parts.map((inner) => seated(inner)),
  );

/** Where a loose part goes: it shows only then. */
const place = (row: StrewnPart): NodeSpec => seated(row, { id: placeId(row.name).slice(1), hidden: true });

function loose({ name, shows, at, size, dirt, heldBy = [], after = [], parts = [] }: StrewnPart): NodeSpec {
  const rules = { place: placeId(name), heldBy: heldBy.map(looseId), after: after.map(looseId) };
  return picture(name, { id: looseId(name).slice(1), shows, at, size, with: [part(LoosePart, rules)] }, [
    ...(dirt ? [picture('dirt', { shows: dirt, size })] : []),
    node('places', {}, parts.map(place)),
    ...parts.map(loose),
  ]);
}

/** The parts of a machine in their places, and as they can be taken out of it. */
export const strewn = (parts: readonly StrewnPart[]): NodeSpec[] => [
  node('inPlace', { id: 'inPlace' }, parts.map(place)),
  node('parts', {}, parts.map(loose)),
];

/** As a course names them: all that can be taken out, with what sits in them. */
export const partsOf = (rows: readonly StrewnPart[], holder = 'parts'): string[] =>
  rows.flatMap(({ name, parts = [] }) => [`${holder}/${name}`, ...partsOf(parts, `${holder}/${name}`)]);
