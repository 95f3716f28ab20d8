import type { Part, Recipe } from './recipe';

export function takesOf({ takes = 1 }: Recipe): number {
  return typeof takes === 'number' ? takes : takes.length;
}

/** What sounds in one take. */
export function partsOf({ parts, takes = 1 }: Recipe, take: number): readonly Part[] {
  return typeof takes === 'number' ? parts : [...parts, ...takes[take]!];
}
