import { node, picture, type NodeOptions, type NodeSpec } from '../../../engine';
import { ticket } from '../tools/scene';

/**
 * A carpet, or something else of that kind, under its layers of dirt, from the lowest. Above them: water, what only measures,
 * what the level has `over` all that, and foam.
 */
export function dirtyCarpet(
  { name = '地毯', at, size }: Required<Pick<NodeOptions, 'at' | 'size'>> & { name?: string },
  carpet: readonly NodeSpec[],
  dirt: Readonly<Record<string, string>>,
  over: readonly NodeSpec[] = [],
): NodeSpec {
  return node(name, { at, size }, [
    ...carpet,
    ...Object.entries(dirt).map(([name, shows]) => ticket(name, { size }, [picture(shows)])),
    ticket('ticket5', { size }, [picture('wet')]),
    ticket('ticket7', { size }, []),
    ...over,
    ticket('ticket6', { size, wiped: true }, []),
  ]);
}
