import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { comesOff } from '../items/comes-off';
import { levelPutItem } from '../items/level-put-item';

/**
 * A part that comes off a machine, is cleaned elsewhere, and goes back: a row of a table, from the innermost part to the
 * outermost. A course takes them off (`off`) and brings them back (`things`).
 */
export interface Fitting {
  name: string;
  /** The clean part. Its picture serves in the machine, beside it, and larger on the workbench. */
  shows: string;
  /** In the machine. */
  at: Place;
  size: Place;
  angle?: number;
  /** What lies on it until it is clean. */
  dirt?: string;
  /** Where it waits to be put back, and how large. */
  waits: Place;
  small?: number;
  /** These have to be back before it. */
  after?: readonly string[];
  /** What belongs to it, and comes off with it. */
  holds?: readonly NodeSpec[];
}

/** The parts as they sit in the machine: they are its children. */
export const fitted = (fittings: readonly Fitting[]): NodeSpec[] =>
  fittings.map(({ name, shows, at, size, angle, dirt, holds = [] }) =>
    picture(name, { shows, at, size, angle, with: [comesOff({ goes: 'away', way: 50 })] }, [
      ...holds,
      ...(dirt ? [picture('dirt', { shows: dirt, size })] : []),
    ]),
  );

const cleanId = (name: string) => `#clean ${name}` as const;
const rules = { swaps: true, showsPlace: true, goesHome: true } as const;

/** The clean parts, that come in to be put back. */
export const cleaned = (holder: string, fittings: readonly Fitting[]): NodeSpec =>
  node(
    holder,
    { hidden: true },
    fittings.map(({ name, shows, size, waits, small = 1, after = [], holds = [] }) =>
      picture(
        name,
        {
          id: cleanId(name).slice(1),
          shows,
          at: waits,
          size,
          scale: small,
          with: [part(levelPutItem, { ...rules, after: after.map(cleanId) })],
        },
        holds,
      ),
    ),
  );
