import { node, part, picture, prefab, type MakeableClass, type NodeSpec, type Prefab, type Props } from '../../../engine';
import { Backdrop } from '../../core/widgets/backdrop';
import type { levelMap } from './level-map';

/** What a level's root finds by itself, by the names that all levels share. */
const KNOWN = ['showItemNode', 'hideItemNode', 'dropItemNode', 'roleNode', 'areaNode', 'thingItemNode', 'endNode'] as const;

type Known = 'view' | (typeof KNOWN)[number];

/**
 * The frame of a level: a room behind everything, and the view that is fitted to the screen and moves in when the level
 * begins. `refs` are the nodes that only this level's root knows. Of several rooms the first one is seen; the level opens
 * into the others by their names.
 */
export function levelScene<Root extends levelMap>(
  level: number,
  root: MakeableClass<Root>,
  refs: Omit<Props<Root>, Known> & Partial<Props<Root>>,
  room: string | readonly string[],
  children: readonly NodeSpec[],
  /** What neither moves in with the view nor is fitted to the screen. */
  beside: readonly NodeSpec[] = [],
): Prefab {
  const names = new Set(namesIn(children));
  const known = Object.fromEntries(KNOWN.filter((name) => names.has(name)).map((name) => [name, `#${name}`]));
  const props = { view: '#view', ...known, ...refs } as unknown as Props<Root>;
  const rooms = [room].flat().map((name, index) => picture(name, { hidden: index > 0, with: [part(Backdrop)] }));
  const view = node('view', {}, children);
  return prefab(`level${level}`, root, props, [...rooms, view, ...beside], { size: [1334, 750] });
}

const namesIn = (specs: readonly NodeSpec[]): string[] => specs.flatMap(({ name, children }) => [name, ...namesIn(children)]);
