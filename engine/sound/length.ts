import { readNotes } from './notes';
import type { Instrument, Part, Recipe } from './recipe';
import { ROOM_TAIL } from './room';
import { partsOf, takesOf } from './takes';

/** How long one take of a recipe sounds, known before any of it is made. */
export function lengthOf(recipe: Recipe, take = takesOf(recipe) - 1): number {
  const { loop, room } = recipe;
  return loop ?? endOf(partsOf(recipe, take)) + (room ? ROOM_TAIL : 0);
}

/** What is struck sounds for as long as it rings. Undefined is left to a loop or a note to fill. */
export function ownLength({ length, ring }: Instrument): number | undefined {
  return length ?? ring;
}

function endOf(parts: readonly Part[]): number {
  return Math.max(...parts.map((part) => (part.at ?? 0) + partLength(part)));
}

function partLength(part: Part): number {
  if ('repeat' in part) return (part.repeat - 1 + (part.loose ?? 0)) * part.every + endOf(part.parts);
  if ('notes' in part) return Math.max(...readNotes(part).map((note) => note.at + (ownLength(part.on) ?? note.length)));
  return ownLength(part) ?? 0;
}
