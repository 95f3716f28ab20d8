import { node, picture, type NodeSpec } from '../../../engine';
import { ticket } from '../tools/scene';

interface Place {
  at: readonly [x: number, y: number];
  size: readonly [width: number, height: number];
}

/** A carpet under its layers of dirt, from the lowest. Above them: water, what only measures, and foam. */
export function dirtyCarpet({ at, size }: Place, carpet: readonly NodeSpec[], dirt: Readonly<Record<string, string>>): NodeSpec {
  return node('地毯', { at, size }, [
    picture('shade'),
    ...carpet,
    ...Object.entries(dirt).map(([name, shows]) => ticket(name, { size }, [picture(shows)])),
    ticket('ticket5', { size }, [picture('wet')]),
    ticket('ticket7', { size }, []),
    ticket('ticket6', { size, wiped: true }, []),
  ]);
}
